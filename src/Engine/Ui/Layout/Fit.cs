namespace Engine;

/// <summary>Makes its rectangle as large as the row, column, grid or text on the same object needs. It grows from its pivot.</summary>
public sealed class Fit : LayoutPart
{
    [field: Authored]
    public bool Horizontal { get; set => Set(ref field, value); }

    [field: Authored]
    public bool Vertical { get; set => Set(ref field, value); }
}
