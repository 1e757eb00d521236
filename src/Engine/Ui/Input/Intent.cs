namespace Engine;

/// <summary>
/// Tells a press that is meant for what it lands on from one that was meant for what stood there before. In words for a player:
/// - What you go to, with the mouse or the ring of the keys, hears you however fast you press.
/// - What comes under your hand by itself ignores a double click.
/// - If it takes something, it waits until you have rested for half a second, and under the mouse until it has lain there as long.
/// - If that is gems or energy, or if it gives something up, you must go to it, or press a key of its own. After a rest a small move of the
///   mouse will do; the ring must have lain there for half a second. Rest again before you pay gems once more.
/// - A page that <see cref="FocusScope.Interrupt">interrupts</see> you waits until you have rested for half a second, even if you go to a
///   button; and until you have rested for a whole second, no key gives something up.
/// - If you press on for seconds instead, it hears you, too; but that spends no gems.
/// The table in IntentTests shows each case. Which control a key means, <see cref="Focus"/> says; when steps count,
/// <see cref="Interruption"/>.
/// </summary>
public static class Intent
{
    /// <summary>Seconds in which nobody has read what has come, and by which a new decision differs from one more tap.</summary>
    const float Moment = 0.45f;

    /// <summary>Seconds within which a second press makes a double click.</summary>
    const float DoubleClick = 0.3f;

    /// <summary>Seconds without a press that end a row of them, however uneven it was.</summary>
    const float Pause = 1;

    /// <summary>Seconds of pressing in vain after which a page hears without a rest; the latter where it takes something.</summary>
    const float Patience = 1.5f, LongPatience = 2.5f;

    /// <summary>Pixels by which a click may shake the mouse. By more, the player moves it.</summary>
    const float Shake = 2;

    static readonly Key[] presses = [.. Enum.GetValues<Key>().Except(Focus.Directions)];

    /// <summary>
    /// What the player has gone to, or has pressed after a rest. Until he leaves it, it hears every press. If a page covers it for a while,
    /// he has left it only if it <see cref="Control.Costs"/>.
    /// </summary>
    static Control? meant;

    /// <summary>What is under the pointer.</summary>
    static Control? under;

    /// <summary>
    /// Where the pointer lay when that came under it, or became <see cref="Control.IsOnlyByChoice"/>.
    /// None once the player has gone to it.
    /// </summary>
    static Vector2? leftAt;

    /// <summary>Seconds since something came under the pointer, and since <see cref="ChangePage"/>.</summary>
    static float sinceCame, sincePage;

    /// <summary>Seconds since a key or button was down, before this frame; but for a direction, which is no press.</summary>
    static float sincePress;

    /// <summary>Seconds since a direction was held.</summary>
    static float sinceWalk;

    /// <summary>Seconds of a row of presses, and those of them in which a page that has interrupted the player heard none.</summary>
    static float inRow, inVain;

    static bool isPressing;

    /// <summary>A button is answering a press: what opens now was asked for.</summary>
    public static bool IsAnswering { get; internal set; }

    /// <summary>
    /// This press is no mere tap of a row that was meant for something else. If the whole row fell on this page, in vain, it was not; then
    /// the press need only be no double click.
    /// </summary>
    static bool HasRested => sincePress >= (inVain >= inRow ? DoubleClick : Moment);

    /// <summary>The player has led the pointer or the ring to it.</summary>
    internal static void GoTo(Control control) => (meant, leftAt, sinceCame, sincePage) = (control, null, Moment, Moment);

    /// <summary>Sees in each frame whether he goes to something with the pointer, or leaves it.</summary>
    internal static void Aim(Control? pointed)
    {
        bool hasLeft = meant != (Focus.Current ?? pointed) && (meant is { Costs: true } || Input.IsPointerMoved);
        if (hasLeft || meant is { MustBeMeant: false }) meant = null;
        if (pointed != under) Meet(pointed);
        else if (pointed is not { IsOnlyByChoice: true }) leftAt = Input.Pointer;
        else if (leftAt is { } spot && Vector2.Distance(spot, Input.Pointer) > Shake && MathF.Min(sincePress, sinceCame) >= Moment)
            GoTo(pointed);
    }

    /// <summary>A press of the ring is not still meant for the page before.</summary>
    internal static bool HasSettledUnderRing(Control control) => HasSettled(control, sincePage);

    /// <summary>As <see cref="Accept"/>, for a click. In a fight, where no page lies, double clicks count.</summary>
    internal static bool AcceptClick(Control control) =>
        (control.InParents<FocusScope>() is null || HasSettled(control, sinceCame))
        && HasGoneTo(control) && Accept(control);

    /// <summary>Asked of what is under the pointer: it was not merely left lying there.</summary>
    internal static bool HasGoneTo(Control control) => leftAt is null || !control.IsOnlyByChoice;

