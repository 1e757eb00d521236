using ActionKit;

namespace Game.Tests;

/// <summary>A floor, a shooter at the origin who looks along +z, and whatever guns and dummies a test asks for.</summary>
public abstract class ShootingRange : ProfileTest
{
    protected const float MuzzleHeight = 1, DummyHealth = 1000;

    protected ShootingRange()
    {
        Physics.Layers.Name(Cast.GroundLayer, "Ground");
        AddManager(new UpdateService());
        Floor = Objects.Build(Cast.Ground);
        Shooter = Cast.Spawn(() => Cast.Player());
    }

    protected SceneObject Floor { get; }
    protected Character Shooter { get; }

    /// <summary>In the order in which they were made.</summary>
    protected static List<Projectile> Flying => Objects.All<Projectile>();

    /// <summary>A builder: 10 damage, 10 units a second, for 2 seconds, and it dies in its first victim.</summary>
    protected static SceneObject Bullet() => Bullet(new Projectile { Speed = 10 * Projectile.SpeedUnit });

    protected static SceneObject Bullet(Projectile flight) => Objects.New("Bullet")
        .With(new SphereCollider { Radius = 0.1f, IsTrigger = true })
        .With(new TouchDamage { TargetLayers = Cast.Enemies })
        .With(new Health())
        .With(new PooledObject { Lifetime = 2 })
        .With(flight);

    /// <summary>A builder. Guns that are given the same template draw on the same projectiles.</summary>
    protected static SceneObject GunOf(Template projectile) => Objects.New("Gun")
        .With(new SimplePool { Builder = projectile, Size = 1, ShareWaiting = true })
        .With(new ProjectileWeapon { TimeBetweenUses = 0 });

    /// <summary>Stands still and takes what comes.</summary>
    protected static Health Dummy(float x, float z) => Cast.Spawn(() => Cast.Enemy(DummyHealth), x, z).Require<Health>();

    protected static float Lost(Health dummy) => DummyHealth - dummy.Current;

    /// <summary>Registers a template for records to name.</summary>
    protected static AssetRef<Template> Address(string address, Func<SceneObject> build)
    {
        Assets.Catalogue.AddTemplate(address, build);
        return address;
    }

    /// <summary>As an ability does it: with a clone.</summary>
    protected static void Configure(Weapon weapon, GeneralWeaponData data) =>
        new WeaponConfiguratorWrapper().Configure(weapon, data.Clone());

    /// <summary>Configures it for 10 damage and these modules.</summary>
    protected static ProjectileWeapon Fit(ProjectileWeapon gun, params IProjectileWeaponAdditionalModule[] modules)
    {
        Configure(gun, new ProjectileWeaponData { Damage = 10, AdditionalModules = [.. modules] });
        return gun;
    }

    /// <summary>One pull of the trigger, and frames until the first shot is out.</summary>
    protected static void Fire(Weapon weapon)
    {
        bool fired = false;
        Action<int> note = _ => fired = true;
        weapon.Shot.Add(note);
        weapon.FireOnce();
        PlayUntil(() => fired);
        weapon.Shot.Remove(note);
    }

    protected static void Near(Vector3 expected, Vector3 actual, float within = 0.001f) =>
        Assert.True(Vector3.Distance(expected, actual) <= within, $"Expected {expected}, found {actual}.");

    /// <summary>A gun on the shooter, with plain bullets unless told otherwise.</summary>
    protected ProjectileWeapon Gun(Func<SceneObject>? projectile = null) => Mount<ProjectileWeapon>(() => GunOf(new(projectile ?? Bullet)));

    /// <summary>Builds a weapon and hangs it on the shooter, as a card does.</summary>
    protected T Mount<T>(Func<SceneObject> build) where T : Component =>
        Objects.Build(build, Shooter.Object, Shooter.Transform.Position + Vector3.Up * MuzzleHeight).Require<T>();
}
