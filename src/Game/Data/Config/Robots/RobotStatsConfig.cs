namespace Game;

/// <summary>What robots can do at each level, and how fast they level up within a battle.</summary>
[Shared]
public sealed class RobotStatsConfig
{
    /// <summary>How far to the side the auto-aim sees, in degrees.</summary>
    public float SightAngle = 15;

    /// <summary>Seconds between the auto-aim's looks for a target.</summary>
    public float TimeBetweenScans = 1;

    public DetectionIndicatorVisualsConfig DetectionVisualsConfig = new();
    public AssetRef<Template> AimIndicatorReference;

    /// <summary>One per land: the experience that each level of a battle needs.</summary>
    public Curve[] ExperienceCurves = [];

    public IReadOnlyList<RobotStats> Robots = [];

    /// <summary>One per robot level, the first for level 1.</summary>
    public IReadOnlyList<BaseStatsData> BaseStatsList = [];

    /// <summary>One amount for each whole level that the land's curve covers. Lands beyond the last curve share it.</summary>
    public int[] GetExperienceToLevelUpList(int levelIndex)
    {
        var curve = ExperienceCurves.AtBounds(levelIndex);
        int first = Floor(curve.FirstTime), last = Floor(curve.LastTime);
        return [.. Enumerable.Range(first, last - first + 1).Select(level => Floor(curve.Evaluate(level)))];
    }

    static int Floor(float value) => (int)MathF.Floor(value);
}

/// <summary>What one robot can do at each level.</summary>
[Shared]
public sealed class RobotStats(RobotNameType robotType)
{
    public RobotNameType RobotType = robotType;

    /// <summary>How far the auto-aim reaches.</summary>
    public float DetectionRadius;

    /// <summary>A ring shows how far that is.</summary>
    [Dormant] public bool DrawDetectionRadius = true;

    /// <summary>Screens show damage this many times larger.</summary>
    public float VisualDamageMultiplier = 10;

    public IReadOnlyList<RobotLevel> Levels = [];
}
