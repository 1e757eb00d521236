namespace Engine;

/// <summary>Parts played together; the shorter ones repeat to fill the longest.</summary>
public sealed class Score : ISound
{
    /// <summary>Notes between the beats are this much softer, as a player's would be.</summary>
    const float OffBeat = 0.8f;

    readonly float tempo, loudness;
    readonly Part[] parts;
    readonly int bars;

    /// <param name="tempo">Beats a minute.</param>
    /// <param name="loudness">Decibels below full scale at its loudest moment.</param>
    public Score(float tempo, float loudness, params Part[] parts)
    {
        (this.tempo, this.loudness, this.parts) = (tempo, loudness, parts);
        bars = parts.Max(part => part.Bars);
        if (parts.FirstOrDefault(part => bars % part.Bars != 0) is { } odd)
            throw new ContentException($"Score of {bars} bars: expected parts that fill it by repeating, found one of {odd.Bars} bars.");
    }

    /// <summary>A loop ends on its last bar line and rings on into its first bar; otherwise it ends when it has rung out.</summary>
    public bool Loops { get; init; }

    /// <summary>Beats by which the eighths between the beats come late; a sixth is a full shuffle.</summary>
    public float Swing { get; init; }

    public Echo? Echo { get; init; }

    public int Frames => Track.FramesOf(Loops ? Seconds(bars * Part.BeatsPerBar) : RungOut());

    public float[] Render()
    {
        var track = new Track(Track.FramesOf(RungOut()));
        var known = new Dictionary<(Instrument, float Hertz, float Held), float[]>();
        foreach (var (part, note, start) in Performance())
        {
            var key = (part.Instrument, note.Hertz, Held: Held(note));
            if (!known.TryGetValue(key, out var samples)) known[key] = samples = part.Instrument.Play(note.Hertz, key.Held);
            track.Add(samples, Track.FramesOf(start), note.Level * (double.IsInteger(note.Start) ? 1 : OffBeat), part.Pan);
        }
        return track.Finish(Frames, Echo, loudness);
    }

    IEnumerable<(Part Part, Part.Note Note, double Start)> Performance() =>
        from part in parts
        from round in Enumerable.Range(0, bars / part.Bars)
        from note in part.Played
        select (part, note, Seconds(round * part.Bars * Part.BeatsPerBar + Swung(note.Start)));

    double RungOut() => Performance().Max(played => played.Start + played.Part.Instrument.Length(Held(played.Note))) + (Echo?.Seconds ?? 0);

    float Held(Part.Note note) => (float)Seconds(Swung(note.Start + note.Length) - Swung(note.Start));

    double Swung(double beat) => beat + Swing * (1 - Math.Abs(2 * (beat % 1) - 1));

    double Seconds(double beats) => beats * 60 / tempo;
}
