namespace Game;

/// <summary>The patrol's timers, which start with the profile, and the rewards that wait.</summary>
public sealed class AutoModeData
{
    public DateTime Timer1StartTime = Clock.Utc;
    public DateTime Timer2StartTime = Clock.Utc;
    public List<AutoModeRewardData> Rewards = [];

    /// <summary>Up to when rewards have been added.</summary>
    public DateTime LastRewardTime = Clock.Utc;
}

/// <summary>One reward that waits. The names are the file's keys.</summary>
public sealed class AutoModeRewardData
{
    public RewardType rewardType;
    public int count;

    /// <summary>Whose cards, if it is cards.</summary>
    public RobotNameType robotNameType;
}
