/*
 * Builds the two panels with the robot's numbers and abilities, and the tabs that open or fold
 * them. Build creates the RobotStatsLists that the tabs talk to, then has Stats and Abilities make
 * the contents, Side wrap each in a sliding panel and Tab add its button. On the way the builders
 * fill the views that RobotScreen keeps. Abilities must find screen.Abilities and screen.SkillView
 * already set, so the caller has to create both before it calls Build.
 */
namespace Screens;

/// <summary>
/// The two panels of the robot screen: one of what levels give, one of what stars give. In a tall window each has a tab over its offer,
/// in a wide one a head that folds it.
/// </summary>
static class RobotPanels
{
    /// <summary>
    /// Sets the length of the star row in the title as well as the number of ability lines: one for
    /// the skill and Stars - 1, so four, for the rest.
    /// </summary>
    public const int Stars = 5;

    /// <summary>From the middle of the window to that of a tab and its offer; in a wide window, of its panel too.</summary>
    public const float TallX = 260, WideX = 870;

    /// <summary>From the bottom of a tall window to the middle of the tabs, and of the panels.</summary>
    const float TabsY = 486, PanelsY = 730;

    /// <summary>From the middle of a wide window to that of the heads, and of the panels that hang from them.</summary>
    const float WideTabsY = 430, WidePanelsY = 84;

    /// <summary>
    /// The slide distance is given a sign by the side, so the hidden positions are -413 for the
    /// left panel and 413 for the right one.
    /// </summary>
    const float HeaderHeight = 80, SlideDistance = 413;

    /// <summary>
    /// Fits under the wide heads: a panel's top is at 84 + 300 = 384, and a head of height 84
    /// around 430 ends at 388. The locked panel of the page borrows the width.
    /// </summary>
    public static readonly Vector2 WideSize = new(720, 600);

    /// <summary>
    /// Fits between its neighbours: around 730 a height of 384 begins at 538, while the tabs, 92
    /// high around 486, end at 532. A taller panel would need PanelsY raised by half the
    /// difference.
    /// </summary>
    static readonly Vector2 TallSize = new(1020, 384);
    /// <summary>
    /// The wide presets are copies of this with another Offset, so a change to its other two values
    /// moves them too. The tall ones for an offset view state their own.
    /// </summary>
    static readonly RobotStatsLists.CameraPreset Centred = new(Vector3.Zero, 0.5f, 0.51f);

    public static SceneObject Build(RobotScreen screen)
    {
        var lists = screen.StatsLists = new RobotStatsLists
        {
            Tall = new(Centred, new(new(0.2f, 0.7f, -3.8f), 0.5f, 0.4f), new(new(-0.2f, 0.7f, -3.8f), 0.5f, 0.4f)),
            Wide = new(Centred, Centred with { Offset = new(0.2f, 0, 0) }, Centred with { Offset = new(-0.2f, 0, 0) }),
            WideFrom = WindowShape.WideFrom,
        };
        // The order of the children counts: Having sets lists.Primary and lists.Secondary, and the
        // tabs are then stored in a field of each. With the tabs first, there would be no panel to
        // store them in.
        return Ui.Box("Panels").Stretched().With(lists).Holding(
            Side("Stats", side: -1, Stats(screen)).Having(out lists.Primary),
            Side("Abilities", side: 1, Abilities(screen)).Having(out lists.Secondary),
            Ui.Box("Tabs").Stretched().Holding(
                Tab("robot.numbers", side: -1, it => it.TogglePrimaryStatsList()).As(out lists.Primary.Tab),
                Tab("robot.abilities", side: 1, it => it.ToggleSecondaryStatsList()).As(out lists.Secondary.Tab)));
    }

