/*
 * Builds the two folding panels of the robot screen and connects them to the RobotScreen passed
 * in. Side makes the frame, the fold handle and the sliding part for either panel, while Stats and
 * Abilities supply the bodies. The views they fill are stored on the screen or already belong to
 * it: screen.Abilities must exist beforehand, whereas the stats view, the lists and the level view
 * are set here.
 */
using ActionKit;
using Game;

namespace Content;

/// <summary>The two panels of the robot screen: on the left what levels give, on the right what stars give.</summary>
static class RobotPanels
{
    public const int Stars = 5;

    /// <summary>From the middle of the window to that of a panel.</summary>
    public const float TallX = 266, WideX = 900;

    /// <summary>
    /// Sliding a tall panel by 413 leaves 103 of its 516 in place, enough for the handle, which
    /// ends 14 + 72 = 86 from the inner edge.
    /// </summary>
    const float HandleSize = 72, SlideDistance = 413;

    static readonly Vector2 TallSize = new(516, 530), WideSize = new(680, 680);

    /// <summary>
    /// Primary is the left panel and Secondary the right one; their presets mirror each other in x.
    /// </summary>
    public static SceneObject Build(RobotScreen screen)
    {
        var lists = screen.StatsLists = new RobotStatsLists
        {
            DefaultPreset = new(Vector3.Zero, 0.5f, 0.5f),
            PrimaryPreset = new(new(0.2f, 0.6f, -3.2f), 0.5f, 0.37f),
            SecondaryPreset = new(new(-0.2f, 0.6f, -3.2f), 0.5f, 0.37f),
            WideFrom = WindowShape.WideFrom,
        };
        return Ui.Box("Panels").Stretched().With(lists).Holding(
            Side("Stats", side: -1, Stats(screen)).Having(out lists.Primary),
            Side("Abilities", side: 1, Abilities(screen)).Having(out lists.Secondary));
    }

    /// <summary>
    /// The side is -1 for left and 1 for right, and its sign sets the hiding direction, the
    /// position and the handle's corner, which is always the inner one. Body and handle share the
    /// "Slide" box, so the handle travels with the panel and can still be pressed to bring it back.
    /// </summary>
    static SceneObject Side(string name, int side, SceneObject body)
    {
        var panel = new SidePanel { HiddenX = side * SlideDistance };
        var handle = Ui.IconButton(side < 0 ? "icons/back" : "icons/arrow", Theme.Slate, HandleSize).Named($"Fold{name}")
            .Anchored(side < 0 ? Alignment.TopRight : Alignment.TopLeft, side * 14, -14).Calls<SidePanel>(folding => folding.Toggle());
        panel.Arrow = handle.Find("Icon")!.Transform;
        // The group is captured into panel.Body before the panel is attached below.
        body.Padded(new Padding(20, 20, 16, 30)).Stretched().Backed(Plates.Panel(Theme.Night)).With(new UiGroup()).As(out panel.Body);
        return Ui.Box(name).Holding(Ui.Box("Slide").Stretched().Holding(body, handle).With(panel))
            .Placed(new(new(side * TallX, -225), TallSize), new(new(side * WideX, 30), WideSize));
    }

    static SceneObject Stats(RobotScreen screen)
    {
        var view = screen.StatsView = new RobotStatsView();
        var formats = Assets.Load<RobotViewStatsConfig>(GameTables.StatViews);
        // The heading is padded by HandleSize on the right, where this panel's handle sits;
        // Abilities pads its heading on the left for the same reason.
        return Ui.Column(gap: 10,
                Ui.Label().Tinted(Theme.Sky).High(HandleSize).Padded(new Padding(0, HandleSize, 0, 0)).Filling().As(out screen.LevelText),
                Stat(formats.DamageViewData, "robot.dps").As(out view.DamageView),
                Stat(formats.HealthViewData).As(out view.HealthView),
                Stat(formats.SpeedViewData).As(out view.MovementSpeedView),
                Ui.Button("robot.stats", Theme.Slate, Ui.Icon("icons/info", 48), Theme.SmallText + 2).High(84).Filling()
                    .Calls<RobotScreen>(robot => robot.ShowRobotStatsPopup()))
            .With(view);
    }

