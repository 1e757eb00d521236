using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// A change over time. It starts by itself in the next tween phase and runs on while its target is inactive.
/// Whatever is asked of one that is over is harmless. <see cref="TweenOptions"/> shapes it.
/// </summary>
public abstract partial class Tween : IWaitable, IMover
{
    /// <summary>As a count of loops.</summary>
    public const int Endless = -1;

    TaskCompletionSource? awaited;
    bool started, cancelled;

    private protected Tween() => Tweens.Running.Join(this);

    /// <summary>Neither completed nor killed; a paused tween is active.</summary>
    public bool IsActive => !IsOver;

    public bool IsOver { get; private set; }

    /// <summary>It came to its end and was not killed on the way.</summary>
    public bool IsComplete { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>Seconds of all loops, without the delay; infinite for an endless tween.</summary>
    public float Duration => Loops == Endless ? float.PositiveInfinity : Length * Loops;

    /// <summary>How much of <see cref="Duration"/> has passed.</summary>
    public float Elapsed => (float)Math.Clamp(time - Delay, 0, Duration);

    internal bool IsUnscaled { get; set; }
    internal CancellationToken Token { get; set; }
    internal Sequence? Parent { get; set; }

    /// <summary>What it changes.</summary>
    internal ILive? Target { get; init; }

    /// <summary>What else it must not outlive.</summary>
    internal ILive? Owner { get; set; }

    internal Action? Stepped { get; set; }
    internal Action? Cycled { get; set; }
    internal Action? Completed { get; set; }
    internal Action? Killed { get; set; }

    internal virtual bool IsOrphaned => Target is { IsDestroyed: true } || Owner is { IsDestroyed: true };

    bool IMover.IsListed { get; set; }
    bool IMover.IsBusy => IsActive && Parent is null;

    public void Pause() => IsPaused = true;
    public void Play() => IsPaused = false;

    /// <summary>Sets the values of that moment of <see cref="Duration"/> and plays on; no callback on the way there runs.</summary>
    public void JumpTo(float seconds)
    {
        if (Parent is null) Seek(Delay + Maths.Clamp(seconds, 0, Duration), quietly: true);
    }

    /// <summary>
    /// Sets the end values and runs every callback still ahead. An endless tween only stops; one in a sequence only sets values.
    /// </summary>
    public void Complete()
    {
        if (float.IsInfinity(Duration)) Kill();
        else if (Parent is null) Seek(Delay + Duration, quietly: false);
        else if (Survives()) ShowEnd();
    }

    /// <summary>Stops where it is.</summary>
    public void Kill()
    {
        if (IsOver) return;
        IsOver = true;
        Release();
    }

    /// <summary>Ends when the tween completes or is killed, and as cancelled when its token killed it.</summary>
    public Task AsTask() => !IsOver ? (awaited ??= new()).Task : cancelled ? Task.FromCanceled(Token) : Task.CompletedTask;

    public TaskAwaiter GetAwaiter() => AsTask().GetAwaiter();

    /// <summary>Ends it if it changes or is bound to something that <paramref name="matches"/>.</summary>
    internal virtual void EndIf(Predicate<ILive> matches, bool complete)
    {
        if (!Concerns(matches)) return;
        if (complete) Complete();
        Kill();
    }

    internal virtual bool HasTarget => Target is not null || Owner is not null;

    internal virtual bool Concerns(Predicate<ILive> matches) =>
        (Target is not null && matches(Target)) || (Owner is not null && matches(Owner));

    /// <summary>The engine stops: no callback runs and no awaiter continues.</summary>
    internal void Abandon() => IsOver = true;

    private protected virtual void OnOver() { }

    void IMover.Step()
    {
        if (!Survives() || IsPaused) return;
        float dt = !started ? 0 : IsUnscaled ? Clock.RealDelta : Clock.Delta;
        if (started && dt == 0) return;
        started = true;

        // Time cannot tell loops without length apart, so each takes a frame.
        if (Length == 0 && time + dt >= Delay - Rounding) MoveTo(Delay, Math.Min(loopsDone + 1, MostLoops), 0, quietly: false);
        else Seek(time + dt, quietly: false);
    }

    bool Survives()
    {
        if (IsOver) return false;
        cancelled = Token.IsCancellationRequested;
        if (cancelled || IsOrphaned) Kill();
        return IsActive;
    }

    void Finish()
    {
        IsComplete = true;
        IsOver = Parent is null;
        Raise(Completed);
        if (Parent is null) Release();
    }

    void Release()
    {
        OnOver();
        Raise(Killed);
        if (cancelled) awaited?.SetCanceled(Token);
        else awaited?.SetResult();
    }

    void Raise(Action? callbacks)
    {
        foreach (var callback in Delegate.EnumerateInvocationList(callbacks)) Guard.Run(static call => call(), callback, Target ?? Owner);
    }
}
