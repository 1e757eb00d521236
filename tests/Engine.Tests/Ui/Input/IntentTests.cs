/*
 * Checks when a press on a button counts as meant and when it is only the hands going on from
 * before. The main part is a table in text: Rows cuts it into cases, and A_press_is_heard plays a
 * case by looking for words in its cells. The facts after it play single scenes for which the
 * table has no words, such as muted input, a held button or the wheel. Buttons write their names
 * into the list Heard, which the tests read at the end. Pointing, waiting, showing and pressing
 * must keep their order, since the time between them is what is tested.
 */
using System.Globalization;

namespace Engine.Tests;

public class IntentTests : UiTest
{
    /// <summary>
    /// These lie on either side of the table's limit for a button that costs coins: under the
    /// pointer it refuses presses 0.4 s apart and hears those 0.6 s apart.
    /// </summary>
    const float Quick = 0.4f, Pause = 1;
    static readonly Vector2 Middle = new(270, 480);

    /// <summary>
    /// It is a button. It came by itself where the hands had been pressing something else, or the player has led the pointer or the ring to
    /// it; in a fight it came under the pointer without a page, and over a fight with one that interrupts him, though he may have asked for
    /// that. A late aim follows three seconds of clicks beside it. A step is heard that leads the ring to it.
    /// </summary>
    const string Rule = """
        how it came           | what a press does | how the hands press    | when it is heard
        under the pointer     | takes nothing     | once, after 0.1 s      | never
        under the pointer     | takes nothing     | on and on, every 0.4 s | at once
        under the pointer     | costs coins       | on and on, every 0.2 s | never
        under the pointer     | costs coins       | on and on, every 0.4 s | never
        under the pointer     | costs coins       | on and on, every 0.6 s | at once
        under the pointer     | gives up          | on and on, every 0.4 s | never
        under the pointer     | gives up          | on and on, every 1.2 s | never
        under the pointer     | gives up          | aim, then every 0.6 s  | at once
        under the pointer     | spends gems       | on and on, every 0.6 s | never
        under the pointer     | spends gems       | on and on, every 1.2 s | never
        under the pointer     | spends gems       | aim, then every 0.2 s  | never
        under the pointer     | spends gems       | free aim, every 0.2 s  | never
        under the pointer     | spends gems       | aim, then every 0.6 s  | at once
        pointer was led to it | costs coins       | on and on, every 0.2 s | at once
        pointer was led to it | gives up          | on and on, every 0.2 s | at once
        pointer was led to it | spends gems       | on and on, every 0.2 s | at once
        under the ring        | takes nothing     | on and on, every 0.4 s | at once
        under the ring        | costs coins       | on and on, every 0.4 s | never
        under the ring        | costs coins       | on and on, every 0.6 s | at once
        under the ring        | gives up          | on and on, every 1.2 s | never
        under the ring        | spends gems       | on and on, every 1.2 s | never
        ring was led to it    | costs coins       | on and on, every 0.2 s | at once
        ring was led to it    | gives up          | once, after 0.2 s      | never
        ring was led to it    | gives up          | in haste, every 0.2 s  | after 0.4 s
        ring was led to it    | gives up          | on and on, every 0.5 s | at once
        ring was led to it    | spends gems       | once, after 0.2 s      | never
        ring was led to it    | spends gems       | in haste, every 0.2 s  | after 0.4 s
        ring was led to it    | spends gems       | on and on, every 0.5 s | at once
        in a fight            | takes nothing     | once, after 0.1 s      | at once
        over a fight          | takes nothing     | on and on, every 0.2 s | after 1.5 s
        over a fight          | takes nothing     | on and on, every 0.4 s | after 1.5 s
        over a fight          | takes nothing     | on and on, every 0.6 s | at once
        over a fight          | takes nothing     | free, then every 0.4 s | after 0.5 s
        over a fight          | costs coins       | on and on, every 0.2 s | after 2.5 s
        over a fight          | costs coins       | on and on, every 0.4 s | after 2.5 s
        over a fight          | costs coins       | on and on, every 0.6 s | at once
        over a fight          | costs coins       | free, then every 0.4 s | after 0.5 s
        over a fight          | gives up          | on and on, every 0.4 s | never
        over a fight          | gives up          | on and on, every 1.2 s | never
        over a fight          | spends gems       | on and on, every 0.2 s | never
        over a fight          | spends gems       | on and on, every 1.2 s | never
        over a fight          | gives up          | aim, then every 0.6 s  | at once
        over a fight          | spends gems       | aim, then every 0.6 s  | at once
        over a fight          | spends gems       | late aim, every 0.2 s  | never
        asked for in a fight  | takes nothing     | on and on, every 0.4 s | at once
        asked for in a fight  | takes nothing     | steps, every 0.2 s     | after 4 s
        over a fight          | takes nothing     | steps, every 0.2 s     | after 4 s
        over a fight          | takes nothing     | steps, every 0.6 s     | at once
        over a fight          | gives up          | steps, every 0.6 s     | after 4 s
        over a fight          | gives up          | steps, every 2.2 s     | at once
        over a fight          | spends gems       | steps, every 0.6 s     | after 4 s
        """;

