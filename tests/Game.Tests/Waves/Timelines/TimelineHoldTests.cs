/*
 * Checks that battle time stands still while either of two holds remains, and that releasing one
 * twice does not release the other.
 */
namespace Game.Tests;

public class TimelineHoldTests : TimelineTest
{
    [Fact]
    public void The_timeline_goes_on_when_the_last_has_let_go_in_whatever_order()
    {
        Begin(Wave(new SpawnClip(0, 9, ConcreteEnemyType.Spider, new ContinuousSpawnData { TimeToSpawn = 1 })));
        var (first, second) = (new TimelineHold(Context), new TimelineHold(Context));
        // Time is checked before each release, so the third pass has only the second hold.
        foreach (var letGo in new[] { first.Dispose, first.Dispose, second.Dispose })
        {
            float before = Context.ElapsedTime;
            Play(1);
            Assert.Equal(before, Context.ElapsedTime);
            letGo();
        }
        Play(1);
        Assert.Equal(1, Context.ElapsedTime, 0.1f);
    }
}
