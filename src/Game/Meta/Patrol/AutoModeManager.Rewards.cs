namespace Game;

// What the patrol finds, and handing it over.
public sealed partial class AutoModeManager
{
    /// <summary>A quick patrol brings as many rewards as two hours do.</summary>
    const int QuickPatrolRewards = 2 * 60 / REWARD_INTERVAL_MINUTES;

    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();

    public OfferedReward GetRewardTypeByRarity(RarityType rarity) => Prizes.CardsOf(rarity);

    public int GetCurrentLocationIndex() => Math.Max(0, LandsManager.Model.LandsCount - 1);

    /// <summary>Any robot, locked ones too.</summary>
    public (RobotNameType Robot, RarityType Rarity) GetRandomRobotType() =>
        GetRobotTypeAndRarity(Rand.Pick(Vehicles.Looks).RobotNameType);

    public (RobotNameType Robot, RarityType Rarity) GetRobotTypeAndRarity(RobotNameType robot) => (robot, Vehicles.GetRarity(robot));

    /// <summary>Grants all that is gathered up to this moment, and sends the patrol out anew.</summary>
    public void CollectRewards()
    {
        AddPendingRewardsUpTo(Clock.Utc);
        List<AutoModeRewardData> rewards = [.. Patrol.Rewards];
        Patrol.ClearRewards();
        CollectRewardsFromList(rewards);
        RestartTimers();
    }

    /// <summary>The finds of a quick patrol. They are not granted, and the running patrol is not touched.</summary>
    public List<AutoModeRewardData> GenerateRewardsFor2Hours()
    {
        List<AutoModeRewardData> rewards = [];
        Gather(rewards, QuickPatrolRewards);
        return rewards;
    }

    public void CollectRewardsFromList(IEnumerable<AutoModeRewardData> rewards) =>
        Prizes.Give(rewards.Select(Prizes.Of).Where(prize => prize is Prize.Coins or Prize.Gems or Prize.Cards), nameof(AutoModeManager));

    static void AddOrUpdateReward(List<AutoModeRewardData> rewards, OfferedReward type, int count, RobotNameType robot)
    {
        if (rewards.Find(reward => reward.rewardType == type && reward.robotNameType == robot) is { } known) known.count += count;
        else rewards.Add(new() { rewardType = type, count = count, robotNameType = robot });
    }

    void Gather(List<AutoModeRewardData> rewards, int times)
    {
        var offers = ServiceLocator.GetManager<OffersManager>();
        int coins = offers.GetAutoModeGoldCount(), cards = offers.GetAutoModeRobotCardsCount(GetCurrentLocationIndex());
        if (coins > 0) AddOrUpdateReward(rewards, OfferedReward.Coins, coins * times, RobotNameType.None);
        for (int i = 0; i < times && cards > 0; i++)
        {
            var (robot, rarity) = GetRandomRobotType();
            AddOrUpdateReward(rewards, GetRewardTypeByRarity(rarity), cards, robot);
        }
    }
}
