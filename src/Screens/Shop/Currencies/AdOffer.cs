using static Game.ServiceLocator;

namespace Screens;

/// <summary>Coins or gems for a few advertisements, and then a wait. All places that offer a currency share its views.</summary>
/// <param name="Source">Where the gain is reported to come from.</param>
/// <param name="WaitMinutes">After the last view, for a player with advertisements.</param>
public sealed record AdOffer(Currency Currency, string RewardName, string Source, int WaitMinutes = 30)
{
    static readonly TimeSpan TimedNoAdsWait = TimeSpan.FromHours(3), UnlimitedNoAdsWait = TimeSpan.FromDays(1);

    public ResourceData Views => Currency == Currency.Coins ? Shop.GetCoinsOfferData() : Shop.GetGemsOfferData();

    public Prize Prize => Currency == Currency.Coins
        ? new Prize.Coins(GetManager<BalanceManager>().CountVideoRewardForCoins)
        : new Prize.Gems(GetManager<BalanceManager>().CountVideoRewardForGems);

    public AdErrand Errand => new(nameof(ShopPopup), RewardName, AdOrder.RewardedFirst);
    public TimeSpan TimeLeft => Views.ResetTime - Clock.Utc;
    public bool IsReady => Views.RemainingAdViewedCount > 0 || TimeLeft <= TimeSpan.Zero;

    static ShopModelController Shop => OffersManager.Shop;

    TimeSpan Wait => AdErrand.Ads.GetAdData().HasUnlimitedNoAds ? UnlimitedNoAdsWait
        : AdErrand.Ads.HasAds() ? TimeSpan.FromMinutes(WaitMinutes)
        : TimedNoAdsWait;

    public void RefillIfDue()
    {
        if (Views.RemainingAdViewedCount > 0 || TimeLeft > TimeSpan.Zero) return;
        Views.RemainingAdViewedCount = ResourceData.AdAllowance;
        Views.ResetTime = DateTime.MinValue;
        Shop.MarkAsDirty();
    }

    /// <summary>Uses a view and gives its prize; with no view left, nothing.</summary>
    public bool TryGive()
    {
        if (!Views.UseAdResource()) return false;
        if (Views.RemainingAdViewedCount <= 0) Views.ResetTime = Clock.Utc + Wait;
        Prizes.Give(Prize, Source, AccrualType.Bought);
        return true;
    }
}
