/*
 * Lays out the two no-ads offers in two frames from the same helpers. Card and Popup each create a
 * NoAdsOfferButton first and pass it to Offers, Discount and Bubble, which store what they build
 * in its fields; only then is it attached to the finished layout. The popup adds a NoAdsOfferPopup
 * script, which holds the same offers and the picture. A helper left out would leave its field
 * unset for the script that uses it.
 */
namespace Screens;

/// <summary>The two no-ads offers, as a card of the shop and as a popup. The endless one says what it takes away.</summary>
static class NoAdsDialog
{
    const float TallWidth = 1000, WideWidth = 1800, ButtonWidth = 250, ButtonHeight = 116, HeadHeight = 76;
    /// <summary>
    /// The ribbon stands 148 high in a foot of 132, so centred it overlaps by 8 at top and bottom.
    /// </summary>
    const float RibbonHeight = 148;

    static readonly Swatch CardColour = new(0x9A5CE0, 0x4A2A8E);

    public static SceneObject Card()
    {
        var offers = new NoAdsOfferButton();

        // Between the title and the button, where a ribbon's ends have no room.
        var discount = Discount(offers, Theme.SmallText + 2).Padded(default(Padding)).Backed(Plates.Tile(Theme.Red))
            .Sized(460, 96).Pinned(Alignment.TopRight, -334, -62);
        var head = Ui.Row(Ui.Icon("icons/no-ads", HeadHeight + Theme.Gap), Ui.Title("lobby.noAds", Theme.LabelText).Flexible()
            .Aligned(Alignment.Left), Info()).High(HeadHeight).Filling();
        // The heading and the offers share one column; the endless offer is given more than twice
        // the height of the timed one for its longer text.
        var lines = Ui.Column(gap: Theme.Gap / 2, [head, .. Offers(offers, Theme.SmallText + 2, timed: 132, endless: 280)]);
        // The ribbon and the bubble are held beside the column, not as rows in it, so that showing
        // or hiding them moves no offer.
        return Ui.Panel(CardColour).Named("NoAds").Holding(lines.Stretched(Theme.Gap), discount, Bubble(offers)).With(offers);
    }

    public static SceneObject Popup()
    {
        var offers = new NoAdsOfferButton();
        var script = new NoAdsOfferPopup { NoAdsOfferButtonElement = offers };
        offers.BackButton = Ui.Button("deals.noAds.later", Theme.Blue).Named("Later").Calls<NoAdsOfferPopup>(it => it.OnBackButtonClicked());
        // The Later button and the discount are pinned to the same spot, because
        // CheckDiscountAndUpdateUI shows one exactly when it hides the other.
        var foot = Ui.Box("Foot").High(132).Filling().Holding(
            offers.BackButton.Pinned(Alignment.Centre), Discount(offers).Pinned(Alignment.Centre), Info().Anchored(Alignment.Right));
        var lines = Ui.Column([.. Offers(offers, Theme.BodyText - 2, timed: 200, endless: 400), foot]).Holding(Bubble(offers));
        // When the shape changes, the offers move into the row beside the picture, or back into
        // the column under it. The search goes by the name "Offers", and Children[0] has to be the
        // row, so neither the name nor the order may change alone. With keepWorld false they take
        // their place from the new parent.
        var content = Ui.Column(Ui.Row(Theme.Margin, Picture(script)).Named("Beside"), lines.Named("Offers").Wide(TallWidth - 2 * Theme.Margin))
            .ByShape((it, wide) => it.Find("Offers")!.SetParent(wide ? it.Children[0] : it, keepWorld: false)).With(offers);
        // ThreeHoursOffer is filled by Offers, so the lines must be built before this asks for its
        // button.
        return Ui.Popup(PopupType.NoAdsOfferPopup, "lobby.noAds", content, script, Theme.Purple, width: TallWidth).Widening(WideWidth)
            .Focusing(offers.ThreeHoursOffer.Button.Button, isOpenChoice: true);
    }

