/*
 * Builds the controls of the vehicle selection screen and wires them to a RobotScreen that it
 * creates itself. Build makes that object first, then calls a small builder for each control, and
 * these hand their labels, images and buttons to the screen or its views through out arguments.
 * Flank and Offer place a finished control for tall and wide windows, so its builder need not know
 * where it will stand. The order of the calls matters, because RobotPanels.Build and the feedbacks
 * read fields that earlier builders set. Presses end in methods of RobotScreen or SkillView.
 */
namespace Screens;

/// <summary>The robot screen: the name above the robot, its numbers and abilities beneath or beside it, and what improves them.</summary>
static class RobotPage
{
    /// <summary>From the bottom of the window to the middle of the buttons under the panels, and of those that flank the robot.</summary>
    const float OffersY = 348, FlankY = 1130;

    /// <summary>The same for the lowest row of a wide window; and from its middle to that of the buttons under the panels.</summary>
    const float WideFootY = 160, WideOffersY = -330;

    /// <summary>
    /// In a wide window slots -1, 0 and 1 stand at 870 - 250, 870 and 870 + 250, so at 620, 870 and
    /// 1120, which leaves 82 between two buttons of 168.
    /// </summary>
    const float OfferHeight = 156, FlankSize = 168, FlankX = 415, FlankStep = 250;

    public static SceneObject Build()
    {
        // Abilities and LockPanel must exist before the tree does: Title and RobotPanels.Build
        // write into the first, Locked into the second. The other views are made by their builders
        // and come back through As.
        var screen = new RobotScreen
        {
            Abilities = new(), LockPanel = new(), RobotOfferConfig = Assets.Load<RobotOfferConfig>(GameTables.CardPrices),
        };
        // Arguments run from left to right, and this relies on it. Skill sets screen.SkillView,
        // into which RobotPanels.Build later writes the skill's description; the panels in turn
        // set screen.LevelText, whose transform the punch feedback takes after Holding. With the
        // panels above the skill, there would be no view to write into.
        var page = Ui.Box("Page").Stretched().Holding(
                Title(screen),
                Ui.IconButton("icons/back", Theme.Slate).Named("Back").Sounding(default)
                    .Calls<RobotScreen>(robot => robot.BackButtonClicked())
                    .ByShape((it, wide) => it.Anchored(Alignment.TopLeft, Theme.Gap, -Theme.Gap - (wide ? 0 : LobbyBars.TopHeight))),
                Flank(Skill().As(out screen.SkillView), tall: new(-FlankX, FlankY), wideSlot: -1),
                Flank(Chain().As(out screen.ChainButton), tall: new(FlankX, FlankY + FlankStep + Theme.Gap), wideSlot: 0),
                Flank(Collection(screen), tall: new(FlankX, FlankY), wideSlot: 1),
                Ui.Button("robot.skip", Theme.Slate, textSize: Theme.BodyText).Sized(300, 96).Inactive().As(out screen.SkipButton)
                    .Calls<RobotScreen>(robot => robot.OnSkipButtonClicked()),
                RobotPanels.Build(screen),
                Offer(LevelUp().As(out screen.UpgradeButton), side: -1),
                Offer(Capped(screen), side: -1),
                Offer(StarUp(screen), side: 1),
                Locked(screen.LockPanel),
                LobbyBars.Status(),
                LobbyBars.Bottom(ScreenType.SelectVehicle),
                Ui.Spotlight().As(out screen.TouchBlocker))
            .With(screen.Abilities).With(screen.LockPanel)
            .With(screen.UpgradeFeedback = new(new SoundFeedback("sounds/power-up")))
            .With(screen.UpdateFeedback = new(new PunchFeedback(screen.LevelText.Transform)))
            .With(screen.AbilityUpgradeFeedback = new(new SoundFeedback("sounds/level-up")));
        // Comes after the page has its children, since it searches them: Back is found by the name
        // given above, so the two strings must stay equal, and UpgradeButton is set only while the
        // offers are built.
        page.With(new RobotScreenTutorialController
        {
            RobotScreen = screen, TouchBlocker = screen.TouchBlocker,
            UpgradeButton = screen.UpgradeButton.Require<Button>(), BackButton = page.Find("Back")!.Require<Button>(),
            AppearTutorialAction = "robot_screen", UpgradedAction = "robot_upgraded",
        });
        return Ui.Screen(ScreenType.SelectVehicle, page, screen).Widescreen().Focusing(screen.UpgradeButton.Require<Button>());
    }

