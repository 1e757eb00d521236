/*
 * Joins the mission records that the player's profile stores with the missions and rewards of the
 * config, by id. PostInitializeAsync builds the two lookup tables, drops records that no longer
 * match them and refreshes both periods, so it has to run before anything looks up a mission or a
 * reward. IncreaseMissionProgress then raises the records, and CompleteMission turns a finished
 * one into a prize or into points. The points have no store of their own here: they are summed
 * from the claimed records at each question.
 */
using static Game.MigrationExtensions;

namespace Game;

/// <summary>The missions of the day and the week: their progress, their rewards, and the points that they add up to.</summary>
public sealed partial class MissionManager : Script, ISaveMigratable, IPostInitializable
{
    const string LegacyFileName = "mProgress.dat";

    public MissionsConfig Config = new();
    /// <summary>
    /// While this is null, both periods report no points and no prizes along the bar.
    /// </summary>
    public MissionCompletionConfig? CompletionConfig;

    readonly MissionController handlers = new();
    /// <summary>
    /// Keyed by mission id. The period comes from the container that lists the mission, not from
    /// the mission itself.
    /// </summary>
    Dictionary<string, (UpdateMissionType Period, MissionData Mission)> missions = [];
    Dictionary<string, MissionReward> rewards = [];

    public static MissionsModelController Model => PlayerProfile.GetModelController<MissionsModelController>();

    /// <summary>Storing makes a new list: ask again after anything that may have.</summary>
    static List<MissionSaveData> Saved => Model.GetMissionsProgress();

    public Task MigrateAsync(CancellationToken token)
    {
        if (GetFromFileAndDelete(LegacyFileName, out List<MissionSaveData>? old))
        {
            Saved.Clear();
            Model.SetMissionsProgress(old);
        }
        if (GetBoolFromCustomPrefsAndDeleteKey(GamePrefs.MISSIONS_UNLOCKED, out bool unlocked)) Model.IsMissionsUnlocked = unlocked;
        if (GetDateFromCustomPrefsAndDeleteKey(GamePrefs.LAST_DAILY_MISSION_CHEST_COLLECT_DATE, out var date))
            Model.DailyMissionChestCollectTime = date;
        return Task.CompletedTask;
    }

    public Task PostInitializeAsync()
    {
        Model.IsMissionsUnlocked = true;
        // A mission id that occurs twice throws here, while a reward that several containers share
        // is taken once, from the first of them.
        missions = Config.MissionContainers.SelectMany(pool => pool.Missions, (pool, mission) => (pool.UpdateType, Mission: mission))
            .ToDictionary(entry => entry.Mission.MissionId);
        rewards = Config.MissionContainers.SelectMany(pool => pool.PossibleRewards).DistinctBy(reward => reward.Id)
            .ToDictionary(reward => reward.Id);

        // A mission that the tables have lost must not stop every start.
        if (Saved.RemoveAll(saved => !missions.ContainsKey(saved.MissionId) || !rewards.ContainsKey(saved.RewardId)) > 0) Store();
        // Comes after the clean-up, since GetMissionData and the reward table throw for an id that
        // they do not hold.
        RefreshMissions(UpdateMissionType.Day);
        RefreshMissions(UpdateMissionType.Week);
        Listen(AdErrand.Ads.OnNoAdsStateChanged, CompleteAdMissions);
        return Task.CompletedTask;
    }

    public List<MissionSaveData> GetMissionSaves(UpdateMissionType type) => Saved.FindAll(saved => saved.UpdateType == type);

    public MissionSaveData GetMissionSave(string missionId)
    {
        if (IndexOf(missionId) is >= 0 and var index) return Saved[index];
        Log.Error($"Mission save data id {missionId} not found");
        return new();
    }

    /// <summary>A copy, with coins to collect counted in coins, at the unit that holds for its whole period.</summary>
    public MissionData GetMissionData(string missionId)
    {
        var (period, mission) = missions[missionId];
        // The table's own target stays in units. With a target of 5 and a unit of 200, the copy
        // asks for 1000 coins.
        return mission with
        {
            Target = mission.Target * (mission.MissionType == MissionType.CollectGolds ? Model.GetCurrentMetadata(period) : 1),
        };
    }

