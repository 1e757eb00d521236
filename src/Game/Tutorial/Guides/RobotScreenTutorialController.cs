namespace Game;

/// <summary>Lets a newcomer buy the robot's first level, and leads back.</summary>
public sealed class RobotScreenTutorialController : ScreenTutorialController
{
    public RobotScreen RobotScreen = null!;
    public Button UpgradeButton = null!, BackButton = null!;

    /// <summary>The step that the bought level completes.</summary>
    public string UpgradedAction = "";

    protected override Button TargetButton => ShouldUpgradeRobot ? UpgradeButton : BackButton;

    protected override void OnActivated()
    {
        base.OnActivated();
        if (!IsTutorial) return;
        Listen<Action>(TouchBlocker.Hide, h => RobotScreen.OnUpgradeStarted += h, h => RobotScreen.OnUpgradeStarted -= h);
        Listen<Action>(OnUpgraded, h => RobotScreen.OnUpgraded += h, h => RobotScreen.OnUpgraded -= h);
    }

    void OnUpgraded()
    {
        Report(UpgradedAction);
        UpdateTargetButton();
    }
}
