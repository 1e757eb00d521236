namespace Game;

/// <summary>Makes children, and brings UI rectangles into view.</summary>
public static class TransformExtensions
{
    public static T CreateSceneObject<T>(this Transform parent, string name) where T : Component, new() =>
        Objects.New(name, parent.Object).GetOrAdd<T>();

    public static T Create2dSceneObject<T>(this Transform parent, string name) where T : Component, new() =>
        Objects.New<UiRect>(name, parent.Object).GetOrAdd<T>();

    /// <summary>By the least distance. One that is too large for the screen is pushed from both sides.</summary>
    public static void MoveToFitOnScreen(this UiRect rect)
    {
        if (rect.ParentRect is not { } parent) return;

        var low = rect.LocalPosition.XY + rect.Area.Min * rect.LocalScale.XY;
        var high = rect.LocalPosition.XY + rect.Area.Max * rect.LocalScale.XY;
        rect.AnchoredPosition += Vector2.Max(parent.FromScreen(Vector2.Zero) - low, Vector2.Zero)
            - Vector2.Max(high - parent.FromScreen(Screen.Size), Vector2.Zero);
    }

    /// <summary>Moves the content so that the target comes to the content's anchor.</summary>
    public static void SnapTo(this ScrollView view, Transform target)
    {
        if (view.Content is not { } content) return;

        Layout.AllNow();
        content.AnchoredPosition = (view.Transform.PointToLocal(content.Position) - view.Transform.PointToLocal(target.Position)).XY;
    }
}