    /// <summary>
    /// Skip(1) drops the heading and trimming drops the padding, so the columns may be realigned
    /// freely. The wording may not change alone: the test compares some cells whole and searches
    /// others for words, so a cell spelled otherwise can slip into another branch without an error.
    /// </summary>
    public static TheoryData<string, string, string, string> Rows =>
        [.. Rule.Split('\n').Skip(1).Select(line => line.Split('|', StringSplitOptions.TrimEntries))
            .Select(row => new TheoryDataRow<string, string, string, string>(row[0], row[1], row[2], row[3]))];

    /// <summary>
    /// The hands first find their rhythm on an old page. Then the page with the button "It" takes
    /// its place, and the clock runs from there to the first press that is heard. The last column
    /// decides how long that may take and what the presses after it do.
    /// </summary>
    [Theory, MemberData(nameof(Rows))]
    public void A_press_is_heard(string came, string does, string hands, string when)
    {
        // "ring was led to it" sets both of the first two flags, "pointer was led to it" only
        // isLed, and "under the ring" only isRing.
        bool isLed = came.Contains("led"), isRing = came.Contains("ring"), isStep = hands.Contains("steps");
        float apart = SecondsIn(hands);
        var shake = Vector2.UnitX;
        var before = Show(() => Page(Clicker("Before")));
        if (isRing || isStep) Hands.Tap(Key.Down);
        else PointAt(Middle);
        Play(Pause);
        // Three presses at the row's own pace give the new page a run to inherit. Free hands make
        // none, so they come to it from a rest of one second.
        for (int press = 0; press < 3 && !hands.Contains("free"); press++) PressAfter(apart);

        before.Active = false;
        SceneObject[] buttons = [Clicker("Beside").At(0, 300), Clicker("It")];
        // The Hud has neither a Cover nor a FocusScope, which is why the scope is fetched with Get
        // and may be null in the next lines.
        var page = Show(() => came == "in a fight" ? Stretched("Hud").Holding(buttons) : Page(buttons));
        var it = page.Find("It")!.Require<Button>();
        (it.Costs, it.IsOnlyByChoice) = (does is "costs coins" or "spends gems", does is "gives up" or "spends gems");
        // A ring that is to be led must start on "Beside"; starting on "It" would leave it no way
        // to go.
        page.Get<FocusScope>()?.First = isLed || isStep ? page.Find("Beside")!.Require<Button>() : it;
        page.Get<FocusScope>()?.IsAskedFor = came.Contains("asked for");
        if (came is "over a fight" or "asked for in a fight") page.Require<FocusScope>().Interrupt();
        Heard.Clear();
        if (hands.Contains("free aim")) Hands.State.Pointer.X++;
        Step();
        while (isLed && isRing && Focus.Current != it) Hands.Tap(Key.Down);
        // The pointer leaves "It" first, so that the move two lines below really brings it there
        // from elsewhere.
        if (hands.Contains("late") || (isLed && !isRing)) PointAt(Vector2.Zero);
        // Fifteen presses 0.2 s apart make the three seconds of a late aim.
        for (int press = 0; press < 15 && hands.Contains("late"); press++) PressAfter(apart);
        // "aim", "free aim" and "late aim" all match. The pointer ends five beside the middle,
        // well beyond the one by which PressAfter shakes it.
        if (hands.Contains("aim") || (isLed && !isRing)) PointAt(Middle + new Vector2(5, 0));
        float began = Clock.RealNow, waited = 0;
        // "once" ends after a single press, because waited has then reached apart. The others go
        // on for 6 s, which leaves room for the longest row: 4 s and two more presses 0.6 s apart
        // are 5.2 s.
        while (waited < (hands.Contains("once") ? apart : 6) && !Heard.Contains("It"))
        {
            PressAfter(apart);
            waited = Clock.RealNow - began;
        }

        if (when == "never") Assert.DoesNotContain("It", Heard);
        else if (when == "at once")
        {
            // The very first press must be the one that is heard; the 0.1 s is leeway for the time
            // the press itself takes.
            Assert.InRange(waited, apart, apart + 0.1f);
            PressAfter(Quick);
            if (does == "spends gems")
            {
                // With the press before this loop, seven presses 0.4 s apart buy nothing more for
                // 2.8 s. Only after a full second of rest is the second purchase heard.
                for (int press = 0; press < 6; press++) PressAfter(Quick);
                Assert.Equal(["It"], Heard);
                PressAfter(Pause);
            }
            Assert.Equal(["It", "It"], Heard);
        }
        else
        {
            // Presses fall on multiples of the pace, so the one that gets through may come up to
            // two of them late: "after 1.5 s" at 0.4 s apart allows 1.5 to 2.3 s.
            Assert.InRange(waited, SecondsIn(when), SecondsIn(when) + 2 * apart);
            // Hands that go on and on get one press through, and the next at the same pace is
            // dropped again. For the other rhythms only the first is checked.
            if (!hands.Contains("on and on")) return;
            PressAfter(apart);
            Assert.Equal(["It"], Heard);
        }

        // Takes the last word but one: "on and on, every 0.4 s" gives 0.4 and "after 4 s" gives 4.
        // "never" and "at once" hold no number there and would throw, so their branches come
        // first.
        static float SecondsIn(string text) => float.Parse(text.Split(' ')[^2], CultureInfo.InvariantCulture);

        // The pointer swings by one and back with each press, so a rule that took such trembling
        // for aiming would fail the table. A step of the ring clicks nothing; it is noted as heard
        // when the ring stands on "It" afterwards.
        void PressAfter(float seconds)
        {
            Play(seconds);
            Hands.State.Pointer += shake = -shake;
            Hands.Tap(isStep ? Key.Down : isRing ? Key.Enter : Key.MouseLeft);
            if (isStep && Focus.Current?.Object.Name == "It") Heard.Add("It");
        }
    }

