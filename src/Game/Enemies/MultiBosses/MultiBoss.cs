using ActionKit;

namespace Game;

/// <summary>
/// A boss made of elements. They are hit, each with a health of its own; the boss's health takes all that they lose,
/// and dies with the last of them.
/// </summary>
public abstract class MultiBoss : Script
{
    /// <summary>Its objects carry no <see cref="EnemyTypeMarker"/>.</summary>
    public ObjectPool ElementPooler = null!;

    bool elementsAreDue;

    public IBossStats Stats { get; private set; } = null!;
    public IBossTierStats TierStats { get; private set; } = null!;

    /// <summary>The saved elements of a continued battle, until they are built.</summary>
    public List<string>? ElementsRestoreData { get; private set; }

    /// <summary>That of the boss as a whole.</summary>
    public Health Health => field ??= Require<Health>();

    /// <summary>Begins a life. Its elements are built in its first frame, after a restorer has had its say.</summary>
    public void SetStats(IBossStats stats)
    {
        Stats = stats;
        elementsAreDue = true;
    }

    public void SetTierStats(IBossTierStats tierStats) => TierStats = tierStats;

    /// <summary>The boss goes to where its elements were, so that its arena closes round them.</summary>
    public void RestoreState(List<string>? elementsData)
    {
        ElementsRestoreData = elementsData;
        if (elementsData is not [var first, ..]) return;

        // One that hides is nowhere on the field, nor are those of a single control in the saves of earlier versions.
        var place = CompactJson.Read<CrumblingMultiBossElementStateRestorer.SaveData>(first)?.Position ?? Vector3.Zero;
        if (place.Flat != Vector3.Zero) Transform.Position = place;
    }

    /// <summary>One text for each living element.</summary>
    public abstract List<string> GetData();

    protected abstract void SpawnInitialElements();

    /// <summary>Its brain has seen them come.</summary>
    protected virtual void OnArrived() { }

    protected override void OnFrame(float dt)
    {
        if (!elementsAreDue) return;
        elementsAreDue = false;
        SpawnInitialElements();
        ElementsRestoreData = null;

        // Its first state has spoken to nobody.
        Get<Character>()?.Brain?.Restart();
        OnArrived();
    }
}

/// <summary>Keeps the living elements of a boss, and passes their damage on.</summary>
public abstract class MultiBoss<TElement> : MultiBoss where TElement : MultiBossEnemyElement
{
    readonly List<TElement> spawned = [];

    /// <summary>The living ones, oldest first.</summary>
    public IReadOnlyList<TElement> SpawnedElements => spawned;

    public sealed override List<string> GetData() =>
        ElementsRestoreData is [_, ..] waiting ? [.. waiting] : spawned.ConvertAll(element => GetData(element));

    protected abstract string GetData(TElement element);

    protected virtual void OnElementDead(TElement dead) { }

    protected TElement Take(Vector3 position)
    {
        var element = ElementPooler.Take() ?? throw new ContentException($"{this}: expected the pool of its elements to grow.");
        element.Transform.Position = position;
        element.GetOrAdd<PointedObject>().ChangePointType(PointType.Boss);
        return element.Require<TElement>();
    }

    /// <summary>Brings a taken element to life.</summary>
    protected void Release(TElement element, float maximum, float current)
    {
        element.Crew = spawned;
        var health = element.Health;
        health.SetFull(maximum);
        element.Object.Active = true;
        health.Revive();
        health.Current = current;
        element.StatsApplier?.Apply(Stats.GetAbilities());
        if (ServiceLocator.TryGetManager(out EntityStorage? storage)) storage.AddEntity(element.Object);
        ServiceLocator.GetManager<HealthBarManager>().AssignProgressBar(element.Require<Character>());
        health.Hit.Add(PassOn);
        health.Died.Add(PassOnKill);
        spawned.Add(element);
        element.Get<PooledObject>()?.NotifySpawnComplete();
    }

    protected override void OnCreated() => Health.Died.Add(_ => EndElements());

    protected override void OnDeactivated()
    {
        foreach (var element in spawned.ToList().Where(element => element.IsLive())) Dismiss(element);
        spawned.Clear();
    }

    /// <summary>It goes without having died.</summary>
    protected void Dismiss(TElement element)
    {
        Forget(element);
        element.Object.Active = false;
    }

    void PassOn(DamageTakenEvent hit)
    {
        // Damage beyond what the element had left does not reach the boss.
        float damage = hit.Amount + MathF.Min(0, hit.Health.Current);
        if (hit.Health.Current <= 0) Bury(hit.Health.Require<TElement>());
        Health.Damage(damage, LevelManager.Player?.Object, direction: hit.Direction);
    }

    // Killed outright, without a hit.
    void PassOnKill(Health dead) => Bury(dead.Require<TElement>());

    void Bury(TElement dead)
    {
        Transform.Position = dead.Transform.Position;
        Forget(dead);
        OnElementDead(dead);

        // The last one stays for the boss's death to be shown on it.
        dead.Health.RemovalDelay = spawned.Count == 0 ? Health.RemovalDelay : 0;
        if (spawned.Count == 0) Health.Kill();
    }

    // Nobody would control those who outlived the boss.
    void EndElements()
    {
        foreach (var element in spawned.ToList())
        {
            Forget(element);
            element.Health.RemovalDelay = Health.RemovalDelay;
            element.Health.Kill();
        }
    }

    void Forget(TElement element)
    {
        element.Health.Hit.Remove(PassOn);
        element.Health.Died.Remove(PassOnKill);
        spawned.Remove(element);
        if (ServiceLocator.TryGetManager(out EntityStorage? storage)) storage.RemoveEntity(element.Object);
    }
}

/// <summary>One body of a <see cref="MultiBoss"/>.</summary>
public class MultiBossEnemyElement : BossPart
{
    /// <summary>The living elements of its boss, itself among them.</summary>
    public IReadOnlyList<MultiBossEnemyElement> Crew { get; internal set; } = [];

    public Health Health => field ??= Require<Health>();
    public AbilityStatsApplierManager? StatsApplier => Get<AbilityStatsApplierManager>();
}

/// <summary>Sets up a boss that is several bodies.</summary>
public sealed class MultiBossInitializer : Component, IBossInitializer
{
    public void Initialize(IBossTierStatsSource source)
    {
        var boss = Require<MultiBoss>();
        boss.Health.SetFull(source.GetHealth());
        boss.SetStats(source.GetBossStats());
        boss.SetTierStats(source.GetBossTierStats());

        // The run is saved as a boss arrives, before its first frame.
        Get<EnemyTypeMarker>()?.Tier = source.GetTier();
    }
}
