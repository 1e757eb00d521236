/*
 * Builds the day's offers as a single scene object, with no logic of its own. Build makes two
 * cards for each slot of a kind and gathers their DailyOfferSlot scripts, in index order, into the
 * DailyOffersUIElement that runs the shelf. Card and its helper Picture store the parts they
 * create in the slot. A card's button sends its index back to that script, so the order of cards
 * and slots must stay the same.
 */
namespace Screens;

/// <summary>The offers of the day: a row of items over a row of robot cards. Cards lie in a wide window and stand in a tall one.</summary>
static class DailyShelf
{
    const float PictureSize = 250, WideScale = 1.3f, ButtonWidth = 280, ButtonHeight = 120;

    static readonly Vector2 WideCard = new(690, 500), TallCard = new(328, 620);

    /// <summary>The other cards are plain: blue and purple would be taken for the rarity of their wares.</summary>
    static readonly Swatch GiftCard = new(0x3FB484, 0x1D5C5C);

    public static SceneObject Build()
    {
        var script = new DailyOffersUIElement();
        // The list is read twice, for the slots and for the grid. Without ToList the second
        // reading would build new cards, whose slots the script doesn't know.
        var cards = Enumerable.Range(0, 2 * DailyOffersData.SlotsPerKind).Select(Card).ToList();
        script.Slots = [.. cards.Select(card => card.Require<DailyOfferSlot>())];
        var grid = Ui.Grid(DailyOffersData.SlotsPerKind, default, Theme.Gap, cards)
            .ByShape((it, wide) => it.Require<Grid>().CellSize = wide ? WideCard : TallCard);
        return Ui.Column(ShopDialog.Heading("deals.daily", Ui.Countdown().As(out script.Timer)), grid).Named("DailyOffers").With(script);
    }

    static SceneObject Card(int index)
    {
        // Were SlotsPerKind 3, indexes 0 to 2 would be items and 3 to 5 robot cards, with 0 and 3
        // in the gift colour as the first of each row.
        bool isItem = index < DailyOffersData.SlotsPerKind;
        var swatch = index % DailyOffersData.SlotsPerKind == 0 ? GiftCard : Theme.Slate;
        var slot = new DailyOfferSlot();
        // In a wide card the picture grows to 250 * 1.3 = 325, which at x = -150 ends at 12.5,
        // short of the texts that begin at 180 - 145 = 35.
        var picture = Picture(slot, isItem, swatch).Placed(
            tall: new(new(0, 10), new(PictureSize), Scale: 1),
            wide: new(new(-150, 0), new(PictureSize), Scale: WideScale));
        var name = Ui.Label().As(out slot.NameText).Placed(
            tall: new(new(0, 236), new(290, 96)),
            wide: new(new(180, 120), new(290, 150)));
        var rarity = Ui.Label(size: Theme.BodyText).Tinted(Theme.Sky).As(out slot.RarityText).Placed(
            tall: new(new(0, 170), new(290, 40)),
            wide: new(new(180, 20), new(290, 40)));
        var button = Ui.PriceButton(ButtonWidth, ButtonHeight).Named($"Daily{index}").As(out slot.Button)
            .Calls<DailyOffersUIElement>(offers => offers.ProcessOfferReward(index)).Placed(
            tall: new(new(0, -214), new(ButtonWidth, ButtonHeight)),
            wide: new(new(180, -104), new(ButtonWidth, ButtonHeight)));
        return Ui.Panel(swatch).Named("Card").Holding(picture, name, rarity, button).With(slot);
    }

    static SceneObject Picture(DailyOfferSlot slot, bool isItem, Swatch swatch)
    {
        // Fills just one of slot.Cell and slot.Cards, by kind; the other keeps its initial value.
        var ware = isItem ? EquipmentCells.Cell().As(out slot.Cell) : Ui.PrizeTile(PictureSize).As(out slot.Cards);
        ware.Get<Button>()?.Interactable = false;
        slot.ReadyMark = Ui.Image(Lights.Rays).Tinted(Colour.White.WithAlpha(0.9f)).Stretched(-Theme.Margin);
        slot.SoldOverlay = Ui.Image(Plates.Rounded(Theme.SmallRadius)).Named("Sold").Tinted(Theme.Ink.WithAlpha(0.6f)).Stretched()
            .Holding(Ui.Icon("icons/check", PictureSize * 0.6f).With(new Arrival { FromScale = 2 })).Inactive();
        return Ui.Box("Picture").Holding(
            Ui.Image(Lights.Glow).Tinted(swatch.Light).Stretched(-Theme.Margin), slot.ReadyMark, ware.Stretched(), slot.SoldOverlay);
    }
}
