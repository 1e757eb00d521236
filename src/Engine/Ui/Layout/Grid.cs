namespace Engine;

public enum GridCorner { TopLeft, TopRight, BottomLeft, BottomRight }

public enum Axis { Horizontal, Vertical }

/// <summary>Children in cells of one size.</summary>
public sealed class Grid : LayoutGroup
{
    /// <summary>A cell that misses the edge only by rounding still fits.</summary>
    const float Slack = 0.01f;

    [field: Authored]
    public Vector2 CellSize { get; set => Set(ref field, value); } = new(100);

    [field: Authored]
    public Vector2 Spacing { get; set => Set(ref field, value); }

    /// <summary>Where the first child goes.</summary>
    [field: Authored]
    public GridCorner StartCorner { get; set => Set(ref field, value); }

    /// <summary>Horizontal fills row after row, vertical column after column.</summary>
    [field: Authored]
    public Axis Axis { get; set => Set(ref field, value); }

    /// <summary>0 for as many as fit.</summary>
    [field: Authored]
    public int Columns { get; set => Set(ref field, value); }

    /// <summary>A last row that isn't full stands in the middle. For grids that fill row after row from the left.</summary>
    [field: Authored]
    public bool CentresLastRow { get; set => Set(ref field, value); }

    Vector2 Pitch => CellSize + Spacing;

    private protected override float ContentWidth(List<UiRect> children) =>
        Extent(Columns > 0 ? Columns : Maths.CeilToInt(MathF.Sqrt(children.Count)), 0).X;

    private protected override float ContentHeight(List<UiRect> children, float width) => Extent(0, Shape(children.Count, width).Rows).Y;

    private protected override void Arrange(List<UiRect> children, Vector2 room)
    {
        var (columns, rows) = Shape(children.Count, room.X);
        var origin = (room - Extent(columns, rows)) * Alignment.FromTopLeft;
        for (int i = 0; i < children.Count; i++)
        {
            var (column, row) = Axis == Axis.Horizontal ? (i % columns, i / columns) : (i / rows, i % rows);
            float indent = CentresLastRow && row == rows - 1 ? (columns * rows - children.Count) / 2f : 0;
            if (StartCorner is GridCorner.TopRight or GridCorner.BottomRight) column = columns - 1 - column;
            if (StartCorner is GridCorner.BottomLeft or GridCorner.BottomRight) row = rows - 1 - row;
            Place(children[i], origin + new Vector2(column + indent, row) * Pitch, CellSize);
        }
    }

    (int Columns, int Rows) Shape(int count, float width)
    {
        if (count == 0) return default;
        int columns = Maths.Clamp(Columns > 0 ? Columns : Maths.FloorToInt((width + Spacing.X + Slack) / Pitch.X), 1, count);
        int rows = (count + columns - 1) / columns;
        return (Axis == Axis.Horizontal ? columns : (count + rows - 1) / rows, rows);
    }

    Vector2 Extent(int columns, int rows) => Vector2.Max(new Vector2(columns, rows) * Pitch - Spacing, Vector2.Zero);
}
