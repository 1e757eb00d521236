/*
 * Builds the lottery popup and the popup with its chances, and hands their scripts the parts that
 * these need to reach. Build makes a slot for each configured prize, the last of which is the
 * robot in its showcase; Framed gives both kinds the same plate, light and won mark. Controls adds
 * the countdown and the buttons. What a press does is left to LotteryPopup, whose methods the
 * buttons call.
 */
namespace Screens;

/// <summary>The lottery as a fairground machine: the robot in its showcase, nine prizes in a frame of bulbs, and the button.</summary>
static class LotteryDialog
{
    /// <summary>
    /// Three cells, the two gaps between them and a margin of 60 on either side: 870 + 40 + 120 =
    /// 1030.
    /// </summary>
    const float Cell = 290, CellGap = 20, Cabinet = 3 * Cell + 2 * CellGap + 120;

    static readonly Swatch Curtain = new(0xE8446E, 0x8C1E56);

    /// <summary>Deeper than the rarities' usual colours, so that a key of the same colour stands out.</summary>
    static readonly Swatch Rare = new(0x2F7FD8, 0x1C4494), Epic = new(0x8A50E6, 0x46248F), Legendary = new(0xE07A1C, 0x96380F);

    public static SceneObject Build()
    {
        var script = new LotteryPopup();
        var slots = Assets.Load<LotteryConfig>(GameTables.Lottery).Slots;
        // Made into a list at once because it is walked twice, for the script's slots and for the
        // grid. A lazy sequence would build a second set of slots, and the script would hold ones
        // that are not on the page.
        List<SceneObject> cells = [.. slots.SkipLast(1).Select(slot => Slot(slot.Type))];
        var robot = Showcase();
        // The robot goes last, as in the configuration, so that a slot has the same index in both.
        // With ten entries, 0 to 8 are the cells and 9 is the robot.
        script.LotterySlots = [.. cells.Append(robot).Select(view => view.Require<LotterySlot>())];

        // The scales fit the cabinet to its neighbours: 1030 * 0.96 is about 989, near the 990 of
        // the stand's width in a tall window, and 1030 * 1.14 is about 1174, the stand's height in
        // a wide one.
        var cabinet = Ui.Panel(Curtain, 2 * Theme.SmallRadius).Named("Cabinet").Holding(Bulbs())
            .Holding(Ui.Grid(3, new(Cell), CellGap, cells).Pinned(Alignment.Centre, y: Theme.Lift / 2))
            .Placed(new(new(0, -40), new(Cabinet), Scale: 0.96f), new(new(40, 0), new(Cabinet), Scale: 1.14f));
        // The robot's slot comes last and fills the whole stand, so it lies over the spectre and
        // the title that says the robot is won.
        var stand = Ui.Image(Plates.Well(Theme.Radius)).Named("Stand")
            .Holding(
                Ui.Icon("robots/spectre").Placed(new(new(-290, 0), new(270)), new(new(0, 130), new(460))),
                Ui.Title("lottery.robotWon", 52).Placed(new(new(170, 0), new(580, 260)), new(new(0, -290), new(560, 280))),
                robot.Stretched())
            .Placed(new(new(0, 640), new(990, 330)), new(new(-910, 0), new(650, 1174)));
        // Controls must run before the page is put together, since it fills script.DrawButton,
        // which Focusing reads below.
        var content = Ui.Box().Holding(stand, cabinet, Controls(script));
        script.SelectRewardFeedback = content.Playing(new SoundFeedback("sounds/notch"));
        script.FinalSelectRewardFeedback = content.Playing(new SoundFeedback("sounds/level-up"));
        return Ui.Page(PopupType.LotteryPopup, "lobby.lottery", content, script, Theme.Red).Toned(Curtain)
            .Holding(EquipSplashView.Build().As(out script.EquipSplash)).Focusing(script.DrawButton.Button, isOpenChoice: true);
    }

