/*
 * Builds the popup with a gift for each day of the week and hands its parts to a
 * SevenDaysDailyPopup. The script's reward views are made first, one per day in order; GiftCell
 * and RobotCell then fill them with what they build, the last view going to the large cell. Both
 * end in Cell, which adds the day's name, the marks of the states and the press that collects.
 * Sizes are given twice, for tall and for wide windows.
 */
using static Screens.SevenDaysDialog;

namespace Screens;

/// <summary>The week's gifts: six cells, and Alfa's large one beside or beneath them.</summary>
static class SevenDaysGiftsDialog
{
    /// <summary>
    /// With seven days, six small cells in three columns make two rows. The height of the gifts in
    /// Build counts on those two rows.
    /// </summary>
    const int Columns = 3, SmallCells = SevenDaysConfig.DayCount - 1;
    const float TallWidth = 1000, WideWidth = 1900, Heading = 76;

    static readonly Vector2 TallCell = new(290, 330), WideCell = new(360, 400);
    /// <summary>
    /// Sized to line up with the small cells. Three tall cells are 3 * 290 = 870 wide plus two
    /// gaps, and two wide ones 2 * 400 = 800 high plus one gap; with a gap of 24 that gives 918 and
    /// 824. A change to the cells or the gap has to be carried over here.
    /// </summary>
    static readonly Vector2 TallRobotCell = new(918, 520), WideRobotCell = new(660, 824);

    public static SceneObject Build()
    {
        var script = new SevenDaysDailyPopup
        {
            TakeSound = "sounds/reward",
            RewardViews = [.. Enumerable.Range(0, SevenDaysConfig.DayCount).Select(_ => new CollectableMonthRewardView())],
        };
        // Select passes the place of the view as well, from 0, which GiftCell turns into the day.
        // The grid starts with the tall size, and ByShape sets the one that fits the window.
        var cells = Ui.Grid(Columns, TallCell, Theme.Gap, [.. script.RewardViews.Take(SmallCells).Select(GiftCell)])
            .ByShape((it, wide) => it.Anchored(wide ? Alignment.Left : Alignment.Top).Require<Grid>().CellSize = wide ? WideCell : TallCell);
        var robot = RobotCell(script.RewardViews[^1]).ByShape(
            tall => tall.Anchored(Alignment.Bottom).Sized(TallRobotCell.X, TallRobotCell.Y),
            wide => wide.Anchored(Alignment.Right).Sized(WideRobotCell.X, WideRobotCell.Y));
        // The cells and the robot are anchored to opposite edges, so this height decides the space
        // between them. In a tall window it is two rows, each with a gap after it, and then the
        // robot's 520.
        var gifts = Ui.Box("Gifts").Filling().Holding(cells, robot)
            .ByShape((it, wide) => it.High(wide ? WideRobotCell.Y : 2 * (TallCell.Y + Theme.Gap) + TallRobotCell.Y));
        var content = Ui.Column(Ui.Text("sevenDays.gifts.about", Theme.BodyText + 4).Filling(), gifts);

        var popup = Ui.Popup(PopupType.SevenDaysDailyPopup, "sevenDays.gifts", content, script, Theme.Purple, width: TallWidth);
        popup.Find("Frame")!.Require<Image>().Sprite = Plates.Panel(Plate, Theme.Radius + Theme.Lift);
        return popup.Widening(WideWidth);
    }

    static SceneObject GiftCell(CollectableMonthRewardView view, int index)
    {
        // The inset at the top leaves room for the day's name, which Cell lays there.
        var prize = Ui.Box("Prize").Stretched(Theme.Gap, Theme.Gap, Heading, Theme.Margin).Holding(
            Ui.Image(Lights.Glow).Tinted(Colour.White.WithAlpha(0.3f)).Stretched(-Theme.Gap),
            Ui.Icon().Stretched(0, 0, Theme.Lift, Theme.ButtonText).As(out view.Icon),
            Ui.Label(size: Theme.ButtonText).Across(Alignment.Bottom, 64).As(out view.Text));
        return Cell(view, index + 1, Rows, prize);
    }

    // The poster stands in for the cell's own picture and amount.
    static SceneObject RobotCell(CollectableMonthRewardView view)
    {
        const float Picture = 520, Words = 132;
        // Gives this view an Icon and a Text like those of the small cells, so that code filling
        // the views finds both here as well. They stay out of sight because the tile around them
        // is inactive.
        var hidden = Ui.Box("Tile").Holding(Ui.Icon().As(out view.Icon), Ui.Label().As(out view.Text)).Inactive();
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
        // The mask cuts off the rays, which are 2 * 520 = 1040 across and so wider than the cell.
        // The name is passed on outside the window and is not cut.
        var window = Ui.Box("Window").Stretched(Theme.Border).With(new Mask()).Holding(portrait);
        return Cell(view, SevenDaysConfig.DayCount, Royal, window, name, hidden);
    }

    /// <summary>A card that is pressed as a whole.</summary>
    static SceneObject Cell(CollectableMonthRewardView view, int day, Swatch swatch, params SceneObject[] content)
    {
        const float Lock = 60, Check = 124, HintWidth = 220, HintHeight = 64;
        var name = DayName(day, Theme.LabelText, Theme.LabelText);
        // DayName returns the word and then the number, so the last one is the label of the number
        // alone.
        view.DayText = name[^1].Require<Label>();
        view.CanCollectBackgroundSprite = Face(Theme.Yellow);

        // A corner radius of half the height, 32 of 64, rounds the ends fully.
        var hint = Ui.Image(Plates.Face(Theme.Green, HintHeight / 2)).Sized(HintWidth, HintHeight).Pinned(Alignment.Bottom, y: Theme.Lift)
            .Holding(Ui.Text(PriceButton.TakeTerm, Theme.BodyText).Stretched(Theme.Lift)).With(new Beckon());
        // Later pieces lie over earlier ones: the background at the bottom, then the content, the
        // name and the lock, then the cover of a taken gift, and the hint on top. The hint starts
        // inactive.
        var cell = Ui.Card(swatch,
        [
            Ui.Image(Face(swatch)).Stretched().As(out view.Background),
            .. content,
            Ui.Row(gap: Theme.Gap / 2, name).Across(Alignment.Top, Heading, y: -Theme.Lift),
            Ui.Icon("icons/lock", Lock).Anchored(Alignment.TopRight, -Theme.Lift, -Theme.Gap / 2).As(out view.LockedMark),
            Ui.TakenCover(Theme.Radius, Check).As(out view.CollectedRoot),
            hint.Inactive().As(out view.ReadyRoot),
        ]);
        cell.Require<ButtonLook>().GreysWhenOff = false;
        return cell.Named($"Gift{day}").As(out view.Button).With(view).Calls<CollectableMonthRewardView>(it => it.Collect());

        static Sprite Face(Swatch colours) => Plates.Face(colours, Theme.Radius, glossy: false);
    }
}
