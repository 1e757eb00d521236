namespace Engine;

/// <summary>
/// The transform of a UI object: a rectangle tied to its parent's by two anchors. y points up, the world's origin is the middle of the
/// canvas, and a unit is a canvas unit. Positions, sizes and offsets are all views of one state.
/// </summary>
public sealed partial class UiRect : Transform
{
    static readonly Vector2 Middle = new(0.5f);

    [Authored] Vector2 anchorMin = Middle, anchorMax = Middle, pivot = Middle, anchoredPosition, sizeDelta, size;

    /// <summary>Where the lower left corner is tied to the parent, 0 to 1.</summary>
    public Vector2 AnchorMin { get => anchorMin; set => Reshape(ref anchorMin, value); }

    /// <summary>Where the upper right corner is tied to the parent, 0 to 1.</summary>
    public Vector2 AnchorMax { get => anchorMax; set => Reshape(ref anchorMax, value); }

    /// <summary>The point it is placed by, turns about and grows from, 0 to 1.</summary>
    public Vector2 Pivot { get => pivot; set => Reshape(ref pivot, value); }

    /// <summary>The pivot against the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set
        {
            if (value == anchoredPosition || Object.RefusesWrites()) return;
            anchoredPosition = value;
            MarkStale();
        }
    }

    /// <summary>How much larger it is than the span between its anchors.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set
        {
            for (int axis = 0; axis < 2; axis++)
                if (value[axis] != sizeDelta[axis]) SetSizeDelta(axis, value[axis]);
        }
    }

    /// <summary>The lower left corner against its anchor; setting it leaves the opposite corner where it is.</summary>
    public Vector2 OffsetMin { get => anchoredPosition - sizeDelta * pivot; set => SetOffsets(value, OffsetMax); }

    /// <summary>The upper right corner against its anchor; setting it leaves the opposite corner where it is.</summary>
    public Vector2 OffsetMax { get => OffsetMin + sizeDelta; set => SetOffsets(OffsetMin, value); }

    public Vector2 Size => size;
    public float Width { get => size.X; set => SetSizeDelta(0, value - AnchorSpan.X); }
    public float Height { get => size.Y; set => SetSizeDelta(1, value - AnchorSpan.Y); }

    /// <summary>The rectangle in its own space, whose origin is the pivot.</summary>
    public Rect Area => new(-size * pivot, size);

    /// <summary>The pivot against the parent's pivot; z is always 0.</summary>
    public override Vector3 LocalPosition
    {
        get => new(AnchorPoint + anchoredPosition, 0);
        set => AnchoredPosition = value.XY - AnchorPoint;
    }

    /// <summary>None for the top of a UI tree.</summary>
    public UiRect? ParentRect => Object.Parent?.Transform as UiRect;

    Rect ParentArea => ParentRect?.Area ?? default;
    Vector2 AnchorSpan => ParentArea.Size * (anchorMax - anchorMin);
    Vector2 AnchorPoint => ParentArea.Min + ParentArea.Size * Vector2.Lerp(anchorMin, anchorMax, pivot);

    /// <summary>Keeps the anchors and the pivot's place.</summary>
    public void SetSize(float width, float height) => (Width, Height) = (width, height);

    /// <inheritdoc cref="SetSize(float, float)"/>
    public void SetSize(Vector2 to) => SetSize(to.X, to.Y);

    public void SetAnchors(Vector2 min, Vector2 max) => (AnchorMin, AnchorMax) = (min, max);

    public void SetOffsets(Vector2 min, Vector2 max)
    {
        SizeDelta = max - min;
        AnchoredPosition = min + sizeDelta * pivot;
    }

    internal override void OnParentChanged() => FollowShape();

    void Reshape(ref Vector2 member, Vector2 value)
    {
        if (member == value || Object.RefusesWrites()) return;
        member = value;
        FollowShape();
    }

    void SetSizeDelta(int axis, float value)
    {
        if (Object.RefusesWrites()) return;
        Reshape(ref sizeDelta, sizeDelta.WithElement(axis, value));
        Insist(axis, value);
    }

    void FollowShape()
    {
        MarkStale();
        var fresh = AnchorSpan + sizeDelta;
        if (fresh == size) return;

        size = fresh;
        Layout.Queue(this);
        foreach (var child in Object.ChildList)
            if (child.Transform is UiRect rect && rect.anchorMin != rect.anchorMax) rect.FollowShape();
    }
}
