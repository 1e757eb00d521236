namespace Engine;

/// <summary>
/// Tells a press that is meant for what it lands on from one that was meant for what stood there before. This is the whole rule, for the
/// pointer and for every key, on every page. What the player has taken the pointer or the ring to, he means. What has come there by itself
/// hears who goes on from one thing to the next, but no double click; and if it <see cref="Control.MustBeMeant"/>, only rested hands. On a
/// page that has <see cref="FocusScope.Interrupt">interrupted</see> him all waits for a rest; but there, where he has to go on, he is heard
/// in the end without one, unless the press spends what is dear. (What a key means where no ring is seen, <see cref="Focus"/> says.)
/// </summary>
public static class Intent
{
    /// <summary>Seconds in which nobody has read what has come, and by which a new decision differs from one more tap.</summary>
    const float Moment = 0.45f;

    /// <summary>Seconds by which two presses are neither a double click nor hammering, but each meant.</summary>
    const float Beat = 0.3f;

    /// <summary>Seconds of pressing in vain after which a page hears without a rest; the latter where it takes something.</summary>
    const float Patience = 1.5f, LongPatience = 2.5f;

    /// <summary>Seconds without a press that end a row of them, however uneven it was.</summary>
    const float Pause = 1;

    /// <summary>Seconds for which directions must have been let go: between two steps a hand walks on.</summary>
    const float Standstill = 0.25f;

    static readonly Key[] pressing = [.. Enum.GetValues<Key>().Except(Focus.Directions)];

    static Control? under, meant;
    static float sinceCame, sinceTurn, sincePress, sinceWalk, inVain;

    /// <summary>Seconds before this frame in which no key and no button was pressed.</summary>
    static float rest;

    /// <summary>A button is answering a press: what opens now was asked for.</summary>
    public static bool IsAnswering { get; internal set; }

    /// <summary>A press would count. Ask before it is answered: it may be the first of several on the same control.</summary>
    public static bool Reaches(Control control)
    {
        var page = control.InParents<FocusScope>();
        if (!Hears(page, control)) return false;
        if (control.MustBeMeant && control != meant)
        {
            // The tap that has just closed what lay above gives nothing up; and nobody hammers his gems away, nor hurries them away with
            // a pointer that was left lying.
            bool isGrave = control.IsOnlyByChoice, isDear = isGrave && control.Costs;
            if (rest >= (isDear && control != Focus.Current ? Pause : Moment) && !(isGrave && sinceTurn < Moment)) meant = control;
            else if (isDear || SecondsInVain(page) < LongPatience) return false;
        }
        if (control.Focusable) inVain = 0;
        return true;
    }

    /// <summary>The same for a click, which may find another control than the last one did.</summary>
    internal static bool ReachesUnderPointer(Control control) =>
        (control.Gives || control.InParents<FocusScope>() is null || Follows(control, sinceCame)) && Reaches(control);

    /// <summary>The page takes presses by now: of that control, or of the back key.</summary>
    public static bool Hears(FocusScope? page, Control? control = null)
    {
        if (page?.Interruption is not { } hands) return true;
        if (control is not { MustBeMeant: true }) return page.IsAskedFor || hands.Rest >= Moment || SecondsInVain(page) >= Patience;

        // Hands that falter for a moment give nothing up, nor do those that still walk: the space bar lies beneath them.
        if (control.IsOnlyByChoice && sinceWalk < Standstill && Input.WasPressed(Key.Space)) return false;
        if (SecondsInVain(page) >= LongPatience) return true;
        if (control == meant) return hands.Rest >= Moment;
        return hands.Rest >= (control.IsOnlyByChoice ? Pause : Moment) && hands.Age >= page.Calm;
    }

    /// <summary>The player has moved to it.</summary>
    internal static void GoTo(Control control) => (meant, sinceTurn) = (control, Moment);

    /// <summary>A page has gone, or has covered the ring.</summary>
    internal static void Turn() => sinceTurn = 0;

    /// <summary>The press of a key is not still meant for what was there before that.</summary>
    internal static bool FollowsTurn(Control control) => Follows(control, sinceTurn);

    internal static void Step(float dt)
    {
        sinceCame += dt;
        sinceTurn += dt;
        sincePress += dt;
        sinceWalk += dt;
        rest = sincePress;

        // What is pressed while an advertisement or another page covers it is not pressed there in vain.
        var page = Focus.TopInterruption();
        inVain = page is null || sincePress >= Pause ? 0 : inVain + dt;
        page?.Interruption!.Step(dt, sincePress, hasStopped: sinceWalk >= Standstill, page.Calm);
        if (Array.Exists(pressing, static key => Input.IsStruck(key) || Input.IsDown(key))) sincePress = 0;
        if (Array.Exists(Focus.Directions, Input.IsDown)) sinceWalk = 0;
    }

    /// <param name="ringed">Where the keys press, if there is a ring.</param>
    internal static void Aim(Control? pointed, Control? ringed)
    {
        if ((ringed ?? pointed) is not { MustBeMeant: true } aim || aim != meant) meant = null;
        if (pointed == under) return;
        (under, sinceCame) = (pointed, 0);
        if (pointed is null) return;
        bool isLed = Input.PointerStep != Vector2.Zero && Touches.ControlAt(Input.Pointer - Input.PointerStep) != pointed;
        if (isLed) GoTo(pointed);
        if (isLed || pointed.InParents<ScrollView>() is { IsMoving: true }) sinceCame = Moment;
    }

    internal static void Reset()
    {
        (under, meant, IsAnswering) = (null, null, false);
        (sinceCame, sinceTurn, sincePress, rest, sinceWalk, inVain) = (Moment, Moment, Pause, Pause, Standstill, 0);
    }

    /// <summary>What came that many seconds ago has been seen; or it takes nothing, and the hands go on to it at a calm pace.</summary>
    static bool Follows(Control control, float sinceNew) =>
        control.MustBeMeant ? sinceNew >= Moment : sinceNew >= Beat || rest is >= Beat and < Pause;

    /// <summary>Since the page interrupted him. One that he has asked for lets no hammering hand run on.</summary>
    static float SecondsInVain(FocusScope? page) => MathF.Min(inVain, page?.Interruption?.Age ?? 0);
}

/// <summary>What a page that has come while the player's hands were busy has seen of them since.</summary>
sealed class Interruption
{
    /// <summary>Seconds for which it has lain on top.</summary>
    public float Age { get; private set; }

    /// <summary>The longest time of that in which nothing was pressed.</summary>
    public float Rest { get; private set; }

    /// <summary>Directions count: the hands don't walk any more.</summary>
    public bool HearsSteps { get; private set; }

    public void Step(float dt, float sincePress, bool hasStopped, float calm)
    {
        Age += dt;
        Rest = MathF.Max(Rest, MathF.Min(Age, sincePress));
        HearsSteps |= hasStopped && Age >= calm;
    }
}
