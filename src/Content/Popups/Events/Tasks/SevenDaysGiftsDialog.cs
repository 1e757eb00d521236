/*
 * Builds the popup of the week's gifts: a grid of small cells for all days but the last, and one
 * large robot cell for the last. GiftCell and RobotCell prepare only the contents; both end in
 * Cell, which adds the claim and gift views, the marks and the button. The shared state is the
 * script's RewardViews list, to which each cell adds itself and from which its button later picks
 * by day, so cells must be built in the order of their days.
 */
using Game;
using static Content.SevenDaysDialog;

namespace Content;

/// <summary>The week's gifts: six cells, and Alfa's large one beside or beneath them.</summary>
static class SevenDaysGiftsDialog
{
    /// <summary>
    /// Three columns put the six small cells in two rows, and the heights below count on those two.
    /// </summary>
    const int Columns = 3, SmallCells = SevenDaysConfig.DayCount - 1;
    const float TallWidth = 1000, WideWidth = 1900, Heading = 76;

    static readonly Vector2 TallCell = new(290, 330), WideCell = new(360, 400);
    /// <summary>
    /// The sizes line up with the grid: 918 is three cells of 290 plus 48, and 824 is two of 400
    /// plus 24. That is two gaps and one gap, so both must change along with the cells or the gap.
    /// </summary>
    static readonly Vector2 TallRobotCell = new(918, 520), WideRobotCell = new(660, 824);

    public static SceneObject Build()
    {
        var script = new SevenDaysDailyPopup();
        // The spread runs through the days at once, so the views of all small cells are in the
        // list before the robot's cell adds the last.
        var cells = Ui.Grid(Columns, TallCell, Theme.Gap, [.. Enumerable.Range(1, SmallCells).Select(day => GiftCell(script, day))])
            .ByShape((it, wide) => it.Anchored(wide ? Alignment.Left : Alignment.Top).Require<Grid>().CellSize = wide ? WideCell : TallCell);
        var robot = RobotCell(script).ByShape(
            tall => tall.Anchored(Alignment.Bottom).Sized(TallRobotCell.X, TallRobotCell.Y),
            wide => wide.Anchored(Alignment.Right).Sized(WideRobotCell.X, WideRobotCell.Y));
        // Side by side, the robot's cell alone sets the height; stacked, it is two rows, each with
        // a gap, plus the robot's cell.
        var gifts = Ui.Box("Gifts").Filling().Holding(cells, robot)
            .ByShape((it, wide) => it.High(wide ? WideRobotCell.Y : 2 * (TallCell.Y + Theme.Gap) + TallRobotCell.Y));
        var content = Ui.Column(Ui.Text("sevenDays.gifts.about", Theme.BodyText + 4).Filling(), gifts);

        var popup = Ui.Popup(PopupType.SevenDaysDailyPopup, "sevenDays.gifts", content, script, Theme.Purple, width: TallWidth);
        popup.Find("Frame")!.Require<Image>().Sprite = Plates.Panel(Plate, Theme.Radius + Theme.Lift);
        return popup.Widening(WideWidth);
    }

    static SceneObject GiftCell(SevenDaysDailyPopup script, int day)
    {
        // The same tile goes to the prize box, which fills its icon and amount, and to the claim
        // view inside Cell.
        var tile = new PrizeTile();
        var prize = Ui.Box("Prize").Stretched(Theme.Gap, Theme.Gap, Heading, Theme.Margin).With(tile).Holding(
            Ui.Image(Lights.Glow).Tinted(Colour.White.WithAlpha(0.3f)).Stretched(-Theme.Gap),
            Ui.Icon().Stretched(0, 0, Theme.Lift, Theme.ButtonText).As(out tile.Icon),
            Ui.Label(size: Theme.ButtonText).Across(Alignment.Bottom, 64).As(out tile.Amount));
        return Cell(script, day, Rows, tile, prize);
    }

