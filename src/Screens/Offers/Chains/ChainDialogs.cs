/*
 * Builds the object trees of three popups around a robot's chain of gifts. Each public method
 * creates its script first, lets the As(out ...) calls fill the script's fields while the tree
 * grows, and hands tree and script together to Ui.Page or Ui.Popup. Page and Greeting share Stage
 * and DayTimer; Stage gives the figure and the name back unplaced, so its caller has to place
 * both. Nothing is kept here between calls: what has to be reached later is held by the scripts.
 */
namespace Screens;

/// <summary>A robot's chain of gifts: its page, the greeting that leads there, and the description of a step.</summary>
static class ChainDialogs
{
    /// <summary>Steps that fit on the page; where one was taken, a hollow stays.</summary>
    const int Hollows = 6;

    public static SceneObject Page()
    {
        var script = new SpecialOfferPopup { OfferElementPrefab = new(ChainStepCard.Build) };
        // The sequence is lazy: the images come into being when the grid runs through it, and a
        // second run would make a second set.
        var hollows = Enumerable.Range(0, Hollows).Select(_ => Ui.Image(Plates.Well(Theme.Radius)).Tinted(Colour.White.WithAlpha(0.45f)));
        var allTaken = Ui.Image(Plates.Well(Theme.Radius)).Stretched(Theme.Gap / 2)
            .Holding(Ui.Column(Ui.Tile(Theme.Green, 240, "icons/check"), Ui.Title("chain.allTaken").Wide(900)).With(new Arrival()));
        // Sized for two columns and three rows of cards with a padding of 16: 2 × 468 + 64 + 32 =
        // 1032 by 3 × 352 + 2 × 64 + 32 = 1216, and in the wide shape 1476 (of 1480) by 1210.
        // Change it together with Hollows and the card's Size and Gap.
        var steps = Ui.Box("Steps").Holding(
                Snake(hollows).Stretched(),
                Ui.Scroll(Snake([]).As(out script.ContentParent)).Stretched().As(out script.ScrollRect),
                allTaken.Inactive().As(out script.AllTakenMark))
            .Placed(new(new(0, -200), new(1032, 1216)), new(new(500, 0), new(1480, 1210)));

        // The strip of robots and the note that there are none take the same spot, so the note
        // starts inactive and only one of them should be seen at a time.
        var stage = Stage(out script.Showcase, out var figure, out var name).Holding(
                RobotStrip.Build().As(out script.RobotNavigationController)
                    .Placed(new(new(0, 52), RobotStrip.Size, Scale: 1), new(new(0, -346), RobotStrip.Size, Scale: 0.92f)),
                Ui.Text("chain.noRobots").Inactive().As(out script.NoRobotsMark)
                    .Placed(new(new(0, 52), new(800, 160)), new(new(0, -330), new(800, 160))),
                DayTimer(out script.Timer).Placed(new(new(150, -134), new(660, 64)), new(new(0, -522), new(880, 64))))
            .Placed(new(new(0, 614), new(1024, 392)), new(new(-756, 0), new(968, 1186)));
        // In the narrow shape the stage is just 392 high, too low for the picture of 560, so the
        // figure turns transparent there. The group is added first because ByShape requires it,
        // and its alpha covers the rays and the robot together.
        figure.Pinned(Alignment.Centre, y: 150).With(new UiGroup()).ByShape((it, wide) => it.Require<UiGroup>().Alpha = wide ? 1 : 0);
        name.Placed(new(new(-350, -134), new(260, 70)), new(new(0, 506), new(800, 110)));

        return Ui.Page(PopupType.SpecialOfferPopup, "chain.title", Ui.Box().Holding(stage, steps), script, Theme.Purple,
                [Currency.Energy, Currency.Coins, Currency.Gems])
            .Having(out script.Wallet)
            .Holding(Ui.TouchCover().As(out script.Blocker));
    }

    public static SceneObject Greeting()
    {
        // SummaryCell is handed over as a method, not as a finished object, so that a new cell can
        // be built for each gift.
        var summary = new SpecialOfferButtonElement { UiElementOfferButton = new(SummaryCell) };
        var stage = Stage(out summary.Showcase, out var figure, out var name).High(680);
        figure.Pinned(Alignment.Centre, y: -40).Scaled(0.9f);
        name.Across(Alignment.Top, 110, y: -Theme.Gap, margin: Theme.Margin);
        // The row of gifts is 184 high, which is the Size of a SummaryCell; the two have to change
        // together. The button's call is meant for the summary, which is put on the halves around
        // it further down.
        var gifts = Ui.Column(Theme.Margin,
            Ui.Text("chain.greeting", Theme.ButtonText).Filling(),
            Ui.Row().High(184).With(new StaggeredEntry()).As(out summary.ContentParent),
            Ui.Button("chain.open", Theme.Yellow).Named("Open").Sized(560, 148).With(new Beckon { FirstBeat = 0.06f, SecondBeat = 0.04f })
                .Calls<SpecialOfferButtonElement>(it => it.OnButtonOpenClicked()).As(out Button open),
            DayTimer(out summary.Timer).High(64).Filling());
        var script = new CheinOfferPopup { ButtonElement = summary };
        return Ui.Popup(PopupType.CheinOfferPopup, "chain.title", Ui.Halves(stage, gifts).With(summary), script, Theme.Purple)
            .Widening(1700).Focusing(open);
    }

