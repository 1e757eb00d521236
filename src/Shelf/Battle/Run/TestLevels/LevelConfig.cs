namespace Game;

/// <summary>The level that was loaded last.</summary>
[Shared]
public sealed class LevelConfig
{
    public LevelMap Map;
    public RobotNameType Robot;
    public int RobotLevel = 1;
}

public enum LevelMap { Forest = 0, Graveyard = 1, Desert = 2, RogueLike = 3 }