    /// <summary>Decides whether a press counts, and remembers it if so. Ask once for each press, before it is answered.</summary>
    public static bool Accept(Control control)
    {
        if (!Hears(control.InParents<FocusScope>(), control)) return false;
        if (control.MustBeMeant && control != meant)
        {
            // The tap that has just closed what lay above gives nothing up.
            bool isDecision = control.IsOnlyByChoice ? MathF.Min(sincePress, sincePage) >= Moment : HasRested;
            if (isDecision) meant = control;
            else if (!HasInsisted(control)) return false;
        }

        // The next gems are a decision of their own.
        if (IsDear(control)) meant = null;

        // From now on the row is not in vain.
        (inRow, inVain) = (float.PositiveInfinity, 0);
        return true;
    }

    /// <summary>The page takes presses by now: of that control, or of the back key.</summary>
    public static bool Hears(FocusScope? page, Control? control = null)
    {
        if (page?.Interruption is not { } hands) return true;
        bool areFree = hands.Age >= Moment && (hands.Rest >= Moment || HasRested);
        if (control is not { MustBeMeant: true }) return page.IsAskedFor || areFree || inVain >= Patience;

        // The space bar lies beneath hands that still walk.
        if (control.IsOnlyByChoice && sinceWalk < Interruption.Standstill && Input.WasPressed(Key.Space)) return false;
        bool isSeen = control == meant || (control.IsOnlyByChoice ? hands.Rest >= Pause : hands.Age >= page.Calm);
        return (areFree && isSeen) || HasInsisted(control);
    }

    /// <summary>What the player has gone to means something else now.</summary>
    internal static void Forget() => (meant, leftAt) = (null, Input.Pointer);

    /// <summary>
    /// The keys have something before them that nobody has seen yet: their page has gone, or a new one has covered the ring, or a step has
    /// led to what gives something up.
    /// </summary>
    internal static void ChangePage() => sincePage = 0;

    internal static void Step(float dt)
    {
        sinceCame += dt;
        sincePage += dt;
        sinceWalk += dt;
        sincePress = isPressing ? dt : sincePress + dt;
        isPressing = Array.Exists(presses, static key => Input.IsStruck(key) || Input.IsDown(key));

        // What is pressed before a page comes, or while an advertisement or another page covers it, is not pressed there in vain.
        var page = Focus.TopInterruption();
        page?.Interruption!.Step(dt, sincePress, sinceWalk, page.Calm);
        (inRow, inVain) = sincePress >= Pause ? (0, 0) : (inRow + dt, MathF.Min(inVain + dt, page?.Interruption!.Age ?? 0));
        if (Array.Exists(Focus.Directions, Input.IsDown)) sinceWalk = 0;
    }

    internal static void Reset()
    {
        (under, meant, isPressing, IsAnswering) = (null, null, false, false);
        (sinceCame, sincePage, sincePress, sinceWalk, inRow, inVain) = (Moment, Moment, Pause, Interruption.LongStandstill, 0, 0);
    }

    /// <summary>The player has led the pointer there, or a moving list has brought it; else it has come by itself.</summary>
    static void Meet(Control? pointed)
    {
        (under, leftAt, sinceCame) = (pointed, pointed == meant ? null : Input.Pointer, 0);
        if (pointed is null) return;
        if (Touches.ControlAt(Input.Pointer - Input.PointerStep) != pointed) GoTo(pointed);
        else if (pointed.InParents<ScrollView>() is { IsMoving: true }) (leftAt, sinceCame) = (null, Moment);
    }

    /// <summary>What came that many seconds ago has been seen; or it takes nothing, and this is no double click.</summary>
    static bool HasSettled(Control control, float sinceNew) =>
        control.MustBeMeant ? sinceNew >= Moment : MathF.Max(sinceNew, sincePress) >= DoubleClick;

    /// <summary>The player has pressed on for so long that even what takes something hears him; but never what is dear.</summary>
    static bool HasInsisted(Control control) => inVain >= LongPatience && !IsDear(control);

    /// <summary>
    /// It spends gems or energy. What takes coins only <see cref="Control.Costs"/>, and what gives something up is only
    /// <see cref="Control.IsOnlyByChoice"/>.
    /// </summary>
    static bool IsDear(Control control) => control is { Costs: true, IsOnlyByChoice: true };
}

/// <summary>What a page that has come while the player's hands were busy has seen of them since.</summary>
sealed class Interruption
{
    /// <summary>Seconds without a direction after which the hands no longer walk; the latter are longer than any taps of a walk.</summary>
    public const float Standstill = 0.25f, LongStandstill = 2;

    /// <summary>The age from which every step counts, as nobody walks on for so long.</summary>
    const float AgeForSteps = 4;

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
        HearsSteps.Any |= Age >= AgeForSteps || (sinceWalk >= Standstill && Age >= calm);
        HearsSteps.Grave |= Age >= AgeForSteps || sinceWalk >= LongStandstill;
    }
}
