namespace Benchmarks;

/// <summary>What small speakers leave of an effect.</summary>
/// <param name="Lost">Decibels that its loudest moment loses where nothing below 300 Hz is played.</param>
sealed record EffectSound(string Address, double Lost)
{
    const int Moment = Audio.SampleRate * 15 / 100;
    const double LowestOfLaptop = 300;

    /// <summary>What a player must not miss on any speaker.</summary>
    static readonly string[] threats = ["roar", "slam", "worm", "telegraph", "hurt", "shot", "health"];

    public static void JudgeAll(Budgets budgets, List<AudioClip> effects)
    {
        var worst = effects.Where(effect => threats.Any(effect.Address.Contains)).Select(Of).MaxBy(effect => effect.Lost)!;
        budgets.AtMost($"a laptop's speakers take most from {worst.Address}", worst.Lost, 9, "dB");
    }

    static EffectSound Of(AudioClip clip)
    {
        float[] samples = clip.Takes[0].Layers[0].Render();
        double[] heard = [.. Enumerable.Range(0, samples.Length / 2).Select(frame => (double)(samples[2 * frame] + samples[2 * frame + 1]) / 2)];
        // Together they cut off as steeply as a small box does.
        Biquad[] speaker = [Biquad.HighPass(LowestOfLaptop, 0.541), Biquad.HighPass(LowestOfLaptop, 1.307)];
        return new(clip.Address, LoudestMoment(heard) - LoudestMoment([.. heard.Select(sample => speaker[1].Next(speaker[0].Next(sample)))]));
    }

    static double LoudestMoment(double[] samples)
    {
        double energy = 0, most = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            energy += samples[i] * samples[i] - (i < Moment ? 0 : samples[i - Moment] * samples[i - Moment]);
            most = Math.Max(most, energy);
        }
        return 10 * Math.Log10(most / Moment);
    }
}
