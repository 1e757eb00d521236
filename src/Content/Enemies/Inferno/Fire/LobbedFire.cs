using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Rig;

namespace Content;

/// <summary>
/// A lump that flies to a marked place and burns on there as a pool within a wall of flames. If its thrower dies, it never lands. Of the
/// mark nothing is seen any more: red hatches tell where a blow is still to fall.
/// </summary>
sealed class LobbedFire : Script
{
    /// <summary>Seconds from the throw to the landing, however far it goes.</summary>
    public const float FlightSeconds = 1.4f;

    const float FadingSeconds = 0.4f, AtOnce = 0.01f;

    /// <summary>For which a new pool is as bright as any fire.</summary>
    const float FreshSeconds = 0.6f;

    /// <summary>In which it then dims: old ones must not outshine new dangers.</summary>
    const float DimmingSeconds = 0.8f;

    static readonly Colour Dimmed = new(0.6f, 0.6f, 0.6f);

    static readonly AnimationGraph Burning = new(AnimationClip.Loop("Burn", 0.45f)
        .Grow("Flames", Beat.Sway, y: 0.25f).Turn("Flames", Beat.Sway.Late(0.25f), y: 3));

    /// <summary>The wall of flames round a pool of radius 1.</summary>
    static readonly Mesh Wall = Mesh(m => m
        .Torus(Paint.Glowing(Hellfire.Red), new(0, 0.05f, 0), new(1.84f, 0.2f, 1.84f), segments: 14, sides: 3)
        .Round(7, () => m
            .Tongue(Hellfire.Red, new(0, 0, 0.84f), 0.44f, 0.6f, new(12, 0, 0), segments: 4)
            .Tongue(Hellfire.Yellow, new(0, 0.1f, 0.84f), 0.28f, 0.75f, new(12, 0, 0), segments: 3)));

    public SceneObject Lump = null!, Pool = null!;
    public GroundMark Mark = null!;
    public FeedbackPlayer Splash = null!;

    Vector3 landing;
    float flown, burnt;
    List<MeshView>? flames;

    BallisticProjectile Flight => field ??= Require<BallisticProjectile>();

    /// <param name="bed">What lies on the ground, made for a radius of 1, as are the flames.</param>
    /// <param name="seconds">For which it burns.</param>
    public static SceneObject Build(string name, Mesh lump, Mesh bed, Mesh flames, float radius, float seconds)
    {
        // The weapon writes its damage into the first area. The lump's has no collider: it only carries it to the pool.
        var flying = Part("Lump", lump).With(new TouchDamage())
            .With(new Trail { Colour = Shots.Flame, Width = 0.6f, Life = 0.22f, Glows = false })
            .With(Smoke().Steady(rate: 26));
        var look = Objects.New("Look").At(0, Warnings.PoolHeight).With(new Animator { Graph = Burning })
            .Holding(Part("Bed", bed).Scaled(radius), Part("Flames", flames).Holding(Part("Wall", Wall)).Scaled(radius));
        var pool = Objects.New("Pool").Inactive().Holding(look);
        var heat = Warnings.Harm(pool, radius, push: 0);
        heat.Enabled = true;

        var mark = Hellfire.Mark(radius);
        var fire = Objects.New(name).OnLayer(GameLayers.EnemyShot).Holding(flying, pool, Objects.New("Mark").With(mark));
        var splash = fire.Playing(Sound("fire-splash"), Hellfire.Blast(0.7f * radius));
        var hiss = fire.Playing(Burst(BattleEffects.Dust, Warnings.Dust, radius), Sound("flame-out", volume: 0.5f));
        return fire
            .With(new SphereCollider { IsTrigger = true, Radius = 0.1f })
            .With(new CollisionDetection { Mask = LayerSet.Of(GameLayers.Ground) })
            .With(new PooledObject { Lifetime = FlightSeconds + seconds })
            .With(new BallisticProjectile())
            .With(new TransferDamageArea { Source = flying.Require<TouchDamage>(), Target = heat })
            .With(new LifeTimeModifiersApplier
            {
                Duration = FadingSeconds,
                LifeTimeModifiers = [new ScaleLifeTimeModifier { ScaleTarget = look.Transform, EndScale = Vector3.Zero }],
                SingleUseModifiers = [new FeedbackLifeTimeModifier { Feedbacks = hiss }],
            })
            .With(new LobbedFire { Lump = flying, Pool = pool, Mark = mark, Splash = splash });
    }

