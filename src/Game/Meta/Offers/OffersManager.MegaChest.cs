using Newtonsoft.Json;

namespace Game;

// The mega chest's keys, and the steps beside it. Both grow with the player's level, and a server may replace the steps.
public sealed partial class OffersManager
{
    /// <summary>Levels of the player for each further chest of a step.</summary>
    const int LevelsPerSilverChest = 10, LevelsPerBronzeChest = 5;

    /// <summary>Levels of the player for each further key.</summary>
    const int LevelsPerKey = 20;

    public static Prize.Keys MegaChestKeys => new(ChestType.Gold, TrophyManager.PlayerLevel / LevelsPerKey + 1);

    /// <summary>Gives the keys of a full chest, once. False before it is full.</summary>
    public static bool TryTakeMegaChestKeys()
    {
        if (!MegaChest.IsFull) return false;
        Prizes.Give(MegaChestKeys);
        MegaChest.ResetProgressOnOpenChest();
        return true;
    }

    /// <summary>
    /// Keys that were earned and not taken come by themselves as the period ends, or as advertisements are switched off: then nothing leads
    /// to the chest any more.
    /// </summary>
    public static void PayMegaChestThatGoes()
    {
        if ((MegaChest.EndTime <= Clock.Utc || !AdErrand.Ads.HasAds()) && TryTakeMegaChestKeys()) UnseenPrizes.Add([MegaChestKeys]);
    }

    public IReadOnlyList<AdsButtonOfferElementStruct> GetAdsButtonOfferElementStruct() =>
    [
        .. MegaChestConfig.Rewards.Select(step =>
            step with { RewardCount = CalculateRewardCount(step.RewardType, step.RewardCount, TrophyManager.PlayerLevel) }),
    ];

    public int CalculateRewardCount(OfferedReward rewardType, int baseCount, int playerLevel) => rewardType switch
    {
        OfferedReward.Coins or OfferedReward.Gems => baseCount * Math.Max(1, playerLevel),
        OfferedReward.SilverChest => baseCount + playerLevel / LevelsPerSilverChest,
        OfferedReward.BronzeChest => baseCount + playerLevel / LevelsPerBronzeChest,
        _ => baseCount,
    };

    /// <summary>Replaces the steps until the program ends. A text that lists none changes nothing.</summary>
    public void UpdateAdsOfferRewards(string? jsonString)
    {
        if (string.IsNullOrEmpty(jsonString))
        {
            Log.Warning("Received empty ads offer rewards JSON.");
            return;
        }
        try
        {
            if (JsonConvert.DeserializeObject<AdsOfferRewardsData>(jsonString)?.Rewards is { Length: > 0 } rewards) ReplaceSteps(rewards);
            else Log.Warning("Parsed ads offer rewards JSON is empty or invalid.");
        }
        catch (JsonException error)
        {
            Log.Error($"Failed to parse ads offer rewards JSON: {error.Message}");
        }
    }

    protected override void OnActivated() =>
        Listen(AnalyticsManager.OnRemoteConfigFetched, TakeRemoteSteps);

    void TakeRemoteSteps()
    {
        // The built-in value is a mere number, and stands for the authored steps.
        string text = ServiceLocator.GetManager<AnalyticsManager>().GetRemoteConfig(AnalyticsManager.ADS_OFFER_REWARDS).StringValue;
        if (!int.TryParse(text, out _)) UpdateAdsOfferRewards(text);
    }

    void ReplaceSteps(AdsOfferReward?[] rewards)
    {
        List<AdsButtonOfferElementStruct> steps = [];
        foreach (var reward in rewards)
        {
            if (reward?.RewardType is { } name && MemberNames.TryParse(typeof(OfferedReward), name, out object? type))
                steps.Add(new((OfferedReward)type, reward.RewardCount));
            else Log.Warning($"Invalid RewardType: {reward?.RewardType}");
        }
        MegaChestConfig.Replace(steps);
        CustomDebug.Log("Ads offer rewards successfully updated.");
    }

    sealed record AdsOfferRewardsData(AdsOfferReward?[]? Rewards);

    sealed record AdsOfferReward(string? RewardType, int RewardCount);
}
