namespace Engine;

/// <summary>Pitches by name, in equal temperament.</summary>
public static class Notes
{
    const float ConcertA = 440;

    /// <summary>Each letter stands at its semitone above C.</summary>
    const string Letters = "C D EF G A B";

    public static float Ratio(float semitones) => MathF.Pow(2, semitones / 12);

    /// <summary>The pitch of a note such as "A4", "F#3" or "Bb2".</summary>
    public static float Hertz(string name) => ConcertA * Ratio(Number(name) - Number("A4"));

    /// <summary>Semitones above "C0".</summary>
    internal static int Number(string name)
    {
        if (name is not ([>= 'A' and <= 'G', >= '0' and <= '8'] or [>= 'A' and <= 'G', '#' or 'b', >= '0' and <= '8']))
            throw new ContentException($"Note \"{name}\": expected a letter A to G, perhaps # or b, and an octave 0 to 8.");

        int accidental = name[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        return Letters.IndexOf(name[0]) + accidental + Letters.Length * (name[^1] - '0');
    }

    internal static string Name(int number)
    {
        var (octave, semitone) = Math.DivRem(number, Letters.Length);
        return Letters[semitone] == ' ' ? $"{Letters[semitone - 1]}#{octave}" : $"{Letters[semitone]}{octave}";
    }
}
