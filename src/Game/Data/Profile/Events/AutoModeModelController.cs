namespace Game;

/// <summary>The patrol, which gathers rewards while the player is away.</summary>
public sealed class AutoModeModel : Model
{
    public AutoModeData Data = new();
}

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
    public OfferedReward rewardType;
    public int count;

    /// <summary>Whose cards, if it is cards.</summary>
    public RobotNameType robotNameType;
}

/// <summary>Hands out the patrol's timers and rewards.</summary>
public sealed class AutoModeModelController : ModelController<AutoModeModel>
{
    /// <summary>The player paid energy for a patrol that is over at once.</summary>
    public Signal OnQuickPatrol { get; } = new();

    public DateTime Timer1StartTime { get => Model.Data.Timer1StartTime; set => Store(out Model.Data.Timer1StartTime, value); }
    public DateTime Timer2StartTime { get => Model.Data.Timer2StartTime; set => Store(out Model.Data.Timer2StartTime, value); }
    public DateTime LastRewardTime { get => Model.Data.LastRewardTime; set => Store(out Model.Data.LastRewardTime, value); }
    public List<AutoModeRewardData> Rewards => Model.Data.Rewards;

    public void ClearRewards()
    {
        Rewards.Clear();
        MarkAsDirty();
    }

    public void InvokeQuickPatrol() => OnQuickPatrol.Raise();

    /// <summary>Nothing was gathered before the patrol set out: a date of long ago would take a minute to draw rewards for.</summary>
    public override void Repair()
    {
        base.Repair();
        var start = Timer1StartTime < Timer2StartTime ? Timer1StartTime : Timer2StartTime;
        if (LastRewardTime < start) LastRewardTime = start;
    }

    // Dirty even when unchanged: a new profile's times are "now" anew at every start, until they are written.
    void Store(out DateTime time, DateTime value)
    {
        time = value;
        MarkAsDirty();
    }
}
