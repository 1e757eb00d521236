namespace Engine;

/// <summary>Lays out what has changed: when a tree wakes, twice late in each frame, and on demand.</summary>
public static class Layout
{
    static readonly Queue<UiRect> pending = [];
    static Vector2 screenSize;

    /// <summary>Counts the rectangles laid out, to show what a change costs.</summary>
    public static int Arranged { get; private set; }

    /// <summary>Lays out the subtree, active or not, and the groups it sits in.</summary>
    public static void Now(UiRect rect)
    {
        if (rect.IsDestroyed) return;
        ForgetTree(rect.Object);
        if (rect.IsPlacedByGroup) Invalidate(rect);
        Settle(rect.ParentRect);
        ArrangeTree(rect.Object);
    }

    public static void AllNow()
    {
        if (screenSize != Screen.Size) Canvas.OnScreenResized();
        screenSize = Screen.Size;
        while (pending.TryDequeue(out var rect))
            if (rect.IsQueued) Settle(rect);
    }

    /// <summary>For an <see cref="IPreferredSize"/> whose answer may have changed. Costs nothing where nobody asks for it.</summary>
    public static void SizeChanged(Component content)
    {
        if (content.Object?.Transform is UiRect rect) ContentChanged(rect);
    }

    /// <summary>What the rectangle asks for has changed.</summary>
    internal static void Invalidate(UiRect rect)
    {
        rect.ForgetMeasures();
        Queue(rect);
        if (rect.ParentRect is { Group: not null } parent) ContentChanged(parent);
    }

    /// <summary>Goes up through the groups around it, as far as their size depends on what they hold.</summary>
    internal static void ContentChanged(UiRect rect)
    {
        rect.ForgetMeasures();
        Queue(rect);
        if (rect.IsPlacedByGroup && (rect.FollowsContent(0) || rect.FollowsContent(1))) ContentChanged(rect.ParentRect!);
    }

    internal static void Queue(UiRect rect)
    {
        if (rect.IsQueued || !rect.Object.ActiveInScene || !rect.HasLayout) return;
        rect.IsQueued = true;
        pending.Enqueue(rect);
    }

    internal static void Reset()
    {
        pending.Clear();
        Arranged = 0;
    }

    // From the top down, so that no rectangle is laid out for a size that is about to change.
    static void Settle(UiRect? rect)
    {
        if (rect is null) return;
        Settle(rect.ParentRect);
        if (rect.IsQueued) Arrange(rect);
    }

    static void Arrange(UiRect rect)
    {
        Arranged++;

        // Marked throughout, so that fitting itself does not queue it again.
        rect.IsQueued = true;
        if (!rect.IsDestroyed) Guard.Run(static r => r.Arrange(), rect, context: rect);
        rect.IsQueued = false;
    }

    static void ForgetTree(SceneObject node)
    {
        (node.Transform as UiRect)?.ForgetMeasures();
        foreach (var component in node.ComponentList)
            if (component is LayoutPart part) part.IsCounted = part.Enabled;
        foreach (var child in node.ChildList)
            if (child.Active) ForgetTree(child);
    }

    static void ArrangeTree(SceneObject node)
    {
        if (node.Transform is UiRect { HasLayout: true } rect) Arrange(rect);
        foreach (var child in node.ChildList)
            if (child.Active) ArrangeTree(child);
    }
}
