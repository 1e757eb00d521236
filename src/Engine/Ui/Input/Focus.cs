namespace Engine;

/// <summary>
/// The keys' stand-in for the pointer: arrows, WASD and d-pad move it among the controls that a touch could reach; Enter, the space bar
/// and the south button press. Whoever plays with keys always sees it, except before an open choice that interrupts him. When its control
/// is gone, it goes to what stands in that place, else to a neighbour, else to the page's main button. The mouse takes over as soon as it
/// moves.
/// </summary>
public static class Focus
{
    /// <summary>Seconds for which it waits for a page that is being built, or for a control that comes back.</summary>
    const float Patience = 0.25f;

    internal static readonly Key[] Directions =
        [Key.Left, Key.Right, Key.Down, Key.Up, Key.A, Key.D, Key.S, Key.W, Key.PadLeft, Key.PadRight, Key.PadDown, Key.PadUp];

    static readonly Key[] Pressing = [Key.Enter, Key.PadSouth, Key.Space];

    static readonly List<FocusScope> pages = [];

    static Control? highlighted, held;

    /// <summary>Where the last step began, its direction, and where it led.</summary>
    static (Control From, Vector2 Way, Control To)? cameFrom;

    /// <summary>Where the pointer last moved or clicked. On another page it was only left lying.</summary>
    static FocusScope? pointed;

    /// <summary>Seconds for which a player who uses keys has seen none.</summary>
    static float missing;

    /// <summary>The keys steer a robot, and no page lies over it.</summary>
    static bool isSteering;

    /// <summary>It came here by itself, and follows the page until the player moves it or presses.</summary>
    static bool isOffered;

    public static Control? Current { get; private set; }

    /// <summary>For a control that takes the place of the one in focus: at once, or when its page is on top again.</summary>
    public static void PassTo(Control control)
    {
        if (Input.Device == InputDevice.Mouse) return;
        if (Current is not null && Current.InParents<FocusScope>() == control.InParents<FocusScope>()) Choose(control);
        else control.InParents<FocusScope>()?.Remember(control);
    }

    /// <summary>While the ring is on another control, that is what the key presses, whosever else it is.</summary>
    public static bool Takes(Key key, Control from) => Current is { } ringed && ringed != from && Array.IndexOf(Pressing, key) >= 0;

    /// <summary>The direction keys walk, and will be walking still when the next page opens.</summary>
    internal static void LeaveToSteering() => isSteering = pages.Count == 0;

    /// <summary>The page that has interrupted the player, while it is in sight.</summary>
    internal static FocusScope? TopInterruption() => pages.FindLast(static page => page.Interruption is not null && IsInSight(page));

    internal static void Step(float dt)
    {
        if (Current is not null && !(FocusSearch.CanHold(Current) && IsWelcome(Current))) Clear();
        if (Current is not null) KeepInView(Current, dt);
        if (TextField.IsTyping) return;

        var direction = Direction();
        if (direction != Vector2.Zero) Move(direction);
        else if (Input.WasPressed(Key.Enter) || Input.WasPressed(Key.PadSouth)) Press(highlighted);
        else if (Input.WasPressed(Key.Space) && !IsClaimed(Key.Space)) Press(MeantBySpace());
        else if (held is null)
        {
            if (Input.Device != InputDevice.Mouse) Offer(dt);
        }
        else if (!Array.Exists(Pressing, Input.IsDown))
        {
            var clicked = held;
            Lift();
            clicked.Send(static (c, p) => c.OnClick(p), PointerOn(clicked));
        }
    }

    /// <summary>One control at a time is entered: the one in focus, else the one under the pointer.</summary>
    internal static void Highlight()
    {
        // A hand that also rests on the mouse must not shake off the key's press.
        bool isMoved = Input.IsPointerMoved && held is null;
        if (Input.WasPressed(Key.MouseLeft)) Touches.Hovered?.InParents<FocusScope>()?.Forget();
        if (isMoved || Input.WasPressed(Key.MouseLeft)) pointed = Touches.Hovered?.InParents<FocusScope>();
        if (isMoved || Input.WasPressed(Key.MouseLeft) || Input.Wheel != 0) Clear();
        Enter(Current ?? Touches.Hovered);
    }

    internal static void LetGo(Control control)
    {
        if (control == Current) Clear();
        if (control == highlighted) Enter(null);
    }

    internal static void Open(FocusScope page)
    {
        pages.Add(page);
        if (isSteering) page.Interrupt();
        if (Current is not null) Intent.ChangePage();
    }

    internal static void Close(FocusScope page)
    {
        pages.Remove(page);
        ForgetPointer(page);
        Intent.ChangePage();
    }

    /// <summary>What was pointed at there is not what lies there now.</summary>
    internal static void ForgetPointer(FocusScope page)
    {
        if (page == pointed) pointed = null;
    }

    internal static void Clear()
    {
        if (Current is null) return;
        Current = null;
        Lift();
        Enter(null);
    }

    internal static void Reset()
    {
        (Current, highlighted, held, pointed, cameFrom, missing, isOffered, isSteering) = (null, null, null, null, null, 0, false, false);
        pages.Clear();
    }

    static bool IsInSight(FocusScope page) => IsOnTop(page, Screen.Size / 2)
        || UiInput.Running.Exists(control => control.InParents<FocusScope>() == page && IsOnTop(page, control.TouchPoint));

    static bool IsOnTop(FocusScope page, Vector2 pixel) => Touches.TopAt(pixel)?.InParents<FocusScope>() == page;

