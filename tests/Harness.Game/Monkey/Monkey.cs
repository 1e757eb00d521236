/*
 * Plays the game with random input. Act draws a number and does one deed with it: a click, a
 * scroll, a key, a drag or a new window size. A deed changes the shared state of the hands and,
 * where the game has to notice, calls watch with a number of frames before it goes on. What is
 * done is told before the press, so a log ends with the deed that broke something. Keys may stay
 * down from one deed to the next until a tap, another toggle or LetGo ends that.
 */
namespace Harness;

/// <summary>Hands without a plan: they press whatever there is, twice, too early, and never let go of a key in time.</summary>
public sealed class Monkey(Hands hands, Random dice, Action<int> watch, Action<string> tell)
{
    /// <summary>It overlooks a way out of the battle but once in so many times, or few battles would last.</summary>
    const int Loyalty = 8;

    static readonly Key[] Tapped =
        [Key.Escape, Key.Escape, Key.Enter, Key.Space, Key.Tab, Key.Q, Key.E, Key.D1, Key.D2, Key.Down, Key.Left];
    static readonly Key[] Held =
        [Key.W, Key.A, Key.S, Key.D, Key.Q, Key.E, Key.Space, Key.Enter, Key.Escape, Key.MouseLeft, Key.MouseRight];
    static readonly (int Width, int Height)[] Windows = [(540, 960), (540, 1200), (1600, 900), (270, 480), (270, 1200), (2560, 480)];

    /// <summary>Frames between the two clicks of a double click.</summary>
    static readonly int[] Stutters = [0, 1, 4, 10];

    /// <summary>Among so many buttons that catch its eye it presses the one that it has pressed least.</summary>
    const int Curiosity = 3;

    readonly Dictionary<string, int> presses = [];

    /// <summary>The one thing in its hands; none for whatever comes.</summary>
    public InputDevice? Device { get; init; }

    /// <summary>
    /// The warden and MonkeyGame ask this same list, so what counts as pressable is decided here
    /// alone.
    /// </summary>
    public static List<Button> Offered() => Objects.All<Button>().FindAll(button => button is { Reacts: true, IsReachable: true });

    public void Act()
    {
        // The range of the draw decides which cases can come up: a mouse draws 0 to 11 and so
        // clicks or scrolls, a keyboard 12 to 18 and so taps or toggles. Only without a device do
        // 19 and 20 occur, the drag and the resize.
        switch (Device switch { InputDevice.Mouse => dice.Next(12), InputDevice.Keyboard => dice.Next(12, 19), _ => dice.Next(21) })
        {
            case < 9: ClickSomething(); break;
            case < 11: ClickAnywhere(); break;
            case 11: Scroll(); break;
            case < 16: Mash(Any(Tapped)); break;
            case < 19: Toggle(Any(Held)); break;
            case 19: Drag(); break;
            default: Resize(); break;
        }
    }

    public void Click(Control control)
    {
        tell($"click {NameOf(control)}");
        hands.State.Pointer = control.TouchPoint;
        Tap(Key.MouseLeft);
    }

    public void Tap(Key key)
    {
        hands.Hold(key);
        // The key needs a frame in which it is down, or press and release would fall together. The
        // frame after the release keeps two taps apart.
        watch(1);
        hands.Release(key);
        watch(1);
    }

    public void LetGo()
    {
        // A new state drops each held key at once; only the pointer is carried over.
        hands.State = new() { Pointer = hands.State.Pointer };
        watch(1);
    }

    static string NameOf(Control control) => $"{control.Object.Parent?.Name}/{control.Object.Name}";

    /// <summary>
    /// The list must not be empty: Next(0) gives 0, and there is no first element to take.
    /// </summary>
    T Any<T>(IReadOnlyList<T> things) => things[dice.Next(things.Count)];

    Vector2 Anywhere() => Screen.Size * new Vector2(dice.NextSingle(), dice.NextSingle());

    void ClickSomething()
    {
        var buttons = Offered().FindAll(button => button.Object.Name is not ("hud.giveUp" or "no") || dice.Next(Loyalty) == 0);
        if (buttons.Count == 0) return;
        // Draws three times, with repeats allowed, and keeps the least pressed: of buttons pressed
        // 5, 0 and 2 times it takes the second. On a tie the first drawn wins.
        var chosen = Enumerable.Range(0, Curiosity).Select(_ => Any(buttons)).MinBy(button => presses.GetValueOrDefault(NameOf(button)))!;
        presses[NameOf(chosen)] = presses.GetValueOrDefault(NameOf(chosen)) + 1;
        Click(chosen);
        // Goes on with a chance of one in three each time. The pointer stays put, so a repeated
        // click hits whatever has come up there since.
        while (dice.Next(3) == 0)
        {
            tell("again");
            watch(Any(Stutters));
            Tap(Key.MouseLeft);
        }
    }

    void ClickAnywhere()
    {
        hands.State.Pointer = Anywhere();
        tell($"click {Touches.TopAt(hands.State.Pointer)?.Name ?? "nothing"} blindly");
        Tap(Key.MouseLeft);
    }

    /// <summary>Half of the shop lies below the edge.</summary>
    void Scroll()
    {
        if (Objects.All<ScrollView>() is not [_, ..] lists) return;
        var list = Any(lists);
        tell($"scroll {NameOf(list)}");
        hands.State.Pointer = list.TouchPoint;
        // The direction is drawn once for all of the 1 to 8 turns, and -1 is twice as likely as 1.
        for (int turns = dice.Next(1, 9), notch = dice.Next(3) == 0 ? 1 : -1; turns > 0; turns--)
        {
            hands.State.Wheel = notch;
            watch(2);
        }
    }

    void Mash(Key key)
    {
        do
        {
            tell($"tap {key}");
            Tap(key);
            watch(Any(Stutters));
        }
        while (dice.Next(3) == 0);
    }

    void Toggle(Key key)
    {
        // No frame passes here; the key stays as it is for whoever watches next.
        hands.State[key] = !hands.State[key];
        tell($"{(hands.State[key] ? "hold" : "release")} {key}");
    }

    void Drag()
    {
        tell("drag");
        hands.State.Pointer = Objects.All<Control>() is [_, ..] controls ? Any(controls).TouchPoint : Anywhere();
        hands.Hold(Key.MouseLeft);
        watch(2);
        (hands.State.Pointer, hands.State.Wheel) = (Anywhere(), dice.Next(-3, 4));
        watch(2);
        // One time in four the button stays down after the drag.
        hands.State[Key.MouseLeft] = dice.Next(4) == 0;
    }

    void Resize()
    {
        var (width, height) = Any(Windows);
        tell($"window {width}x{height}");
        Screen.Resize(width, height);
    }
}
