using System.Collections;

namespace Screens;

/// <summary>Lets a newcomer buy the robot's first level, and leads back.</summary>
public sealed class RobotScreenTutorialController(SingleSpotTouchBlocker touchBlocker, RobotScreen screen, Button upgrade, Button back)
    : ScreenTutorialController(touchBlocker)
{
    /// <summary>The step that the bought level completes.</summary>
    internal const string UpgradedAction = "robot_upgraded";

    /// <summary>Seconds for which the screen is bright, so that the first bought level is seen to count.</summary>
    const float Celebration = 2;

    public override string AppearTutorialAction => "robot_screen";

    protected override Button TargetButton => ShouldUpgradeRobot ? upgrade : back;

    protected override void OnActivated()
    {
        base.OnActivated();
        if (!IsTutorial) return;
        Listen(screen.OnUpgradeStarted, TouchBlocker.Hide);
        Listen(screen.OnUpgraded, OnUpgraded);
    }

    void OnUpgraded()
    {
        Report(UpgradedAction);
        StopAll();
        Run(LeadBack());
    }

    IEnumerator LeadBack()
    {
        yield return Wait.Seconds(Celebration);
        UpdateTargetButton();
    }
}
