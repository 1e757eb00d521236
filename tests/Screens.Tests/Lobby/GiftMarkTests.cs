/*
 * Follows the marks on the buttons from the garage down to a gift, takes the gift and checks that
 * the marks go out. The constructor builds an advanced player and collects what is waiting, so
 * that a mark seen later stems from what the test has added. Bring makes one gift available by its
 * name; the test then presses its way along the marked buttons. The other tests cover robots,
 * treasure, energy and the shop, whose marks depend on more than one source.
 */
namespace Screens.Tests;

/// <summary>Whoever follows the marks from the garage comes to every gift, and no mark outlives its gift.</summary>
public class GiftMarkTests : GameTest
{
    /// <summary>
    /// The order matters: the lands won and the level reached bring gifts of their own, so these
    /// are collected last. The time played lets the marks catch up.
    /// </summary>
    public GiftMarkTests()
    {
        new SampleStage(WallClock).WinLands(7);
        RiseTo(FeatureTutorialType.Talents.GetRequiredLevel());
        TakeAllThatWaits();
        Play(1.5f);
    }

    static LandsManager Lands => Manager<LandsManager>();
    static SevenDaysManager Week => Manager<SevenDaysManager>();
    static EscortModeProgressionModelController Escort => Controller<EscortModeProgressionModelController>();

    /// <summary>
    /// The gift is the key for Bring, the second text is the button that takes it, and the rest are
    /// the buttons to press in turn, beginning in the garage.
    /// </summary>
    [Theory]
    [InlineData("coins for a spin", "Roll", "tab.talents")]
    [InlineData("free spins", "Offer", "tab.talents", "talents.supply")]
    [InlineData("talent booster", "Offer", "tab.talents", "talents.booster")]
    [InlineData("chest on the map", "desert-2/Chest", "tab.lands")]
    [InlineData("chest beyond the map's edge", "arctic/Chest", "tab.lands", "ToChest")]
    [InlineData("escort pass", "TakeAll", "lobby.events", "escort.missions", "pass.escort")]
    [InlineData("prize of the missions", "TakeFinal", "lobby.missions")]
    [InlineData("prize of the first week", "TakeFinal", "lobby.sevenDays")]
    [InlineData("coins for new cards", "TakeAll", "lobby.collection")]
    [InlineData("keys of the TV chest", "OpenChest", "lobby.megaChest")]
    public void Every_button_on_the_way_to_a_gift_is_marked_until_it_is_taken(string gift, string take, params string[] way)
    {
        // The first button alone can be checked beforehand, as the later ones may stand on pages
        // that are not open yet.
        Assert.False(IsMarked(way[0]));
        Bring(gift);
        foreach (string button in way)
        {
            Play(0.5f);
            Assert.True(IsMarked(button), $"{button} has no mark.");
            Press(button);
            Play(1);
        }

        Press(take);
        Play(0.5f);
        // Free spins still in hand are used up, so that they cannot keep a mark alight after the
        // gift itself is gone.
        while (Controller<TalentsModelController>().TryUseFreeSpin()) { }
        Play(0.5f);
        Assert.All(way, button => Assert.False(IsMarked(button), $"{button} is still marked."));
    }

    [Fact]
    public void A_robots_gifts_are_marked_in_the_garage_and_on_its_page_until_the_last_is_taken()
    {
        Assert.True(IsMarked("lobby.offer"));
        Press("tab.robots");
        Play(1);
        Assert.True(IsMarked("Chain"));
        while (RobotChains.HasActiveChain(RobotNameType.Rocky)) RobotChains.Records.CollectReward(RobotNameType.Rocky);
        Play(0.5f);
        Assert.False(IsMarked("Chain"));
    }

    [Fact]
    public void Every_robot_with_a_gift_left_is_marked_on_their_page_and_others_are_announced_while_there_are_any()
    {
        Lands.UnlockEarnedRobots();
        // Takes one reward from each chain and not the whole, so the cards must stay marked for
        // what is left.
        foreach (var robot in RobotChains.GetActiveRobots()) RobotChains.Records.CollectReward(robot);
        SpecialOfferPopup.Open(RobotNameType.Rocky);
        Play(0.6f);
        var cards = Objects.All<RobotCardInNavigationElement>();
        Assert.All(cards, card => Assert.True(card.FreeRewardIndicator.Active, $"{card.RobotType} has no mark."));
        Assert.Equal((3, 1), (cards.Count, AnnouncementAlpha()));

        // Rocky keeps his gifts, but his is the offer that is open. With the other two emptied
        // there is nobody left to announce, and the time played lets the announcement fade to 0.
        foreach (var robot in new[] { RobotNameType.Dred, RobotNameType.Miner })
            while (RobotChains.HasActiveChain(robot)) RobotChains.Records.CollectReward(robot);
        Play(1.1f);
        Assert.Equal(0, AnnouncementAlpha());

        static float AnnouncementAlpha() => Objects.First<OfferDayTimer>()!.Require<UiGroup>().Alpha;
    }

    [Fact]
    public void The_treasure_is_marked_until_it_is_empty()
    {
        OffersManager.Treasure.SetOfferPurchased(true);
        Assert.True(IsMarked("lobby.treasure"));
        Press("lobby.treasure");
        Play(1);
        Press("TakeAll");
        Play(0.5f);
        Hands.Tap(Key.Escape);
        Play(1);
        Assert.False(IsMarked("lobby.treasure"));
    }

