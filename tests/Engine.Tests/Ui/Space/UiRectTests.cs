/*
 * Checks the arithmetic of UiRect on the test canvas of 1080 x 1920 units, whose origin is its
 * centre. Show builds the rectangles, a test then changes anchors, pivot, offsets, rotation or
 * scale, and Near compares the derived sizes and positions. After a resize the layout is read only
 * once a Step has passed.
 */
namespace Engine.Tests;

public class UiRectTests : UiTest
{
    /// <summary>
    /// The smaller of width / 1080 and height / 1920 is the scale: 1600 x 900 gives 900 / 1920 =
    /// 0.46875, so 1600 pixels make 3413.33 units.
    /// </summary>
    [Theory]
    [InlineData(540, 960, 1080, 1920)]
    [InlineData(1600, 900, 3413.33f, 1920)]
    [InlineData(540, 1200, 1080, 2400)]
    public void The_canvas_fills_the_window_and_anchored_things_follow(int width, int height, float unitsWide, float unitsHigh)
    {
        var page = Show(() => Stretched("Page").Holding(Box("Corner", 100, 100)));
        var corner = page.Children[0].UiRect;
        corner.AnchorMin = corner.AnchorMax = corner.Pivot = Vector2.One;
        Near(new(540, 960), corner.Position.XY);

        Screen.Resize(width, height);
        Step();

        Near(new(unitsWide, unitsHigh), page.UiRect.Size);
        Near(new Vector2(unitsWide, unitsHigh) / 2, corner.Position.XY);
        Near(new(width, height), corner.ToScreen(Vector2.Zero));
        Near(Vector2.Zero, corner.FromScreen(new(width, height)));
    }

    [Fact]
    public void Offsets_sizes_and_positions_are_views_of_one_state()
    {
        var rect = Show(() => Box("Parent", 400, 200).At(100, 0).Holding(Stretched("Child"))).Children[0].UiRect;
        rect.Pivot = new(0, 1);
        rect.OffsetMin = new(10, 20);
        rect.OffsetMax = new(-30, -40);

        // 400 - 10 - 30 = 360 and 200 - 20 - 40 = 140; the top left pivot lies at -200 + 10 and
        // 100 - 40 in the parent.
        Near(new(360, 140), rect.Size);
        Near(new(10, -40), rect.AnchoredPosition);
        Near(new(-190, 60), rect.LocalPosition.XY);
        Assert.Equal([new(-90, -80, 0), new(-90, 60, 0), new(270, 60, 0), new(270, -80, 0)], rect.WorldCorners());

        rect.SetSize(100, 50);
        rect.Position = new(0, 0, 7);
        // The delta is the size less the parent's: 100 - 400 and 50 - 200.
        Near(new(-300, -150), rect.SizeDelta);
        Near(new(100, -100), rect.AnchoredPosition);
        Assert.Equal(new(50, -25, 0), rect.WorldCentre);
    }

    [Fact]
    public void A_turn_about_y_foreshortens_and_a_rectangle_scaled_to_nothing_holds_no_point()
    {
        // The cosine of 60 degrees halves the width, so the edges stand at -50 and 50.
        var cup = Show(() => Box("Cup", 200, 200).Turned(0, 60, 0)).UiRect;
        Near(new(100, 200), cup.WorldArea.Size);
        Assert.True(cup.ContainsWorld(new(45, 0)));
        Assert.False(cup.ContainsWorld(new(55, 0)));

        cup.LocalScale = Vector3.Zero;
        Assert.False(cup.ContainsWorld(Vector2.Zero));
    }

    [Fact]
    public void A_point_of_the_world_is_found_on_the_canvas()
    {
        var canvas = Show(() => Box("Bar")).UiRect.Canvas!;
        var camera = Objects.New("Camera").Add<Camera>();
        // A quarter of 1080 right of the centre, a quarter of 1920 below it.
        Near(new(270, -480), camera.WorldToCanvas(camera.ViewportToWorld(new(0.75f, 0.25f, 10)), canvas), within: 0.1f);
    }
}
