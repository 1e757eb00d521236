/*
 * Checks the ways to get robot cards: gem packs in the robots' popup, the shop's card that leads
 * to them, and the free packs that come back after a day. Tests set gems, stars and cards, press
 * the buttons and compare the balances with the captions and with what the robot can still use.
 * For the free packs, RobotPackOffer keeps the robots last shown and a mark for some packs in
 * CustomPlayerPrefs, and Renew draws the next set from them. TakeAll and OpenPacks go through the
 * page as a player would, while the Renew tests write the stored values directly.
 */
using static Game.RobotNameType;

namespace Screens.Tests;

public class RobotCardOfferTests : ShopTest
{
    static RobotsPopup Popup => Objects.First<RobotsPopup>()!;
    static List<FragmentsOfHeroesElement> Packs => Objects.First<FragmentsOfHeroesOfferPopup>()!.AllInChildren<FragmentsOfHeroesElement>();

    /// <summary>
    /// Both packs cost 3 gems a card: 7 cards for 21 gems, and ten times as many for 210.
    /// </summary>
    [Theory]
    [InlineData("Single", 21, 7, 70)]
    [InlineData("Tenfold", 210, 70, 7)]
    public void A_pack_costs_what_it_shows_and_an_opening_sells_one(string button, int price, int cards, int reported)
    {
        OpenFor(Dred, 7);
        // The gems would pay for two packs, so the second click is stopped by the rule of one sale
        // for each opening and not by an empty wallet.
        Wallet.SetGems(2 * price);
        var pressed = button == "Single" ? Popup.GemsButton : Popup.GemsXValueButton;
        Assert.Equal($"{price}", pressed.Caption.Text);
        pressed.Button.Clicked.Raise();
        pressed.Button.Clicked.Raise();
        var reports = ((AnalyticsJournal)Manager<AnalyticsManager>().Services)[AnalyticsService.Product];
        Assert.Contains($"={reported} ", $"{Assert.Single(reports, report => $"{report}".Contains("offerDred"))}");

        // The restart shows that the sale was stored: of twice the price, one price is left.
        RestartGame();
        Assert.Equal((price, cards), (Wallet.GemsAmount, CardsOf(Dred)));
    }

    [Fact]
    public void No_pack_holds_more_cards_than_the_robots_stars_still_take()
    {
        VehicleManager.Robots.IncreaseAbilityStars(Dred, Manager<VehicleManager>().GetStarCount() - 1);
        int needed = new RobotStanding(Dred).StarPrice;
        // Only the last star is open and it lacks 10 cards. A single pack of 10 covers that, so
        // the tenfold one cannot be pressed.
        VehicleManager.Robots.AddRobotsCards(Dred, needed - 10);
        Wallet.SetGems(1000);
        OpenFor(Dred, 10);
        Assert.Equal((true, false), (Popup.GemsButton.Button.IsReachable, Popup.GemsXValueButton.Button.IsReachable));
        GoBack();

        // With a pack of 7 the tenfold one would hold 70 cards but is cut to the 10 still usable.
        // They cost 30 gems, and 970 of the 1000 remain.
        OpenFor(Dred, 7);
        PressAndWait("Tenfold");
        Play(1);
        Assert.Equal((needed, 970), (CardsOf(Dred), Wallet.GemsAmount));

        OpenFor(Dred, 7);
        Assert.False(Popup.Packs.Active);
    }

    [Fact]
    public void Too_few_gems_lead_to_the_gems_and_no_lack_sells_nothing()
    {
        // 13 gems do not reach the 21 of a single pack, so the press leads to the gems popup and
        // changes neither gems nor cards.
        Wallet.SetGems(13);
        OpenFor(Dred, 7);
        PressAndWait("Single");
        Assert.Equal((PopupType.GemsPopup, 13, 0), (Top, Wallet.GemsAmount, CardsOf(Dred)));
        Assert.Null(Objects.First<RobotsPopup>());

        OpenFor(Dred, -3);
        Assert.False(Popup.Packs.Active);
    }

