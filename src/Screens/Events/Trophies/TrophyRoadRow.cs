/*
 * Builds the object tree of one row of the trophy road and keeps no state of its own. The caller
 * makes the row component and passes it in; Build and Front write plates, labels, marks and
 * transforms into its fields while they lay out the tree, and the component joins the outer box at
 * the end. Build makes the rail, the numbered stop and the card with its two faces, and leaves the
 * front face to Front. Sizes that depend on the window's shape are set in ByShape callbacks, which
 * are told whether it is wide.
 */
namespace Screens;

/// <summary>One step of the trophy road: a numbered stop on the rail, and the card of its reward.</summary>
static class TrophyRoadRow
{
    /// <summary>
    /// The popup stretches each row into a place of PathToFameUIElement.Height, while the rail is
    /// measured by this Height, so the rails of neighbouring rows line up with the stops only while
    /// the two are equal.
    /// </summary>
    const float Height = 270, RailAt = 130, RailWidth = 44, Stop = 124, Picture = 210;

    public static SceneObject Build(PathToFrameUIElement row)
    {
        row.LockedPlate = Plates.Panel(Theme.Slate);
        row.RobotPlate = Plates.Panel(Theme.Purple);
        row.ReadyPlate = Plates.Panel(Theme.Orange);
        row.TakenPlate = Plates.Panel(Theme.Night);
        row.TakeSound = "sounds/reward";

        // A stretch ends short of the stops, so that it covers none of them in whatever order the rows are drawn.
        var rail = Ui.Image(Plates.Rounded(Theme.Border)).Tinted(Theme.Ink).Sized(RailWidth, Height - Stop + Theme.Lift)
            .Pinned(Alignment.Left, RailAt, row.LeadsDown ? Height / 2 : -Height / 2).As(out row.Rail)
            .Holding(Ui.Image(Plates.Wash(Theme.Yellow)).Stretched(Theme.Lift, Theme.Lift, 0, 0).As(out row.RailFill));
        // Stops of neighbouring rows are 270 apart and 124 high, which leaves 146 between them.
        // The rail above has that length plus Theme.Lift, and its centre lies half a row, 135,
        // from the middle of this one.
        var stop = Ui.Image(Plates.Tile(Theme.Night)).Sized(Stop).Pinned(Alignment.Left, RailAt).Holding(
            Ui.Image(Plates.Tile(Theme.Yellow)).Stretched().As(out row.ReachedMark),
            Ui.Label(size: 64).Stretched(0, 0, 0, Theme.Lift).As(out row.NumberOfTrophy),
            Ui.Icon("icons/flag", 84).Pinned(Alignment.Top, y: 30).As(out row.LastMark));
        // Back and front fill the same card. The back starts inactive, so a new row shows its
        // front.
        var back = Ui.Panel(Theme.Blue).Named("Back").Stretched().Inactive()
            .Holding(Ui.Label().Stretched(Theme.Margin, Theme.Margin, Theme.Gap, Theme.Gap).As(out row.DescriptionText));
        var front = Front(row);
        var light = Ui.Image(Plates.Outline(Theme.Radius + Theme.Border)).Stretched(-Theme.Border).With(new UiGroup { Alpha = 0 });
        var card = Ui.Pressable(front, back, light).Named("Card").Stretched().As(out row.Button)
            .Calls<PathToFrameUIElement>(it => it.OnCardPressed());
        // The row shows its state by its own plates and marks, so the button must not grey the
        // card when it is switched off.
        card.Require<ButtonLook>().GreysWhenOff = false;
        card.Require<ButtonLook>().Highlight = light.Require<UiGroup>();
        // The left inset keeps the card clear of the stop: 2 * 130 = 260 in a wide window, 130 +
        // 0.7 * 124 = 216.8 in a tall one, where 86.8 beyond RailAt is still more than half a
        // stop, 62.
        var cell = Ui.Box("Cell").Holding(card)
            .ByShape((it, wide) => it.Stretched(wide ? 2 * RailAt : RailAt + Stop * 0.7f, wide ? 2 * Theme.Margin : Theme.Gap, 16, 16));
        // The popup springs a row in by scaling CellRoot from 0.001 to 1. Rail and stop lie
        // outside the cell, so they hold still meanwhile.
        row.CellRoot = cell.Transform;
        row.FrontRoot = front.Transform;
        row.BackRoot = back.Transform;
        return Ui.Box("Step").High(Height).Holding(rail, stop, cell).With(row);
    }

    static SceneObject Front(PathToFrameUIElement row)
    {
        const float TallPicture = 0.8f, MarkWidth = 210;
        // The box keeps its size of 210 and is scaled to 0.8 in a tall window, so it looks 168
        // wide there, and the rays, 294 wide, shrink with it.
        var picture = Ui.Box().Sized(Picture).Holding(
                Ui.Image(Lights.Rays).Tinted(Theme.Gold).Sized(1.4f * Picture).As(out row.RobotLight),
                Ui.Icon(size: Picture).As(out row.IconImage))
            .ByShape((it, wide) => it.Pinned(Alignment.Left, PictureRoom(wide) / 2, Theme.Lift / 2).Scaled(wide ? 1 : TallPicture));
        var words = Ui.Column(gap: 0,
                Ui.Label(size: 72).Aligned(Alignment.Left).High(78).Filling().As(out row.AmountCount),
                Ui.Label().Aligned(Alignment.Left).High(64).Filling().As(out row.NameText)
                    .ByShape((it, wide) => it.Require<Label>().Size = wide ? 50 : 38),
                Ui.Bar(Theme.Yellow, value: 0, height: 50).Filling().As(out row.Slider)
                    .Holding(Ui.Label(size: Theme.BodyText).Stretched().As(out row.ProgressText)))
            .ByShape((it, wide) => it.Stretched(PictureRoom(wide), wide ? 2 * MarkWidth : MarkWidth, 0, Theme.Lift));
        row.AmountCount.Wraps = false;
        // The three marks lie over one another in one box, and the row gets each by itself.
        var marks = Ui.Box("Marks").Sized(MarkWidth, 150).Holding(
                Ui.Column(gap: 0, Ui.Icon("icons/lock", 72), Ui.Amount("icons/trophy").Having(out row.ThresholdText)).As(out row.LockedMark),
                Ui.Image(Plates.Tile(Theme.Green)).Sized(MarkWidth - Theme.Gap, 104).As(out row.ReadyMark)
                    .With(new Beckon { FirstBeat = 0.08f, SecondBeat = 0.05f })
                    .Holding(Ui.Text(PriceButton.TakeTerm, 40).Stretched(2 * Theme.Lift, 2 * Theme.Lift, 0, Theme.Lift)),
                Ui.Tile(Theme.Green, 96, "icons/check").With(new Arrival { FromScale = 2 }).As(out row.TakenMark))
            .ByShape((it, wide) => it.Pinned(Alignment.Right, wide ? -MarkWidth : -MarkWidth / 2 - Theme.Lift).Scaled(wide ? 1.35f : 1));
        return Ui.Panel(Theme.Slate).Named("Front").Stretched().As(out row.Plate).Holding(picture, words, marks);

        // Picture and words both measure by this, so the words begin where the picture's room
        // ends: 210 or 168, plus a gap on either side.
        static float PictureRoom(bool wide) => (wide ? Picture : TallPicture * Picture) + 2 * Theme.Gap;
    }
}
