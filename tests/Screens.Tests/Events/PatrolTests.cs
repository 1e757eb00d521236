/*
 * Checks what a patrol pays and costs, and when its lobby button calls for attention. Do presses a
 * button and waits, CloseReward insists on a gift popup and closes it, and the balances are read
 * live, so tests copy them before they act. WallClock supplies the hours of patrol, Play the time
 * for the screens.
 */
namespace Screens.Tests;

public class PatrolTests : GameTest
{
    public PatrolTests() => Play(1.5f);

    static bool IsMarked => LobbyMark("lobby.patrol").Object.Active;
    static long Coins => Till.Balance(Currency.Coins);
    static long Energy => Till.Balance(Currency.Energy);

    [Fact]
    public void A_full_patrol_offers_no_quick_one_and_gives_what_it_shows()
    {
        Do("lobby.patrol");
        WallClock.Advance(TimeSpan.FromHours(9));
        Play(0.5f);
        var popup = Objects.First<AutoModePopup>()!;
        var shown = popup.AllInChildren<PrizeTile>().Select(tile => tile.Prize).ToList();
        long coins = Coins;
        Assert.Equal((true, false), (IsMarked, popup.EnergyRootButton.Active));

        Press("price.take");
        // A second collection past the button; the coins must still grow by just the amount shown.
        popup.CollectReward();
        CloseReward();
        Assert.Equal(coins + shown.OfType<Prize.Coins>().Single().Amount, Coins);
        Assert.Equal(48, shown.OfType<Prize.Cards>().Sum(cards => cards.Amount));
        Assert.Equal((false, false), (IsMarked, popup.CollectButton.Active));
    }

    [Fact]
    public void A_quick_patrol_costs_its_energy_once_and_nothing_when_that_is_short()
    {
        Do("lobby.patrol");
        var (coins, energy) = (Coins, Energy);
        Press("patrol.quick");
        // Comes before any time has passed since the press, and must cost no second 5 energy.
        Objects.First<AutoModePopup>()!.CollectRewardFor2Hours();
        CloseReward();
        coins += 12 * Manager<OffersManager>().GetAutoModeGoldCount();
        Assert.Equal((coins, energy - 5), (Coins, Energy));

        // Leaves 4 energy, one less than a quick patrol costs.
        Till.TryPay(Price.Energy((int)Energy - 4));
        Do("patrol.quick");
        Assert.Equal((coins, 4, true), (Coins, Energy, GUIManager.IsPopupOpen(PopupType.EnergyPopup)));
    }

    [Fact]
    public void Clicks_at_one_spot_send_out_one_quick_patrol_after_the_other()
    {
        Do("lobby.patrol");
        long energy = Energy;
        Press("patrol.quick");
        for (int click = 0; click < 4; click++)
        {
            Play(0.75f);
            Hands.Tap(Key.MouseLeft);
        }
        // Five clicks send out three patrols at 5 energy, since the gift popup of a patrol takes
        // up a click before the next can start.
        Assert.Equal(energy - 15, Energy);
    }

    [Fact]
    public void Its_button_lights_up_once_an_hours_pay_waits()
    {
        // The minutes add up to 10, 50 and 60, so the button lights at the full hour, while the
        // mark is there from the first step.
        foreach (var (minutes, isLit) in new[] { (10, false), (40, false), (10, true) })
        {
            WallClock.Advance(TimeSpan.FromMinutes(minutes));
            Manager<AutoModeManager>().AddPendingRewardsUpTo(Clock.Utc);
            Play(0.5f);
            Assert.Equal((true, isLit), (IsMarked, LobbyMark("lobby.patrol").InParents<Button>()!.Gives));
        }
    }

    void Do(string button)
    {
        Press(button);
        Play(0.7f);
    }

    void CloseReward()
    {
        Play(0.5f);
        Assert.True(GUIManager.IsPopupOpen(PopupType.GiftPopup));
        Hands.Tap(Key.Escape);
        Play(0.5f);
    }
}
