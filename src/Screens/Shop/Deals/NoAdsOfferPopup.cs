/*
 * Shows the two no-ads offers in a popup with a floating picture. Build creates the popup, whose
 * NoAdsOfferButton lays out and runs the offers, and wires the Later button to close it. While
 * active, it also closes when the static HidePopup signal tells that an offer was granted. Leaving
 * counts the closing, refreshes the discount and stops the float.
 */
namespace Screens;

/// <summary>The no-ads offers by themselves, in the garage or over a battle. Every closing counts towards their discount.</summary>
public sealed class NoAdsOfferPopup : NoticePopup, IBattlePopup
{
    /// <summary>The picture floats between these.</summary>
    const float LowestHeight = 170, HighestHeight = 200;

    /// <summary>How long it floats each way, in real time.</summary>
    const float FloatSeconds = 1.5f;

    const float TallWidth = 1000, WideWidth = 1800;

    /// <summary>
    /// Created with the popup, so that Build can lay out its lines before either script runs.
    /// </summary>
    internal readonly NoAdsOfferButton NoAdsOfferButtonElement = new();
    SceneObject adsImage = null!;
    Tween? floating;

    protected override bool LeavesOnRealTime => true;

    public static SceneObject Build()
    {
        var popup = new NoAdsOfferPopup();
        var offers = popup.NoAdsOfferButtonElement;
        var later = Ui.Button("deals.noAds.later", Theme.Slate, textSize: Theme.BodyText).Named("Later").Sized(300, 96)
            .Calls<NoAdsOfferPopup>(it => it.OnBackButtonClicked());
        var lines = offers.Lines(backButton: later).Named("Offers").Wide(TallWidth - 2 * Theme.Margin);
        // Lines has filled the script's fields by now. The offers switch between the column and
        // its first child, the row with the picture, and are found by name in both places.
        var content = Ui.Column(Ui.Row(Theme.Margin, popup.Picture()).Named("Beside"), lines)
            .ByShape((it, wide) => it.Find("Offers")!.SetParent(wide ? it.Children[0] : it, keepWorld: false)).With(offers);
        return Ui.Popup(PopupType.NoAdsOfferPopup, "lobby.noAds", content, popup, Theme.Purple, width: TallWidth).Widening(WideWidth)
            .Focusing(later.Require<Button>(), isOpenChoice: true);
    }

    /// <summary>It is the same over a battle as anywhere, so there is nothing to prepare.</summary>
    public void InitializeFromGame() { }

    /// <summary>
    /// The argument makes no difference: both contexts get the same popup.
    /// </summary>
    public void SetIsGameplayContext(bool isGameplay) => InitializeFromGame();

    protected override void OnActivated()
    {
        base.OnActivated();
        Listen(NoAdsOfferButton.HidePopup, OnBackButtonClicked);
        // Rises 30 units in 1.5 seconds and sinks again in as many. Unscaled keeps it moving when
        // game time is slowed or stopped.
        floating = adsImage.UiRect.TweenAnchoredY(HighestHeight, FloatSeconds).Eased(Ease.Linear).BackAndForth().Unscaled().BindTo(this);
    }

    protected override void OnLeaving()
    {
        var ads = AdErrand.Ads;
        // Counted before the check below, so that the check sees the discount as this closing
        // leaves it.
        ads.IncrementNoAdsPopupCloseCount();
        NoAdsOfferButtonElement.CheckDiscountAndUpdateUI();
        floating?.Kill();
    }

    SceneObject Picture()
    {
        const float Size = 370, WideScale = 1.6f;
        adsImage = Ui.Icon("icons/no-ads", Size - Theme.Margin).Pinned(Alignment.Bottom, y: LowestHeight);
        var stage = Ui.Box("Stage").Sized(Size).Pinned(Alignment.Centre).ByShape((it, wide) => it.Scaled(wide ? WideScale : 1)).Holding(
            Ui.Image(Lights.Glow).Tinted(Theme.Purple.Top).Stretched(-Theme.Margin),
            Ui.Image(Lights.Rays).Stretched(-Theme.Margin),
            adsImage);
        // The box reserves the room in the row, as the stage inside is merely scaled.
        return Ui.Box("Picture").ByShape((it, wide) => it.Sized(wide ? 700 : Size)).Holding(stage);
    }
}
