using Game;
using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Harness;

/// <summary>How far a player of the samples has come in the escort.</summary>
public static class EscortStory
{
    /// <summary>Wins so many stars in each of the first missions, and with them the lands before the event.</summary>
    public static void Win(SampleStage stage, params int[] stars)
    {
        stage.WinLands(8);
        var progression = GetModelController<EscortModeProgressionModelController>();
        foreach (var (mission, count) in stars.Index())
            for (int star = 0; star < count; star++) progression.GetGoalsOf(mission).CompleteGoal(star);
        progression.MarkAsDirty();
        if (stars.Length < GetManager<EscortModeManager>().MissionsCount) progression.OpenNewMission();
    }

    public static void SpendAttempts(int count)
    {
        for (int i = 0; i < count; i++) GetModelController<EscortModeProgressionModelController>().UseAttempt();
    }

    /// <summary>Leaves what a battle for the mission leaves when that share of the cargo has arrived; none for a battle given up.</summary>
    public static void Fight(int mission, float? cargo)
    {
        var escort = GetManager<EscortModeManager>();
        escort.SelectedMissionIndex = mission;
        List<RewardData> rewards = [new(EarnedReward.Coins, 140)];
        if (cargo is { } share)
        {
            EscortMissionResult victory = new(mission, GameExitType.Win, 0, share);
            rewards.AddRange(escort.GetCompleteRewardsOrEmpty(victory));
            escort.BookVictory(victory);
        }
        else rewards.AddRange(escort.GetLoseRewards(mission));
        GetModelController<MatchResultModelController>().SetResultData(new()
        {
            LocationID = escort.GetMission(mission).LocationId,
            GameExitType = cargo is null ? GameExitType.LeaveLocation : GameExitType.Win,
            Loot = rewards.ConvertAll(reward => new LootSaveData(reward.Type, reward.Amount)),
        });
    }
}
