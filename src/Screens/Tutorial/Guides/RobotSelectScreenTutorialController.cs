namespace Screens;

/// <summary>Leads from the collection of robots to the one that can be upgraded, or out to the lobby.</summary>
public sealed class RobotSelectScreenTutorialController : ScreenTutorialController
{
    public Button ExitButton = null!, DetailsButton = null!;

    protected override Button TargetButton => ShouldUpgradeRobot ? DetailsButton : ExitButton;
}
