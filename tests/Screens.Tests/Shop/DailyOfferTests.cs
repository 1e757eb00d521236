/*
 * Tests the daily offers on their own tab of the shop, which the constructor opens for each test.
 * The page has six slots: 0 to 2 hold the equipment offers and 3 to 5 the robot cards, while the
 * manager counts each group from 0. Tests press the buttons or call ProcessOfferReward with the
 * slot number, and move WallClock to bring on new offers. Block shows the page and Daily holds the
 * offers, so the two can differ until the page is refreshed.
 */
namespace Screens.Tests;

public sealed class DailyOfferTests : ShopTest
{
    public DailyOfferTests() => PressAndWait("shop.tab.daily");

    static DailyOffersManager Daily => Manager<DailyOffersManager>();
    static DailyOffersUIElement Block => Objects.First<DailyOffersUIElement>()!;

    [Fact]
    public void Cards_cost_what_is_shown_once_and_survive_a_kill()
    {
        // The third robot offer is slot 5 on the page, hence Daily5 below.
        var offer = Daily.GetCurrentOffers().robotOffers[2];
        int cards = CardsOf(offer);
        // Leaves the player exactly one coin short of the price.
        Wallet.AddCoins(offer.priceInCoins - 1 - (int)Wallet.CoinsAmount);
        PressAndWait("Daily5");
        Assert.Equal((PopupType.NotEnoughCoinsPopup, false), (Top, Daily.IsOfferPurchased(2, isEquipment: false)));
        GoBack();

        // The balance is now price - 1 + price + 1, twice the price. Both calls below could be
        // paid for, so only a real guard keeps the second from buying; one price must be left at
        // the end.
        Wallet.AddCoins(offer.priceInCoins + 1);
        Assert.Equal(CountConverter.ToText(offer.priceInCoins), Block.Slots[5].Button.Caption.Text);
        Block.ProcessOfferReward(5);
        Block.ProcessOfferReward(5);
        Play(2);
        Assert.Equal([5], Block.Slots.Index().Where(slot => slot.Item.SoldOverlay.Active).Select(slot => slot.Index));

        KillAndStartAgain();
        Assert.Equal((offer.priceInCoins, cards + offer.cardsCount), ((int)Wallet.CoinsAmount, CardsOf(offer)));
        Assert.True(Daily.IsOfferPurchased(2, isEquipment: false));
        // Compared by value, since the offers after the restart are new objects.
        Assert.Equivalent(offer, Daily.GetCurrentOffers().robotOffers[2]);
    }

    [Fact]
    public void A_robot_that_needs_no_more_cards_is_offered_none()
    {
        var robot = Daily.GetCurrentOffers().robotOffers[2].robotType;
        int missing = new RobotStanding(robot).UsableCards;
        // Leaves room for one card. The packs already drawn hold more than that, so the robot
        // slots disappear and only the equipment remains; the next day's packs are cut down to one
        // card.
        Manager<VehicleManager>().AddCards(robot, missing - 1);
        Block.RefreshOffers();
        Assert.Equal([0, 1, 2], Block.Slots.Index().Where(slot => slot.Item.Object.Active).Select(slot => slot.Index));

        WallClock.Advance(TimeSpan.FromDays(1));
        Assert.All(Daily.GetCurrentOffers().robotOffers, offer => Assert.Equal(1, offer.cardsCount));
    }

    [Fact]
    public void All_packs_for_a_robot_together_hold_no_more_cards_than_it_can_use()
    {
        const int Missing = 10;
        var robot = Daily.GetCurrentOffers().robotOffers[0].robotType;
        // Leaves room for exactly ten cards.
        Manager<VehicleManager>().AddCards(robot, new RobotStanding(robot).UsableCards - Missing);
        Wallet.AddCoins(100_000);
        for (int day = 0; day < 20; day++)
        {
            WallClock.Advance(TimeSpan.FromDays(1));
            Step();
            Assert.InRange(CardsOnSale(), 1, Missing);
        }

        // Slot 4 is the second robot pack. Buying it lowers the room, and the packs still on sale
        // must fit into what is left.
        Block.ProcessOfferReward(4);
        Play(2);
        GoBack();
        // The lower bound is what is still on sale, the upper shows that at least one card was
        // bought.
        Assert.InRange(new RobotStanding(robot).UsableCards, CardsOnSale(), Missing - 1);
        Manager<VehicleManager>().AddCards(robot, new RobotStanding(robot).UsableCards);
        Assert.Equal(0, CardsOnSale());

        // Pairs the robot offers with slots 3 to 5 and counts only packs that are visible and
        // unsold.
        static int CardsOnSale() => Daily.GetCurrentOffers().robotOffers.Zip(Block.Slots[3..])
            .Where(pair => pair.Second is { Object.Active: true, SoldOverlay.Active: false }).Sum(pair => pair.First.cardsCount);
    }

