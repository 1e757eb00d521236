/*
 * Builds the scenes for the weapon and projectile tests in code. Gun joins a weapon to a pool that
 * makes its shots through Shot; Mount sets up such a gun alone, while Shooter hands it to a
 * character whose WeaponHandler takes it up in the first step. Targets and walls have a layer
 * each, by which a shot tells what to hurt from what stops it.
 */
namespace ActionKit.Tests;

/// <summary>A shooting range: shots, guns, shooters and things to shoot at.</summary>
static class ShootingRange
{
    public const int WallLayer = 8, TargetLayer = 13;

    public static SceneObject Shot<T>(T projectile, float damage = 10) where T : Projectile
    {
        // Written into the given object, so each shot needs a projectile of its own, which is why
        // Gun takes a function.
        projectile.ObstacleLayers = LayerSet.Of(WallLayer);
        return Objects.New("Shot").With(projectile).With(new Health()).With(new PooledObject { Lifetime = 4 })
            .With(new SphereCollider { Radius = 0.1f, IsTrigger = true })
            .With(new TouchDamage { MinDamage = damage, MaxDamage = damage, TargetLayers = LayerSet.Of(TargetLayer) });
    }

    /// <summary>
    /// Height 0.5 is that of a default target's centre. Some tests fire more than 2 shots at once
    /// and rely on the pool to grow.
    /// </summary>
    public static SceneObject Gun(ProjectileWeapon weapon, Func<Projectile>? projectile = null) => Objects.New("Gun").At(0, 0.5f)
        .With(weapon).With(new SimplePool { Size = 2, Builder = new(() => Shot(projectile?.Invoke() ?? new Projectile())) });

    public static ProjectileWeapon Mount(ProjectileWeapon weapon, Func<Projectile>? projectile = null) =>
        Objects.Build(() => Gun(weapon, projectile)).Require<ProjectileWeapon>();

    /// <summary>Its two muzzles stand high, far apart and well in front of it.</summary>
    public static WeaponHandler Shooter(Func<SceneObject> weapon, CharacterAutoAim? aim = null, CharacterKind kind = CharacterKind.AI) =>
        Objects.Build(() =>
        {
            var model = Objects.New("Model").Holding(Objects.New("Top").Holding(
                Objects.New("MuzzleL").At(-0.94f, 1.2f, 1), Objects.New("MuzzleR").At(0.94f, 1.2f, 1)));
            var root = Objects.New("Shooter").Holding(model).With(new Character { Kind = kind, Model = model }).With(new Health())
                .With(new OrientationAbility()).With(new WeaponHandler { InitialTemplate = new(weapon) });
            aim?.TargetLayers = LayerSet.Of(TargetLayer);
            return aim is null ? root : root.With(aim);
        }).Require<WeaponHandler>();

    /// <summary>
    /// The centre is raised by the radius, so a target of any size stands on the ground.
    /// </summary>
    public static Health Target(float x, float z, float radius = 0.5f) => Objects.Build(() => Objects.New("Target").At(x, 0, z)
        .OnLayer(TargetLayer).With(new Health { Initial = 1000 })
        .With(new SphereCollider { Radius = radius, Centre = Vector3.Up * radius })).Require<Health>();

    public static void Wall(float z) =>
        Objects.New("Wall").At(0, 0, z).OnLayer(WallLayer).With(new BoxCollider { Size = new(100, 10, 0.02f) });

    /// <summary>
    /// No frame passes between press and release, so the weapon must remember the press.
    /// </summary>
    public static void Tap(this Weapon weapon)
    {
        weapon.InputStart();
        weapon.InputStop();
    }

    public static float Lost(this Health target) => target.Initial - target.Current;
}
