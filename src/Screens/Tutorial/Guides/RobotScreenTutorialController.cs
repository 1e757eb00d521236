using System.Collections;

namespace Screens;

/// <summary>Lets a newcomer buy the robot's first level, and leads back.</summary>
public sealed class RobotScreenTutorialController : ScreenTutorialController
{
    /// <summary>Seconds for which the screen is bright, so that the first bought level is seen to count.</summary>
    const float Celebration = 2;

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
        TouchBlocker.Hide();
        StopAll();
        Run(LeadBack());
    }

    IEnumerator LeadBack()
    {
        yield return Wait.Seconds(Celebration);
        UpdateTargetButton();
    }
}
