/*
 * Drives scroll views by finger, wheel and code and checks where the content comes to rest and
 * which buttons were clicked. The list used in most tests shows 500 units of entries 100 high, so
 * 20 entries can scroll by 1500. The content's position counts the units scrolled from the top,
 * whereas VerticalPosition runs from 1 at the top to 0 at the bottom. Hear compares the clicks,
 * and without arguments demands that there were none.
 */
namespace Engine.Tests;

public class ScrollViewTests : UiTest
{
    /// <summary>
    /// A move of 8 is still a click on the entry beneath, and the list stays put. A move of 40
    /// scrolls by its full length and clicks nothing.
    /// </summary>
    [Theory]
    [InlineData(8, 0, "2")]
    [InlineData(40, 40)]
    public void A_press_that_moves_becomes_a_scroll_and_clicks_nothing(float way, float scrolled, params string[] clicked)
    {
        var list = Show(() => ListOf(20)).Require<ScrollView>();
        Drag("List", new(0, way), release: false);
        Play(0.5f);
        LiftFinger();
        Play(1);

        Hear(clicked);
        Near(new(0, scrolled), list.Content!.AnchoredPosition);
    }

    /// <summary>
    /// Dragging 200 in a tenth of a second leaves plenty of speed at release, so the list must pass
    /// 400 even with the game clock at 0. The tap that stops it must not click the entry it hits.
    /// </summary>
    [Fact]
    public void A_fling_coasts_on_while_time_stands_still_and_a_touch_only_stops_it()
    {
        var list = Show(() => ListOf(100)).Require<ScrollView>();
        Clock.Scale = 0;
        Drag("List", new(0, 200), seconds: 0.1f);
        Play(0.2f);
        Assert.InRange(list.Content!.AnchoredPosition.Y, 400, 600);

        Hands.Tap(Key.MouseLeft);
        var stopped = list.Content.AnchoredPosition;
        Play(1);

        Near(stopped, list.Content.AnchoredPosition);
        Hear();
    }

    /// <summary>
    /// The title fills the top of each entry and the button sits near its bottom, so bringing only
    /// the button into view could leave the title hidden. The bar covers the top 140 of the 700
    /// units.
    /// </summary>
    [Fact]
    public void An_entry_is_shown_in_whole_and_clear_of_the_bar_that_floats_over_the_list()
    {
        const int Count = 8;
        var content = Box("Content", 400).With(new Column()).With(new Fit { Vertical = true }).Holding(Enumerable.Range(0, Count)
            .Select(i => Box($"Entry{i}", 400, 300).Holding(Box($"Title{i}", 400, 60).With(new Image()).At(0, 120), Clicker($"{i}").At(0, -90))));
        // Held at the top, the content grows downwards when it is fitted to its entries.
        content.UiRect.AnchorMin = content.UiRect.AnchorMax = content.UiRect.Pivot = Alignment.Top.Anchor;
        Show(() => Stretched("Page").Holding(
            Box("List", 400, 700).With(new Mask()).With(new ScrollView { Content = content.UiRect }).Holding(content),
            Box("Bar", 400, 140).With(new Image()).At(0, 280)));
        // After the first, the entries lie further up and come in from the side where the bar is.
        foreach (int entry in new[] { 5, 3, 1 })
        {
            ScrollView.Reveal(content.Find($"{entry}")!.UiRect);
            Play(1);
            foreach (string part in new[] { $"{entry}", $"Title{entry}" })
            {
                var shown = content.Find(part)!;
                // The topmost element at the centre must be the part itself, so being covered by
                // the bar or cut off by the mask both fail.
                Assert.True(Touches.TopAt(shown.UiRect.ScreenCentre) == shown, $"{part} is hidden.");
            }
        }
    }

    [Fact]
    public void A_list_that_shrinks_leaves_no_empty_window()
    {
        var list = Show(() => ListOf(20)).Require<ScrollView>();
        list.VerticalPosition = 0;
        Step();
        // Eight entries remain, 800 units, of which 300 can be scrolled; the old place at 1500
        // would show nothing.
        for (int gone = 8; gone < 20; gone++) list.Content!.Object.Find($"{gone}")!.Active = false;
        Play(1);
        Near(new(0, 300), list.Content!.AnchoredPosition);
    }

