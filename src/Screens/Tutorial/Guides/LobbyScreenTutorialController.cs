namespace Screens;

/// <summary>Leads from the lobby to the robot that can be upgraded, or into battle.</summary>
public sealed class LobbyScreenTutorialController : ScreenTutorialController
{
    public Button PlayButton = null!, RobotsButton = null!;

    protected override Button TargetButton => ShouldUpgradeRobot ? RobotsButton : PlayButton;
}
