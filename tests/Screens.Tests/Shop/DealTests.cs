/*
 * Buys the shop's special deals and checks the wallet, the silver keys and the popup on top after
 * each step. The bundles open up with lands won, so tests book victories and then have the shop
 * rebuild that section. Pigs and no-ads offers depend on time, which WallClock moves; a short Play
 * afterwards lets the page catch up. OpenNoAds returns the offers of a newly opened popup, so a
 * reference from an earlier opening should not be kept.
 */
namespace Screens.Tests;

/// <summary>The biomes' bundles, the piggy banks and the no-ads offers.</summary>
public sealed class DealTests : ShopTest
{
    static int SilverKeys => ChestKeys.Of(ChestType.Silver);

    [Fact]
    public void A_biome_is_paid_and_given_once_and_the_last_one_takes_its_section_along()
    {
        var lands = Manager<LandsManager>();
        // Ten lands are enough for two bundles, as the arrows show: one step to the right reaches
        // the end.
        foreach (var land in lands.All.Take(10)) lands.BookVictory(land.LocationId, isMadness: false);
        Wallet.AddGems(1000);
        long gems = Wallet.GemsAmount, coins = Wallet.CoinsAmount;
        Shop.ForceUpdateBiomesUI();
        PressAndWait("shop.tab.offers");
        var root = Objects.First<BiomeRoot>()!;
        Assert.Equal((false, true), (root.LeftArrowButton.Interactable, root.RightArrowButton.Interactable));
        root.RightArrowButton.Clicked.Raise();
        Assert.Equal((true, false), (root.LeftArrowButton.Interactable, root.RightArrowButton.Interactable));

        // Copied to a list first, because the purchase destroys the offers while the loop runs.
        foreach (var offer in Objects.All<BiomeUIElementOffer>().ToList())
        {
            // Two presses in a row must be paid once, which the gem balance at the end confirms.
            offer.OnCollectButtonPressed();
            offer.OnCollectButtonPressed();
            Play(0.6f);
            Assert.Equal(PopupType.GiftPopup, Top);
            GoBack();
            Assert.Equal((true, false), (offer.IsDestroyed, Shop.BlockImage.Active));
        }
        Assert.Null(Objects.First<BiomeRoot>());

        KillAndStartAgain();
        var bought = Manager<BiomesManager>().Config.Biomes.Take(2).ToList();
        int won = bought.SelectMany(Prizes.Of).OfType<Prize.Coins>().Sum(prize => prize.Amount);
        // Read after the kill, so the payment, the coins won and the key must have been saved, not
        // just shown.
        Assert.Equal((gems - bought.Sum(biome => biome.BiomePrice), coins + won, 1), (Wallet.GemsAmount, Wallet.CoinsAmount, SilverKeys));
        Assert.Empty(Manager<BiomesManager>().GetAvailableBiomesForProgress(10));
    }

    [Fact]
    public void Down_stops_at_the_last_tab_and_lands_on_no_price()
    {
        var lands = Manager<LandsManager>();
        foreach (var land in lands.All.Take(10)) lands.BookVictory(land.LocationId, isMadness: false);
        Shop.ForceUpdateBiomesUI();
        Screen.Resize(1600, 900);
        PressAndWait("shop.tab.offers");
        Hands.Tap(Key.Down);
        // Starts from the first tab. After the presses of Down the focus must rest on the last tab
        // itself, not on a price in the page beside it.
        Focus.PassTo(Shop.Tabs.Looks[0].Require<Button>());
        for (int step = 0; step < 7; step++)
        {
            Hands.Tap(Key.Down);
            Play(0.3f);
        }
        Assert.Equal(Shop.Tabs.Looks[^1].Object, Focus.Current?.Object);
    }

    [Fact]
    public void A_land_bundle_is_worth_what_it_says_by_the_shops_own_prices_whenever_it_is_sold()
    {
        var (lands, prices) = (Manager<LandsManager>(), Manager<BalanceManager>());
        int sales = 0;
        foreach (var (index, land) in lands.All.Index())
        {
            lands.BookVictory(land.LocationId, isMadness: false);
            // Asked again after each land, because a bundle stays on sale for a while and the
            // worth of its coins changes with the coin unit of the moment.
            foreach (var bundle in Manager<BiomesManager>().GetAvailableBiomesForProgress(index + 1))
            {
                // Gems' worth for each gem paid. A bundle for 100 gems holding 430 gems' worth
                // gives 4.3, which fits a stated profit of 4, as anything from 4 up to just under
                // 4.5 does.
                double worth = Prizes.Of(bundle).Sum(WorthOf) / bundle.BiomePrice;
                Assert.True(worth >= bundle.Profit && worth < bundle.Profit + 0.5, $"{bundle.BiomeId} after {index + 1} lands: {worth}");
                sales++;
            }
        }
        // Without this the test would pass if no bundle came on sale at all.
        Assert.True(sales > 5);

        static double PriceOfCard(RobotNameType robot)
        {
            var pack = Assets.Load<RobotOfferConfig>(GameTables.CardPrices).RobotCardOffers.Find(pack => pack.RobotType == robot);
            // The cast keeps the division from dropping the fraction.
            return (double)pack.PriceKey / pack.CardsCount;
        }

        // Coins are valued by the cheapest pack. If that asks 2 gems a unit and a unit is 200
        // coins, 1000 coins are worth 1000 * 2 / 200 = 10 gems. A kind of prize without a price
        // throws, so that it cannot pass as worth nothing.
        double WorthOf(Prize? prize) => prize switch
        {
            Prize.Coins => prize.Amount * prices.Config.CoinPacks.Min(pack => (double)pack.Price / pack.CoinUnits) / prices.GetCoinUnit(),
            Prize.Chests chests => prize.Amount * prices.Config.ChestPrices[chests.Chest],
            Prize.Cards cards => prize.Amount * PriceOfCard(cards.Name),
            _ => throw new InvalidOperationException($"The shop has no price for {prize}."),
        };
    }

