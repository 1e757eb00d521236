namespace Engine;

/// <summary>Keeps a sound that repeats from wearing on the ear: it climbs its scale, or strays a little.</summary>
sealed class Pitches
{
    /// <summary>The least by which a play's pitch differs from the one before, as a share of the whole spread.</summary>
    const float LeastChange = 0.2f;

    /// <summary>How many of a climb's highest steps it sways among once it has reached the last: that one alone would hammer.</summary>
    const int Summit = 5;

    // Its own numbers: whether a sound plays must never change what happens in the game.
    readonly Random random = new(1);
    readonly Dictionary<AudioClip, (float Time, int Climbed, float Stray)> lastPlays = [];

    public float Next(AudioClip clip)
    {
        if (clip.PitchSpread == 0 && clip.Climb.Count == 0) return 1;

        bool quick = lastPlays.TryGetValue(clip, out var last) && Clock.RealNow - last.Time <= clip.ClimbPause;
        int climbed = quick ? last.Climbed + 1 : 0;
        float stray = (last.Stray + Maths.Lerp(LeastChange, 1 - LeastChange, random.NextSingle())) % 1;
        lastPlays[clip] = (Clock.RealNow, climbed, stray);

        float step = clip.Climb.Count > 0 ? Notes.Ratio(clip.Climb[StepAfter(climbed, clip.Climb.Count)]) : 1;
        return step * (1 + clip.PitchSpread * (2 * stray - 1));
    }

    static int StepAfter(int climbed, int steps)
    {
        int last = steps - 1, way = Math.Min(Summit, steps) - 1;
        if (climbed <= last || way == 0) return Math.Min(climbed, last);
        return last - way + Math.Abs((climbed - last) % (2 * way) - way);
    }
}
