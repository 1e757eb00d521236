namespace Screens;

/// <summary>The small shop of gems that opens wherever they are short, also over a stopped battle.</summary>
public sealed class GemsPopup : GUIPopup, IBattlePopup
{
    const float LobbyDepth = -500;

    public static readonly AdOffer GemsForAds = new(Currency.Gems, "GemsForAds", nameof(GemsPopup));

    public GemShelf Packs = null!;
    public AdOfferView Ad = null!;

    /// <summary>Only kept: the interface is flat, and every popup runs on real time.</summary>
    public float Depth { get; private set; } = LobbyDepth;

    public void SetIsGameplayContext(bool isGameplay) => Depth = isGameplay ? 0 : LobbyDepth;

    public void OnButtonGemPackPressed(string id)
    {
        if (!IsHidden) Packs.Take(id).Forget();
    }

    public void OnWatchAdGemsButtonClicked()
    {
        if (!IsHidden) Ad.Watch(gems => PrizeFlight.Play(gems, from: Ad.CountText));
    }

    public void OnBackButtonClicked() => HideWithClick(isNeedUnscaledDeltaTime: true);

    public override void CloseButton_OnClick() => OnBackButtonClicked();

    protected override void OnCreated() => Packs.Initialize(OnButtonGemPackPressed);
}
