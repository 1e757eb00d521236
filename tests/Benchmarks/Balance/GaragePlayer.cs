using Content;
using Game;

namespace Benchmarks;

/// <summary>A player who spends in the garage what he has won, at its real buttons: on levels, stars, gear, talents and chests.</summary>
abstract class GaragePlayer(int seed, bool teaches = false) : Player(seed, opensCalendar: true, teaches)
{
    /// <summary>Seconds in which a screen comes to rest, a gift is shown, and the reels stop.</summary>
    protected const float Glance = 1, GiftShow = 4, ReelSpin = 3;

    const int MostInterruptions = 60, MostBeginnings = 4;

    /// <summary>How many spins a level must be worth.</summary>
    const int CheapSpin = 3;

    /// <summary>A piece of the set that he wants to wear is better than any other by so much.</summary>
    const float SetWorth = 100;

    /// <summary>What a popup that opens by itself is pressed on, unless it holds nothing.</summary>
    static readonly string[] GiftButtons = ["Claim", "Take", "Done", "Continue", PriceButton.TakeTerm];

    /// <summary>What a gift of the first week is called before its number.</summary>
    const string GiftOfWeek = "Gift";

    readonly HashSet<string> wornSets = [];
    bool isChestsTurn;

    /// <summary>How many things he has bought, put on or opened so far: each makes the next battle a little different.</summary>
    protected int Gains { get; private set; }

    protected static RobotNameType Fighter => GarageManager.EquippedRobot;
    protected static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();
    protected static int RobotLevel => Controller<RobotsModelController>().GetGlobalLevel();

    protected static RobotStanding Standing => new(Manager<VehicleManager>().GetSelectedRobot());
    protected static bool IsTired => Energy.EnergyCount < Departure.EnergyCost;
    static EnergyModelController Energy => Controller<EnergyModelController>();
    static EquipmentManager Gear => Manager<EquipmentManager>();
    static Script? TopPopup => GUIPopupManager.Instance!.TopPopup;
    static bool IsOnChestScreen => GUIScreenManager.Instance!.ActiveScreen?.Type == ScreenType.Chest;
    static bool IsInterrupted => TopPopup is not null || IsOnChestScreen || Objects.First<SpotTouchBlocker>() is not null;

    static IEnumerable<ChestType> Chests => Enum.GetValues<ChestType>().Where(chest => chest != ChestType.None)
        .OrderBy(chest => ChestOpening.PriceOf(chest, 1).Amount);

    protected static int SpinPrice => Manager<TalentsManager>().GetTalentCost(Manager<TalentsManager>().GetPlayerLevel());
    static bool CanSpin => Manager<TalentsManager>().HasAvailableTalents()
        && (Controller<TalentsModelController>().FreeSpinsCount > 0 || Wallet.CoinsAmount >= SpinPrice);

    protected void Choose(string button)
    {
        Press(button);
        Play(Glance);
    }

    /// <summary>Takes what the lobby offers by itself, and closes whatever else has opened, also a guide.</summary>
    protected void ClearLobby()
    {
        for (int tries = 0; Application.IsLoading || IsInterrupted; tries++)
        {
            if (tries > MostInterruptions) throw new InvalidOperationException($"The lobby stays covered by {TopPopup?.Object.Name}.");
            Play(GiftShow);
            if (!IsInterrupted) continue;
            // A gift that cannot be taken any more is left after a few tries.
            if (tries % 6 < 5 && FindGift() is { } gift) Press(gift);
            else Hands.Tap(Key.Escape);
            // The way back from a new robot's show takes longer than a glance.
            Play(GiftShow);
        }
    }

    /// <summary>Gets more energy on the page that has come for the want of it.</summary>
    /// <param name="watches">False for one who never looks at an advertisement.</param>
    protected bool Refill(bool watches = true)
    {
        if (Energy.RemainingAdViewedCount > 0 && watches) Press("Watch");
        else if (Wallet.GemsAmount >= Manager<BalanceManager>().PriceInGemsEnergy) Press("Buy");
        else return false;
        PlayUntil(() => !IsTired, mostSeconds: 60);
        Play(Glance);
        if (TopPopup is GUIPopup { Type: PopupType.EnergyPopup }) Choose("EnergyPopup/Close");
        return true;
    }

    protected void SpendAll()
    {
        Insist(OpenChests);
        if (IsOpen(FeatureTutorialType.Equipment)) Insist(WearBest);
        Insist(ImproveRobot);
        if (IsOpen(FeatureTutorialType.Talents) && CanSpin) Insist(SpinTalents);
    }

    /// <summary>
    /// Something may open over whatever he is looking at. Then he closes all and begins again; what he cannot reach at all must wait.
    /// </summary>
    /// <returns>Whether it is done.</returns>
    protected bool Insist(Action errand)
    {
        for (int tries = 0; tries < MostBeginnings; tries++)
        {
            try
            {
                errand();
                return true;
            }
            catch (Xunit.Sdk.XunitException obstacle)
            {
                Console.Error.WriteLine($"he begins again: {obstacle.Message}");
                ClearLobby();
                if (GUIScreenManager.Instance!.ActiveScreen is not LobbyScreen) GoBack();
            }
        }
        return false;
    }

