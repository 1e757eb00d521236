using Game;

namespace Content;

/// <summary>
/// The button of anything that can be had: it shows the price, the advertisement, the offer or the wait, and keeps that true by itself.
/// It only shows; its handler asks the <see cref="Till"/> or runs the <see cref="AdErrand"/>.
/// </summary>
public sealed class PriceButton : Script
{
    public const string TakeTerm = "price.take", FreeTerm = "price.free", WatchTerm = "price.watch", TakenTerm = "price.taken";
    public const string OnceTerm = "price.once", DailyTerm = "price.daily", WeeklyTerm = "price.weekly";

    public Button Button = null!;
    public Image Face = null!, Icon = null!;
    public Label Caption = null!, Note = null!;

    /// <summary>The faces: for a price or a gift, for an advertisement, for an offer of the store.</summary>
    public Sprite PayFace = null!, AdFace = null!, OfferFace = null!;

    public Sprite CoinIcon = null!, GemIcon = null!, EnergyIcon = null!, AdIcon = null!, GiftIcon = null!, ClockIcon = null!, DoneIcon = null!;

    /// <summary>The colour of a price that the player cannot pay.</summary>
    public Colour ShortColour;

    /// <summary>Keeps true whatever can change under the present look.</summary>
    Action? refresh;

    TimeLeft timeLeft;

    public void ShowPrice(Price price, string note = "")
    {
        var icon = price.Currency switch { Currency.Coins => CoinIcon, Currency.Gems => GemIcon, _ => EnergyIcon };
        Dress(PayFace, icon, CountConverter.ToText(price.Amount), note);
        Keep(() => Caption.Colour = Till.CanPay(price) ? Colour.White : ShortColour);
    }

    /// <summary>A price in something that the till does not hold: keys, say.</summary>
    public void ShowCost(Sprite icon, string caption, string note = "") => Dress(OfferFace, icon, caption, note);

    /// <summary>For a player who owns no-ads it shows a gift.</summary>
    /// <param name="caption">In place of "Watch" and "Free": the views that are left, say.</param>
    public void ShowAd(string? caption = null)
    {
        string watch = caption ?? Texts.Translate(WatchTerm), free = caption ?? Texts.Translate(FreeTerm);
        Dress(AdFace, AdIcon, watch);
        Keep(() =>
        {
            bool hasAds = AdErrand.Ads.HasAds();
            Icon.Sprite = hasAds ? AdIcon : GiftIcon;
            Caption.Text = hasAds ? watch : free;
        });
    }

    public void ShowFree(string term = FreeTerm) => Dress(PayFace, null, Texts.Translate(term));

    /// <summary>"Take" over its period; once it is taken, the wait until it can be taken again.</summary>
    public void ShowOffer(StoreOffer offer)
    {
        if (Till.TimeLeft(offer) > TimeSpan.Zero)
        {
            ShowWait(() => Till.TimeLeft(offer), then: () => ShowOffer(offer));
            return;
        }
        string period = offer.Days switch { 0 => OnceTerm, 1 => DailyTerm, _ => WeeklyTerm };
        Dress(OfferFace, null, Texts.Translate(TakeTerm), Texts.Translate(period));
        if (offer.Days == 0) return;
        Keep(() =>
        {
            if (Till.TimeLeft(offer) > TimeSpan.Zero) ShowOffer(offer);
        });
    }

    /// <summary>It cannot be pressed, and counts down.</summary>
    /// <param name="then">Comes once when no time is left, to show what follows.</param>
    public void ShowWait(Func<TimeSpan> left, Action? then = null)
    {
        Dress(PayFace, ClockIcon, "", canBePressed: false);
        timeLeft = default;
        timeLeft.Show(Caption, left());
        refresh = () =>
        {
            var time = left();
            timeLeft.Show(Caption, time);
            if (time > TimeSpan.Zero) return;
            refresh = null;
            then?.Invoke();
        };
    }

    public void ShowTaken() => Dress(PayFace, DoneIcon, Texts.Translate(TakenTerm), canBePressed: false);

    protected override void OnFrame(float dt) => refresh?.Invoke();

    void Keep(Action look)
    {
        refresh = look;
        look();
    }

    void Dress(Sprite face, Sprite? icon, string caption, string note = "", bool canBePressed = true)
    {
        refresh = null;
        Button.Interactable = canBePressed;
        Face.Sprite = face;
        Icon.Sprite = icon;
        Icon.Object.Active = icon is not null;
        Caption.Text = caption;
        Caption.Colour = Colour.White;
        Note.Text = note;
        Note.Object.Active = note != "";
    }
}
