namespace Game;

/// <summary>A motion of scene objects that can be awaited and cancelled.</summary>
public interface IObjectAnimation
{
    void Reset();
    Task Play(CancellationToken cancellation);
}

/// <summary>Plays its chunks together and ends with the last of them.</summary>
public sealed class MultipleAnimations : IObjectAnimation
{
    /// <summary>Seconds.</summary>
    public float Duration;

    public List<IAnimationChunk> Animations = [];

    public void Reset() => Animations.ForEach(chunk => chunk.Reset());

    public Task Play(CancellationToken cancellation) => Task.WhenAll(Animations.ConvertAll(chunk => chunk.Play(Duration, cancellation)));
}
