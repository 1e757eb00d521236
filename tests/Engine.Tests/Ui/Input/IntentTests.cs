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
    [InlineData(0.25f, false)]
    [InlineData(0.6f, true)]
    public void A_page_that_interrupts_hears_rested_hands_and_at_last_also_restless_ones_but_for_what_costs(float apart, bool buys)
    {
        PointAt(Middle);
        var page = Show(() => Stretched("Page").With(new FocusScope()).Holding(Cover(), Shop()));
        page.Require<FocusScope>().Interrupt();
        for (float waited = 0; waited < 1; waited += apart) ClickAfter(apart);
        Assert.Equal(buys, Heard.Contains("Buy"));
        Heard.Clear();

        page.Find("Buy")!.Require<Button>().Costs = false;
        for (float waited = 0; waited < 1; waited += apart) ClickAfter(apart);
        Assert.Contains("Buy", Heard);
    }

    void ClickAfter(float seconds)
    {
        Play(seconds);
        Hands.Tap(Key.MouseLeft);
    }
}
