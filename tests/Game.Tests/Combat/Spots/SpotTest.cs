/*
 * Prepares the static service locator for tests of damage spots and supplies enemies, spawners and
 * areas. The constructor registers the services before a test body runs, and Enemy relies on that
 * when it looks up the entity storage. Dispose empties the locator again, so nothing registered
 * here leaks into the next test.
 */
using ActionKit;

namespace Game.Tests;

/// <summary>A field with the two services that spots need, and a spawner of bare spots at the origin.</summary>
public abstract class SpotTest : EngineTest
{
    protected SpotTest()
    {
        ServiceLocator.Register(Objects.New("Updates").Add<UpdateService>(), overwrite: true);
        ServiceLocator.Register(Objects.New("Entities").Add<EntityStorage>(), overwrite: true);
    }

    /// <summary>
    /// Shared by spawners that name no other template, which lets a spot spent by one be taken up
    /// by another.
    /// </summary>
    protected static Template BareSpot { get; } = new(() => Objects.New("Spot").With(new DamageSpot()));

    public override void Dispose()
    {
        GC.SuppressFinalize(this);
        ServiceLocator.Clear();
        base.Dispose();
    }

    protected static Health Enemy(float x, float z = 0)
    {
        var enemy = Cast.Spawn(() => Cast.Enemy(health: 100, radius: 0.1f), x, z);
        // Spawning alone does not enter the enemy in the storage.
        ServiceLocator.GetManager<EntityStorage>().AddEntity(enemy.Object);
        return enemy.Health!;
    }

    protected static DamageSpotsSpawner Spawner(Template? spot = null) => Objects.Build(() => Objects.New("Spawner")
        .With(new SimplePool()).As(out SimplePool pool)
        .With(new DamageSpotsSpawner { DamageSpotTemplate = spot ?? BareSpot, Pooler = pool }).With(new SpotsFromStart()))
        .Require<DamageSpotsSpawner>();

    /// <summary>
    /// Makes a new record on each call. Spots share a beat through their record, so a test that
    /// wants a common beat must place the same one twice.
    /// </summary>
    protected static AreaDamageBehaviour Area(
        float duration, float interval = 1, bool atStart = true, IDamageDealer? dealer = null) => new()
        {
            Duration = duration, Interval = interval, DamageAtStart = atStart, Radius = 3, TargetLayerMask = Cast.Enemies,
            DamageDealer = dealer ?? new RegularDamageDealer(),
        };
}
