using ActionKit;

namespace Game;

/// <summary>A living enemy or boss in the run save.</summary>
public struct EnemySaveData : ISavedState
{
    public TierType Tier;
    public ConcreteEnemyType Type;

    /// <summary>From its <see cref="IStateRestorer"/>.</summary>
    public string DataJson;

    /// <summary>A boss counts on any layer: it stands on another during its entrance.</summary>
    public static List<EnemySaveData> Collect(LayerSet layers) =>
    [
        .. from marker in Objects.All<EnemyTypeMarker>()
           where (layers.Has(marker.Object.Layer) || marker.Get<BossType>() is not null) && marker.Get<Health>() is { Current: > 0 }
           let restorer = marker.Get<IStateRestorer>()
           where restorer is not null
           select new EnemySaveData { Tier = marker.Tier, Type = marker.Type, DataJson = restorer.GetData() },
    ];

    /// <summary>Whoever it is, it has its health; a boss of several bodies has them too.</summary>
    public readonly string? FindFault() =>
        ISavedState.FaultIn<EnemyStateRestorer.SaveData>(DataJson) ?? ISavedState.FaultIn<MultiBossStateRestorer.SaveData>(DataJson);
}
