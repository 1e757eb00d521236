using ActionKit;
using static Game.ServiceLocator;

namespace Game;

/// <summary>
/// The stage on which a robot, or some of its cards, are won. <see cref="ChestVisit"/> leads here; a transition leads
/// back.
/// </summary>
public sealed class RobotoRootInChest : Script
{
    const float PopSeconds = 0.2f, LeaveDelay = 0.3f;

    public UIIncreseCardsForRobot RobotDisplayController = null!;
    public FeedbackPlayer CardsReceivedFeedback = null!;
    public ParticleEffect FxParticleRoot = null!;
    public TransitionSettings Transition = null!;
    public Button ClaimButton = null!;

    /// <summary>Where in the window the robot stands.</summary>
    public Vector2 StageOnScreen = new(0.5f);

    /// <summary>The robot and the number of its cards are settled.</summary>
    public Signal RobotChosen { get; } = new();

    /// <summary>Grows something from nothing to its full size.</summary>
    public static Tween Pop(Transform part) => part.TweenScale(1, PopSeconds).Eased(Ease.OutBack);

    public void PlayCardsReceivedFeedback() => CardsReceivedFeedback.Play();

    public void CloseScreen()
    {
        if (GetManager<TransitionManager>() is { RunningTransition: false } transitions) transitions.Transition(Transition, LeaveDelay);
    }

    protected override void OnActivated()
    {
        var robots = PlayerProfile.GetModelController<RobotsModelController>();
        Listen<Action<int, RobotNameType>>((_, _) => Pop(ClaimButton.Transform),
            handler => robots.OnCardsChanged += handler, handler => robots.OnCardsChanged -= handler);
        GetManager<GarageManager>().SetCameraScreen(StageOnScreen.X, StageOnScreen.Y, Vector3.Zero);
        ClaimButton.Transform.LocalScale = Vector3.Zero;
        FxParticleRoot.Play();

        if (GetManager<DebugManager>().IsRobotInTrophyRecieved)
        {
            RobotDisplayController.InitializeRobotDisplay(ProgressManager.TrophyRobotType, ProgressManager.RobotCardsCountInTrophy);
            Pop(ClaimButton.Transform);
        }
        else RobotDisplayController.InitializeFromChest((ChestType)GetManager<ProgressManager>().ChestIndexSelected);
        RobotChosen.Raise();
    }
}
