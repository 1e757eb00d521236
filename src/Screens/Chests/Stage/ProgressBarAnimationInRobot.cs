using static Screens.RobotWonStage;

namespace Screens;

/// <summary>
/// Fills a robot's bar with the cards that were won, and adds them, unless the player has them already: then, or when the stage is left,
/// or the game quits.
/// </summary>
public sealed class ProgressBarAnimationInRobot : Script
{
    const string AllStarsTerm = "chest.allStars";

    /// <summary>For which the robot has the stage to itself.</summary>
    const float EntranceSeconds = 0.8f;

    /// <summary>How long the bar waits after that, and how long it fills.</summary>
    const float WaitSeconds = 1, FillSeconds = 1;

    const float BarHeight = 76;

    RobotWonStage stage = null!;
    SceneObject panel = null!;
    FeedbackPlayer filling = null!;
    Slider progressbar = null!;
    Label progressbarText = null!, levelNumberText = null!, targetText = null!;
    int activeRobotIndex = -1, cardsTargetValueIncrease;

    /// <summary>Cards that the player has, but the bar does not show yet.</summary>
    int cardsToShow;

    PendingGrant? grant;
    Tween? running;

    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();

    RobotLook Robot => Vehicles.Looks[activeRobotIndex];
    bool HasBar => activeRobotIndex >= 0 && !stage.RobotDisplayController.IsSingleAlfaCard;
    Transform ClaimButton => stage.ClaimButton.Transform;

    /// <param name="panel">Belongs on the page; the script itself on the stage.</param>
    internal static ProgressBarAnimationInRobot Build(RobotWonStage stage, out SceneObject panel)
    {
        var bar = new ProgressBarAnimationInRobot { stage = stage };
        var gauge = Ui.Bar(Theme.Cyan, height: BarHeight).Across(Alignment.Bottom, BarHeight, y: 32).As(out bar.progressbar)
            .Holding(Ui.Label().Stretched().As(out bar.progressbarText));
        panel = bar.panel = Ui.Box("Cards").Sized(960, 188).Backed(Plates.Panel(Theme.Night)).Holding(
            Ui.Icon("icons/star", 132).Holding(Ui.Label(size: 44).Stretched().As(out bar.levelNumberText))
                .Anchored(Alignment.Left, Theme.Gap + Theme.Lift, 4),
            Ui.Box().Stretched(180, 220, 0, 0)
                .Holding(Ui.Text("chest.robotCards", Theme.BodyText).Across(Alignment.Top, 56, y: -18), gauge),
            Ui.Icon("icons/card", 140).Pinned(Alignment.Right, -112, 4),
            Ui.Label(size: 96).Tinted(Theme.Good).Pinned(Alignment.TopRight, -112).As(out bar.targetText));
        bar.filling = panel.Add(new FeedbackPlayer(new SoundFeedback("sounds/card") { Delay = 1 }));
        return bar;
    }

    public void SetProgressValues(int robotIndex, int cardsToAdd, bool areGiven = false)
    {
        Finish();
        cardsToShow = areGiven ? cardsToAdd : 0;
        SetActiveRobotIndex(robotIndex);
        SetCardsTargetValueIncrease(cardsToAdd);
        targetText.Transform.LocalScale = Vector3.Zero;
        targetText.Text = $"+{cardsToAdd}";
        if (!HasBar)
        {
            panel.Active = false;
            Pop(ClaimButton);
            return;
        }
        panel.Active = true;
        var robot = Robot;
        grant = areGiven ? null : new(this, () => UpdateProgressValuesOfCards(robot));
        UpdateProgressBarSettings();
        running = Tweens.After(EntranceSeconds, AnimateProgressBar).BindTo(this);
    }

    protected override void OnDeactivated() => Finish();

    void SetActiveRobotIndex(int index) => activeRobotIndex = index;
    void SetCardsTargetValueIncrease(int cards) => cardsTargetValueIncrease = cards;

    void AnimateProgressBar()
    {
        if (!HasBar) return;
        float total = progressbar.Value + cardsTargetValueIncrease;
        if (total >= progressbar.Max)
        {
            Receive();
            return;
        }
        filling.Play();
        running = Tweens.Sequence().BindTo(this).Wait(WaitSeconds)
            .Append(progressbar.TweenValue(total, FillSeconds).OnStep(() => UpdateText(progressbar.Value, progressbar.Max, total)))
            .Call(Receive);
    }

    void UpdateProgressValuesOfCards(RobotLook robot)
    {
        if (HasBar) Prizes.Give(new Prize.Cards(robot.RobotNameType, cardsTargetValueIncrease));
    }

    void UpdateProgressValues()
    {
        if (!HasBar) return;
        UpdateProgressBarSettings();
        Pop(targetText.Transform);
        Pop(ClaimButton);
    }

    /// <summary>Shows the cards held against those that the robot's next star asks for, as its own page does.</summary>
    void UpdateProgressBarSettings()
    {
        var standing = new RobotStanding(Robot.RobotNameType);
        bool hasAllStars = standing.StarPrice <= 0;
        int cards = standing.Cards - cardsToShow;
        levelNumberText.Text = $"{standing.AbilityProgressIndex}";
        progressbar.Min = 0;
        progressbar.Max = Math.Max(1, standing.StarPrice);
        progressbar.Value = hasAllStars ? progressbar.Max : cards;
        if (hasAllStars) progressbarText.Text = Texts.Translate(AllStarsTerm);
        else if (cards >= standing.StarPrice) progressbarText.Text = Texts.Translate(RobotLevelView.ReadyTerm);
        else UpdateText(cards, standing.StarPrice, overflow: 0);
    }

    /// <param name="overflow">Is shown in place of the value once it is more than the bar holds.</param>
    void UpdateText(float value, float max, float overflow) =>
        progressbarText.Text = $"{(int)(max < overflow ? overflow : value)}/{(int)max}";

    void Receive()
    {
        grant?.Give();
        cardsToShow = 0;
        UpdateProgressValues();
        stage.PlayCardsReceivedFeedback();
    }

    void Finish()
    {
        running?.Kill();
        grant?.Give();
    }
}
