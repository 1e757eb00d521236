/*
 * Registers weapon invokers under fixed addresses, so that records can name them, and supplies a
 * gun whose projectiles follow paths. The base constructor has already made the floor and the
 * shooter when the templates are added. The builders chain components: As hands out the one just
 * added, so that the next can refer to it. Tests tell the resulting projectiles apart by object
 * name.
 */
using ActionKit;

namespace Game.Tests;

/// <summary>The range with a template for each kind of invoker.</summary>
public abstract class ArmedRange : ShootingRange
{
    protected const string Shards = "invokers/shards", SecondGun = "invokers/second-gun";
    protected const string Spots = "invokers/spots", Trail = "invokers/trail";

    protected ArmedRange()
    {
        // The pool's projectiles are named Shard, and those of the second gun Second, for Named to
        // find them.
        Address(Shards, () => Objects.New("Shards")
            .With(new SimplePool { Builder = new(() => Bullet().Named("Shard")) }).As(out SimplePool pool)
            .With(new ProjectileAroundSpawner { ProjectilePooler = pool }).As(out ProjectileAroundSpawner ring)
            .With(new RoundSpawnProjectileInvoker { Spawner = ring }));
        Address(SecondGun, () => GunOf(new(() => Bullet().Named("Second"))).As(out Weapon gun)
            .With(new UseWeaponInvoker { UseWeapon = gun }));
        Address(Spots, SpotInvoker);
        // The same spot invoker as above, with a component on top that is given it to trigger.
        Address(Trail, () => SpotInvoker().As(out SpawnDamageableSpotInvoker spots)
            .With(new SpawnDamageOnLiveProjectile { SpawnInvoker = spots }));
    }

    protected static List<Projectile> Named(string name) => Flying.FindAll(projectile => projectile.Object.Name == name);

    /// <summary>A gun that can send its projectiles along paths.</summary>
    protected ProjectileWeapon PathGun(Func<SceneObject> projectile) => Mount<ProjectileWeapon>(() => GunOf(new(projectile)).Holding(
        Objects.New("Paths")
            .With(new SimplePool { Builder = new(() => Objects.New("Runner").With(new PathFollowRunner())) }).As(out SimplePool runners)
            .With(new PathFollowerInvoker { Pooler = runners, EnemyMask = Cast.Enemies })));

    static SceneObject SpotInvoker()
    {
        var spot = new Template(() => Objects.New("Spot").With(new DamageSpot()));
        return Objects.New("Spots").With(new SimplePool()).As(out SimplePool pool)
            .With(new DamageSpotsSpawner { DamageSpotTemplate = spot, Pooler = pool }).As(out DamageSpotsSpawner spawner)
            .With(new SpawnDamageableSpotInvoker { Spawner = spawner });
    }
}

/// <summary>Goes one unit to the right in each frame.</summary>
public sealed class SidestepFollower : PathFollower
{
    /// <summary>
    /// Frames and units at once: 3 steps from x = 0 end at x = 3 after three frames.
    /// </summary>
    public int Steps;

    /// <summary>
    /// Target must be set before the call. It is placed at the start point before it appears, and
    /// with 0 steps it disappears again from there.
    /// </summary>
    public override async Task StartFollowPath(Vector3 startPoint, CancellationToken token)
    {
        Target!.Reset();
        Target.Root.Position = startPoint;
        await Target.Appear(token);
        for (int i = 0; i < Steps; i++)
        {
            // Waiting comes before moving, so the target spends a frame at the start point.
            await Tasks.NextFrame(token);
            Target.Root.Position += Vector3.Right;
        }
        await Target.Disappear(token);
        // Comes last, so the path does not count as ended while the target is still disappearing.
        EndPath();
    }
}
