namespace Engine;

/// <summary>A jingle: parts played together until they have rung out; the shorter ones repeat to fill the longest.</summary>
public sealed class Score : ISound
{
    readonly Pace pace;
    readonly float loudness;
    readonly Part[] parts;
    readonly int bars;

    /// <param name="tempo">Beats a minute.</param>
    /// <param name="loudness">Decibels below full scale at its loudest moment.</param>
    public Score(float tempo, float loudness, params Part[] parts)
    {
        pace = new Pace(tempo);
        this.loudness = loudness;
        this.parts = parts;
        bars = parts.Max(part => part.Bars);
        if (parts.FirstOrDefault(part => bars % part.Bars != 0) is { } odd)
            throw new ContentException($"Score of {bars} bars: expected parts that fill it by repeating, found one of {odd.Bars} bars.");
    }

    public Echo? Echo { get; init; }

    public int Frames => Track.FramesOf(RungOut());

    public float[] Render()
    {
        using var track = new Track(Frames);
        foreach (var part in parts) part.Perform(track, pace, bars);
        return track.Finish(Echo, loudness);
    }

    double RungOut() => (Echo?.Seconds ?? 0)
        + parts.Max(part => part.Filling(bars).Max(note => pace.Seconds(note.Start) + part.Instrument.Length(pace.Held(note))));
}
