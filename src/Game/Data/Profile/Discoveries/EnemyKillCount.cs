using Newtonsoft.Json;

namespace Game;

/// <summary>How many of one variant of one enemy were killed.</summary>
public sealed class EnemyKillCount
{
    public TierType TierType;
    public ConcreteEnemyType EnemyType;
    public int Count;

    [JsonIgnore]
    public EnemyTierType EnemyTierType => new(TierType, EnemyType);

    /// <summary>A counter that stands at 0.</summary>
    public static EnemyKillCount For(EnemyTierType enemy) => new() { TierType = enemy.TierType, EnemyType = enemy.EnemyType };
}
