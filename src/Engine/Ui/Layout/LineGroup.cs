namespace Engine;

/// <summary>Children from left to right.</summary>
public sealed class Row() : LineGroup(along: 0);

/// <summary>Children from top to bottom.</summary>
public sealed class Column() : LineGroup(along: 1);

/// <summary>
/// Children in a line. Each keeps a width or height that it was given; where that is 0 it gets what its text or its own children need.
/// A <see cref="LayoutItem"/> asks for more.
/// </summary>
public abstract class LineGroup : LayoutGroup
{
    readonly int along, across;
    Vector2[] sizes = [];

    private protected LineGroup(int along) => (this.along, across) = (along, 1 - along);

    [field: Authored]
    public float Spacing { get; set => Set(ref field, value); }

    /// <summary>Every child is as high as the row, or as wide as the column.</summary>
    [field: Authored]
    public bool Stretch { get; set => Set(ref field, value); }

    private protected override float ContentWidth(List<UiRect> children)
    {
        Measure(children, 0, room: null);
        return Extent(children.Count, 0);
    }

    private protected override float ContentHeight(List<UiRect> children, float width)
    {
        Measure(children, 0, width);
        Measure(children, 1, room: null);
        return Extent(children.Count, 1);
    }

    private protected override void Arrange(List<UiRect> children, Vector2 room)
    {
        Measure(children, 0, room.X);
        Measure(children, 1, room.Y);

        var lean = Alignment.FromTopLeft;
        float next = (room[along] - Extent(children.Count, along)) * lean[along];
        for (int i = 0; i < children.Count; i++)
        {
            Place(children[i], ((room - sizes[i]) * lean).WithElement(along, next), sizes[i]);
            next += sizes[i][along] + Spacing;
        }
    }

    // Widths come first: the height of wrapped text follows from its width.
    void Measure(List<UiRect> children, int axis, float? room)
    {
        if (sizes.Length < children.Count) sizes = new Vector2[children.Count * 2];
        for (int i = 0; i < children.Count; i++)
        {
            float wanted = axis == 0 ? children[i].WantedWidth : children[i].WantedHeightAt(sizes[i].X);
            sizes[i][axis] = axis == across && room is { } breadth ? Breadth(children[i], wanted, breadth) : wanted;
        }
        if (axis == along && room is { } length) Share(children, length - Extent(children.Count, along));
    }

    float Breadth(UiRect child, float wanted, float room)
    {
        bool mustWrap = across == 0 && room > 0 && wanted > room && child.FollowsContent(across);
        return Stretch || child.Item is { Stretch: true } || mustWrap ? MathF.Max(room, child.MinSize[across]) : wanted;
    }

    void Share(List<UiRect> children, float spare)
    {
        float total = 0;
        for (int i = 0; i < children.Count; i++) total += Weight(i);
        if (total <= 0) return;

        float change = MathF.Max(spare, -total);
        for (int i = 0; i < children.Count; i++) sizes[i][along] += change * Weight(i) / total;

        float Weight(int i) => children[i].Item is not { Flexible: > 0 } item ? 0
            : spare >= 0 ? item.Flexible : sizes[i][along] - item.MinSize[along];
    }

    float Extent(int count, int axis)
    {
        float extent = 0;
        for (int i = 0; i < count; i++) extent = axis == along ? extent + sizes[i][axis] : MathF.Max(extent, sizes[i][axis]);
        return axis == along && count > 1 ? extent + Spacing * (count - 1) : extent;
    }
}
