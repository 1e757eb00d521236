namespace Screens;

// What can be bought here: a level for coins, a star for cards, Alfa for gems.
public sealed partial class RobotScreen
{
    /// <summary>From the bottom of a tall window to the middle of the offers; in a wide one, from its middle.</summary>
    const float OffersY = 348, WideOffersY = -330;

    const float OfferHeight = 156;

    internal RobotUpgradeButton UpgradeButton = null!;
    internal RobotLevelView LevelView = null!;
    internal RobotLockPanel LockPanel = null!;

    /// <summary>Stands in place of the upgrade button at the cap; its hint says which star lifts that.</summary>
    internal SceneObject MaxPanel = null!;

    internal Label MaxHint = null!;

    /// <summary>
    /// What the button gives: a star, or the cards that one still lacks; and under it the price of either, in cards or gems.
    /// </summary>
    internal Label StarText = null!, StarCardsText = null!, StarGemsText = null!;

    SceneObject starCards = null!, starGems = null!, starSign = null!;
    PriceLook starLook = null!;

    SceneObject abilityUpgradeButton = null!, abilityUpgradeIndicator = null!;

    readonly FeedbackPlayer abilityUpgradeFeedback = new(new SoundFeedback("sounds/level-up"));
    FeedbackPlayer upgradeFeedback = null!;
    Sequence? starPresentation;

    /// <summary>A level has been paid for, and is about to be shown.</summary>
    public Signal OnUpgradeStarted { get; } = new();

    /// <summary>The screen shows the new level.</summary>
    public Signal OnUpgraded { get; } = new();

    /// <summary>At the level's limit, the robot that has the cards for the star that lifts it, if there is one.</summary>
    internal static RobotNameType LimitLifter => Vehicles.UnlockedRobots.FirstOrDefault(static robot =>
        new RobotStanding(robot) is { OffersLevel: false } standing && Vehicles.GetLevelCapWith(standing.StarsInReach) > standing.Level);

    /// <summary>Whose star the button offers. Before it sells cards, it leads to a robot whose own cards lift the limit.</summary>
    static RobotNameType OfferedStar =>
        !new RobotStanding(Robot).CanPayStar && LimitLifter is not RobotNameType.None and var lifter ? lifter : Robot;

    /// <summary>A new star lights up at its moment of the presentation, not when it is paid for.</summary>
    bool IsLightingStar => starPresentation is { IsActive: true };

    /// <summary>Changes nothing about who fights.</summary>
    internal void OnUpgradeButtonPressed()
    {
        if (!IsOpen || !new RobotStanding(Robot).OffersLevel) return;
        if (!Vehicles.TryBuyLevel(Robot))
        {
            GUIManager.ShowPopupOnce(PopupType.CoinsPopup);
            return;
        }

        OnUpgradeStarted.Raise();
        StatsLists.Open(StatsLists.Primary);
        StatsView.UpdateStats(Robot);
        upgradeFeedback.Play();
        Garage.ShowRobotUpgrade();
        UpdateOffers();
        if (!UpgradeButton.Object.Active) PassFocusOn(hasBought: true);
        OnUpgraded.Raise();
    }

    internal void OnAlfaButtonPressed()
    {
        var price = Price.Gems(RobotLockPanel.AlfaPrice);
        if (!RobotLockPanel.IsForSale(Robot) || !Till.TryPay(price, ifShort: () => GUIManager.ShowPopupOnce(PopupType.GemsPopup))) return;
        VehicleManager.Robots.UnlockRobot(RobotNameType.Alfa);
        abilityUpgradeFeedback.Play();
        Garage.ShowRobotStarUpgrade();
    }

    void OnAbilityUpgradeButtonPressed()
    {
        var (robot, standing) = (Robot, new RobotStanding(Robot));
        if (!IsOpen || !standing.OffersStar) return;
        if (standing.CanPayStar)
        {
            BuyStar(robot);
            return;
        }

        // Who clicks on after the last star that the cards were good for must not spend gems on the popup that opens below the pointer.
        if (IsLightingStar) return;
        if (OfferedStar != robot) Garage.UpdateGarageVehicle(OfferedStar);
        else
            GUIManager.ShowPopupOnce<RobotsPopup>(PopupType.RobotsPopup, popup => popup.InitializeScreen(robot, standing.MissingCards));
    }

    void BuyStar(RobotNameType robot)
    {
        // This begins before the payment, of which the page is told at once.
        starPresentation?.Complete();
        starPresentation = Tweens.Sequence().BindTo(this);
        Vehicles.TryBuyStar(robot);

        StatsLists.Open(StatsLists.Secondary);
        StatsView.UpdateStats(robot);
        abilityUpgradeFeedback.Play();
        Garage.ShowRobotStarUpgrade();
        starPresentation.Append(LevelView.GetLevelUpgradeSequence(new RobotStanding(robot).AbilityProgressIndex))
            .Append(Abilities.GetAbilitiesUpgradeSequence(robot));
        if (!new RobotStanding(robot).CanPayStar) PassFocusOn(hasBought: true);
    }

    /// <summary>To what the page now offers first.</summary>
    void PassFocusOn(bool hasBought = false)
    {
        if (Get<FocusScope>()?.First is not { } next) return;
        Focus.PassTo(hasBought && next.Object == SelectButton ? collectionButton.Require<Button>() : next);
    }

