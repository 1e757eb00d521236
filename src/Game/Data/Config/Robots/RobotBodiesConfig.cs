namespace Game;

/// <summary>Which body each robot takes into battle.</summary>
[Shared]
public sealed class RobotBodiesConfig
{
    public Dictionary<RobotNameType, Body> Robots = [];

    public sealed record Body(IReadOnlyList<AbilityInfo> Abilities, AssetRef<Template> PrefabReference = default);

    public Body GetBody(RobotNameType robotType) => Robots[robotType];
}

public readonly record struct AbilityInfo(RobotSkillsType SkillsType);

/// <summary>Which of a robot's skill buttons a skill sits on.</summary>
public enum RobotSkillsType
{
    None = 0, Skills1 = 1,

    // Dormant: each robot has one skill today.
    Skills2 = 2, Skills3 = 3,
}
