namespace Engine;

/// <summary>Places its children. Inactive, ignored and dying ones take no place; switched off it leaves all as they are.</summary>
public abstract class LayoutGroup : LayoutPart, IPreferredSize
{
    readonly List<UiRect> members = [];

    [field: Authored]
    public Padding Padding { get; set => Set(ref field, value); }

    [field: Authored]
    public Alignment Alignment { get; set => Set(ref field, value); }

    public float PreferredWidth => ContentWidth(Members()) + Padding.Total.X;

    public float PreferredHeightAt(float width) => ContentHeight(Members(), width - Padding.Total.X) + Padding.Total.Y;

    internal void Arrange() => Arrange(Members(), UiRect.Size - Padding.Total);

    private protected abstract float ContentWidth(List<UiRect> children);
    private protected abstract float ContentHeight(List<UiRect> children, float width);
    private protected abstract void Arrange(List<UiRect> children, Vector2 room);

    /// <summary>The corner counts rightwards and downwards from the top left inside the padding.</summary>
    private protected void Place(UiRect child, Vector2 corner, Vector2 size) =>
        child.Place(corner + new Vector2(Padding.Left, Padding.Top), size);

    List<UiRect> Members()
    {
        members.Clear();
        foreach (var child in Object.ChildList)
            if (child.Transform is UiRect { TakesPlace: true } rect) members.Add(rect);
        return members;
    }
}
