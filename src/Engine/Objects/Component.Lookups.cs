/*
 * Forwards each look-up to the owning object, so a search can return the calling component itself;
 * Object must be set, so a call from an object initialiser, before the component is added, fails.
 */
namespace Engine;

// The look-ups of the component's object, one dot nearer.
public abstract partial class Component
{
    public T? Get<T>() where T : class => Object.Get<T>();
    public T Require<T>() where T : class => Object.Require<T>();
    public List<T> GetAll<T>() where T : class => Object.GetAll<T>();
    public T GetOrAdd<T>() where T : Component, new() => Object.GetOrAdd<T>();
    public T? InChildren<T>(bool inactiveToo = false) where T : class => Object.InChildren<T>(inactiveToo);
    public List<T> AllInChildren<T>(bool inactiveToo = false) where T : class => Object.AllInChildren<T>(inactiveToo);
    public T? InParents<T>() where T : class => Object.InParents<T>();
}
