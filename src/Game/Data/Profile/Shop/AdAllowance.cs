namespace Game;

/// <summary>
/// So many advertisements that give something, and then none for a while. Energy, coins and gems each have such an allowance; the records
/// of each keep what is left of it.
/// </summary>
public readonly ref struct AdAllowance
{
    readonly ref int left;
    readonly ref DateTime resetTime;
    readonly IModelController owner;

    AdAllowance(ref int left, ref DateTime resetTime, IModelController owner)
    {
        this.left = ref left;
        this.resetTime = ref resetTime;
        this.owner = owner;
    }

    /// <summary>How many there are after each wait.</summary>
    public required int Full { private get; init; }

    /// <summary>How many of them the player may use.</summary>
    public required int Most { private get; init; }

    public required TimeSpan Wait { private get; init; }

    /// <summary>The wait runs from one renewal to the next, and otherwise from the last one used.</summary>
    public bool IsPeriodic { private get; init; }

    public int Left => Math.Clamp(left, 0, Most);

    /// <summary>As the player reads it: 2/3.</summary>
    public string Text => $"{Left}/{Most}";

    public TimeSpan TimeLeft => resetTime - Clock.Utc;
    public bool IsReady => Left > 0 || TimeLeft <= TimeSpan.Zero;

    public static AdAllowance OfEnergy(EnergyModelController energy)
    {
        var data = energy.GetEnergyData();
        return new(ref data.RemainingAdViewedCount, ref data.AdViewResetTime, energy)
        {
            Full = EnergyData.AdAllowance, Most = EnergyData.AdAllowance, IsPeriodic = true,
            Wait = TimeSpan.FromHours(EnergyData.EnergyAdViewRestoreTimeHours),
        };
    }

    /// <summary>For coins or gems in the shop. A player without advertisements gets one gift in their place.</summary>
    /// <param name="minutes">The wait of a player with advertisements, which depends on the place.</param>
    public static AdAllowance OfShop(ResourceData data, int minutes = 30)
    {
        var ads = PlayerProfile.GetModelController<AdModelController>();
        return new(ref data.RemainingAdViewedCount, ref data.ResetTime, PlayerProfile.GetModelController<ShopModelController>())
        {
            Full = ResourceData.AdAllowance,
            Most = ads.HasAds() ? ResourceData.AdAllowance : ResourceData.NoAdsAllowance,
            Wait = ads.GetAdData().HasUnlimitedNoAds ? TimeSpan.FromDays(1)
                : ads.HasAds() ? TimeSpan.FromMinutes(minutes)
                : TimeSpan.FromHours(3),
        };
    }

    /// <summary>False when none is left.</summary>
    public bool TryUse()
    {
        if (Left == 0) return false;
        left = Left - 1;
        if (left == 0 && !(IsPeriodic && TimeLeft > TimeSpan.Zero)) resetTime = Clock.Utc + Wait;
        owner.MarkAsDirty();
        return true;
    }

    /// <summary>Once the wait is over; says whether it was.</summary>
    public bool Renew()
    {
        if (Left > 0 || TimeLeft > TimeSpan.Zero) return false;
        (left, resetTime) = (Full, IsPeriodic ? Clock.Utc + Wait : DateTime.MinValue);
        owner.MarkAsDirty();
        return true;
    }
}

/// <summary>The allowance of a currency in the shop.</summary>
public class ResourceData
{
    /// <summary>A full allowance, for a player with advertisements and for one without.</summary>
    public const int AdAllowance = 3, NoAdsAllowance = 1;

    public int RemainingAdViewedCount;
    [EndsWait(hours: 24)] public DateTime ResetTime;
}

/// <summary>The same for a currency that also comes in packs.</summary>
public sealed class OffersResourceData : ResourceData
{
    public List<string> PurchasedOffers = [];
}
