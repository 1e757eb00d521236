/*
 * Checks that Gamepads.Tilt swallows small tilts, rises from zero beyond them, turns the vertical
 * axis round and keeps a full diagonal at length one.
 */
namespace Corvalt.Tests;

public class GamepadTests
{
    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(0.1f, -0.15f, 0, 0)]
    [InlineData(0.21f, 0, 0.013f, 0)]
    [InlineData(0, -0.96f, 0, 1)]
    [InlineData(1, 1, 0.707f, -0.707f)]
    public void A_stick_rests_at_zero_starts_gently_points_up_when_pushed_away_and_is_no_faster_on_the_diagonal(
        float right, float down, float expectedX, float expectedY) =>
        Assert.InRange(Vector2.Distance(new Vector2(expectedX, expectedY), Gamepads.Tilt(right, down)), 0, 0.001f);
}
