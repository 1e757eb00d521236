namespace ActionKit;

/// <summary>Something to shoot at, or only a way to shoot. The default aims nowhere.</summary>
/// <param name="Direction">Counts while there is no target.</param>
/// <param name="IsPointed">A player points there: no shot may look for a target of its own.</param>
public readonly record struct Aim(Collider? Target, Vector3 Direction, bool IsPointed = false)
{
    public static Aim At(Collider? target) => new(target, Vector3.Zero);

    public static Aim Along(Vector3 direction) => new(null, direction);

    /// <summary>The box round the target, while that is there to be hit.</summary>
    public Bounds? TargetBounds => Target is { IsRunning: true } ? Target.Bounds : null;

    public bool IsSet => Target is { IsRunning: true } || Direction.Flat != Vector3.Zero;

    /// <summary>The level unit direction from a place; zero when it aims nowhere.</summary>
    public Vector3 From(Vector3 origin) => (TargetBounds is { } target ? target.Centre - origin : Direction).Flat.Normalized;
}
