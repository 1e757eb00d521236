namespace Game;

/// <summary>One strand of a <see cref="MultipleAnimations"/>, which tells it how many seconds it has.</summary>
public interface IAnimationChunk
{
    void Reset();

    Task Play(float duration, CancellationToken cancellation);
}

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

/// <summary>Scales an object evenly between two sizes.</summary>
public sealed class ScaleAnimation : IAnimationChunk
{
    public required Transform Target;
    public float StartScale, EndScale;
    public Ease Ease = Ease.Linear;
    /// <summary>A reset gives the target its first size.</summary>
    public bool IsResettable;

    public void Reset()
    {
        if (IsResettable) Target.LocalScale = new(StartScale);
    }

    public Task Play(float duration, CancellationToken cancellation)
    {
        Target.LocalScale = new(StartScale);
        return Target.TweenScale(EndScale, duration).Eased(Ease).CancelledBy(cancellation).AsTask();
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
