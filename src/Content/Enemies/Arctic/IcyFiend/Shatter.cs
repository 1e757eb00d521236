/*
 * Makes a dying first-tier fiend leave a heart of ice that bursts into shards. Shattering gives
 * the fiend a pool of hearts and listens for its death. LeaveHeart then takes a heart, places and
 * turns it, sets its damage and activates it. When the heart's life of Fuse seconds ends, the
 * handlers added by BurstAtFuse spawn the shards and play the burst. Spokes and shards use the
 * same count, radius and reach, so that the warning shows where the shards will fly.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Rig;

namespace Content;

/// <summary>What an icy fiend leaves where it dies: a heart of ice that marks six spokes and then bursts along them.</summary>
static class Shatter
{
    /// <summary>
    /// Also sets the points of the star, the marked spokes and the spikes of the fiend's ruff.
    /// </summary>
    public const int Shards = 6;

    /// <summary>Seconds from the death to the burst.</summary>
    public const float Fuse = 0.75f;

    /// <summary>How far the shards fly.</summary>
    public const float Reach = 5.5f;

    /// <summary>Units a second.</summary>
    public const float Speed = 9;

    /// <summary>
    /// FlightHeight is shared by the star, the burst and the spawner, so the shards leave from the
    /// star and not from the ground.
    /// </summary>
    const float FlightHeight = 0.6f, ShardRadius = 0.12f;

    static readonly Colour Hot = Colour.Hex(IcyFiendModel.Palettes[0].Glow);

    /// <summary>
    /// Lathed along the flight, with a short tail and a long tip. The bright core sits a little
    /// higher, so that it shows through the top.
    /// </summary>
    static readonly Mesh Splinter = Mesh(m => m.Lathe(
        new Paint(Hot, Glow: 0.6f), Vector3.Zero, [new(0, -0.4f), new(0.26f, -0.15f), new(0, 0.7f)], Forwards,
        segments: 4, faceted: true)
        .Lathe(Paint.Glowing(Shots.Core), new(0, 0.15f, 0), [new(0, -0.25f), new(0.13f, -0.1f), new(0, 0.4f)], Forwards, segments: 4));

    static readonly Mesh Star = Mesh(m => m.Round(Shards, () => m
        .Cone(new Paint(Hot, Glow: 0.6f), new(0, 0, 0.3f), new(0.36f, 0.7f, 0.36f), Forwards, segments: 4, faceted: true)));

    /// <summary>
    /// As long as the fuse, so the star is at its largest when it bursts.
    /// </summary>
    static readonly AnimationGraph Swelling = new(AnimationClip.Once("Swell", Fuse)
        .Grow("Star", Beat.Roll, all: 0.5f).Turn("Star", Beat.Sway.Times(8), y: 7));

    static readonly Template Shard = new(() =>
    {
        var flight = new Projectile { Speed = Speed * Projectile.SpeedUnit };
        // 5.5 / 9 is about 0.61 s of flight, which ends the shard at the end of its spoke.
        var shard = Shots.OfEnemy(Part("Shard", Splinter), flight, Hot, ShardRadius, lifetime: Reach / Speed);
        // Close to the heart, several would hit at once.
        shard.GrantGrace();
        return shard.MarkingItsWay();
    });

    static readonly Template Heart = new(() =>
    {
        var heart = Objects.New("IceHeart")
            .Holding(Part("Star", Star).At(0, FlightHeight))
            .Holding(Enumerable.Range(0, Shards).Select(Spoke))
            .With(new Animator { Graph = Swelling })
            .With(new PooledObject { Lifetime = Fuse });
        // The heart itself does not hurt: its TouchDamage is disabled and holds the damage that
        // the applier passes on to the shards. The object has to exist before this chain, as the
        // pool and the appliers are added to it.
        return heart
            .With(new FeedbackPlayer(Sound("ice-shatter"), Burst(BattleEffects.Impact, Hot, scale: 1.5f, FlightHeight)))
            .With(new ProjectileAroundSpawner
            {
                ProjectilePooler = heart.Add(new SimplePool { Builder = Shard, Size = 0, ShareWaiting = true }),
                Count = Shards,
                Offset = Vector3.Up * FlightHeight,
                RecursiveProjectileDamageApplier =
                    heart.Add(new RecursiveProjectileDamageApplier { DamageOnTouch = heart.Add(new TouchDamage { Enabled = false }) }),
            })
            .Wire(BurstAtFuse);
    });

    /// <summary>Makes the first tier leave a heart, whose shards hurt as much as its bite.</summary>
    public static SceneObject Shattering(this SceneObject fiend) => fiend
        .With(new SimplePool { Builder = Heart, Size = 0, ShareWaiting = true })
        .Wire(static self => self.Require<Health>().Died.Add(LeaveHeart));

    static void LeaveHeart(Health fiend)
    {
        // A fiend not killed by a player leaves nothing, and neither does one of another tier.
        if (fiend.Killer == Killer.NonPlayer || fiend.Require<EnemyTypeMarker>().Tier != TierType.Tier1) return;
        var heart = fiend.Require<SimplePool>().Take()!;
        // The heart takes over the fiend's heading. At yaw 0 the start angle is 90, which is +z;
        // at yaw 90 it is 0, which is +x. Either way the first shard follows the first spoke.
        float yaw = fiend.Require<OrientationAbility>().Forward.Yaw;
        heart.Transform.Position = fiend.Transform.Position;
        heart.Transform.Rotation = Quaternion.FromYaw(yaw);
        // The spawner counts from +x and the other way round.
        heart.Require<ProjectileAroundSpawner>().StartAngle = 90 - yaw;
        // The damage is read from the dead fiend's own bite, so whatever has changed that changes
        // the shards too.
        heart.Require<TouchDamage>().SetDamage(Moves.BiteOf(fiend.Object).MaxDamage);
        // Last, so that the heart is placed, turned and set before its fuse and animation start.
        heart.Active = true;
    }

    /// <summary>
    /// Runs as the heart's wiring and not at each death: hearts are reused, and handlers added at
    /// each use would pile up and spawn several bursts.
    /// </summary>
    static void BurstAtFuse(SceneObject heart)
    {
        var spawner = heart.Require<ProjectileAroundSpawner>();
        // A shard is longer than it is wide, so it has to be turned to point along its flight.
        spawner.OnProjectileSpawned.Add(static shard => shard.Transform.Forward = shard.Direction);
        heart.Require<PooledObject>().LifeEnded.Add(spawner.SpawnAround);
        heart.Require<PooledObject>().LifeEnded.Add(heart.Require<FeedbackPlayer>().Play);
    }

    /// <summary>
    /// The angles are 0, 60 and so on to 300, relative to the heart, so the spokes turn with it.
    /// </summary>
    static SceneObject Spoke(int index) => Objects.New("Spoke").Turned(0, 360f * index / Shards, 0)
        .With(Warnings.Flight(ShardRadius, Reach)).WarningFaintly();
}
