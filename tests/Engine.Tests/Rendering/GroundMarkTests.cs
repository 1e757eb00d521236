namespace Engine.Tests;

public class GroundMarkTests : EngineTest
{
    [Fact]
    public void A_strip_lies_on_the_ground_the_way_its_object_faces_and_keeps_its_proportion()
    {
        var strip = new GroundMark { Shape = MarkShape.Strip, Width = 1, Length = 4, Pivot = new(0, 4), HalfSize = 4 };
        Objects.New("Dash").At(1, 3, 0).Turned(30, 90, 0).With(strip);

        Assert.True(Vector3.Distance(new(5, 0, 0), strip.Bounds.Centre) < 0.1f);
        Assert.True(Vector2.Distance(new(8, 2), strip.Bounds.Size.XZ) < 1e-3f);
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