    [Fact]
    public void A_pig_pays_its_capacity_once_a_day_and_stays_full_through_the_next_day_on_which_it_opens()
    {
        PressAndWait("shop.tab.savings");
        PressAndWait("deals.piggy.pink");
        var block = Objects.First<PiggyButtonElement>()!;
        // One step short of full: with a capacity of 1000 and a multiplier of 4 this is 249, which
        // shows as 996. Gems added to the wallet fill the pig as well.
        int almostFull = PiggyBank.Pink.Capacity / PiggyBank.Pink.Multiplier - 1;
        Wallet.AddGems(almostFull - (int)PiggyBank.Pink.Data.Amount);
        long gems = Wallet.GemsAmount;
        // Pressed before the pig is full, so no gems may come out.
        block.OnOfferButtonPressed();
        Assert.Equal(($"{almostFull * PiggyBank.Pink.Multiplier}", gems), (block.View.ProgressBarText.Text, Wallet.GemsAmount));

        Wallet.AddGems(100);
        Step();
        PressAndWait("TakePiggy");
        // The pig pays its capacity and no more, though the 100 gems overfilled it, and starts
        // again from 0.
        Assert.Equal((gems + 100 + PiggyBank.Pink.Capacity, 0), (Wallet.GemsAmount, PiggyBank.Pink.Value));

        Wallet.AddGems(100);
        block.OnOfferButtonPressed();
        // Full again on the same day, but not to be taken: the wallet has grown by the 100 gems
        // only.
        Assert.Equal(
            (gems + 200 + PiggyBank.Pink.Capacity, true, false), (Wallet.GemsAmount, PiggyBank.Pink.IsFull, PiggyBank.Pink.CanTake));

        // Goes to the end of the wait and 23.9 hours beyond, when the pig can still be taken.
        // Another 0.2 hours pass the full day, and the pig is emptied and its time reset.
        WallClock.Advance(Till.TimeLeft(PiggyBank.Pink.Offer) + TimeSpan.FromHours(23.9));
        Play(1.1f);
        Assert.True(PiggyBank.Pink.CanTake);
        WallClock.Advance(TimeSpan.FromHours(0.2));
        Play(1.1f);
        Assert.Equal(("0", DateTime.MinValue), (block.View.ProgressBarText.Text, PiggyBank.Pink.Data.ExpiredTime));
    }

    [Fact]
    public void Three_hours_come_once_a_day_and_nothing_undoes_the_endless_offer()
    {
        OpenNoAds();
        PressAndWait("TakeThreeHours");
        Assert.Equal((false, 1, PopupType.ShopPopup), (AdErrand.Ads.HasAds(), SilverKeys, Top));
        Assert.Null(Objects.First<NoAdsOfferButton>());

        // Outlasts the three hours, so advertisements are back. The offer was used today, so
        // raising its button gives neither a pause nor a key.
        WallClock.Advance(TimeSpan.FromHours(4));
        var offers = OpenNoAds();
        offers.ThreeHoursOffer.Button.Button.Clicked.Raise();
        Assert.Equal((true, 1), (AdErrand.Ads.HasAds(), SilverKeys));
        PressAndWait("TakeForGood");
        // Refusing the question must buy nothing; only the yes further down does.
        PressAndWait("no");
        Assert.True(AdErrand.Ads.HasAds());
        PressAndWait("TakeForGood");
        Play(0.5f);
        PressAndWait("yes");
        Play(1);

        WallClock.Advance(TimeSpan.FromDays(2));
        offers = OpenNoAds();
        // Both buttons are raised although advertisements are off for good: neither may shorten
        // that or hand out a key of its own.
        offers.ThreeHoursOffer.Button.Button.Clicked.Raise();
        offers.UnlimitedOffer.Button.Button.Clicked.Raise();

        // One with each offer, and the daily one on the day of the purchase and today.
        Assert.Equal(4, SilverKeys);
        KillAndStartAgain();
        Assert.True(AdErrand.Ads.GetAdData().HasUnlimitedNoAds);
    }

    [Fact]
    public void The_third_closing_starts_a_discount_which_escape_leaves_and_time_ends()
    {
        // The first three openings have a back button. The fourth shows the discount without one,
        // yet going back must still lead to the shop.
        for (int closings = 0; closings < 4; closings++)
        {
            var offers = OpenNoAds();
            Assert.Equal((closings < 3, closings == 3), (offers.BackButton!.Active, offers.DiscountRoot.Active));
            GoBack();
            Assert.Equal(PopupType.ShopPopup, Top);
        }
        // Four closings but a count of 3: leaving the discount is not counted.
        Assert.Equal(3, AdErrand.Ads.GetAdData().NoAdsPopupCloseCount);

        WallClock.Advance(TimeSpan.FromHours(3));
        // Opening the popup after the discount has run out brings back the usual page and sets the
        // count to 0, so this has to come before the count is read.
        Assert.True(OpenNoAds().BackButton!.Active);
        Assert.Equal(0, AdErrand.Ads.GetAdData().NoAdsPopupCloseCount);
    }

    static NoAdsOfferButton OpenNoAds()
    {
        GUIManager.ShowPopupOnce(PopupType.NoAdsOfferPopup);
        Play(0.6f);
        return Objects.First<NoAdsOfferPopup>()!.NoAdsOfferButtonElement;
    }
}
