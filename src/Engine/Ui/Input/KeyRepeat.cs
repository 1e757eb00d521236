namespace Engine;

/// <summary>Lets the key that was pressed last strike again and again while it is held.</summary>
static class KeyRepeat
{
    /// <summary>Seconds before the first repeat.</summary>
    const float Delay = 0.4f;

    /// <summary>Seconds between the later ones.</summary>
    const float Interval = 0.08f;

    static readonly Key[] Repeating = [.. Focus.Directions, Key.Backspace, Key.Delete];

    static Key? held;
    static float untilRepeat;
    static bool repeats;

    public static bool Strikes(Key key) => Input.WasPressed(key) || (repeats && held == key);

    public static void Step(float dt)
    {
        foreach (var key in Repeating)
            if (Input.WasPressed(key)) (held, untilRepeat) = (key, Delay);

        untilRepeat -= dt;
        repeats = untilRepeat <= 0 && held is { } last && Input.IsDown(last);
        if (repeats) untilRepeat = Interval;
    }

    public static void Reset() => (held, repeats) = (null, false);
}
