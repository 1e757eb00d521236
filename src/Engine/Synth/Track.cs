namespace Engine;

/// <summary>Both ears' samples while a sound is put together.</summary>
sealed class Track(int frames)
{
    /// <summary>No sample of a finished sound is larger.</summary>
    const float Ceiling = 0.9f;

    /// <summary>Seconds over which the ear sums up loudness, roughly.</summary>
    const float LoudnessWindow = 0.15f;

    /// <summary>Seconds over which the very end is brought to silence.</summary>
    const float Closing = 0.005f;

    /// <summary>Takes away offset and rumble, which use up headroom unheard.</summary>
    static readonly Filter subsonic = new(Pass.High, 25, 25, 0.7f);

    /// <summary>Deep bass counts less towards loudness, as it does for the ear and for small speakers.</summary>
    static readonly Filter hearing = new(Pass.High, 120, 120, 0.5f);

    readonly float[] left = new float[frames], right = new float[frames];

    public static int FramesOf(double seconds) => (int)Math.Round(seconds * Audio.SampleRate);

    public void Add(float[] note, int start, float level = 1, float pan = 0)
    {
        float toLeft = level * MathF.Sqrt(1 - pan), toRight = level * MathF.Sqrt(1 + pan);
        for (int i = Math.Min(note.Length, frames - start) - 1; i >= 0; i--)
        {
            left[start + i] += note[i] * toLeft;
            right[start + i] += note[i] * toRight;
        }
    }

    /// <summary>What rings on past <paramref name="length"/> is laid over the start, so that a loop has no seam.</summary>
    public float[] Finish(int length, Echo? echo, float loudness)
    {
        echo?.Apply(left, right);
        subsonic.Apply(left);
        subsonic.Apply(right);

        var samples = new float[2 * length];
        float closing = FramesOf(Closing);
        for (int i = 0; i < frames; i++)
        {
            float open = MathF.Min(1, (frames - 1 - i) / closing);
            samples[2 * (i % length)] += left[i] * open;
            samples[2 * (i % length) + 1] += right[i] * open;
        }

        float peak = MathF.Max(samples.Max(), -samples.Min());
        if (peak == 0) return samples;

        float gain = MathF.Min(Ceiling / peak, MathF.Pow(10, loudness / 20) / LoudestMoment());
        foreach (ref float sample in samples.AsSpan()) sample *= gain;
        return samples;
    }

    float LoudestMoment()
    {
        var heard = new float[frames];
        for (int i = 0; i < frames; i++) heard[i] = (left[i] + right[i]) / 2;
        hearing.Apply(heard);

        int window = FramesOf(LoudnessWindow);
        double energy = 0, most = 0;
        for (int i = 0; i < frames; i++)
        {
            energy += heard[i] * heard[i] - (i < window ? 0 : heard[i - window] * heard[i - window]);
            most = Math.Max(most, energy);
        }
        return (float)Math.Sqrt(most / window);
    }
}
