/*
 * Cuts a land's timeline down to its last wave and moves the spawn clock to just before the boss,
 * so the change from wave to boss plays within seconds. The test first sees the wave's enemy
 * alive, then looks once a second at which types still live.
 */
using ActionKit;
using Game;

namespace Content.Tests;

/// <summary>The last wave of a land, joined a moment before its boss comes.</summary>
public class LastWaveTests() : BattleTest(enter: false, catalogue: WithLocations(OnlyLastWave))
{
    const float SecondsBefore = 2.5f;

    [Theory, InlineData("desert", ConcreteEnemyType.Cactus), InlineData("graveyard-2", ConcreteEnemyType.BatFlock)]
    public void Nobody_of_it_takes_part_in_the_fight_with_its_boss(string land, ConcreteEnemyType present)
    {
        EnterBattle(land);
        LetRobotFire(false);
        Robot.Health!.Invulnerable = true;
        var boss = Spawns.AllSpawnElements.OfType<BossSpawnElement>().Single();
        Spawns.ElapsedTime = boss.StartTime - SecondsBefore;
        Play(SecondsBefore - 0.2f);
        // Without this check, its later absence would prove nothing.
        Assert.Contains(present, Alive());

        PlayUntil(() => Spawns.HasBoss);
        HashSet<ConcreteEnemyType> expected = [boss.Strategy.EnemyType, ((EnemySpawnElement)boss.Additional!).Strategy.EnemyType];
        Assert.DoesNotContain(present, expected);
        for (int second = 0; second < 8; second++)
        {
            // Only the boss and the kind that accompanies him may live; either may be missing.
            Assert.Subset(expected, Alive());
            Play(1);
        }
    }

    static HashSet<ConcreteEnemyType> Alive() =>
        [.. Objects.All<EnemyTypeMarker>().Where(enemy => enemy.Get<Health>() is { IsDead: false, Current: > 0 }).Select(enemy => enemy.Type)];

    static Location OnlyLastWave(Location location)
    {
        // This changes the timeline in place, and leaves a location without several chunks' source
        // as it is.
        if (location.Timeline?.TimelineSource is MultiTimelineSource { TimelineChunks: [.., var last] } waves) waves.TimelineChunks = [last];
        return location;
    }
}
