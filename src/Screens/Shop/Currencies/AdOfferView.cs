namespace Screens;

/// <summary>The card of an <see cref="AdOffer"/>: its amount, the views that are left, and then the wait.</summary>
public sealed class AdOfferView : Script
{
    public AdOffer Offer = null!;
    public Label CountText = null!;
    public PriceButton Button = null!;
    public NewItemsIndicator? Alarm;

    /// <summary>The views that the button shows. They may be used up in a popup that lies over it.</summary>
    (int Left, bool HasAds)? shown;

    /// <param name="present">Shows the prize, which is given by then; it is not called once the card has gone.</param>
    public void Watch(Action<Prize> present)
    {
        if (Offer.Views.RemainingAdViewedCount <= 0) return;
        Offer.Errand.Run(this, () =>
        {
            if (Offer.TryGive() && IsRunning) present(Offer.Prize);
        });
    }

    protected override void OnActivated()
    {
        CountText.SetConvertedValue(Offer.Prize.Amount);
        OnFrame(0);
    }

    protected override void OnFrame(float dt)
    {
        Offer.RefillIfDue();
        int left = Offer.Views.RemainingAdViewedCount;
        var views = (left, AdErrand.Ads.HasAds());
        if (views == shown) return;
        shown = views;
        Alarm?.SetText(left > 0);
        if (left > 0) Button.ShowAd(Offer.Views.GetRemainingAdViewCount());
        else Button.ShowWait(() => Offer.TimeLeft);
    }
}
