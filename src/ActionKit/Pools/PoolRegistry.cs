namespace ActionKit;

/// <summary>Knows every pool in use, and what pools have in common: their holders in the scene and their shared objects.</summary>
public static class PoolRegistry
{
    static readonly List<SimplePool> pools = [];
    static readonly Dictionary<string, SceneObject> holders = [];
    static readonly Dictionary<(SceneObject Holder, object Source), Stock> shared = [];
    static readonly Dictionary<Template, SceneObject> built = [];
    static readonly List<Stock> retired = [];

    /// <summary>Forgets the pools and objects that are gone, such as those of the last battle.</summary>
    public static void RemoveDestroyed()
    {
        foreach (var pool in pools.FindAll(static pool => pool.IsDestroyed)) pool.Close();
        foreach (var pool in pools) pool.ForgetDestroyed();
        foreach (var (name, holder) in holders)
            if (holder.IsDestroyed) holders.Remove(name);
        foreach (var (builder, template) in built)
            if (template.IsDestroyed) built.Remove(builder);
        foreach (var (key, _) in shared)
            if (key.Holder.IsDestroyed) shared.Remove(key);
        SweepRetired();
    }

    internal static SceneObject HolderOf(string templateName) =>
        holders.GetValueOrDefault(templateName) is { IsDestroyed: false, IsDying: false } holder
            ? holder
            : holders[templateName] = Objects.New(SimplePool.NamePrefix + templateName);

    internal static SceneObject BuiltFrom(Template builder) =>
        built.GetValueOrDefault(builder).Live() ?? (built[builder] = SimplePool.Make(builder, parent: null));

    /// <param name="sharedSource">The builder or template by which it shares its objects; none to have its own.</param>
    internal static Stock Join(SimplePool pool, SceneObject holder, object? sharedSource)
    {
        var stock = sharedSource is null ? new Stock() : shared.GetValueOrDefault((holder, sharedSource)) ?? new Stock();
        if (sharedSource is not null) shared[stock.SharedAs = (holder, sharedSource)] = stock;
        stock.Users++;
        pools.Add(pool);
        return stock;
    }

    /// <summary>When the last pool leaves, the waiting objects go now and the active ones some time after their life.</summary>
    internal static void Leave(SimplePool pool, Stock stock)
    {
        pools.Remove(pool);

        // Weapons of one builder come and go with their enemies; the next one wants the objects again.
        if (--stock.Users > 0 || stock.SharedAs.Source is Template) return;
        shared.Remove(stock.SharedAs);
        retired.Add(stock);
        SweepRetired();
    }

    static void SweepRetired()
    {
        foreach (var stock in retired) stock.Destroy(activeToo: false);
        retired.RemoveAll(static stock => stock.Objects.Count == 0);
    }
}
