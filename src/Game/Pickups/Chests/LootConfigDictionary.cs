using ActionKit;

namespace Game;

/// <summary>One kind of loot: what it looks like and what is authored for it.</summary>
public sealed record LootConfigConnector(LootType LootType, Template LootTemplate, ILootDataProvider LootDataProvider);

/// <summary>The kinds of loot of a battle scene.</summary>
public sealed class LootConfigDictionary : Component
{
    /// <summary>Of two for one type, the first counts.</summary>
    public LootConfigConnector[] Connectors = [];

    Dictionary<LootType, LootConfigConnector> byType = [];

    public void Initialize() => byType = Connectors.DistinctBy(kind => kind.LootType).ToDictionary(kind => kind.LootType);

    public ILootDataProvider GetLootDataProvider(LootType type) => byType[type].LootDataProvider;

    public List<LootConfigConnector> GetLootConfigConnectors() => [.. byType.Values];
}

public readonly record struct LootTemplatePair(Template Template, LootType LootType);

/// <summary>Keeps one pool for each kind of loot.</summary>
public sealed class LootPoolersContainer : Component
{
    Dictionary<LootType, SimplePool> pools = [];

    public void Initialize(IEnumerable<LootTemplatePair> pairs) =>
        pools = pairs.DistinctBy(pair => pair.LootType).ToDictionary(pair => pair.LootType, pair => NewPool(pair.Template));

    /// <summary>Still inactive.</summary>
    public FieldLoot GetPooledLoot(LootType type) => pools[type].Take()!.Require<FieldLoot>();

    SimplePool NewPool(Template template)
    {
        var pool = Objects.New(SimplePool.NamePrefix + template.Name, Object)
            .Add(new SimplePool { Builder = template, Size = 1, ShareWaiting = true });
        pool.Fill();
        return pool;
    }
}