    // The poster stands in for the tile's own picture and amount.
    static SceneObject RobotCell(SevenDaysDailyPopup script)
    {
        const float Picture = 520, Words = 132;
        var tile = new PrizeTile();
        // The claim view still gets a tile with both its fields set, but the inactive box keeps
        // them out of sight.
        var hidden = Ui.Box("Tile").Holding(Ui.Icon().As(out tile.Icon), Ui.Label().As(out tile.Amount)).With(tile).Inactive();
        var portrait = Ui.Box("Alfa").Sized(Picture).Holding(
                Ui.Image(Lights.Rays).Tinted(Theme.Gold.WithAlpha(0.7f)).Sized(2 * Picture),
                Ui.Image(Lights.Glow).Tinted(Colour.White.WithAlpha(0.6f)).Sized(1.4f * Picture),
                Ui.Image(Alfa).Sized(Picture))
            .ByShape(
                tall => tall.Pinned(Alignment.Left, x: Picture / 2 - Theme.Gap, y: -Theme.Margin).Scaled(0.76f),
                wide => wide.Pinned(Alignment.Centre, y: Theme.Margin).Scaled(1));
        var name = Ui.Column(gap: 0, Ui.Title("robot.alfa.name", 80), Ui.Text("sevenDays.gifts.robot", Theme.BodyText)).ByShape(
            tall => tall.Pinned(Alignment.Centre, x: Picture / 2 - Theme.Margin, y: -Theme.Gap),
            wide => wide.Pinned(Alignment.Bottom, y: Words));
        // The rays are twice as wide as the portrait, 1040 against 520, and the mask cuts them off
        // inside the border. The name is held outside this window, so it is not cut.
        var window = Ui.Box("Window").Stretched(Theme.Border).With(new Mask()).Holding(portrait);
        return Cell(script, SevenDaysConfig.DayCount, Royal, tile, window, name, hidden);
    }

    /// <summary>A card that is pressed as a whole.</summary>
    static SceneObject Cell(SevenDaysDailyPopup script, int day, Swatch swatch, PrizeTile tile, params SceneObject[] content)
    {
        const float Lock = 60, Check = 124, HintWidth = 220, HintHeight = 64;
        var claim = new ClaimView { Tile = tile, TakeSound = "sounds/reward" };
        var view = new SevenDaysGiftView { Day = day, Claim = claim };
        // The view for a day must land at index day - 1; building cells in another order would
        // make a button collect another day's gift.
        script.RewardViews.Add(view);

        // A corner radius of half the height, 32 of 64, rounds the ends fully.
        var hint = Ui.Image(Plates.Face(Theme.Green, HintHeight / 2)).Sized(HintWidth, HintHeight).Pinned(Alignment.Bottom, y: Theme.Lift)
            .Holding(Ui.Text(PriceButton.TakeTerm, Theme.BodyText).Stretched(Theme.Lift)).With(new Beckon());
        // The ready plate, the taken veil and the hint start inactive but the lock does not, so a
        // fresh cell looks locked until its state is set.
        var cell = Ui.Card(swatch,
        [
            Ui.Image(Plates.Face(Theme.Yellow, Theme.Radius, glossy: false)).Named("Ready").Stretched().Inactive().As(out claim.ReadyMark),
            .. content,
            Ui.Row(gap: Theme.Gap / 2, DayName(day, Theme.LabelText, Theme.LabelText)).Across(Alignment.Top, Heading, y: -Theme.Lift),
            Ui.Icon("icons/lock", Lock).Anchored(Alignment.TopRight, -Theme.Lift, -Theme.Gap / 2).As(out claim.LockedMark),
            Ui.Image(Plates.Rounded(Theme.Radius)).Named("Taken").Tinted(Theme.Ink.WithAlpha(0.55f)).Stretched().Inactive()
                .Holding(Ui.Tile(Theme.Green, Check, "icons/check").With(new Arrival { FromScale = 2 })).As(out claim.TakenMark),
            hint.Inactive().As(out view.TakeHint),
        ]);
        // Keeps the card's colours while its button is off; the marks tell the state instead.
        cell.Require<ButtonLook>().GreysWhenOff = false;
        // The list is read when the button is pressed, not now: day 1 takes index 0, and the last
        // day the last index.
        return cell.Named($"Gift{day}").As(out claim.Button).With(claim).With(view)
            .Calls<SevenDaysDailyPopup>(popup => popup.OnRewardViewCollected(popup.RewardViews[day - 1]));
    }
}
