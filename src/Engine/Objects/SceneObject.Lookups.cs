namespace Engine;

// Look-ups take a class, a base class or an interface and answer in the order of components, own object first, depth first.
public sealed partial class SceneObject
{
    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>Adds a component whose fields are already set. On an active object it wakes before this returns.</summary>
    public T Add<T>(T component) where T : Component
    {
        if (component is Transform) throw new ArgumentException($"{this} has its transform; choose the kind with Objects.New<T>.");
        if (component.Object is not null) throw new ArgumentException($"{component} is taken.");

        component.Object = this;
        if (RefusesWrites())
        {
            component.IsDestroyed = true;
            return component;
        }
        ComponentList.Add(component);
        component.Create();
        component.Follow();
        return component;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    public T? Get<T>() where T : class
    {
        foreach (var component in ComponentList)
            if (component is T match) return match;
        return null;
    }

    /// <summary>For a component that the object cannot work without.</summary>
    public T Require<T>() where T : class =>
        Get<T>() ?? throw new ContentException($"Object \"{this}\": expected a {typeof(T).Name} on it.");

    public List<T> GetAll<T>() where T : class => [.. ComponentList.OfType<T>()];

    /// <summary>The object itself is always searched; children whose own flag is off only with <paramref name="inactiveToo"/>.</summary>
    public T? InChildren<T>(bool inactiveToo = false) where T : class
    {
        if (Get<T>() is { } own) return own;
        foreach (var child in ChildList)
            if ((inactiveToo || child.Active) && child.InChildren<T>(inactiveToo) is { } found) return found;
        return null;
    }

    public List<T> AllInChildren<T>(bool inactiveToo = false) where T : class
    {
        List<T> found = [];
        AllInChildren(found, inactiveToo);
        return found;
    }

    /// <summary>Appends to a list that the caller keeps, and so makes no garbage.</summary>
    public void AllInChildren<T>(List<T> found, bool inactiveToo = false) where T : class
    {
        foreach (var component in ComponentList)
            if (component is T match) found.Add(match);
        foreach (var child in ChildList)
            if (inactiveToo || child.Active) child.AllInChildren(found, inactiveToo);
    }

    public T? InParents<T>() where T : class => Get<T>() ?? Parent?.InParents<T>();

    /// <summary>The first object of that name below this one, active or not.</summary>
    public SceneObject? Find(string name)
    {
        foreach (var child in ChildList)
            if ((child.Name == name ? child : child.Find(name)) is { } found) return found;
        return null;
    }
}
