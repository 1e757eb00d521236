namespace Screens;

/// <summary>The reroll button, which shows its price: an advertisement, gems, or nothing.</summary>
public sealed class RerollButtonUIElement : Script
{
    const float ScaleSeconds = 0.3f;

    public Button Button = null!;
    public Label PriceText = null!;

    /// <summary>The gems that the player has.</summary>
    public RollingNumber? Balance;

    public Image Background = null!;

    /// <summary>Under a price in gems, and under any other.</summary>
    public Sprite? PaidBackground, UnpaidBackground;

    public SceneObject[] AdActiveObjects = [], GemsActiveObjects = [];
    /// <summary>Within the advertisement's look: the promise of a video.</summary>
    public SceneObject? VideoMark;

    Tween? scaling;
    bool costsGems;

    public event Action? OnRerollPressed;

    public void SetupPrice(bool isAd, int price)
    {
        costsGems = !isAd;
        if (isAd) PriceText.Text = "";
        else PriceText.SetConvertedValue(price);
        Balance?.Set(PlayerProfile.GetModelController<CurrenciesModelController>().GemsAmount);
        Refresh();
    }

    /// <summary>A player without advertisements, or in the tutorial, gets that reroll for nothing.</summary>
    public void Refresh()
    {
        bool showsAd = !costsGems && PlayerProfile.GetModelController<AdModelController>().HasAds() && !CurrentRun.IsTutorial;
        Background.Sprite = costsGems ? PaidBackground : UnpaidBackground;
        foreach (var part in AdActiveObjects) part.Active = showsAd;
        foreach (var part in GemsActiveObjects) part.Active = costsGems;
    }

    public void Show()
    {
        Object.Active = Button.TakesTouches = true;
        ScaleTo(1).Eased(Ease.OutBack);
    }

    public void Hide()
    {
        Button.TakesTouches = false;
        ScaleTo(0).OnComplete(() => Object.Active = false);
    }

    protected override void OnCreated() => Button.Clicked.AddFixed(() => OnRerollPressed?.Invoke());

    Tween ScaleTo(float scale)
    {
        scaling?.Kill();
        return scaling = Transform.TweenScale(scale, ScaleSeconds).Unscaled();
    }
}
