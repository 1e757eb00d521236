using ActionKit;

namespace Game;

/// <summary>Knows how high the ground is, and levels off projectiles that come down close to it.</summary>
public sealed class ProjectileRedirectManager : Script, IBusListener<LevelEvent>
{
    /// <summary>Seconds between two searches, until it is found.</summary>
    const float ScanInterval = 0.3f;

    /// <summary>By so much a projectile is lifted when it is levelled off.</summary>
    const float RepositionOffset = 0.5f;

    public LayerSet GroundLayer;

    /// <summary>From the player to where the search for the ground starts.</summary>
    public Vector3 ScanOffset;

    /// <summary>At this height a projectile is levelled off.</summary>
    public float HeightAboveGround = 4;

    Transform? player;
    float? groundHeight;
    float nextScan;

    public bool TryChangeProjectileDirection(Projectile projectile)
    {
        var position = projectile.Transform.Position;
        float flightHeight = (groundHeight ?? 0) + HeightAboveGround;
        if (position.Y > flightHeight) return false;

        var level = projectile.Direction.Flat;
        projectile.Transform.Position = position with { Y = flightHeight + RepositionOffset };
        projectile.SetDirection(level, Quaternion.LookRotation(level));
        return true;
    }

    /// <summary>For a ground at height 0.</summary>
    public float GetMinimumOffGroundHeight() => 2 * HeightAboveGround + RepositionOffset;

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind != LevelEventKind.SpawnComplete) return;
        player = e.Character?.Transform;
        Scan();
    }

    protected override void OnActivated() => this.ListenToBus();

    protected override void OnFrame(float dt)
    {
        if (Clock.Now >= nextScan) Scan();
    }

    void Scan()
    {
        if (!player.IsLive()) return;
        nextScan = Clock.Now + ScanInterval;
        groundHeight ??= Physics.Ray(player.Position + ScanOffset, Vector3.Down, GroundLayer)?.Collider.Transform.Position.Y;
    }
}
