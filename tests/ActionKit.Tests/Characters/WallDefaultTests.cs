/*
 * Sends two enemies apart, one towards a wall and one towards the player, without naming any walls
 * for their motors, and checks where they come to rest.
 */
namespace ActionKit.Tests;

public class WallDefaultTests : EngineTest
{
    [Fact]
    public void A_motor_that_names_no_walls_is_stopped_by_scenery_but_still_reaches_the_player()
    {
        Cast.Ground();
        Cast.Wall(x: -3, z: 0, width: 1, depth: 20);
        Cast.Spawn(() => Cast.Player(), x: 4);
        var (left, right) = (Walker(-Vector3.UnitX, x: -1), Walker(Vector3.UnitX, x: 1));
        Play(0.8f);

        // The wall's face at -2.5 plus the radius of 0.45.
        Assert.Equal(-2.05f, left.Transform.Position.X, 0.05f);
        // Contact with the player at 4 lies near 4 - 0.9 = 3.1.
        Assert.InRange(right.Transform.Position.X, 3.08f, 3.2f);
    }

    static Character Walker(Vector3 direction, float x)
    {
        var walker = Cast.Spawn(() => Cast.Enemy(), x);
        walker.Require<MovementAbility>().Direction = direction;
        return walker;
    }
}
