/*
 * Puts the base's scene together: spawns, location, core, entry point, display and finally the
 * boot that receives the entry point. The steps run in this order because later ones take the
 * objects of earlier ones. Excursion and entry point share one spawn context.
 */
using Content;
using ActionKit;
using static Screens.BattleSetup;

namespace Screens;

/// <summary>The sphere base: one place to hold, to feed with crystals and to see grow.</summary>
static class BaseScene
{
    public static void Build()
    {
        var setup = new ExcursionSetup();
        var spawns = setup.Excursion.SpawnContext = Place(new EnemySpawnContext());
        var location = new TilemapLocation();
        GameLocations.OnField(location, OutpostPlace.Night, start: new(0, 0, -4.4f));

        // As yields the sphere before Holding's argument is evaluated, so the ground mark can
        // already refer to it.
        BaseBuildings.Core().As(out SphereBase sphere).Holding(ShieldDome.Ground(sphere));
        var entry = Place(new BaseEntryPoint
        {
            Base = sphere, Config = BasePlan.Config(), Timeline = Assets.Load<TimelineConfig>(GameTables.Siege),
            Location = location, SpawnContext = spawns, EnemyPooler = Place(EnemyStaging.Pooler()),
            Excursion = setup.Excursion,
        });
        BaseHud.Add(setup, sphere);
        Place(new GameSceneBoot { ManagersContainer = ExcursionScenes.BaseManagers.Container, LevelEntryPoint = entry });
    }
}
