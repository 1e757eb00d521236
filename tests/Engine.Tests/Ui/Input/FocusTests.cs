/*
 * Checks how the focus ring moves between buttons by keys and gamepad, what Enter and Space press,
 * and when the ring gives way to the mouse. A test shows a Page, a full-size object with a
 * FocusScope, and places buttons by their offset from its centre, y upwards. It then taps or holds
 * keys and lets frames pass, as some moves of the ring need time. Focused gives the name under the
 * ring, and Hear compares the clicks since the last check. The first key on a page without a ring
 * usually places the ring rather than moving or pressing.
 */
namespace Engine.Tests;

public class FocusTests : UiTest
{
    static string? Focused => Focus.Current?.Object.Name;

    /// <summary>
    /// The first key in each row places the ring on A, the upper left button, though B was made
    /// first. A step with nothing in its direction leaves the ring where it is, and the way from
    /// Wide to Last passes over Locked, which is not interactable.
    /// </summary>
    [Theory]
    [InlineData("A", Key.Enter)]
    [InlineData("B", Key.Down, Key.Right)]
    [InlineData("Wide", Key.S, Key.D, Key.S, Key.A, Key.W, Key.S)]
    [InlineData("B", Key.Down, Key.Right, Key.Right, Key.Up)]
    [InlineData("Wide", Key.PadDown, Key.PadRight, Key.PadDown)]
    [InlineData("Last", Key.Down, Key.Down, Key.Down)]
    public void Arrows_walk_among_the_buttons_that_react_and_Enter_presses(string reached, params Key[] keys)
    {
        var page = Show(() => Page(
            Clicker("B").At(200, 300), Clicker("A").At(-200, 300), Clicker("Wide", 600),
            Clicker("Locked").At(0, -200), Clicker("Last").At(0, -400)));
        page.Find("Locked")!.Require<Button>().Interactable = false;

        foreach (var key in keys)
        {
            Hands.Tap(key);
            Assert.NotEqual(InputDevice.Mouse, Input.Device);
        }
        // Exactly one button may count as entered, and none may have been clicked on the way.
        Assert.Equal([reached], Objects.All<Button>().Where(button => button.IsEntered).Select(button => button.Object.Name));
        Hear();

        Hands.Tap(Key.Enter);
        Hands.Tap(Key.PadSouth);
        Hear(reached, reached);
    }

    /// <summary>
    /// A named First is ringed and pressed by the same Enter. With IsOpenChoice that Enter just
    /// places the ring, so the player sees the choice before making it.
    /// </summary>
    [Theory]
    [InlineData(false, "Yes")]
    [InlineData(true)]
    public void The_first_Enter_presses_the_obvious_button_but_makes_no_open_choice(bool isOpen, params string[] clicked)
    {
        var scope = Show(() => Page(Clicker("No"), Clicker("Yes").At(0, -200))).Require<FocusScope>();
        (scope.First, scope.IsOpenChoice) = (scope.Object.Find("Yes")!.Require<Button>(), isOpen);

        Hands.Tap(Key.Enter);

        Assert.Equal("Yes", Focused);
        Hear(clicked);
    }

    [Fact]
    public void Enter_presses_the_button_that_the_resting_pointer_has_ringed()
    {
        var scope = Show(() => Page(Clicker("Look"), Clicker("Spend").At(0, -200))).Require<FocusScope>();
        scope.First = scope.Object.Find("Spend")!.Require<Button>();
        // The pointer's button comes before First: Enter takes Look although Spend is named.
        PointAt(scope.Object.Find("Look")!.UiRect.ScreenCentre);

        Hands.Tap(Key.Enter);

        Hear("Look");
    }

    [Fact]
    public void Space_presses_the_main_button_though_the_pointer_was_left_lying_on_another_until_that_is_pointed_at()
    {
        SceneObject Menu() => Page(Clicker("Look"), Clicker("Go").At(0, -200));
        var look = Show(Menu).Find("Look")!.UiRect.ScreenCentre;
        PointAt(look);

        // The second menu opens beneath a pointer that has not moved since, so its Look must not
        // count as chosen. Moving by 3 pixels makes it the player's choice again.
        var scope = Show(Menu).Require<FocusScope>();
        scope.First = scope.Object.Find("Go")!.Require<Button>();
        Step();
        Hands.Tap(Key.Space);
        Hear("Go");

        PointAt(look + new Vector2(3));
        Hands.Tap(Key.Space);
        Hear("Look");
    }

