namespace Screens;

/// <summary>The small shop of gems that opens wherever they are short, also over a stopped battle.</summary>
public sealed class GemsPopup : GUIPopup, IBattlePopup
{
    internal static readonly AdOffer GemsForAds = new(Currency.Gems, "GemsForAds", nameof(GemsPopup));

    const float LobbyDepth = -500;

    GemShelf packs = null!;
    AdOfferView ad = null!;

    /// <summary>Only kept: the interface is flat, and every popup runs on real time.</summary>
    internal float Depth { get; private set; } = LobbyDepth;

    public static SceneObject Build()
    {
        var popup = new GemsPopup();
        var shelf = GemShelf.Build<GemsPopup>(GemsForAds, SmallShop.Cards, watch: it => it.OnWatchAdGemsButtonClicked(), out popup.ad)
            .As(out popup.packs);
        return SmallShop.Build(PopupType.GemsPopup, "shop.gems", Theme.Green, Ui.Wallet(Currency.Gems), shelf, popup, first: popup.ad);
    }

    public void SetIsGameplayContext(bool isGameplay) => Depth = isGameplay ? 0 : LobbyDepth;

    protected override void OnCreated() => packs.Initialize(OnButtonGemPackPressed);

    void OnButtonGemPackPressed(string id)
    {
        if (!IsHidden) packs.Take(id).Forget();
    }

    void OnWatchAdGemsButtonClicked()
    {
        if (!IsHidden) ad.Watch(gems => PrizeFlight.Play(gems, from: ad.CountText));
    }
}
