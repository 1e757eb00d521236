/*
 * Runs the show of won cards around one pending grant. SetProgressValues closes the previous show,
 * stores the robot and the number, makes the grant and starts AnimateProgressBar after the
 * entrance. Receive then gives the grant and redraws the bar, while Finish cuts the show short and
 * gives it without a redraw. Without a robot, or for a single alfa card, there is no bar and no
 * grant is made here.
 */
using ActionKit;
using static Game.RobotoRootInChest;

namespace Game;

/// <summary>
/// Fills a robot's bar with the cards that were won, and adds them: then, or when the stage is left, or the game quits.
/// </summary>
public sealed class ProgressBarAnimationInRobot : Script
{
    const string AllStarsTerm = "chest.allStars";
    const float WaitSeconds = 1, FillSeconds = 1;

    public RobotoRootInChest ParentController = null!;
    public FeedbackPlayer StartProgressBarFeedbacks = null!;
    public SceneObject ProgressBarRoot = null!;
    public Slider Progressbar = null!;
    public Label ProgressbarText = null!, LevelNumberText = null!, TargetText = null!;

    /// <summary>Seconds that the robot has the stage to itself.</summary>
    public float EntranceSeconds;

    /// <summary>
    /// An index of -1 means that no robot is chosen; HasBar rules it out before Robot indexes the
    /// list.
    /// </summary>
    int activeRobotIndex = -1, cardsTargetValueIncrease;
    PendingGrant? grant;
    Tween? running;

    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();

    RobotDataStruct Robot => Vehicles.RobotDataStructs[activeRobotIndex];
    bool HasBar => activeRobotIndex >= 0 && !ParentController.RobotDisplayController.IsSingleAlfaCard;
    Transform ClaimButton => ParentController.ClaimButton.Transform;

    public void SetActiveRobotIndex(int index) => activeRobotIndex = index;
    public void SetCardsTargetValueIncrease(int cards) => cardsTargetValueIncrease = cards;

    public void SetProgressValues(int robotIndex, int cardsToAdd)
    {
        // Must come before the fields change: the earlier grant reads the number of cards only
        // when it is given, so it would otherwise pay the new number to the old robot.
        Finish();
        SetActiveRobotIndex(robotIndex);
        SetCardsTargetValueIncrease(cardsToAdd);
        TargetText.Transform.LocalScale = Vector3.Zero;
        TargetText.Text = $"+{cardsToAdd}";
        if (!HasBar)
        {
            ProgressBarRoot.Active = false;
            Pop(ClaimButton);
            return;
        }
        ProgressBarRoot.Active = true;
        // Held in a local, so the grant keeps paying this robot even if the active index changes
        // later.
        var robot = Robot;
        grant = new(this, () => UpdateProgressValuesOfCards(robot));
        UpdateProgressBarSettings();
        running = Tweens.After(EntranceSeconds, AnimateProgressBar).BindTo(this);
    }

    public void AnimateProgressBar()
    {
        if (!HasBar) return;
        // Cards that reach the bar's end are received at once, without the fill: 30 held and 25
        // won against 50 make 55. With 10 won the bar waits a second, then runs from 30 to 40 in
        // another. A robot with all its stars has a full bar, so it takes the short way too.
        float total = Progressbar.Value + cardsTargetValueIncrease;
        if (total >= Progressbar.Max)
        {
            Receive();
            return;
        }
        StartProgressBarFeedbacks.Play();
        running = Tweens.Sequence().BindTo(this).Wait(WaitSeconds)
            .Append(Progressbar.TweenValue(total, FillSeconds).OnStep(() => UpdateText(Progressbar.Value, Progressbar.Max, total)))
            .Call(Receive);
    }

    public void UpdateProgressValuesOfCards(RobotDataStruct robot)
    {
        if (HasBar) Prizes.Give(new Prize.Cards(robot.RobotNameType, cardsTargetValueIncrease));
    }

    public void UpdateProgressValues()
    {
        if (!HasBar) return;
        UpdateProgressBarSettings();
        Pop(TargetText.Transform);
        Pop(ClaimButton);
    }

    /// <summary>Shows the cards held against those that the robot's next star asks for, as its own page does.</summary>
    public void UpdateProgressBarSettings()
    {
        var standing = new RobotStanding(Robot.RobotNameType);
        // No price means no further star. The bar then gets a range of at least 1 and stands full,
        // with a phrase in place of numbers.
        bool hasAllStars = standing.StarPrice <= 0;
        LevelNumberText.Text = $"{standing.AbilityProgressIndex}";
        Progressbar.Min = 0;
        Progressbar.Max = Math.Max(1, standing.StarPrice);
        Progressbar.Value = hasAllStars ? Progressbar.Max : standing.Cards;
        if (hasAllStars) ProgressbarText.Text = Texts.Translate(AllStarsTerm);
        else if (standing.HasCardsForStar) ProgressbarText.Text = Texts.Translate(RobotLevelView.ReadyTerm);
        else UpdateText(standing.Cards, standing.StarPrice, overflow: 0);
    }

    /// <param name="overflow">Is shown in place of the value once it is more than the bar holds.</param>
    public void UpdateText(float value, float max, float overflow) =>
        ProgressbarText.Text = $"{(int)(max < overflow ? overflow : value)}/{(int)max}";

    protected override void OnDeactivated() => Finish();

    void Receive()
    {
        // Given before the redraw, which reads the robot's standing afresh and so counts the new
        // cards.
        grant?.Give();
        UpdateProgressValues();
        ParentController.PlayCardsReceivedFeedback();
    }

    void Finish()
    {
        // Stops the delayed start or the fill first, so that neither goes on to call Receive after
        // the grant is given here.
        running?.Kill();
        grant?.Give();
    }
}
