/*
 * Shows the selected robot and keeps the page in step with the player's coins, cards, language and
 * choice of robot. Build makes the controls in an order that lets later ones use the views of
 * earlier ones. OnActivated then subscribes to the managers and draws the page through
 * UpdateScreen. That redraws what depends on the robot and ends in UpdateOffers, which alone is
 * enough when only coins or cards change. Both share starPresentation, the running show of a new
 * star: UpdateScreen completes it, and UpdateOffers draws around it.
 */
namespace Screens;

/// <summary>
/// Describes the robot that the garage shows: its name above it, its numbers and abilities beneath or beside it.
/// Here coins become levels, and cards become stars.
/// </summary>
public sealed partial class RobotScreen : GUIScreen
{
    /// <summary>From the bottom of the window to the middle of the buttons that flank the robot; in a wide one they stand lower.</summary>
    const float FlankY = 1156, WideFootY = 160;

    const float FlankSize = 168, FlankX = 415, FlankStep = 250, HeaderHeight = 88;

    /// <summary>
    /// These are null until Build has run, since the builders fill them through out arguments.
    /// </summary>
    internal Label LevelText = null!;
    internal RobotStatsLists StatsLists = null!;
    internal RobotStatsView StatsView = null!;
    internal RobotAbilities Abilities = null!;
    internal SkillView SkillView = null!;
    Label nameText = null!, rarityText = null!;
    Image rarityPlate = null!;

    /// <summary>Opens the robot's gifts; greyed while the player lacks the robot.</summary>
    Button chainButton = null!;

    /// <summary>Over a robot of the player's: the button by which it will fight, or the word that it does.</summary>
    internal SceneObject SelectButton = null!, FightsNext = null!;

    /// <summary>Leads to all robots. Of a locked one, nothing else is to be done here.</summary>
    SceneObject collectionButton = null!;

    /// <summary>On the collection's button: another robot can have a star now.</summary>
    NewItemsIndicator collectionIndicator = null!;

    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();
    static GarageManager Garage => ServiceLocator.GetManager<GarageManager>();
    /// <summary>
    /// The robot on show, which need not be the one that fights. It is asked for anew at each use,
    /// so a method that may change the selection, or must stay with one robot throughout, should
    /// keep it in a local.
    /// </summary>
    static RobotNameType Robot => Vehicles.GetSelectedRobot();

    /// <summary>
    /// Returns the finished screen. The steps depend on each other: Stars needs SkillView, Title
    /// needs Abilities, and the feedback and the tutorial need the label and buttons made before
    /// them.
    /// </summary>
    public static SceneObject Build()
    {
        var screen = new RobotScreen();
        var collection = screen.Collection().As(out screen.collectionButton);
        // Placed by hand and not by Flank, as it keeps its own size. In a wide window it stands at
        // 870 - 250 = 620, one step left of slot 0.
        var skill = SkillView.Build().As(out screen.SkillView).ByShape(
            tall => tall.Pinned(Alignment.Bottom, Theme.Gap - FlankX, FlankY - Theme.Gap),
            wide => wide.Pinned(Alignment.Bottom, SidePanel.WideX - FlankStep, WideFootY));
        // Stats runs before Stars, and both before Title, which takes its row of stars from the
        // Abilities that Stars sets. Written inline among the page's children, after Title, they
        // would come too late.
        var panels = RobotStatsLists.Build(screen.Stats(), screen.Stars()).As(out screen.StatsLists);
        var page = Ui.Box("Page").Stretched().Holding(
            screen.Title(),
            screen.Choice(),
            skill,
            Flank(Chain().As(out screen.chainButton), tall: new(FlankX, FlankY + FlankStep + Theme.Gap), wideSlot: 0),
            Flank(collection, tall: new(FlankX, FlankY), wideSlot: 1),
            panels);
        // Offers is an iterator, so its body runs only as it is spread here. Until then
        // UpgradeButton, LockPanel and the star button are null, which is why whatever uses them
        // follows below.
        page.Holding([.. screen.Offers()]).Holding(
            StatusBar.Build(),
            BottomBar.Build(ScreenType.SelectVehicle),
            Ui.Spotlight().As(out SingleSpotTouchBlocker guide));

        var upgrade = screen.UpgradeButton.Require<Button>();
        // Cannot be set where the field is declared, because the punch needs the transform of
        // LevelText, which exists only once Stats has run.
        screen.upgradeFeedback = new(new SoundFeedback("sounds/power-up"), new PunchFeedback(screen.LevelText.Transform));
        page.With(screen.upgradeFeedback).With(screen.abilityUpgradeFeedback)
            .With(new RobotScreenTutorialController(guide, screen, upgrade, collection.Require<Button>()));
        return Ui.Screen(ScreenType.SelectVehicle, page, screen).Widescreen().Focusing(upgrade);
    }

