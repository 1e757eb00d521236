namespace Game;

/// <summary>Where and with which robot a battle is fought, and how it stood when it was last saved.</summary>
public sealed class LevelSaveData
{
    public string? LocationId;

    /// <summary>What the game mode saved; null or empty when there is no battle to continue.</summary>
    public string? LevelDataJson;

    public bool MadnessMode;

    /// <summary>The number of a <see cref="RobotNameType"/>.</summary>
    [Within((int)RobotNameType.Rocky, (int)RobotNameType.Alfa)] public int RobotTypeIndex;

    public int RobotLevel;

    /// <summary>The robot's first skill. No rule reads it.</summary>
    public string? SelectedAbilityId;

    public string? RobotSaveDataJson;
}
