/*
 * Plays the lottery popup as a player would and compares gems, won slots and screens at chosen
 * moments of the spin. OpenWithOnly closes all but a few slots, so that the outcome of a random
 * draw is known in advance, and opens the popup; the tests then press buttons and let the game run
 * with Play. Play carries the spin along, while WallClock moves the date on which the reset of the
 * slots depends. The sums rest on a first draw for 10 gems and a second for 15.
 */
namespace Screens.Tests;

public class LotteryTests : GameTest
{
    /// <summary>
    /// An upper bound in seconds: tests that need the spin to be over wait this long after pressing
    /// Draw.
    /// </summary>
    const float LongestSpin = 6.5f;

    public LotteryTests()
    {
        Play(1.5f);
        Controller<CurrenciesModelController>().AddGems(1000);
    }

    /// <summary>
    /// Looked up anew on each read, so it still finds the manager after a test has restarted the
    /// game.
    /// </summary>
    static LotteryManager Lottery => Manager<LotteryManager>();
    static LotteryPopup Popup => Objects.First<LotteryPopup>()!;
    static int Won => Lottery.GetSlots().Count(pair => pair.IsCollected);

    [Fact]
    public void Draws_follow_the_weights_and_skip_what_is_won()
    {
        int[] weights = [10, 500, 30, 60];
        var slots = weights.Select(weight => (new LotterySlotData(default, weight, 1, ""), weight == 500)).ToList();
        // The open weights 10, 30 and 60 add up to 100, so 10,000 draws divided by 100 give a
        // percentage that compares directly with the weight. Weight 60 must land between 57 and
        // 63, which chance alone practically cannot miss.
        var draws = Enumerable.Range(0, 10_000).Select(_ => LotteryManager.RollResult(slots)).ToLookup(index => index);
        Assert.Empty(draws[1]);
        Assert.All([0, 2, 3], index => Assert.InRange(draws[index].Count() / 100f, weights[index] - 3, weights[index] + 3));
    }

    [Fact]
    public void A_press_during_the_spin_costs_nothing_and_the_next_draw_costs_more()
    {
        OpenWithOnly(0, 4);
        long gems = Till.Balance(Currency.Gems), coins = Till.Balance(Currency.Coins);
        Press("Draw");
        Play(0.5f);
        // This press falls into the running spin. Had it counted, more than 10 gems would be gone
        // below, or more than 9 slots won.
        Press("Draw");
        Play(LongestSpin);
        Assert.Equal((gems - 10, 9), (Till.Balance(Currency.Gems), Won));
        Press("Draw");
        Play(1);
        // 10 for the first draw and 15 for the second make 25. No slot is left, so the button goes
        // and no text may announce a higher price.
        Assert.Equal((gems - 25, false), (Till.Balance(Currency.Gems), Popup.DrawButton.Object.Active));
        Assert.DoesNotContain(Objects.All<TranslatedText>(), text => text.Term == "lottery.pricier");
        // Slots 0 and 4 together pay 14 coin units, so the sum holds whichever is drawn first.
        Assert.Equal(coins + 14 * Manager<CoinUnitManager>().GetCurrentCoinUnit(), Till.Balance(Currency.Coins));
    }

    [Theory]
    [InlineData(Key.MouseLeft)]
    [InlineData(Key.Enter)]
    public void An_impatient_press_does_not_pay_a_price_that_has_only_just_come(Key key)
    {
        OpenWithOnly(0, 4, 5);
        long gems = Till.Balance(Currency.Gems);
        if (key == Key.Enter)
        {
            // Walks the focus with Down, Down, Right, repeated for at most nine taps, and stops as
            // soon as the draw button has it.
            for (int step = 0; step < 9 && Focus.Current != Popup.DrawButton.Button; step++) Hands.Tap(step % 3 == 2 ? Key.Right : Key.Down);
            Play(0.5f);
        }
        else PointAt(Popup.DrawButton.Button.TouchPoint);
        Hands.Tap(key);
        Assert.Equal(gems - 10, Till.Balance(Currency.Gems));
        PlayUntil(() => Popup.DrawButton.Caption.Text != "10", mostSeconds: 20);
        // The last hurried tap comes 1.6 s after the new price appeared and still pays nothing.
        // The one that pays 15 comes after a pause of 0.6 s.
        for (int hurried = 0; hurried < 4; hurried++)
        {
            Play(0.4f);
            Hands.Tap(key);
        }
        Assert.Equal(gems - 10, Till.Balance(Currency.Gems));
        Play(0.6f);
        Hands.Tap(key);
        Assert.Equal(gems - 25, Till.Balance(Currency.Gems));
    }

