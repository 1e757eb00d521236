namespace Screens;

/// <summary>Leads from the lobby to the robot that can be upgraded, or into battle.</summary>
public sealed class LobbyScreenTutorialController(SingleSpotTouchBlocker touchBlocker, Button play, Button robots)
    : ScreenTutorialController(touchBlocker)
{
    protected override Button TargetButton => ShouldUpgradeRobot ? robots : play;
}
