using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>The weapons that cards hang under the robot, and the invokers that their modules attach.</summary>
public static class CardWeapons
{
    /// <summary>Shots leave this high above the robot's feet.</summary>
    const float Shoulder = 1.6f;

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTemplate("weapons/artillery", Artillery);
        catalogue.AddTemplate("weapons/rockets", Rockets);
        catalogue.AddTemplate("weapons/discs", Discs);
        catalogue.AddTemplate("weapons/sky-beam", SkyBeam.Weapon);
        catalogue.AddTemplate("weapons/propellers", Propellers.Ring);
        catalogue.AddTemplate(Propellers.BladeAddress, Propellers.Blade);
        catalogue.AddTemplate("invokers/shards", Shards);
        catalogue.AddTemplate("invokers/rockets", () => Objects.New("SecondWeapon")
            .Holding(Rockets().As(out ProjectileWeapon second)).With(new UseWeaponInvoker { UseWeapon = second }));
    }

    static SceneObject Artillery() => Aiming("Artillery", Ordnance.Shell, "mortar", elevation: 58)
        .Holding(Objects.New("Markers").With(new SimplePool { Builder = Ordnance.Marker, Size = 4 }).As(out SimplePool markers))
        .With(new ProjectileWeaponTargetPredictor { TargetPooler = markers });

    static SceneObject Rockets() => Aiming("Rockets", Ordnance.Rocket, "rocket", elevation: 45);

    static SceneObject Discs() => Aiming("Discs", Ordnance.Disc, "disc", elevation: 0).With(new ProjectileParametersInitializer());

    static SceneObject Shards() => Objects.New("Shards")
        .With(new SimplePool { Builder = Ordnance.Shard, Size = 12, ShareWaiting = true }).As(out SimplePool pool)
        .With(new ProjectileAroundSpawner { ProjectilePooler = pool }).As(out ProjectileAroundSpawner ring)
        .With(new RoundSpawnProjectileInvoker { Spawner = ring });

    static SceneObject Aiming(string name, Template projectile, string sound, float elevation)
    {
        var weapon = Objects.New(name)
            .Holding(Objects.New("Muzzle").At(0, Shoulder).As(out var muzzle))
            .With(new SimplePool { Builder = projectile, Size = 6 })
            .With(new WeaponAutoAim { TargetLayers = GameLayers.Enemies });
        return weapon.With(new ProjectileWeapon
        {
            Automatic = false, Elevation = elevation, SpawnTransform = muzzle.Transform,
            ShotFeedback = weapon.Playing(Sound(sound), Burst(BattleEffects.MuzzleFlash, Shots.Yellow)),
        });
    }
}
