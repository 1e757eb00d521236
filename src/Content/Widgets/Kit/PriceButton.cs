using Game;

namespace Content;

/// <summary>
/// The button of anything that can be had: it shows the price, the advertisement, the offer or the wait, and keeps that true by itself.
/// What its caption says is all that a press takes. It only shows; its handler asks the <see cref="Till"/> or runs the
/// <see cref="AdErrand"/>.
/// </summary>
public sealed class PriceButton : Script
{
    public const string TakeTerm = "price.take", FreeTerm = "price.free", WatchTerm = "price.watch", TakenTerm = "price.taken";
    public const string StationTerm = "price.station";
    public const string DailyTerm = "price.daily", WeeklyTerm = "price.weekly", AgainTerm = "price.again";

    /// <summary>The shares of <see cref="CaptionSize"/> that it has under a heading, and once it is no button any more.</summary>
    const float HeadedShare = 0.9f, TakenShare = 0.84f;

    /// <summary>The size of the icon under a heading, whose letters it would touch at its full size.</summary>
    const float HeadedIcon = 0.8f;

    /// <summary>The height of a caption's letters where it stands alone.</summary>
    public float CaptionSize;

    /// <summary>False where the heading over many offers says that they are free, and how often they come.</summary>
    public bool NamesPeriod = true;

    public Button Button = null!;
    public Image Face = null!, Icon = null!;
    public Label Caption = null!;

    /// <summary>Over the caption: what is had for the price, or how often an offer comes.</summary>
    public Label Heading = null!;

    /// <summary>The faces tell at a glance what is given and what is sold: for a gift, for a price, for one too high, for a spot.</summary>
    public Sprite GiftFace = null!, PayFace = null!, ShortFace = null!, AdFace = null!;

    public Sprite CoinIcon = null!, GemIcon = null!, EnergyIcon = null!, AdIcon = null!, GiftIcon = null!,
        ClockIcon = null!, DoneIcon = null!;

    /// <summary>Keeps true whatever can change under the present look.</summary>
    Action? refresh;

    TimeLeft timeLeft;

    /// <summary>It can be pressed, and takes nothing that the player could spend on anything else.</summary>
    public bool IsFree => Button.Reacts && (Button.Gives || Face.Sprite == GiftFace);

    /// <summary>It can be pressed for an advertisement.</summary>
    public bool AsksForAd => Button.Reacts && !IsFree && Face.Sprite == AdFace;

    public void ShowPrice(Price price, string heading = "")
    {
        var icon = price.Currency switch { Currency.Coins => CoinIcon, Currency.Gems => GemIcon, _ => EnergyIcon };
        Dress(PayFace, icon, CountConverter.ToText(price.Amount), heading);
        Button.Costs = true;
        Button.IsOnlyByChoice = price.IsDear;
        Keep(() =>
        {
            bool canPay = Till.CanPay(price);
            Face.Sprite = canPay ? PayFace : ShortFace;
            Caption.Colour = PriceLook.ColourOf(canPay);
        });
    }

    /// <summary>For what can be spent on nothing else, as a key: it looks like the gift that it is.</summary>
    public void ShowVoucher(Sprite icon, string caption, string heading = "")
    {
        Dress(GiftFace, icon, caption, heading);
        (Button.Costs, Button.Gives) = (true, false);
    }

    /// <summary>For a player who owns no-ads it shows a gift.</summary>
    /// <param name="caption">In place of the spot's length and "Free": the views that are left, say.</param>
    /// <param name="namesStation">Over the length. For a low button its surroundings do that.</param>
    public void ShowAd(string? caption = null, bool namesStation = true)
    {
        string watch = caption ?? Texts.Translate(WatchTerm), free = caption ?? Texts.Translate(FreeTerm);
        string station = caption is null && namesStation ? Texts.Translate(StationTerm) : "";
        Dress(AdFace, AdIcon, watch, station);
        Keep(() =>
        {
            bool hasAds = AdErrand.Ads.HasAds();
            (Button.Gives, Button.Costs) = (!hasAds, hasAds);
            Icon.Sprite = hasAds ? AdIcon : GiftIcon;
            Caption.Text = hasAds ? watch : free;
            Head(hasAds ? station : "");
        });
    }

    public void ShowFree() => Dress(GiftFace, null, Texts.Translate(FreeTerm));

    /// <summary>Free too, but it says what is had.</summary>
    public void ShowGift(string caption) => Dress(GiftFace, GiftIcon, caption, Texts.Translate(FreeTerm));

    /// <summary>Its period, or that it is free, and "Claim"; once it is taken, the wait until it can be taken again.</summary>
    /// <param name="term">In place of "Claim", for an offer that does not hand over its goods at once.</param>
    /// <param name="waitTerm">Over the wait.</param>
    public void ShowOffer(StoreOffer offer, string term = TakeTerm, string waitTerm = AgainTerm)
    {
        if (Till.TimeLeft(offer) > TimeSpan.Zero)
        {
            ShowWait(() => Till.TimeLeft(offer), then: () => ShowOffer(offer, term, waitTerm),
                NamesPeriod ? Texts.Translate(waitTerm) : "");
            return;
        }
        string note = offer.Days switch { 0 => FreeTerm, 1 => DailyTerm, _ => WeeklyTerm };
        Dress(GiftFace, null, Texts.Translate(term), NamesPeriod ? Texts.Translate(note) : "");
        if (offer.Days == 0) return;
        Keep(() =>
        {
            if (Till.TimeLeft(offer) > TimeSpan.Zero) ShowOffer(offer, term, waitTerm);
        });
    }

    /// <summary>It cannot be pressed, and counts down.</summary>
    /// <param name="then">Comes once when no time is left, to show what follows.</param>
    public void ShowWait(Func<TimeSpan> left, Action? then = null, string heading = "")
    {
        Dress(GiftFace, ClockIcon, "", heading, canBePressed: false);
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

    /// <summary>No button any more, but a word that lies flat.</summary>
    public void ShowTaken()
    {
        Dress(GiftFace, DoneIcon, Texts.Translate(TakenTerm), canBePressed: false);
        Button.Object.ShowPlate(false);

        // The size must differ, or a grid that evens its letters would shrink the buttons' words to it.
        Caption.Size = TakenShare * CaptionSize;
    }

    protected override void OnFrame(float dt) => refresh?.Invoke();

    void Keep(Action look)
    {
        refresh = look;
        look();
    }

    void Dress(Sprite face, Sprite? icon, string caption, string heading = "", bool canBePressed = true)
    {
        refresh = null;
        Button.Object.ShowPlate(true);
        Button.Interactable = canBePressed;
        Button.Costs = Button.IsOnlyByChoice = false;
        Button.Gives = face == GiftFace && canBePressed;
        Face.Sprite = face;
        Icon.Sprite = icon;
        Icon.Object.Active = icon is not null;
        Caption.Text = caption;
        Caption.Colour = Colour.White;
        Head(heading);
    }

    void Head(string heading)
    {
        Heading.Text = heading;
        Heading.Object.Active = heading != "";
        Caption.Size = heading == "" ? CaptionSize : HeadedShare * CaptionSize;
        Icon.Object.Scaled(heading == "" ? 1 : HeadedIcon);
    }
}
