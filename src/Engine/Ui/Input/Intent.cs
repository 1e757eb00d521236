namespace Engine;

/// <summary>
/// Tells a press that is meant for what it lands on from one that was meant for what stood there before. In words for a player: what you go
/// to hears you, and to move the mouse a little upon it is to go there. What comes under your hand by itself ignores a double click. If it
/// takes something, it waits until you have rested for a moment; if that is gems, until you have moved the mouse, and a double click pays
/// them once. A page that <see cref="FocusScope.Interrupt">interrupts</see> you waits until your hands are free, or until you have pressed
/// on for seconds; but these spend no gems. (Which control a key means, <see cref="Focus"/> says.)
/// </summary>
public static class Intent
{
    /// <summary>Seconds in which nobody has read what has come, and by which a new decision differs from one more tap.</summary>
    const float Moment = 0.45f;

    /// <summary>Seconds by which two presses are neither a double click nor hammering, but each meant.</summary>
    const float Beat = 0.3f;

    /// <summary>Seconds without a press that end a row of them, however uneven it was.</summary>
    const float Pause = 1;

    /// <summary>Seconds of pressing in vain after which a page hears without a rest; the latter where it takes something.</summary>
    const float Patience = 1.5f, LongPatience = 2.5f;

    /// <summary>Seconds for which directions must rest, more before what gives up: some walk in taps, but none for the last.</summary>
    internal const float Standstill = 0.25f, LongStandstill = 2, LongestWalk = 4;

    /// <summary>Pixels by which a click may shake the mouse. By more, the player moves it.</summary>
    const float Shake = 2;

    static readonly Key[] pressing = [.. Enum.GetValues<Key>().Except(Focus.Directions)];

    /// <summary>What the player has gone to, or has pressed after a rest.</summary>
    static Control? meant;

    /// <summary>What is under the pointer.</summary>
    static Control? under;

    /// <summary>Where the pointer lay as that came under it, or began to take something; none once the player has gone to it.</summary>
    static Vector2? lying;

    /// <summary>Seconds before this frame in which no key and no button was pressed.</summary>
    static float rest;

    /// <summary>Seconds of a row of presses, and those of them that a page which has interrupted the player ignored.</summary>
    static float inRow, inVain;

    /// <summary>Seconds since something came under the pointer, since a <see cref="Turn"/>, and since a direction was held.</summary>
    static float sinceCame, sinceTurn, sinceWalk;

    static bool isPressing;

    /// <summary>No press of the row was meant for what lay there before the page.</summary>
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
            bool isDecision = control.IsOnlyByChoice ? MathF.Min(rest, sinceTurn) >= Moment : rest >= (HasRowBegunHere ? Beat : Moment);
            if (isDecision) meant = control;
            else if (IsDear(control) || inVain < LongPatience) return false;
        }

        // The next gems are a decision of their own.
        if (IsDear(control)) meant = null;
        inVain = 0;
        return true;
    }

    /// <summary>The same for a click, which may find another control than the last one did. In a fight, without a page, it may.</summary>
    internal static bool ReachesUnderPointer(Control control) =>
        (control.InParents<FocusScope>() is null || Follows(control, sinceCame))
        && !(IsDear(control) && lying.HasValue) && Reaches(control);

    /// <summary>The page takes presses by now: of that control, or of the back key.</summary>
    public static bool Hears(FocusScope? page, Control? control = null)
    {
        if (page?.Interruption is not { } hands) return true;
        bool areFree = hands.Age >= Moment && (hands.Rest >= Moment || (HasRowBegunHere && rest >= Beat));
        if (control is not { MustBeMeant: true }) return page.IsAskedFor || areFree || inVain >= Patience;

        // Hands that falter for a moment give nothing up, nor do those that still walk: the space bar lies beneath them.
        if (control.IsOnlyByChoice && sinceWalk < Standstill && Input.WasPressed(Key.Space)) return false;
        bool isSeen = control == meant || (control.IsOnlyByChoice ? hands.Rest >= Pause : hands.Age >= page.Calm);
        return (areFree && isSeen) || inVain >= LongPatience;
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
        rest = isPressing ? dt : rest + dt;
        isPressing = Array.Exists(pressing, static key => Input.IsStruck(key) || Input.IsDown(key));

        // What is pressed before a page comes, or while an advertisement or another page covers it, is not pressed there in vain.
        var page = Focus.TopInterruption();
        page?.Interruption!.Step(dt, rest, sinceWalk, page.Calm);
        (inRow, inVain) = rest >= Pause ? (0, 0) : (inRow + dt, MathF.Min(inVain + dt, page?.Interruption!.Age ?? 0));
        if (Array.Exists(Focus.Directions, Input.IsDown)) sinceWalk = 0;
    }

    /// <param name="ringed">Where the keys press, if there is a ring.</param>
    internal static void Aim(Control? pointed, Control? ringed)
    {
        if (meant is { MustBeMeant: false } || meant != (ringed ?? pointed)) meant = null;
        if (pointed != under) Meet(pointed);
        else if (pointed is not { MustBeMeant: true }) lying = Input.Pointer;
        else if (lying is { } spot && Vector2.Distance(spot, Input.Pointer) > Shake && MathF.Min(rest, sinceCame) >= Moment) GoTo(pointed);
    }

    internal static void Reset()
    {
        (under, meant, isPressing, IsAnswering) = (null, null, false, false);
        (sinceCame, sinceTurn, rest, sinceWalk, inRow, inVain) = (Moment, Moment, Pause, LongStandstill, 0, 0);
    }

    /// <summary>The player has led the pointer there, or a moving list has brought it; else it has come by itself.</summary>
    static void Meet(Control? pointed)
    {
        (under, lying, sinceCame) = (pointed, Input.Pointer, 0);
        if (pointed is null) return;
        if (Touches.ControlAt(Input.Pointer - Input.PointerStep) != pointed) GoTo(pointed);
        else if (pointed.InParents<ScrollView>() is { IsMoving: true }) (lying, sinceCame) = (null, Moment);
    }

    /// <summary>What came that many seconds ago has been seen; or it takes nothing, and this is no double click.</summary>
    static bool Follows(Control control, float sinceNew) =>
        control.MustBeMeant ? sinceNew >= Moment : MathF.Max(sinceNew, rest) >= Beat;

    /// <summary>It spends gems or energy.</summary>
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

    public void Step(float dt, float rest, float sinceWalk, float calm)
    {
        Age += dt;
        Rest = MathF.Max(Rest, MathF.Min(Age, rest));
        HearsSteps.Any |= Age >= Intent.LongestWalk || (sinceWalk >= Intent.Standstill && Age >= calm);
        HearsSteps.Grave |= Age >= Intent.LongestWalk || sinceWalk >= Intent.LongStandstill;
    }
}
