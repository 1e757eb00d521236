/*
 * Checks the currency tab of the shop and the small coin and gem popups that sell the same things.
 * The constructor runs after that of the base class, so the shop is already open when the tab is
 * chosen. Tests compare the wallet with amounts read from the screen or the configuration, and
 * move the wall clock to pass waits and days. Packs and views are shared state: what is taken in
 * one place has to be used up in the other.
 */
namespace Screens.Tests;

public class ShopCurrencyTests : ShopTest
{
    public ShopCurrencyTests() => PressAndWait("shop.tab.currencies");

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_coin_pack_gives_what_it_shows_with_the_payment(bool inSmallShop)
    {
        Wallet.SetGems(50);
        if (inSmallShop) OpenSmallShop("coin/plus");
        // The amount is read before paying, since it is the promise to be kept. CountTexts counts
        // from zero, so index 1 belongs to the button "Coins2".
        string shown = Objects.First<CoinShelf>()!.CountTexts[1].Text;
        long expected = Wallet.CoinsAmount + int.Parse(shown);
        PressAndWait("Coins2");
        Assert.Equal((50, $"{shown} coins for 50 gems"), (Wallet.GemsAmount, Objects.First<ConfirmPopup>()!.Description.Text));
        PressAndWait("yes");
        Assert.Equal(inSmallShop ? PopupType.CoinsPopup : PopupType.ShopPopup, Top);

        KillAndStartAgain();
        Assert.Equal((0, expected), (Wallet.GemsAmount, Wallet.CoinsAmount));
    }

    [Fact]
    public void A_dearer_pack_pressed_while_the_question_loads_is_not_the_one_sold()
    {
        Wallet.SetGems(60);
        long coins = Wallet.CoinsAmount;
        // Both handlers run in the same frame, before the question can cover the shop. The first
        // pack costs 20 gems and the second 50, so 60 would pay for either, and 40 left shows
        // which was sold. The handler counts packs from one, CoinsOf from zero.
        Shop.OnButtonCoinsPackPressed(1);
        Shop.OnButtonCoinsPackPressed(2);
        Play(0.6f);
        PressAndWait("yes");
        Assert.Equal((40, coins + CoinShelf.CoinsOf(0)), (Wallet.GemsAmount, Wallet.CoinsAmount));
    }

    [Fact]
    public void The_shop_is_dim_only_while_it_says_that_gems_are_short()
    {
        PressAndWait("Coins5");
        Assert.Equal((PopupType.NotEnoughGemsPopup, true), (Top, Shop.Shade.Active));
        GoBack();
        Assert.Equal((PopupType.ShopPopup, false), (Top, Shop.Shade.Active));
    }

    [Fact]
    public void Escape_on_a_notice_leaves_the_list_where_the_player_clicked()
    {
        Screen.Resize(540, 960);
        Play(0.5f);
        var list = Shop.Tabs.Pages[(int)ShopTab.Currencies].InChildren<ScrollView>()!;
        // The list is moved away from where the focus would take it, so a focus restored by
        // closing the notice would show as a changed position.
        list.VerticalPosition = 0;
        PressAndWait("Coins5");
        GoBack();
        Play(1);
        Assert.Equal((PopupType.ShopPopup, 0), (Top, list.VerticalPosition));
    }

    [Fact]
    public void Too_few_coins_lead_to_the_coins_and_too_few_gems_there_to_the_gems_and_back()
    {
        Till.TryPay(Price.Coins(1_000_000));
        Play(0.6f);
        FollowNotice();
        PressAndWait("Coins5");
        FollowNotice();
        // Each notice opened its popup above the one before, so going back has to uncover them in
        // reverse order, down to the shop.
        foreach (var popup in new[] { PopupType.GemsPopup, PopupType.CoinsPopup, PopupType.ShopPopup })
        {
            Assert.Equal(popup, Top);
            GoBack();
        }
    }

    [Fact]
    public void A_gem_pack_is_doubled_once_and_taken_once_a_day_in_both_shops_together()
    {
        var inShop = Shop.GemPacks.Offers[2];
        GUIManager.ShowPopupOnce(PopupType.GemsPopup);
        Play(0.6f);
        PressAndWait("Gems3");
        GoBack();
        // The pack was taken in the small popup and gave 4 × 2 = 8 gems. The shop's own button
        // must now give nothing and show the plain 4, which is what the next day adds: 8 + 4 = 12.
        Shop.OnButtonGemPackPressed(inShop.OfferID);
        Assert.Equal((8, "4", false), (Wallet.GemsAmount, inShop.CountText!.Text, inShop.Button.Button.Interactable));

        WallClock.Advance(TimeSpan.FromDays(1));
        Step();
        Press("Gems3");
        Assert.Equal(12, Wallet.GemsAmount);
    }

    [Fact]
    public void The_tab_says_free_while_a_gift_waits_and_has_a_dot_for_what_only_robot_tv_gives()
    {
        var mark = Shop.Tabs.IndicatorOf((int)ShopTab.Currencies);
        // The list is checked before each press, so "Free" has to last until the final gem pack is
        // taken; only then does the dot replace it.
        foreach (var gift in Shop.GemPacks.Offers)
        {
            Assert.Equal(("Free", false), (mark.Text.Text, mark.Dot!.Active));
            Press(gift.Button.Button);
            Play(0.6f);
        }
        Assert.Equal((true, false), (mark.Dot!.Active, Shop.Tabs.Looks[(int)ShopTab.Currencies].Require<Button>().Gives));
    }

