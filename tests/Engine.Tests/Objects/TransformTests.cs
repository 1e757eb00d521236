/*
 * Checks that world poses follow changes further up the tree, and what a change of parent keeps,
 * with a tolerance for rounding.
 */
namespace Engine.Tests;

public class TransformTests : EngineTest
{
    [Fact]
    public void A_grandchild_follows_every_move_turn_and_stretch_above_it()
    {
        var root = Objects.New("Root").Holding(Objects.New("Arm").Holding(Objects.New("Hand").At(0, 0, 1).As(out Transform hand)));
        Near(new(0, 0, 1), hand.LocalToWorld.Translation);

        root.At(5, 0).Turned(0, 90, 0);
        // A yaw of 90 degrees turns the hand's offset from +Z to +X, giving 5 + 1 = 6; the scale
        // of 3 below makes it 5 + 3 = 8.
        Near(new(6, 0, 0), hand.LocalToWorld.Translation);

        root.Scaled(3);
        Near(new(8, 0, 0), hand.Position);
        Near(Vector3.Right, hand.Forward);
        Near(new(1, 2, 3), hand.PointToLocal(hand.PointToWorld(new(1, 2, 3))));
    }

    [Fact]
    public void A_new_parent_keeps_either_the_world_pose_or_the_local_one()
    {
        var parent = Objects.New("Parent").At(1, 2, 3).Turned(10, 70, 30).Scaled(2);
        var kept = Objects.New("Kept").At(4, 0).Turned(0, 45, 0);
        var moved = Objects.New("Moved");
        // Reading the matrix before the move means that one kept from then would show up as a
        // wrong translation below.
        _ = moved.Transform.LocalToWorld;

        kept.SetParent(parent, keepWorld: true);
        moved.SetParent(parent, keepWorld: false);

        Near(new(4, 0, 0), kept.Transform.Position);
        Near(Vector3.FromYaw(45), kept.Transform.Forward);
        Near(Vector3.One, kept.Transform.WorldScale);
        Near(new(1, 2, 3), moved.Transform.LocalToWorld.Translation);
        // "kept" already hangs below "parent", so this would close a loop.
        Assert.Throws<InvalidOperationException>(() => parent.SetParent(kept));
    }

    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 1e-4f, $"{expected} != {actual}");
}
