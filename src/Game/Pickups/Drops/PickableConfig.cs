namespace Game;

/// <summary>Which pickups a battle knows, and whose death leaves them.</summary>
[Shared]
public sealed class PickableConfig
{
    /// <summary>The layers whose deaths drop.</summary>
    public LayerSet TargetLayerMask;

    /// <summary>Of several templates of one type the first counts.</summary>
    public IReadOnlyList<AssetRef<Template>> PickableReferences = [];

    /// <summary>Each drop is turned by a chance angle.</summary>
    public bool RandomSpawn;

    public bool CanSpawnOnDeath;

    /// <summary>The denominations of coins and gems.</summary>
    public IReadOnlyList<PickableTypeCount> PickableTypes = [];
}

/// <summary>One item of <paramref name="ReferenceType"/> is worth <paramref name="SourceCount"/> of a currency.</summary>
public readonly record struct PickableTypeCount(int SourceCount, PickableItemType SourceType, PickableItemType ReferenceType);
