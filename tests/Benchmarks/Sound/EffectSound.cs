namespace Benchmarks;

/// <summary>One effect by itself.</summary>
/// <param name="Loudest">Decibels below full scale of its loudest 0.15 s.</param>
/// <param name="LeftOnLaptop">The same on speakers that play nothing below 300 Hz.</param>
sealed record EffectSound(string Address, int Takes, double Loudest, double LeftOnLaptop)
{
    const int Window = Audio.SampleRate * 15 / 100;
    const double LowestOfLaptop = 300;

    public double Lost => Loudest - LeftOnLaptop;

    public static EffectSound Of(AudioClip clip)
    {
        float[] samples = clip.Takes[0].Layers[0].Render();
        double[] heard = [.. Enumerable.Range(0, samples.Length / 2).Select(frame => (double)(samples[2 * frame] + samples[2 * frame + 1]) / 2)];
        // A fourth-order Butterworth.
        Biquad[] speaker = [Biquad.HighPass(LowestOfLaptop, 0.541), Biquad.HighPass(LowestOfLaptop, 1.307)];
        return new(clip.Address, clip.Takes.Count, LoudestMoment(heard), LoudestMoment([.. heard.Select(sample => speaker[1].Next(speaker[0].Next(sample)))]));
    }

    static double LoudestMoment(double[] samples)
    {
        double energy = 0, most = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            energy += samples[i] * samples[i] - (i < Window ? 0 : samples[i - Window] * samples[i - Window]);
            most = Math.Max(most, energy);
        }
        return 10 * Math.Log10(most / Window);
    }
}
