namespace Game;

/// <summary>A point on the way of an escort: here the cargo stops, or moves on once the robot has joined it.</summary>
/// <param name="ignorePlayerAround">The leg begins without the robot, but the timeline then waits for it all the same.</param>
public sealed class CargoElement(float startTime, bool isStop, bool ignorePlayerAround) : ISpawnElement, IHasWaveType
{
    const float Duration = 0.5f;

    EnemySpawnContext context = null!;
    bool isEntered;

    /// <summary>The next leg is due. Raised once, also when the robot is there already.</summary>
    public Signal OnPlayerAwaitingStarted { get; } = new();

    public float StartTime => startTime;
    public float EndTime => isEntered ? startTime : startTime + Duration;

    /// <summary>Also a point that a continued escort has behind it.</summary>
    public bool IsEntered => isEntered || !context.RemainingSpawnElements.Contains(this);

    public bool CanTick => isStop || HasPlayerAround();
    public ISpawnStrategy? Strategy => null;
    public WaveType Type => WaveType.Default;
    public bool IsStop => isStop;

    /// <summary>It has called for the robot.</summary>
    public bool HasCalled { get; private set; }

    /// <summary>The pickups for its leg come with its call.</summary>
    public bool MustBeMet => !isStop && !HasCalled;

    /// <summary>Whether the robot stands by the cargo.</summary>
    public Func<bool> HasPlayerAround { get; set; } = () => false;

    public void Initialize(EnemySpawnContext context) => this.context = context;

    public bool TryEnter()
    {
        if (isStop)
        {
            isEntered = true;
            context.NotifyStageEnding();
            return true;
        }

        if (!HasCalled)
        {
            HasCalled = true;
            OnPlayerAwaitingStarted.Raise();
        }
        if (!ignorePlayerAround && !HasPlayerAround()) return false;
        isEntered = true;
        context.NotifyStageChanged();
        return true;
    }

    public void Tick(float step) { }
}
