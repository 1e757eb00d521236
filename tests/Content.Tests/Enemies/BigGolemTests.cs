/*
 * Plays a whole boss fight with the robot's own gun instead of scripted shots. It stops twice to
 * check: when the first body has broken up, and when the boss is gone. Between them a watch makes
 * sure that no bar shows on the undivided body.
 */
using ActionKit;
using Game;

namespace Content.Tests;

public class BigGolemTests
{
    [Fact]
    public void The_robots_own_gun_breaks_it_into_four_at_half_health_and_then_ends_the_fight_with_a_whole_king()
    {
        using var duel = new EnemyDuel(BigGolem.Kind, TierType.Tier1);
        duel.Spawn();
        var boss = duel.Enemy.Require<CrumblingMultiBoss>();
        BattleTest.LetRobotFire(true);

        // The boss's own bar is at the half as its first body dies.
        duel.Watch = () => Assert.DoesNotContain(boss.SpawnedElements,
            body => body.DivisionLevelIndex == 0 && body.Require<HealthBarMarker>().Bar is { IsShown: true });
        Assert.True(duel.RunUntil(() => boss.SpawnedElements.Count > 1, mostSeconds: 90));
        // The run stops as soon as there is more than one body, so all four must appear together.
        Assert.Equal(4, boss.SpawnedElements.Count);
        Assert.Equal(boss.Health.Maximum / 2, boss.Health.Current, 0.1f);
        Assert.True(duel.RunUntil(() => !BattleTest.Spawns.HasBoss, mostSeconds: 120));
        Assert.True(Assert.Single(Objects.All<CrumblingMultiBossEnemyElement>()).Object.Find("Cairn")!.Active);
        Assert.DoesNotContain(Objects.All<PickableItemTypeMarker>(), drop => drop.Type == PickableItemType.BigHeal);
    }
}
