namespace Engine;

/// <summary>
/// Who presses fast, by mouse or keys, must not buy what has just come under the pointer or into focus. A control that
/// <see cref="Control.Costs"/> hears only presses after a pause, or while it stays what the player has pressed or gone to.
/// </summary>
static class Burst
{
    /// <summary>Seconds without a press after which the next one is a new decision.</summary>
    const float Pause = 0.8f;

    static readonly Key[] pressing = [Key.MouseLeft, Key.Enter, Key.PadSouth, Key.Space];

    static Control? meant;
    static float sincePress = Pause;
    static bool isNew;

    /// <param name="aim">What a press would land on.</param>
    public static void Step(float dt, Control? aim)
    {
        if (aim != meant || aim is { Costs: false }) meant = null;
        sincePress += dt;
        isNew = sincePress >= Pause;
        if (Array.Exists(pressing, Input.WasPressed)) sincePress = 0;
    }

    /// <summary>The player has moved to it.</summary>
    public static void GoTo(Control? control) => meant = control;

    public static bool Reaches(Control? control)
    {
        if (control is not { Costs: true }) return true;
        if (isNew) meant = control;
        return control == meant;
    }

    public static void Reset() => (meant, sincePress, isNew) = (null, Pause, false);
}
