namespace Engine;

/// <summary>Loads what the catalogue holds, once, by address.</summary>
public static class Assets
{
    static readonly Dictionary<string, object> loaded = [];
    static readonly HashSet<string> building = [];

    public static Catalogue Catalogue { get; private set; } = new();

    public static bool Has<T>(AssetRef<T> asset) where T : class => Catalogue.Find(asset.Address)?.Type.IsAssignableTo(typeof(T)) ?? false;

    /// <exception cref="ContentException">Nothing of that kind has the address.</exception>
    public static T Load<T>(AssetRef<T> asset) where T : class => (T)Load(asset.Address, typeof(T));

    /// <summary>Never ends before the next frame, so that whatever was destroyed in this one is gone first.</summary>
    public static async Task<T> LoadAsync<T>(AssetRef<T> asset, CancellationToken token = default) where T : class
    {
        await Tasks.NextFrame(token);
        return Load(asset);
    }

    /// <summary>Forgets the asset. Whoever still holds it can go on using it; a later load builds it anew.</summary>
    public static void Release<T>(AssetRef<T> asset) where T : class
    {
        if (Catalogue.Find(asset.Address) is { Kept: false }) loaded.Remove(asset.Address);
    }

    internal static object Load(string address, Type type)
    {
        var entry = Catalogue.Find(address);
        if (entry is null || !entry.Type.IsAssignableTo(type))
            throw new ContentException($"Address \"{address}\": expected a {type.Name}, found {entry?.Type.Name ?? "nothing"}.");
        if (loaded.TryGetValue(address, out var known)) return known;

        if (!building.Add(address)) throw new ContentException($"Address \"{address}\": expected an asset that does not need itself.");
        try
        {
            var built = entry.Build();
            if (built is Asset { Address: "" } named) named.Address = address;
            return loaded[address] = built;
        }
        finally
        {
            building.Remove(address);
        }
    }

    internal static void Reset(Catalogue catalogue)
    {
        Catalogue = catalogue;
        loaded.Clear();
    }
}