    [Fact]
    public void A_first_round_that_was_only_looked_at_ends_when_it_said()
    {
        GUIManager.ShowPopupOnce(PopupType.LotteryPopup);
        Play(1);
        var begun = Lottery.LastReset;
        RestartGame(() => WallClock.Advance(TimeSpan.FromDays(1)));
        // A day has passed over the restart, so a round that began anew at the second start would
        // miss this by far more than a second.
        Assert.Equal(begun, Lottery.LastReset, TimeSpan.FromSeconds(1));
    }

    [Theory]
    [InlineData("stay")]
    [InlineData("close")]
    [InlineData("quit")]
    [InlineData("look elsewhere")]
    [InlineData("read the chances")]
    public void Spectre_comes_with_all_his_cards_whatever_the_player_does_meanwhile(string story)
    {
        OpenWithOnly(9);
        Press("Draw");
        if (story == "close") Hands.Tap(Key.Escape);
        if (story == "quit") RestartGame();
        if (story == "read the chances") Press("Chances");
        if (story == "look elsewhere")
        {
            App.SetFocus(false);
            App.SetFocus(true);
        }
        Play(5);
        var garage = Manager<VehicleManager>();
        int cards = Lottery.GetSlots()[9].Slot.Amount;
        Assert.Equal((true, cards), (garage.IsRobotUnlocked(RobotNameType.Spectre), garage.GetRobotCardsAmount(RobotNameType.Spectre)));

        // Looking elsewhere saves the game.
        bool isShown = story is "stay" or "look elsewhere" or "read the chances";
        // Closing the popup or quitting forgoes the show but not the prize, which was checked
        // above for all five stories.
        Assert.Equal(isShown, Application.CurrentGameState == GameState.Chest);
        Assert.False(GUIPopupManager.Instance!.HasAnyPopup);
        if (!isShown) return;
        Play(2);
        Assert.True(Objects.First<RobotWonStage>()!.Comparison.Object.Active);
        Assert.Single(Objects.All<Label>(), label => label.Text == $"+{cards}" && label.Transform.LocalScale.X > 0.9f);
    }

    [Fact]
    public void A_new_week_waits_for_the_spin_and_brings_all_back_but_the_robot()
    {
        OpenWithOnly(0, 4);
        Press("Draw");
        WallClock.Advance(TimeSpan.FromDays(30));
        Play(0.5f);
        // The date has passed the reset, yet the 8 closed slots and the one just drawn still count
        // as won until the spin is over.
        Assert.Equal(9, Won);
        Play(LongestSpin);
        Assert.Equal((1, 10, 9), (Won, Lottery.GetCurrentDrawPrice(), Popup.LotterySlots.Count(slot => slot.CanSelect())));
    }

    [Fact]
    public void The_chances_are_those_of_the_open_slots()
    {
        OpenWithOnly(1, 9);
        Press("Chances");
        Play(0.5f);
        var lines = Objects.First<LotteryInfoPopup>()!.AllInChildren<LotterySlotEntry>().Select(line => line.ChanceText.Text).ToList();
        // The two open weights stand at 12 to 1: 12/13 is 92.31% and 1/13 is 7.69%. A won slot
        // shows a dash.
        Assert.Equal(("—", "92.31%", "7.69%"), (lines[0], lines[1], lines[^1]));
    }

    [Fact]
    public void Won_equipment_is_presented_and_Escape_ends_only_the_show()
    {
        OpenWithOnly(7);
        Press("Draw");
        Play(1.2f);
        Assert.Single(Popup.EquipSplash.ContentRoot.Children, cell => cell.ActiveInScene);
        Hands.Tap(Key.Escape);
        Play(0.5f);
        // Popup is looked up again here, so this line also fails if Escape has closed the lottery
        // itself.
        Assert.False(Popup.EquipSplash.ContentRoot.ActiveInScene);
    }

    [Fact]
    public void Too_few_gems_draw_nothing()
    {
        // Leaves exactly 9 gems, one short of the first price.
        Till.TryPay(Price.Gems((int)Till.Balance(Currency.Gems) - 9));
        OpenWithOnly(0, 4);
        Press("Draw");
        Play(0.5f);
        Assert.Equal((9, 8), (Till.Balance(Currency.Gems), Won));
        Assert.True(GUIManager.IsPopupOpen(PopupType.GemsPopup));
    }

    /// <summary>
    /// Slots are collected directly, without a draw, so the price stays at 10. This happens before
    /// the popup opens, which therefore starts with them won. The lobby must be on screen.
    /// </summary>
    static void OpenWithOnly(params int[] open)
    {
        foreach (int slot in Enumerable.Range(0, 10).Except(open)) Lottery.CollectSlot(slot);
        Objects.First<LobbyScreen>()!.OnLotteryButtonPressed();
        Play(0.6f);
    }
}