    [Fact]
    public void The_shops_card_leads_to_the_pack_that_it_shows_and_a_purchase_closes_the_shop()
    {
        int cards = CardsOf(Rocky);
        PressAndWait("shop.tab.offers");
        PressAndWait("RobotCards");
        Assert.Equal(PopupType.NotEnoughGemsPopup, Top);
        GoBack();

        var card = Objects.First<RobotOfferShop>()!;
        // Exactly the price on the card, so the single pack can be bought and the tenfold one
        // cannot.
        Wallet.SetGems(int.Parse(card.Button.Caption.Text));
        int promised = int.Parse(card.CardsCountText.Text);
        VehicleManager.Robots.AddRobotsCards(Rocky, 5);
        cards += 5;
        // Rocky's cards already pay for the next star, so the text shows what is left over and
        // counts it towards star 3.
        Assert.Contains($"star 3: {cards - new RobotStanding(Rocky).StarPrice}/", card.Object.Find(OfferCard.About)!.Require<Label>().Text);
        PressAndWait("RobotCards");
        PressAndWait("Tenfold");
        Assert.Equal(PopupType.NotEnoughGemsPopup, Top);
        GoBack();

        PressAndWait("RobotCards");
        PressAndWait("Single");
        Play(1);
        Assert.Equal((0, cards + promised), (Wallet.GemsAmount, CardsOf(Rocky)));
        Assert.Null(Objects.First<ShopPopup>());
    }

    [Fact]
    public void The_shops_card_counts_the_stars_that_are_paid_for_and_goes_once_all_are()
    {
        var vehicles = Manager<VehicleManager>();
        PressAndWait("shop.tab.offers");
        var card = Objects.First<RobotOfferShop>()!;
        // These cards cover the first two star prices with 5 to spare, and the 5 count towards
        // star 4.
        AddUpTo(vehicles.GetStarPrice(0) + vehicles.GetStarPrice(1) + 5);
        Assert.Contains("star 4: 5/", card.Object.Find(OfferCard.About)!.Require<Label>().Text);
        AddUpTo(vehicles.GetPriceOfStarsFrom(0) - 5);
        // Five cards are missing for all stars, so the offer shrinks to those 5 and its price with
        // it.
        Assert.Equal(("+5", "10"), (card.CardsCountText.Text, card.Button.Caption.Text));
        AddUpTo(vehicles.GetPriceOfStarsFrom(0));
        Assert.False(card.Object.Active);

        // Takes the total wanted, not an addition, so each call has to name at least as many cards
        // as Rocky has.
        static void AddUpTo(int cards) => VehicleManager.Robots.AddRobotsCards(Rocky, cards - CardsOf(Rocky));
    }

    [Fact]
    public void Free_packs_come_once_in_24_hours_however_the_clock_and_the_buttons_are_abused()
    {
        // Bundles can be taken on this tab too. With them bought, the mark on the tab depends on
        // the free packs.
        foreach (var bundle in Manager<OffersManager>().GetShopOffers()) OffersManager.Shop.PurchaseOffer(bundle.Id);
        int cards = CardsOf(Rocky);
        Assert.True(IsTabMarked());
        OpenPacks();
        Assert.Equal(["", "Bigger", "Biggest"], Packs.Select(pack => pack.BenefitObj.Active ? pack.BenefitText.Text : ""));
        Assert.True(HasBadge());
        TakeAll();
        Assert.False(HasBadge());
        Assert.False(IsTabMarked());
        Assert.Equal(cards + 7, CardsOf(Rocky));

        RestartGame();
        // Sets the last update two days ahead of the clock. The 24 hours then end 48 + 24 = 72
        // hours from now, so 71 hours must bring nothing and the next hour the packs.
        Controller<FragmentsOfHeroesModelController>().LastUpdateTime += TimeSpan.FromDays(2);
        Play(1.5f);
        OpenShop();
        OpenPacks();
        WallClock.Advance(TimeSpan.FromHours(71));
        TakeAll();
        Assert.Equal(cards + 7, CardsOf(Rocky));

        WallClock.Advance(TimeSpan.FromHours(1));
        // The page stays open here, so it has to restock by itself.
        Play(0.5f);
        Assert.All(Packs, pack => Assert.True(pack.OfferGUIElements.Object.Active));
        Assert.True(HasBadge());
        Assert.True(IsTabMarked());
        TakeAll();
        Assert.Equal(cards + 14, CardsOf(Rocky));

        static bool IsTabMarked() => Shop.Tabs.IndicatorOf((int)ShopTab.Offers).Object.Active;
    }

