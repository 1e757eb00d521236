/*
 * Checks which element a touch goes to, what a button reports on the way, and when the pointer
 * counts as taken by the interface and not by the world. The tests build small scenes, move the
 * Hands and compare the words in the list Heard, where order matters: buttons add their names when
 * clicked, and Watched adds the rest. PointAt lets the engine react by itself, while a change to
 * Hands.State or to the scene shows only after a Step. The last two tests look at the harness's
 * own messages and at garbage.
 */
namespace Engine.Tests;

public class TouchTests : UiTest
{
    static readonly Vector2 Middle = new(270, 480), Aside = new(20, 20);

    /// <summary>
    /// The icon has no listeners and stands 300 beside the button's middle, so the words can only
    /// come from the button as its parent. The click is reported after "up", and a time scale of 0
    /// holds none of it back.
    /// </summary>
    [Fact]
    public void A_click_on_a_picture_inside_a_button_is_the_buttons_also_while_time_stands_still()
    {
        var button = Watched(Show(() => Clicker("Ok").Holding(Box("Icon", 50, 50).At(300, 0).With(new Image()))));
        Clock.Scale = 0;

        ClickAt(button.Object.Children[0].UiRect.ScreenCentre);
        Assert.True(Touches.IsPointerTaken);
        PointAt(Aside);

        Hear("enter", "down", "up", "Ok", "exit");
        Assert.False(Touches.IsPointerTaken);
    }

    /// <summary>
    /// Two buttons lie on each other in canvases of their own, the later one on top. No name means
    /// that the press is swallowed: a locked button or a cover still stops it from reaching
    /// "Lower". An unseen group goes on taking touches, whereas one that takes none lets them
    /// through.
    /// </summary>
    [Theory]
    [InlineData("nothing", "Upper")]
    [InlineData("not interactable", null)]
    [InlineData("group not interactable", null)]
    [InlineData("group unseen", "Upper")]
    [InlineData("group takes no touches", "Lower")]
    [InlineData("inactive", "Lower")]
    [InlineData("clipped", "Lower")]
    [InlineData("clipped but lifted", "Upper")]
    [InlineData("filtered", "Lower")]
    [InlineData("canvas off", "Lower")]
    [InlineData("canvas below", "Lower")]
    [InlineData("covered", null)]
    [InlineData("under a picture that takes no touches", "Upper")]
    public void The_topmost_element_that_takes_the_touch_gets_it(string change, string? clicked)
    {
        Show(() => Clicker("Lower"));
        var holder = Show(() => Box("Holder").With(new UiGroup()).Holding(Clicker("Upper")));
        var (upper, group, canvas) = (holder.Children[0], holder.Require<UiGroup>(), holder.UiRect.Canvas!);
        switch (change)
        {
            case "not interactable": upper.Require<Button>().Interactable = false; break;
            case "group not interactable": group.Interactable = false; break;
            case "group unseen": group.Alpha = 0; break;
            case "group takes no touches": group.TakesTouches = false; break;
            case "inactive": upper.Active = false; break;
            // The holder was given no size, so its mask leaves nothing of "Upper" to touch. A
            // lifted canvas takes the button out of the mask again.
            case "clipped": holder.Add<Mask>(); break;
            case "clipped but lifted": holder.Add<Mask>(); upper.Add(new Canvas { Lifted = true }); break;
            case "filtered": upper.Add<Hole>(); break;
            case "canvas off": canvas.Enabled = false; break;
            case "canvas below": canvas.Order = -1; break;
            case "covered": canvas.Object.Holding(Cover()); break;
            case "under a picture that takes no touches": Show(Cover).Require<Image>().TakesTouches = false; break;
        }

        // IsReachable must agree with the real click, so both are checked against the same column.
        Assert.Equal(clicked == "Upper", upper.Require<Button>().IsReachable);
        ClickAt(Middle);
        Hear(clicked is null ? [] : [clicked]);
    }

    /// <summary>
    /// Whatever ends the press, the button must hear "up" exactly once, or it would stay pressed,
    /// and its name must be missing, as that would be a click. "hidden and shown" and the lost
    /// focus are over before the next Step and must still end it.
    /// </summary>
    [Theory]
    [InlineData("slides off")]
    [InlineData("hidden")]
    [InlineData("hidden and shown")]
    [InlineData("destroyed")]
    [InlineData("locked")]
    [InlineData("covered")]
    [InlineData("window loses focus")]
    public void A_press_that_is_taken_away_comes_up_once_and_clicks_nothing(string how)
    {
        var button = Watched(Show(() => Clicker("Ok")));
        Drag("Ok", Vector2.Zero, release: false);
        switch (how)
        {
            case "slides off": Hands.State.Pointer = Aside; break;
            case "hidden": button.Object.Active = false; break;
            case "hidden and shown": button.Object.Active = false; button.Object.Active = true; break;
            case "destroyed": Objects.Destroy(button.Object); break;
            case "locked": button.Interactable = false; break;
            case "covered": Show(Cover); break;
            case "window loses focus": App.SetFocus(false); App.SetFocus(true); break;
        }
        // The change has to be noticed while the finger is still down; lifting it at once would
        // test an ordinary release.
        Step();
        LiftFinger();

        // Entering and leaving differ from case to case, so they are left out of the comparison.
        Assert.Equal(["down", "up"], Heard.Where(word => word is not ("enter" or "exit")));
    }

    /// <summary>
    /// At 0.9 of its size the button sees the still pointer at 98 / 0.9, about 109 from its middle
    /// instead of 98. The click must survive that, since the button moved and not the finger.
    /// </summary>
    [Fact]
    public void A_button_that_shrinks_away_from_a_still_pointer_is_clicked()
    {
        var button = Show(() => Clicker("Ok")).Require<Button>();
        button.Down.Add(() => button.Transform.LocalScale = new(0.9f));
        ClickAt(button.UiRect.ToScreen(new(98, 0)));
        Hear("Ok");
    }

