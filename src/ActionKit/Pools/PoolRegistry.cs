namespace ActionKit;

/// <summary>Knows every pool in use, and what pools have in common: their holders in the scene and their shared objects.</summary>
public static class PoolRegistry
{
    static readonly List<SimplePool> pools = [];
    static readonly Dictionary<string, SceneObject> holders = [];
    static readonly Dictionary<(SceneObject Holder, object Source), Stock> shared = [];
    static readonly List<Stock> retired = [];

    public static IReadOnlyList<SimplePool> All => pools;

    /// <summary>Forgets the pools and objects that are gone, such as those of the last battle.</summary>
    public static void RemoveDestroyed()
    {
        foreach (var pool in pools.FindAll(static pool => pool.IsDestroyed)) pool.Close();
        foreach (var pool in pools) pool.ForgetDestroyed();
        foreach (var (name, holder) in holders)
            if (holder.IsDestroyed) holders.Remove(name);
        foreach (var (key, _) in shared)
            if (key.Holder.IsDestroyed) shared.Remove(key);
        SweepRetired();
    }

    internal static void Add(SimplePool pool) => pools.Add(pool);

    internal static void Remove(SimplePool pool) => pools.Remove(pool);

    internal static SceneObject HolderOf(string templateName) =>
        holders.GetValueOrDefault(templateName) is { IsDestroyed: false, IsDying: false } holder
            ? holder
            : holders[templateName] = Objects.New(SimplePool.NamePrefix + templateName);

    internal static Stock SharedStock(SceneObject holder, object source) =>
        shared.GetValueOrDefault((holder, source)) ?? (shared[(holder, source)] = new());

    /// <summary>Nobody takes from it any more: its waiting objects go now, the active ones some time after their life.</summary>
    internal static void Retire(Stock stock)
    {
        retired.Add(stock);
        SweepRetired();
    }

    static void SweepRetired()
    {
        foreach (var stock in retired) stock.Destroy(activeToo: false);
        retired.RemoveAll(static stock => stock.Objects.Count == 0);
    }
}
