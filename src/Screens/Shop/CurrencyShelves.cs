/*
 * Builds the coin shelf and the gem shelf as grids of cards. Coins and Gems each prepare five
 * packs, put the card from Advertisement before them and let Shelf lay out the grid; Pack and
 * Advertisement both end in Card, which places title, picture, count and button. As the packs are
 * built, their buttons, labels or badges are collected in the shelf's script, so place n in those
 * lists belongs to pack n, counted from 0.
 */
namespace Screens;

/// <summary>A shelf of six cards for each currency: the advertisement, then five packs whose pictures grow.</summary>
static class CurrencyShelves
{
    const int PackCount = 5;
    const float ButtonWidth = 264, ButtonHeight = 112, SmallestPicture = 200, PictureGrowth = 9;

    static readonly Swatch CoinCard = new(0xC9793A, 0x7A3E34), GemCard = new(0x2FA08C, 0x1D5468), AdCard = new(0x4A7FDC, 0x30438F);

    /// <summary>The size of a card in a tall window, where three stand abreast, and in a wide one, where all six do.</summary>
    public readonly record struct CardSizes(Vector2 Tall, Vector2 Wide);

    /// <param name="buy">With the pack, from 0.</param>
    public static SceneObject Coins<T>(AdOffer offer, CardSizes sizes, Action<T, int> buy, Action<T> watch, out AdOfferView ad)
        where T : GUIPopup
    {
        var shelf = new CoinShelf { Source = offer.Source };
        // The query is lazy: the cards are made, and the shelf's lists filled, only when the
        // spread below runs through it. A second pass would build new cards and add their parts to
        // the lists again.
        var packs = Enumerable.Range(0, PackCount).Select(pack =>
        {
            // Pack 0 is named Coins1, but a press still hands 0 to buy.
            var button = Ui.PriceButton(ButtonWidth, ButtonHeight).Named($"Coins{pack + 1}").Calls<T>(popup => buy(popup, pack));
            var count = Count(Theme.Gold);
            shelf.Buttons.Add(button.Require<PriceButton>());
            shelf.CountTexts.Add(count.Require<Label>());
            return Pack("coins", pack, CoinCard, count, button);
        });
        return Shelf(sizes, [Advertisement("coins", offer, watch, out ad), .. packs]).With(new UiGroup()).With(shelf);
    }

    public static SceneObject Gems<T>(AdOffer offer, CardSizes sizes, Action<T> watch, out AdOfferView ad) where T : GUIPopup
    {
        var shelf = new GemShelf { Source = offer.Source };
        var packs = Enumerable.Range(0, PackCount).Select(pack =>
        {
            // The count is made before the button, because the offer button takes its label.
            var count = Count(Colour.White);
            var button = Ui.OfferButton(ButtonWidth, ButtonHeight, count.Require<Label>()).Named($"Gems{pack + 1}");
            var badge = Ui.Badge($"{CountConverter.XPrefix}2").Pinned(Alignment.TopRight, -52, -104);
            shelf.Offers.Add(button.Require<GemsOfferGUIElement>());
            shelf.FirstGrantBadges.Add(badge);
            return Pack("gems", pack, GemCard, count, button).Holding(badge);
        });
        return Shelf(sizes, [Advertisement("gems", offer, watch, out ad), .. packs]).With(shelf);
    }

    /// <summary>
    /// Five packs and the advertisement make (5 + 1) / 2 = 3 columns when tall, and 6 when wide.
    /// </summary>
    static SceneObject Shelf(CardSizes sizes, SceneObject[] cards) => Ui.Grid(1, default, Theme.Gap, cards).Named("Shelf").With(new Stocking())
        .InColumns(tall: ((PackCount + 1) / 2, sizes.Tall), wide: (PackCount + 1, sizes.Wide));

    static SceneObject Advertisement<T>(string currency, AdOffer offer, Action<T> watch, out AdOfferView view) where T : GUIPopup
    {
        view = new AdOfferView { Offer = offer };
        var count = Count(offer.Currency == Currency.Coins ? Theme.Gold : Colour.White).As(out view.CountText);
        var button = Ui.PriceButton(ButtonWidth, ButtonHeight).Named($"Watch{offer.Currency}").Calls(watch).As(out view.Button);
        var card = Card("shop.pack.ad", Stocking.Ware($"heaps/{currency}-ad", SmallestPicture), AdCard, count, button);
        // The indicator is added only if the offer's source is ShopPopup; for another source
        // view.Alarm is not set here.
        if (offer.Source == nameof(ShopPopup)) card.Holding(Ui.Indicator().As(out view.Alarm));
        return card.With(view);
    }

    static SceneObject Pack(string currency, int pack, Swatch swatch, SceneObject count, SceneObject button)
    {
        // Pictures grow from 200 for pack 0 to 200 + 4 * 9 = 236 for pack 4, while the asset names
        // count from 1.
        var picture = Stocking.Ware($"heaps/{currency}-{pack + 1}", SmallestPicture + pack * PictureGrowth);
        return Card($"shop.pack.{pack + 1}", picture, swatch, count, button);
    }

    static SceneObject Count(Colour colour) => Ui.Label(size: Theme.ButtonText + 4).Tinted(colour);

    static SceneObject Card(string term, SceneObject picture, Swatch swatch, SceneObject count, SceneObject button)
    {
        // CountLevel is where the count starts, above the button: gap, button height and border.
        // The stage's inset uses it too, so a change to these heights moves both.
        const float TitleHeight = 48, CountHeight = 64, CountLevel = Theme.Gap + ButtonHeight + Theme.Border;
        var stage = Ui.Box("Stage").Stretched(0, 0, TitleHeight + Theme.Gap / 2, CountLevel + CountHeight - Theme.Gap / 2).Holding(
            Ui.Image(Lights.Glow).Tinted(swatch.Light).Stretched(-Theme.Lift),
            picture.Pinned(Alignment.Centre));
        return Ui.Panel(swatch).Named("Card").Holding(
            stage,
            Ui.Text(term, Theme.BodyText).Across(Alignment.Top, TitleHeight, y: -Theme.Gap * 0.75f, margin: Theme.Gap),
            count.Across(Alignment.Bottom, CountHeight, y: CountLevel, margin: Theme.Gap),
            button.Anchored(Alignment.Bottom, y: Theme.Gap));
    }
}
