using ActionKit;

namespace Content;

/// <summary>Fires its projectiles evenly over a sector that it has marked on the ground: a fan, or a ring with a gap.</summary>
sealed class VolleyWeapon : ProjectileWeapon
{
    /// <summary>From the middle of the shooter to where its projectiles start.</summary>
    const float StartRadius = 1.3f;

    /// <summary>How high the projectiles start.</summary>
    const float Height = 0.6f;

    /// <summary>Degrees from the first projectile to the last.</summary>
    public float Opening;

    /// <summary>Degrees from the robot to the middle of the sector, and by which that moves on after each volley.</summary>
    public float Aside, TurnPerVolley;

    /// <summary>Holds the marks, about z. Shown until the first volley.</summary>
    public SceneObject Warning = null!;

    /// <summary>The marks that fill within <see cref="WarningSeconds"/>.</summary>
    public GroundMark[] Filling = [];

    public float WarningSeconds;

    float heading, sense, warnedFor;

    /// <summary>Fixes the sector of the coming volleys. It turns to the side on which the robot has room to follow.</summary>
    public void Announce(Vector3 robot)
    {
        const float QuarterTurn = 90;
        var way = (robot - Transform.Position).Flat;
        float left = OffGround(-QuarterTurn), right = OffGround(QuarterTurn);
        sense = left < right || left == right && Rand.Value < 0.5f ? -1 : 1;
        heading = way.Yaw + sense * Aside;
        warnedFor = 0;
        Warning.Active = true;
        ShowWarning();

        float OffGround(float degrees)
        {
            var place = Transform.Position + Quaternion.FromYaw(degrees) * way;
            return Vector3.Distance(place, Terrain.NearestOpen(place));
        }
    }

    public void Withdraw() => Warning.Active = false;

    protected override void Fire()
    {
        Withdraw();
        for (int i = 0; i < ProjectilesPerShot; i++) Launch(heading + Opening * (i / (ProjectilesPerShot - 1f) - 0.5f));
        heading += sense * TurnPerVolley;
        ShotFeedback?.Play();
    }

    // The weapon itself turns with its holder.
    protected override void OnLateFrame(float dt)
    {
        warnedFor += dt;
        if (Warning.Active) ShowWarning();
    }

    void ShowWarning()
    {
        Warning.Transform.Rotation = Quaternion.FromYaw(heading);
        foreach (var mark in Filling) mark.Material.Fill = Maths.Clamp01(warnedFor / WarningSeconds);
    }

    void Launch(float yaw)
    {
        if (Pool.Take()?.Require<Projectile>() is not { } shot) return;
        var way = Vector3.FromYaw(yaw);
        shot.Transform.Position = Transform.Position + way * StartRadius + Vector3.Up * Height;
        SetUp(shot);
        shot.SetDirection(way, Quaternion.FromYaw(yaw));
        shot.Object.Active = true;
        shot.Require<PooledObject>().NotifySpawnComplete();
    }
}

/// <summary>Lets a projectile rebound from the arena's fence, which is nearer than the edge of the view.</summary>
sealed class FenceRebound : Script
{
    protected override void OnFrame(float dt)
    {
        if (Terrain.Instance?.Area is not { } arena) return;
        var shot = Require<Projectile>();
        var (offset, way) = (Transform.Position - arena.Centre, shot.Direction);
        if (MathF.Abs(offset.X) > arena.Extents.X && offset.X * way.X > 0) way.X = -way.X;
        if (MathF.Abs(offset.Z) > arena.Extents.Z && offset.Z * way.Z > 0) way.Z = -way.Z;
        if (way != shot.Direction) shot.SetDirection(way, Quaternion.LookRotation(way));
    }
}
