namespace Engine.Tests;

public class IntentTests : UiTest
{
    const float Quick = 0.4f, Pause = 1;
    static readonly Vector2 Middle = new(270, 480);

    SceneObject Shop(string name = "Buy")
    {
        var shop = Clicker(name);
        shop.Require<Button>().Costs = true;
        return shop;
    }

    [Fact]
    public void Clicks_in_a_row_buy_only_where_they_began()
    {
        Show(() => Clicker("Open"));
        ClickAt(Middle);
        Show(() => Shop());
        for (int click = 0; click < 4; click++) ClickAfter(Quick);
        Hear("Open");

        ClickAfter(Pause);
        for (int click = 0; click < 2; click++) ClickAfter(Quick);
        Hear("Buy", "Buy", "Buy");

        var thanks = Show(Cover);
        ClickAfter(Quick);
        thanks.Active = false;
        ClickAfter(Quick);
        Hear();
    }

    [Fact]
    public void What_the_pointer_is_taken_to_can_be_bought_at_once_but_not_what_was_free_a_moment_ago()
    {
        var gift = Show(() => Clicker("Gift").At(0, 400));
        ClickAt(gift.UiRect.ScreenCentre);
        gift.Require<Button>().Costs = true;
        ClickAfter(Quick);
        Hear("Gift");

        Show(() => Shop());
        ClickAt(Middle);
        Hear("Buy");
    }

    [Fact]
    public void Keys_in_a_row_buy_nothing_that_the_ring_has_only_just_come_to_by_itself()
    {
        SceneObject Page(params SceneObject[] buttons) => Stretched("Page").With(new FocusScope()).Holding(Cover()).Holding(buttons);
        Show(() => Page(Clicker("Open")));
        Hands.Tap(Key.Enter);
        Show(() => Page(Shop("One"), Shop("Ten").At(0, -200)));
        for (int tap = 0; tap < 4; tap++) EnterAfter(Quick);
        Hear("Open");

        Hands.Tap(Key.Down);
        for (int tap = 0; tap < 2; tap++) EnterAfter(Quick);
        Hands.Tap(Key.Up);
        EnterAfter(0);
        Hear("Ten", "Ten", "One");

        void EnterAfter(float seconds)
        {
            Play(seconds);
            Hands.Tap(Key.Enter);
        }
    }

    [Fact]
    public void A_double_click_presses_nothing_that_the_first_click_has_brought_under_the_pointer()
    {
        var page = Show(() => Stretched("Page").With(new FocusScope()).Holding(Clicker("Open"), Clicker("Choose").Inactive()));
        page.Find("Open")!.Require<Button>().Clicked.Add(() => page.Find("Choose")!.Active = true);
        ClickAt(Middle);
        ClickAfter(0.1f);
        Hear("Open");

        ClickAfter(Quick);
        Hear("Choose");
    }

    [Theory]
    [InlineData(0.2f, 1.5f, 2.5f)]
    [InlineData(0.4f, 1.5f, 2.5f)]
    [InlineData(0.6f, 0.6f, 0.6f)]
    public void A_page_that_interrupts_hears_rested_hands_and_restless_ones_later_and_last_for_what_costs(float apart, float free, float dear)
    {
        PointAt(Middle);
        var page = Show(() => Stretched("Page").With(new FocusScope()).Holding(Cover(), Shop()));
        Assert.InRange(SecondsUntilHeard(costs: true), dear, dear + 2 * apart);
        Assert.InRange(SecondsUntilHeard(costs: false), free, free + 2 * apart);

        float SecondsUntilHeard(bool costs)
        {
            page.Find("Buy")!.Require<Button>().Costs = costs;
            page.Require<FocusScope>().Interrupt();
            Heard.Clear();
            float began = Clock.RealNow;
            for (int click = 0; click < 20 && Heard.Count == 0; click++) ClickAfter(apart);
            return Clock.RealNow - began;
        }
    }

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

    void ClickAfter(float seconds)
    {
        Play(seconds);
        Hands.Tap(Key.MouseLeft);
    }
}