    /// <summary>
    /// The outer box has the place and size for each window shape, and the body within it carries
    /// the panel. In a tall window both sides get the same place, so they lie over each other; in a
    /// wide one they stand 870 to either side.
    /// </summary>
    static SceneObject Side(string name, int side, SceneObject body)
    {
        var panel = new SidePanel { HiddenX = side * SlideDistance };
        body.Padded(new Padding(Theme.Gap, Theme.Gap, 16, 30)).Stretched().Backed(Plates.Panel(Theme.Night))
            .With(new UiGroup()).As(out panel.Body);
        return Ui.Box(name).Holding(body.With(panel)).ByShape(
            tall => tall.Pinned(Alignment.Bottom, y: PanelsY).Sized(TallSize.X, TallSize.Y),
            wide => wide.Pinned(Alignment.Centre, side * WideX, WidePanelsY).Sized(WideSize.X, WideSize.Y));
    }

    /// <summary>
    /// The term serves as the text and as the object's name. The blue face is the part that
    /// TwoStateActiveElement switches, leaving the dark button beneath for the other state. Its
    /// width is that of the offer in a tall window and of the panel in a wide one.
    /// </summary>
    static SceneObject Tab(string term, int side, Action<RobotStatsLists> press)
    {
        var chosen = Ui.Image(Plates.Face(Theme.Blue, Theme.SmallRadius)).Stretched();
        return Ui.Button(Theme.Night, Theme.SmallRadius, chosen, Ui.Text(term).Stretched(Theme.Gap, Theme.Gap, 0, Theme.Border))
            .Named(term).Calls(press).ByShape(
                tall => tall.Sized(500, 92).Pinned(Alignment.Bottom, side * TallX, TabsY),
                wide => wide.Sized(WideSize.X, 84).Pinned(Alignment.Centre, side * WideX, WideTabsY))
            .With(new TwoStateActiveElement { Active = chosen });
    }

    static SceneObject Stats(RobotScreen screen)
    {
        var view = screen.StatsView = new RobotStatsView();
        var formats = Assets.Load<RobotViewStatsConfig>(GameTables.StatViews);
        var header = Ui.Row(
            Ui.Label(size: Theme.ButtonText).Tinted(Theme.Sky).Aligned(Alignment.Left).Filling().Flexible().As(out screen.LevelText),
            Ui.Button("robot.stats", Theme.Slate, textSize: Theme.SmallText + 2).Sized(290, HeaderHeight)
                .Calls<RobotScreen>(robot => robot.ShowRobotStatsPopup()));
        // The cell size of one is only a start, as InColumns sets the real ones. Tall: three tiles
        // of 316 take 948 of the panel's 1020. Wide: three rows of 146 take 438 of 600, and the
        // header 80 more; gaps and padding must fit in the rest.
        var tiles = Ui.Grid(columns: 3, Vector2.One, Theme.Gap / 2,
            Stat(formats.DamageViewData, "robot.dps").As(out view.DamageView),
            Stat(formats.HealthViewData).As(out view.HealthView),
            Stat(formats.SpeedViewData).As(out view.MovementSpeedView));
        return Ui.Column(gap: Theme.Gap / 2, header.High(HeaderHeight).Filling(),
            tiles.InColumns(tall: (3, new(316, 240)), wide: (1, new(672, 146)))).With(view);
    }

    /// <summary>
    /// A given term replaces only the visible name, as for damage; the object is still named after
    /// stat.NameKey. The multiplier is handed over here, so the view can scale a raw value before
    /// it shows it.
    /// </summary>
    static SceneObject Stat(StatHeaderViewData stat, string? term = null)
    {
        var view = new RobotStatsElementView { TextMultiplier = stat.ViewFormat.Multiplier };
        return Ui.Image(Plates.Well()).Named(stat.NameKey).With(view).Holding(
            Ui.Icon(stat.IconReference).Placed(tall: new(new(0, 64), new(84)), wide: new(new(-250, 0), new(112))),
            Ui.Paragraph(term ?? stat.NameKey).Placed(
                tall: new(new(0, -80), new(296, 44), Alignment.Centre), wide: new(new(80, 38), new(480, 44), Alignment.Left)),
            Ui.Label(size: Theme.TitleText).As(out view.Text).Placed(
                tall: new(new(0, -18), new(296, 84), Alignment.Centre), wide: new(new(80, -24), new(480, 84), Alignment.Left)));
    }

