namespace Engine;

/// <summary>An on-screen stick. Keys and gamepads go through it and raise the same signals, but only where a touch would arrive.</summary>
public sealed class TouchJoystick : Control
{
    /// <summary>How far the knob goes, in its parent's units. With 0 it is fixed and the value stays zero.</summary>
    public float Range = 120;

    public UiRect? Knob;

    public IJoystickKeys? Keys;

    /// <summary>Blocked keys count again as soon as they steer another way: one who walks rolls from key to key.</summary>
    public bool KeysResumeOnTurn;

    Vector2 knobHome;
    Vector2? steered, blockedWay;
    bool dragIsBlocked, keysAreBlocked;

    public Signal PointerDown { get; } = new();

    /// <summary>The knob has moved.</summary>
    public Signal Dragged { get; } = new();

    /// <summary>Each frame while it is held, and once with zero after <see cref="PointerUp"/>.</summary>
    public Signal<Vector2> Value { get; } = new();

    /// <summary>Comes while <see cref="Direction"/> still holds the aim.</summary>
    public Signal PointerUp { get; } = new();

    /// <summary>Told during <see cref="PointerUp"/>: the player did not let go, something came between.</summary>
    public bool WasTakenAway { get; private set; }

    public bool IsHeld { get; private set; }

    /// <summary>Held by keys or a gamepad.</summary>
    public bool IsSteered => steered is not null;

    /// <summary>Length 0 to 1, y up.</summary>
    public Vector2 Direction { get; private set; }

    /// <summary>The knob at rest.</summary>
    public override Vector2 TouchPoint => Plate.ToScreen(Centre);

    UiRect Plate => Knob?.ParentRect ?? UiRect;
    Vector2 Centre => Knob is null ? UiRect.Area.Centre : Knob.LocalPosition.XY - (IsHeld ? Knob.AnchoredPosition - knobHome : default);

    public void Press(PointerEvent pointer)
    {
        if (!Reacts) return;
        steered = null;
        Hold();
    }

    /// <summary>Moves the knob of a held stick; length 1 is the whole range.</summary>
    public void Drag(Vector2 vector)
    {
        var direction = Range > 0 ? vector.Limited(1) : Vector2.Zero;
        if (!IsHeld || dragIsBlocked || direction == Direction) return;
        MoveKnob(direction);
        Dragged.Raise();
    }

    /// <summary>As if the finger was lifted; nothing when it is not held.</summary>
    public void Release() => End(takenAway: false);

    /// <summary>The same without the player's will, as when a page covers it or the window loses the focus.</summary>
    public void TakeAway() => End(takenAway: true);

    /// <summary>The knob snaps back; the value is zero until it moves again.</summary>
    public void Reset()
    {
        if (IsHeld) MoveKnob(Vector2.Zero);
    }

    /// <summary>The finger or key that is down now moves nothing more until it has been let go.</summary>
    public void BlockDrag() => (dragIsBlocked, keysAreBlocked, blockedWay) = (true, true, steered);

    public override void OnDown(PointerEvent pointer) => Press(pointer);

    public override void OnUp(PointerEvent pointer)
    {
        if (steered is null) End(takenAway: !IsReachable);
    }

    internal override bool TakesDrag(Vector2? direction) => IsHeld && steered is null;

    internal override void OnDrag(PointerEvent pointer)
    {
        if (steered is null) Drag((Plate.FromScreen(pointer.Position) - Centre) / Range);
    }

    internal override void Interrupt() => TakeAway();

    internal override void Tick(float dt)
    {
        FollowKeys();
        if (IsHeld) Value.Raise(Direction);
    }

    void FollowKeys()
    {
        var wanted = Keys?.Read();
        if (wanted is not { } way || KeysResumeOnTurn && TurnsFromBlocked(way)) keysAreBlocked = false;
        if (IsHeld && steered is null) return;

        if (wanted is not { } vector) Release();
        else if (TextField.IsTyping || !IsReachable) TakeAway();
        else if (!keysAreBlocked && vector != steered)
        {
            steered = vector;
            Hold();
            Drag(vector);
        }
    }

    bool TurnsFromBlocked(Vector2 way)
    {
        // About 30 degrees: more than a thumb trembles, less than one more key.
        const float SameWay = 0.87f;
        return blockedWay is not { } blocked || Vector2.Dot(way, blocked) < SameWay * way.Length() * blocked.Length();
    }

    void Hold()
    {
        if (IsHeld) return;
        knobHome = Knob?.AnchoredPosition ?? default;
        IsHeld = true;
        dragIsBlocked = false;
        PointerDown.Raise();
    }

    void End(bool takenAway)
    {
        if (!IsHeld) return;
        Knob?.AnchoredPosition = knobHome;
        (IsHeld, steered, WasTakenAway) = (false, null, takenAway || App.IsPaused);

        PointerUp.Raise();
        Direction = Vector2.Zero;
        Value.Raise(Vector2.Zero);
    }

    void MoveKnob(Vector2 direction)
    {
        Direction = direction;
        Knob?.AnchoredPosition = knobHome + direction * Range;
    }
}