    [Theory]
    [InlineData(Advertisements.On, false, 3, 30)]
    [InlineData(Advertisements.On, true, 3, 35)]
    [InlineData(Advertisements.OffForAWhile, false, 1, 180)]
    [InlineData(Advertisements.OffForGood, true, 1, 1440)]
    public void The_views_give_way_to_a_wait_and_come_back(Advertisements advertisements, bool inSmallShop, int views, int minutes)
    {
        Switch(advertisements);
        if (inSmallShop) OpenSmallShop("coin/plus");
        var ad = inSmallShop ? Objects.First<CoinsPopup>()!.Ad : Shop.CoinsAd;
        // The expected sum is fixed before the first view, from the amount on the button: three
        // views give three times that number.
        long expected = Wallet.CoinsAmount + views * int.Parse(ad.CountText.Text);
        for (int view = 0; view < views; view++)
        {
            Watch("WatchCoins");
            // The counter at the top has to have caught up with the wallet before the two are
            // compared, so this waits for the coins to arrive there.
            Play(3);
        }
        Assert.Equal((expected, expected), (Wallet.CoinsAmount, WalletView.TopCounter(Currency.Coins)!.Value));

        WallClock.Advance(TimeSpan.FromMinutes(minutes - 1));
        Step();
        Assert.False(ad.Button.Button.Interactable);
        WallClock.Advance(TimeSpan.FromMinutes(1));
        Step();
        Assert.Equal(($"{views}/{views}", true), (ad.Button.Caption.Text, ad.Button.Button.Interactable));
    }

    [Fact]
    public void A_failed_advertisement_costs_no_view_and_a_watched_one_pays_before_its_flight()
    {
        App.NetworkReachable = false;
        PressAndWait("WatchGems");
        GoBack();
        App.NetworkReachable = true;
        Watch("WatchGems");
        int gift = ShopPopup.GemsForAds.Prize.Amount;
        // The wallet already holds the gift while the counter still shows 0, and "2/3" means that
        // one view is used, not two. Closing the shop in this state must neither lose the gift nor
        // pay it again.
        Assert.Equal((gift, 0, "2/3"), (Wallet.GemsAmount, Shop.Wallet.Gems!.Value, Shop.GemsAd.Button.Caption.Text));
        GoBack();
        Play(3);
        Assert.Equal(gift, Wallet.GemsAmount);
    }

    [Fact]
    public void Pressing_all_that_is_free_for_a_day_is_bounded_and_a_clock_set_back_adds_nothing()
    {
        // A round is half an hour, so a wait of three hours ends exactly at every sixth round.
        // Rounds 0 to 42 give eight gifts, and the presses after the loop, at 24 hours, give the
        // ninth.
        const int Rounds = 48;
        int packs = Manager<BalanceManager>().Config.GemPacks.Sum(pack => pack.Gems);
        Switch(Advertisements.OffForAWhile);

        // With the end of the day, the missions that ask for advertisements would pay too.
        Manager<MissionManager>().CompletionConfig = null;
        long coins = Wallet.CoinsAmount;
        for (int round = 0; round < Rounds; round++)
        {
            PressEverything();
            WallClock.Advance(TimeSpan.FromDays(1) / Rounds);
        }
        PressEverything();
        var day = (Gems: Wallet.GemsAmount, Coins: Wallet.CoinsAmount);
        TestContext.Current.TestOutputHelper!.WriteLine($"A day of the bank: {day.Gems} gems, {day.Coins - coins} coins.");

        // The packs come doubled, and plain after midnight; the gifts come every three hours, at both ends of the day too.
        Assert.Equal((3 * packs + 9 * ShopPopup.GemsForAds.Prize.Amount, coins + 9 * ShopPopup.CoinsForAds.Prize.Amount), day);
        // Two days back lies before all that was taken, so waits and daily limits that merely
        // compared dates for a difference would open again here.
        WallClock.AdjustTime(WallClock.GetUtcNow().AddDays(-2));
        PressEverything();
        Assert.Equal(day, (Wallet.GemsAmount, Wallet.CoinsAmount));

        // Handlers are called whether or not their buttons can be pressed, and twice in a row, so
        // the limits have to hold in the code behind them. No frame is played after the last call,
        // so payment has to happen within it.
        static void PressEverything()
        {
            Step(2);
            for (int press = 0; press < 2; press++)
            {
                Shop.OnWatchAdCoinsButtonClicked();
                Shop.OnWatchAdGemsButtonClicked();
                foreach (var pack in Shop.GemPacks.Offers) pack.Button.Button.Clicked.Raise();
            }
        }
    }

    /// <summary>
    /// The plus buttons are in the lobby, so the shop has to be closed first.
    /// </summary>
    void OpenSmallShop(string plus)
    {
        GoBack();
        PressAndWait(plus);
    }
}
