namespace Content;

// What opens over a screen.
public static partial class Ui
{
    /// <summary>The names of the two buttons that every popup has: the dimmer around it, and the cross.</summary>
    public const string Blocker = "Blocker", Close = "Close";

    /// <summary>A frame as high as its content, which arrives growing over a dimmer that fills its parent.</summary>
    public static SceneObject Popup(string titleTerm, SceneObject content, Swatch? ribbon = null, bool closable = true, float width = 920)
    {
        const float RibbonHeight = 148, RibbonText = 60, RibbonTails = 96, CloseSize = 92;
        var title = Text(titleTerm, RibbonText).Stretched(RibbonTails, RibbonTails, Theme.Lift, Theme.Margin - Theme.Border);
        var frame = Column(content.Filling()).Named("Frame").Wide(width).Backed(Plates.Panel(Theme.Slate, Theme.Radius + Theme.Lift))
            .Padded(new Padding(Theme.Margin, Theme.Margin, RibbonHeight * 0.8f, Theme.Margin + Theme.Gap / 2))
            .Holding(Image(Plates.Ribbon(ribbon ?? Theme.Blue)).Named("Title").Sized(width - 2.2f * CloseSize, RibbonHeight)
                .Pinned(Alignment.Top).Holding(title));
        if (closable)
            frame.Holding(IconButton("icons/close", Theme.Red, CloseSize).Named(Close).Pinned(Alignment.TopRight, -Theme.Gap, -Theme.Lift));
        return Overlay(frame).Named(titleTerm).With(new PopupZoom { Frame = frame.UiRect });
    }

    /// <summary>A popup without a frame: its content arrives over the dimmer.</summary>
    public static SceneObject Overlay(SceneObject content)
    {
        // Left to fit itself, a long headline would grow out of a narrow window instead of wrapping.
        if (content.Get<Fit>() is { Horizontal: true }) content.Wide(Theme.PhoneWidth - 2 * Theme.Gap);

        var overlay = Box("Overlay").Stretched().With(new FocusScope()).With(new UiGroup()).As(out UiGroup fading);
        var dimmer = Box(Blocker).Stretched().Backed(Sprite.White).Tinted(Theme.Dimmer).With(new Button { Focusable = false })
            .With(new ButtonLook { GreysWhenOff = false });
        return overlay.Holding(dimmer, content.With(new Arrival { Fading = fading }));
    }

    /// <summary>Lets the frame of a popup grow to that width in a wide window.</summary>
    public static SceneObject Widening(this SceneObject popup, float width)
    {
        var frame = popup.Find("Frame")!;
        float usual = frame.UiRect.Width;
        frame.ByShape((it, wide) => it.Wide(wide ? width : usual));
        return popup;
    }

    /// <summary>How much of what lies beneath the popup is hidden, from 0 to 1.</summary>
    public static SceneObject Dimming(this SceneObject popup, float share)
    {
        popup.Find(Blocker)!.Tinted(Theme.Dimmer.WithAlpha(share));
        return popup;
    }

    /// <summary>For a popup that must do more than hide, or that has no frame: its cross and its dimmer call the handler first.</summary>
    public static SceneObject ClosedBy<T>(this SceneObject popup, Action<T> handler) where T : class
    {
        popup.Find(Close)?.Calls(handler);
        popup.Find(Blocker)?.Sounding(ClickSound).Calls(handler);
        return popup;
    }
}
