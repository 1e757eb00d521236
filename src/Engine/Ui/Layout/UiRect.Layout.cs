namespace Engine;

// What a rectangle asks of layout, and how layout writes to it.
public sealed partial class UiRect
{
    // The size that code or a builder set, kept apart from what layout makes of it, so that a stretched child can shrink again.
    [Authored] Vector2 ownSize;

    float? contentWidth;
    (float Width, float Height)? contentHeight;

    internal bool IsQueued { get; set; }

    internal LayoutItem? Item => Get<LayoutItem>() is { Enabled: true, Ending: false } item ? item : null;
    internal LayoutGroup? Group => Get<LayoutGroup>() is { Enabled: true, Ending: false } group ? group : null;
    internal Vector2 MinSize => Item?.MinSize ?? default;
    internal bool TakesPlace => Object is { Active: true, Doomed: false, Ending: false } && Item is not { Ignored: true };
    internal bool IsPlacedByGroup => ParentRect?.Group is not null && TakesPlace;
    internal bool HasLayout => Group is not null || Fitter is not null || Get<Canvas>() is not null;

    internal float WantedWidth =>
        MathF.Max(MinSize.X, Item?.PreferredWidth ?? (FollowsContent(0) ? contentWidth ??= Content?.PreferredWidth ?? 0 : ownSize.X));

    Fit? Fitter => Get<Fit>() is { Enabled: true, Ending: false } fit ? fit : null;
    IPreferredSize? Content => Get<LayoutGroup>() ?? Get<IPreferredSize>();

    internal float WantedHeightAt(float width) =>
        MathF.Max(MinSize.Y, Item?.PreferredHeight ?? (FollowsContent(1) ? ContentHeightAt(width) : ownSize.Y));

    internal bool FollowsContent(int axis) => ownSize[axis] <= 0 || (axis == 0 ? Fitter?.Horizontal : Fitter?.Vertical) == true;

    internal void ForgetMeasures() => (contentWidth, contentHeight) = (null, null);

    /// <summary>Gives it the size that it decides itself, then places its children.</summary>
    internal void Arrange()
    {
        if (Get<Canvas>() is { IsTop: true } canvas) Resize(canvas.Size);
        else if (Fitter is { } fit && Content is { Enabled: true } && !IsPlacedByGroup)
        {
            float width = fit.Horizontal ? WantedWidth : size.X;
            Resize(new(width, fit.Vertical ? WantedHeightAt(width) : size.Y), fit.Horizontal, fit.Vertical);
        }
        Group?.Arrange();
    }

    /// <summary>Ties it to the parent's top left, from where the corner counts rightwards and downwards.</summary>
    internal void Place(Vector2 corner, Vector2 to)
    {
        SetAnchors(Vector2.UnitY, Vector2.UnitY);
        Resize(to);
        AnchoredPosition = new Vector2(corner.X, -corner.Y - to.Y) + to * pivot;
    }

    internal override void OnChildrenChanged()
    {
        if (Group is not null) Layout.ContentChanged(this);
    }

    internal override void OnTreeWaking() => Layout.Now(this);

    float ContentHeightAt(float width)
    {
        if (contentHeight?.Width != width) contentHeight = (width, Content?.PreferredHeightAt(width) ?? 0);
        return contentHeight.Value.Height;
    }

    void Resize(Vector2 to, bool width = true, bool height = true)
    {
        var delta = to - AnchorSpan;
        Reshape(ref sizeDelta, new(width ? delta.X : sizeDelta.X, height ? delta.Y : sizeDelta.Y));
    }

    void Insist(int axis, float value)
    {
        ownSize = ownSize.WithElement(axis, value);
        if (IsPlacedByGroup) Layout.Invalidate(this);
    }
}
