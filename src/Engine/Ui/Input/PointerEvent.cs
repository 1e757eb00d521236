namespace Engine;

/// <summary>Where the pointer is and how far it came since the last event, in pixels, and what was pressed.</summary>
public readonly record struct PointerEvent(Vector2 Position, Vector2 Step = default, Key Button = Key.MouseLeft)
{
    /// <summary>The one that shows the world under the pointer. Canvases are overlays and need none.</summary>
    public Camera? Camera { get; init; } = Camera.Main;
}
