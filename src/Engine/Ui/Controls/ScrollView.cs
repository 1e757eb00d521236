namespace Engine;

/// <summary>A window onto larger content. Its ends hold only while the player moves it, so code may put the content anywhere.</summary>
public sealed partial class ScrollView : Control
{
    /// <summary>Content that overhangs by less than this fits.</summary>
    const float Slack = 0.5f;

    /// <summary>Offsets grow as the content goes left and up.</summary>
    static readonly Vector2 Onward = new(-1, 1);

    /// <summary>Its own rectangle when unset. Clipping is the business of a mask.</summary>
    public UiRect? Viewport;

    public UiRect? Content;
    public bool Horizontal;
    public bool Vertical = true;

    Vector2 reported = Vector2.UnitY;

    /// <summary>The horizontal and the vertical position, whoever moved the content.</summary>
    public Signal<Vector2> Changed { get; } = new();

    /// <summary>0 is the left end, also when everything fits.</summary>
    public float HorizontalPosition { get => Progress(0, Offset.X); set => JumpTo(0, value); }

    /// <summary>1 is the top, also when everything fits; 0 the bottom.</summary>
    public float VerticalPosition { get => 1 - Progress(1, Offset.Y); set => JumpTo(1, 1 - value); }

    public UiRect Window => Viewport ?? UiRect;

    /// <summary>It was pushed; it doesn't only spring back, as after its content has shrunk.</summary>
    internal bool IsMoving => isDragged || (isCoasting && (velocity != default || toGlide != default));

    /// <summary>How far the content has gone from its top left start.</summary>
    Vector2 Offset => new(Window.Area.Min.X - ContentArea.Min.X, ContentArea.Max.Y - Window.Area.Max.Y);

    Vector2 Overhang => ContentArea.Size - Window.Size;
    Vector2 Travel => Vector2.Max(Overhang, Vector2.Zero);
    Rect ContentArea => Content.IsLive() ? AreaOf(Content) : Window.Area;

    /// <summary>Lets every scroll view above the rectangle glide until it shows.</summary>
    public static void Reveal(UiRect target)
    {
        for (var control = Nearest(target.Object.Parent); control is not null; control = control.Outer)
            if (control is ScrollView { Content: { } content } view && target.Object.IsWithin(content.Object)) view.GlideTo(target);
    }

    /// <summary>
    /// The horizontal and the vertical position that bring the rectangle to the middle of the window, as far as the ends allow.
    /// </summary>
    public Vector2 PositionOf(UiRect target)
    {
        var offset = Offset - (AreaOf(target).Centre - Window.Area.Centre) * Onward;
        return new(Progress(0, offset.X), 1 - Progress(1, offset.Y));
    }

    float Progress(int axis, float offset) => Travel[axis] > Slack ? Maths.Clamp01(offset / Travel[axis]) : 0;

    // Content that fits stays put, unless it has shrunk while it was scrolled away.
    bool Moves(int axis) =>
        (axis == 0 ? Horizontal : Vertical) && (Overhang[axis] > Slack || Offset[axis] > Slack || Offset[axis] < Overhang[axis] - Slack);

    // Summed up the tree, not taken through the canvas: a popup that is still scaled to nothing must measure as it will when open.
    Rect AreaOf(UiRect rect)
    {
        var area = rect.Area;
        for (var node = rect; node is not null && node != Window; node = node.ParentRect)
            area = new(area.Min * node.LocalScale.XY + node.LocalPosition.XY, area.Size * node.LocalScale.XY);
        return area;
    }

    void JumpTo(int axis, float progress)
    {
        if (Content.IsLive() && !Content.Object.ActiveInScene) Layout.Now(Content);
        Layout.AllNow();
        Stop();
        if (Moves(axis) || Travel[axis] > Slack) MoveTo(axis, Maths.Clamp01(float.IsNaN(progress) ? 0 : progress) * Travel[axis]);
        Report();
    }

    void MoveTo(int axis, float offset)
    {
        if (!Content.IsLive()) return;
        Content.AnchoredPosition += Vector2.Zero.WithElement(axis, offset - Offset[axis]) * Onward;
        leftAt = Content.AnchoredPosition;
    }

    void Report()
    {
        Vector2 position = new(HorizontalPosition, VerticalPosition);
        if (position == reported) return;
        reported = position;
        Changed.Raise(position);
    }
}
