/*
 * Reports currency movements, biome offers, attribution events and advertisement income. All but
 * the biome offer call Send directly, so they leave at once for fixed services and never wait in
 * the queue that Track keeps. The biome offer passes through TrackAsText, so it may wait there and
 * reaches the general services as text.
 */
using static Game.AnalyticsService;

namespace Game;

// Coins and gems that come and go, and what advertisements bring in.
public sealed partial class AnalyticsManager
{
    const string MediationName = "placeholder", RevenueCurrency = "USD";

    public void TrackCurrencyAccrual(string currencyName, int amount, string source, AccrualType accrualType) =>
        Send(Product, "currency_accrual", ("currency", currencyName), ("amount", amount), ("source", source), ("type", accrualType));

    public void TrackVirtualCurrencyPayment(
        string purchaseId, string purchaseType, int purchaseCount, int purchasePrice, string purchaseCurrency) =>
        Send(Product, "virtual_currency_payment",
            ("id", purchaseId), ("type", purchaseType), ("count", purchaseCount), ("price", purchasePrice), ("currency", purchaseCurrency));

    public void TrackBiomeOfferPurchased(int number) => TrackAsText("BiomOfferPurchased", ("Number", number));

    /// <summary>Goes to the attribution service alone.</summary>
    public void TrackMMPEvent(string eventName) => Send(Attribution, eventName);

    public void TrackAdRevenue(double value, string networkName, string placement, string adFormat, AdType adType, string adUnitId)
    {
        // The flag covers only the two Events reports, which share one parameter array. An
        // impression worth 0.02 therefore makes five reports when the platform is ready and three
        // when it is not.
        if (isPlatformReady)
        {
            (string, object?)[] impression =
            [
                ("ad_platform", MediationName), ("ad_source", networkName), ("ad_unit_name", placement),
                ("ad_format", adFormat), ("currency", RevenueCurrency), ("value", value),
            ];
            Send(Events, "ad_impression", impression);
            Send(Events, "ad_impression_custom", impression);
        }
        Send(Attribution, "ad_revenue", ("mediation", MediationName), ("currency", RevenueCurrency), ("revenue", value));
        // The keys differ by service: Events gets the placement as "ad_unit_name", while the ad
        // unit's id goes only to Product and Game, as "unit".
        Send(Product, "ad_impression", ("network", networkName), ("revenue", value), ("placement", placement), ("unit", adUnitId));
        Send(AnalyticsService.Game, "ad",
            ("type", adType), ("network", networkName), ("unit", adUnitId), ("placement", placement), ("revenue", value));
    }
}
