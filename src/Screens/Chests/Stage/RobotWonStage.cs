/*
 * Builds the stage on which a won robot or its cards are shown, and runs it while it is up. Build
 * assembles the scene and hands its parts to one RobotWonStage; OnActivated then resets the button
 * and the comparison and takes one of two paths. If ChestStage has something in Presented, Present
 * shows it at once; otherwise ChestStage's Drawing callback is given the robot display to work on.
 * Both paths end in ShowCards, which reads its numbers from the display, so the display has to be
 * set up first. CloseScreen goes back through ChestStage.Leave.
 */
using static Content.Rig;
using static Game.ServiceLocator;

namespace Screens;

/// <summary>
/// Where a robot, or some of its cards, are won: it drops onto a floating stand before a sunburst in the colour of its
/// rarity. <see cref="ChestStage"/> leads here and back.
/// </summary>
public sealed class RobotWonStage : Script
{
    const float PopSeconds = 0.2f, LeaveDelay = 0.3f;

    /// <summary>Over the empty <see cref="ChestScreen"/>, so that the keys come here.</summary>
    const int PageOrder = 1;

    const uint Night = 0x14173A, Steel = 0x6674B0, Slate = 0x3F4A88;

    /// <summary>
    /// Taking positions as centres, the upper cylinder (y -0.12, height 0.24) has its top at 0. The
    /// disc lies 0.006 above that, so the two faces do not coincide and flicker.
    /// </summary>
    static readonly Mesh Stand = Mesh(m => m
        .Cylinder(Steel, new(0, -0.12f, 0), new(4.2f, 0.24f, 4.2f), segments: 48, bevel: 0.07f)
        .Cylinder(Slate, new(0, -0.48f, 0), new(3.7f, 0.3f, 3.7f), segments: 48, bevel: 0.1f)
        .Disc(0x5663A8, new(0, 0.006f, 0), new(3.4f), segments: 48));

    internal RobotOnStage RobotDisplayController = null!;
    internal Button ClaimButton = null!;

    /// <summary>Only for a new robot.</summary>
    internal RobotComparison Comparison = null!;

    ProgressBarAnimationInRobot bar = null!;
    FeedbackPlayer cardsReceived = null!;
    ParticleEffect motes = null!;

    public static SceneObject Build()
    {
        var root = new RobotWonStage();
        var landing = StageEffects.Landing().As(out ParticleEffect dust);
        var display = root.RobotDisplayController = RobotOnStage.Build(root, dust, out var name);
        root.bar = ProgressBarAnimationInRobot.Build(root, out var cards);
        var page = Canvas("Page", navigable: true).Holding(
            name,
            RobotComparison.Build().Inactive().As(out root.Comparison)
                .ByShape((it, wide) => it.Pinned(Alignment.Centre, wide ? -840 : 0, wide ? -36 : 490)),
            cards.ByShape((it, wide) => it.Pinned(Alignment.Bottom, y: wide ? 130 : 400)),
            Ui.Button("chest.claim", Theme.Green, textSize: 60).Named("Claim").Sized(520, 152).As(out root.ClaimButton)
                .ByShape((it, wide) => it.Pinned(wide ? Alignment.BottomRight : Alignment.Bottom, wide ? -340 : 0, wide ? 130 : 170))
                .Calls<RobotWonStage>(stage => stage.CloseScreen()));
        var stage = Objects.New("ChestStage")
            .With(new Atmosphere
            {
                Sky = Colour.Hex(Night), ToSun = new(-0.5f, 1, -0.6f), Vignette = 0.6f, OutlineWidth = 3, IsCalm = true,
            })
            .Holding(display.Figures)
            .Holding(Part("Stand", Stand, new() { CastsShadow = false }), landing, StageEffects.Motes().As(out root.motes))
            .Holding(StageEffects.StarUp().As(out ParticleEffect surge), page.Focusing(root.ClaimButton));
        root.cardsReceived = stage.Add(new FeedbackPlayer(new SoundFeedback("sounds/reward"), new ParticlesFeedback(surge)));
        return stage.With(display).With(root.bar).With(root);
    }

    /// <summary>Grows something from nothing to its full size.</summary>
    public static Tween Pop(Transform part) => part.TweenScale(1, PopSeconds).Eased(Ease.OutBack);

    public void PlayCardsReceivedFeedback() => cardsReceived.Play();

    internal void Present(RobotNameType robot, int cards, bool isNew, bool areGiven = false)
    {
        var fighting = GarageManager.EquippedRobot;
        // The comparison is against the equipped robot, so a new robot that is itself the equipped
        // one gets none.
        Comparison.Object.Active = isNew && fighting != robot;
        if (Comparison.Object.Active) Comparison.Show(robot, fighting);
        // Has to come before ShowCards, which reads the robot's index and the increase in cards
        // back from the display.
        RobotDisplayController.InitializeRobotDisplay(robot, cards);
        ShowCards(areGiven);
    }

    public void CloseScreen()
    {
        // While a transition runs, further presses do nothing, so Leave is not handed over a
        // second time.
        if (GetManager<TransitionManager>() is { RunningTransition: false } transitions)
            transitions.Transition(Shutters.Settings, LeaveDelay, GetManager<ChestStage>().Leave);
    }

    protected override void OnActivated()
    {
        var robots = VehicleManager.Robots;
        // Registered before Drawing is invoked below, so that a change of cards made during that
        // call pops the button too.
        Listen(robots.OnCardsChanged, (_, _) => Pop(ClaimButton.Transform));
        GetManager<GarageManager>().SetCameraScreen(0.5f, 0.5f, Vector3.Zero);
        // Starts the button at nothing. With something in Presented it pops up at once; on the
        // Drawing path it stays hidden until the cards change.
        ClaimButton.Transform.LocalScale = Vector3.Zero;
        Comparison.Object.Active = false;
        motes.Play();

        var stage = GetManager<ChestStage>();
        // The pattern matches only when Presented is not null, and unpacks it in the same step.
        if (stage.Presented is var (robot, cards, isNew, areGiven))
        {
            Pop(ClaimButton.Transform);
            Present(robot, cards, isNew, areGiven);
            return;
        }
        stage.Drawing?.Invoke(RobotDisplayController);
        ShowCards();
    }

    internal static SceneObject Canvas(string name, bool navigable) => Ui.Canvas(name, PageOrder, navigable).Widescreen();

    void ShowCards(bool areGiven = false) => bar.SetProgressValues(
        RobotDisplayController.GetActiveRobotIndex(), RobotDisplayController.GetCardsTargetValueIncrease(), areGiven);
}
