using ActionKit;

namespace Screens.Tests;

public sealed class TouchBlockerTests : EngineTest
{
    readonly List<string> pressed = [];
    readonly SceneObject page;

    public TouchBlockerTests() : base(GameContent.Catalogue())
    {
        Screen.Resize(1280, 720);
        page = Ui.Canvas("Page").Widescreen().Holding(
            Button("One", Alignment.TopLeft), Button("Two", Alignment.BottomRight), Button("Three", Alignment.Left));
        // Space is tied to this button so that a shortcut can be tried through the blocker as
        // well.
        page.Find("Two")!.OnSpace();
        Step();
    }

    [Fact]
    public void Only_the_chosen_button_can_be_pressed_by_mouse_and_by_keys()
    {
        Hands.Tap(Key.Down);
        Guide(out var blocker);
        blocker.SetButton(Find("Two"), () => pressed.Add("then"));
        blocker.StartFollowing();
        Play(0.5f);
        using var picture = Picture(Theme.Blue.Bottom);
        picture.Keep("touch-blocker");
        Assert.True(Find("Two").Object.Find("Key")!.Active, "the ring hides the key that presses its button");

        // Neither a click on another button nor Escape may do anything while the blocker stands.
        ClickAt(Find("One").TouchPoint);
        Hands.Tap(Key.Escape);
        Assert.Empty(pressed);

        ClickAt(Find("Two").TouchPoint);
        Hands.Tap(Key.Enter);
        Hands.Tap(Key.PadSouth);
        Hands.Tap(Key.Space);
        // Click, Enter, gamepad and Space each press the button first and run the callback after
        // it, which makes four pairs or eight entries.
        Assert.Equal(Enumerable.Repeat(new[] { "Two", "then" }, 4).SelectMany(press => press), pressed);
    }

    [Fact]
    public void It_follows_its_button_once_in_a_while_and_into_a_window_of_another_shape()
    {
        Guide(out var blocker);
        blocker.SetButton(Find("Two"), desiredSize: new(565));
        blocker.StartFollowing();
        Step();
        Assert.Equal(new Vector2(565), blocker.InvisibleButton.UiRect.Size);

        Find("Two").UiRect.AnchoredPosition = new(-300, 300);
        // The blocker looks for its button only now and then: one second after the move it still
        // lies at the old place, and 0.2 seconds later it has caught up.
        Play(1);
        Assert.NotEqual(Find("Two").TouchPoint, blocker.InvisibleButton.TouchPoint);
        Play(0.2f);
        Assert.Equal(Find("Two").TouchPoint, blocker.InvisibleButton.TouchPoint);

        // A new window shape must be followed within two steps even with the clock stopped, so
        // this cannot wait for the regular look.
        Clock.Scale = 0;
        Screen.Resize(540, 960);
        Step(2);
        Assert.Equal(Find("Two").TouchPoint, blocker.InvisibleButton.TouchPoint);
    }

    [Fact]
    public void A_caption_that_hangs_out_of_the_button_is_lit_with_it()
    {
        page.Holding(Ui.IconButton("icons/garage", Theme.Slate, captionTerm: "tab.lobby").Anchored(Alignment.Centre).As(out Button garage));
        Guide(out var blocker);
        blocker.SetButton(garage);
        blocker.StartFollowing();
        Step();

        var (lit, caption) = (blocker.InvisibleButton.UiRect.WorldArea, garage.InChildren<Label>()!.UiRect.WorldArea);
        // First makes sure that the caption does hang below its button, as the checks after it
        // would otherwise prove little. They forgive one unit at each edge.
        Assert.True(caption.Min.Y < garage.UiRect.WorldArea.Min.Y);
        Assert.True(Vector2.LessThanOrEqualAll(lit.Min, caption.Min + new Vector2(1)), $"{lit} cuts {caption}");
        Assert.True(Vector2.GreaterThanOrEqualAll(lit.Max, caption.Max - new Vector2(1)), $"{lit} cuts {caption}");
    }

    [Fact]
    public void It_gives_way_when_its_button_has_gone()
    {
        Guide(out var blocker);
        blocker.SetButton(Find("Two"));
        blocker.StartFollowing();
        Step();
        Find("Two").Object.Active = false;
        // Long enough for the next regular look, at which the blocker finds its button gone and
        // switches itself off.
        Play(1.2f);

        ClickAt(Find("One").TouchPoint);
        Assert.False(blocker.Object.Active);
        Assert.Equal(["One"], pressed);
    }