    public static SceneObject Chances()
    {
        // No entries are made here. The script gets the empty grid as SlotsRoot and the method
        // Entry as the template for what goes into it.
        var script = new LotteryInfoPopup { EntryTemplate = new(Entry) };
        var lines = Ui.Grid(1, new(840, 112), Theme.Gap / 2).As(out script.SlotsRoot)
            .InColumns(tall: 1, wide: 2);
        var content = Ui.Column(lines, Ui.Paragraph("lottery.chances.about").Filling());
        return Ui.Popup(PopupType.LotteryInfoPopup, "lottery.chances", content, script, Theme.Red).Widening(1780);
    }

    static SceneObject Entry()
    {
        var entry = new LotterySlotEntry();
        // The title keeps 140 free on the left for the icon of 96 and 220 on the right for the
        // chance, which is 200 wide, so a long title does not run under either.
        return Ui.Image(Plates.Well()).Named("Entry").With(entry).Holding(
            Ui.Icon(size: 96).Anchored(Alignment.Left, Theme.Gap).As(out entry.IconImage),
            Ui.Label(size: Theme.BodyText).Aligned(Alignment.Left).Stretched(140, 220, 0, 0).As(out entry.TitleText),
            Ui.Label().Tinted(Theme.Gold).Aligned(Alignment.Right).Sized(200, 80).Anchored(Alignment.Right, -Theme.Gap)
                .As(out entry.ChanceText));
    }

    /// <summary>
    /// The draw button and the mark that all is won share nearly the same place, so the mark starts
    /// inactive and the script gets hold of both. The paragraph about the lottery is 400 high and
    /// does not fit the tall window's strip of 264; there its group turns fully transparent, though
    /// it stays active.
    /// </summary>
    static SceneObject Controls(LotteryPopup script) => Ui.Panel(Theme.Night).Named("Controls")
        .Holding(
            Ui.Text("lottery.reset", 40).Tinted(Theme.Pale).Placed(new(new(-270, 86), new(400, 48)), new(new(0, 476), new(500, 60))),
            Ui.Countdown(48).As(out script.ResetTimer).Placed(new(new(-270, 28), new(420, 56)), new(new(0, 406), new(500, 80))),
            Ui.Paragraph("lottery.about", 44).Tinted(Colour.White).Sized(480, 400).Pinned(Alignment.Centre, y: 130)
                .With(new UiGroup()).ByShape((it, wide) => it.Require<UiGroup>().Alpha = wide ? 1 : 0),
            Ui.Button("lottery.chances", Theme.Blue, textSize: Theme.LabelText).Named("Chances")
                .Calls<LotteryPopup>(popup => popup.OnInfoButtonClicked())
                .Placed(new(new(-270, -66), new(380, 96)), new(new(0, -470), new(400, 112))),
            Ui.PriceButton(480, 160).Named("Draw").Sounding(default).As(out script.DrawButton)
                .Holding(Ui.Title("lottery.draw", 54).Sized(480, 64).Pinned(Alignment.Top, y: 44))
                .Calls<LotteryPopup>(popup => popup.OnDrawButtonClicked())
                .Placed(new(new(220, -36), new(480, 160)), new(new(0, -280), new(480, 190))),
            Ui.Title("lottery.allWon", 54).Inactive().As(out script.AllWonMark)
                .Placed(new(new(220, 0), new(480, 160)), new(new(0, -260), new(480, 190))))
        .Placed(new(new(0, -676), new(990, 264)), new(new(950, 0), new(570, 1174)));

    /// <summary>
    /// Picks the colour of the plate by the prize's rarity, with slate for any type not named here.
    /// Icon and amount stay unset; the view only receives the parts that will show them.
    /// </summary>
    static SceneObject Slot(LotterySlotType type)
    {
        var view = new LotterySlot();
        var swatch = type switch
        {
            LotterySlotType.RareKeys or LotterySlotType.RareEquip => Rare,
            LotterySlotType.EpicKeys or LotterySlotType.EpicEquip => Epic,
            LotterySlotType.LegendaryKeys => Legendary,
            _ => Theme.Slate,
        };
        return Framed(view, swatch,
            Ui.Image(Lights.Glow).Tinted(Colour.White.WithAlpha(0.6f)).Sized(Cell).As(out view.Shine),
            Ui.Icon(size: Cell * 0.64f).Pinned(Alignment.Centre, y: 32).As(out view.IconImage),
            Ui.Label(size: 58).Across(Alignment.Bottom, 72, Theme.Gap).As(out view.AmountText));
    }

