/*
 * Exercises the popup that pays for watched advertisements: a ladder of steps claimed in order,
 * and a shared count of views that earns gold keys. The constructor opens the popup, and most
 * tests set the stored progress through MegaChestModelController instead of watching everything.
 * Time is moved by WallClock for the six-hour period and by Play or Step for frames. Restarts and
 * kills show whether a payment and its progress were stored together.
 */
namespace Screens.Tests;

public class MegaChestTests : GameTest
{
    public MegaChestTests()
    {
        Play(1.5f);
        GUIManager.ShowPopupOnce(PopupType.ChestForAdsPopup);
        Play(0.6f);
    }

    static ChestForAdsPopup Popup => Objects.First<ChestForAdsPopup>()!;
    static MegaChestModelController Progress => Controller<MegaChestModelController>();
    static long Coins => Till.Balance(Currency.Coins);

    static int AmountOf(int step) => Manager<OffersManager>().GetAdsButtonOfferElementStruct()[step].RewardCount;

    [Fact]
    public void Each_step_pays_once_and_in_order_and_the_ladder_returns_after_six_hours()
    {
        var (coins, gems) = (Coins, Till.Balance(Currency.Gems));
        Press(Popup.Steps[1].InactiveRoot.Require<Button>());
        // The second step is tried before the first is taken, by its inactive button and by a
        // direct call. Only the message may result; a payment here would upset the balances
        // compared after the loop.
        Popup.Steps[1].GetReward();
        Assert.True(Popup.InfoMessage!.Active);

        foreach (var step in Popup.Steps)
        {
            Press(step.Button.Button);
            // The extra press and the extra GetReward after the step is taken both try to be paid
            // twice.
            step.OnButtonPressed();
            PlayUntil(() => step.State == ClaimState.Taken);
            step.GetReward();
            Play(0.6f);
            // Not every step has to bring up a gift, so the claim is pressed only if the popup is
            // there.
            if (GUIManager.IsPopupOpen(PopupType.GiftPopup)) Press("Claim");
            Play(0.5f);
        }
        Assert.Equal((coins + AmountOf(0), gems + AmountOf(1)), (Coins, Till.Balance(Currency.Gems)));
        Assert.Equal((1, 1), (ChestKeys.Of(ChestType.Bronze), ChestKeys.Of(ChestType.Silver)));
        Assert.Equal((true, "4/40"), (Popup.TimerRoot.Active, Popup.ChestProgressBarText.Text));

        WallClock.Advance(TimeSpan.FromHours(6));
        Step(2);
        // When the period ends, both the steps and the count of views start over, and the timer
        // shows a full six hours again.
        Assert.Equal((true, "0/40", ClaimState.Ready), (Popup.ButtonsRoot.Active, Popup.ChestProgressBarText.Text, Popup.Steps[0].State));
        Assert.Equal("06:00:00", Popup.Timers[0].Label.Text);
    }

    [Theory]
    [InlineData(20, 1)]
    [InlineData(21, 2)]
    public void The_last_advertisement_anywhere_brings_the_keys_once_and_leaves_the_ladder(int storedLevel, int keys)
    {
        TrophyManager.LevelNumberOfPathToFame = storedLevel;
        Progress.SetRewardReceivedCount(2);
        Progress.SetWatchedAdsCount(MegaChestConfig.AdsForTheChest - 1);
        // One view is still missing, so this call must give nothing. The view that completes the
        // count is then reported directly to AdsManager, not through the popup.
        Popup.OnOpenChestButton();
        Manager<AdsManager>().TriggerAdViewed(AdType.Interstitial);
        Step();

        Press("OpenChest");
        Popup.OnOpenChestButton();
        Step(15);
        KillAndStartAgain();
        // The kill comes only 15 frames after the claim, so the keys and the emptied count must be
        // stored by then. Step 1 still counts as received, which shows that only the count was
        // reset.
        Assert.Equal((keys, 0, true), (ChestKeys.Of(ChestType.Gold), Progress.WatchedAdsCount, Progress.IsRewardReceived(1)));
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void Keys_that_nobody_took_come_by_themselves_as_the_hours_end_or_TV_is_switched_off(bool isSwitchedOff, bool startsAgain)
    {
        Progress.SetWatchedAdsCount(MegaChestConfig.AdsForTheChest);
        Play(2);
        Assert.Equal(0, ChestKeys.Of(ChestType.Gold));

        if (isSwitchedOff) AdErrand.Ads.SetNoAds();
        // Switching advertisements off must be enough by itself, so no time passes in that case.
        var away = isSwitchedOff ? TimeSpan.Zero : TimeSpan.FromHours(6);
        if (startsAgain) RestartGame(() => WallClock.Advance(away));
        else WallClock.Advance(away);
        Play(2);
        // Without a restart the popup is still open and is hidden before the gift is looked for.
        if (!startsAgain) Popup.Hide();
        Play(2);
        Assert.NotNull(Objects.First<GiftPopup>());
        // The gift is never claimed. The key must nevertheless survive the kill, and the empty
        // count keeps it from being given a second time.
        KillAndStartAgain();
        Play(3);
        Assert.Equal((1, 0), (ChestKeys.Of(ChestType.Gold), Progress.WatchedAdsCount));
    }

    [Fact]
    public void A_watched_step_pays_although_the_popup_is_gone()
    {
        long paid = Coins + AmountOf(0);
        Press("Watch");
        Play(0.5f);
        // The popup is destroyed half a second after the press, so the payment cannot rely on its
        // objects.
        Objects.Destroy(Popup.Object);
        PlayUntil(() => Progress.IsRewardReceived(0));
        Assert.Equal(paid, Coins);
    }

    [Fact]
    public void An_advertisement_that_was_begun_in_time_pays_its_step_and_leaves_the_new_ladder_alone()
    {
        Progress.SetRewardReceivedCount(1);
        long gems = Till.Balance(Currency.Gems);
        // AmountOf asks OffersManager at the moment of the call, so the sum is kept before the
        // clock passes the end of this ladder.
        int due = AmountOf(1);
        Step();
        Popup.Steps[1].OnButtonPressed();
        Play(0.5f);
        WallClock.Advance(TimeSpan.FromHours(6));
        PlayUntil(() => !AdErrand.IsRunning);
        // The old step is paid in gems, while the first step of the renewed ladder must not be
        // marked as received.
        Assert.Equal((gems + due, false), (Till.Balance(Currency.Gems), Progress.IsRewardReceived(0)));
    }

    [Fact]
    public void Without_a_network_the_step_stays()
    {
        App.NetworkReachable = false;
        Press("Watch");
        Play(8);
        Assert.Equal((ClaimState.Ready, true), (Popup.Steps[0].State, GUIManager.IsPopupOpen(PopupType.ErrorNetworkPopup)));
    }
}