    [Fact]
    public void A_new_set_prefers_other_robots_and_restocks_them_and_those_of_the_old_one()
    {
        Unlock(Jackie);
        // Foo is no known robot and must be passed over. Rocky was shown last, so Jackie alone
        // makes up the new set, though a set can hold three.
        CustomPlayerPrefs.SetString(RobotPackOffer.ShownRobotsKey, "Foo,Rocky");
        string[] marks = [RobotPackOffer.MarkOf(Rocky, "cards_epic_small"), RobotPackOffer.MarkOf(Jackie, "cards_rare_small")];
        foreach (string mark in marks) CustomPlayerPrefs.SetBool(mark, true);
        Assert.Equal([Jackie], RobotPackOffer.Renew());
        // Rocky's mark goes because it was in the old set, Jackie's because it is in the new one.
        Assert.Equal([false, false], marks.Select(CustomPlayerPrefs.HasKey));

        Unlock(Spectre, Dred, Spider, Miner);
        CustomPlayerPrefs.SetString(RobotPackOffer.ShownRobotsKey, "Rocky,Jackie,Spectre");
        // The three robots not shown before must be drawn; sorting them keeps the check free of
        // the order of the draw.
        Assert.Equal([Dred, Spider, Miner], RobotPackOffer.Renew().Order());
        Unlock(Alfa);
        // Seven robots are unlocked now. Without the three just shown, four remain, and three of
        // them must be drawn.
        Assert.Equal(3, RobotPackOffer.Renew().Except([Dred, Spider, Miner]).Count());
    }

    [Fact]
    public void Packs_that_no_robot_can_use_any_more_bear_no_mark()
    {
        OpenPacks();
        Assert.Equal((true, true), (RobotPackOffer.HasGift, HasBadge()));
        // Rocky now has every card it can use, so the mark must vanish beneath the open page
        // although the packs were not taken.
        VehicleManager.Robots.AddRobotsCards(Rocky, new RobotStanding(Rocky).UsableCards);
        Assert.Equal((false, false), (RobotPackOffer.HasGift, HasBadge()));
    }

    [Theory]
    [InlineData(Rocky)]
    [InlineData(Rocky, Alfa)]
    public void Every_set_has_packs_for_the_few_robots_that_still_need_them(params RobotNameType[] needy)
    {
        Unlock(Jackie, Spectre, Dred, Spider, Miner, Alfa);
        // The other robots get all their stars and need no cards, but they still have to fill up
        // the set to three.
        foreach (var robot in RobotPackOffer.Unlocked.Except(needy))
            VehicleManager.Robots.IncreaseAbilityStars(robot, Manager<VehicleManager>().GetStarCount());
        CustomPlayerPrefs.SetString(RobotPackOffer.ShownRobotsKey, "Rocky,Jackie,Spectre");
        for (int day = 0; day < 6; day++)
        {
            // Needy robots must be in each day's set, even when the set before already showed
            // them.
            Assert.Empty(needy.Except(RobotPackOffer.Renew()));
            Assert.Equal(3, RobotPackOffer.GetRobots().Count);
            WallClock.Advance(TimeSpan.FromDays(1));
        }
    }