    /// <summary>
    /// Sliding off a held button does not hand the press to the world, or a finger that strays
    /// would start to act there. Only when the button goes does the pointer become free.
    /// </summary>
    [Fact]
    public void A_press_on_a_button_becomes_the_worlds_only_when_the_button_is_gone()
    {
        var button = Show(() => Clicker("Ok"));
        PointAt(Middle);
        Hands.Hold(Key.MouseLeft);
        Step();
        PointAt(Aside);
        Assert.True(Touches.IsPointerTaken);

        button.Active = false;
        Step();
        Assert.False(Touches.IsPointerTaken);
    }

    /// <summary>
    /// Passing over the button with the finger down gives "enter" but neither "down" nor a click,
    /// because the press belongs to the place where it began.
    /// </summary>
    [Fact]
    public void A_press_that_began_on_the_world_stays_the_worlds()
    {
        Watched(Show(() => Clicker("Ok")));
        PointAt(Aside);
        Hands.Hold(Key.MouseLeft);
        Step();
        PointAt(Middle);

        Assert.False(Touches.IsPointerTaken);
        LiftFinger();
        Hear("enter");
    }

    /// <summary>
    /// "Ok" is not heard, for the button's usual listener goes with RemoveAll and only the fixed
    /// ones stay. The one that throws is added first, so "wired" shows that the others still run;
    /// its error is reported and has to be expected.
    /// </summary>
    [Fact]
    public void Wired_listeners_outlast_RemoveAll_and_one_that_throws_stops_no_other()
    {
        var button = Show(() => Clicker("Ok")).Require<Button>();
        button.Clicked.AddFixed(() => throw new InvalidOperationException("broken"));
        button.Clicked.AddFixed(() => Heard.Add("wired"));
        button.Clicked.RemoveAll();

        Press("Ok");

        Hear("wired");
        ExpectError("broken");
    }

    /// <summary>
    /// The first drag, 6 long, is too short to count and adds neither words nor way. The second
    /// must report the stretch before it counted as well, or the sum would fall short of (60, -20).
    /// Its end comes from switching the area off, as the finger is never lifted.
    /// </summary>
    [Fact]
    public void A_drag_area_reports_the_whole_way_in_canvas_units_and_always_its_end()
    {
        var area = Show(() => Stretched("Stage").With(new DragArea())).Require<DragArea>();
        Vector2 way = default;
        Listen(area.Begin, "begin");
        Listen(area.End, "end");
        area.Step.Add(step => way += step);

        Drag("Stage", new(6, 0));
        Drag("Stage", new(60, -20), release: false);
        area.Object.Active = false;

        Hear("begin", "end");
        Near(new(60, -20), way);
    }

    /// <summary>
    /// Two buttons are called "Ok", and the one in the shop lies under the cover. The bare name
    /// finds the one that can be pressed; the path "Shop/Ok" insists on the covered one and fails
    /// with the name of what is in the way.
    /// </summary>
    [Fact]
    public void The_harness_says_why_it_cannot_press()
    {
        Show(() => Box("Shop").Holding(Clicker("Ok"), Clicker("Later").Inactive()));
        Show(() => Cover().Holding(Clicker("Ok").At(0, 300)));

        Press("Ok");
        Hear("Ok");
        Assert.Contains("covered by \"Canvas/Cover\"", Assert.ThrowsAny<Exception>(() => Press("Shop/Ok")).Message);
        Assert.Contains("inactive", Assert.ThrowsAny<Exception>(() => Press("Later")).Message);
        Assert.Contains("missing", Assert.ThrowsAny<Exception>(() => Press("Never")).Message);
    }

    [Fact]
    public void Hovering_scrolling_steering_and_laying_out_make_no_garbage()
    {
        var list = Show(() => ListOf(200)).Require<ScrollView>();
        Show(() => Box("Stick", 200, 200).At(0, -700).With(new TouchJoystick { Keys = new SteeringKeys() }));
        var first = list.Content!.Object.Children[0].UiRect;
        Hands.Hold(Key.W);

        // The changing height forces a new layout each round. The button is down for ten rounds of
        // twenty while the pointer climbs by 5 a round, which drags the list by 45 before letting
        // go.
        void Scrub()
        {
            for (int i = 0; i < 100; i++)
            {
                first.Height = 100 + i;
                Hands.State[Key.MouseLeft] = i % 20 < 10;
                PointAt(Middle + new Vector2(0, i % 20 * 5));
            }
        }

        // The first run is not measured, so that what is made only once, such as buffers and
        // compiled methods, does not count.
        Scrub();
        Assert.Equal(0, Garbage.Of(Scrub));
        // Shows that the list really scrolled; no garbage from a list at rest would prove nothing.
        Assert.True(list.VerticalPosition < 1);
    }

    /// <summary>
    /// Notes everything but the click, which the button itself adds under its own name.
    /// </summary>
    Button Watched(SceneObject box)
    {
        var button = box.Require<Button>();
        Listen(button.Entered, "enter");
        Listen(button.Exited, "exit");
        Listen(button.Down, "down");
        Listen(button.Up, "up");
        return button;
    }

    /// <summary>
    /// Refuses touches up to 20 from the rect's origin, so a click on the middle falls through to
    /// what lies below.
    /// </summary>
    sealed class Hole : Component, ITouchFilter
    {
        public bool Takes(Vector2 screenPoint, Camera? camera) => UiRect.FromScreen(screenPoint).Length() > 20;
    }
}
