namespace Engine;

/// <summary>
/// Chords by name, in bars parted by "|": "C | G/B | Am7 | Dm G7". It writes accompaniments for a <see cref="Part"/>, so that
/// a figure is noted once and follows any chords.
/// </summary>
public sealed class Harmony(string bars)
{
    const int Octave = 12, Triad = 3;

    /// <summary>Semitones by which a second voice stays below the tune at least: a minor third.</summary>
    const int LeastGap = 3;

    /// <summary>Semitones above the root; the second is the third and the third is the fifth.</summary>
    static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["m6"] = [0, 3, 7, 9],
        ["sus"] = [0, 5, 7],
        ["dim"] = [0, 3, 6],
    };

    readonly Chord[][] chords = [.. Part.Read(bars).Select(bar => bar.Select(Chord.Named).ToArray())];

    public int Bars => chords.Length;

    /// <summary>
    /// Repeats a figure through the chords. Its steps are "1" to "9" (the chord's notes counted upwards from the lowest allowed, which
    /// keeps voices close from chord to chord), "c" (the chord in three notes), "b" (the bass note), "B" (its octave), "t" and "f" (the
    /// third and fifth above it), and "+", "-" and "." as in a part. A hold is struck anew where the chord changes.
    /// </summary>
    public string Accompany(string figure, string lowest)
    {
        string[][] steps = Part.Read(figure);
        int floor = Notes.Number(lowest);
        (string Step, Chord? Chord) sounding = (".", null);
        return Rewrite([.. Enumerable.Range(0, Bars).Select(bar => steps[bar % steps.Length])], (step, chord) =>
        {
            if (step == "-" && chord.Name == sounding.Chord?.Name) return step;

            sounding = (step == "-" ? sounding.Step : step, chord);
            if (sounding.Step == ".") return ".";
            return string.Join('+', sounding.Step.Split('+').SelectMany(sign => chord.Pick(sign, floor)).Select(Notes.Name));
        });
    }

    /// <summary>A second voice in the tune's rhythm, on the chord's notes a third to a sixth below it.</summary>
    public string Under(string tune) => Rewrite(Part.Read(tune), (step, chord) =>
        step is "-" or "." ? step : Notes.Name(chord.From(Notes.Number(step) - LeastGap - Octave + 1).ElementAt(chord.Size - 1)));

    string Rewrite(string[][] steps, Func<string, Chord, string> write)
    {
        if (steps.Length != Bars) throw new ContentException(
            $"Harmony \"{bars}\": expected {Bars} bars to go with it, found {steps.Length}.");

        return string.Join(" | ", steps.Zip(chords, (bar, its) =>
            string.Join(' ', bar.Select((step, at) => write(step, its[at * its.Length / bar.Length])))));
    }

    /// <summary>Root and bass are semitones above C.</summary>
    sealed record Chord(string Name, int Root, int Bass, int[] Intervals)
    {
        public int Size => Intervals.Length;

        public static Chord Named(string name)
        {
            string[] halves = name.Split('/');
            int letters = halves[0] is [_, '#' or 'b', ..] ? 2 : 1;
            if (!kinds.TryGetValue(halves[0][letters..], out int[]? intervals))
                throw new ContentException($"Chord \"{name}\": expected a note and one of [{string.Join(", ", kinds.Keys)}].");

            int root = Notes.Number($"{halves[0][..letters]}0");
            return new Chord(name, root, halves.Length > 1 ? Notes.Number($"{halves[1]}0") : root, intervals);
        }

        public IEnumerable<int> From(int floor) =>
            Enumerable.Range(floor, 4 * Octave).Where(note => Intervals.Contains((note - Root + Octave) % Octave));

        public IEnumerable<int> Pick(string sign, int floor)
        {
            int bass = Above(floor, Bass);
            return sign switch
            {
                // A seventh beside its root would rub, and the bass has the root.
                "c" => From(floor).Where(note => Size == Triad || (note - Root) % Octave != 0).Take(Triad),
                "b" => [bass],
                "B" => [bass + Octave],
                "t" => [Above(bass, Root + Intervals[1])],
                "f" => [Above(bass, Root + Intervals[2])],
                [>= '1' and <= '9'] => [From(floor).ElementAt(sign[0] - '1')],
                _ => throw new ContentException($"Figure's step \"{sign}\": expected 1 to 9, c, b, B, t or f."),
            };
        }

        static int Above(int floor, int note) => floor + ((note - floor) % Octave + Octave) % Octave;
    }
}
