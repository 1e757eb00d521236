/*
 * Lays out the treasure page and wires its parts to the popup script. Build creates the script,
 * and the out arguments store the containers, labels and buttons in its fields as the tree is
 * made. Hoard makes the panel with the heap, the total and the offer, while Row is handed over as
 * a template for the list. Most parts carry two placements, the first for a tall screen and the
 * second for a wide one.
 */
namespace Screens;

/// <summary>The gem treasure: the hoard with its offer, and beside it the share of each land.</summary>
static class TreasureDialog
{
    const float RowHeight = 180, RowGap = 18;

    static readonly Swatch Cave = new(0x1FA58E, 0x17405E);

    public static SceneObject Build()
    {
        // Row is passed as a method and not called here. It makes a new TreasureUIElement at every
        // call, so no two rows share a script.
        var script = new GemsTreasureOfferPopoup { RowTemplate = new(Row), GrantSound = "sounds/level-up" };
        // A tall screen has one column of 1000 inside a scroll of 1032; a wide one has two of 810,
        // together 1620, inside 1670. Change these widths together with the scroll's sizes below.
        var lands = Ui.Grid(1, default, RowGap).Padded(Theme.Gap / 2).As(out script.TasksContainer)
            .InColumns(tall: (1, new(1000, RowHeight)), wide: (2, new(810, RowHeight)));
        var content = Ui.Box().Holding(
            Hoard(script).Placed(new(new(0, 560), new(1010, 500)), new(new(-850, 0), new(770, 1174))),
            Ui.Scroll(lands).Placed(new(new(0, -260), new(1032, 1100)), new(new(404, 0), new(1670, 1200))));
        return Ui.Page(PopupType.TreasureGemsOfferPopup, "treasure.title", content, script, Theme.Cyan, [Currency.Gems]);
    }

    static SceneObject Hoard(GemsTreasureOfferPopoup script)
    {
        // The scale shrinks the rays and the icon together: at 0.66 the box of 540 is drawn about
        // 356 wide.
        var heap = Ui.Box().Holding(Ui.Image(Lights.Rays).Tinted(Theme.Good).Sized(740), Ui.Icon("heaps/gems-5", 540))
            .Placed(new(new(-280, 0), new(540), Scale: 0.66f), new(new(0, 240), new(540), Scale: 1));
        // The label is taken out here because the offer button below needs it as an argument.
        var total = Ui.Amount("icons/gem", size: 96).Having(out Label count)
            .Placed(new(new(210, 166), new(500, 130)), new(new(0, -110), new(600, 130)));
        // The bounce scales this outer box and not the button itself, so the button's own scale is
        // left alone.
        var offer = Ui.Box().Holding(Ui.OfferButton(440, 156, count).As(out script.OfferGUIElement));
        script.OfferButtonAnimationTarget = offer.Transform;
        var granted = Ui.Row(Ui.Icon("icons/check", 80), Ui.Title("treasure.open", Theme.ButtonText)).With(new Arrival { FromScale = 1.6f });
        return Ui.Panel(Cave).Named("Hoard").Holding(heap, total,
            Ui.Paragraph("treasure.about", 40).Tinted(Colour.White)
                .Placed(new(new(210, 24), new(530, 150)), new(new(0, -266), new(660, 160))),
            Ui.Box().Holding(offer, granted.As(out script.GrantedMark))
                .Placed(new(new(210, -144), new(500, 156)), new(new(0, -456), new(600, 156))));
    }

    static SceneObject Row()
    {
        // The text stops short of the action column: its width of 230 plus a gap on both sides.
        const float ActionWidth = 230, TextLeft = 200, TextRight = ActionWidth + 2 * Theme.Gap;
        var row = new TreasureUIElement();
        // Later children are drawn over earlier ones. The gold plate comes first and reaches 7
        // past the edges, so the slate plate leaves a gold rim, and the dark collected mark comes
        // last to cover the whole row. In the height of 180 the name gets 180 - 22 - 106 = 52 and
        // the count 180 - 74 - 28 = 78, so the two meet without overlapping.
        return Ui.Box("Land").With(row).Holding(
            Ui.Image(Plates.Rounded(Theme.Radius + 8)).Tinted(Theme.Gold).Stretched(-7).As(out row.ReadyMark),
            Ui.Image(Plates.Panel(Theme.Slate)).Stretched(),
            Ui.Icon(size: 150).Anchored(Alignment.Left, Theme.Gap, Theme.Lift / 2).As(out row.IconImage),
            Ui.Label(size: Theme.BodyText).Aligned(Alignment.Left).Stretched(TextLeft, TextRight, 22, 106).As(out row.DescriptionText),
            Ui.Label(size: 60).Tinted(Theme.Good).Aligned(Alignment.Left).Stretched(TextLeft, TextRight, 74, 28).As(out row.CountText),
            Ui.Bar(Theme.Cyan, value: 0, height: 56).Wide(ActionWidth).Anchored(Alignment.Right, -Theme.Gap).As(out row.Slider)
                .Holding(Ui.Label(size: Theme.SmallText).Stretched().As(out row.SliderText)),
            Ui.Button(PriceButton.TakeTerm, Theme.Green, textSize: Theme.LabelText).Named("Collect").Sized(ActionWidth, 112)
                .Anchored(Alignment.Right, -Theme.Gap).Sounding("sounds/reward")
                .Calls<TreasureUIElement>(it => it.OnCollectButtonClicked()).As(out row.CollectButton).Having(out row.CollectCaption),
            Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Ink.WithAlpha(0.55f)).Stretched().As(out row.CollectedMark)
                .Holding(Ui.Tile(Theme.Green, 96, "icons/check").Pinned(Alignment.Right, -Theme.Gap - ActionWidth / 2)));
    }
}
