namespace Game;

/// <summary>What the player has watched, and whether they still have to.</summary>
public sealed class AdModel : Model
{
    public AdData Data = new();
}

/// <summary>Advertisements watched, the no-ads period and the state of its offer.</summary>
public sealed class AdData
{
    [Dormant] public int WatchedAmount;
    public DateTime LastAdsCloseTime;
    public bool HasUnlimitedNoAds;

    /// <summary>The end of a timed no-ads period.</summary>
    [MayBeEndless, EndsWait(hours: 24)] public DateTime ExpiredTime;

    [Dormant] public bool HasDailyBonusCalendar;

    /// <summary>How often the offer was closed outside a discount.</summary>
    public int NoAdsPopupCloseCount;

    [EndsWait(hours: 2)] public DateTime DiscountExpiryTime;

    /// <summary>The index of the land at which the offer was last shown.</summary>
    public int LastShownIslandCount;
}

/// <summary>Counts advertisements, and decides when the no-ads offer shows and when it is discounted.</summary>
public sealed class AdModelController : ModelController<AdModel>
{
    /// <summary>Every so many closes of the offer start a discount of so many hours.</summary>
    const int ClosesPerDiscount = 3, DiscountHours = 2;

    /// <summary>The offer shows after the last of every so many lands.</summary>
    const int LandsPerOffer = 3;

    public Signal<AdType> OnAdViewed { get; } = new();
    public Signal OnNoAdsStateChanged { get; } = new();

    /// <summary>Despite the name of its key, true switches interstitials off.</summary>
    public static bool IntersDisabled
    {
        get => CustomPlayerPrefs.GetBool(GamePrefs.INTERS_ENABLED);
        set => CustomPlayerPrefs.SetBool(GamePrefs.INTERS_ENABLED, value);
    }

    AdData Data => Model.Data;

    public AdData GetAdData() => Data;

    public bool HasAds() => HasAdsSince(Clock.Utc);

    /// <summary>There was no moment without them from then on.</summary>
    public bool HasAdsSince(DateTime time) => !Data.HasUnlimitedNoAds && Data.ExpiredTime < time;

    public void ViewAd(AdType type)
    {
        Data.WatchedAmount++;
        RestartCooldown();
        OnAdViewed.Raise(type);
    }

    /// <summary>The next one that nobody has asked for keeps its distance from now.</summary>
    public void RestartCooldown()
    {
        Data.LastAdsCloseTime = Clock.Utc;
        MarkAsDirty();
    }

    public void SetExpiredTime(DateTime time)
    {
        Data.ExpiredTime = time;
        MarkAsDirty();
        OnNoAdsStateChanged.Raise();
    }

    public bool IsDiscountActive() => Data.DiscountExpiryTime > Clock.Utc;

    public void IncrementNoAdsPopupCloseCount()
    {
        if (IsDiscountActive()) return;
        Data.NoAdsPopupCloseCount++;
        MarkAsDirty();
        if (Data.NoAdsPopupCloseCount % ClosesPerDiscount == 0) Data.DiscountExpiryTime = Clock.Utc.AddHours(DiscountHours);
    }

    public void ResetDiscountCounter()
    {
        Data.NoAdsPopupCloseCount = 0;
        Data.DiscountExpiryTime = DateTime.MinValue;
        MarkAsDirty();
    }

    public bool ShouldShowNoAdsPopup(int lastCompletedIslandIndex) =>
        !Data.HasUnlimitedNoAds
        && lastCompletedIslandIndex % LandsPerOffer == LandsPerOffer - 1
        && Data.LastShownIslandCount < lastCompletedIslandIndex;

    public void SetLastShownIslandIndex(int islandIndex) => Set(ref Data.LastShownIslandCount, islandIndex);
}

/// <summary>Switches advertisements off, for good or for a while.</summary>
public static class AdExtensions
{
    public static void SetNoAds(this AdModelController ads)
    {
        ads.GetAdData().HasUnlimitedNoAds = true;
        ads.SetExpiredTime(DateTime.MaxValue);
    }

    public static void SetNoAds3H(this AdModelController ads) => SetNoAdsFor(ads, hours: 3);

    public static bool HasInterAds(this AdModelController ads) => !AdModelController.IntersDisabled && ads.HasAds();

    internal static void SetNoAdsFor(AdModelController ads, int hours)
    {
        ads.GetAdData().HasUnlimitedNoAds = false;
        ads.SetExpiredTime(Clock.Utc.AddHours(hours));
    }
}
