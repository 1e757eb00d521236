namespace Game;

/// <summary>The enemies killed in the latest battle, for its result screen.</summary>
public sealed class LastMatchKillsModel : Model
{
    public List<EnemyKillCount> LastMatchKills = [];
}

/// <summary>Counts the kills that the bestiary hears of, until it is cleared.</summary>
public sealed class LastMatchKillModelController : ModelController<LastMatchKillsModel>, IPostInitializable
{
    readonly Dictionary<EnemyTierType, EnemyKillCount> known = [];

    static BestiaryEnemyKillsModelController Kills => PlayerProfile.GetModelController<BestiaryEnemyKillsModelController>();

    public List<EnemyKillCount> GetLastMatchKills() => Model.LastMatchKills;

    public void SetLastMatchKills(IEnumerable<EnemyKillCount> kills)
    {
        // They may be the very list that is about to be emptied.
        EnemyKillCount[] kept = [.. kills];
        ClearLastMatchKills();
        Model.LastMatchKills.AddRange(kept);
    }

    public void ClearLastMatchKills()
    {
        known.Clear();
        Model.LastMatchKills.Clear();
        MarkAsDirty();
    }

    public Task PostInitializeAsync()
    {
        Kills.OnEnemyKilled.Add(CountKills);
        return Task.CompletedTask;
    }

    public override void Deinitialize() => Kills.OnEnemyKilled.Remove(CountKills);

    void CountKills(EnemyTierType enemy, int count)
    {
        GetOrAdd(enemy, known, Model.LastMatchKills, static (key, kills) => kills.EnemyTierType == key, EnemyKillCount.For).Count += count;
        MarkAsDirty();
    }
}