    /// <summary>
    /// With no First, Space takes a lone button besides Exit, then Exit if there is no other. Of
    /// two others neither is the obvious one, so nothing is pressed.
    /// </summary>
    [Theory]
    [InlineData("Exit")]
    [InlineData("Take", "Take")]
    [InlineData(null, "One", "Two")]
    public void Without_a_named_main_button_the_only_one_is_it_before_the_way_out(string? clicked, params string[] others)
    {
        var scope = Show(() => Page([Clicker("Exit").At(0, 800), .. others.Select((name, i) => Clicker(name).At(0, -200 * i))]))
            .Require<FocusScope>();
        scope.Exit = scope.Object.Find("Exit")!.Require<Button>();

        Hands.Tap(Key.Space);

        Hear(clicked is null ? [] : [clicked]);
    }

    [Fact]
    public void Buttons_outside_a_scope_are_left_alone_and_a_key_held_from_steering_moves_nothing()
    {
        Show(() => Clicker("Pause"));
        Hands.Tap(Key.Enter);
        // The key is never let go. When the page opens, the ring goes to Top, and a second of
        // holding must not carry it on to Bottom.
        Hands.Hold(Key.Down);
        Play(1);
        Assert.Null(Focused);

        Show(() => Page(Clicker("Top").At(0, 300), Clicker("Bottom")));
        Play(1);
        Assert.Equal("Top", Focused);
    }

    [Fact]
    public void A_popup_takes_the_focus_which_afterwards_returns_to_where_it_was()
    {
        Show(() => Page(Clicker("A"), Clicker("B").At(300, 0)));
        Hands.Tap(Key.Right);
        Hands.Tap(Key.Right);
        // Enter goes down on B but comes up over the popup. Neither B nor Yes may be clicked by
        // that.
        Hands.Hold(Key.Enter);
        Step();

        var popup = Show(() => Page(Cover(), Clicker("No"), Clicker("Yes").At(0, -200)));
        popup.Require<FocusScope>().First = popup.Find("Yes")!.Require<Button>();
        Hands.Release(Key.Enter);
        Play(1);
        Hear();
        Assert.Equal("Yes", Focused);

        // Closing the popup hands the ring back to B, not to the page's first button.
        popup.Active = false;
        Play(1);
        Assert.Equal("B", Focused);

        // Moving the mouse takes the ring away, and no button may keep the look of being entered
        // or pressed.
        PointAt(new(5, 5));
        Play(1);
        Assert.Null(Focused);
        Assert.DoesNotContain(Objects.All<Button>(), button => button.IsEntered || button.IsPressed);
    }

    [Theory]
    [InlineData(true, null)]
    [InlineData(false, "One")]
    public void Before_an_open_choice_that_interrupts_no_button_is_ringed_until_a_key_asks(bool interrupts, string? atFirst)
    {
        var page = Show(() => Page(Clicker("One"), Clicker("Two").At(300, 0))).Require<FocusScope>();
        page.IsOpenChoice = true;
        if (interrupts) page.Interrupt();
        // Escape is a key but does not ask for a button, so after an interruption there is still
        // no ring.
        Hands.Tap(Key.Escape);
        Play(1);
        Assert.Equal(atFirst, Focused);

        Hands.Tap(Key.Enter);
        // Where One was already ringed this Enter presses it; after an interruption it merely
        // brings the ring to One.
        Hear(interrupts ? [] : ["One"]);
        Assert.Equal("One", Focused);
    }

    /// <summary>
    /// Right goes from Two, which the pointer marks, to Three. Counted from the page's first button
    /// it would end at Two.
    /// </summary>
    [Fact]
    public void The_first_arrow_starts_from_the_button_that_the_resting_pointer_has_ringed()
    {
        var page = Show(() => Page(Clicker("One").At(-300, 0), Clicker("Two"), Clicker("Three").At(300, 0)));
        PointAt(page.Find("Two")!.UiRect.ScreenCentre);
        Hands.Tap(Key.Right);
        Assert.Equal("Three", Focused);
    }

    /// <summary>
    /// Near is closer to Wide than Far is, yet Up returns to Far, because the step down came from
    /// there. Stepping down and up again must not lose the player's place.
    /// </summary>
    [Fact]
    public void The_opposite_arrow_leads_back_although_another_button_is_nearer()
    {
        Show(() => Page(Clicker("Far").At(-150, 500), Clicker("Near").At(150, 300), Clicker("Wide", 600)));
        Hands.Tap(Key.Down);
        Assert.Equal("Far", Focused);
        Hands.Tap(Key.Down);
        Assert.Equal("Wide", Focused);
        Hands.Tap(Key.Up);
        Assert.Equal("Far", Focused);
    }

