namespace Content;

/// <summary>
/// The words that screens and popups are written in. Each returns a fresh object, to be placed (<see cref="Placing"/>), dressed
/// (<see cref="Dressing"/>) and given children with <c>Holding</c>. This part holds what holds others.
/// </summary>
public static partial class Ui
{
    /// <summary>The top of a screen. A battle, where the arrow keys steer, is not <paramref name="navigable"/> with them.</summary>
    public static SceneObject Canvas(string name, int order = 0, bool navigable = true)
    {
        var canvas = Box(name).With(new Canvas { Order = order }).With(new WindowShape());
        return navigable ? canvas.With(new FocusScope()) : canvas;
    }

    /// <summary>An empty rectangle.</summary>
    public static SceneObject Box(string name = "Box") => Objects.New<UiRect>(name);

    /// <summary>Asleep. Awake it swallows all touches of what it lies over, and shows nothing.</summary>
    public static SceneObject TouchCover() => Box("Cover").Stretched().Backed(Sprite.White).Tinted(Colour.White.WithAlpha(0)).Inactive();

    /// <summary>A raised plate that swallows touches.</summary>
    public static SceneObject Panel(Swatch swatch, float radius = Theme.Radius) => Box("Panel").Backed(Plates.Panel(swatch, radius));

    public static SceneObject Row(params IEnumerable<SceneObject> children) => Row(Theme.Gap, children);

    public static SceneObject Row(float gap, params IEnumerable<SceneObject> children) =>
        Fitted("Row").With(new Row { Spacing = gap, Alignment = Alignment.Centre }).Lining(children);

    public static SceneObject Column(params IEnumerable<SceneObject> children) => Column(Theme.Gap, children);

    public static SceneObject Column(float gap, params IEnumerable<SceneObject> children) =>
        Fitted("Column").With(new Column { Spacing = gap, Alignment = Alignment.Centre }).Lining(children);

    /// <summary>One above the other in a tall window, side by side in a wide one.</summary>
    public static SceneObject Halves(SceneObject first, SceneObject second) =>
        Column(Row(Theme.Margin, first.Flexible()).Filling(), second.Named("SecondHalf").Wide(Theme.PhoneWidth * 0.75f))
            .ByShape((halves, wide) => halves.Find("SecondHalf")!.SetParent(wide ? halves.Children[0] : halves, keepWorld: false));

    /// <summary>Rows of cells; a last row that isn't full stands in the middle.</summary>
    public static SceneObject Grid(int columns, Vector2 cell, float gap, params IEnumerable<SceneObject> children) =>
        Fitted("Grid").With(new Grid
        {
            Columns = columns, CellSize = cell, Spacing = new(gap), Alignment = Alignment.Top, CentresLastRow = true,
        })
            .With(new EvenLetters()).Holding(children);

    /// <summary>Takes up the room that is left in its row or column.</summary>
    public static SceneObject Spacer() => Box("Spacer").Flexible();

    /// <summary>A column that scrolls and fills row by row; every row is as wide as the list.</summary>
    public static SceneObject List(float gap, params IEnumerable<SceneObject> rows)
    {
        var column = Column(gap, rows).Aligned(Alignment.Top).Padded(gap / 2);
        column.Require<Column>().Stretch = true;
        return Scroll(column).Named("List");
    }

    /// <summary>A window onto a row, which scrolls sideways, or onto a column or grid, which scrolls up and down.</summary>
    public static SceneObject Scroll(SceneObject content)
    {
        bool sideways = content.Get<Row>() is not null;
        var rect = (sideways ? content.High(0) : content.Wide(0)).Named("Content").With(new StaggeredEntry()).UiRect;
        rect.SetAnchors(sideways ? Vector2.Zero : Vector2.UnitY, sideways ? Vector2.UnitY : Vector2.One);
        rect.Pivot = (sideways ? Alignment.Left : Alignment.Top).Anchor;
        return Box("Scroll").With(new Mask()).With(new ScrollView { Content = rect, Horizontal = sideways, Vertical = !sideways })
            .Holding(content);
    }

    /// <summary>Holds them, and gives neighbouring buttons letters of one size.</summary>
    static SceneObject Lining(this SceneObject line, IEnumerable<SceneObject> children)
    {
        line.Holding(children);
        return line.Children.Count(child => child.Get<Button>() is not null) > 1 ? line.With(new EvenLetters(buttonsOnly: true)) : line;
    }

    static SceneObject Fitted(string name) => Box(name).With(new Fit { Horizontal = true, Vertical = true });
}