    static SceneObject Abilities(RobotScreen screen)
    {
        var view = screen.Abilities;
        view.ActiveSprite = Assets.Load<Sprite>("icons/star");
        view.NoActiveSprite = Assets.Load<Sprite>("icons/star-empty");
        view.ActiveColour = Theme.Good;
        view.NoActiveColour = Theme.Steel.Top;

        // ToList is needed: the lines are gone through several times, and a lazy query would build
        // new objects on each pass, so the view would hold labels that are not on the page.
        var lines = Enumerable.Range(1, Stars - 1).Select(_ => Ability(Ui.Paragraph())).ToList();
        view.Descriptions = [.. lines.Select(line => line.InChildren<Label>()!)];
        view.StarFeedbacks = [.. lines.Select(line => line.Add(new FeedbackPlayer(
            new SoundFeedback("sounds/reward"), new PunchFeedback(line.Transform) { Amount = new(0.12f), Seconds = 0.5f })))];
        // Inserted only after Descriptions and StarFeedbacks are taken, so those have four entries
        // and StarImages, taken next, has five. Descriptions[0] thus belongs to StarImages[1]. The
        // first line's text belongs to the skill view instead.
        lines.Insert(0, Ability(Ui.Paragraph().Tinted(Theme.Good).As(out screen.SkillView.Description)));
        view.StarImages = [.. lines.Select(line => line.Find("Star")!.Require<Image>())];

        return Ui.Column(gap: 2, [.. lines, Cards().As(out screen.LevelView)]);
    }

    /// <summary>
    /// The plate of 50 at 4 and the star of 44 at 7 share the middle 29. Abilities finds the image
    /// by the name Star, so that name must stay.
    /// </summary>
    static SceneObject Ability(SceneObject text) => Ui.Box("Ability").Filling().Flexible().Holding(
        Ui.Image(Plates.Rounded(25)).Tinted(Theme.Slate.Top).Sized(50).Anchored(Alignment.Left, x: 4),
        Ui.Icon(size: 44).Named("Star").Anchored(Alignment.Left, x: 7),
        text.Aligned(Alignment.Left).Stretched(72, 0, 0, 0));

    static SceneObject Cards()
    {
        const float Height = 52;
        var view = new RobotLevelView { DefaultLevelColor = Theme.Slate.Top, FullLevelColor = Theme.Green.Shade };
        var bar = Ui.Bar(Theme.Blue, height: Height).Flexible().Wide(0).As(out view.ProgressBar)
            .Having(out Image fill, "Fill").Holding(Ui.Label(size: Theme.BodyText).Stretched().As(out view.ProgressBarText));
        // The sprite that the bar came with is kept as the inactive look, so it has to be read
        // before anything swaps it. The full look has a radius of 26 less the border, to follow
        // the inside of the bar.
        view.FullLook = bar.Add(new TwoStateSpriteImage
        {
            Image = fill, InactiveSprite = fill.Sprite, ActiveSprite = Plates.Liquid(Theme.Green, Height / 2 - Theme.Border),
        });
        return Ui.Row(gap: Theme.Gap / 2,
                Ui.Text("robot.cards", Theme.BodyText).Tinted(Theme.Sky),
                Ui.Image(Plates.Rounded(36)).Sized(72).As(out view.LevelBackground).Holding(
                    Ui.Icon("icons/star", 64), Ui.Label(size: Theme.SmallText).Pinned(Alignment.Centre, y: -2).As(out view.LevelText)),
                bar)
            .Named("Cards").High(72).Filling().As(out view.UnlockRoot).With(view);
    }
}
