/*
 * Builds the popup in which robots are browsed and equipped: a header row, the grid of robots, the
 * name of the browsed one and two buttons. One RobotSelectPopup script is created first; the
 * layout writes its labels, pictures and buttons into the script's fields, and the buttons call
 * back into it. The grid gets the script's Robots group and the Cell method as a builder, not
 * finished cells.
 */
using Game;

namespace Content;

/// <summary>The collection of robots. Its buttons keep their place under the grid, whichever cell is browsed.</summary>
static class RobotSelectDialog
{
    /// <summary>A wide window shows them all in one row.</summary>
    const int WideColumns = 7;

    /// <summary>
    /// Also sets the popup's wide width, so a change here moves both.
    /// </summary>
    static readonly Vector2 CellSize = new(264, 312);

    public static SceneObject Build()
    {
        // Robots must exist before the grid is built, since script and grid share that one object.
        var script = new RobotSelectPopup { Robots = new() };
        var content = Ui.Column(
            Ui.Row(
                Ui.IconButton("icons/garage", Theme.Slate, captionTerm: "tab.lobby").Named("Exit").Sounding(default)
                    .Calls<RobotSelectPopup>(popup => popup.OnExitButtonClicked()),
                Ui.Label(size: Theme.LabelText).Tinted(Theme.Sky).Filling().Flexible().As(out script.UnlockRobotsText),
                Ui.Icon(size: 112).As(out script.EquippedImage)).Filling(),
            Ui.Cells(script.Robots, columns: 3, CellSize, Cell)
                .ByShape((cells, wide) => cells.Require<Grid>().Columns = wide ? WideColumns : 3),
            Ui.Label(size: Theme.TitleText).As(out script.RobotNameText),
            Ui.Row(
                Ui.Button("robot.details", Theme.Blue).Holding(Ui.Indicator().As(out script.DetailsIndicator))
                    .Calls<RobotSelectPopup>(popup => popup.OnDetailsButtonClicked()),
                Ui.Button(Theme.Green, Theme.Radius, Ui.Label(size: Theme.ButtonText).Stretched(Theme.Gap).As(out script.EquipButtonText))
                    .Named("Equip").Sized(380, 132).As(out script.EquipButton)
                    .Calls<RobotSelectPopup>(popup => popup.OnEquipButtonClicked())));
        // Seven cells of 264 take 1848, to which seven gaps and two margins are added. Only six
        // gaps lie between seven cells, so one gap is left over.
        return Ui.Popup(PopupType.RobotSelectPopup, "robot.collection", content, script)
            .Widening(WideColumns * (CellSize.X + Theme.Gap) + 2 * Theme.Margin);
    }

    /// <summary>
    /// Each call makes its own element script, so no two cells share references.
    /// </summary>
    static SceneObject Cell()
    {
        const float Picture = 176, Mark = 60;
        var cell = new RobotGridFillableGroupElement();
        // The picture's strip ends 14 + 184 = 198 below the top, which leaves 114 of the 312; the
        // name reaches up to 56 + 48 = 104, just below it. The focus outline starts with zero
        // alpha, so it is present but unseen.
        return Ui.Card(Theme.Night,
                Ui.Image().Across(Alignment.Top, Picture + 8, y: -14, margin: 14).As(out cell.Background)
                    .Holding(Ui.Icon(size: Picture - 12).Pinned(Alignment.Centre, y: 4).As(out cell.Icon)),
                Ui.Label(size: Theme.BodyText).Across(Alignment.Bottom, 48, y: 56, margin: 14).As(out cell.NameText),
                Ui.Label(size: Theme.SmallText).Tinted(Theme.Sky).Across(Alignment.Bottom, 36, y: 18, margin: 14).As(out cell.LevelText),
                Ui.Image(Plates.Outline(Theme.Radius)).Tinted(Theme.Gold.WithAlpha(0)).Stretched(2).As(out cell.FocusImage),
                Ui.Icon("icons/lock", Mark).Anchored(Alignment.TopLeft, 20, -20).As(out cell.LockMark),
                Ui.Tile(Theme.Green, Mark + 12, "icons/check").Anchored(Alignment.TopLeft, -4, 4).As(out cell.EquippedMark),
                Ui.Indicator().As(out cell.NewIndicator))
            .As(out cell.BackgroundButton).With(cell);
    }
}