    public override void AndroidBackButtonPressed()
    {
        UIEffectManager.PlayClickDefaultButtonEffects();
        Navigation.State = GameState.Lobby;
    }

    /// <summary>
    /// Subscribes first and draws afterwards. Some actions count on these events to refresh the
    /// page: OnAlfaButtonPressed, for one, unlocks the robot without redrawing anything itself.
    /// </summary>
    protected override void OnActivated()
    {
        var (wallet, robots) = (Till.Wallet, VehicleManager.Robots);
        Listen(wallet.OnCoinsAmountChanged, OnCoinsChanged);
        Listen(robots.OnCardsChanged, OnRobotCardsChanged);
        Listen(GarageManager.OnVehicleSwitched, OnVehicleSwitched);
        Listen(robots.OnRobotUnlocked, _ => UpdateScreen());
        Listen(LocalizationItemManager.OnLanguageChanged, UpdateScreen);
        UpdateScreen();
        UpgradeButton.StartBounce();
    }

    /// <summary>
    /// Killed and not completed, as the page is closing. Nothing is lost by it, for the next
    /// opening runs UpdateScreen, which draws level and stars from the current state.
    /// </summary>
    protected override void OnDeactivated() => starPresentation?.Kill();

    void OnCoinsChanged(ChangeableValue<long> coins) => UpdateOffers();
    /// <summary>
    /// Must not call UpdateScreen. BuyStar starts its presentation before it pays, and the change
    /// of cards may arrive during the payment; UpdateScreen would complete the presentation at
    /// once, while UpdateOffers leaves the stars alone as long as it runs.
    /// </summary>
    void OnRobotCardsChanged(int amount, RobotNameType robot) => UpdateOffers();

    void OnVehicleSwitched(int index)
    {
        // The garage can also switch while another screen is in front. The index is not needed,
        // since Robot asks for the selection itself.
        if (Navigation.State == GameState.SelectVehicle) UpdateScreen();
    }

    void UpdateScreen()
    {
        // Goes first so that IsLightingStar is false by the time UpdateOffers runs. Otherwise that
        // would return early and leave the level and stars of the previous robot on the page.
        starPresentation?.Complete();
        var robot = Robot;
        nameText.Text = NameOf(robot);
        rarityText.Text = ServiceLocator.GetManager<LocalizationItemManager>().VehicleRarityType(robot);
        rarityPlate.Colour = CardUI.SwatchOf(Vehicles.GetRarity(robot)).Bottom;
        // Only the first skill is shown, so each robot must have at least one; an empty list would
        // throw here and leave the rest of the page undrawn.
        SkillView.Show(Vehicles.GetSkills(robot)[0]);
        LockPanel.Show(robot);
        chainButton.Interactable = Vehicles.IsRobotUnlocked(robot);
        StatsView.ForceUpdateStats(robot);
        UpdateOffers();
    }