    static ParticleEffect Smoke() => new()
    {
        Look = ParticleLook.Smoke, StartSize = (0.35f, 0.6f), Lift = (0.3f, 0.8f), Life = (0.4f, 0.6f), SizeOverLife = Sprays.Billows,
        Colour = Colour.Hex(0x8C7C88, 0.7f),
    };

    public void ThrowAt(Vector3 point)
    {
        landing = point with { Y = 0 };
        var launch = (landing - Transform.Position) / FlightSeconds - Physics.Gravity * (FlightSeconds / 2);
        Flight.SetDirection(launch.Normalized, Quaternion.Identity);
        Flight.LaunchForce = launch.Length();
        Mark.Transform.Position = landing;
    }

    protected override void OnCreated()
    {
        Require<CollisionDetection>().TriggerEnterEvent.Add(Land);
        Require<PooledObject>().LifeEnded.Add(Cool);
    }

    protected override void OnActivated()
    {
        flown = burnt = 0;
        (Mark.Material.Fill, Mark.Material.Tint) = (0, Warnings.Danger);
        Mark.Visible = Lump.Active = Flight.Enabled = Pool.Require<TouchDamage>().Enabled = true;
        Pool.Active = false;
    }

    protected override void OnLateFrame(float dt)
    {
        if (!Flight.Enabled)
        {
            if (burnt < FreshSeconds + DimmingSeconds) Dim(burnt += dt);
            return;
        }

        // Once it lies, it is the ground that burns.
        if (Flight.IsOrphan) Require<PooledObject>().Lifetime = AtOnce;
        flown += dt;
        Mark.Transform.Position = landing;
        Mark.Material.Fill = Maths.Clamp01(flown / FlightSeconds);
    }

    void Dim(float seconds)
    {
        flames ??= Pool.AllInChildren<MeshView>(inactiveToo: true);
        float share = Maths.InverseLerp(FreshSeconds, FreshSeconds + DimmingSeconds, seconds);
        foreach (var part in flames) part.Material.Tint = Colour.Lerp(Colour.White, Dimmed, share);
    }

    void Land()
    {
        if (!Flight.Enabled) return;
        Flight.Enabled = Lump.Active = false;
        Transform.Rotation = Quaternion.FromYaw(Rand.Range(0f, 360f));
        Transform.Position = landing;
        Mark.Transform.Position = landing;

        // It still says where the danger is.
        Mark.Material.Tint = Colour.Clear;
        Require<TransferDamageArea>().TransferDamage();
        Pool.Active = true;
        Splash.Play();
    }

    // What is only fading hurts no more, and a lump whose thrower has died does not land.
    void Cool() => Mark.Visible = Pool.Require<TouchDamage>().Enabled = Lump.Active = Flight.Enabled = false;
}

/// <summary>Throws <see cref="LobbedFire"/> onto the robot's way.</summary>
sealed class FireLobber : ProjectileWeapon
{
    /// <summary>For each lump of a shot, the share of its flight by which it leads the robot.</summary>
    public float[] Leads = [0];

    /// <summary>Lumps for which there is no lead fall this far from the robot, in any direction.</summary>
    public float Scatter = 5;

    public override SceneObject? SpawnProjectile(
        Vector3 spawnPosition, int projectileIndex, int totalProjectiles, bool triggerObjectActivation = true)
    {
        if (LevelManager.Player is not { } robot) return null;
        var offset = projectileIndex < Leads.Length
            ? RobotCourse.WayIn(Leads[projectileIndex] * LobbedFire.FlightSeconds)
            : Vector3.FromYaw(Rand.Range(0f, 360f)) * Scatter;
        var lump = base.SpawnProjectile(spawnPosition, projectileIndex, totalProjectiles, triggerObjectActivation);
        lump?.Require<LobbedFire>().ThrowAt(Terrain.NearestOpen(robot.Transform.Position + offset));
        return lump;
    }
}
