/*
 * Builds the piggy bank scene and wires it to its scripts. Popup and ShopBlock both go through
 * Block, which differs for them only in the wide height. Block makes a PiggyBankUIElement, then
 * calls Pig and Figures, which store their labels, images and groups in it through out parameters.
 * The PiggyButtonElement holds that view together with the tab strip and the price button. Pig has
 * to run before Figures, because Figures extends a list that Pig starts.
 */
namespace Screens;

/// <summary>The piggy banks: the pig beside its figures in a wide window, above them in a tall one.</summary>
static class PiggyDialog
{
    const float TallWidth = 1000, WideWidth = 1860, PigSize = 560, FiguresWidth = 820, BarHeight = 76;

    public static SceneObject Popup() =>
        Ui.Popup(PopupType.PiggyBankOfferPopup, "shop.tab.savings", Block(wideHeight: 760), new PiggyBankOfferPopup(), Theme.Red,
            width: TallWidth).Widening(WideWidth);

    /// <summary>Padded, or the list would cut the mark on the last tab.</summary>
    public static SceneObject ShopBlock() => Block(wideHeight: 1020).Padded(Theme.Gap / 2);

    static SceneObject Block(float wideHeight)
    {
        const float TallHeight = 1240;
        var view = new PiggyBankUIElement
        {
            EmptySprite = Plates.Panel(Theme.Night),
            DoneSprite = Plates.Panel(new(0x9A5CE0, 0x4A2A8E)),
            GoldLook = Look("gold", "icons/coin", Theme.Gold, "#FFDE60", "piggy_gold_title_notactive", "piggy_coins_text"),
            PinkLook = Look("pink", "icons/gem", Colour.Hex(0xFF7AB8), "#FF9ACB", "piggy_gems_title_notactive", "piggy_gem_text"),
        };
        var block = new PiggyButtonElement { View = view };
        // The wide scale is measured against the popup's height: 760 / 760 gives 1 there, and 1020
        // / 760 gives about 1.34 in the shop, so the pig grows with the stage while the figures
        // keep their size.
        var pig = Pig(view).Placed(
            tall: new(new(0, 290), new(PigSize), Scale: 1),
            wide: new(new(-450, 0), new(PigSize), Scale: wideHeight / 760));
        var figures = Figures(view, block).Placed(
            tall: new(new(0, -300), new(FiguresWidth, 600)),
            wide: new(new(430, 0), new(FiguresWidth, 640)));
        var stage = Ui.Panel(Theme.Night).Named("Piggy").Filling().As(out view.Background)
            .ByShape((it, wide) => it.High(wide ? wideHeight : TallHeight)).Holding(pig, figures).With(view);
        return Ui.Column(Ui.TabStrip("deals.piggy.gold", "deals.piggy.pink").As(out block.Tabs), stage).Named("Piggies").With(block);
    }

    /// <summary>
    /// The name selects the sprite under "piggies/". The Sparkle image is created here without a
    /// parent, so Pig has to hold the sparkle of both looks.
    /// </summary>
    static PigLook Look(string name, AssetRef<Sprite> piece, Colour fill, string titleColour, string fillingTerm, string currencyTerm) => new()
    {
        Pig = Assets.Load<Sprite>($"piggies/{name}"),
        Piece = Assets.Load(piece),
        Sparkle = Ui.Image(Lights.Glow).Tinted(fill.WithAlpha(0.55f)).Stretched(-2 * Theme.Margin),
        Fill = fill,
        TitleColour = titleColour,
        FillingTerm = fillingTerm,
        CurrencyTerm = currencyTerm,
    };

    static SceneObject Pig(PiggyBankUIElement view)
    {
        const float BadgeSize = 130;
        var rays = Ui.Image(Lights.Rays).Stretched(-Theme.Margin);
        var badge = Ui.Tile(Theme.Red, BadgeSize, Ui.Label(size: Theme.TitleText).As(out view.MultiplierText))
            .Pinned(Alignment.TopRight, -Theme.Margin, -BadgeSize / 2).With(new Beckon());
        // A plain assignment that replaces the whole list. If Figures ran first, its amount and
        // timer would be lost from the group here.
        view.WhileFull = [rays, badge];
        return Ui.Box("Pig").Holding(
            view.GoldLook.Sparkle, view.PinkLook.Sparkle, rays, Ui.Icon(size: PigSize).With(new Arrival()).As(out view.PigImage), badge);
    }

    static SceneObject Figures(PiggyBankUIElement view, PiggyButtonElement block)
    {
        // The icon is 1.5 * 76 = 114 high on a bar of 76, so it stands out above and below.
        var bar = Ui.Bar(Theme.Paper, 0, BarHeight).Wide(FiguresWidth - 3 * Theme.Margin).As(out view.Slider)
            .Having(out view.BarFill, "Fill").Holding(
                Ui.Label(size: Theme.ButtonText).Stretched().As(out view.ProgressBarText),
                Ui.Icon(size: 1.5f * BarHeight).Pinned(Alignment.Left).As(out view.BarIcon));
        var capacity = Ui.Label().Tinted(Theme.Gold).As(out view.DoneDescriptionText);
        var rule = Ui.Paragraph("deals.piggy.rule").Filling();
        var amount = Ui.Label(size: Theme.HeadlineText).Tinted(Theme.Gold).As(out view.MaxCountText);
        var timer = Ui.Row(Ui.Paragraph("deals.piggy.keeps"), Ui.Countdown(Theme.LabelText).As(out view.Timer));
        view.WhileFilling = [bar, capacity, rule];
        // Adds to the rays and badge that Pig has put in the group.
        view.WhileFull = [.. view.WhileFull, amount, timer];
        // The rows of both groups, WhileFilling and WhileFull, stand in this one column. A new row
        // that belongs to one state must be added here and to its group.
        return Ui.Column(gap: Theme.Margin * 0.8f,
            Ui.Label(size: Theme.ButtonText).Filling().As(out view.TextTitle),
            bar, capacity, rule, amount, timer,
            Ui.PriceButton(460, 150).Named("TakePiggy").As(out block.OfferButton).Calls<PiggyButtonElement>(it => it.OnOfferButtonPressed()));
    }
}
