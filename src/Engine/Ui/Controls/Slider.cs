namespace Engine;

/// <summary>A value along a track from left to right. One that takes no touches is a bar.</summary>
public sealed class Slider : Control
{
    /// <summary>The part of the track that an arrow key moves.</summary>
    const float KeyStep = 0.1f;

    /// <summary>Its right anchor follows the value, so it spans that part of its parent.</summary>
    public UiRect? FillRect;

    /// <summary>Is filled as far as the value; unlike a narrow <see cref="FillRect"/> it keeps within a rounded track.</summary>
    public Image? FillImage;

    /// <summary>Rides along its parent, which is then the track.</summary>
    public UiRect? Handle;

    [Authored] float current;

    public Slider() => Focusable = true;

    /// <summary>On every change of the value, also from code.</summary>
    public Signal<float> Changed { get; } = new();

    [field: Authored]
    public float Min
    {
        get;
        set
        {
            field = value;
            Value = current;
        }
    }

    [field: Authored]
    public float Max
    {
        get;
        set
        {
            field = value;
            Value = current;
        }
    } = 1;

    /// <summary>Clamped, so set the ends first.</summary>
    public float Value
    {
        get => current;
        set
        {
            float before = current;
            current = float.IsNaN(value) ? Min : Maths.Clamp(value, Min, Max);
            Show();
            if (current != before) Changed.Raise(current);
        }
    }

    /// <summary>The value as 0 to 1.</summary>
    public float Fraction { get => Maths.InverseLerp(Min, Max, current); set => Value = Maths.Lerp(Min, Max, value); }

    public override void OnDown(PointerEvent pointer)
    {
        if (Reacts && pointer.Button == Key.MouseLeft) OnDrag(pointer);
    }

    internal override bool TakesDrag(Vector2? direction) => true;

    internal override void OnDrag(PointerEvent pointer)
    {
        // A hand that lets go and hurries on has chosen the value before.
        if (!Input.IsDown(Key.MouseLeft)) return;
        var track = Handle?.ParentRect ?? UiRect;
        Fraction = Maths.InverseLerp(track.Area.Min.X, track.Area.Max.X, track.FromScreen(pointer.Position).X);
    }

    internal override bool Nudge(Vector2 direction)
    {
        if (direction.X == 0) return false;
        Fraction += direction.X * KeyStep;
        return true;
    }

    protected override void OnCreated() => Show();

    void Show()
    {
        FillImage?.Fill = Fraction;
        FillRect?.AnchorMax = FillRect.AnchorMax with { X = Fraction };
        Handle?.SetAnchors(Handle.AnchorMin with { X = Fraction }, Handle.AnchorMax with { X = Fraction });
    }
}