    [Fact]
    public void With_two_robots_every_day_brings_packs_to_take()
    {
        OpenPacks();
        GoBack();
        Unlock(Jackie);
        for (int day = 0; day < 4; day++)
        {
            OpenPacks();
            Assert.Contains(Packs, pack => pack.OfferGUIElements.Button.Button.Interactable);
            foreach (var robot in new[] { Rocky, Jackie })
            {
                // A robot outside the day's set has no button here, and the button of the one on
                // show may not be reachable, so it is pressed only when it can be.
                if (Objects.All<Button>().Exists(button => button.Object.Name == $"{robot}" && button.IsReachable)) PressAndWait($"{robot}");
                TakeAll();
            }
            WallClock.Advance(TimeSpan.FromDays(1));
            RemovePopups();
            Play(0.5f);
            OpenShop();
        }
    }

    [Fact]
    public void The_shops_card_and_its_page_show_the_same_robots_for_a_day_whatever_the_player_looks_at_meanwhile()
    {
        Unlock(Jackie, Spectre, Dred, Spider, Miner);
        var today = OnCardAndPage();
        for (int visit = 0; visit < 3; visit++)
        {
            if (visit == 2) RestartGame();
            WallClock.Advance(TimeSpan.FromHours(1));
            App.SetFocus(false);
            App.SetFocus(true);
            Assert.Equal(today, OnCardAndPage());
        }

        // Three visits moved the clock by an hour each, so this makes 25 hours since the first
        // look. Six robots are just enough for two sets of three with none in common.
        WallClock.Advance(TimeSpan.FromHours(22));
        Assert.Empty(OnCardAndPage().Intersect(today));

        List<RobotNameType> OnCardAndPage()
        {
            RemovePopups();
            Play(1.5f);
            OpenShop();
            PressAndWait("shop.tab.offers");
            var card = Objects.First<FragmentsOfRobotOfferButton>()!.Shown;
            PressAndWait("Fragments");
            // Card and page must agree in order as well as in robots.
            Assert.Equal(card, Objects.All<RobotCardInNavigationElement>().Select(robot => robot.RobotType));
            return card;
        }
    }

    [Fact]
    public void Enter_alone_takes_the_free_packs_of_one_robot_after_the_other()
    {
        Unlock(Dred);
        OpenPacks();
        for (int press = 0; press < 13; press++)
        {
            Hands.Tap(Key.Enter);
            Play(1.5f);
        }
        Assert.False(RobotPackOffer.HasPackToTake(Rocky) || RobotPackOffer.HasPackToTake(Dred));
    }

    static int CardsOf(RobotNameType robot) => Manager<VehicleManager>().GetRobotCardsAmount(robot);

    static bool HasBadge() => Objects.First<RobotCardInNavigationElement>()!.FreeRewardIndicator!.Active;

    static void Unlock(params RobotNameType[] robots) => Prizes.Give(robots.Select(robot => new Prize.Robot(robot, 0)));

    static void OpenFor(RobotNameType robot, int cards)
    {
        GUIManager.ShowPopupOnce<RobotsPopup>(PopupType.RobotsPopup, popup => popup.InitializeScreen(robot, cards));
        Play(0.6f);
    }

    void OpenPacks()
    {
        PressAndWait("shop.tab.offers");
        PressAndWait("Fragments");
    }

    /// <summary>
    /// Clicks every pack twice within one frame, so each use also checks that a pack is given once.
    /// The popup to claim comes only when something was given, so the call also works when no pack
    /// is ready.
    /// </summary>
    void TakeAll()
    {
        foreach (var pack in Packs.Concat(Packs)) pack.OfferGUIElements.Button.Button.Clicked.Raise();
        Play(1.5f);
        if (Top == PopupType.SingleCardsPopup) PressAndWait("Claim");
    }
}
