namespace Game;

/// <summary>The boundary before a wave: the timeline waits here until the field is empty.</summary>
public sealed class WaveElement(float startTime, WaveType waveType, bool needSkip) : ISpawnElement, IHasWaveType
{
    const float Duration = 0.5f;

    EnemySpawnContext context = null!;
    bool hasWaited;

    public float StartTime => startTime;
    public float EndTime => IsEntered ? startTime : startTime + Duration;
    public bool IsEntered { get; private set; }

    /// <summary>Once entered, its own first enemies must not hold the timeline, should the clock stand exactly at its start.</summary>
    public bool CanTick => IsEntered || !context.HasEnemies;

    public ISpawnStrategy? Strategy => null;
    public WaveType WaveType => waveType;
    public WaveType Type => waveType;

    /// <summary>No result is shown before this wave.</summary>
    public bool NeedSkip => needSkip;

    public void Initialize(EnemySpawnContext context) => this.context = context;

    public bool TryEnter()
    {
        if (!context.HasEnemies)
        {
            IsEntered = true;
            context.NotifyStageChanged();
        }
        else if (!hasWaited)
        {
            hasWaited = true;
            context.NotifyStageEnding();
        }
        return IsEntered;
    }

    public void Tick(float step) { }
}
