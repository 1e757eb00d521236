namespace ZElvoGames.PlayerProfile.Models;

/// <summary>Carries a battle from the lobby into its scene, and across a restart.</summary>
public sealed class LoadedLevelModel : Model
{
    public bool IsRandomLocation;
    public LevelSaveData LevelData = new() { RobotTypeIndex = (int)RobotNameType.Rocky, RobotLevel = 1 };
}
