namespace Game;

/// <summary>One delayed or repeating call of the <see cref="Scheduler"/>.</summary>
public sealed class SchedulerTask(object? target, Action? method, float interval, bool isNeedUnscaledDeltaTime, bool autoRemove = false)
{
    /// <summary>The owner, by which the task is found again.</summary>
    public object? Target => target;

    public Action? Method => method;
    public bool IsNeedUnscaledDeltaTime => isNeedUnscaledDeltaTime;

    /// <summary>It fires only once.</summary>
    public bool AutoRemove => autoRemove;

    public float Interval { get; set; } = interval;
    public float Elapsed { get; set; }
    [Dormant] public bool Paused { get; set; }

    /// <summary>It leaves the scheduler at the start of the next tick.</summary>
    internal bool IsOver { get; set; }

    /// <summary>Fires at most once, however long the step.</summary>
    public void CustomUpdate(float deltaTime)
    {
        if (Target is null || Method is null || Paused) return;
        Elapsed += deltaTime;
        if (Elapsed < Interval) return;

        Elapsed -= Interval;
        IsOver |= AutoRemove;
        Guard.Run(static call => call(), Method, context: Target);
    }
}
