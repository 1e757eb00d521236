namespace Engine;

/// <summary>
/// The keys' stand-in for the pointer: arrows and d-pad move it among the controls that a touch could reach; Enter, the space bar and the
/// south button press. The first key only shows it, unless it presses and one button is the obvious one. The mouse takes over as soon as
/// it moves.
/// </summary>
public static class Focus
{
    static readonly Key[] Pressing = [Key.Enter, Key.PadSouth, Key.Space];

    static Control? highlighted, held;

    public static Control? Current { get; private set; }

    /// <summary>For a control that takes the place of the one in focus. A player who uses the mouse sees nothing of it.</summary>
    public static void PassTo(Control control)
    {
        if (Current is not null) Show(control);
    }

    internal static void Step()
    {
        if (Current is not null && !FocusSearch.CanHold(Current)) Clear();
        if (TextField.IsTyping) return;

        var direction = Direction();
        if (direction != Vector2.Zero) Move(direction);
        else if (Input.WasPressed(Key.Enter) || Input.WasPressed(Key.PadSouth)) Press(highlighted);
        else if (Input.WasPressed(Key.Space) && !IsClaimed(Key.Space)) Press(ringed: null);
        else if (held is { } clicked && !Array.Exists(Pressing, Input.IsDown))
        {
            Lift();
            clicked.Send(static (c, p) => c.OnClick(p), PointerOn(clicked));
        }
    }

    /// <summary>One control at a time is entered: the one in focus, else the one under the pointer.</summary>
    internal static void Highlight()
    {
        // A hand that also rests on the mouse must not shake off the key's press.
        bool isMoved = Input.PointerStep != Vector2.Zero && held is null;
        if (isMoved || Input.WasPressed(Key.MouseLeft) || Input.Wheel != 0) Clear();
        Enter(Current ?? Touches.Hovered);
    }

    internal static void LetGo(Control control)
    {
        if (control == Current) Clear();
        if (control == highlighted) Enter(null);
    }

    internal static void Clear()
    {
        if (Current is null) return;
        Current = null;
        Lift();
        Enter(null);
    }

    internal static void Reset() => Current = highlighted = held = null;

    static Vector2 Direction()
    {
        if (Strikes(Key.Left, Key.PadLeft)) return -Vector2.UnitX;
        if (Strikes(Key.Right, Key.PadRight)) return Vector2.UnitX;
        if (Strikes(Key.Down, Key.PadDown)) return -Vector2.UnitY;
        return Strikes(Key.Up, Key.PadUp) ? Vector2.UnitY : Vector2.Zero;
    }

    // A key still held from steering must not wander through the popup that has just opened.
    static bool Strikes(Key key, Key pad) =>
        Current is null ? Input.WasPressed(key) || Input.WasPressed(pad) : KeyRepeat.Strikes(key) || KeyRepeat.Strikes(pad);

    static void Move(Vector2 direction)
    {
        if (Current is null) Show(FocusSearch.Start());
        else if (!Current.Nudge(direction)) Show(FocusSearch.Next(Current, direction));
    }

    static void Show(Control? control)
    {
        if (control is null) return;
        Lift();
        Current = control;
        control.InParents<FocusScope>()?.Last = control;
        ScrollView.Reveal(control.UiRect);
        Enter(control);
    }

    /// <param name="ringed">
    /// The control under the pointer wears the same ring as the focus, so it is the one that Enter seems to mean. The space bar goes on,
    /// wherever the pointer was left lying.
    /// </param>
    static void Press(Control? ringed)
    {
        if (Current is null && ringed is not null && FocusSearch.CanHold(ringed)) Show(ringed);
        if (Current is null)
        {
            var obvious = FocusSearch.Obvious();
            Show(obvious ?? FocusSearch.Start());
            if (obvious is null) return;
        }
        if (held is not null || Current is null) return;
        held = Current;
        held.Send(static (c, p) => c.OnDown(p), PointerOn(held));
    }

    static bool IsClaimed(Key key) =>
        UiInput.Running.Exists(control => control.Get<IHotkeys>()?.Answers(key) == true && control.IsReachable);

    static void Lift()
    {
        var lifted = held;
        held = null;
        lifted?.Send(static (c, p) => c.OnUp(p), PointerOn(lifted));
    }

    static void Enter(Control? control)
    {
        if (control is { Reacts: false }) control = null;
        if (control == highlighted) return;

        var left = highlighted;
        highlighted = control;
        left?.Send(static (c, p) => c.OnExit(p), new(Input.Pointer));
        highlighted?.Send(static (c, p) => c.OnEnter(p), highlighted == Current ? PointerOn(highlighted) : new(Input.Pointer));
    }

    static PointerEvent PointerOn(Control control) => new(control.UiRect.ScreenCentre, Button: Key.Enter);
}
