namespace Game;

/// <summary>How each robot is presented, in the order in which screens list them.</summary>
[Shared]
public sealed class RobotLooksConfig
{
    public Dictionary<RobotNameType, RobotLook> Robots = [];

    public List<RobotLook> All => [.. Robots.Values];

    public RobotLook GetLook(RobotNameType robotType) => Robots[robotType];
}

[Shared]
public sealed record RobotLook
{
    public RobotNameType RobotNameType;
    public RarityType RobotRarityType;
    [Dormant] public string Name = "";
    public AssetRef<Sprite> RobotSpriteReference;

    /// <summary>Completing a land gives it.</summary>
    public bool IsUnlockFromPath;

    /// <summary>Tells where a robot is won that no land gives.</summary>
    public string OtherUnlockTextKey = "";

    /// <summary>The first is the robot's default card.</summary>
    public RobotSkillStruct[] RobotSkills = [];
}
