namespace Game;

/// <summary>Hands a developer's choice of robot, level and map to the level loader, and starts it.</summary>
public sealed class ConfigCollector : Component
{
    public RobotSelection RobotSelection = null!;
    public RobotLevelSelection RobotLevelSelection = null!;
    public LocationSelection LocationSelection = null!;
    public LevelLoader LevelLoader = null!;

    public void Collect()
    {
        LevelLoader.Robot = RobotSelection.Robots[RobotSelection.CurrentRobot];
        LevelLoader.RobotLevel = RobotLevelSelection.CurrentRobotLevel + 1;
        LevelLoader.Map = LocationSelection.Levels[LocationSelection.CurrentLocation];
        LevelLoader.LoadLevel();
    }
}
