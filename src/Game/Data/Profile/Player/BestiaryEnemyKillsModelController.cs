using Newtonsoft.Json;

namespace Game;

/// <summary>The enemies killed in all battles together.</summary>
public sealed class BestiaryEnemyKillsModel : Model
{
    public List<MasteryEnemyKillCount> EnemyKills = [];
}

/// <summary>One entry of the bestiary.</summary>
public sealed class MasteryEnemyKillCount
{
    /// <summary>-1 until the entry is opened.</summary>
    public int MasteryLevel = -1;

    public EnemyKillCount KillCount = new();
}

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

/// <summary>Counts every kill of every battle.</summary>
public sealed class BestiaryEnemyKillsModelController : ModelController<BestiaryEnemyKillsModel>
{
    readonly Dictionary<EnemyTierType, MasteryEnemyKillCount> known = [];

    /// <summary>With the number added, not the new total.</summary>
    public Signal<EnemyTierType, int> OnEnemyKilled { get; } = new();

    public MasteryEnemyKillCount GetMasteryKill(EnemyTierType enemy) => GetOrAdd(enemy, known, Model.EnemyKills,
        static (key, entry) => entry.KillCount.EnemyTierType == key, static key => new() { KillCount = EnemyKillCount.For(key) });

    public void AddEnemyKills(EnemyTierType enemy, int killCount)
    {
        GetMasteryKill(enemy).KillCount.Count += killCount;
        MarkAsDirty();
        OnEnemyKilled.Raise(enemy, killCount);
    }
}
