namespace Game;

/// <summary>Answers for the escort event's missions, and judges their goals.</summary>
public sealed class EscortModeManager : Script
{
    public EscortModeConfig Config = new();

    public int MaxAttemptsCount => Config.MaxAttemptsCount;
    public int MissionsCount => Config.Missions.Count;

    /// <summary>The mission that was started last; the battle and its result are about this one.</summary>
    public int SelectedMissionIndex
    {
        get => Math.Clamp(CustomPlayerPrefs.GetInt(GamePrefs.SELECTED_ESCORT_MISSION_INDEX), 0, Math.Max(0, MissionsCount - 1));
        set => CustomPlayerPrefs.SetInt(GamePrefs.SELECTED_ESCORT_MISSION_INDEX, value);
    }

    /// <summary>An attempt is there, and the last mission has not been reached.</summary>
    public bool HasNewMission => Progression.RemainingAttempts > 0 && Progression.DataCount < MissionsCount;

    /// <summary>What a battle leaves for its result screen.</summary>
    public static CompletedEscortModeGoalsModelController NewGoals =>
        PlayerProfile.GetModelController<CompletedEscortModeGoalsModelController>();

    public static EscortModeProgressionModelController Progression =>
        PlayerProfile.GetModelController<EscortModeProgressionModelController>();

    public EscortMission GetMission(int missionIndex) => Config.Missions[missionIndex];
    public IReadOnlyList<RewardData> GetLoseRewards(int missionIndex) => GetMission(missionIndex).LoseRewards;
    public float GetInitialCargoHealth(int missionIndex) => GetMission(missionIndex).InitialCargoHealth;

    /// <summary>Those of the goals that are reached for the first time.</summary>
    public List<RewardData> GetCompleteRewardsOrEmpty(EscortMissionResult result) =>
        NewlyReached(result).ConvertAll(goal => GetMission(result.MissionIndex).Goals[goal].Reward);

    /// <summary>Leaves these goals to whoever pays the battle; they count as completed only then.</summary>
    public void BookVictory(EscortMissionResult result) =>
        NewGoals.SetCompletedGoalsData(new() { MissionIndex = result.MissionIndex, CompletedGoals = NewlyReached(result) });

    List<int> NewlyReached(EscortMissionResult result)
    {
        var goals = GetMission(result.MissionIndex).Goals;
        var before = Progression.GetGoalsOf(result.MissionIndex);
        return [.. Enumerable.Range(0, goals.Count).Where(i => goals[i].IsCompleted(result) && !before.IsCompletedGoal(i))];
    }
}