    [Fact]
    public void Neither_a_nudge_of_the_mouse_nor_another_size_of_the_window_takes_the_ring_from_the_keys()
    {
        Show(() => Page(Clicker("One").At(0, 300), Clicker("Two")));
        PointAt(new(5, 5));
        Hands.Tap(Key.Down);
        // One pixel is a nudge. The resize then changes where the pointer lies without the
        // player's doing, so the jump that follows at once does not count as pointing either.
        PointAt(new(6, 5));
        Screen.Resize(800, 600);
        PointAt(new(90, 300));
        Assert.Equal("One", Focused);

        Play(1);
        // A second later the window has settled, and 20 pixels are a real movement: the mouse
        // takes over.
        PointAt(new(110, 300));
        Assert.Null(Focused);
    }

    /// <summary>
    /// How the ringed button is lost: destroyed, made uninteractable, destroyed with another put in
    /// its panel, or hidden along with the panel.
    /// </summary>
    public enum Loss { Taken, SwitchedOff, Replaced, Panel }

    [Theory]
    [InlineData(Loss.Taken, "Neighbour")]
    [InlineData(Loss.SwitchedOff, "Neighbour")]
    [InlineData(Loss.Replaced, "Heir")]
    [InlineData(Loss.Panel, "Main")]
    public void When_its_control_goes_the_ring_finds_another_before_Enter_presses_again(Loss loss, string next)
    {
        var page = Show(() => Page(
            Clicker("Main").At(0, 800), Box("Bench", 600, 200).Holding(Box("Panel", 600, 200).Holding(Clicker("Buy"))),
            Clicker("Neighbour").At(0, -180)));
        page.Require<FocusScope>().First = page.Find("Main")!.Require<Button>();
        // The first Down places the ring on Main, the second moves it to Buy.
        Hands.Tap(Key.Down);
        Hands.Tap(Key.Down);
        Assert.Equal("Buy", Focused);

        var (panel, buy) = (page.Find("Panel")!, page.Find("Buy")!);
        if (loss == Loss.Panel) panel.Active = false;
        else if (loss == Loss.SwitchedOff) buy.Require<Button>().Interactable = false;
        else Objects.DestroyNow(buy);
        // The heir arrives before any frame has passed, so the ring can find it inside the same
        // panel and prefers it to the neighbour.
        if (loss == Loss.Replaced) panel.Holding(Clicker("Heir"));
        // This Enter was meant for the button that has gone and must not press its successor. It
        // takes a second Enter, with the ring in view, to click.
        Hands.Tap(Key.Enter);
        Hear();

        Assert.Equal(next, Focused);
        Hands.Tap(Key.Enter);
        Hear(next);
    }

    [Fact]
    public void A_list_that_the_page_winds_back_keeps_the_ring_in_sight()
    {
        // Entries are named by their index, so "11" is the last. A VerticalPosition of 1 is the
        // top of the list and 0 its end.
        var list = Show(() => Page(ListOf(12))).InChildren<ScrollView>()!;
        Hands.Hold(Key.Down);
        Play(3);
        Hands.Release(Key.Down);
        Assert.Equal("11", Focused);

        list.VerticalPosition = 1;
        Play(1);

        Assert.True(Focus.Current is { IsReachable: true });
        // The list has to stay near its top: the ring moves to an entry in view and does not drag
        // the list back to the old one.
        Assert.InRange(list.VerticalPosition, 0.9f, 1);
    }

    [Fact]
    public void The_ring_does_not_stop_beneath_a_bar_that_floats_over_the_list()
    {
        // The bar has an image, lies over the upper part of the list and is no part of it, so an
        // entry can be inside the list's window and still be covered.
        Show(() => Page(ListOf(12), Box("Bar", 1000, 180).With(new Image()).At(0, 210)));
        Hands.Hold(Key.Down);
        Play(3);
        Hands.Release(Key.Down);

        for (int step = 0; step < 11; step++)
        {
            Hands.Tap(Key.Up);
            Play(0.5f);
            // After each step the list must have moved far enough to bring the entry out from
            // under the bar. Entry 0 alone is excused.
            Assert.True(Focus.Current is { IsReachable: true } || Focused == "0", $"{Focused} is covered.");
        }
    }

    [Fact]
    public void A_held_arrow_walks_a_list_to_its_end_before_it_leaves_it()
    {
        var page = Show(() => Page(ListOf(12), Clicker("Bar").At(0, -310)));
        foreach (var button in page.AllInChildren<Button>()) Listen(button.Entered, button.Object.Name);

        Hands.Hold(Key.Down);
        Play(3);

        // Each entry is entered once and in order, those out of sight at first included. Bar comes
        // last, although it is on screen from the start.
        Hear([.. Enumerable.Range(0, 12).Select(i => $"{i}"), "Bar"]);
        Assert.Equal(0, page.InChildren<ScrollView>()!.VerticalPosition, 0.001f);
    }