    SceneObject Shop(string name = "Buy")
    {
        var shop = Clicker(name);
        shop.Require<Button>().Costs = true;
        return shop;
    }

    [Fact]
    public void Clicks_in_a_row_buy_only_where_they_began()
    {
        Show(() => Shop());
        ClickAt(Middle);
        ClickAfter(Quick);
        Hear("Buy", "Buy");

        // The click on the cover belongs to the same run as the one 0.4 s later, so that run did
        // not begin on "Buy" and buys nothing there. Hear() without words expects that nothing
        // came since the last Hear.
        var thanks = Show(Cover);
        ClickAfter(Quick);
        thanks.Active = false;
        ClickAfter(Quick);
        Hear();
    }

    /// <summary>
    /// The button changes between clicks while the pointer stays where it is. Once it both costs
    /// and is only by choice, even two seconds of waiting do not help, as in the table's rows for
    /// gems at 1.2 s.
    /// </summary>
    [Fact]
    public void What_was_free_a_moment_ago_is_not_bought_by_the_next_click()
    {
        var gift = Show(() => Clicker("Gift"));
        ClickAt(Middle);
        gift.Require<Button>().Costs = true;
        ClickAfter(Quick);
        gift.Require<Button>().IsOnlyByChoice = true;
        ClickAfter(2);
        Hear("Gift");
    }

    /// <summary>
    /// The five muted clicks take 2 s. If they did not count as presses, the click on "Buy" would
    /// be the first after a rest and would be heard.
    /// </summary>
    [Fact]
    public void Whoever_presses_through_an_advertisement_has_not_rested()
    {
        PointAt(Middle);
        Show(() => Shop());
        var mute = Show(Cover);
        Input.MutedBy = mute.Require<UiRect>();
        for (int click = 0; click < 5; click++) ClickAfter(Quick);
        mute.Active = false;
        ClickAfter(Quick);
        Hear();
    }

