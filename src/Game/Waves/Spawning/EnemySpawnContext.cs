using ActionKit;

namespace Game;

/// <summary>Runs the timeline of one battle: keeps its clock, lets its elements spawn, and says when it is won.</summary>
public sealed partial class EnemySpawnContext : UpdatedScript, IBusListener<LevelEvent>
{
    /// <summary>Seconds on the clock of a fresh battle: just past the elements that start at 0.</summary>
    const float FirstMoment = 0.0001f;

    /// <summary>Multiplies every step of the clock.</summary>
    public float CustomTimeScale = 1;

    List<ISpawnElement> all = [], remaining = [];
    bool canTick, isWon, isInitialized, isPauseForced = true;

    /// <summary>The elapsed time and the end time, whenever the clock has moved.</summary>
    public Signal<float, float> OnTimerTicked { get; } = new();

    /// <summary>The battle is won.</summary>
    public Signal OnSpawnEnded { get; } = new();

    /// <summary>A wave's time is over, but some of its enemies live; or the cargo of an escort has come to a stop.</summary>
    public Signal OnStageEnded { get; } = new();

    /// <summary><see cref="CurrentStageIndex"/> has risen.</summary>
    public Signal OnStageChanged { get; } = new();

    public float ElapsedTime { get; set; }
    public float EndTime { get; set; }

    /// <summary>-1 before the first wave.</summary>
    public int CurrentStageIndex { get; set; } = -1;

    /// <summary>From 0 at the start of the battle to 1 at its end.</summary>
    public float Progress => EndTime > 0 ? Maths.Clamp01(ElapsedTime / EndTime) : 1;

    public IReadOnlyList<ISpawnElement> AllSpawnElements => all;
    public IReadOnlyList<ISpawnElement> RemainingSpawnElements => remaining;
    public EntityCounter EntityCounter => field ??= new EntityCounter(GameLayers.Enemies);
    public bool HasEnemies => EntityCounter.Count > 0;

    /// <summary>The last boss is dead, and the battle is won. It ends as soon as the clock has run its last moment.</summary>
    public bool IsDecided =>
        all is [.., BossSpawnElement] && !HasBoss && remaining.TrueForAll(element => element is BossSpawnElement { IsSpent: true });

    /// <summary>The wave whose break holds the timeline now, if any. The first has none.</summary>
    public WaveElement? WaveOnHold =>
        CurrentStageIndex > 0 && Holds.Any(hold => hold.IsBreak) ? all.OfType<WaveElement>().ElementAtOrDefault(CurrentStageIndex) : null;

    /// <summary>Those that are not disposed of yet. The last one to go ends the pause.</summary>
    internal HashSet<TimelineHold> Holds { get; } = [];

    /// <summary>The last stage whose element has been entered; -1 before the first.</summary>
    int LastEnteredStage => all.Count(BeginsStage) - remaining.Count(element => BeginsStage(element) && !element.IsEntered) - 1;

    /// <summary>The waves of the timeline in their order, in a new list.</summary>
    public List<WaveElement> GetWaves() => [.. all.OfType<WaveElement>()];

    /// <summary>The same, or the legs of an escort.</summary>
    public List<IHasWaveType> GetStages() => [.. all.Where(BeginsStage).OfType<IHasWaveType>()];

    /// <summary>The timeline begins; a saved one then goes on with <see cref="Resume"/>.</summary>
    public void Initialize(
        EnemyPooler pooler, IBattleGround ground, ISpawnOrigin origin, ILocationInitializer initializer,
        IEnumerable<ISpawnElement> elements, float endTime)
    {
        this.pooler = pooler;
        this.ground = ground;
        this.origin = origin;
        this.initializer = initializer;
        ElapsedTime = FirstMoment;
        EndTime = endTime;
        EntityCounter.Subscribe();

        all = [.. elements.OrderBy(element => element.StartTime).ThenBy(element => element.EndTime - element.StartTime)];
        remaining = [.. all];
        foreach (var element in all) element.Initialize(this);
        (isPauseForced, isInitialized) = (false, true);
    }

    public void ForcePause() => isPauseForced = true;
    public void ForceUnpause() => isPauseForced = false;

    public void NotifyStageEnding() => OnStageEnded.Raise();

    public void NotifyStageChanged()
    {
        CurrentStageIndex = LastEnteredStage;
        OnStageChanged.Raise();
    }

    public override void CustomUpdate(float deltaTime)
    {
        if (!canTick || isWon || isPauseForced || !isInitialized) return;
        if (remaining.Count == 0 && ElapsedTime > EndTime) Win();

        float step = deltaTime * CustomTimeScale;

        // A break that has begun just now must find the field empty.
        if (!Admit(step) || HasBoss || WaveOnHold is not null) return;

        float next = ElapsedTime + step;
        for (int i = 0; HasStarted(i); i++) remaining[i].Tick(PartOf(remaining[i], next));
        ElapsedTime = next;
        OnTimerTicked.Raise(ElapsedTime, EndTime);
    }

    public void OnBusEvent(LevelEvent e) => canTick = e.Kind switch
    {
        LevelEventKind.Pause or LevelEventKind.PlayerDeath => false,
        LevelEventKind.RespawnComplete or LevelEventKind.PlayerInitialized => true,

        // The robot may have fallen before the pause could stop time.
        LevelEventKind.UnPause => LevelManager.Player is not { IsDead: true },
        _ => canTick,
    };

    protected override void OnActivated()
    {
        base.OnActivated();
        this.ListenToBus();
    }

    protected override void OnDestroyed() => EntityCounter.Unsubscribe();

    static bool BeginsStage(ISpawnElement element) => element is WaveElement or CargoElement { IsStop: false };

    /// <summary>
    /// The seconds of the element's own time that pass until then. Hardly a frame meets its start or its end exactly, and that must not
    /// decide how many enemies it brings.
    /// </summary>
    float PartOf(ISpawnElement element, float until) =>
        MathF.Min(until, element.EndTime) - (element.HasBegun ? ElapsedTime : element.StartTime);

    bool HasStarted(int index) => index < remaining.Count && remaining[index].StartTime <= ElapsedTime;

    /// <summary>Enters the elements whose time has come and drops the expired. False when one of them holds the timeline.</summary>
    bool Admit(float step)
    {
        for (int i = 0; HasStarted(i);)
        {
            var element = remaining[i];
            if (!element.IsEntered && !element.TryEnter()) return false;
            (element as IAlwaysTickableSpawnElement)?.ForceTick(step);
            if (!element.CanTick) return false;

            if (ElapsedTime > element.EndTime) remaining.RemoveAt(i);
            else i++;
        }
        return true;
    }

    void Win()
    {
        isWon = true;
        LevelManager.Player?.Get<Health>()?.Immune = true;
        OnSpawnEnded.Raise();
    }
}
