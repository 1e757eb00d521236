namespace Engine;

/// <summary>Keeps a sound that repeats from wearing on the ear: it climbs its scale, or strays a little.</summary>
sealed class Pitches
{
    /// <summary>The least by which a play's pitch differs from the one before, as a share of the whole spread.</summary>
    const float LeastChange = 0.2f;

    // Its own numbers: whether a sound plays must never change what happens in the game.
    readonly Random random = new(1);
    readonly Dictionary<AudioClip, (float Time, int Step, float Stray)> lastPlays = [];

    public float Next(AudioClip clip)
    {
        if (clip.PitchSpread == 0 && clip.Climb.Count == 0) return 1;

        bool quick = lastPlays.TryGetValue(clip, out var last) && Clock.RealNow - last.Time <= clip.ClimbPause;
        int step = quick ? Math.Min(last.Step + 1, clip.Climb.Count - 1) : 0;
        float stray = (last.Stray + Maths.Lerp(LeastChange, 1 - LeastChange, random.NextSingle())) % 1;
        lastPlays[clip] = (Clock.RealNow, step, stray);

        float climbed = clip.Climb.Count > 0 ? Notes.Ratio(clip.Climb[step]) : 1;
        return climbed * (1 + clip.PitchSpread * (2 * stray - 1));
    }
}