    void UpdateOffers()
    {
        var (robot, standing, levelCap) = (Robot, new RobotStanding(Robot), Vehicles.GetLevelCap());
        LevelText.Text = $"{Texts.Translate("level_text")}: {standing.Level}";

        // In an old profile the level may lie beyond what the stars allow.
        if (standing.Level <= levelCap) LevelText.Text += $"/{levelCap}";
        SelectButton.Active = standing.IsUnlocked && robot != GarageManager.EquippedRobot;
        FightsNext.Active = robot == GarageManager.EquippedRobot;
        UpgradeButton.Show(standing);
        MaxPanel.Active = standing is { IsUnlocked: true, OffersLevel: false };
        ShowWayToNextLevel();
        abilityUpgradeButton.Active = standing.OffersStar;
        ShowStarPrice(OfferedStar);
        Get<FocusScope>()?.First = (
            SelectButton.Active && standing is { CanPayLevel: false, CanPayStar: false } ? SelectButton
            : standing is { CanPayLevel: false, CanPayStar: true } ? abilityUpgradeButton
            : standing.OffersLevel ? UpgradeButton.Object
            : collectionButton).Require<Button>();
        collectionIndicator.SetText(Vehicles.UnlockedRobots.Except([robot]).Any(Vehicles.ShouldShowIndicator));

        // With all its stars, the bar of the next one stays full.
        var (cards, price) = standing.StarPrice > 0 ? (standing.Cards, standing.StarPrice) : (1, 1);
        LevelView.SetupProgressBarWithMaxText(price, cards, showMax: standing.CanPayStar);
        LevelView.SetUnlock(standing.IsUnlocked || standing.Cards > 0);
        LevelView.ShowGain(standing.LevelsOfStar);
        LevelView.Gain.Object.Active = standing.StarPrice > 0;
        if (IsLightingStar) return;
        LevelView.SetupLevel(standing.AbilityProgressIndex);
        Abilities.Refresh(robot);
    }

    // The first star, which every robot has from the start, counts for the player too.
    void ShowWayToNextLevel()
    {
        var (stars, lifter) = (Vehicles.FindStarsForNextLevel(), LimitLifter);
        MaxHint.Object.Active = stars > 0;
        MaxHint.Text = lifter is RobotNameType.None
            ? Texts.Format("robot.capped.hint", stars + 1)
            : Texts.Format("robot.capped.lifter", stars + 1, NameOf(lifter));
    }

    // The missing cards and their price are those of the popup to which the button leads.
    void ShowStarPrice(RobotNameType robot)
    {
        var standing = new RobotStanding(robot);
        var pack = Assets.Load<RobotOfferConfig>(GameTables.CardPrices).RobotCardOffers.Find(offer => offer.RobotType == robot);
        bool sellsCards = standing is { OffersStar: true, HasCardsForStar: false } && pack.CardsCount > 0;
        starCards.Active = starSign.Active = !sellsCards;
        starGems.Active = sellsCards;
        abilityUpgradeIndicator.Active = standing.CanPayStar;
        StarText.Text = robot != Robot ? NameOf(robot)
            : sellsCards ? Texts.Format("robot.star.cards", standing.MissingCards) : Texts.Translate("robot.star");
        StarCardsText.SetConvertedValue(standing.StarPrice, CountConverter.XPrefix);
        starLook.Price = sellsCards ? Price.Gems(standing.MissingCards * pack.PriceKey / pack.CardsCount) : null;
        if (starLook.Price is { } price) StarGemsText.SetConvertedValue(price.Amount);
    }

    IEnumerable<SceneObject> Offers()
    {
        yield return Offer(RobotUpgradeButton.Build().As(out UpgradeButton), side: -1);
        yield return Offer(Capped(), side: -1);
        yield return Offer(StarUp(), side: 1);
        yield return RobotLockPanel.Build(OfferHeight).As(out LockPanel).ByShape(
            tall => tall.Sized(1020, OfferHeight).Pinned(Alignment.Bottom, y: OffersY),
            wide => wide.Sized(SidePanel.WideSize.X, OfferHeight).Pinned(Alignment.Centre, -SidePanel.WideX, WideOffersY));
    }

    static SceneObject Offer(SceneObject button, int side) => button.ByShape(
        tall => tall.Pinned(Alignment.Bottom, side * SidePanel.TallX, OffersY).Sized(500, OfferHeight),
        wide => wide.Pinned(Alignment.Centre, side * SidePanel.WideX, WideOffersY).Sized(620, OfferHeight));

    SceneObject Capped() => Ui.Column(gap: 0,
            Ui.Title("robot.capped", Theme.LabelText).Filling(),
            Ui.Paragraph(size: Theme.SmallText).Filling().As(out MaxHint))
        .Named("Capped").Padded(Theme.Gap / 2).Backed(Plates.Well(Theme.Radius)).As(out MaxPanel);

    SceneObject StarUp()
    {
        var caption = Ui.Label().Filling().Flexible(1e-6f).As(out StarText);
        StarText.Wraps = false;
        return Ui.Button(Theme.Purple, Theme.Radius,
                Ui.Column(gap: 0,
                    Ui.Row(gap: Theme.Lift, Ui.Spacer(), caption, Ui.Icon("icons/star", Theme.ButtonText).As(out starSign), Ui.Spacer())
                        .Filling(),
                    Ui.Amount("icons/card", size: Theme.ButtonText).As(out starCards).Having(out StarCardsText),
                    Ui.Amount("icons/gem", size: Theme.ButtonText).As(out starGems).Having(out StarGemsText))
                    .Stretched(Theme.Gap / 2, Theme.Gap / 2, 0, Theme.Lift),
                Ui.Badge().As(out abilityUpgradeIndicator))
            .Named("StarUp").Priced(out starLook).As(out abilityUpgradeButton).Calls<RobotScreen>(it => it.OnAbilityUpgradeButtonPressed());
    }
}