    static SceneObject Title(RobotScreen screen)
    {
        const float StarSize = 58;
        var stars = Ui.Stars(lit: 1, of: RobotPanels.Stars, StarSize);
        // Collected before the row gets its padding and plate, so that the array is filled from
        // what Ui.Stars made and nothing else.
        screen.Abilities.StarsAboveRobot = [.. stars.AllInChildren<Image>()];
        stars.Padded(new Padding(18, 18, 2, 12)).Backed(Plates.Panel(Theme.Slate, Theme.SmallRadius));
        var rarity = Ui.Image().As(out screen.RarityBackground).Sized(290, 72)
            .Holding(Ui.Label(size: Theme.BodyText).Stretched(Theme.Gap, Theme.Gap, 0, Theme.Lift).As(out screen.RarityText));
        return Ui.Column(gap: 0, Ui.Label(size: 84).As(out screen.NameText), Ui.Row(Theme.Gap / 2, rarity, stars))
            .ByShape(
                tall => tall.Anchored(Alignment.Top, y: -LobbyBars.TopHeight),
                wide => wide.Pinned(Alignment.Centre, -RobotPanels.WideX, 585));
    }

    /// <param name="wideSlot">Its place in the row under the abilities of a wide window, from -1 to 1.</param>
    static SceneObject Flank(SceneObject button, Vector2 tall, int wideSlot) => button.Sized(FlankSize, FlankSize + Theme.Lift).ByShape(
        it => it.Pinned(Alignment.Bottom, tall.X, tall.Y),
        it => it.Pinned(Alignment.Bottom, RobotPanels.WideX + wideSlot * FlankStep, WideFootY + Theme.Gap));

    /// <summary>
    /// A side of -1 is left and 1 is right. In a tall window the middles lie at -260 and 260 and
    /// the width is 500, so the pair covers -510 to -10 and 10 to 510, with 20 between them. In a
    /// wide one each stands under the panel of its side.
    /// </summary>
    static SceneObject Offer(SceneObject button, int side) => button.ByShape(
        tall => tall.Pinned(Alignment.Bottom, side * RobotPanels.TallX, OffersY).Sized(500, OfferHeight),
        wide => wide.Pinned(Alignment.Centre, side * RobotPanels.WideX, WideOffersY).Sized(620, OfferHeight));

    /// <summary>
    /// The label hangs below its button: its middle is 54 under the lower edge and its height 84,
    /// so it begins 12 below that edge. Its width of 240 stays under FlankStep, which keeps
    /// neighbours in the wide row apart.
    /// </summary>
    static SceneObject Caption(SceneObject label) => label.Sized(240, 84).Aligned(Alignment.Top).Pinned(Alignment.Bottom, y: -54);

    static SceneObject Skill()
    {
        // Made before the tile because the out arguments below fill its fields while the tile is
        // put together; With then attaches it, so that presses reach it and Build can take it from
        // the tile.
        var view = new SkillView();
        var message = Ui.Image(Plates.Panel(Theme.Orange, Theme.SmallRadius)).Sized(250, 120).Pinned(Alignment.Top, y: 72)
            .Holding(Ui.Label(size: Theme.SmallText).Stretched(Theme.Gap / 2).As(out view.MessageText));
        // The radius is half of FlankSize, 84, which rounds the sides fully. The lock and the
        // message start inactive and are handed to the view, which has the references to show
        // them.
        var tile = Ui.Button(Theme.Night, FlankSize / 2,
                Ui.Icon().Stretched().As(out view.Frame),
                Ui.Icon(size: FlankSize * 0.66f).As(out view.Icon),
                Ui.Icon("icons/lock").Anchored(Alignment.TopRight).Inactive().As(out view.LockIcon),
                Caption(Ui.Label(size: Theme.SmallText + 2).As(out view.Title)),
                message.Inactive().As(out view.MessageObject))
            .Named("Skill").With(view).Calls<SkillView>(skill => skill.OnSkillMessagePressed())
            .With(view.AnimateStartedFeedback = new(new SoundFeedback("sounds/reward")));

        // Only a locked skill has something to say.
        tile.Require<Button>().Interactable = tile.Require<ButtonLook>().GreysWhenOff = false;
        return tile;
    }

    static SceneObject Chain() => Ui.Button(Theme.Orange, Theme.Radius,
            Ui.Icon("icons/gift", FlankSize * 0.7f), Caption(Ui.Text("robot.chain", Theme.SmallText + 2)))
        .Named("Chain").Sounding(default).Calls<RobotScreen>(robot => robot.OnChainButtonPressed());