    [Fact]
    public void A_step_across_a_list_leads_to_nothing_that_it_hides()
    {
        // The window shows 500 of the map's 4000 units. At the top that includes Here, while Far
        // is 3800 units lower.
        var map = Box("Map", 1000, 4000).Holding(Clicker("Here").At(-300, 1900), Clicker("Far").At(300, -1900));
        Show(() => Page(Box("Window", 1000, 500).With(new ScrollView { Content = map.UiRect }).With(new Mask()).Holding(map)));
        map.InParents<ScrollView>()!.VerticalPosition = 1;

        Hands.Tap(Key.Right);
        // The first Right places the ring on Here. Far does lie to the right of it, but out of
        // sight, so a sideways step must not jump there.
        Hands.Tap(Key.Right);
        Assert.Equal("Here", Focused);

        // Down runs along the list's own direction and may therefore reach what has still to be
        // scrolled into view.
        Hands.Tap(Key.Down);
        Assert.Equal("Far", Focused);
    }

    [Fact]
    public void A_bar_over_a_list_is_walked_past_the_entries_beneath_it()
    {
        // Left and Right float over the list at the same height, with entries of the list between
        // them. The second Left must pass over those, while Down enters the list.
        var page = Show(() => Page(ListOf(12), Clicker("Left").At(-380, 200), Clicker("Right").At(380, 200)));
        page.Find("List")!.UiRect.SetSize(1000, 500);
        page.Require<FocusScope>().First = page.Find("Right")!.Require<Button>();

        Hands.Tap(Key.Left);
        Hands.Tap(Key.Left);
        Assert.Equal("Left", Focused);

        Hands.Tap(Key.Down);
        Assert.NotNull(Focus.Current!.InParents<ScrollView>());
    }

    /// <summary>
    /// Info is nearer to Buy but small and off to the side, so Down goes past it to Next. Up from
    /// Next then stops at Info instead of leading back to Buy; otherwise the arrows would never
    /// reach it.
    /// </summary>
    [Fact]
    public void A_side_button_does_not_catch_the_step_to_a_large_one_behind_it_and_is_reached_from_there()
    {
        Show(() => Page(
            Clicker("Buy", 420, 124).At(0, 300), Clicker("Info", 68, 68).At(150, 10), Clicker("Next", 250, 116).At(50, -140)));
        Hands.Tap(Key.Down);

        Hands.Tap(Key.Down);
        Assert.Equal("Next", Focused);

        Hands.Tap(Key.Up);
        Assert.Equal("Info", Focused);
    }

    /// <summary>
    /// Right from Fight finds nothing: Gear is further right, but 800 units higher and in another
    /// row. Gift is small too, yet it stands straight above Fight and so is not skipped on the way
    /// to Counter.
    /// </summary>
    [Fact]
    public void A_row_of_small_buttons_above_a_large_one_is_no_side_button_and_beyond_the_last_of_a_row_there_is_nothing()
    {
        Show(() => Page(
            Clicker("Counter", 150, 60).At(0, 500), Clicker("Gear", 60, 60).At(300, 500),
            Clicker("Gift", 80, 80).At(0, 360), Clicker("Fight", 500, 140).At(0, -300))).Require<FocusScope>().First =
            Objects.All<Button>().Find(button => button.Object.Name == "Fight");
        Hands.Tap(Key.Right);
        Assert.Equal("Fight", Focused);
        Hands.Tap(Key.Right);
        Assert.Equal("Fight", Focused);
        Hands.Tap(Key.Up);
        Assert.Equal("Gift", Focused);
    }

    [Fact]
    public void The_short_last_row_of_a_grid_comes_before_what_lies_beneath()
    {
        // The grid's two rows have their middles at 420 and 140. Middle is centred in the second,
        // at x 0, while Beneath stands exactly under Left, at x -250. Down must still go through
        // the grid's last row before leaving it.
        var grid = Box("Grid", 1000, 560).With(new Grid { Columns = 2, CellSize = new(500, 280), CentresLastRow = true })
            .Holding(new[] { "Left", "Right", "Middle" }.Select(name => Box("Cell").Holding(Clicker(name))));
        Show(() => Page(grid.At(0, 280), Clicker("Beneath", height: 60).At(-250, -40)));
        Hands.Tap(Key.Down);
        Assert.Equal("Left", Focused);

        Hands.Tap(Key.Down);
        Assert.Equal("Middle", Focused);

        Hands.Tap(Key.Down);
        Assert.Equal("Beneath", Focused);
    }

