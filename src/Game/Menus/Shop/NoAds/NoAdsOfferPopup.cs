namespace Game;

/// <summary>The no-ads offers by themselves, in the garage or over a battle. Every closing counts towards their discount.</summary>
public sealed class NoAdsOfferPopup : NoticePopup, IBattlePopup
{
    /// <summary>The picture floats between these heights, and takes so many real seconds each way.</summary>
    public const float LowestHeight = 170, HighestHeight = 200, FloatSeconds = 1.5f;

    public SceneObject AdsImage = null!;
    public NoAdsOfferButton NoAdsOfferButtonElement = null!;

    Tween? floating;

    protected override bool LeavesOnRealTime => true;

    /// <summary>It is the same over a battle as anywhere, so there is nothing to prepare.</summary>
    public void InitializeFromGame() { }

    public void SetIsGameplayContext(bool isGameplay) => InitializeFromGame();

    protected override void OnActivated()
    {
        base.OnActivated();
        Listen<Action>(OnBackButtonClicked, it => NoAdsOfferButton.HidePopup += it, it => NoAdsOfferButton.HidePopup -= it);
        floating = AdsImage.UiRect.TweenAnchoredY(HighestHeight, FloatSeconds).Eased(Ease.Linear).BackAndForth().Unscaled().BindTo(this);
    }

    protected override void OnLeaving()
    {
        var ads = AdErrand.Ads;
        ads.IncrementNoAdsPopupCloseCount();
        NoAdsOfferButtonElement.CheckDiscountAndUpdateUI();
        floating?.Kill();
    }
}

/// <summary>Says where advertisements are switched off.</summary>
public sealed class RemoveAdsOffer : NoticePopup;
