using Newtonsoft.Json;

namespace Game;

/// <summary>The player's attempts and goals in the escort event.</summary>
public sealed class EscortModeProgressionModel : Model
{
    public EscortModeProgressionData ProgressionData = new();
}

/// <summary>The attempts left and the missions that are open.</summary>
public sealed class EscortModeProgressionData
{
    public int RemainingAttempts;

    /// <summary>From when the next refill is counted. A new player's lies so far back that the first look fills all attempts.</summary>
    public DateTime LastAttemptUpdateTime;

    /// <summary>One for each open mission. The first is open from the start.</summary>
    [JsonProperty(ObjectCreationHandling = ObjectCreationHandling.Replace)]
    public List<EscortGoalSaveData> EscortGoalData = [new()];
}

/// <summary>Which goals of one mission were ever reached.</summary>
public sealed class EscortGoalSaveData
{
    public List<bool> CompletedGoals = [];

    public bool IsCompletedGoal(int goalIndex) => CompletedGoals.IsSet(goalIndex);

    /// <summary>True when it had been reached before.</summary>
    public bool CompleteGoal(int goalIndex)
    {
        bool before = IsCompletedGoal(goalIndex);
        CompletedGoals.Raise(goalIndex);
        return before;
    }
}

/// <summary>Opens escort missions, and counts the attempts; <c>EscortAttempts</c> knows when one comes back.</summary>
public sealed class EscortModeProgressionModelController : ModelController<EscortModeProgressionModel>
{
    /// <summary>The hours that one attempt takes to come back.</summary>
    public const int ReplenishTimeHoursCount = 8;

    public static readonly TimeSpan ReplenishTime = TimeSpan.FromHours(ReplenishTimeHoursCount);

    public Signal OnNewMissionUnlocked { get; } = new();
    public Signal OnAttemptsCountChanged { get; } = new();

    public int RemainingAttempts { get => Data.RemainingAttempts; set => Set(ref Data.RemainingAttempts, value); }
    public DateTime LastAttemptUpdateTime { get => Data.LastAttemptUpdateTime; set => Set(ref Data.LastAttemptUpdateTime, value); }

    /// <summary>How many missions are open.</summary>
    public int DataCount => Data.EscortGoalData.Count;

    EscortModeProgressionData Data => Model.ProgressionData;

    public List<EscortGoalSaveData> GetGoalSaveData() => Data.EscortGoalData;

    /// <summary>A mission without a record gets one, and so counts as open.</summary>
    public EscortGoalSaveData GetGoalsOf(int missionIndex)
    {
        while (DataCount <= missionIndex) OpenNewMission();
        return Data.EscortGoalData[missionIndex];
    }

    public void OpenNewMission()
    {
        Data.EscortGoalData.Add(new EscortGoalSaveData());
        MarkAsDirty();
        OnNewMissionUnlocked.Raise();
    }

    /// <summary>Leaves the refill alone; a battle is paid with <c>UseAttempt</c>.</summary>
    public bool SpendAttempt()
    {
        if (RemainingAttempts <= 0) return false;
        RemainingAttempts--;
        OnAttemptsCountChanged.Raise();
        return true;
    }

    /// <param name="most">How many a player can have in store.</param>
    public void ReplenishAttempts(int amount, int most)
    {
        RemainingAttempts = Math.Clamp(RemainingAttempts + amount, 0, most);
        OnAttemptsCountChanged.Raise();
    }
}
