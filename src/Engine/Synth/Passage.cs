namespace Engine;

/// <summary>
/// One layer of a few bars of a song. Unlike a <see cref="Score"/> it is not brought to a loudness as a whole: each part keeps
/// its own, so an instrument is as loud in one section as in the next, and a thin section is quieter than a full one.
/// </summary>
/// <param name="parts">Each repeats to fill the bars. Its level is that of one of its notes, as a share of full scale.</param>
public sealed class Passage(Pace pace, int bars, Echo echo, params Part[] parts) : ISound
{
    /// <summary>Seconds left for the last notes to die away.</summary>
    const float RingOut = 1.5f;

    /// <summary>Seconds that the note is held by which a part's loudness is judged.</summary>
    const float TrialNote = 0.25f;

    /// <summary>Frames from its first bar line to its last.</summary>
    public int Span => Track.FramesOf(pace.Seconds(bars * Part.BeatsPerBar));

    public int Frames => Span + Track.FramesOf(RingOut);

    public float[] Render()
    {
        using var track = Perform();
        return track.Interleaved();
    }

    public short[] RenderPacked()
    {
        using var track = Perform();
        return track.Packed();
    }

    Track Perform()
    {
        var track = new Track(Frames);
        foreach (var part in parts) part.Perform(track, pace, bars, gain: 1 / NaturalLoudness(part));
        track.Polish(echo);
        return track;
    }

    /// <summary>The loudness of the part's middle note, struck as many times at once as its chords have notes.</summary>
    static float NaturalLoudness(Part part)
    {
        float hertz = part.Played.Select(note => note.Hertz).Order().ElementAt(part.Played.Count / 2);
        float voices = (float)part.Played.Count / part.Played.DistinctBy(note => note.Start).Count();
        using var trial = new Track(Track.FramesOf(part.Instrument.Length(TrialNote)));
        trial.Play(part.Instrument, hertz, TrialNote);
        return trial.LoudestMoment() * MathF.Sqrt(voices);
    }
}
