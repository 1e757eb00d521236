namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The player's robots.</summary>
public sealed class RobotsModel : Model
{
    /// <summary>One for each robot that was ever looked up.</summary>
    public List<RobotData> Robots = [];

    /// <summary>The level that all robots share; at least 1.</summary>
    public int GlobalLevel { get; set => field = Math.Max(1, value); } = 1;
}
