/*
 * Registers the card weapons and invokers under their addresses and builds those that fire
 * projectiles. Aiming is the common frame: a muzzle, a pool of projectiles, automatic aim and the
 * ProjectileWeapon that fires. Artillery and Rockets pass it their projectile, sound and
 * elevation, and Artillery adds landing markers. Shards instead chains an invoker to a spawner and
 * the spawner to a pool.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>The weapons that cards hang under the robot, and the invokers that their modules attach.</summary>
public static class CardWeapons
{
    /// <summary>Shots leave this high above the robot's feet.</summary>
    const float Shoulder = 1.6f;

    static readonly Template TurretRocket = Ordnance.Rocket(WeaponStyle.Turret);
    static readonly Template ShellShard = Ordnance.Shard(WeaponStyle.Artillery, seconds: 0.45f);
    /// <summary>
    /// Both kinds of shard have the same speed, so the lifetime sets their reach: 0.18 against 0.45
    /// seconds carries these two fifths as far as a shell's.
    /// </summary>
    static readonly Template RocketShard = Ordnance.Shard(WeaponStyle.Dred, seconds: 0.18f);

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTemplate("weapons/artillery", Artillery);
        catalogue.AddTemplate("weapons/rockets", Rockets);
        catalogue.AddTemplate("weapons/sky-beam", SkyBeam.OfCard.Weapon);
        catalogue.AddTemplate("weapons/propellers", Propellers.Ring);
        catalogue.AddTemplate(Propellers.BladeAddress, Propellers.Blade);
        catalogue.AddTemplate("invokers/shards", () => Shards(ShellShard));
        catalogue.AddTemplate("invokers/rocket-shards", () => Shards(RocketShard));
        // Holding is evaluated before With, so "second" is set when the invoker takes it. It is a
        // whole weapon of its own, with its own pool, built like the one at "weapons/rockets".
        catalogue.AddTemplate("invokers/rockets", () => Objects.New("SecondWeapon")
            .Holding(Rockets().As(out ProjectileWeapon second)).With(new UseWeaponInvoker { UseWeapon = second }));
    }

    /// <summary>
    /// The markers' pool sits on a child, because the weapon's own object already carries the pool
    /// of shells from Aiming.
    /// </summary>
    static SceneObject Artillery() => Aiming("Artillery", Ordnance.Shell, "mortar", elevation: 58)
        .Holding(Objects.New("Markers").With(new SimplePool { Builder = Ordnance.Marker, Size = 4 }).As(out SimplePool markers))
        .With(new ProjectileWeaponTargetPredictor { TargetPooler = markers });

    static SceneObject Rockets() => Aiming("Rockets", TurretRocket, "rocket", elevation: 45);

    static SceneObject Shards(Template shard) => Objects.New("Shards")
        .With(new SimplePool { Builder = shard, Size = 12, ShareWaiting = true }).As(out SimplePool pool)
        .With(new ProjectileAroundSpawner { ProjectilePooler = pool }).As(out ProjectileAroundSpawner ring)
        .With(new RoundSpawnProjectileInvoker { Spawner = ring });

    internal static SceneObject Aiming(string name, Template projectile, string sound, float elevation)
    {
        var weapon = Objects.New(name)
            .Holding(Objects.New("Muzzle").At(0, Shoulder).As(out var muzzle))
            .With(new SimplePool { Builder = projectile, Size = 6 })
            .With(new WeaponAutoAim { TargetLayers = GameLayers.Enemies });
        return weapon.With(new ProjectileWeapon
        {
            Automatic = false, Elevation = elevation, SpawnTransform = muzzle.Transform,
            ShotFeedback = weapon.Playing(Sound(sound), Burst(BattleEffects.MuzzleFlash, Colour.White)),
        });
    }
}
