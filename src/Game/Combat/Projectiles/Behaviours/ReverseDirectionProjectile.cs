using ActionKit;

namespace Game;

/// <summary>Turns round after a while and expires where it set out.</summary>
public sealed class ReverseDirectionProjectile : ProjectileBehaviour, IReusable
{
    /// <summary>
    /// In a second a shot flies its speed times five fixed steps. Reckoned with four, it turns a quarter farther away than it is told.
    /// </summary>
    const float Pace = 4;

    float? timeLeft;

    [Dormant] public float DistanceToReverse { get; private set; }

    /// <summary>For this flight; without it the projectile flies on.</summary>
    public void Initialize(float distanceToReverse)
    {
        DistanceToReverse = distanceToReverse;
        float seconds = distanceToReverse / (Projectile.Speed * Pace * Clock.FixedStep);
        var life = Require<PooledObject>();
        (timeLeft, life.Lifetime) = (seconds, 2 * seconds);
        life.RestartLifetime();
    }

    public void OnTaken() => timeLeft = null;

    protected override void OnFrame(float dt)
    {
        if (timeLeft is null || (timeLeft -= dt) > 0) return;
        timeLeft = null;
        HeadAlong(-Projectile.Direction);
    }
}
