namespace Screens;

/// <summary>
/// Draws the eye to the button on its object, while that can be pressed: it fades in, and an arrow taps at the button from
/// whichever side has more of the window.
/// </summary>
public sealed class TapHint : Script
{
    const float FadeSeconds = 0.2f, BeatSeconds = 0.8f;

    /// <summary>Canvas units from the button's edge to the tip, and how far the arrow draws back.</summary>
    const float Distance = 20, Swing = 36;

    /// <summary>Holds the arrow, which points down as it is drawn and is always the nearest to the button.</summary>
    UiRect pointer = null!;

    Transform arrow = null!;

    /// <param name="keys">What else presses the button.</param>
    public static void AddTo(SceneObject button, SceneObject keys)
    {
        var hint = new TapHint();
        var pointer = Ui.Column(gap: 0, Ui.Icon("icons/pointer", 120).As(out hint.arrow), keys).Named("Pointer").As(out hint.pointer);
        button.Holding(pointer).With(hint);
    }

    protected override void OnActivated()
    {
        GetOrAdd<UiGroup>().Alpha = 0;
        OnLateFrame(0);
    }

    protected override void OnLateFrame(float dt)
    {
        Require<UiGroup>().Alpha += (Require<Button>().IsReachable ? 1 : -1) * Clock.RealDelta / FadeSeconds;

        bool isAbove = UiRect.WorldCentre.Y < 0;
        float side = isAbove ? 1 : 0, away = Distance + Swing * MathF.Abs(MathF.Sin(MathF.PI * Clock.RealNow / BeatSeconds));
        pointer.SetAnchors(new(0.5f, side), new(0.5f, side));
        pointer.Pivot = new(0.5f, 1 - side);
        pointer.AnchoredPosition = new(0, isAbove ? away : -away);
        arrow.Object.ChildIndex = isAbove ? int.MaxValue : 0;
        arrow.LocalEuler = new(0, 0, isAbove ? 0 : 180);
    }
}