    public MissionReward GetMissionReward(string rewardId) => rewards[rewardId];

    /// <summary>
    /// Ids without a record are skipped, and an id that occurs twice is raised twice.
    /// </summary>
    public void IncreaseMissionProgress(IEnumerable<string> missionIds, int value = 1)
    {
        foreach (int index in missionIds.Select(IndexOf).Where(index => index >= 0))
        {
            var saved = Saved[index];
            // Summed as long, so that a huge value cannot wrap round to a negative one. At 8 of
            // 10, a value of 5 gives 13, which is cut to 10; a negative value stops at 0.
            int target = GetMissionData(saved.MissionId).Target, progress = (int)Math.Clamp((long)saved.Progress + value, 0, target);
            Saved[index] = saved with { Progress = progress };
        }
        Store();
    }

    /// <summary>Claims a mission. Does nothing for one that is unfinished, or claimed already.</summary>
    public void CompleteMission(string missionId)
    {
        int index = IndexOf(missionId);
        if (index < 0 || !IsClaimable(Saved[index])) return;
        // Marked before the prize is given, so a second claim that came during Give would return
        // at the check above.
        Saved[index] = Saved[index] with { IsCollected = true };
        Prizes.Give(PrizeOf(Saved[index]), nameof(MissionManager));
        Store();
        // Follows Store, so that the handlers are given the new list and not the one it replaced.
        handlers.SetupHandlers(this, Saved);
        PlayerProfile.SaveSoon();
    }

    /// <summary>The points of the period's claimed missions.</summary>
    public int GetProgressValue(UpdateMissionType type) => CompletionConfig is null ? 0 : PointsOf(GetMissionSaves(type));

    /// <summary>The prizes along the period's bar of points. The popup grants them.</summary>
    public List<DailyMissionsProgressValue> GetProgressValues(UpdateMissionType type) =>
        CompletionConfig?.GetProgressValues(LandsManager.Model.LandsCount - 1, type) ?? [];

    /// <summary>
    /// The index is the prize's place in GetProgressValues for the same period.
    /// </summary>
    public bool IsProgressRewardCollected(int index, UpdateMissionType type) => Model.IsRewardCollected(index, type);
    public void SetProgressRewardCollected(int index, UpdateMissionType type) => Model.SetRewardCollected(index, type);

    public int GetUnclaimedMissions() => Saved.Count(IsClaimable);
    public int GetUnclaimedMissions(UpdateMissionType type) => GetMissionSaves(type).Count(IsClaimable);

    protected override void OnDestroyed() => handlers.DisableHandlers();

    static int IndexOf(string missionId) => Saved.FindIndex(saved => saved.MissionId == missionId);
    static void Store() => Model.SetMissionsProgress(Saved);

    /// <summary>
    /// Amounts are read from the table, not from the records. Claimed missions that pay 10 points,
    /// 20 points and 500 coins make 30.
    /// </summary>
    int PointsOf(IEnumerable<MissionSaveData> missions) => missions.Where(saved => saved.IsCollected)
        .Select(saved => rewards[saved.RewardId]).Where(reward => reward.Type == EarnedReward.MissionPoints).Sum(reward => reward.Amount);

    bool IsClaimable(MissionSaveData saved) => !saved.IsCollected && saved.Progress >= GetMissionData(saved.MissionId).Target;

    /// <summary>None for points, which count by themselves.</summary>
    Prize? PrizeOf(MissionSaveData saved)
    {
        var reward = rewards[saved.RewardId];
        // A number outside the enum is refused too, as a config could hold one.
        if (reward.Type is EarnedReward.Trophy or EarnedReward.WoodenChest or EarnedReward.RandomRobotCards || !Enum.IsDefined(reward.Type))
            throw new ArgumentOutOfRangeException(nameof(saved), reward.Type, $"A mission cannot pay the reward \"{reward.Id}\".");

        // Chests are the popup's to give.
        return reward.Type is EarnedReward.Coins or EarnedReward.Gems ? Prizes.Of(reward.Type, reward.Amount) : null;
    }
}
