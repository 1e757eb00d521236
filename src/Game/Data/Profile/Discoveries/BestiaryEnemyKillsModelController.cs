/*
 * Adds kills to one saved entry per enemy variant, then marks the model dirty and tells listeners.
 */
namespace Game;

/// <summary>Counts every kill of every battle.</summary>
public sealed class BestiaryEnemyKillsModelController : ModelController<BestiaryEnemyKillsModel>
{
    readonly Dictionary<EnemyTierType, MasteryEnemyKillCount> known = [];

    /// <summary>With the number added, not the new total.</summary>
    public event Action<EnemyTierType, int>? OnEnemyKilled;

    /// <summary>
    /// A variant without an entry gets one at count 0 and mastery level -1.
    /// </summary>
    public MasteryEnemyKillCount GetMasteryKill(EnemyTierType enemy) => GetOrAdd(enemy, known, Model.EnemyKills,
        static (key, entry) => entry.KillCount.EnemyTierType == key, static key => new() { KillCount = EnemyKillCount.For(key) });

    public void AddEnemyKills(EnemyTierType enemy, int killCount)
    {
        GetMasteryKill(enemy).KillCount.Count += killCount;
        MarkAsDirty();
        // Raised last, so a listener reading the entry finds these kills already counted.
        OnEnemyKilled?.Invoke(enemy, killCount);
    }
}