    /// <summary>Energy must always be within reach.</summary>
    protected static long SpareGems => Wallet.GemsAmount - Manager<BalanceManager>().PriceInGemsEnergy;

    /// <summary>The robots for which he buys stars.</summary>
    protected virtual List<RobotNameType> Cherished => [.. Manager<VehicleManager>().UnlockedRobots];

    /// <summary>The robot that he wants to fight with.</summary>
    protected virtual RobotNameType Favourite =>
        Manager<VehicleManager>().UnlockedRobots.MaxBy(robot => (Manager<VehicleManager>().GetRarity(robot), robot == Fighter));

    /// <summary>No robot has the stars for a higher level.</summary>
    static bool IsHeldBack => !new RobotStanding(Fighter).OffersLevel;

    /// <summary>The star for which he lacks the fewest gems, at the price of the missing cards. One that brings levels comes first if he has none.</summary>
    protected (RobotNameType Robot, int Gems) WantedStar()
    {
        var prices = Assets.Load<RobotOfferConfig>(GameTables.CardPrices).RobotsCardOfferByRarity;
        bool isHeldBack = IsHeldBack;
        return Cherished.Where(robot => new RobotStanding(robot).OffersStar)
            .Select(robot => (robot, Gems: new RobotStanding(robot).MissingCards
                * prices.Find(offer => offer.RobotRarity == Manager<VehicleManager>().GetRarity(robot))!.PriceKey))
            .OrderByDescending(star => isHeldBack && new RobotStanding(star.robot).LevelsOfStar > 0)
            .ThenBy(star => star.Gems).FirstOrDefault();
    }

    /// <summary>Gems buy chests that are worth it, and stars, in turn.</summary>
    bool CanOpen(ChestType chest) => ChestKeys.Of(chest) > 0 || ((isChestsTurn || WantedStar().Robot == RobotNameType.None) && !IsHeldBack
        && chest is not (ChestType.Wood or ChestType.Bronze) && SpareGems >= ChestOpening.PriceOf(chest, 1).Amount);

    static Button? FindGift() => ((Script?)TopPopup ?? GUIScreenManager.Instance!.ActiveScreen!).AllInChildren<Button>()
        .FirstOrDefault(button => button.Reacts && button.IsReachable
            && (GiftButtons.Contains(button.Object.Name) || button.Object.Name.StartsWith(GiftOfWeek, StringComparison.Ordinal)));

    /// <summary>Whoever knows his way has been led through it.</summary>
    static bool IsOpen(FeatureTutorialType feature)
    {
        if (!feature.IsOpen()) return false;
        feature.EndGuideWithGift();
        return true;
    }

    /// <param name="popup">What the tab opens, unless it is a screen.</param>
    void Enter(string tab, PopupType popup = PopupType.None)
    {
        Choose(tab);
        Uncover(popup);
    }

    /// <summary>Closes what lies over the page: a greeting of the lobby that came after him, or what he opened by mistake.</summary>
    void Uncover(PopupType page = PopupType.None)
    {
        for (int tries = 0; tries < MostInterruptions && (GUIPopupManager.Instance!.TopPopup?.Type ?? PopupType.None) != page; tries++)
        {
            Hands.Tap(Key.Escape);
            Play(Glance);
        }
    }

    /// <summary>Whoever comes back to the lobby may be greeted again.</summary>
    void GoBack()
    {
        Choose("tab.lobby");
        ClearLobby();
    }

    void Leave()
    {
        Hands.Tap(Key.Escape);
        Play(Glance);
        ClearLobby();
    }

    /// <summary>Opens what he has keys for, and now and then the best that his gems buy.</summary>
    void OpenChests()
    {
        if (!Chests.Any(CanOpen)) return;
        Enter("tab.shop", PopupType.ShopPopup);
        while (Chests.LastOrDefault(CanOpen, ChestType.None) is not ChestType.None and var chest)
        {
            isChestsTurn &= ChestKeys.Of(chest) > 0;
            Press($"{chest}/Grid/{(ChestKeys.Of(chest) > 1 ? "Many" : "One")}");
            Play(Glance);
            Press("Start");
            PlayUntil(() => Objects.First<ChestLootPopup>() is { DoneButton: { Reacts: true, IsReachable: true } }, mostSeconds: 40);
            Choose("ChestLootPopup/Done");
            Gains++;
        }
        Leave();
    }

