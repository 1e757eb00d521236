namespace Screens;

/// <summary>The small shop of coins that opens wherever they are short.</summary>
public sealed class CoinsPopups : GUIPopup
{
    public static readonly AdOffer CoinsForAds = new(Currency.Coins, "GemsForAds", nameof(CoinsPopups), WaitMinutes: 35);

    public CoinShelf Packs = null!;
    public AdOfferView Ad = null!;

    /// <summary>Over the cards, which take no touch while coins fly.</summary>
    public UiGroup CoinsGroup = null!;

    /// <param name="index">From 0.</param>
    public void OnCoinsButtonClicked(int index)
    {
        if (!IsHidden) Packs.Buy(index, reportedNumber: index);
    }

    public void OnWatchAdCoinsButtonClicked()
    {
        if (IsHidden) return;
        Ad.Watch(coins =>
        {
            OnParticleStart();
            PrizeFlight.Play(coins, from: Ad.CountText, OnParticleFinish);
        });
    }

    public void OnParticleStart() => CoinsGroup.TakesTouches = false;
    public void OnParticleFinish() => CoinsGroup.TakesTouches = true;

    public void OnBackButtonClicked() => HideWithClick();

    public override void CloseButton_OnClick() => OnBackButtonClicked();
}