    [Fact]
    public void Free_energy_is_marked_while_there_is_room_for_it()
    {
        // The player starts without room for more energy, so the free portion, though available,
        // shows no mark.
        Assert.False(IsMarked("plus"));
        Till.Energy.SpendEnergy(5);
        Play(0.5f);
        Assert.True(IsMarked("plus"));
        // Uses up the allowance itself; without it the mark must go.
        while (AdAllowance.OfEnergy(Till.Energy).TryUse()) { }
        Play(0.5f);
        Assert.False(IsMarked("plus"));
    }

    [Fact]
    public void After_a_visit_the_shops_tab_keeps_a_quiet_mark_while_something_there_is_free()
    {
        // Stands for the visit: the loud mark is out and the quiet one takes its place while free
        // things remain.
        OffersManager.ShopAlarm = false;
        Play(0.5f);
        var badges = Objects.First<BottomBarBadges>()!;
        Assert.Equal((false, true), (badges.ShopAlarm!.Object.Active, badges.ShopGifts!.Object.Active));

        // Three sources feed the quiet mark: the bundles, the daily gem packs and the robot packs.
        // One left over would keep it lit, so a new free offer in the shop must be emptied here
        // too.
        foreach (var bundle in Manager<OffersManager>().GetShopOffers()) OffersManager.Shop.PurchaseOffer(bundle.Id);
        foreach (var pack in Manager<BalanceManager>().Config.GemPacks) Take(StoreOffer.Daily(pack.Id));
        foreach (var robot in RobotPackOffer.Renew())
            foreach (var pack in RobotPackOffer.PacksOf(robot))
                CustomPlayerPrefs.SetBool(RobotPackOffer.MarkOf(robot, pack.PurchaseKey), true);
        Play(0.5f);
        Assert.False(badges.ShopGifts.Object.Active);

        // A key calls the loud mark back, and the two are not shown together: the quiet one yields
        // although the key is new.
        Prizes.Give(new Prize.Keys(ChestType.Wood));
        Assert.Equal((true, false), (badges.ShopAlarm.Object.Active, badges.ShopGifts.Object.Active));
    }

    /// <summary>
    /// Waits for the purchase to end, so callers can rely on its effects at once. The callback has
    /// nothing to do.
    /// </summary>
    static void Take(StoreOffer offer) => Finish(Till.Purchase(offer, () => { }));

    /// <summary>
    /// A button that is not on the screen counts as unmarked, because Find then gives null. A check
    /// for a missing mark therefore does not prove that the button is there.
    /// </summary>
    static bool IsMarked(string button) =>
        Objects.All<Button>().Find(one => one.Object.Name == button)?.InChildren<NewItemsIndicator>() is not null;

    static void TakeAllThatWaits()
    {
        Lands.UnlockEarnedRobots();
        // The lands with a gift are gathered into a list before the first chest is opened, so that
        // opening one does not disturb the loop.
        foreach (var land in Lands.All.FindAll(Lands.HasGift)) Lands.OpenChest(Lands.GetLandChestData(land.LocationId), land);
        while (Escort.UseAttempt()) { }
        var pass = Manager<EscortPassManager>();
        var first = pass.GetPassEntries()[0];
        first.IsFreeCollected = true;
        pass.UpdatePassProgress(first);
        foreach (var task in Week.Config.GetAllTasks()) Week.CollectTaskReward(task.TaskId);
        foreach (var chest in Enum.GetValues<ChestType>()) ChestKeys.Set(chest, 0);
        OffersManager.MegaChestAlarm = false;
        // Comes last, because the gifts taken above may have paid coins, and coins alone can light
        // the mark of the talents.
        Controller<CurrenciesModelController>().SetCoins(0);
    }

    /// <summary>
    /// An unknown name changes nothing, and the test then fails at the first button for want of a
    /// mark.
    /// </summary>
    static void Bring(string gift)
    {
        switch (gift)
        {
            case "coins for a spin":
                Controller<CurrenciesModelController>().SetCoins(Manager<TalentsManager>().GetTalentCost(0));
                break;
            case "free spins" or "talent booster":
                // The names are crossed on purpose: the other one of the two offers is taken, so
                // that the one under test is the one that stays free and marked.
                Take(StoreOffer.Weekly(gift == "free spins" ? "talent_booster" : "talent_supply"));
                foreach (var talent in Manager<TalentsManager>().AllTalents) TalentsManager.Raise(talent.Type);
                break;
            case "chest on the map":
                // The default time lies so far back that the chest is ready again.
                Lands.GetLandChestData("desert-2").LastOpenTime = default;
                break;
            case "chest beyond the map's edge":
                Lands.GetLandChestData("arctic").LastOpenTime = default;
                break;
            case "escort pass":
                Escort.OpenNewMission();
                break;
            case "prize of the missions":
                // Those of the week may finish a mission of the day.
                TaskSamples.AdvanceMissions(UpdateMissionType.Day, claimed: 9, finished: 9);
                break;
            case "prize of the first week":
                Controller<SevenDaysModelController>().SetProgressValue(600);
                break;
            case "coins for new cards":
                AbilityCollectionManager.Usages.UseAbility(CardAbilityType.NanoFrame);
                AbilityCollectionManager.Usages.UseAbility(CardAbilityType.MagneticField);
                break;
            case "keys of the TV chest":
                // The chest has to be still running, hence an end in the future, and its count of
                // watched ads is set to exactly what it asks for.
                OffersManager.MegaChest.EndTime = Clock.Utc.AddHours(1);
                OffersManager.MegaChest.SetWatchedAdsCount(MegaChestConfig.AdsForTheChest);
                break;
        }
    }
}
