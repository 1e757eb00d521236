namespace Engine;

/// <summary>
/// Tells a press that is meant for what it lands on from one that was meant for what stood there before: the whole rule, for the pointer
/// and for every key, on every page. The tests show it as a table: how the control came, what it takes, how the hands move, heard or not.
/// (What a key means where no ring is seen, <see cref="Focus"/> says.)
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

    /// <summary>Seconds for which directions must have been let go; the latter before a step to what gives up: some walk in taps.</summary>
    internal const float Standstill = 0.25f, LongStandstill = 2;

    static readonly Key[] pressing = [.. Enum.GetValues<Key>().Except(Focus.Directions)];
    static Control? under, meant;
    static float sinceCame, sinceTurn, sincePress, sinceWalk, inRow, inVain;

    /// <summary>Where the pointer lay as that came under it by itself; none once it has moved.</summary>
    static Vector2? lying;

    /// <summary>Seconds before this frame in which no key and no button was pressed.</summary>
    static float rest;

    /// <summary>A button is answering a press: what opens now was asked for.</summary>
    public static bool IsAnswering { get; internal set; }

    /// <summary>A press would count. Ask before it is answered: it may be the first of several on the same control.</summary>
    public static bool Reaches(Control control)
    {
        if (!Hears(control.InParents<FocusScope>(), control)) return false;
        if (control.MustBeMeant && control != meant)
        {
            // The tap that has just closed what lay above gives nothing up; and nobody hammers his gems away, nor leaves them to a pointer.
            bool isGrave = control.IsOnlyByChoice, isDear = isGrave && control.Costs, isLeft = control == under && lying is not null;
            bool isNew = rest >= (isGrave || inVain < inRow ? Moment : Beat);
            if (isNew && !(isDear && isLeft) && !(isGrave && sinceTurn < Moment)) meant = control;
            else if (isDear || inVain < LongPatience) return false;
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
        bool areFree = hands.Age >= Moment && (hands.Rest >= Moment || (inVain >= inRow && rest >= Beat));
        if (control is not { MustBeMeant: true }) return page.IsAskedFor || areFree || inVain >= Patience;

        // Hands that falter for a moment give nothing up, nor do those that still walk: the space bar lies beneath them.
        bool isGrave = control.IsOnlyByChoice;
        if (isGrave && sinceWalk < Standstill && Input.WasPressed(Key.Space)) return false;
        return inVain >= LongPatience || (areFree && (control == meant || (hands.Age >= page.Calm && (!isGrave || hands.Rest >= Pause))));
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

        // What is pressed before a page comes, or while an advertisement or another page covers it, is not pressed there in vain.
        var page = Focus.TopInterruption();
        page?.Interruption!.Step(dt, sincePress, sinceWalk, page.Calm);
        inRow = sincePress >= Pause ? 0 : inRow + dt;
        inVain = sincePress >= Pause ? 0 : MathF.Min(inVain + dt, page?.Interruption!.Age ?? 0);
        if (Array.Exists(pressing, static key => Input.IsStruck(key) || Input.IsDown(key))) sincePress = 0;
        if (Array.Exists(Focus.Directions, Input.IsDown)) sinceWalk = 0;
    }

    /// <param name="ringed">Where the keys press, if there is a ring.</param>
    internal static void Aim(Control? pointed, Control? ringed)
    {
        if ((ringed ?? pointed) is not { MustBeMeant: true } aim || aim != meant) meant = null;
        if (pointed is not { MustBeMeant: true } || pointed != under) lying = Input.Pointer;
        else if (ringed is not null || (lying is { } spot && Vector2.Distance(spot, Input.Pointer) > Touches.DragThreshold)) lying = null;
        if (pointed == under) return;
        (under, sinceCame) = (pointed, 0);
        if (pointed is null) return;
        bool isLed = Input.PointerStep != Vector2.Zero && Touches.ControlAt(Input.Pointer - Input.PointerStep) != pointed;
        if (isLed) GoTo(pointed);
        if (isLed || pointed.InParents<ScrollView>() is { IsMoving: true }) (sinceCame, lying) = (Moment, null);
    }

    internal static void Reset()
    {
        (under, meant, IsAnswering) = (null, null, false);
        (sinceCame, sinceTurn, sincePress, rest, sinceWalk, inRow, inVain) = (Moment, Moment, Pause, Pause, LongStandstill, 0, 0);
    }

    /// <summary>What came that many seconds ago has been seen; or it takes nothing, and the hands go on to it at a calm pace.</summary>
    static bool Follows(Control control, float sinceNew) =>
        control.MustBeMeant ? sinceNew >= Moment : sinceNew >= Beat || rest is >= Beat and < Pause;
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
        HearsSteps.Any |= sinceWalk >= Intent.Standstill && Age >= calm;
        HearsSteps.Grave |= sinceWalk >= Intent.LongStandstill;
    }
}
