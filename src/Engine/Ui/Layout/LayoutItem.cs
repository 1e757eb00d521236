namespace Engine;

/// <summary>What one child asks of its row, column or grid, or of its own <see cref="Fit"/>.</summary>
public sealed class LayoutItem : LayoutPart
{
    /// <summary>Takes no place and stays where its anchors put it: a background, a badge.</summary>
    [field: Authored]
    public bool Ignored { get; set => Set(ref field, value); }

    /// <summary>Holds over its own width and its content's. With 0, flexible children come out in the ratio of their shares.</summary>
    [field: Authored]
    public float? PreferredWidth { get; set => Set(ref field, value); }

    [field: Authored]
    public float? PreferredHeight { get; set => Set(ref field, value); }

    [field: Authored]
    public Vector2 MinSize { get; set => Set(ref field, value); }

    /// <summary>Its share of the room left over along a row or column. Only children with a share give way when room is short.</summary>
    [field: Authored]
    public float Flexible { get; set => Set(ref field, value); }

    /// <summary>As high as its row, or as wide as its column.</summary>
    [field: Authored]
    public bool Stretch { get; set => Set(ref field, value); }
}
