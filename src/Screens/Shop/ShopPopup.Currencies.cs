/*
 * Handles buying and watching on the currencies tab. CurrenciesTab builds both shelves and stores
 * the parts that the press handlers use. When an advertisement pays, the full amount is set as on
 * the way in the Wallet and remembered in a pending field. The particle callbacks then lower it
 * step by step, and the final callback sets both to zero.
 */
namespace Screens;

// The tab of coins and gems. What an advertisement pays is given at once; only its counter waits for the flight.
public sealed partial class ShopPopup
{
    internal static readonly AdOffer CoinsForAds = new(Currency.Coins, "GoldsForAds", nameof(ShopPopup));
    internal static readonly AdOffer GemsForAds = new(Currency.Gems, "GemsForAds", nameof(ShopPopup));

    /// <summary>Each particle that arrives brings the counter this part of the amount; the last brings the rest.</summary>
    const int ParticleShares = 10;

    internal WalletView Wallet = null!;
    internal CoinShelf CoinPacks = null!;
    internal GemShelf GemPacks = null!;
    internal AdOfferView CoinsAd = null!, GemsAd = null!;
    internal UiGroup CoinSection = null!;

    /// <summary>Unseen over all tabs; it swallows touches.</summary>
    internal SceneObject BlockImage = null!;

    int pendingCoinsToAdd, pendingGemsToAdd;
    /// <summary>
    /// The fraction of a gem that earlier particles of this flight have earned but not yet shown.
    /// </summary>
    float gemsParticleReminder;

    /// <param name="coinsPackIndex">From 1.</param>
    internal void OnButtonCoinsPackPressed(int coinsPackIndex)
    {
        // A number of 0 becomes -1 here and is turned away by the range test.
        int pack = coinsPackIndex - 1;
        if (IsHidden || !CoinPacks.Buttons.InRange(pack)) return;
        // Buy is called whether or not the balance suffices. The shade goes away again through the
        // IncreaseLight events that ListenToOffers connects.
        if (!Till.CanPay(CoinShelf.PriceOf(pack))) RobotsPopupDecreaseLight();
        CoinPacks.Buy(pack, reportedNumber: coinsPackIndex);
    }

    internal void OnButtonGemPackPressed(string id)
    {
        if (!IsHidden) GemPacks.Take(id).Forget();
    }

    internal void OnWatchAdCoinsButtonClicked()
    {
        if (IsHidden) return;
        CoinsAd.Watch(coins =>
        {
            // Both values are set before the flight starts, since its callbacks read them.
            Wallet.CoinsOnTheWay = pendingCoinsToAdd = coins.Amount;
            PrizeFlight.Play(coins, from: CoinsAd.CountText, OnAllCoinsParticleFinished, OnCoinsParticleFinished);
        });
    }

    internal void OnWatchAdGemsButtonClicked()
    {
        if (IsHidden) return;
        GemsAd.Watch(gems =>
        {
            Wallet.GemsOnTheWay = pendingGemsToAdd = gems.Amount;
            // Cleared so that a fraction left by an earlier flight is not counted in this one.
            gemsParticleReminder = 0;
            PrizeFlight.Play(gems, from: GemsAd.CountText, OnAllGemsParticleFinished, OnGemsParticleFinished);
        });
    }

    SceneObject CurrenciesTab()
    {
        var sizes = new CurrencyCards.Sizes(Tall: new(328, 490), Wide: new(333, 486));
        var gems = GemShelf.Build<ShopPopup>(GemsForAds, sizes, watch: it => it.OnWatchAdGemsButtonClicked(), out GemsAd);
        var coins = CoinShelf.Build<ShopPopup>(CoinsForAds, sizes,
            buy: (it, pack) => it.OnButtonCoinsPackPressed(pack + 1), watch: it => it.OnWatchAdCoinsButtonClicked(), out CoinsAd);
        return ShopSection.Build([],
        [
            ShopSection.PricedHeading("shop.gems", "shop.price.daily"), gems.As(out GemPacks),
            ShopSection.PricedHeading("shop.coins", "shop.price.gems"), coins.As(out CoinPacks).As(out CoinSection),
        ]);
    }

    /// <summary>
    /// Integer division drops the remainder: of 25 coins each particle brings 2, ten bring 20, and
    /// the final callback releases the other 5. Below 10 coins, everything waits for that callback.
    /// </summary>
    void OnCoinsParticleFinished() => Wallet.CoinsOnTheWay -= pendingCoinsToAdd / ParticleShares;
    void OnAllCoinsParticleFinished() => Wallet.CoinsOnTheWay = pendingCoinsToAdd = 0;

    void OnGemsParticleFinished()
    {
        // Gems come in small amounts, so the fraction is carried over. With 25 gems a share is
        // 2.5: the first particle brings 2 and keeps 0.5, the second brings 3 and keeps nothing.
        gemsParticleReminder += (float)pendingGemsToAdd / ParticleShares;
        Wallet.GemsOnTheWay -= (int)gemsParticleReminder;
        gemsParticleReminder %= 1;
    }

    void OnAllGemsParticleFinished() => Wallet.GemsOnTheWay = pendingGemsToAdd = 0;

    /// <summary>For an offer that holds the shop still while it presents its prizes.</summary>
    void AcceptInput(bool accepts)
    {
        // The value sent by BiomeUIElementOffer.BlockScroll arrives here as accepts: false raises
        // the touch cover, true removes it.
        CoinSection.TakesTouches = accepts;
        BlockImage.Active = !accepts;
    }
}