    [Theory]
    [InlineData(Advertisements.On)]
    [InlineData(Advertisements.OffForGood)]
    public void The_first_item_costs_an_advertisement_and_no_coins(Advertisements advertisements)
    {
        Switch(advertisements);
        string item = Daily.GetCurrentOffers().equipmentOffers[0].itemId;
        long coins = Wallet.CoinsAmount;
        int owned = Owned();
        Watch("Daily0");
        Play(2);
        // A second call for the same slot must give nothing more: the count below rises by one
        // only.
        Block.ProcessOfferReward(0);
        Play(5);
        Assert.Equal((owned + 1, coins), (Owned(), Wallet.CoinsAmount));

        // Splitting at the quoted id gives one part more than there are matches. That extra one is
        // in both counts, so the difference is still right.
        int Owned() => CompactJson.Write(Manager<EquipmentManager>().GetEquipment()).Split($"\"{item}\"").Length;
    }

    [Fact]
    public void Midnight_renews_the_open_shop_and_a_press_that_finds_new_offers_buys_nothing()
    {
        Wallet.AddCoins(100_000);
        long coins = Wallet.CoinsAmount;
        Daily.MarkOfferAsPurchased(1, isEquipment: true);
        // Stops 2:55:55 before the renewal, so the timer text can be known exactly.
        WallClock.Advance(Daily.GetRemainingRefreshTime() - new TimeSpan(2, 55, 55));
        Block.RefreshOffers();
        Step();
        Assert.Equal(("Ends in: 02:55:55", true), (Block.Timer.Label.Text, Block.Slots[1].SoldOverlay.Active));

        // Passes the renewal by a little over four minutes, while the page still shows yesterday's
        // offers. The press must then take no coins and only bring the new ones, which clears the
        // sold mark.
        WallClock.Advance(TimeSpan.FromHours(3));
        Block.ProcessOfferReward(4);
        Assert.Equal((coins, false), (Wallet.CoinsAmount, Block.Slots[1].SoldOverlay.Active));

        var second = Daily.GetCurrentOffers();
        // A last date that lies ahead, as after the clock is set back, must not draw new offers.
        DailyOffersManager.SetLastOfferDate(Clock.Local.AddDays(1));
        Assert.Same(second, Daily.GetCurrentOffers());
    }

    [Fact]
    public void An_advertisement_over_midnight_pays_what_was_shown()
    {
        var offer = Daily.GetCurrentOffers().robotOffers[0];
        int cards = CardsOf(offer);
        Press("Daily3");
        // The day changes while the advertisement runs. The cards come from the offer that was
        // pressed, and the new day's first pack must not be marked as sold.
        WallClock.Advance(TimeSpan.FromDays(1));
        PlayUntil(() => !AdErrand.IsRunning);
        Play(2);
        Assert.Equal((cards + offer.cardsCount, false), (CardsOf(offer), Daily.IsOfferPurchased(0, isEquipment: false)));
    }

    [Fact]
    public void Every_day_draws_different_items_and_cards_of_owned_robots_within_their_ranges()
    {
        for (int day = 0; day < 50; day++)
        {
            WallClock.Advance(TimeSpan.FromDays(1));
            var offers = Daily.GetCurrentOffers();
            Assert.Equal(3, offers.equipmentOffers.DistinctBy(item => item.itemId).Count());
            Assert.True(offers.equipmentOffers[0] is { isAdOffer: true, rarityType: RarityType.Common or RarityType.Rare });
            foreach (var (slot, offer) in offers.robotOffers.Index())
            {
                Assert.True(Manager<VehicleManager>().IsRobotUnlocked(offer.robotType));
                // The range doubles with the place: 2 to 4 cards, then 4 to 8, then 8 to 16.
                Assert.InRange(offer.cardsCount, 2 << slot, 4 << slot);
                Assert.Equal(100 * offer.cardsCount, offer.priceInCoins);
            }
        }
    }

    [Fact]
    public void Robots_of_equal_level_take_turns_at_the_places_of_the_weakest()
    {
        // Skips the first value of the enum. The rest come in ascending order, which is why the
        // sorted set can be compared with them directly at the end.
        var robots = Enum.GetValues<RobotNameType>()[1..];
        foreach (var robot in robots) Controller<RobotsModelController>().UnlockRobot(robot);
        // Collects who held the first place on any of the 60 days; each unlocked robot must turn
        // up there at least once.
        HashSet<RobotNameType> first = [];
        for (int day = 0; day < 60; day++)
        {
            WallClock.Advance(TimeSpan.FromDays(1));
            first.Add(Daily.GetCurrentOffers().robotOffers[0].robotType);
        }
        Assert.Equal(robots, first.Order());
    }

    static int CardsOf(DailyRobotOffer offer) => Manager<VehicleManager>().GetRobotCardsAmount(offer.robotType);
}
