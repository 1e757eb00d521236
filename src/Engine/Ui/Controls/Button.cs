namespace Engine;

/// <summary>Is clicked when a press begins and ends on it. It has no look of its own: that listens to its signals.</summary>
public class Button : Control
{
    public Button() => Focusable = true;

    public Signal Clicked { get; } = new();
    public Signal Down { get; } = new();

    /// <summary>Follows every <see cref="Down"/>, before a click and also without one.</summary>
    public Signal Up { get; } = new();

    /// <summary>The pointer or the focus came onto it.</summary>
    public Signal Entered { get; } = new();

    public Signal Exited { get; } = new();

    public bool IsPressed { get; private set; }
    public bool IsEntered { get; private set; }

    public override void OnClick(PointerEvent pointer)
    {
        if (!Reacts) return;
        bool isWithin = Intent.IsAnswering;
        Intent.IsAnswering = true;
        try
        {
            Clicked.Raise();
        }
        finally
        {
            Intent.IsAnswering = isWithin;
        }
    }

    public override void OnDown(PointerEvent pointer)
    {
        if (IsPressed || !Reacts) return;
        IsPressed = true;
        Down.Raise();
    }

    public override void OnUp(PointerEvent pointer)
    {
        if (!IsPressed) return;
        IsPressed = false;
        Up.Raise();
    }

    public override void OnEnter(PointerEvent pointer)
    {
        if (IsEntered || !Reacts) return;
        IsEntered = true;
        Entered.Raise();
    }

    public override void OnExit(PointerEvent pointer)
    {
        if (!IsEntered) return;
        IsEntered = false;
        Exited.Raise();
    }

    internal override void Interrupt()
    {
        if (IsPressed) Send(static (c, p) => c.OnUp(p), new(Input.Pointer));
        if (IsEntered && !IsRunning) Send(static (c, p) => c.OnExit(p), new(Input.Pointer));
    }
}
