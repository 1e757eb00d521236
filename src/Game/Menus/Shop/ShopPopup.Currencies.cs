namespace Game;

// The tab of coins and gems. What an advertisement pays is given at once; only its counter waits for the flight.
public sealed partial class ShopPopup
{
    /// <summary>Each particle that arrives brings the counter this part of the amount; the last brings the rest.</summary>
    const int ParticleShares = 10;

    public static readonly AdOffer CoinsForAds = new(Currency.Coins, "GoldsForAds", nameof(ShopPopup));
    public static readonly AdOffer GemsForAds = new(Currency.Gems, "GemsForAds", nameof(ShopPopup));

    public WalletView Wallet = null!;
    public CoinShelf CoinPacks = null!;
    public GemShelf GemPacks = null!;
    public AdOfferView CoinsAd = null!, GemsAd = null!;
    public UiGroup CoinSection = null!;

    /// <summary>Unseen over all tabs; it swallows touches.</summary>
    public SceneObject BlockImage = null!;

    int pendingCoinsToAdd, pendingGemsToAdd;
    float gemsParticleReminder;

    /// <param name="coinsPackIndex">From 1.</param>
    public void OnButtonCoinsPackPressed(int coinsPackIndex)
    {
        int pack = coinsPackIndex - 1;
        if (IsHidden || !CoinPacks.Buttons.InRange(pack)) return;
        if (!Till.CanPay(CoinShelf.PriceOf(pack))) RobotsPopupDecreaseLight();
        CoinPacks.Buy(pack, reportedNumber: coinsPackIndex);
    }

    public void OnButtonGemPackPressed(string id)
    {
        if (!IsHidden) GemPacks.Take(id).Forget();
    }

    public void OnWatchAdCoinsButtonClicked()
    {
        if (IsHidden) return;
        CoinsAd.Watch(coins =>
        {
            Wallet.CoinsOnTheWay = pendingCoinsToAdd = coins.Amount;
            PrizeFlight.Play(coins, from: CoinsAd.CountText, OnAllCoinsParticleFinished, OnCoinsParticleFinished);
        });
    }

    public void OnWatchAdGemsButtonClicked()
    {
        if (IsHidden) return;
        GemsAd.Watch(gems =>
        {
            Wallet.GemsOnTheWay = pendingGemsToAdd = gems.Amount;
            gemsParticleReminder = 0;
            PrizeFlight.Play(gems, from: GemsAd.CountText, OnAllGemsParticleFinished, OnGemsParticleFinished);
        });
    }

    public void OnCoinsParticleFinished() => Wallet.CoinsOnTheWay -= pendingCoinsToAdd / ParticleShares;
    public void OnAllCoinsParticleFinished() => Wallet.CoinsOnTheWay = pendingCoinsToAdd = 0;

    public void OnGemsParticleFinished()
    {
        gemsParticleReminder += (float)pendingGemsToAdd / ParticleShares;
        Wallet.GemsOnTheWay -= (int)gemsParticleReminder;
        gemsParticleReminder %= 1;
    }

    public void OnAllGemsParticleFinished() => Wallet.GemsOnTheWay = pendingGemsToAdd = 0;

    /// <summary>For an offer that holds the shop still while it presents its prizes.</summary>
    public void AcceptInput(bool accepts)
    {
        CoinSection.TakesTouches = accepts;
        BlockImage.Active = !accepts;
    }

    protected override void OnCreated() => GemPacks.Initialize(OnButtonGemPackPressed);
}
