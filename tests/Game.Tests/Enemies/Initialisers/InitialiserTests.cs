/*
 * Checks what initialisers do to an enemy that has already been spawned: one sets its health and
 * leads to a health bar, the other puts materials on its parts.
 */
using ActionKit;

namespace Game.Tests;

public class InitialiserTests : EffectsTest
{
    [Fact]
    public void A_dungeons_enemy_gets_its_stats_and_a_health_bar()
    {
        // The bar manager is registered and initialised before the enemy with its marker is
        // spawned, so that there is something to supply the bar.
        ServiceLocator.AddManager(Objects.Build(Screens.EnemyStaging.HealthBars));
        ServiceLocator.GetManager<HealthBarManager>().Initialize();
        var enemy = Cast.Spawn(() => Cast.Enemy().With(new HealthBarMarker()));
        var initializer = new EnemyStatsInitializer { Stats = new() { Health = 70 } };
        initializer.Initialize(new(), Objects.New("Pool").Add(new SimplePool { Builder = new(() => Cast.Enemy()) }));

        initializer.InitializeEnemy(enemy);

        Assert.Equal(70, enemy.Health!.Maximum);
        Assert.NotNull(enemy.Require<HealthBarMarker>().Bar);
    }

    [Fact]
    public void Parts_are_dressed_by_their_id_up_to_the_first_without_a_material()
    {
        var parts = new[] { "Head", "Arm", "Leg" }.Select(id => new RendererWithId(id, Objects.New(id).Add<MeshView>())).ToList();
        var enemy = Cast.Spawn(() => Cast.Enemy().With(new MultiMaterialChanger { Renderers = parts }));
        var gold = new Material();
        new MultiMaterialAdditionalInitializer { Materials = [new("Leg", gold), new("Head", gold)] }.Initialize(enemy);
        // The parts are taken in their own order, not in that of the materials: Head gets gold,
        // Arm has no entry and ends the work, so Leg stays bare although gold is listed for it.
        Assert.Equal([true, false, false], parts.Select(part => ReferenceEquals(part.Renderer.SharedMaterial, gold)));
    }
}
