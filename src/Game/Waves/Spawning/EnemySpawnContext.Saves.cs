using ActionKit;

namespace Game;

/// <summary>Writes how the timeline stands into a battle's save, and goes on from there.</summary>
public sealed partial class EnemySpawnContext
{
    /// <summary>Out of everybody's way, until the saved state says where it stood.</summary>
    static readonly Vector3 RestorePlace = new(0, 100, 0);

    /// <summary>A saved boss waits here for its element, which would otherwise bring a second one.</summary>
    readonly Dictionary<ConcreteEnemyType, EnemySaveData> savedBosses = [];

    /// <summary>The bosses of a continued battle that have not come back yet; a save made now must keep them.</summary>
    public IReadOnlyCollection<EnemySaveData> WaitingBosses => savedBosses.Values;

    /// <summary>How many a continued battle will skip.</summary>
    int SpentElements
    {
        get
        {
            // A wave's element is gone before its break is over; a save made then must bring the break back, with its repair.
            if (WaveOnHold is { } wave) return all.IndexOf(wave);

            return all.Count - remaining.Count(element => !element.IsSpent);
        }
    }

    /// <summary>Without the groups behind a wave or a boss: they wait for that, whatever the clock says.</summary>
    IEnumerable<ISpawnElement> NextElements => remaining.OfType<CargoElement>()
        .Concat(remaining.TakeWhile(element => WaveOnHold is null && element is EnemySpawnElement).Where(element => element.StartTime > 0));

    public TimelineSaveData GetSaveData() => new(
        SpentElements,
        NextElements.Where(element => element.MustBeMet).Select(element => MathF.BitDecrement(element.StartTime)).Append(ElapsedTime).Min(),
        CurrentStageIndex,
        [.. EnemySaveData.Collect(GameLayers.Enemies), .. WaitingBosses]);

    public void Resume(IEnemySpawnContextDataSource saved)
    {
        ElapsedTime = saved.InitElapsedTime;
        remaining = [.. all.Skip(CountSpent(saved))];

        // A break counts as the wave after it, also while it is still to come back: whoever lies fallen in it is paid for the wave before.
        CurrentStageIndex = remaining is [WaveElement, ..] ? Math.Max(LastEnteredStage, saved.StageIndex) : LastEnteredStage;
        foreach (var enemy in saved.RemainingEnemies) Restore(enemy);

        // Those behind a wave or a boss that still holds the timeline have not begun, whatever the clock says.
        for (int i = 0; HasStarted(i) && remaining[i] is EnemySpawnElement running; i++) running.Resume(saved.ClockAtSave, ElapsedTime);
    }

    /// <summary>
    /// The waves may have gained or lost groups since the battle was saved, so the clock has its say too: what can hold it is over once it
    /// has gone on, and what it has not reached is still to come, as is a boss who lives.
    /// </summary>
    int CountSpent(IEnemySpawnContextDataSource saved)
    {
        int over = all.FindLastIndex(element => element is not EnemySpawnElement && element.EndTime < saved.InitElapsedTime) + 1;
        int next = all.FindIndex(over, element => element.StartTime > saved.ClockAtSave || IsFought(element));
        return Math.Clamp(saved.InitElementNumber, over, next < 0 ? all.Count : next);

        bool IsFought(ISpawnElement element) =>
            element is BossSpawnElement boss && saved.RemainingEnemies.Exists(enemy => enemy.Type == boss.Strategy.EnemyType);
    }

    void Restore(EnemySaveData saved)
    {
        if (!pooler.TryGetPooler(saved.Type, out _)) return;
        if (all.OfType<BossSpawnElement>().Any(element => element.Strategy.EnemyType == saved.Type))
        {
            savedBosses[saved.Type] = saved;
            return;
        }

        Spawn(saved.Type, saved.Tier, RestorePlace, (enemy, type, tier) =>
        {
            enemy.Get<Health>()?.MakeVulnerable();
            initializer.InitializeEnemy(enemy, type, tier);
            enemy.Get<IStateRestorer>()?.Restore(saved.DataJson);
        });
    }
}