    static void KeepInView(Control current, float dt)
    {
        if (current.IsReachable)
        {
            missing = 0;
            if (!isOffered) current.InParents<FocusScope>()?.Place = current.UiRect.ScreenCentre;
        }
        // A list that has not glided to it by now was put elsewhere by the page.
        else if ((missing += dt) > 2 * Patience) Clear();
    }

    static Vector2 Direction()
    {
        if (Strikes(Key.Left, Key.A, Key.PadLeft)) return -Vector2.UnitX;
        if (Strikes(Key.Right, Key.D, Key.PadRight)) return Vector2.UnitX;
        if (Strikes(Key.Down, Key.S, Key.PadDown)) return -Vector2.UnitY;
        return Strikes(Key.Up, Key.W, Key.PadUp) ? Vector2.UnitY : Vector2.Zero;
    }

    // A key still held from steering, or from the page before, must not wander through the one that has just opened.
    static bool Strikes(Key arrow, Key letter, Key pad) => Strikes(arrow) || Strikes(letter) || Strikes(pad);

    static bool Strikes(Key key) => Current is null || isOffered ? Input.WasPressed(key) : KeyRepeat.Strikes(key);

    static void Move(Vector2 direction)
    {
        // The control under the pointer wears the ring, too.
        var from = Current ?? (highlighted is not null && FocusSearch.CanHold(highlighted) ? highlighted : null);
        var start = from ?? FocusSearch.Start();
        if (start?.InParents<FocusScope>() is not { } page || !page.HearsStepTo(start)) return;
        var next = from is null ? start : from.Nudge(direction) ? from : Next(from, direction);
        if (!page.HearsStepTo(next)) return;
        Choose(next);
        page.Accept(next);
        Intent.GoTo(next);

        // Nobody has seen yet where that led.
        if (next.IsOnlyByChoice) Intent.ChangePage();
    }

    /// <summary>The opposite step leads back, also where another control is nearer; but never past a side button.</summary>
    static Control Next(Control from, Vector2 direction)
    {
        var next = FocusSearch.Next(from, direction);
        if (cameFrom is var (last, way, to) && to == from && way == -direction && FocusSearch.CanHold(last)
            && !(next is not null && FocusSearch.IsSideButton(next, last))) next = last;
        if (next is not null) cameFrom = (from, direction, next);
        return next ?? from;
    }

    static bool IsWelcome(Control control) => control.InParents<FocusScope>()?.Welcomes(control) == true;

    static void Choose(Control? control)
    {
        if (control is null) return;
        Show(control);
        control.InParents<FocusScope>()?.Remember(control);
        isOffered = false;
    }

    static void Show(Control control)
    {
        if (control == Current) return;
        Lift();
        (Current, isOffered, missing) = (control, true, 0);
        ScrollView.Reveal(control.UiRect);
        Enter(control);
    }

    /// <summary>Shows it to a player who uses keys, before the first of them is pressed on this page.</summary>
    static void Offer(float dt)
    {
        if (Current is not null)
        {
            if (FocusSearch.NextGift(Current) is { } gift) Choose(gift);
            else if (isOffered && FocusSearch.Better(Current) is { } better) Show(better);
            return;
        }
        missing += dt;
        if (missing < Patience) return;
        missing = 0;
        if (FocusSearch.Start() is { } start && IsWelcome(start)
            && start.InParents<FocusScope>() is not { IsOpenChoice: true, Last: null, Interruption: not null }) Show(start);
    }

    /// <param name="ringed">
    /// The control under the pointer wears the same ring as the focus, so it is the one that a key seems to mean. But the space bar goes on
    /// where the pointer was only left lying on a page that has a main button.
    /// </param>
    static void Press(Control? ringed)
    {
        if (held is not null) return;
        if (Current is null && ringed is not null && FocusSearch.CanHold(ringed))
        {
            if (ringed.InParents<FocusScope>() is { } page && page == pointed && Intent.HasGoneTo(ringed)) page.Accept(ringed);
            if (IsWelcome(ringed)) Choose(ringed);
        }
        bool isSeen = Current is not null;
        var pressed = Current ?? FocusSearch.Start();
        if (pressed is null || !IsWelcome(pressed) || pressed.InParents<FocusScope>() is not { } scope) return;
        if (!Intent.HasSettledUnderRing(pressed) || !Intent.Hears(scope, pressed)) return;

        // Unseen, only the main button is pressed, and not where it stands in for another that is gone.
        isSeen |= pressed == FocusSearch.Obvious() && scope.Last is var last && (last is null || last == pressed);
        Choose(pressed);
        if (!isSeen || !Intent.Accept(pressed)) return;
        scope.IsTaking = FocusSearch.Offers(pressed);
        held = pressed;
        held.Send(static (c, p) => c.OnDown(p), PointerOn(held));
    }

    /// <summary>Under the pointer, unless that is the tab that was chosen with it; among equals, none is pressed unseen.</summary>
    static Control? MeantBySpace() =>
        highlighted?.InParents<FocusScope>() is { } page && (page == pointed || (!page.IsOpenChoice && FocusSearch.Obvious() is null))
        && highlighted.Get<TabLook>() is not { IsChosen: true } ? highlighted : null;

    static bool IsClaimed(Key key) =>
        UiInput.Running.Exists(control => control.Get<IHotkeys>()?.Answers(key) == true && !Takes(key, control) && control.IsReachable);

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
