namespace Engine;

/// <summary>Presses, clicks and drags: the topmost element gets the pointer, and the nearest control at or above it reacts.</summary>
public static class Touches
{
    /// <summary>Canvas units that a press may wander before it becomes a drag.</summary>
    public const float DragThreshold = 10;

    static SceneObject? touched;
    static Control? pressed, dragged;
    static Vector2 pressedAt;
    static bool hasWandered;

    /// <summary>The pointer is over the UI; while the button is held, that it was pressed on UI that is still there.</summary>
    public static bool IsPointerTaken { get; private set; }

    /// <summary>The control that would answer a press now; none during a drag.</summary>
    internal static Control? Hovered { get; private set; }

    /// <summary>A dimmer is a button too, but none that the keys stop on; it gets no hand.</summary>
    public static PointerShape Shape => (dragged ?? Hovered) switch
    {
        TextField { Reacts: true } => PointerShape.Beam,
        { Reacts: true, Focusable: true } => PointerShape.Hand,
        _ => PointerShape.Arrow,
    };

    static PointerEvent Pointer => new(Input.Pointer, Input.PointerStep);

    /// <summary>The topmost object that takes a touch at this pixel.</summary>
    public static SceneObject? TopAt(Vector2 screenPoint) => HitTest.At(screenPoint);

    /// <summary>The control that a touch at this pixel is meant for, whether or not it would react.</summary>
    public static Control? ControlAt(Vector2 screenPoint) => Control.Nearest(TopAt(screenPoint));

    public static bool WouldArrive(Control control, Vector2 screenPoint) => control.Reacts && ControlAt(screenPoint) == control;

    internal static void Step()
    {
        var top = TopAt(Input.Pointer);
        var under = Control.Nearest(top);
        bool isDown = Input.IsDown(Key.MouseLeft), isFresh = Input.WasPressed(Key.MouseLeft);
        if (!isDown || isFresh) IsPointerTaken = top is not null;
        else if (touched is { ActiveInScene: false }) FallThrough(top);

        Hovered = dragged is null && (!isDown || isFresh || under == pressed) ? under : null;
        Focus.Highlight();
        Intent.Aim(under);

        if (isFresh)
        {
            pressedAt = Input.Pointer;
            Press(top);
        }
        else if (touched is not null) Follow();
        if (!isDown && touched is not null) Lift(under);
        if (Input.Wheel != 0 && dragged is null) ScrollView.ForWheel(top)?.Turn(Input.Wheel);
    }

    /// <summary>Ends the control's press or drag without a click.</summary>
    internal static void LetGo(Control? control)
    {
        if (control is null) return;
        if (control == Hovered) Hovered = null;
        if (control == dragged)
        {
            dragged = null;
            control.Send(static (c, p) => c.OnDragEnd(p), Pointer);
        }
        if (control != pressed) return;
        pressed = null;
        control.Send(static (c, p) => c.OnUp(p), Pointer);
    }

    internal static void Cancel()
    {
        touched = null;
        LetGo(dragged);
        LetGo(pressed);
    }

    internal static void Reset()
    {
        touched = null;
        pressed = dragged = Hovered = null;
        IsPointerTaken = false;
    }

    /// <summary>
    /// What was pressed has gone, as a closing popup does. The stick below it is held from now on, or the press is the world's.
    /// </summary>
    static void FallThrough(SceneObject? top)
    {
        var uncovered = TopAt(pressedAt);
        if (Control.Nearest(uncovered) is TouchJoystick)
        {
            IsPointerTaken = true;
            Press(uncovered);
        }
        else if (top is null) IsPointerTaken = false;
    }

    static void Press(SceneObject? top)
    {
        Cancel();
        touched = top;
        hasWandered = false;
        pressed = ScrollView.Catch(top) ?? Control.Nearest(top);
        if (pressed is not null && !Intent.AcceptClick(pressed)) pressed = null;
        TextField.EndUnless(pressed);
        pressed?.Send(static (c, p) => c.OnDown(p), Pointer);
    }

    static void Follow()
    {
        if (pressed is { Reacts: false }) LetGo(pressed);
        if (dragged is { Reacts: false }) LetGo(dragged);
        if (Input.PointerStep == Vector2.Zero) return;

        var travel = Input.Pointer - pressedAt;
        if (hasWandered) dragged?.Send(static (c, p) => c.OnDrag(p), Pointer);
        else if (travel.Length() > DragThreshold * (touched?.InParents<Canvas>()?.Scale ?? 1)) BeginDrag(travel);
    }

    static void BeginDrag(Vector2 travel)
    {
        hasWandered = true;
        var taker = Dragger(travel) ?? Dragger(direction: null);
        if (taker is null) return;

        if (taker != pressed) LetGo(pressed);
        dragged = taker.Reacts ? taker : null;
        dragged?.Send(static (c, p) => c.OnDragBegin(p), new(pressedAt));
        dragged?.Send(static (c, p) => c.OnDrag(p), new(Input.Pointer, travel));
    }

    static Control? Dragger(Vector2? direction)
    {
        for (var control = Control.Nearest(touched); control is not null; control = control.Outer)
            if (control.Reacts && control.TakesDrag(direction)) return control;
        return null;
    }

    static void Lift(Control? under)
    {
        // A button that gives under the finger may shrink away from a pointer that stood still on its rim.
        var clicked = dragged is null && (pressed == under || (!hasWandered && pressed is { IsReachable: true })) ? pressed : null;
        Cancel();
        clicked?.Send(static (c, p) => c.OnClick(p), Pointer);
    }
}