    [Fact]
    public void Hidden_it_gives_the_screen_back_and_can_point_again()
    {
        Guide(out var blocker);
        blocker.SetButton(Find("Two"));
        blocker.StartFollowing();
        Step();
        blocker.Hide();
        Play(0.3f);
        ClickAt(Find("One").TouchPoint);

        blocker.Object.Active = true;
        blocker.SetButton(Find("Two"));
        blocker.StartFollowing();
        Step();
        // The blocker is up again, so this click is swallowed and "One" stays in the list only
        // once, from the time it was hidden.
        ClickAt(Find("One").TouchPoint);
        ClickAt(Find("Two").TouchPoint);
        Assert.Equal(["One", "Two"], pressed);
        Assert.Equal(1, UiGroup.AlphaOf(blocker.Object));
    }

    [Fact]
    public void A_choice_is_left_among_several_buttons()
    {
        // There are two spots, so the later call with three buttons is refused with an error and
        // the first pair stays in force.
        var root = Objects.Create(new Template(() => Ui.Spotlights(2)), page);
        var blocker = root.Require<MultipleSpotTouchBlocker>();
        blocker.SetButtons([Find("One"), Find("Two")], () => root.Active = false);
        root.Active = true;
        blocker.StartFollowing();
        blocker.SetButtons([Find("One"), Find("Two"), Find("Three")]);
        ExpectError("[SpotBlocker] Invisible and actual button count dont match.");
        Step();

        // Three is covered at first. Pressing Two runs the callback that switches the root off,
        // after which the same click on Three gets through.
        ClickAt(Find("Three").TouchPoint);
        ClickAt(Find("Two").TouchPoint);
        ClickAt(Find("Three").TouchPoint);
        Assert.Equal(["Two", "Three"], pressed);
    }

    [Fact]
    public void A_filter_lets_touches_through_near_its_points()
    {
        var one = Find("One");
        var filter = new TutorialTouchBlocker();
        page.Holding(Ui.Image().Stretched().With(filter));
        Step();
        ClickAt(one.TouchPoint);

        // The allowed point lies exactly one radius to the right of the button's touch point. A
        // click there is on the edge and passes; one 2 further left is outside and is stopped.
        filter.AllowedClickAreas = [page.UiRect.FromScreen(one.TouchPoint) + new Vector2(filter.Radius, 0)];
        Play(0.5f);
        ClickAt(one.TouchPoint);
        ClickAt(one.TouchPoint - new Vector2(2, 0));
        Assert.Equal(["One"], pressed);
    }

    [Fact]
    public void A_stand_in_works_the_button_or_the_stick_it_is_given()
    {
        page.Holding(Ui.Joystick().As(out TouchJoystick stick));
        var standIn = new TranslatingButton();
        page.Holding(Ui.Box("StandIn").Sized(200).With(standIn).Pinned(Alignment.Bottom, y: 300));
        Step();

        standIn.SetTargetButton(new SimpleButtonWrapper(Find("Two")));
        Press(standIn);
        Assert.Equal(["Two"], pressed);

        standIn.SetTargetButton(new TouchJoystickWrapper(stick));
        PointAt(standIn.TouchPoint);
        Hands.Hold(Key.MouseLeft);
        Step();
        Assert.True(stick.IsHeld);
        LiftFinger();
        Assert.False(stick.IsHeld);
    }

    /// <summary>
    /// Leaves the blocker active but without a target; the caller still has to set the button and
    /// start the following.
    /// </summary>
    void Guide(out SingleSpotTouchBlocker blocker)
    {
        blocker = Objects.Create<SingleSpotTouchBlocker>(new Template(() => Ui.Spotlight()), page);
        blocker.Object.Active = true;
    }

    Button Find(string name) => page.Find(name)!.Require<Button>();

    SceneObject Button(string name, Alignment corner)
    {
        var button = Ui.Button(Theme.Green, Theme.Radius).Named(name).Sized(400, 160).Anchored(corner).As(out Button control);
        control.Clicked.Add(() => pressed.Add(name));
        return button;
    }
}
