/*
 * Lets the damager work on ten enemies while a stage is ending and checks how the hits are spread.
 */
namespace Game.Tests;

public class PercentageDamagerTests : EffectsTest
{
    [Fact]
    public void Stragglers_are_worn_down_in_turn_until_the_stage_changes()
    {
        var context = Objects.New("Spawner").Add<EnemySpawnContext>();
        var alive = context.EntityCounter.AliveEntities;
        alive.AddRange(Enumerable.Range(0, 10).Select(i => Enemy(x: 2 * i).Health!));
        context.Object.Add(new EnemyPercentageDamager { SpawnContext = context });
        context.NotifyStageEnding();
        Play(3.2f);
        context.NotifyStageChanged();
        Play(2);
        // The first two stand one hit below the rest, so the round passed all ten and began again
        // before the change of stage.
        Assert.Equal([80, 80, 90, 90, 90, 90, 90, 90, 90, 90], alive.Select(health => health.Current));
    }
}
