namespace Engine;

/// <summary>
/// Tells a press that is meant for what it lands on from one that was meant for what stood there before. What the player has led the
/// pointer or the ring to, he means. What has come there by itself hears no double click; if it takes something, only hands that have
/// rested for a moment; if it takes gems, none before they have moved. A page that has <see cref="FocusScope.Interrupt">interrupted</see>
/// him waits for free hands or, but for gems, for seconds of presses in vain. (Which control a key means, <see cref="Focus"/> says.)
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

    /// <summary>Seconds for which directions must rest, more before what gives up: some walk in taps, but none for the last.</summary>
    internal const float Standstill = 0.25f, LongStandstill = 2, LongestWalk = 4;

    /// <summary>Pixels by which the player moves the mouse: a click may shake it by fewer.</summary>
    const float Nudge = 3;

    static readonly Key[] pressing = [.. Enum.GetValues<Key>().Except(Focus.Directions)];
    static Control? under, meant;
    static float sinceCame, sinceTurn, sincePress, sinceWalk, inRow, inVain;

    /// <summary>Where the pointer lay as that came under it by itself; none once it has moved.</summary>
    static Vector2? lying;

    /// <summary>Seconds before this frame in which no key and no button was pressed.</summary>
    static float rest;

    static bool HasRowBegunHere => inVain >= inRow;

    /// <summary>A button is answering a press: what opens now was asked for.</summary>
    public static bool IsAnswering { get; internal set; }

    /// <summary>A press would count. Ask before it is answered: it may be the first of several on the same control.</summary>
    public static bool Reaches(Control control)
    {
        if (!Hears(control.InParents<FocusScope>(), control)) return false;
        if (control.MustBeMeant && control != meant)
        {
            // The tap that has just closed what lay above gives nothing up.
            bool isGrave = control.IsOnlyByChoice;
            if (rest >= (isGrave || !HasRowBegunHere ? Moment : Beat) && !(isGrave && sinceTurn < Moment)) meant = control;
            else if (IsDear(control) || inVain < LongPatience) return false;
        }
        if (IsDear(control)) meant = null;
        inVain = 0;
        return true;
    }

    /// <summary>The same for a click, which may find another control than the last one did.</summary>
    internal static bool ReachesUnderPointer(Control control) =>
        (control.InParents<FocusScope>() is null || Follows(control, sinceCame))
        && !(lying.HasValue && IsDear(control)) && Reaches(control);

    /// <summary>The page takes presses by now: of that control, or of the back key.</summary>
    public static bool Hears(FocusScope? page, Control? control = null)
    {
        if (page?.Interruption is not { } hands) return true;
        bool areFree = hands.Age >= Moment && (hands.Rest >= Moment || (HasRowBegunHere && rest >= Beat));
        if (control is not { MustBeMeant: true }) return page.IsAskedFor || areFree || inVain >= Patience;

        // Hands that falter for a moment give nothing up, nor do those that still walk: the space bar lies beneath them.
        bool isGrave = control.IsOnlyByChoice;
        if (isGrave && sinceWalk < Standstill && Input.WasPressed(Key.Space)) return false;
        return inVain >= LongPatience || (areFree && (control == meant || (isGrave ? hands.Rest >= Pause : hands.Age >= page.Calm)));
    }

    /// <summary>The player has moved to it.</summary>
    internal static void GoTo(Control control) => (meant, lying, sinceCame, sinceTurn) = (control, null, Moment, Moment);

    /// <summary>A page has gone, or has covered the ring.</summary>
    internal static void Turn() => sinceTurn = 0;

    /// <summary>The press of a key is not still meant for what was there before that.</summary>
    internal static bool FollowsTurn(Control control) => Follows(control, sinceTurn);

    internal static void Step(float dt)
    {
        sinceCame += dt;
        sinceTurn += dt;
        sinceWalk += dt;
        rest = sincePress += dt;

        // What is pressed before a page comes, or while an advertisement or another page covers it, is not pressed there in vain.
        var page = Focus.TopInterruption();
        page?.Interruption!.Step(dt, sincePress, sinceWalk, page.Calm);
        (inRow, inVain) = sincePress >= Pause ? (0, 0) : (inRow + dt, MathF.Min(inVain + dt, page?.Interruption!.Age ?? 0));
        if (Array.Exists(pressing, static key => Input.IsStruck(key) || Input.IsDown(key))) sincePress = 0;
        if (Array.Exists(Focus.Directions, Input.IsDown)) sinceWalk = 0;
    }

    /// <param name="ringed">Where the keys press, if there is a ring.</param>
    internal static void Aim(Control? pointed, Control? ringed)
    {
        if ((ringed ?? pointed) is not { MustBeMeant: true } aim || aim != meant) meant = null;
        bool hasCome = pointed != under;
        if (hasCome) (under, sinceCame) = (pointed, 0);
        if (hasCome || pointed is not { MustBeMeant: true }) lying = Input.Pointer;
        if (pointed is null) return;

        bool isLed = hasCome
            ? Input.PointerStep != Vector2.Zero && Touches.ControlAt(Input.Pointer - Input.PointerStep) != pointed
            : lying is { } spot && rest >= Moment && Vector2.Distance(spot, Input.Pointer) > Nudge;
        if (isLed) GoTo(pointed);
        else if (hasCome && pointed.InParents<ScrollView>() is { IsMoving: true }) (sinceCame, lying) = (Moment, null);
    }

    internal static void Reset()
    {
        (under, meant, IsAnswering) = (null, null, false);
        (sinceCame, sinceTurn, sincePress, rest, sinceWalk, inRow, inVain) = (Moment, Moment, Pause, Pause, LongStandstill, 0, 0);
    }

    /// <summary>What came that many seconds ago has been seen; or it takes nothing, and the hands go on to it at a calm pace.</summary>
    static bool Follows(Control control, float sinceNew) =>
        control.MustBeMeant ? sinceNew >= Moment : sinceNew >= Beat || rest >= Beat;

    static bool IsDear(Control control) => control is { Costs: true, IsOnlyByChoice: true };
}

/// <summary>What a page that has come while the player's hands were busy has seen of them since.</summary>
sealed class Interruption
{
    /// <summary>Seconds for which it has lain on top.</summary>
    public float Age { get; private set; }

    /// <summary>The longest time of that in which nothing was pressed.</summary>
    public float Rest { get; private set; }

    /// <summary>Directions count, as the hands don't walk any more: all, and also those that lead to what gives something up.</summary>
    public (bool Any, bool Grave) HearsSteps;

    public void Step(float dt, float sincePress, float sinceWalk, float calm)
    {
        Age += dt;
        Rest = MathF.Max(Rest, MathF.Min(Age, sincePress));
        HearsSteps.Any |= Age >= Intent.LongestWalk || (sinceWalk >= Intent.Standstill && Age >= calm);
        HearsSteps.Grave |= Age >= Intent.LongestWalk || sinceWalk >= Intent.LongStandstill;
    }
}
