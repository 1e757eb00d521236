/*
 * Builds the launchers for the robots' skills, most of them paired with the strategy that decides
 * how they fire. Launcher makes the common part, a pooled ProjectileWeapon with a port to shoot
 * from, and FromSky adds what both bomb skills need. Every call builds a new launcher, which
 * callers may rename and extend, while the projectile templates and meshes are static and shared.
 * Strategies that need marks or targets get them from extra pools hung under the launcher by
 * Pooling.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Livery;
using static Content.Rig;
using static Content.SpotParts;

namespace Content;

/// <summary>The weapons behind skills, each with the strategy that fires it. Their numbers come from the robot's own card.</summary>
public static class SkillWeapons
{
    /// <summary>The radius of the big bomb's blast at size 1.</summary>
    public const float NukeRadius = 3.5f;

    /// <summary>
    /// Used both by the strategy and by the robot's aiming mark, so that the two stay the same
    /// size.
    /// </summary>
    public const float RocketAreaRadius = 3;

    /// <summary>Bombs start above the picture, this high and this fast, and are down in about this many seconds.</summary>
    const float DropHeight = 18, DropSpeed = 26, DropSeconds = 0.65f;

    static readonly Mesh Cream = Ordnance.Bomb(Ivory, WeaponStyle.Jackie.Deep), Hazard = Ordnance.Bomb(Slate, WeaponStyle.Miner.Main);

    /// <summary>
    /// Its touch hurts nothing, as the layer set is empty; the big bomb below hurts prey within
    /// NukeRadius.
    /// </summary>
    static readonly Template SmallBomb = new(() => Falling(WeaponStyle.Jackie, Cream, size: 1, radius: 0.1f, LayerSet.None));
    static readonly Template BigBomb = new(() => Falling(WeaponStyle.Miner, Hazard, size: 2.4f, NukeRadius, GameLayers.Prey));
    static readonly Template Missile = Ordnance.Rocket(WeaponStyle.Spider);

    // Nobody sees it: it only dies on the ground, where its weapon's record leaves a spot.
    static readonly Template Dud = new(() => Objects.New("Dud")
        .With(new Health()).With(new PooledObject { Lifetime = 1 }).With(new BallisticProjectile { LaunchForce = DropSpeed }));

    /// <summary>
    /// The mark is captured first because MovingZone needs it as its region. No lifetime is set
    /// here, unlike in Dot.
    /// </summary>
    static readonly Template Zone = new(() => Objects.New("StrikeZone")
        .Holding(Mark(Friendly, inside: 0.12f).As(out GroundMark circle))
        .With(new PooledObject())
        .With(new MovingZone { CircleRegion = circle, DetectRadius = 6 }));

    /// <summary>
    /// Lives as long as a bomb falls: 18 units at 26 a second take about 0.69 seconds, near
    /// DropSeconds. That constant is not computed, so change it along with height or speed.
    /// </summary>
    static readonly Template Impact = new(() => Dot(DropSeconds).With(new FollowTarget { Speed = 20 }));
    static readonly Template RocketGoal = new(() => Dot(seconds: 1.6f).With(new SphereCollider { IsTrigger = true, Radius = 0.1f }));

    /// <summary>
    /// Shares its launch sound with the air strike, played lower for the heavier bomb.
    /// </summary>
    public static (SceneObject, IShotStrategy) Nuke() => FromSky(BigBomb, pitch: 0.6f);
    public static (SceneObject, IShotStrategy) AirStrike() => FromSky(SmallBomb, pitch: 1.3f);
    public static (SceneObject, IShotStrategy) Beam() => (SkyBeam.OfSpectre.Weapon(), new ProjectileFollowPathStrategy());
    public static (SceneObject, IShotStrategy) Quake() => (GroundCharge(), new ProjectileFollowPathStrategy());

    public static (SceneObject, IShotStrategy) Rockets()
    {
        // The rack comes first because the pool of goals is hung under it.
        var rack = Launcher(Missile, height: 2, Sound("rocket"), Burst(BattleEffects.MuzzleFlash, WeaponStyle.Spider.Light));
        return (rack, new ChangeTargetFollowingProjectileStrategy
        {
            TargetPooler = rack.Pooling(RocketGoal), DamageAreaRadius = RocketAreaRadius, BorderOffset = 1.2f,
        });
    }

    /// <summary>Sets off its record's spot at its own feet.</summary>
    public static SceneObject GroundCharge()
    {
        // From 0.1 above the ground at a speed of 26 the dud lands almost at once, well within its
        // lifetime of 1. Aimed any other way it would not come down at the owner's feet.
        var charge = Launcher(Dud, height: 0.1f);
        charge.Require<ProjectileWeapon>().DefaultDirection = Vector3.Down;
        return charge;
    }

    static (SceneObject, IShotStrategy) FromSky(Template bomb, float pitch)
    {
        // The port stays at height 0 because the strategy has a SpawnHeight of its own.
        var caller = Launcher(bomb, height: 0, Sound("mortar", volume: 0.7f, pitch));
        return (caller, new ShotFromSkyStrategy
        {
            SpawnHeight = DropHeight, EnemyMask = GameLayers.Enemies,
            IndicatorPooler = caller.Pooling(Impact), MovingZonePooler = caller.Pooling(Zone),
        });
    }

    /// <summary>
    /// The list of feedbacks may be empty, as it is for GroundCharge, which fires in silence.
    /// </summary>
    static SceneObject Launcher(Template projectile, float height, params Feedback[] shot)
    {
        var launcher = Objects.New("Launcher").Holding(Objects.New("Port").At(0, height).As(out var port))
            .With(new SimplePool { Builder = projectile, Size = 4 });
        var feedback = launcher.Playing(shot);
        return launcher.With(new ProjectileWeapon { Automatic = false, SpawnTransform = port.Transform, ShotFeedback = feedback });
    }

    /// <summary>
    /// Each pool gets a child of its own, since the launcher already carries the SimplePool of its
    /// projectiles. Two calls leave two children named Pool, so keep the returned reference instead
    /// of searching by name.
    /// </summary>
    static SimplePool Pooling(this SceneObject owner, Template template)
    {
        owner.Holding(Objects.New("Pool").With(new SimplePool { Builder = template, Size = 2 }).As(out SimplePool pool));
        return pool;
    }

    /// <summary>
    /// Size scales the body and the trail but not the radius, which is given apart: at 2.4 the
    /// trail is 0.4 × 2.4 = 0.96 wide.
    /// </summary>
    static SceneObject Falling(WeaponStyle style, Mesh mesh, float size, float radius, LayerSet hurts)
    {
        // Kept in a variable because its obstacle layers are emptied below, once OfPlayer has put
        // the bomb together. The target layers are replaced in the same step.
        var flight = new BallisticProjectile { LaunchForce = DropSpeed };
        var body = Part("Body", mesh).Scaled(size);
        // A lifetime of 3 far outlasts the fall of about 0.65 seconds, so it does not end a bomb
        // in mid-air.
        var bomb = Shots.OfPlayer(Objects.New("Bomb").Holding(body), flight, style.Light, radius, lifetime: 3);
        (bomb.Require<TouchDamage>().TargetLayers, flight.ObstacleLayers) = (hurts, LayerSet.None);
        return bomb
            .With(new PhysicProjectileFollow { FollowX = true, FollowZ = true })
            .With(new Trail { Colour = style.Light.WithAlpha(0.7f), Width = 0.4f * size, Life = 0.2f, Glows = false })
            .Growing(style, body, sizeStep: 0.03f);
    }

    /// <summary>
    /// The pooled lifetime takes the mark away by itself, so whoever places one need not remove it.
    /// </summary>
    static SceneObject Dot(float seconds) => Objects.New("Dot")
        .Holding(Mark(Friendly, inside: 0.5f).Scaled(0.5f)).With(new PooledObject { Lifetime = seconds });
}