    /// <summary>
    /// Ten muted presses last 4 s, longer than the 2.5 s after which the table lets a press 0.4 s
    /// apart buy for coins over a fight. The three that follow last 1.2 s, so a purchase here would
    /// mean that the muted ones had been counted as pressing in vain.
    /// </summary>
    [Theory]
    [InlineData(Key.MouseLeft)]
    [InlineData(Key.Enter)]
    public void Nor_has_he_pressed_in_vain_on_a_page_below_it_that_had_interrupted_him(Key key)
    {
        PointAt(Middle);
        var page = Show(() => Stretched("Page").With(new FocusScope()).Holding(Cover(), Shop()));
        page.Require<FocusScope>().Interrupt();
        Play(3);
        var mute = Show(Cover, order: 1);
        Input.MutedBy = mute.Require<UiRect>();
        Tap(times: 10);
        mute.Active = false;
        Tap(times: 3);
        Hear();

        void Tap(int times)
        {
            for (int tap = 0; tap < times; tap++)
            {
                Play(Quick);
                Hands.Tap(key);
            }
        }
    }

    /// <summary>
    /// The second click comes 0.5 s after the page but only 0.2 s after a click that was refused.
    /// The refused one still counts as a press, so the hands must rest again before "Buy" hears
    /// them.
    /// </summary>
    [Fact]
    public void A_click_that_came_too_soon_to_count_makes_the_next_no_more_meant()
    {
        PointAt(Middle);
        Play(Pause);
        Show(() => Stretched("Page").With(new FocusScope()).Holding(Cover(), Shop()));
        ClickAfter(0.3f);
        ClickAfter(0.2f);
        Hear();

        ClickAfter(Pause);
        Hear("Buy");
    }

    /// <summary>
    /// The page has stood for 1.2 s when the click comes, and nothing was pressed anew in that
    /// time. Rest is counted from the release, though, and that is only 0.2 s ago.
    /// </summary>
    [Fact]
    public void Hands_that_hold_a_button_do_not_rest()
    {
        PointAt(Middle);
        Hands.Hold(Key.MouseLeft);
        Play(Pause);
        Show(() => Page(Clicker("Take"))).Require<FocusScope>().Interrupt();
        Play(Pause);
        Hands.Release(Key.MouseLeft);
        ClickAfter(0.2f);
        Hear();
    }

    /// <summary>
    /// These buttons are of the strictest kind and would refuse a pointer that had not been led to
    /// them. NotEqual makes sure that the wheel brought another button there; otherwise the
    /// pointer's own move could explain the click.
    /// </summary>
    [Fact]
    public void The_wheel_leads_to_what_it_brings_under_the_pointer()
    {
        var list = Show(() => ListOf(20));
        foreach (var button in list.AllInChildren<Button>()) button.Costs = button.IsOnlyByChoice = true;
        PointAt(Middle);
        var before = Touches.ControlAt(Middle);
        Hands.State.Wheel = -2;
        Play(1);
        Assert.NotEqual(before, Touches.ControlAt(Middle));
        Hands.Tap(Key.MouseLeft);
        Assert.Single(Heard);
    }

    /// <summary>
    /// Nothing covers the screen here and the button stands 600 off the middle, so the waiting time
    /// cannot depend on a page that fills the screen. The pointer is there before the interruption,
    /// and so the tap right after it is refused.
    /// </summary>
    [Fact]
    public void A_small_page_that_interrupts_beside_the_middle_is_heard_too()
    {
        var page = Show(() => Stretched("Page").With(new FocusScope()).Holding(Clicker("Take").At(0, 600)));
        PointAt(page.Find("Take")!.UiRect.ScreenCentre);
        page.Require<FocusScope>().Interrupt();
        Hands.Tap(Key.MouseLeft);
        Hear();
        ClickAfter(Pause);
        Hear("Take");
    }

    /// <summary>
    /// The Cover is held first so that the buttons lie above it; a press beside them lands on it
    /// and not on what is below the page.
    /// </summary>
    static SceneObject Page(params SceneObject[] buttons) => Stretched("Page").With(new FocusScope()).Holding(Cover()).Holding(buttons);

    /// <summary>
    /// Leaves the pointer where it is, without the shake of PressAfter, so the caller must have
    /// placed it before.
    /// </summary>
    void ClickAfter(float seconds)
    {
        Play(seconds);
        Hands.Tap(Key.MouseLeft);
    }
}
