namespace Game;

/// <summary>Something that is shown, led along a path and taken away again.</summary>
public interface IMovableObject
{
    /// <summary>What callers move.</summary>
    Transform Root { get; }

    /// <summary>Hides it at once.</summary>
    void Reset();

    Task Appear(CancellationToken cancellation);

    Task Disappear(CancellationToken cancellation);
}

/// <summary>Makes any object movable; it comes and goes at once.</summary>
public sealed class MovableSceneObject(SceneObject target) : IMovableObject
{
    public Transform Root => target.Transform;

    public void Reset() => target.Active = false;

    public Task Appear(CancellationToken cancellation) => Show(true);

    public Task Disappear(CancellationToken cancellation) => Show(false);

    Task Show(bool shown)
    {
        target.Active = shown;
        return Task.CompletedTask;
    }
}
