namespace Screens;

/// <summary>The collection of robots, and what their numbers are made of.</summary>
static class RobotPopups
{
    public static PopupList All => new()
    {
        [PopupType.RobotSelectPopup] = RobotSelectPopup.Build,
        [PopupType.RobotStatsPopup] = RobotStatsPopup.Build,
    };
}
