namespace Screens;

/// <summary>Managers in the order in which they start. Each is a template of its own, named after its class.</summary>
public sealed class ManagerSet(string folder)
{
    readonly OrderedDictionary<string, Func<SceneObject>> builders = [];

    public ManagersContainer Container => new(builders.Keys.Select(address => new AssetRef<Template>(address)));

    /// <summary>A manager alone on its object.</summary>
    public ManagerSet Add<T>(Func<T> make) where T : Script => AddTree<T>(() => Objects.New(typeof(T).Name).With(make()));

    /// <summary>A manager on the root of a whole tree, such as a canvas. Every script of that root is registered.</summary>
    public ManagerSet AddTree<T>(Func<SceneObject> build) where T : Script
    {
        builders.Add(AddressOf<T>(), build);
        return this;
    }

    public void Register(Catalogue catalogue)
    {
        foreach (var (address, build) in builders) catalogue.AddTemplate(address, build);
    }

    string AddressOf<T>() where T : Script => $"{folder}/{typeof(T).Name}";
}
