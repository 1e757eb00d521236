namespace Content;

/// <summary>
/// Draws a popup in a wide window as large as the screens beneath it, or as large as its frame still fits.
/// Its anchors draw in by as much, so that its dimmer goes on filling the window exactly.
/// </summary>
public sealed class PopupZoom : Script
{
    /// <summary>Kept free around the frame, for the ribbon and the cross that hang over its edges.</summary>
    static readonly Vector2 Clearance = new(120, 200);

    /// <summary>None for a popup that fills the window.</summary>
    public UiRect? Frame;

    protected override void OnActivated() => OnLateFrame(0);

    protected override void OnLateFrame(float dt)
    {
        if (UiRect.Canvas?.Size is not { } window) return;
        var wanted = Frame is null ? Theme.WideCanvas : Vector2.Max(Theme.WideCanvas, Frame.Size + Clearance);
        float zoom = WindowShape.IsWide ? MathF.Min(window.X / wanted.X, window.Y / wanted.Y) : 1;
        if (zoom == Transform.LocalScale.X) return;

        Transform.LocalScale = new(zoom);
        UiRect.SetAnchors(new(0.5f - 0.5f / zoom), new(0.5f + 0.5f / zoom));
    }
}
