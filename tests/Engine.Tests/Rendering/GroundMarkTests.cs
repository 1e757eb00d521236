/*
 * Checks where marks on the ground lie and how large they are, read back through their bounds.
 * KeepTo is tried with a square ground that reaches from -5 to 5 and a body of 0.6.
 */
namespace Engine.Tests;

public class GroundMarkTests : EngineTest
{
    [Fact]
    public void A_strip_lies_on_the_ground_the_way_its_object_faces_and_keeps_its_proportion()
    {
        // HalfSize 4 makes the strip 8 long, and the proportion of 1 to 4 makes it 2 wide. Turned
        // to face +X from x = 1, the pivot puts its centre at x = 5. Height and pitch have no
        // effect.
        var strip = new GroundMark { Shape = MarkShape.Strip, Width = 1, Length = 4, Pivot = new(0, 4), HalfSize = 4 };
        Objects.New("Dash").At(1, 3, 0).Turned(30, 90, 0).With(strip);

        Assert.True(Vector3.Distance(new(5, 0, 0), strip.Bounds.Centre) < 0.1f);
        Assert.True(Vector2.Distance(new(8, 2), strip.Bounds.Size.XZ) < 1e-3f);
    }

    /// <summary>
    /// Straight on, the ground ends after 5, and towards a corner after 5 * √2 = 7.07. The wide
    /// lane at 15 degrees needs more than its middle line, which leaves the ground at 5.18: the
    /// farthest point within its width, on a ground narrowed by the body to 4.4, is at 5.36.
    /// </summary>
    [Theory]
    [InlineData(2, 180, 5)]
    [InlineData(2, 45, 7.07f)]
    [InlineData(6, 15, 5.36f)]
    public void A_warning_lane_ends_with_the_ground_but_covers_all_of_it(float width, float yaw, float length)
    {
        var lane = new GroundMark { Shape = MarkShape.Strip, Width = width, Length = 20, Pivot = new(0, 10) };
        Objects.New("Boss").Turned(0, yaw, 0).With(lane);
        lane.KeepTo(new Bounds(default, new(10)), body: 0.6f);
        Assert.Equal(length, lane.ShownLength, 0.01f);

        // Without bounds the lane regains its full length, so shortening it must not overwrite
        // Length.
        lane.KeepTo(null, body: 0.6f);
        Assert.Equal(20, lane.ShownLength);
    }

    /// <summary>
    /// A body's centre gets no farther than 5 - 0.6 = 4.4. The mark of radius 1 reaches in to 4.3
    /// from 5.3, but only to 4.5 from 5.5.
    /// </summary>
    [Theory, InlineData(5.3f, true), InlineData(5.5f, false)]
    public void A_round_warning_that_reaches_nobody_on_the_ground_is_hidden(float x, bool isShown)
    {
        var mark = Objects.New("Stone").At(x, 0).Add(new GroundMark { Radius = 1 });
        mark.KeepTo(new Bounds(default, new(10)), body: 0.6f);
        Assert.Equal(isShown, mark.Bounds.Size.X > 0.1f);
    }

    [Fact]
    public void The_size_of_a_target_indicator_is_a_diameter()
    {
        var target = Objects.New("Range").Add<TargetIndicator>();
        target.RadialSize = 9;
        target.Refresh();

        Assert.Equal(9, target.Object.Require<GroundMark>().Bounds.Size.X, 1e-3f);
    }
}
