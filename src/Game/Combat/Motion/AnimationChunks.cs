namespace Game;

/// <summary>One strand of a <see cref="MultipleAnimations"/>, which tells it how many seconds it has.</summary>
public interface IAnimationChunk
{
    void Reset();

    Task Play(float duration, CancellationToken cancellation);
}

/// <summary>Scales an object evenly between two sizes.</summary>
public sealed class ScaleAnimation : IAnimationChunk
{
    public required Transform Target;
    public float StartScale, EndScale;
    public Ease Ease = Ease.Linear;

    /// <summary>A reset gives the target its first size.</summary>
    [Dormant] public bool IsResettable;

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
