namespace Screens;

/// <summary>Leads from the collection of robots to the one that can be upgraded, or out to the lobby.</summary>
public sealed class RobotSelectScreenTutorialController(SingleSpotTouchBlocker touchBlocker, Button details, Button exit)
    : ScreenTutorialController(touchBlocker)
{
    public override string AppearTutorialAction => "robot_select";

    protected override Button TargetButton => ShouldUpgradeRobot ? details : exit;
}
