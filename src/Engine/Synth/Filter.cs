/*
 * Filters samples in place in one pass, retuning at intervals and carrying two states from sample
 * to sample, both zero at the start of each call.
 */
namespace Engine;

enum Pass { Low, Band, High }

/// <summary>A two-pole state-variable filter whose cut-off glides from the first sample to the last.</summary>
sealed record Filter(Pass Pass, float From, float To, float Q)
{
    /// <summary>Samples between two tunings: too few to hear.</summary>
    const int TuningInterval = 16;

    /// <summary>
    /// Stays below half the sample rate, where the tangent in Apply would run to infinity.
    /// </summary>
    const float HighestCutOff = 0.45f * Audio.SampleRate;

    public void Apply(Span<float> samples)
    {
        float damping = 1 / Q, tuning = 0, scale = 0, bandState = 0, lowState = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            if (i % TuningInterval == 0)
            {
                // Equal times give equal ratios: from 200 to 800, halfway is 400.
                float cutOff = MathF.Min(HighestCutOff, From * MathF.Pow(To / From, (float)i / samples.Length));
                tuning = MathF.Tan(MathF.PI * cutOff / Audio.SampleRate);
                scale = 1 / (1 + tuning * (tuning + damping));
            }
            float band = scale * (bandState + tuning * (samples[i] - lowState));
            float low = lowState + tuning * band;
            bandState = 2 * band - bandState;
            lowState = 2 * low - lowState;
            // Times damping, the band peaks at 1 whatever Q is; high is what the other two leave
            // of the input.
            samples[i] = Pass switch { Pass.Low => low, Pass.Band => band * damping, _ => samples[i] - damping * band - low };
        }
    }
}
