/*
 * Checks that an enemy moved into view is held still while its figure rises or drops to its
 * resting place, and is then free to move.
 */
using ActionKit;
using Game;

namespace Content.Tests;

public class EmergenceTests
{
    [Theory, InlineData("golem", -1), InlineData("devil-shooter", 1), InlineData("fire-mage", 1), InlineData("whirl", 1)]
    public void Who_appears_in_view_comes_out_of_the_ground_or_drops_in_and_then_fights(string kind, int side)
    {
        using var duel = EnemyDuel.With(kind);
        var (character, figure) = (duel.Enemy.Require<Character>(), duel.Enemy.Find("Figure")!.Transform);
        Assert.True(duel.RunUntil(() => character.CanMove, 2));
        var rest = figure.LocalPosition;

        duel.Enemy.Transform.Position = BattleTest.Robot.Transform.Position + Vector3.Right * 6;
        duel.Enemy.Require<Emergence>().ShowIfSeen();
        duel.Run(0.1f);
        // A side of -1 means that the figure starts below its rest, 1 above it. The rest was
        // measured after the first arrival had ended.
        Assert.Equal((side, false), (MathF.Sign(figure.LocalPosition.Y - rest.Y), character.CanMove));
        duel.Run(0.6f);
        Assert.Equal((rest, true), (figure.LocalPosition, character.CanMove));
    }
}
