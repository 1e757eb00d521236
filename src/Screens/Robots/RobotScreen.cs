namespace Screens;

/// <summary>Describes the robot that the garage shows. Here coins become levels, and cards become stars.</summary>
public sealed partial class RobotScreen : GUIScreen
{
    public Label NameText = null!, RarityText = null!, LevelText = null!;
    public Image RarityBackground = null!;
    public RobotLevelView LevelView = null!;
    public RobotStatsView StatsView = null!;
    public SkillView SkillView = null!;
    public RobotAbilities Abilities = null!;
    public RobotUpgradeButton UpgradeButton = null!;
    public RobotLockPanel LockPanel = null!;
    public RobotStatsLists StatsLists = null!;

    /// <summary>Stands in place of the upgrade button at the cap; its hint shows while a star would lift that.</summary>
    public SceneObject MaxPanel = null!, MaxHint = null!;

    public SceneObject AbilityUpgradeButton = null!, AbilityUpgradeIndicator = null!;

    /// <summary>What a pack of the robot's cards costs in gems; shown while cards for a star are missing.</summary>
    public SceneObject CardPriceRoot = null!;

    public Label CardPriceText = null!, CardPackText = null!;
    public RobotOfferConfig RobotOfferConfig = new();

    /// <summary>Opens the robot's gifts; greyed while the player lacks the robot.</summary>
    public Button ChainButton = null!;

    /// <summary>On the collection's button: another robot has the cards for a star.</summary>
    public NewItemsIndicator CollectionIndicator = null!;

    CurrenciesModelController currencies = null!;
    RobotsModelController robots = null!;

    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();
    static GarageManager Stage => ServiceLocator.GetManager<GarageManager>();
    static RobotNameType Robot => Vehicles.GetSelectedRobot();

    public override void AndroidBackButtonPressed() => Navigation.GoTo(GameState.Lobby);

    public void OnShowScreen()
    {
        StatsLists.ResetAnimatedRootPosition();
        UpdateScreen();
    }

    /// <summary>Back to the collection of robots; the way to the lobby is its tab.</summary>
    public void BackButtonClicked()
    {
        UIEffectManager.PlayClickDefaultButtonEffects();
        OnRobotCollectionButtonPressed();
    }

    public void OnRobotCollectionButtonPressed() => GUIManager.ShowPopupOnce<RobotSelectPopup>(PopupType.RobotSelectPopup, popup =>
        popup.OnBeforeDelayedHide += _ =>
        {
            if (this.IsLive() && IsOpen) Stage.UpdateGarageVehicle(popup.SelectedRobotType);
        });

    public void ShowRobotStatsPopup() =>
        GUIManager.ShowPopupOnce<RobotStatsPopup>(PopupType.RobotStatsPopup, popup => popup.Initialize(Robot));

    protected override void OnActivated()
    {
        currencies = PlayerProfile.GetModelController<CurrenciesModelController>();
        robots = PlayerProfile.GetModelController<RobotsModelController>();
        currencies.OnCoinsAmountChanged += OnCoinsChanged;
        robots.OnCardsChanged += OnRobotCardsChanged;
        GarageManager.OnVehicleSwitched += OnVehicleSwitched;
        LocalizationItemManager.OnLanguageChanged += UpdateScreen;
        OnShowScreen();
        UpgradeButton.StartBounce();
    }

    protected override void OnDeactivated()
    {
        currencies.OnCoinsAmountChanged -= OnCoinsChanged;
        robots.OnCardsChanged -= OnRobotCardsChanged;
        GarageManager.OnVehicleSwitched -= OnVehicleSwitched;
        LocalizationItemManager.OnLanguageChanged -= UpdateScreen;
        levelPresentation?.Kill();
        starPresentation?.Kill();
    }

    void OnCoinsChanged(ChangeableValue<long> coins) => UpdateOffers();
    void OnRobotCardsChanged(int amount, RobotNameType robot) => UpdateOffers();

    void OnVehicleSwitched(int index)
    {
        if (Navigation.State == GameState.SelectVehicle) UpdateScreen();
    }

    // The missing cards and their price are those of the popup to which the button leads.
    void ShowCardPrice(RobotNameType robot, RobotStanding standing)
    {
        var pack = RobotOfferConfig.RobotCardOffers.Find(offer => offer.RobotType == robot);
        CardPriceRoot.Active = pack.CardsCount > 0 && standing is { OffersStar: true, HasCardsForStar: false };
        if (!CardPriceRoot.Active) return;
        int missing = standing.StarPrice - standing.Cards;
        CardPackText.SetConvertedValue(missing, CountConverter.XPrefix);
        CardPriceText.SetConvertedValue(missing * pack.PriceKey / pack.CardsCount);
    }

    void UpdateScreen()
    {
        starPresentation?.Complete();
        var (robot, names) = (Robot, ServiceLocator.GetManager<LocalizationItemManager>());
        NameText.Text = names.VehicleRobotNameTitle(robot);
        RarityText.Text = names.VehicleRarityType(robot);
        ServiceLocator.GetManager<SpriteManager>().SetRobotRarityBackground(Vehicles.GetRarity(robot), RarityBackground, LifeToken);
        SkillView.Show(Vehicles.GetSkills(robot)[0]);
        LockPanel.Show(robot);
        ChainButton.Interactable = Vehicles.IsRobotUnlocked(robot);
        StatsView.ForceUpdateStats(robot);
        SkipButton.Active = false;
        UpdateOffers();
    }

    void UpdateOffers()
    {
        var (robot, standing) = (Robot, new RobotStanding(Robot));
        LevelText.Text = $"{Texts.Translate("level_text")}: {standing.Level}/{standing.LevelCap}";
        UpgradeButton.Show(standing, affordable: currencies.CoinsAmount >= standing.LevelPrice);
        MaxPanel.Active = standing is { IsUnlocked: true, OffersLevel: false };
        MaxHint.Active = standing.OffersStar;
        AbilityUpgradeButton.Active = standing.OffersStar;
        AbilityUpgradeIndicator.Active = standing.HasCardsForStar;
        ShowCardPrice(robot, standing);
        CollectionIndicator.SetText(Vehicles.RobotDataConfig.Robots.Keys.Except([robot]).Any(Vehicles.ShouldShowIndicator));

        int cardsWanted = Math.Max(1, standing.StarPrice);
        int cardsShown = standing.StarPrice > 0 ? Math.Clamp(standing.Cards, 0, cardsWanted) : cardsWanted;
        LevelView.SetupProgressBarWithMaxText(cardsWanted, cardsShown, showMax: standing.HasCardsForStar);
        LevelView.SetUnlock(standing.IsUnlocked);

        // A new star lights up at its moment of the presentation, not when it is paid for.
        if (starPresentation is { IsActive: true }) return;
        LevelView.SetupLevel(standing.AbilityProgressIndex);
        Abilities.Refresh(robot);
    }
}
