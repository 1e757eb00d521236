namespace Game;

/// <summary>The chest that fills with watched advertisements.</summary>
public sealed class MegaChestModel : Model
{
    public MegaChestData Data = new() { EndTime = Clock.Utc };
}

/// <summary>The counts of the mega chest's running period.</summary>
public sealed class MegaChestData
{
    public int WatchedAdsCount;
    public int ReceivedRewardsCount;
    [EndsWait(hours: 6)] public DateTime EndTime;
}

/// <summary>Counts the advertisements of one period. That it is over is found at the start and at the next advertisement.</summary>
public sealed class MegaChestModelController : ModelController<MegaChestModel>, IPostInitializable
{
    const int PeriodHours = 6;

    public Signal OnViewedAdCountChanged { get; } = new();

    public int WatchedAdsCount => Model.Data.WatchedAdsCount;

    /// <summary>Its keys are earned, and neither taken nor paid yet.</summary>
    public bool IsFull => WatchedAdsCount >= MegaChestConfig.AdsForTheChest;

    public DateTime EndTime { get => Model.Data.EndTime; set => Set(ref Model.Data.EndTime, value); }

    static AdModelController Ads => PlayerProfile.GetModelController<AdModelController>();

    public void SetWatchedAdsCount(int count) => Set(ref Model.Data.WatchedAdsCount, count);
    public void SetRewardReceivedCount(int count) => Set(ref Model.Data.ReceivedRewardsCount, count);

    public bool IsRewardReceived(int rewardIndex) => rewardIndex < Model.Data.ReceivedRewardsCount;
    public void OnRewardReceived() => SetRewardReceivedCount(Model.Data.ReceivedRewardsCount + 1);

    public void ResetProgress()
    {
        SetWatchedAdsCount(0);
        SetRewardReceivedCount(0);
    }

    public void ResetProgressOnOpenChest() => SetWatchedAdsCount(0);

    /// <summary>The keys of a full chest are paid first.</summary>
    public void RenewIfOver()
    {
        if (IsFull || EndTime > Clock.Utc) return;
        ResetProgress();
        StartPeriod();
    }

    public Task PostInitializeAsync()
    {
        Ads.OnAdViewed.Add(CountAd);
        if (EndTime == DateTime.MinValue) StartPeriod();
        else RenewIfOver();
        return Task.CompletedTask;
    }

    public override void Deinitialize() => Ads.OnAdViewed.Remove(CountAd);

    void CountAd(AdType _)
    {
        RenewIfOver();
        SetWatchedAdsCount(WatchedAdsCount + 1);
        OnViewedAdCountChanged.Raise();
    }

    void StartPeriod() => EndTime = Clock.Utc.AddHours(PeriodHours);
}
