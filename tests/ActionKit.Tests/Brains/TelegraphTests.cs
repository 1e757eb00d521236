/*
 * Lets an enemy announce a dash with a mark on the ground and then carry it out, and checks that
 * the dash follows the announced lane and not the player.
 */
namespace ActionKit.Tests;

public class TelegraphTests : EngineTest
{
    [Fact]
    public void A_dash_goes_down_the_announced_lane_though_the_target_has_stepped_aside()
    {
        var lane = new GroundMark { Visible = false };
        var player = Cast.Spawn(() => Cast.Player(), x: 5);
        var dasher = Cast.Spawn(() => Cast.Enemy().With(lane).WithBrain(
            new BrainState("Seek").When(new TargetInRadiusDecision { TargetLayers = Cast.Players }, "Warn"),
            new BrainState("Warn", new TelegraphAction { Mark = lane, Seconds = 1 }).When(new TimeInStateDecision(1), "Dash"),
            new BrainState("Dash", new DashDamageAction { MaxDistance = 8, AlongFacing = true })));

        PlayUntil(() => lane.Visible);
        // The player leaves the lane during the warning. The facing must stay along x, so the dash
        // of 8 ends at (8, 0, 0).
        player.Transform.Position = new(5, 0, 4);
        Play(0.5f);
        Assert.Equal(0.5f, lane.Material.Fill, 0.05f);

        Play(2);
        Assert.False(lane.Visible);
        Assert.Equal(0, Vector3.Distance(new(8, 0, 0), dasher.Transform.Position), 0.1f);
    }
}
