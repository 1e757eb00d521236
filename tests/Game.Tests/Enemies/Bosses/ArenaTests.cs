/*
 * Checks in three window shapes that, once a summoned boss's border is set, both extreme corners
 * of the open ground project to viewport shares between 0 and 1, with the robot in the location's
 * far corner.
 */
namespace Game.Tests;

public class ArenaTests : BattleTest
{
    [Theory, InlineData(540, 960), InlineData(540, 1200), InlineData(1680, 720)]
    public void The_whole_arena_is_in_the_picture(int width, int height)
    {
        Screen.Resize(width, height);
        var location = Objects.First<TilemapLocation>()!;
        Robot.Transform.Position = new(location.MaxX, 0, location.MaxZ);
        Spawns.SpawnBoss(Spawns.AllSpawnElements.OfType<BossSpawnElement>().First().Strategy.EnemyType, default);
        Play(4.5f);

        var arena = location.OpenGround;
        Assert.True(location.GetBossBorder().IsSet);
        Assert.All([arena.Min, arena.Max], corner =>
        {
            var seen = Camera.Main!.WorldToViewport(corner);
            Assert.InRange(seen.X, 0, 1);
            Assert.InRange(seen.Y, 0, 1);
        });
    }
}
