namespace Engine;

/// <summary>The bare waves of a tone, before drive, filter and envelope.</summary>
static class Oscillator
{
    /// <summary>Cycles a sample above which a tone is left out: it would fold back as a false note.</summary>
    const float HighestStep = 0.42f;

    /// <summary>A modulator has fallen to 5 % after its time.</summary>
    const float ModulatorFall = 3;

    public static void Fill(Span<float> samples, Tone tone, float hertz, Random random)
    {
        if (tone.Wave == Wave.Noise) FillWithNoise(samples, random);
        else if (tone.Wave == Wave.Pluck) Pluck(samples, tone.Pitch * hertz, random);
        else Cycle(samples, tone, hertz);
    }

    static void FillWithNoise(Span<float> samples, Random random)
    {
        foreach (ref float sample in samples) sample = 2 * random.NextSingle() - 1;
    }

    static void Cycle(Span<float> samples, Tone tone, float hertz)
    {
        float phase = 0, modulatorPhase = 0, start = tone.Pitch * hertz / Audio.SampleRate;
        var (sweep, modulator, wobble, wave) = (tone.Sweep, tone.Modulator, tone.Wobble, tone.Wave);
        for (int i = 0; i < samples.Length; i++)
        {
            float time = (float)i / Audio.SampleRate, step = start, at = phase;
            if (sweep is var (to, seconds)) step *= MathF.Pow(to / tone.Pitch, MathF.Min(1, time / seconds));
            if (wobble is var (rate, share)) step *= 1 + share * MathF.Sin(MathF.Tau * rate * time);
            if (modulator is var (ratio, depth, fall))
            {
                at = Wrap(at + depth / MathF.Tau * MathF.Exp(-ModulatorFall * time / fall) * MathF.Sin(MathF.Tau * modulatorPhase));
                modulatorPhase = Wrap(modulatorPhase + step * ratio);
            }
            samples[i] = step < HighestStep ? Shape(wave, at, step) : 0;
            phase = Wrap(phase + step);
        }
    }

    /// <summary>All rise in the same half of the cycle, so that two tones of one pitch add up and never cancel.</summary>
    static float Shape(Wave wave, float phase, float step) => wave switch
    {
        Wave.Triangle => 1 - 4 * MathF.Abs(Wrap(phase + 0.25f) - 0.5f),
        Wave.Saw => 1 - 2 * phase + Rounding(phase, step),
        Wave.Square => (phase < 0.5f ? 1 : -1) + Rounding(phase, step) - Rounding(Wrap(phase + 0.5f), step),
        _ => MathF.Sin(MathF.Tau * phase),
    };

    /// <summary>Spreads a wave's jump over the two samples around it, which takes away most aliasing.</summary>
    static float Rounding(float phase, float step)
    {
        float nearness = 1 - MathF.Min(phase, 1 - phase) / step;
        return nearness <= 0 ? 0 : nearness * nearness * (phase < 0.5f ? -1 : 1);
    }

    /// <summary>A burst of noise that runs round a string and loses its highs on each turn.</summary>
    static void Pluck(Span<float> samples, float hertz, Random random)
    {
        // Averaging two neighbours delays by half a sample, which would put high strings out of tune.
        float period = MathF.Max(2, Audio.SampleRate / hertz - 0.5f), share = Wrap(period);
        int whole = (int)period;
        var burst = samples[..Math.Min(samples.Length, whole + 2)];
        FillWithNoise(burst, random);

        float mean = 0;
        foreach (float sample in burst) mean += sample / burst.Length;
        foreach (ref float sample in burst) sample -= mean;

        for (int i = burst.Length; i < samples.Length; i++)
            samples[i] = ((1 - share) * samples[i - whole] + samples[i - whole - 1] + share * samples[i - whole - 2]) / 2;
    }

    static float Wrap(float phase) => phase - MathF.Floor(phase);
}
