namespace Game;

/// <summary>Holds how the robot's stats are shown.</summary>
public sealed class ViewStatsManager : Script
{
    public RobotViewStatsConfig Config = new();
}
