namespace Game;

/// <summary>Taps at its parent from whichever side of it has more of the window.</summary>
public sealed class BobbingPointer : Script
{
    /// <summary>Canvas units from the parent's edge, and how far it draws back.</summary>
    public float Distance = 20, Swing = 36;

    public float BeatSeconds = 0.8f;

    /// <summary>Points down as it is drawn, and is always the nearest to the parent.</summary>
    public Transform Arrow = null!;

    protected override void OnActivated() => OnLateFrame(0);

    protected override void OnLateFrame(float dt)
    {
        bool isAbove = UiRect.ParentRect!.WorldCentre.Y < 0;
        float side = isAbove ? 1 : 0, away = Distance + Swing * MathF.Abs(MathF.Sin(MathF.PI * Clock.RealNow / BeatSeconds));
        UiRect.SetAnchors(new(0.5f, side), new(0.5f, side));
        UiRect.Pivot = new(0.5f, 1 - side);
        UiRect.AnchoredPosition = new(0, isAbove ? away : -away);
        Arrow.Object.ChildIndex = isAbove ? int.MaxValue : 0;
        Arrow.LocalEuler = new(0, 0, isAbove ? 0 : 180);
    }
}
