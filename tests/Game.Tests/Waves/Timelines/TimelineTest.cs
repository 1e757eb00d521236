/*
 * Lets timeline tests run spawn elements against a real spawn context, with the test itself as the
 * location initializer. A test describes waves, calls Begin, plays some time and reads what was
 * recorded in the lists. Close turns the running battle into save data and puts a new context in
 * place, after which Begin can be called again with that data to resume.
 */
using ActionKit;

namespace Game.Tests;

/// <summary>A robot on the forest's field, and plain enemies that do nothing.</summary>
public abstract class TimelineTest : ProfileTest, ILocationInitializer
{
    protected TimelineTest() : base(GameContent.Catalogue())
    {
        AddManager(new UpdateService());
        Robot = Cast.Spawn(() => Cast.Player());
        Objects.New("Level").Add(new LevelManager()).Players.Add(Robot);
        Field = Objects.Create<ArcadeLocationFacade>(Assets.Load<Template>("locations/forest"));
        Context = NewContext();
    }

    protected Character Robot { get; }
    protected ArcadeLocationFacade Field { get; }
    protected EnemySpawnContext Context { get; private set; }
    /// <summary>
    /// Stays the same list when Close replaces the context, so events before and after a resume
    /// stand in one sequence.
    /// </summary>
    protected List<string> Heard { get; } = [];
    protected List<Vector3> Arrivals { get; } = [];
    protected Health? Boss { get; private set; }
    protected List<Health> Alive => Context.EntityCounter.AliveEntities;

    /// <summary>
    /// Records where each common enemy was placed; bosses and hazards leave no entry. An override
    /// must call this one to keep the record.
    /// </summary>
    public virtual void InitializeEnemy(SceneObject enemy, ConcreteEnemyType type, TierType tier) => Arrivals.Add(enemy.Transform.Position);
    public void InitializeBoss(SceneObject boss, ConcreteEnemyType type, TierType tier) { }
    public void InitializeHazard(SceneObject hazard, ConcreteEnemyType type, TierType tier) { }

    protected static TimelineChunkConfig Wave(params SpawnClip[] clips) => new() { Enemies = [.. clips] };

    protected void Begin(params TimelineChunkConfig[] waves) => Begin(new MultiTimelineSource { TimelineChunks = [.. waves] });

    /// <summary>
    /// The elapsed time and the number of expired elements count only together with a saved list,
    /// which may be empty; without one the battle starts afresh.
    /// </summary>
    protected void Begin(ITimelineSource source, int expired = 0, float elapsed = 0, List<EnemySaveData>? saved = null) => Begin(
        [.. source.GetSpawnData().ToSpawnElements(source), .. source.GetWaveData().ToSpawnElements()],
        saved is null ? null : new ArcadeLevelSaveData { ElementNumber = expired, ElapsedTime = elapsed, EnemiesSaveData = saved });

    protected void Begin(List<ISpawnElement> elements, BattleSaveData? saved)
    {
        var pooler = Context.Object.Add<EnemyPooler>();
        // The pool needs a template for each enemy type in the elements, so it is filled before
        // the context receives it.
        pooler.Initialize(elements.EnemyTypes().Select(type => new EnemyTypeTemplatePair(type, new(() => Dummy(type)))));
        Context.Initialize(pooler, Field.Ground, new PlayerSpawnOrigin(), this, elements, elements.Max(e => e.EndTime));
        // Resuming comes after Initialize, which supplies the elements that the saved progress
        // refers to, and before the player is announced.
        if (saved is not null) Context.Resume(saved);
        LevelBus.Raise(new LevelEvent(LevelEventKind.PlayerInitialized));
    }

    /// <summary>Closes the battle between two frames, and gives what it goes on from.</summary>
    protected BattleSaveData Close()
    {
        // The state must be captured before the context is destroyed. Writing it to JSON and
        // reading it back means that only what survives serialization reaches the resumed battle.
        var save = new ArcadeLevelSaveData { LastElapsedSaveTime = Context.ElapsedTime };
        save.Capture(Context.GetSaveData());
        Objects.DestroyNow(Context.Object);
        Context = NewContext();
        return CompactJson.Read<ArcadeLevelSaveData>(CompactJson.Write(save))!;
    }

    protected static SceneObject Dummy(ConcreteEnemyType type)
    {
        // The marker tells the type, and SavedHealth lets the enemy's health pass through a save.
        // Only SpiderLord also counts as a boss.
        var enemy = Cast.Enemy().With(new EnemyTypeMarker { Type = type }).With(new SavedHealth());
        return type == ConcreteEnemyType.SpiderLord ? enemy.With(new BossType()) : enemy;
    }

    /// <summary>
    /// Every context needs these listeners anew, since they go with the one that Close destroys.
    /// </summary>
    EnemySpawnContext NewContext()
    {
        var context = Objects.New("Spawner").Add<EnemySpawnContext>();
        context.OnStageEnded.Add(() => Heard.Add("ended"));
        context.OnStageChanged.Add(() => Heard.Add($"wave {context.CurrentStageIndex}"));
        context.OnBossSpawned.Add(boss => Boss = boss.Require<Health>());
        context.OnSpawnEnded.Add(() => Heard.Add("won"));
        return context;
    }

    /// <summary>
    /// Stores current health alone, as a JSON number, and writes it back to the Health on the same
    /// object.
    /// </summary>
    sealed class SavedHealth : Component, IStateRestorer
    {
        public void Restore(string dataJson) => Require<Health>().Current = CompactJson.Read<float>(dataJson);
        public string GetData() => CompactJson.Write(Require<Health>().Current);
    }
}
