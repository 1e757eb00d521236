/*
 * Adds coins or gems to a wallet and then reports the same amount through the registered
 * AnalyticsManager. The wallet changes first, so a failing AddCoins or AddGems leaves no report,
 * and the manager must be registered before either is called.
 */
namespace Game;

// Gains that features grant: each goes together with its report.
public static partial class ModelsControllersExtensions
{
    public static void AddCoinsWithAnalyticsAccrualEvent(
        this CurrenciesModelController wallet, int amount, string source, AccrualType accrualType = AccrualType.Earned)
    {
        wallet.AddCoins(amount);
        ServiceLocator.GetManager<AnalyticsManager>().TrackCurrencyAccrual(AnalyticsManager.CoinsName, amount, source, accrualType);
    }

    public static void AddGemsWithAnalyticsAccrualEvent(
        this CurrenciesModelController wallet, int amount, string source, AccrualType accrualType = AccrualType.Earned)
    {
        wallet.AddGems(amount);
        ServiceLocator.GetManager<AnalyticsManager>().TrackCurrencyAccrual(AnalyticsManager.GemsName, amount, source, accrualType);
    }
}
