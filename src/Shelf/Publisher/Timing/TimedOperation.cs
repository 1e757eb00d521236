namespace OrvennaGames.PlexaCore;

/// <summary>A named piece of work, such as an animation, whose completion is announced once at most.</summary>
public sealed class TimedOperation
{
    public readonly string name;

    readonly Action? completeHandler;

    TimedOperation(string name, Action? completeHandler)
    {
        this.name = name;
        this.completeHandler = completeHandler;
    }

    public bool IsComplete { get; private set; }

    public static TimedOperation Create(string name, Action? completeHandler) => new(name, completeHandler);

    /// <summary>Without a delay the handler is called before this returns.</summary>
    public TimedOperation Start(Action<TimedOperation>? animationHandler, float delay = 0)
    {
        if (delay == 0) animationHandler?.Invoke(this);
        else DelayedCall.Once(() => animationHandler?.Invoke(this), TimeSpan.FromSeconds(delay));
        return this;
    }

    /// <summary>At the next tick.</summary>
    public void Complete() => Complete(0);

    public void Complete(float delay) => DelayedCall.Once(CompleteImmediately, TimeSpan.FromSeconds(delay));

    public void CompleteImmediately()
    {
        if (IsComplete) return;
        IsComplete = true;
        completeHandler?.Invoke();
    }
}
