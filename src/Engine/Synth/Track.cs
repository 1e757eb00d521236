using System.Buffers;

namespace Engine;

/// <summary>Both ears' samples while a sound is put together. They are borrowed, since music is rendered all through a battle.</summary>
sealed class Track(int frames) : IDisposable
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

    /// <summary>Long enough for a section. The runtime's shared pool would keep megabytes for every thread that ever rendered.</summary>
    public static readonly ArrayPool<float> Buffers = ArrayPool<float>.Create(maxArrayLength: 1 << 20, maxArraysPerBucket: 3);

    readonly float[] left = Silence(frames), right = Silence(frames);

    public static int FramesOf(double seconds) => (int)Math.Round(seconds * Audio.SampleRate);

    public void Dispose()
    {
        Buffers.Return(left);
        Buffers.Return(right);
    }

    /// <param name="strikes">When the note is played, and how hard; none is once, at the start.</param>
    public void Play(
        Instrument instrument, float hertz, float held, IEnumerable<(double Seconds, float Level)>? strikes = null, float pan = 0)
    {
        int length = FramesOf(instrument.Length(held));
        float[] note = Silence(length);
        instrument.Play(hertz, held, note.AsSpan(0, length));
        foreach (var (seconds, level) in strikes ?? [(0, 1)])
        {
            int start = FramesOf(seconds);
            float toLeft = level * MathF.Sqrt(1 - pan), toRight = level * MathF.Sqrt(1 + pan);
            for (int i = Math.Min(length, frames - start) - 1; i >= 0; i--)
            {
                left[start + i] += note[i] * toLeft;
                right[start + i] += note[i] * toRight;
            }
        }
        Buffers.Return(note);
    }

    /// <summary>Adds the room, takes away the rumble and closes the end.</summary>
    public void Polish(Echo? echo)
    {
        echo?.Apply(left.AsSpan(0, frames), right.AsSpan(0, frames));
        int closing = FramesOf(Closing);
        foreach (float[] ear in (ReadOnlySpan<float[]>)[left, right])
        {
            subsonic.Apply(ear.AsSpan(0, frames));
            for (int back = 0; back < Math.Min(closing, frames); back++) ear[frames - 1 - back] *= (float)back / closing;
        }
    }

    public float[] Interleaved()
    {
        var samples = new float[2 * frames];
        for (int i = 0; i < frames; i++) (samples[2 * i], samples[2 * i + 1]) = (left[i], right[i]);
        return samples;
    }

    public short[] Packed()
    {
        var samples = new short[2 * frames];
        for (int i = 0; i < frames; i++) (samples[2 * i], samples[2 * i + 1]) = (ISound.Pack(left[i]), ISound.Pack(right[i]));
        return samples;
    }

    /// <summary>Polished, interleaved and brought to a loudness.</summary>
    public float[] Finish(Echo? echo, float loudness)
    {
        Polish(echo);
        float[] samples = Interleaved();
        float peak = MathF.Max(samples.Max(), -samples.Min());
        if (peak == 0) return samples;

        float gain = MathF.Min(Ceiling / peak, MathF.Pow(10, loudness / 20) / LoudestMoment());
        foreach (ref float sample in samples.AsSpan()) sample *= gain;
        return samples;
    }

    public float LoudestMoment()
    {
        float[] heard = Silence(frames);
        for (int i = 0; i < frames; i++) heard[i] = (left[i] + right[i]) / 2;
        hearing.Apply(heard.AsSpan(0, frames));

        int window = FramesOf(LoudnessWindow);
        double energy = 0, most = 0;
        for (int i = 0; i < frames; i++)
        {
            energy += heard[i] * heard[i] - (i < window ? 0 : heard[i - window] * heard[i - window]);
            most = Math.Max(most, energy);
        }
        Buffers.Return(heard);
        return (float)Math.Sqrt(most / window);
    }

    static float[] Silence(int length)
    {
        float[] samples = Buffers.Rent(length);
        Array.Clear(samples, 0, length);
        return samples;
    }
}