    /// <summary>
    /// The indicator goes to the screen and not to a view of its own, so it is RobotScreen that has
    /// to keep it up to date.
    /// </summary>
    static SceneObject Collection(RobotScreen screen) => Ui.Button(Theme.Blue, Theme.Radius,
            Ui.Icon("icons/robot", FlankSize * 0.7f), Caption(Ui.Text("robot.collection", Theme.SmallText + 2)),
            Ui.Indicator().As(out screen.CollectionIndicator))
        .Named("Collection").Calls<RobotScreen>(robot => robot.OnRobotCollectionButtonPressed());

    static SceneObject LevelUp()
    {
        // Holds the caption, price and badge of this one button. Build reads it back as
        // screen.UpgradeButton, and both the tutorial and the first focus then ask it for the
        // Button on the same object.
        var button = new RobotUpgradeButton { LackColour = Theme.Bad };
        return Ui.Button(Theme.Green, Theme.Radius,
                Ui.Column(gap: 0,
                    Ui.Label(size: Theme.LabelText).As(out button.Caption),
                    Ui.Amount("icons/coin", size: Theme.ButtonText).Having(out button.Price)),
                Ui.Badge().As(out button.Indicator))
            .Named("LevelUp").With(button).Calls<RobotScreen>(robot => robot.OnUpgradeButtonPressed());
    }

    /// <summary>
    /// Offer gives this the same side and size as the level button, so the two cover each other
    /// exactly and only one should be active at a time. MaxPanel is the reference by which the
    /// screen switches it.
    /// </summary>
    static SceneObject Capped(RobotScreen screen) => Ui.Column(gap: 0,
            Ui.Title("robot.capped", Theme.LabelText).Filling(),
            Ui.Paragraph("robot.capped.hint", Theme.SmallText).Filling().As(out screen.MaxHint))
        .Named("Capped").Padded(Theme.Gap / 2).Backed(Plates.Well(Theme.Radius)).As(out screen.MaxPanel);

    /// <summary>
    /// Holding adds the badge and the price to a button that already has its caption and icon. Both
    /// are kept by the screen, apart from the button, so each can change while the button stays.
    /// </summary>
    static SceneObject StarUp(RobotScreen screen) => Ui.Button("robot.star", Theme.Purple, Ui.Icon("icons/star"), Theme.LabelText)
        .Holding(Ui.Badge().As(out screen.AbilityUpgradeIndicator), CardPrice(screen))
        .Named("StarUp").As(out screen.AbilityUpgradeButton).Calls<RobotScreen>(robot => robot.OnAbilityUpgradeButtonPressed());

    /// <summary>
    /// Sits astride the lower edge of the star button: it is 52 high and its middle lies Theme.Lift
    /// below that edge. The pack size and the gem price share one root, so that both can be hidden
    /// together.
    /// </summary>
    static SceneObject CardPrice(RobotScreen screen) => Ui.Image(Plates.Rounded(26)).Tinted(Theme.Ink).Sized(320, 52)
        .Pinned(Alignment.Bottom, y: -Theme.Lift).As(out screen.CardPriceRoot).Holding(Ui.Row(
            Ui.Amount("icons/card", size: Theme.SmallText).Having(out screen.CardPackText),
            Ui.Amount("icons/gem", size: Theme.SmallText).Having(out screen.CardPriceText)));

    /// <summary>
    /// In a tall window its width of 1020 reaches from -510 to 510, just the span of the two offers
    /// at the same height. In a wide one it takes the width of the left panel and covers only the
    /// offer on that side. The unlock button lies over the text panel as a sibling, so each can be
    /// switched alone.
    /// </summary>
    static SceneObject Locked(RobotLockPanel view) => Ui.Box("Locked").Holding(
            Ui.Row(Ui.Icon("icons/lock", 96), Ui.Label().Filling().Flexible().As(out view.Text))
                .Padded(Theme.Gap).Stretched().Backed(Plates.Panel(Theme.Deep)).As(out view.Panel),
            Ui.Button("ui.unlock", Theme.Green, Ui.Amount("icons/gem").Having(out view.Price)).Sized(640, OfferHeight)
                .As(out view.BuyButton).Calls<RobotScreen>(robot => robot.OnAlfaButtonPressed()))
        .ByShape(
            tall => tall.Sized(1020, OfferHeight).Pinned(Alignment.Bottom, y: OffersY),
            wide => wide.Sized(RobotPanels.WideSize.X, OfferHeight).Pinned(Alignment.Centre, -RobotPanels.WideX, WideOffersY));
}
