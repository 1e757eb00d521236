namespace Screens;

/// <summary>The small shop of coins that opens wherever they are short.</summary>
public sealed class CoinsPopup : GUIPopup
{
    static readonly AdOffer CoinsForAds = new(Currency.Coins, "GemsForAds", nameof(CoinsPopup), WaitMinutes: 35);

    internal AdOfferView Ad = null!;
    CoinShelf packs = null!;

    /// <summary>Over the cards, which take no touch while coins fly.</summary>
    UiGroup coinsGroup = null!;

    public static SceneObject Build()
    {
        var popup = new CoinsPopup();
        var shelf = CoinShelf.Build<CoinsPopup>(CoinsForAds, SmallShop.Cards,
                buy: (it, pack) => it.OnCoinsButtonClicked(pack), watch: it => it.OnWatchAdCoinsButtonClicked(), out popup.Ad)
            .As(out popup.packs).As(out popup.coinsGroup);
        var wallet = Ui.Wallet(Currency.Coins, Currency.Gems);
        return SmallShop.Build(PopupType.CoinsPopup, "shop.coins", Theme.Yellow, wallet, shelf, popup, first: popup.Ad);
    }

    /// <param name="index">From 0.</param>
    void OnCoinsButtonClicked(int index)
    {
        if (!IsHidden) packs.Buy(index, reportedNumber: index);
    }

    void OnWatchAdCoinsButtonClicked()
    {
        if (IsHidden) return;
        Ad.Watch(coins =>
        {
            OnParticleStart();
            PrizeFlight.Play(coins, from: Ad.CountText, OnParticleFinish);
        });
    }

    void OnParticleStart() => coinsGroup.TakesTouches = false;
    void OnParticleFinish() => coinsGroup.TakesTouches = true;
}