    /// <summary>
    /// Pulled 600 beyond the top, the content gives way by only a fraction. Hidden in the middle of
    /// the drag, the list must still be back at its end and without speed.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_ends_give_and_spring_back(bool hiddenMeanwhile)
    {
        var list = Show(() => ListOf(20)).Require<ScrollView>();
        Drag("List", new(0, -600), release: false);
        Assert.InRange(list.Content!.AnchoredPosition.Y, -150, -50);

        if (hiddenMeanwhile) list.Object.Active = false;
        LiftFinger();
        Play(1);

        Near(Vector2.Zero, list.Content.AnchoredPosition);
        Assert.Equal(Vector2.Zero, list.Velocity);
    }

    /// <summary>
    /// One notch moves 220, and fifty stop at the end, reported as position 0. Entry 1 is then out
    /// of sight, so pressing it by name has to scroll back first.
    /// </summary>
    [Fact]
    public void The_wheel_stops_at_the_ends_and_a_press_by_name_finds_its_way_back()
    {
        var list = Show(() => ListOf(20)).Require<ScrollView>();
        Vector2 reported = default;
        list.Changed.Add(position => reported = position);

        Scroll("List", -1);
        Near(new(0, 220), list.Content!.AnchoredPosition);
        Scroll("List", -50);
        Near(new(0, 1500), list.Content.AnchoredPosition);
        Near(Vector2.Zero, reported);

        Press("1");
        Hear("1");
    }

    /// <summary>
    /// Ten entries and the new one make 1500 units, of which 1000 can scroll. Position 0.25 is 750
    /// from the top, so the upper edge lies 750 above that of the window, itself 250 above the
    /// middle. The zero scale of the popup rules out measuring on the screen.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.5f)]
    [InlineData(1)]
    public void Code_may_place_the_content_with_any_pivot_even_in_a_popup_that_is_still_opening(float pivot)
    {
        var list = Show(() => ListOf(10).Scaled(0)).Require<ScrollView>();
        var content = list.Content!;
        content.Pivot = new(0.5f, pivot);
        content.Object.Holding(Clicker("New", 400, 500));

        list.VerticalPosition = 0.25f;
        Assert.Equal(250 + 750, content.LocalPosition.Y + content.Area.Max.Y, 0.01f);

        // Placing the content cancels the speed set before, and a place beyond the ends is not
        // pulled back.
        list.Velocity = new(0, 500);
        content.AnchoredPosition = new(0, 9000);
        Play(1);
        Near(new(0, 9000), content.AnchoredPosition);
    }

    /// <summary>
    /// Entry 10 has its middle at 1050, less half the window 800. Entries 1 and 19 would need -100
    /// and 1700 and are held at the ends. Starting from 0.3 shows that the answer does not depend
    /// on the present place.
    /// </summary>
    [Theory]
    [InlineData("1", 0)]
    [InlineData("10", 800)]
    [InlineData("19", 1500)]
    public void An_element_is_brought_to_the_middle_as_far_as_the_ends_allow(string name, float scrolled)
    {
        var list = Show(() => ListOf(20).Scaled(0.5f)).Require<ScrollView>();
        list.VerticalPosition = 0.3f;
        list.VerticalPosition = list.PositionOf(list.Object.Find(name)!.UiRect).Y;
        Near(new(0, scrolled), list.Content!.AnchoredPosition);
    }

    /// <summary>
    /// With nothing to scroll, a set position has no effect and a drag does not stretch the
    /// content.
    /// </summary>
    [Fact]
    public void Content_that_fits_reads_as_top_left_and_stays_put()
    {
        var list = Show(() => ListOf(2)).Require<ScrollView>();
        list.VerticalPosition = 0;
        Drag("List", new(0, 100), release: false);

        Assert.Equal((0, 1), (list.HorizontalPosition, list.VerticalPosition));
        Near(Vector2.Zero, list.Content!.AnchoredPosition);
    }

    /// <summary>
    /// The shelf moves only sideways and the list only up and down, so the sum of both positions
    /// shows in X what the shelf did and in Y what the list did. The smaller part of a slanting
    /// drag must be lost.
    /// </summary>
    [Theory]
    [InlineData(-100, 20, -100, 0)]
    [InlineData(-20, 100, 0, 100)]
    public void Of_nested_lists_the_one_that_runs_along_the_drag_moves(float x, float y, float shelfMoves, float listMoves)
    {
        var list = Show(() => ListOf(20)).Require<ScrollView>();
        var goods = Box("Goods", 2000, 100);
        var shelf = new ScrollView { Content = goods.UiRect, Horizontal = true, Vertical = false };
        list.Object.Find("2")!.Holding(Box("Shelf", 400, 100).With(shelf).Holding(goods));

        Drag("Shelf", new(x, y), release: false);

        Near(new(shelfMoves, listMoves), goods.UiRect.AnchoredPosition + list.Content!.AnchoredPosition);
    }
}