    public static SceneObject Description()
    {
        // The rays are 1.6 × 320 = 512 wide and so reach 96 beyond the picture on each side.
        const float Picture = 320;
        var script = new UIElementDescriptionPopup();
        // The plain picture and the cell lie on one another at the same size, because a reward is
        // shown as one or the other; the script holds both to switch between them.
        var content = Ui.Column(
            Ui.Box().High(Picture + Theme.Margin).Filling().Holding(
                Ui.Image(Lights.Rays).Tinted(Theme.Gold).Sized(Picture * 1.6f),
                Ui.Icon(size: Picture).As(out script.ReawrdImage),
                OfferCell.Build(Picture).As(out script.Cell)),
            Ui.Row(
                OfferCell.Build(96).As(out script.SmallCell),
                Ui.Label(size: Theme.TitleText).As(out script.NameOfRewardText),
                Ui.Label(size: Theme.TitleText).Tinted(Theme.Gold).As(out script.RewarCountText)),
            Ui.Paragraph(size: 40).Filling().As(out script.DescriptionOfRewardText));
        return Ui.Popup(PopupType.UIElementDescriptionPopup, "chain.gift", content, script, Theme.Purple);
    }

    /// <summary>
    /// Page lays this grid out twice, once with hollows and once for the steps, so that a card
    /// covers its hollow exactly. The cell size follows the shape of the screen, and both grids
    /// must keep the same gap and padding.
    /// </summary>
    static SceneObject Snake(IEnumerable<SceneObject> cells) => Ui.Grid(2, default, ChainStepCard.Gap, cells).Padded(16)
        .ByShape((it, wide) => it.Require<Grid>().CellSize = ChainStepCard.Size(wide));

    /// <summary>The robot in the light, on a plate of its rarity. The caller places the figure and the name.</summary>
    static SceneObject Stage(out RobotShowcase look, out SceneObject figure, out SceneObject name)
    {
        // The robot is not known yet, so a plate is made for each rarity up front, running from
        // the dark end of the rarity's swatch into the night colour.
        look = new() { Backgrounds = OfferCell.ByRarity(swatch => Plates.Panel(new(swatch.Bottom, Theme.Night.Bottom))) };
        figure = Ui.Box("Figure").Holding(
            Ui.Image(Lights.Rays).Sized(760),
            Ui.Icon(size: 560).With(new Beckon { FirstBeat = 0.04f, SecondBeat = 0.02f }).As(out look.RobotImage));
        name = Ui.Label(size: 88).As(out look.NameText);
        return Ui.Image().Named("Stage").As(out look.BackgroundImage).With(look).Holding(figure, name);
    }

    static SceneObject DayTimer(out OfferDayTimer timer)
    {
        timer = new();
        return Ui.Row(gap: Theme.Gap / 2, Ui.Paragraph("chain.nextRobots"), Ui.Amount("icons/clock", size: 40).Having(out timer.Label))
            .Named("DayTimer").With(timer);
    }

    /// <summary>
    /// The tile with a plain icon and the offer cell fill the same square, and the script gets the
    /// root of each. The amount is held last, so that it lies over whichever is shown.
    /// </summary>
    static SceneObject SummaryCell()
    {
        const float Size = 184;
        var cell = new UIElementOfferButton
        {
            GoldIcon = Assets.Load<Sprite>("heaps/coins-3"),
            GemsIcon = Assets.Load<Sprite>("heaps/gems-3"),
        };
        return Ui.Box("Gift").Sized(Size).With(cell).Holding(
            Ui.Tile(Theme.Night, Size, Ui.Icon(size: Size * 0.8f).As(out cell.Image)).As(out cell.MainRoot),
            OfferCell.Build(Size).As(out cell.EquipmentUIElementForOffer),
            Ui.Label(size: Theme.ButtonText).Across(Alignment.Bottom, 60, y: -Theme.Lift).As(out cell.Text));
    }
}
