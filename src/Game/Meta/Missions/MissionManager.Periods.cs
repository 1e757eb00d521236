namespace Game;

// The turn of a period: old missions go, new ones are drawn.
public sealed partial class MissionManager
{
    /// <summary>The price in coin units of the dearest level that a mission asks for. Three victories bring as much.</summary>
    const int DearestLevel = 150;

    public void RefreshMissions(UpdateMissionType type)
    {
        // Each that has ended gives way at once, or its new missions would not count what is done until somebody looks at them.
        foreach (var period in EndExpiredPeriods().Append(type).Distinct()) FillMissions(period);
        CompleteAdMissions();
        handlers.SetupHandlers(this, Saved);
    }

    // The game may run for days, and what is done on a new one must not count for the missions of the old.
    protected override void OnFrame(float dt)
    {
        if (missions.Count > 0 && Saved.Exists(IsExpired)) RefreshMissions(UpdateMissionType.Day);
    }

    static bool IsExpired(MissionSaveData saved) => saved.StartTime.GetEndTime(saved.UpdateType) < Clock.Utc;

    static bool CanBeCompleted(MissionData mission) => mission.MissionType switch
    {
        MissionType.AdViewCount => false,
        MissionType.UpgradeRobot => ServiceLocator.GetManager<VehicleManager>() is var vehicles
            && vehicles.CountLevelsToBuy() >= mission.Target
            && vehicles.AbilitiesConfig.GetCoinsToLevelUp(VehicleManager.Robots.GetGlobalLevel() + mission.Target - 2)
                <= DearestLevel * ServiceLocator.GetManager<CoinUnitManager>().GetCurrentCoinUnit(),
        MissionType.LevelUp => ServiceLocator.GetManager<VehicleManager>().GetMaxLevelFromAbilitiesConfig()
            - VehicleManager.Robots.GetGlobalLevel() > 1,
        MissionType.CompleteMadness => ServiceLocator.GetManager<LandsManager>().IsMadnessOpen,
        _ => true,
    };

    /// <summary>No two of one type, and the last always asks for advertisements.</summary>
    static List<MissionData> GetRandomMissions(MissionContainer pool, Random chance)
    {
        ServiceLocator.GetManager<LocationManager>().RefreshAvailableEnemies();
        var adMission = Pick(pool.Missions.FindAll(mission => mission.MissionType == MissionType.AdViewCount), chance);
        var oneOfEachType = pool.Missions.Where(CanBeCompleted).GroupBy(mission => mission.MissionType)
            .Select(ofType => Pick([.. ofType], chance)).ToList();
        return [.. oneOfEachType.OrderBy(_ => chance.Next()).Take(pool.PickAmount - 1), adMission];
    }

    static T Pick<T>(IReadOnlyList<T> items, Random chance) => items[chance.Next(items.Count)];

    /// <summary>Pays all that was reached in them and not taken, and says which they were.</summary>
    List<UpdateMissionType> EndExpiredPeriods()
    {
        var ended = Saved.Where(IsExpired).Select(saved => saved.UpdateType).Distinct().ToList();
        if (ended.Count == 0) return [];

        var owed = ended.SelectMany(WhatIsLeftOf).ToList();
        Saved.RemoveAll(IsExpired);
        ended.ForEach(Model.ResetRewardsCollected);
        Store();
        Prizes.Give(owed.Select(won => won.Prize), nameof(MissionManager));

        // Else each day would begin with a page of prizes for nothing.
        UnseenPrizes.Add(owed.Where(won => won.IsEarned).Select(won => won.Prize));
        return ended;
    }

    /// <summary>It asks for advertisements, and there were none in its period, or not all the time.</summary>
    bool FinishesByItself(MissionSaveData saved) =>
        GetMissionData(saved.MissionId).MissionType == MissionType.AdViewCount && !AdErrand.Ads.HasAdsSince(saved.StartTime);

    /// <summary>
    /// Finished missions count as claimed, and their points win prizes too. What the player would not have without a mission that finished
    /// by itself, he has not earned.
    /// </summary>
    IEnumerable<(Prize? Prize, bool IsEarned)> WhatIsLeftOf(UpdateMissionType period)
    {
        for (int i = 0; i < Saved.Count; i++)
        {
            if (Saved[i].UpdateType != period || !IsClaimable(Saved[i])) continue;
            Saved[i] = Saved[i] with { IsCollected = true };
            yield return (PrizeOf(Saved[i]), !FinishesByItself(Saved[i]));
        }
        int earned = PointsOf(GetMissionSaves(period).Where(saved => !FinishesByItself(saved)));
        foreach (var (_, milestone) in this.GetUnclaimedProgressRewards(period))
            yield return (milestone.GetPrize(), milestone.MaxValue <= earned);
    }

    void FillMissions(UpdateMissionType type)
    {
        var pools = Config.MissionContainers.FindAll(pool => pool.UpdateType == type);
        if (GetMissionSaves(type).Count == pools.Sum(pool => pool.PickAmount)) return;

        var start = type.GetStartTime();
        List<MissionSaveData> drawn = [];
        foreach (var pool in pools)
        {
            // Seeded by the date, so that one period always draws the same.
            var chance = new Random(start.Year + start.Month + start.Day + (int)type);
            drawn.AddRange(GetRandomMissions(pool, chance).Take(pool.PickAmount).Select(mission => new MissionSaveData
            {
                MissionId = mission.MissionId,
                RewardId = Pick(mission.PossibleRewardIds, chance),
                StartTime = start,
                UpdateType = type,
            }));
        }
        Model.ResetRewardsCollected(type);
        Model.SetMissionsProgress(drawn);
    }

    /// <summary>Without advertisements. They stay done when there are some again.</summary>
    void CompleteAdMissions()
    {
        if (AdErrand.Ads.HasAds()) return;
        for (int i = 0; i < Saved.Count; i++)
            if (GetMissionData(Saved[i].MissionId) is { MissionType: MissionType.AdViewCount } mission)
                Saved[i] = Saved[i] with { Progress = mission.Target };
        Store();
    }
}
