namespace Game;

/// <summary>Moves an object between two local positions.</summary>
public sealed class MoveAnimation : IAnimationChunk
{
    public required Transform Target;
    public Vector3 StartPosition, EndPosition;
    public Ease Ease = Ease.Linear;

    /// <summary>A reset puts the target at the start.</summary>
    public bool IsResettable;

    public void Reset()
    {
        if (IsResettable) Target.LocalPosition = StartPosition;
    }

    public Task Play(float duration, CancellationToken cancellation)
    {
        Target.LocalPosition = StartPosition;
        return Target.TweenLocalPosition(EndPosition, duration).Eased(Ease).CancelledBy(cancellation).AsTask();
    }
}

/// <summary>Waits for a time of its own, however long the others take.</summary>
public sealed class DelayAnimationChunk : IAnimationChunk
{
    /// <summary>Seconds.</summary>
    public float Duration;

    public void Reset() { }

    public Task Play(float duration, CancellationToken cancellation) => Tasks.Delay(Duration, cancellation);
}

/// <summary>Plays its animations one after another.</summary>
public sealed class SequenceAnimation : IObjectAnimation
{
    public List<IObjectAnimation> Animations = [];

    public void Reset() => Animations.ForEach(animation => animation.Reset());

    public async Task Play(CancellationToken cancellation)
    {
        foreach (var animation in Animations)
        {
            await animation.Play(cancellation);
            if (cancellation.IsCancellationRequested) return;
        }
    }
}
