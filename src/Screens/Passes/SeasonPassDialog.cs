/*
 * Builds the page of the season pass and wires it to its script. Build makes a SeasonPassPopup,
 * and the widgets put themselves into its fields as they are created, so the script is complete
 * when the page is returned. The two rows of steps start empty: the popup fills them later from
 * the templates, which call Free and Golden for each cell. Both kinds of cell go through Step,
 * which gives them the same box and ties the press to the cell's own script.
 */
namespace Screens;

/// <summary>The season pass: two lanes that scroll sideways, with the bar of levels between them.</summary>
static class SeasonPassDialog
{
    /// <summary>
    /// A lane's band and its steps both take LaneHeight, which keeps the rewards lying along their
    /// band.
    /// </summary>
    const float StepWidth = 340, CellSize = 240, LaneHeight = 440, HeadingHeight = 96;

    static readonly Swatch Aurora = new(0xE860A8, 0x5A2A9C);

    public static SceneObject Build()
    {
        var script = new SeasonPassPopup { FreeTemplate = new(Free), GoldenTemplate = new(Golden) };
        var lines = Ui.Column(
            PassWidgets.Standing("icons/star", out script.LevelNumberText, out script.Slider, out script.ProgressText),
            PosterPage.Sentence("pass.season.about"),
            Ui.Button("pass.unlock", Theme.Yellow).Wide(PosterPage.LineWidth).Calls<SeasonPassPopup>(popup => popup.OnButtonActivatePressed()));
        // The two rows share one scroll view and have no gaps, so a free step and the golden one
        // of the same index stay above each other, both 340 wide.
        var steps = Ui.Row(Ui.Column(gap: 0,
            Ui.Row(gap: 0).As(out script.FreePassPanelRoot), Ui.Row(gap: 0).As(out script.GoldenPassPanelRoot)));
        var rewards = Ui.Image(Plates.Well(Theme.Radius)).Holding(
            Lane(PassLane.Free, Alignment.Top),
            Lane(PassLane.Golden, Alignment.Bottom),
            Ui.Scroll(steps).Stretched(Theme.Gap / 2).As(out script.ScrollRect),
            Return("Left", Alignment.BottomLeft, Theme.Gap).Calls<SeasonPassPopup>(popup => popup.ScrollLeft()).As(out script.ButtonLeft),
            Return("Right", Alignment.BottomRight, -Theme.Gap).Calls<SeasonPassPopup>(popup => popup.ScrollRight()).As(out script.ButtonRight));
        // Both return buttons use the back icon, so the right one is turned half round. This has
        // to follow the building of the rewards, which sets ButtonRight.
        script.ButtonRight.Find("Icon")!.Transform.Rotate(new(0, 0, 180));
        var content = PosterPage.Build(Aurora, PosterPage.Emblem("icons/star"), lines, rewards);
        return Ui.Page(PopupType.SeasonPopup, "pass.season", content, script, Theme.Purple).Toned(Aurora).Having(out script.Wallet);
    }

    /// <summary>
    /// Starts inactive, as the popup's OnFrame decides when it shows. The offset x is signed:
    /// positive moves it in from the left corner, negative from the right.
    /// </summary>
    static SceneObject Return(string name, Alignment corner, float x) =>
        Ui.IconButton("icons/back", Theme.Blue).Named(name).Anchored(corner, x, Theme.Gap).Inactive();

    /// <summary>
    /// The offset moves the band inwards from its edge, down at the top and up at the bottom, by
    /// the same half gap that insets the scroll view.
    /// </summary>
    static SceneObject Lane(PassLane lane, Alignment edge) =>
        PassWidgets.Band(lane).Across(edge, LaneHeight, edge.Anchor.Y > 0 ? -Theme.Gap / 2 : Theme.Gap / 2, Theme.Gap / 2)
            .Holding(PassWidgets.Heading(lane).Sized(420, HeadingHeight).Anchored(edge));

    static SceneObject Free()
    {
        var view = new UIFreePassElement();
        return Step(PassLane.Free, view, y: 84, cell => cell.CoinsButtonPressed()).Holding(
            Ui.Bar(Theme.Yellow, value: 0).Wide(StepWidth - 108).Pinned(Alignment.BottomLeft).As(out view.Slider),
            PassWidgets.LevelBadge(out view.NumberOfTrophy, out view.ReachedMark).Pinned(Alignment.Bottom));
    }

    /// <summary>
    /// The offset mirrors that of the free cell, so both move away from the middle, where the bar
    /// of levels runs. In the free lane, a cell 240 high raised by 84 ends 184 above the lane's
    /// lower edge, which leaves room for the badge of 116.
    /// </summary>
    static SceneObject Golden() => Step(PassLane.Golden, new UIGoldenPassElement(), y: -84, cell => cell.ButtonPressed());

    /// <summary>
    /// T lets the press handler receive the concrete cell, while the constraint supplies the Cell
    /// field that is filled here.
    /// </summary>
    static SceneObject Step<T>(PassLane lane, T view, float y, Action<T> onPress) where T : SeasonPassCell =>
        Ui.Box("Step").Sized(StepWidth, LaneHeight)
            .Holding(PassWidgets.Cell(lane, CellSize).Pinned(Alignment.Centre, y: y).As(out view.Cell).Calls(onPress)).With(view);
}
