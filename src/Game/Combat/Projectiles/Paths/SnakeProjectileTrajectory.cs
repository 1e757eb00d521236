using ActionKit;

namespace Game;

/// <summary>Flies a sine wave along its direction.</summary>
public sealed class SnakeProjectileTrajectory : ProjectileBehaviour
{
    /// <summary>How far it swings to either side.</summary>
    public float Amplitude;

    /// <summary>Radians of the wave for each unit of its way.</summary>
    public float Multiplier = 1;

    Vector3 start;
    float age;
    int bornInFrame;

    protected override void OnActivated() =>
        (start, age, bornInFrame, Projectile.OwnMovement) = (Projectile.Transform.Position, 0, Clock.Frame, false);

    // Each frame rather than each fixed step, which would stutter.
    protected override void OnFrame(float dt)
    {
        if (bornInFrame == Clock.Frame || Projectile.Health is { IsDead: true }) return;
        age += dt;
        float way = age * Projectile.Speed / Projectile.SpeedUnit;
        var ahead = Projectile.Direction;
        var aside = new Vector3(-ahead.Z, ahead.Y, ahead.X);
        Projectile.Transform.Position = start + ahead * way + aside * (Amplitude * MathF.Sin(Multiplier * way));
    }
}