    static string NameOf(RobotNameType robot) => ServiceLocator.GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);

    /// <summary>
    /// The choice is read as the popup closes, not at each pick within it, so browsing there leaves
    /// the garage as it is.
    /// </summary>
    void OnRobotCollectionButtonPressed() => GUIManager.ShowPopupOnce<RobotSelectPopup>(PopupType.RobotSelectPopup, popup =>
        popup.OnBeforeDelayedHide.Add(_ =>
        {
            // By the time the popup hides, this screen may be destroyed or closed, or the choice
            // may be the robot already shown. In none of these cases may the garage or the focus
            // change.
            if (!this.IsLive() || !IsOpen || popup.SelectedRobotType == Robot) return;
            Garage.UpdateGarageVehicle(popup.SelectedRobotType);
            PassFocusOn();
        }));

    void OnSelectButtonPressed()
    {
        if (!IsOpen) return;
        CurrentRun.Controller.SetRobot(Robot);
        // No event for this choice is listened to, so the page is refreshed by hand: the robot is
        // compared with the equipped one again, to choose between the button and the word.
        UpdateOffers();
    }

    void OnChainButtonPressed() => SpecialOfferPopup.Open(Robot);

    void ShowRobotStatsPopup() =>
        GUIManager.ShowPopupOnce<RobotStatsPopup>(PopupType.RobotStatsPopup, popup => popup.Initialize(Robot));

    SceneObject Title()
    {
        var rarity = Ui.Plaque(64, Ui.Label(size: Theme.BodyText).As(out rarityText), out rarityPlate).Wide(270);
        return Ui.Column(gap: 0, Ui.Label(size: 84).As(out nameText), Ui.Row(Theme.Gap / 2, rarity, Abilities.RowAboveRobot()))
            .ByShape(
                tall => tall.Anchored(Alignment.Top, y: -LobbyBars.TopHeight),
                wide => wide.Pinned(Alignment.Centre, -SidePanel.WideX, 585));
    }

    /// <summary>
    /// Both children fill the same box and UpdateOffers keeps them from showing together: the
    /// button needs an unlocked robot that is not equipped, the word an equipped one. For a locked
    /// robot that is not equipped, neither shows.
    /// </summary>
    SceneObject Choice() => Ui.Box("Choice").Sized(360, 100).Holding(
            Ui.Button("equip", Theme.Yellow, textSize: Theme.ButtonText).Named("Select").Stretched().As(out SelectButton)
                .Calls<RobotScreen>(it => it.OnSelectButtonPressed()),
            Ui.Text("robot.fights").Tinted(Theme.Good).Stretched().As(out FightsNext))
        .ByShape(
            tall => tall.Pinned(Alignment.Top, y: -LobbyBars.TopHeight - 230),
            wide => wide.Pinned(Alignment.Top, y: -230));

    SceneObject Stats()
    {
        // The two lines are 50 and 42 high, 92 together in a box of 88, so the lower one is let
        // down by 4 to keep them from overlapping.
        var header = Ui.Row(
            Ui.Box().High(HeaderHeight).Flexible().Holding(
                Ui.Label(size: Theme.ButtonText).Tinted(Theme.Sky).Aligned(Alignment.Left)
                    .Across(Alignment.Top, 50, margin: 0).As(out LevelText),
                Ui.Paragraph("robot.sharedLevel", Theme.SmallText).Aligned(Alignment.Left).Across(Alignment.Bottom, 42, y: -4, margin: 0)),
            Ui.Button("robot.stats", Theme.Slate, textSize: Theme.SmallText + 2).Sized(290, HeaderHeight)
                .Calls<RobotScreen>(it => it.ShowRobotStatsPopup()));
        return Ui.Column(gap: Theme.Gap / 2, header.High(HeaderHeight).Filling(), RobotStatsView.Build().As(out StatsView));
    }

    /// <summary>
    /// The level view is built as an argument, so LevelView is set before Abilities. SkillView must
    /// have been set earlier by Build, or null is passed on.
    /// </summary>
    SceneObject Stars() => RobotAbilities.Build(SkillView, RobotLevelView.Build().As(out LevelView)).As(out Abilities);

    /// <param name="wideSlot">Its place in the row under the abilities of a wide window, 0 or 1.</param>
    static SceneObject Flank(SceneObject button, Vector2 tall, int wideSlot) => button.Sized(FlankSize, FlankSize + Theme.Lift).ByShape(
        it => it.Pinned(Alignment.Bottom, tall.X, tall.Y),
        it => it.Pinned(Alignment.Bottom, SidePanel.WideX + wideSlot * FlankStep, WideFootY + Theme.Gap));

    static SceneObject Caption(SceneObject label) => label.Sized(240, 84).Aligned(Alignment.Top).Pinned(Alignment.Bottom, y: -54);

    /// <summary>
    /// The mark depends on a condition that asks for Robot each time it is evaluated, so it follows
    /// the selection and needs no call from UpdateScreen.
    /// </summary>
    static SceneObject Chain() => Ui.Button(Theme.Orange, Theme.Radius,
            Ui.Icon("icons/gift", FlankSize * 0.7f), Caption(Ui.Text("robot.chain", Theme.SmallText + 2)))
        .Named("Chain").Calls<RobotScreen>(it => it.OnChainButtonPressed()).MarkedWhile(static () => RobotChains.HasActiveChain(Robot));

    /// <summary>
    /// Not static like Chain, because it stores the indicator in this screen. UpdateOffers sets
    /// that from the other unlocked robots and leaves out the one on show, whose star has its own
    /// button.
    /// </summary>
    SceneObject Collection() => Ui.Button(Theme.Blue, Theme.Radius,
            Ui.Icon("icons/robot", FlankSize * 0.7f), Caption(Ui.Text("robot.collection", Theme.SmallText + 2)),
            Ui.Indicator().As(out collectionIndicator))
        .Named("Collection").Calls<RobotScreen>(it => it.OnRobotCollectionButtonPressed());
}
