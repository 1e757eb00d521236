namespace Content;

/// <summary>
/// Draws a popup in a wide window larger than the screens beneath it, or as large as its frame still fits. In a tall window only a
/// frame that would reach out of it changes, and shrinks. While it is open it only ever shrinks, so that it does not jump when its
/// content changes.
/// Its anchors draw in by as much, so that its dimmer goes on filling the window exactly.
/// </summary>
public sealed class PopupZoom : Script
{
    /// <summary>Kept free around the frame, for the ribbon and the cross that hang over its edges.</summary>
    static readonly Vector2 Clearance = new(120, 200);

    /// <summary>How much larger a framed popup may be than the screens. Most of them leave a wide window half empty.</summary>
    const float Closeness = 1.25f;

    /// <summary>None for a popup that fills the window.</summary>
    public UiRect? Frame;

    /// <summary>Frames in which its layout comes to rest.</summary>
    const int SettlingFrames = 3;

    Vector2 fittedWindow;
    int settling;

    protected override void OnActivated()
    {
        fittedWindow = default;
        OnLateFrame(0);
    }

    protected override void OnLateFrame(float dt)
    {
        if (UiRect.Canvas?.Size is not { } window) return;
        var wanted = Frame is null ? Theme.WideCanvas : Vector2.Max(Theme.WideCanvas / Closeness, Frame.Size + Clearance);
        float zoom = WindowShape.IsWide ? MathF.Min(window.X / wanted.X, window.Y / wanted.Y)
            : Frame is null ? 1 : MathF.Min(1, window.Y / (Frame.Size.Y + Clearance.Y));

        if (window != fittedWindow) (fittedWindow, settling) = (window, SettlingFrames);
        else if (settling > 0) settling--;
        bool wouldJump = settling == 0 && zoom > Transform.LocalScale.X;
        if (wouldJump || zoom == Transform.LocalScale.X) return;

        Transform.LocalScale = new(zoom);
        UiRect.SetAnchors(new(0.5f - 0.5f / zoom), new(0.5f + 0.5f / zoom));
    }
}
