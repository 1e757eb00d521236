/*
 * Builds the robot collection as a popup: a head row, a grid of robot cells and a line with the
 * browsed robot's name. Build makes the script first, then the layout calls put each control they
 * create into the script's fields through out arguments. Cell serves as the grid's factory and
 * wires a new element in the same way. Only layout and wiring happen here; the click handlers that
 * the buttons call belong to the script.
 */
namespace Screens;

/// <summary>The collection of robots. Its two buttons move into the cell that is browsed.</summary>
static class RobotSelectDialog
{
    /// <summary>A wide window shows them all in one row.</summary>
    const int WideColumns = 7;

    const float ButtonHeight = 80, Indent = 14;

    static readonly Vector2 CellSize = new(272, 470);

    public static SceneObject Build()
    {
        var script = new RobotSelectPopup { Robots = new() };
        var content = Ui.Column(
            Ui.Row(
                Ui.IconButton("icons/garage", Theme.Slate, captionTerm: "tab.lobby").Named("Exit").Sounding(default)
                    .Calls<RobotSelectPopup>(popup => popup.OnExitButtonClicked()),
                Ui.Label(size: Theme.LabelText).Tinted(Theme.Sky).Filling().Flexible().As(out script.UnlockRobotsText),
                Ui.Icon(size: 112).As(out script.EquippedImage)).Filling(),
            Ui.Cells(script.Robots, columns: 3, CellSize, Cell).InColumns(tall: 3, WideColumns),
            Ui.Label(size: Theme.LabelText).As(out script.RobotNameText).Holding(Buttons(script)));
        // Made after content, because script.DetailsButton is only set when Buttons runs inside
        // that expression. Find looks for the name given to the exit button above, so the two
        // strings must stay equal.
        var guide = new RobotSelectScreenTutorialController
        {
            ExitButton = content.Find("Exit")!.Require<Button>(), DetailsButton = script.DetailsButton, AppearTutorialAction = "robot_select",
        };
        // Seven cells of 272 take 1904, and a gap for each cell and a margin on either side come
        // on top. GuidedBy fills guide.TouchBlocker before With attaches the guide.
        return Ui.Popup(PopupType.RobotSelectPopup, "robot.collection", content, script)
            .Widening(WideColumns * (CellSize.X + Theme.Gap) + 2 * Theme.Margin)
            .GuidedBy(Ui.Spotlight().As(out guide.TouchBlocker)).With(guide);
    }

    /// <summary>
    /// One pair serves the whole grid. It is built inside the name label and stretched, so it takes
    /// the size of whatever holds it.
    /// </summary>
    static SceneObject Buttons(RobotSelectPopup script) => Ui.Box("Buttons").Stretched().As(out script.ButtonsRoot).Holding(
        CellButton(Theme.Yellow, row: 1, Ui.Label(size: Theme.BodyText).As(out script.EquipButtonText))
            .Named("Equip").As(out script.EquipButton).Calls<RobotSelectPopup>(popup => popup.OnEquipButtonClicked()),
        CellButton(Theme.Blue, row: 0, Ui.Text("robot.details", Theme.BodyText))
            .Named("robot.details").As(out script.DetailsButton)
            .Holding(Ui.Indicator().Pinned(Alignment.TopRight).Scaled(0.75f).As(out script.DetailsIndicator))
            .Calls<RobotSelectPopup>(popup => popup.OnDetailsButtonClicked()));

    /// <param name="row">From the foot of the cell.</param>
    static SceneObject CellButton(Swatch swatch, int row, SceneObject caption) =>
        Ui.Button(swatch, Theme.SmallRadius, caption.Stretched(Theme.Gap, Theme.Gap, 0, Theme.Lift))
            .Across(Alignment.Bottom, ButtonHeight, y: Theme.Gap - 2 + row * (ButtonHeight + 2), margin: Indent);

    /// <summary>
    /// Each call makes its own element and card, so no two cells share controls. The offsets count
    /// from the top edge as negative y and from the foot as positive y.
    /// </summary>
    static SceneObject Cell()
    {
        // The plate begins 14 down and is 158 high, so it ends at 172, just past the name's start
        // at 170. The way text starts at 224, where the name ends at 226.
        const float Picture = 150, Mark = 56;
        var cell = new RobotGridFillableGroupElement();
        var face = Ui.Image().Stretched().As(out Image plate);
        cell.Background = face.Add(new TwoStateSpriteImage
        {
            Image = plate,
            ActiveSprite = Plates.Face(Theme.Green, Theme.Radius, glossy: false),
            InactiveSprite = Plates.Face(Theme.Night, Theme.Radius, glossy: false),
        });
        var locked = Ui.Image(Plates.Face(Theme.Deep, Theme.Radius, glossy: false)).Stretched().As(out cell.LockMark)
            .Holding(Ui.Icon("icons/lock", Mark).Pinned(Alignment.Bottom, y: Theme.Gap + ButtonHeight / 2));
        return Ui.Card(Theme.Night, face, locked,
                Ui.Image().Across(Alignment.Top, Picture + 8, y: -Indent, margin: Indent).As(out cell.RarityPlate)
                    .Holding(Ui.Icon(size: Picture - 12).Pinned(Alignment.Centre, y: 4).As(out cell.Icon)),
                Ui.Label().Across(Alignment.Top, 56, y: -Picture - Indent - 6, margin: Indent).As(out cell.NameText),
                Ui.Paragraph(size: Theme.SmallText).Wide(CellSize.X - 2 * Indent).Anchored(Alignment.Top, y: -Picture - 2 * Indent - 46)
                    .As(out cell.WayText),
                Ui.Label(size: Theme.SmallText).Tinted(Theme.Sky).Across(Alignment.Bottom, 40, y: 190, margin: 2 * Indent)
                    .As(out cell.LevelText),
                Ui.Image(Plates.Outline(Theme.Radius)).Tinted(Theme.Gold.WithAlpha(0)).Stretched(2).As(out cell.FocusImage),
                Ui.Indicator().As(out cell.NewIndicator))
            .As(out cell.BackgroundButton).With(cell);
    }
}
