using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>Finds a manager by its exact class, never by a base class or an interface.</summary>
public static class ServiceLocator
{
    internal static readonly Dictionary<Type, Component> Registered = [];

    /// <summary>Registers every script of the object.</summary>
    public static void AddManager(SceneObject? manager, bool overwrite = false)
    {
        if (!manager.IsLive())
        {
            Log.Error("Scene object is null");
            return;
        }
        foreach (var script in manager.GetAll<Script>())
            if (script.IsLive()) Register(script, overwrite);
    }

    public static void Register(Component? component, bool overwrite = false)
    {
        if (component.IsLive()) AddType(component.GetType(), component, overwrite);
        else Log.Error("Component is null");
    }

    public static void AddType(Type type, Component component, bool overwrite = false)
    {
        if (!overwrite && Registered.TryGetValue(type, out var old) && old.IsLive())
            Log.Warning($"Key {type.Name} already registered with {old.Object.Name}. Set overwrite=true to replace");
        else Registered[type] = component;
    }

    /// <exception cref="InvalidOperationException">There is none, or it was destroyed.</exception>
    public static T GetManager<T>() where T : Component =>
        TryGetManager(out T? manager) ? manager : throw new InvalidOperationException($"Cannot get manager by type:{typeof(T).FullName}");

    /// <summary>For callers that may outlive the manager, as while a scene is torn down.</summary>
    public static bool TryGetManager<T>([NotNullWhen(true)] out T? manager) where T : Component
    {
        manager = Registered.GetValueOrDefault(typeof(T)).Live() as T;
        return manager is not null;
    }

    /// <summary>Removes the entry of the component's class, whichever component it holds.</summary>
    public static void Remove(Component? component)
    {
        if (component.IsLive()) Registered.Remove(component.GetType());
    }

    public static void Clear() => Registered.Clear();
}
