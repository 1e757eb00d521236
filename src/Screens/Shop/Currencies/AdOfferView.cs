namespace Screens;

/// <summary>The card of an <see cref="AdOffer"/>: its amount, the views that are left, and then the wait.</summary>
public sealed class AdOfferView : Script
{
    static readonly Swatch CardColour = new(0x4A7FDC, 0x30438F);

    internal PriceButton Button = null!;
    internal Label CountText = null!;
    NewItemsIndicator? alarm;
    AdOffer offer = null!;

    /// <summary>The views that the button shows. They may be used up in a popup that lies over it.</summary>
    (int Left, bool HasAds)? shown;

    /// <param name="watch">What the button asks of the shop around it, which then calls <see cref="Watch"/>.</param>
    public static SceneObject Build<T>(AdOffer offer, Action<T> watch, out AdOfferView view) where T : GUIPopup
    {
        view = new AdOfferView { offer = offer };
        var (heap, colour) = offer.Currency == Currency.Coins ? ("heaps/coins-ad", Theme.Gold) : ("heaps/gems-ad", Colour.White);
        var count = CurrencyCards.Count(colour).As(out view.CountText);
        var button = Ui.PriceButton(CurrencyCards.ButtonWidth, CurrencyCards.ButtonHeight).Named($"Watch{offer.Currency}")
            .Calls(watch).As(out view.Button);
        var card = CurrencyCards.Card(Ui.AdTitle(), Stocking.Ware(heap, CurrencyCards.SmallestPicture), CardColour, count, button);
        if (offer.Source == nameof(ShopPopup)) card.Holding(Ui.QuietIndicator().As(out view.alarm));
        return card.With(view);
    }

    /// <param name="present">Shows the prize, which is given by then; it is not called once the card has gone.</param>
    public void Watch(Action<Prize> present)
    {
        if (offer.Views.Left == 0) return;
        offer.Errand.Run(this, () =>
        {
            if (offer.TryGive() && IsRunning) present(offer.Prize);
        });
    }

    protected override void OnActivated()
    {
        CountText.SetConvertedValue(offer.Prize.Amount);
        OnFrame(0);
    }

    protected override void OnFrame(float dt)
    {
        var views = offer.Views;
        views.Renew();
        var current = (views.Left, AdErrand.Ads.HasAds());
        if (current == shown) return;
        shown = current;
        alarm?.SetText(views.Left > 0);
        if (views.Left > 0) Button.ShowAd(views.Text);
        else Button.ShowWait(() => offer.Views.TimeLeft);
    }
}
