namespace Engine;

/// <summary>
/// What one instrument plays, in bars of four beats parted by "|". The steps of a bar share its time evenly. A step is a note ("F#4"),
/// a chord ("C4+E4+G4"), a drum's hit ("x", softer "o"), a rest (".") or "-", which holds the step before.
/// </summary>
public sealed class Part
{
    internal const int BeatsPerBar = 4;

    const float SoftHit = 0.45f;

    /// <summary>A player leans on the first and the third beat, and plays softer between the beats.</summary>
    const float Accent = 1.12f, OffBeat = 0.8f;

    /// <summary>Beats of rest after which a singer begins a new phrase.</summary>
    const double Breath = 1;

    /// <summary>How loud a phrase begins and ends, and how loud its top is: 3.5 dB apart.</summary>
    const float Edge = 0.78f, Top = 1.17f;

    /// <summary>In how many takes a struck note is dealt: one recording, again and again, sounds like a typewriter.</summary>
    const int Takes = 3;

    /// <summary>The share by which strokes stray in level, about 1.5 dB.</summary>
    const float LevelStray = 0.17f;

    /// <summary>Seconds by which strokes come late at most.</summary>
    const float Lateness = 0.005f;

    /// <summary>The pitch at which a drum is struck: its own.</summary>
    const float Untuned = 1;

    /// <summary>The share by which that pitch strays, as the stick never meets the same spot.</summary>
    const float DrumStray = 0.03f;

    /// <summary>Start and length are in beats.</summary>
    internal readonly record struct Note(double Start, double Length, float Hertz, float Level);

    List<Note> notes = [];
    Range heard = Range.All;

    /// <param name="level">Beside the score's other parts.</param>
    /// <param name="pan">-1 is left, 1 is right.</param>
    public Part(Instrument instrument, string bars, float level = 1, float pan = 0)
    {
        (Instrument, Pan) = (instrument, pan);
        int sounding = 0;
        foreach (string[] steps in Read(bars))
        {
            double length = (double)BeatsPerBar / steps.Length;
            for (int step = 0; step < steps.Length; step++)
            {
                if (steps[step] == "-")
                {
                    for (int i = sounding; i < notes.Count; i++) notes[i] = notes[i] with { Length = notes[i].Length + length };
                    continue;
                }
                sounding = notes.Count;
                if (steps[step] != ".") Strike(steps[step], Bars * BeatsPerBar + step * length, length, level);
            }
            Bars++;
        }
        if (notes.Count == 0) throw new ContentException($"Part \"{bars}\": expected at least one note.");
    }

    internal Instrument Instrument { get; }
    internal float Pan { get; }
    internal int Bars { get; }
    internal IReadOnlyList<Note> Played => notes;

    /// <summary>The same, but silent in all other bars of its passage.</summary>
    public Part During(Range bars)
    {
        var part = (Part)MemberwiseClone();
        part.heard = bars;
        return part;
    }

    /// <summary>The same in another key, as many semitones higher. A drum's hits stay as they are.</summary>
    public Part Raised(int semitones)
    {
        var part = (Part)MemberwiseClone();
        part.notes = [.. notes.Select(note => note.Hertz == Untuned ? note : note with { Hertz = note.Hertz * Notes.Ratio(semitones) })];
        return part;
    }

    /// <summary>The same as one sings it: every phrase grows louder towards its highest note, and dies away after it.</summary>
    public Part Sung()
    {
        var part = (Part)MemberwiseClone();
        part.notes = [];
        for (int first = 0, next = 1; next <= notes.Count; next++)
        {
            if (next < notes.Count && notes[next].Start - notes[next - 1].Start - notes[next - 1].Length < Breath) continue;
            part.notes.AddRange(Shaped(notes[first..next]));
            first = next;
        }
        return part;
    }

    /// <summary>The steps of each bar.</summary>
    internal static string[][] Read(string bars) =>
    [
        .. from bar in bars.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
           select bar.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries),
    ];

    /// <summary>Its notes, repeated to fill that many bars. The last time may be cut short.</summary>
    internal IEnumerable<Note> Filling(int bars)
    {
        double opening = BeatsPerBar * heard.Start.GetOffset(bars), end = BeatsPerBar * heard.End.GetOffset(bars);
        return from round in Enumerable.Range(0, (bars + Bars - 1) / Bars)
               from note in notes
               let start = note.Start + round * Bars * BeatsPerBar
               where start >= opening && start < end
               select note with { Start = start, Length = Math.Min(note.Length, end - start) };
    }

    internal void Perform(Track track, Pace pace, int bars, float gain = 1)
    {
        var random = new Random(notes.Count);
        bool isSustained = Instrument.IsSustained;
        foreach (var alike in Filling(bars).GroupBy(note => (note.Hertz, Held: isSustained ? pace.Held(note) : 0)))
        {
            var strikes = alike.Select(note =>
                (pace.Seconds(note.Start) + Lateness * random.NextSingle(),
                    gain * note.Level * Stress(note.Start) * random.Stray(LevelStray)));
            int takes = isSustained ? 1 : Takes;
            foreach (var dealt in strikes.Index().GroupBy(strike => strike.Index % takes, strike => strike.Item))
                track.Play(Instrument.Take(dealt.Key, alike.Key.Hertz == Untuned ? DrumStray : 0), alike.Key.Hertz,
                    alike.Key.Held, dealt, Pan);
        }
    }

    static IEnumerable<Note> Shaped(List<Note> phrase)
    {
        var top = phrase.MaxBy(note => note.Hertz);
        double rise = top.Start - phrase[0].Start, fall = phrase[^1].Start - top.Start;
        return phrase.Select(note =>
        {
            double way = note.Start - top.Start, distance = way < 0 ? -way / rise : way > 0 ? way / fall : 0;
            return note with { Level = note.Level * Maths.Lerp(Top, Edge, (float)distance) };
        });
    }

    static float Stress(double start) => !double.IsInteger(start) ? OffBeat : start % 2 == 0 ? Accent : 1;

    void Strike(string step, double start, double length, float level)
    {
        foreach (string name in step.Split('+'))
            notes.Add(new Note(start, length, name is "x" or "o" ? Untuned : Notes.Hertz(name), name == "o" ? level * SoftHit : level));
    }
}