    [Fact]
    public void To_what_is_dear_the_ring_comes_only_by_the_players_own_step_and_leaves_it_when_its_price_changes_its_kind()
    {
        var page = Show(() => Page(Clicker("Exit").At(0, 200), Clicker("Open"), Clicker("Near").At(0, -500), Clicker("Gems").At(300, 0)));
        Button Find(string name) => page.Find(name)!.Require<Button>();
        (page.Require<FocusScope>().First, page.Require<FocusScope>().Exit) = (Find("Gems"), Find("Exit"));
        // Gems is the page's First, but a button marked IsOnlyByChoice may not get the ring from
        // Enter, Space or waiting.
        Find("Gems").IsOnlyByChoice = true;
        Hands.Tap(Key.Enter);
        Hands.Tap(Key.Space);
        Play(1);
        Assert.NotEqual("Gems", Focused);
        // Drops whatever the two presses clicked; the check was just that the ring kept off Gems.
        Heard.Clear();

        Hands.Tap(Key.Right);
        Focus.PassTo(Find("Open"));
        // Open becomes dear while it has the ring, so the ring must leave. Exit at 200 units and
        // Gems at 300 are nearer than Near at 500, but one is the way out and the other dear as
        // well.
        Find("Open").IsOnlyByChoice = true;
        for (int press = 0; press < 5; press++)
        {
            Play(1);
            Assert.Equal("Near", Focused);
            Hands.Tap(Key.Enter);
        }
        Hear("Near", "Near", "Near", "Near", "Near");

        // The player's own step may reach Open. An Enter in the same moment is ignored, and half a
        // second later it counts.
        Hands.Tap(Key.Up);
        Hands.Tap(Key.Enter);
        Hear();
        Play(0.5f);
        Hands.Tap(Key.Enter);
        var popup = Show(() => Page(Cover(), Clicker("Great")));
        Play(1);
        Hands.Tap(Key.Enter);
        // The ring comes back to Open as the popup closes, and the wait starts anew: Enter after
        // 0.1 seconds is not heard, so a quick press meant for the popup buys nothing.
        popup.Active = false;
        Play(0.1f);
        Hands.Tap(Key.Enter);
        Hear("Open", "Great");
        Play(1);
        Assert.Equal("Open", Focused);
    }

    [Fact]
    public void After_the_last_gift_of_a_row_the_ring_goes_on_to_the_next_wherever_it_lies_and_never_to_the_way_out()
    {
        var page = Show(() => Page(
            Clicker("Exit").At(0, 500), Clicker("Take").At(0, 400), Clicker("Neighbour").At(0, 280), Clicker("Later").At(0, -800)));
        Button Find(string name) => page.Find(name)!.Require<Button>();
        page.Require<FocusScope>().Exit = Find("Exit");
        Find("Take").Gives = true;
        // Both gifts hide themselves when clicked, so the ring loses its button with each press.
        foreach (string name in new[] { "Take", "Later" }) Find(name).Clicked.Add(() => Find(name).Object.Active = false);
        Focus.PassTo(Find("Take"));
        Hands.Tap(Key.Down);
        Focus.PassTo(Find("Take"));

        Hands.Tap(Key.Enter);
        Play(0.5f);
        Assert.Equal("Neighbour", Focused);
        // With no other gift about, the ring has settled on Neighbour. A gift that turns up
        // shortly after the press still draws it away, though it lies more than 1000 units lower.
        Find("Later").Gives = true;
        Play(0.1f);
        Assert.Equal("Later", Focused);

        // What stays after its press, as a tab does, passes the ring on for good.
        Find("Take").Object.Active = true;
        // This also removes the listener that notes clicks, so presses of Later are missing from
        // the last Hear.
        Find("Later").Clicked.RemoveAll();
        Find("Later").Clicked.Add(() => Find("Later").Gives = false);
        Hands.Tap(Key.Enter);
        // Later stays visible after its press, so the ring could slip back to it; five single
        // frames show that it stays on Take.
        for (int frame = 0; frame < 5; frame++)
        {
            Step();
            Assert.Equal("Take", Focused);
        }

        // Now the way out is all that is left once Take has hidden itself, and just then the ring
        // may go to Exit.
        Find("Neighbour").Object.Active = Find("Later").Object.Active = false;
        Hands.Tap(Key.Enter);
        Play(1);
        Assert.Equal("Exit", Focused);
        Hear("Take", "Take");
    }

    static SceneObject Page(params SceneObject[] children) => Stretched("Page").With(new FocusScope()).Holding(children);
}