    void WearBest()
    {
        bool canMerge = IsOpen(FeatureTutorialType.Merge);
        Enter("tab.gear");
        var screen = Objects.First<EquipmentScreen>()!;
        if (canMerge && FeatureTutorialExtensions.CanMerge()) MergeCopies(screen);
        var set = ChooseSet();
        for (int tries = 0; tries < MostInterruptions && FindBetterItem(screen, set) is { } cell; tries++)
        {
            // A press while the list still settles would miss the cell, or open another.
            Play(Glance);
            Press(cell.BackgroundButton);
            Play(Glance);
            if (Objects.All<EquipmentOperationButton>().Find(it => it.Operation == EquipmentOperationType.Equip) is { } equip)
            {
                Press(equip.Require<Button>());
                Play(Glance);
                Gains++;
            }
            Uncover();
        }
        GoBack();
    }

    /// <summary>The strongest that is complete; a new one is tried first.</summary>
    EquipmentSetData? ChooseSet()
    {
        var owned = Gear.GetEquipment().AllEquipmentItems.Select(item => item.Id).ToHashSet();
        var best = Gear.SetsConfig.EquipmentSets
            .Select(set => (Set: set, Bonuses: set.Members.Where(owned.Contains).Select(Gear.GetEquipmentById)
                .GroupBy(item => item.Type, item => item.Bonus).Select(slot => slot.Max()).ToList()))
            .Where(set => set.Bonuses.Count == EquipmentConfig.Slots.Count)
            .OrderBy(set => wornSets.Contains(set.Set.Id)).ThenByDescending(set => set.Bonuses.Sum()).FirstOrDefault().Set;
        if (best is not null) wornSets.Add(best.Id);
        return best;
    }

    /// <summary>Looks slot by slot: all together may be a long list, whose best for one slot is out of sight.</summary>
    InventoryCell? FindBetterItem(EquipmentScreen screen, EquipmentSetData? set)
    {
        foreach (var filter in screen.EquipmentFilterButtons.Where(filter => filter.SelectedType != EquipmentType.None))
        {
            Press(filter.Button);
            var worn = Gear.GetEquipment().EquipedItems.Find(item => item.EquipmentType == filter.SelectedType);
            var best = screen.EquipmentGrid.Elements.MaxBy(cell => WorthOf(cell.Id));
            if (best is not null && WorthOf(best.Id) > (worn is null ? 0 : WorthOf(worn.Id))) return best;
        }
        return null;

        float WorthOf(string id) => Gear.GetEquipmentById(id).Bonus + (set?.Members.Contains(id) == true ? SetWorth : 0);
    }

    void MergeCopies(EquipmentScreen screen)
    {
        Choose("Dressing/merge");
        while (FeatureTutorialExtensions.CanMerge())
        {
            string id = screen.EquipmentGrid.Elements[0].Id;
            foreach (var cell in screen.EquipmentGrid.Elements.Where(cell => cell.Id == id).Take(MergeView.RequiredAmount).ToList())
                Press(cell.BackgroundButton);
            Press(screen.MergeHandler.MergeView.MergeButton);
            PlayUntil(() => TopPopup is EquipmentMergePopup);
            Play(Glance);
            Choose("Continue");
            Gains++;
        }
        Choose("MergePanel/ClosePanel");
    }

    void ImproveRobot()
    {
        Enter("tab.robots");
        foreach (var robot in Cherished.Where(robot => new RobotStanding(robot).CanPayStar))
        {
            Browse(robot);
            while (Standing.CanPayStar) Buy("StarUp");
        }
        if ((!isChestsTurn || IsHeldBack) && WantedStar() is { Robot: not RobotNameType.None } star && star.Gems <= SpareGems)
        {
            isChestsTurn = true;
            Browse(star.Robot);
            Choose("StarUp");
            Press("RobotsPopup/Single");
            ClearLobby();
            Buy("StarUp");
        }
        while (Standing.CanPayLevel) Buy("LevelUp");

        var best = Favourite;
        if (best != Fighter)
        {
            Gains++;
            Browse(best, equip: true);
        }
        GoBack();

        void Buy(string button)
        {
            Choose(button);
            Gains++;
        }
    }

    void Browse(RobotNameType robot, bool equip = false)
    {
        Choose("Collection");
        var popup = Objects.First<RobotSelectPopup>()!;
        if (popup.SelectedRobotType != robot) Press(popup.Robots.Elements.First(cell => cell.RobotType == robot).BackgroundButton);
        Play(Glance);
        if (equip && popup.EquipButton.Reacts) Press(popup.EquipButton);
        Press(popup.DetailsButton);
        Play(Glance);
    }

    void SpinTalents()
    {
        Enter("tab.talents", PopupType.TalentsPopup);
        // He goes on saving for the robot's next level, which is worth more.
        if (CanSpin && SpinPrice <= Standing.LevelPrice / CheapSpin)
        {
            Press("Roll");
            Play(ReelSpin);
            Press(Objects.All<TalentsRouletteColumn>().MinBy(column => column.PeekTalentType)!.SelectButton);
            Play(Glance);
            Gains++;
        }
        Leave();
    }
}