    static SceneObject Picture(NoAdsOfferPopup script)
    {
        const float Size = 370, WideScale = 1.6f;
        // The icon starts at the lower end of the path on which the popup floats it.
        script.AdsImage = Ui.Icon("icons/no-ads", Size - Theme.Margin).Pinned(Alignment.Bottom, y: NoAdsOfferPopup.LowestHeight);
        // The stage is scaled while the box around it is sized: 370 * 1.6 = 592 fits in the wide
        // box of 700, and a tall window keeps both at 370.
        var stage = Ui.Box("Stage").Sized(Size).Pinned(Alignment.Centre).ByShape((it, wide) => it.Scaled(wide ? WideScale : 1)).Holding(
            Ui.Image(Lights.Glow).Tinted(Theme.Purple.Top).Stretched(-Theme.Margin),
            Ui.Image(Lights.Rays).Stretched(-Theme.Margin),
            script.AdsImage);
        return Ui.Box("Picture").ByShape((it, wide) => it.Sized(wide ? 700 : Size)).Holding(stage);
    }

    /// <param name="timed">The heights of the two offers.</param>
    static SceneObject[] Offers(NoAdsOfferButton offers, float textSize, float timed, float endless) =>
    [
        Offer("timed", "TakeThreeHours", Theme.Good, textSize, out offers.ThreeHoursOffer).High(timed),
        Offer("endless", "TakeForGood", Theme.Bad, textSize, out offers.UnlimitedOffer).High(endless),
    ];

    /// <summary>
    /// The name serves as the object's name and as part of two text keys: "timed" gives
    /// deals.noAds.timed and deals.noAds.timed.text.
    /// </summary>
    static SceneObject Offer(string name, string button, Colour colour, float textSize, out GemsOfferGUIElement offer)
    {
        // The button takes ButtonWidth plus its half gap from the right edge; Beside adds one
        // whole gap more, which stays free between text and button.
        const float TitleHeight = 56, Beside = ButtonWidth + 1.5f * Theme.Gap;
        var title = Ui.Row(gap: Theme.Gap / 2,
            Ui.Text($"deals.noAds.{name}").Tinted(colour), Ui.Label("+"), Ui.Icon("keys/dark-blue", TitleHeight));
        return Ui.Image(Plates.Well()).Named(name).Filling().Holding(
            title.Anchored(Alignment.TopLeft, Theme.Gap, -Theme.Lift),
            Ui.Paragraph($"deals.noAds.{name}.text", textSize).Aligned(Alignment.Left)
                .Stretched(Theme.Gap, Beside, TitleHeight + Theme.Lift, Theme.Lift),
            Ui.OfferButton(ButtonWidth, ButtonHeight).Named(button).Anchored(Alignment.Right, -Theme.Gap / 2).As(out offer));
    }

    static SceneObject Info() =>
        Ui.IconButton("icons/info", Theme.Night, HeadHeight - Theme.Lift).Named("Info").Calls<NoAdsOfferButton>(it => it.OnInfoButtonPressed());

    /// <summary>
    /// Gives the script both the countdown and the ribbon around it. Card then replaces the
    /// padding, backing and size set here with its own.
    /// </summary>
    static SceneObject Discount(NoAdsOfferButton offers, float textSize = Theme.BodyText)
    {
        var ribbon = Ui.Column(gap: 0,
                Ui.Text("deals.noAds.special", textSize), Ui.Countdown(textSize).As(out offers.DiscountTimer))
            .Named("Special").Sized(640, RibbonHeight).Padded(new Padding(0, 0, 0, Theme.Gap)).Backed(Plates.Ribbon(Theme.Red));
        offers.DiscountRoot = [ribbon];
        return ribbon;
    }

    /// <summary>
    /// Starts inactive, since OnInfoButtonPressed ignores a press while the bubble is showing.
    /// </summary>
    static SceneObject Bubble(NoAdsOfferButton offers) => Ui.Column(
            Ui.Text("deals.noAds.info", Theme.BodyText).Filling(),
            Ui.Row(Theme.Margin,
                Ui.Amount("icons/gem").Having(out offers.GemsCountText), Ui.Amount("icons/coin").Having(out offers.GoldCountText)))
        .Named("Bubble").Wide(720).Padded(Theme.Margin).Backed(Plates.Panel(Theme.Blue)).Pinned(Alignment.Centre)
        .Inactive().As(out offers.MessageInfo);
}