    /// <summary>
    /// Fills the same fields of LotterySlot as Slot does, so the robot can stand in one list with
    /// the other prizes. In a tall window the figure shrinks to 500 * 0.54 = 270, just the size and
    /// place of the spectre that lies beneath it in the stand.
    /// </summary>
    static SceneObject Showcase()
    {
        var view = new LotterySlot();
        var figure = Ui.Box().Holding(
                Ui.Image(Lights.Rays).Tinted(Theme.Gold).Sized(660).As(out view.Shine),
                Ui.Icon(size: 500).With(new Beckon { FirstBeat = 0.04f, SecondBeat = 0.02f }).As(out view.IconImage))
            .Placed(new(new(-290, 0), new(500), Scale: 0.54f), new(new(0, 70), new(500), Scale: 1));
        return Framed(view, Epic, figure,
            Ui.Title("lottery.grandPrize").Placed(new(new(170, 96), new(580, 84)), new(new(0, 470), new(580, 100))),
            Ui.Text("lottery.robotName", 64).Placed(new(new(170, 6), new(580, 84)), new(new(0, -330), new(580, 100))),
            Ui.Amount("icons/card", size: 64).Having(out view.AmountText)
                .Placed(new(new(170, -86), new(400, 90)), new(new(0, -450), new(400, 90))));
    }

    /// <summary>A slot's plate: its light lies under the picture, the mark that it is won over it.</summary>
    static SceneObject Framed(LotterySlot view, Swatch swatch, params SceneObject[] picture)
    {
        // Reaches beyond the plate by Theme.Lift on each side, so a rim of it stays visible around
        // the picture.
        var light = Ui.Image(Plates.Tile(Theme.Yellow)).Stretched(-Theme.Lift).Inactive().As(out view.Highlight)
            .With(new Arrival { FromScale = 1.12f, Seconds = 0.1f });
        var won = Ui.Image(Plates.Rounded(Theme.SmallRadius)).Tinted(Theme.Ink.WithAlpha(0.7f)).Stretched().Inactive()
            .Holding(Ui.Tile(Theme.Green, 120, "icons/check").With(new Arrival { FromScale = 2 })).As(out view.CollectOverlay);
        // The order makes the layers: the light first, then the picture, then the won mark, which
        // has to darken all of it.
        return Ui.Image(Plates.Tile(swatch)).Named("Slot").With(view).Holding([light, .. picture, won]);
    }

    /// <summary>
    /// Yields forty bulbs, ten to a side, clockwise from the top left corner. Reach is 1030 / 2 -
    /// 34 = 481, the distance of each side from the centre.
    /// </summary>
    static IEnumerable<SceneObject> Bulbs()
    {
        const int EachSide = 10;
        const float Reach = Cabinet / 2 - 34, Size = 28;
        for (int i = 0; i < 4 * EachSide; i++)
        {
            // Runs from -Reach to 0.8 * Reach and leaves out the far corner, which the next side
            // begins with, so no two bulbs coincide. Bulb 0 is at -481, bulb 5 at 0 and bulb 9 at
            // 384.8; bulb 10 then takes the corner at 481, 481. The 2f keeps the division from
            // being cut to whole numbers.
            float along = Reach * (2f * (i % EachSide) / EachSide - 1);
            // The signs turn the same run by a quarter for each side: rightwards along the top,
            // down the right, leftwards along the bottom and up the left.
            Vector2 at = (i / EachSide) switch
            {
                0 => new(along, Reach),
                1 => new(Reach, -along),
                2 => new(-along, -Reach),
                _ => new(-Reach, along),
            };
            // The number of bulbs is even, so the two colours also alternate where the ring
            // closes, with white bulb 39 next to gold bulb 0. The shift by half of Theme.Lift is
            // that of the grid of cells, which keeps the two concentric.
            yield return Ui.Image(Plates.Rounded(Size / 2)).Tinted(i % 2 == 0 ? Theme.Gold : Colour.White).Sized(Size)
                .Pinned(Alignment.Centre, at.X, at.Y + Theme.Lift / 2);
        }
    }
}
