using static Game.ServiceLocator;

namespace Screens;

/// <summary>Asks for one to five stars, and then sends the player to the store. Their number changes nothing.</summary>
public sealed class RateUsPopup : GUIPopup
{
    const float LeaveSeconds = 0.1f;

    public List<Button> Stars = [];
    public List<Image> StarsTextures = [];
    public Sprite EnabledStarTexture = null!, DisabledStarTexture = null!;

    /// <summary>The dull one stands in for the other until a star is chosen.</summary>
    public SceneObject RateButton = null!, DiasableButton = null!;

    /// <summary>-1 until a star is chosen.</summary>
    public int SelectedStarIndex { get; private set; } = -1;

    static ReviewController Reviews => GetManager<ApplicationManager>().ReviewController;

    public void OnRateButtonClick() => Answer(() =>
    {
        var progress = GetManager<ProgressManager>();
        progress.WasPlayerRate = progress.CameFromLink = true;
        Reviews.RequestReview();
    });

    public void OpenStore() => Answer(() =>
    {
        if (Reviews.HasStore) App.OpenUrl(Reviews.StorePage);
    });

    public void OnBackButtonClicked() => HideWithClick();

    public override void CloseButton_OnClick() => OnBackButtonClicked();

    protected override void OnActivated()
    {
        base.OnActivated();
        foreach (var (index, star) in Stars.Index()) Listen(star.Clicked, () => Choose(index));
        Choose(SelectedStarIndex);
    }

    void Choose(int star)
    {
        SelectedStarIndex = star;
        foreach (var (index, picture) in StarsTextures.Index()) picture.Sprite = index <= star ? EnabledStarTexture : DisabledStarTexture;
        RateButton.Active = star >= 0;
        DiasableButton.Active = star < 0;
    }

    void Answer(Action goToStore)
    {
        if (IsHidden) return;
        GetManager<ProgressManager>().IsRateUsButtonWasClicked = true;

        // Whoever comes back from the store is not met by an advertisement.
        AdErrand.Ads.GetAdData().LastAdsCloseTime = Clock.Utc;
        AdErrand.Ads.MarkAsDirty();
        goToStore();
        Hide(LeaveSeconds);
    }
}
