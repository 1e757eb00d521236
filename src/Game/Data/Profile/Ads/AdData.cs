namespace Game;

/// <summary>Advertisements watched, the no-ads period and the state of its offer.</summary>
public sealed class AdData
{
    public int WatchedAmount;
    public DateTime LastAdsCloseTime;
    public bool HasUnlimitedNoAds;

    /// <summary>The end of a timed no-ads period.</summary>
    [MayBeEndless, EndsWait(hours: 24)] public DateTime ExpiredTime;

    /// <summary>Unused; part of the file.</summary>
    public bool HasDailyBonusCalendar;

    /// <summary>How often the offer was closed outside a discount.</summary>
    public int NoAdsPopupCloseCount;

    [EndsWait(hours: 2)] public DateTime DiscountExpiryTime;

    /// <summary>The index of the land at which the offer was last shown.</summary>
    public int LastShownIslandCount;
}
