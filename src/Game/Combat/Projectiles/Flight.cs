namespace Game;

/// <summary>One life of a pooled projectile. Whoever keeps it asks instead of listening, and so can never be left behind.</summary>
public readonly struct Flight
{
    readonly ProjectileLife life;
    readonly int number;

    Flight(ProjectileLife life) => (this.life, number) = (life, life.Number);

    public SceneObject Object => life.Object;

    /// <summary>It has died or expired.</summary>
    public bool IsOver => IsForgotten || !life.IsRunning || life.Health is { IsDead: true };

    /// <summary>The object is gone, or is another projectile by now.</summary>
    public bool IsForgotten => !life.IsLive() || life.Number != number;

    public static Flight Of(SceneObject projectile) => new(projectile.GetOrAdd<ProjectileLife>());
}
