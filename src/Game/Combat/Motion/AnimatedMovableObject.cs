namespace Game;

/// <summary>Comes and goes with an animation. If its leaving is cancelled, it stays.</summary>
public sealed class AnimatedMovableObject : Script, IMovableObject
{
    public MultipleAnimations AppearAnimations = new(), DisappearAnimations = new();

    public Transform Root => Transform;

    public void Reset() => Object.Active = false;

    public Task Appear(CancellationToken cancellation)
    {
        Object.Active = true;
        return AppearAnimations.Play(cancellation);
    }

    public async Task Disappear(CancellationToken cancellation)
    {
        await DisappearAnimations.Play(cancellation);
        this.Live()?.Reset();
    }
}
