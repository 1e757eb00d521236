namespace Engine;

/// <summary>Turns a loud moment down instead of letting it clip, and leaves a quiet one as it is.</summary>
sealed class Limiter
{
    /// <summary>Above the knee the level bends towards the ceiling, which it never passes.</summary>
    const float Knee = 0.6f, Ceiling = 0.97f;

    /// <summary>A peak is forgotten over about 0.15 s: slowly enough not to bend the waves of the bass.</summary>
    const float Memory = 1 - 1 / (0.15f * Audio.SampleRate);

    float peak;

    public void Apply(Span<float> buffer)
    {
        for (int i = 0; i < buffer.Length; i += 2)
        {
            peak = MathF.Max(MathF.Max(Knee, peak * Memory), MathF.Max(MathF.Abs(buffer[i]), MathF.Abs(buffer[i + 1])));
            if (peak == Knee) continue;

            float gain = (Knee + (Ceiling - Knee) * MathF.Tanh((peak - Knee) / (Ceiling - Knee))) / peak;
            buffer[i] *= gain;
            buffer[i + 1] *= gain;
        }
    }
}