    /// <summary>
    /// The term replaces only the visible name, as "robot.dps" does for damage; the object is still
    /// named after NameKey.
    /// </summary>
    static SceneObject Stat(StatHeaderViewData stat, string? term = null)
    {
        const float TextFrom = 108;
        var view = new RobotStatsElementView { TextMultiplier = stat.ViewFormat.Multiplier };
        var name = Ui.Paragraph(term ?? stat.NameKey, Theme.SmallText - 4).Aligned(Alignment.Left).Sized(350, 34);
        var number = Ui.Label(size: Theme.LabelText + 2).Aligned(Alignment.Left).Sized(350, 58).As(out view.Text);
        return Ui.Image(Plates.Well()).Named(stat.NameKey).Filling().Flexible().With(view).Holding(
            Ui.Icon(stat.IconReference).Anchored(Alignment.Left, x: 20),
            name.Anchored(Alignment.Left, TextFrom, 25),
            number.Anchored(Alignment.Left, TextFrom, -14));
    }

    /// <summary>
    /// Gives the view its sprites, colours and lines. The first line, the robot's own skill, has a
    /// fixed text, and the other four are left empty for the view.
    /// </summary>
    static SceneObject Abilities(RobotScreen screen)
    {
        var view = screen.Abilities;
        (view.ActiveSprite, view.NoActiveSprite) = (Assets.Load<Sprite>("icons/star"), Assets.Load<Sprite>("icons/star-empty"));
        (view.ActiveColour, view.NoActiveColour) = (Theme.Good, Theme.Steel.Top);

        // Made into a list because the same lines are searched, extended and shown below; a lazy
        // query would build new ones each time.
        var lines = Enumerable.Range(1, Stars - 1).Select(_ => Ability(Ui.Paragraph(size: Theme.SmallText))).ToList();
        // Taken before the own skill is inserted, so Descriptions and StarFeedbacks have four
        // entries and StarImages five: Descriptions[0] belongs to StarImages[1].
        view.Descriptions = [.. lines.Select(line => line.InChildren<Label>()!)];
        view.StarFeedbacks = [.. lines.Select(line => line.Add(new FeedbackPlayer(
            new SoundFeedback("sounds/reward"), new PunchFeedback(line.Transform) { Amount = new(0.12f), Seconds = 0.5f })))];
        lines.Insert(0, Ability(Ui.Paragraph("robot.ownSkill", Theme.SmallText).Tinted(Theme.Good)));
        view.StarImages = [.. lines.Select(line => line.Find("Star")!.Require<Image>())];

        return Ui.Column(gap: 2, [
            Ui.Text("robot.abilities").Tinted(Theme.Gold).High(HandleSize).Padded(new Padding(HandleSize, 0, 0, 0)).Filling(),
            .. lines,
            Cards().As(out screen.LevelView),
        ]);
    }

    /// <summary>
    /// Disc and star share a centre: 2 + 29 and 7 + 24 are both 31. The name "Star" is what
    /// Abilities searches for.
    /// </summary>
    static SceneObject Ability(SceneObject text) => Ui.Box("Ability").Filling().Flexible().Holding(
        Ui.Image(Plates.Rounded(29)).Tinted(Theme.Slate.Top).Sized(58).Anchored(Alignment.Left, x: 2),
        Ui.Icon(size: 48).Named("Star").Anchored(Alignment.Left, x: 7),
        text.Aligned(Alignment.Left).Stretched(72, 0, 0, 0));

    /// <summary>
    /// Builds the card bar between its two icons; the margin of 36 keeps the bar's ends under them.
    /// </summary>
    static SceneObject Cards()
    {
        const float Height = 52;
        var view = new RobotLevelView();
        var bar = Ui.Bar(Theme.Blue, height: Height).Across(Alignment.Centre, Height, margin: 36).As(out view.ProgressBar)
            .Having(out Image fill, "Fill").Holding(Ui.Label(size: Theme.SmallText + 2).Stretched().As(out view.ProgressBarText));
        // The fill's present sprite is kept as the inactive look, so the bar can return from green
        // to blue. The green one is rounded by half the height less the border, to fit inside the
        // frame.
        view.FullLook = bar.Add(new TwoStateSpriteImage
        {
            Image = fill, InactiveSprite = fill.Sprite, ActiveSprite = Plates.Liquid(Theme.Green, Height / 2 - Theme.Border),
        });
        return Ui.Box("Cards").High(72).Filling().As(out view.UnlockRoot).With(view).Holding(
            bar,
            Ui.Icon("icons/card").Anchored(Alignment.Left),
            Ui.Icon("icons/star", 80).Anchored(Alignment.Right)
                .Holding(Ui.Label(size: Theme.SmallText + 2).Pinned(Alignment.Centre, y: -2).As(out view.LevelText)));
    }
}
