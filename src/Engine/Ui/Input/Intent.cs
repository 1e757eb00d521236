namespace Engine;

/// <summary>
/// Tells a press that is meant for what it lands on from one that was meant for what stood there before. It is asked for the pointer and
/// for every key, on every page. What the player has taken the pointer or the ring to, he means. What has come there by itself hears him
/// after a moment, and if it <see cref="Control.MustBeMeant"/>, once his hands have rested. Of a page that has
/// <see cref="FocusScope.Interrupt">interrupted</see> him, all waits for that.
/// </summary>
public static class Intent
{
    /// <summary>Seconds in which nobody has read what has come, and by which a new decision differs from one more tap.</summary>
    internal const float Moment = 0.45f;

    static readonly Key[] pressing = [.. Enum.GetValues<Key>().Except(Focus.Directions)];

    static Control? under, meant;
    static float sinceCame, sincePress;

    /// <summary>A button is answering a press: what opens now was asked for.</summary>
    public static bool IsAnswering { get; internal set; }

    /// <summary>No key and no button was pressed for a moment before this frame.</summary>
    internal static bool IsRested { get; private set; }

    /// <summary>A press would count. Ask before it is answered: it may be the first of several on the same control.</summary>
    public static bool Reaches(Control control)
    {
        if (control.InParents<FocusScope>()?.Hears(control, isChosen: control == meant) == false) return false;
        if (!control.MustBeMeant) return true;
        if (IsRested) meant = control;
        return control == meant;
    }

    /// <summary>The same for a click, which may find another control than the last one did.</summary>
    internal static bool ReachesUnderPointer(Control control) =>
        Reaches(control) && (sinceCame >= Moment || control.Gives || control.InParents<FocusScope>() is null);

    /// <summary>The player has moved to it.</summary>
    internal static void GoTo(Control? control) => meant = control;

    internal static void Step(float dt)
    {
        sincePress += dt;
        sinceCame += dt;
        IsRested = sincePress >= Moment;
        if (Array.Exists(pressing, Input.WasPressed)) sincePress = 0;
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

    internal static void Reset() =>
        (under, meant, sinceCame, sincePress, IsRested, IsAnswering) = (null, null, Moment, Moment, true, false);
}
