namespace Benchmarks;

/// <summary>Loudness of a whole programme as broadcasters measure it (ITU-R BS.1770): weighted like the ear, and without its pauses.</summary>
sealed class Loudness
{
    /// <summary>Frames of a quarter of a block; blocks of 0.4 s overlap by three of them.</summary>
    const int Quarter = Audio.SampleRate / 10;
    const int QuartersInBlock = 4;

    /// <summary>They make 3 s, by which one tells a calm from a storm.</summary>
    const int QuartersInStretch = 30;

    /// <summary>Brings a full-scale sine in one ear to -3.01, as the standard wants it.</summary>
    const double Offset = -0.691;
    /// <summary>Blocks below the first count as silence, and so do those this far below the average of the others.</summary>
    const double Silence = -70, Pause = 10;

    /// <summary>Energy of what only a machine would hear.</summary>
    const double Nothing = 1e-12;

    /// <summary>A stretch this far below the average of all is no calm, but a pause.</summary>
    const double LongPause = 20;

    readonly Biquad[] shelves = [Biquad.HighShelf(1681.97, 4, 0.7072), Biquad.HighShelf(1681.97, 4, 0.7072)];
    readonly Biquad[] rumbles = [Biquad.HighPass(38.14, 0.5), Biquad.HighPass(38.14, 0.5)];
    readonly List<double> quarters = [];
    double energy;
    int frames;

    public double Lufs
    {
        get
        {
            var blocks = Blocks(QuartersInBlock);
            if (blocks.Count == 0) return double.NegativeInfinity;
            double gate = Level(blocks.Average()) - Pause;
            return Level(blocks.Where(block => Level(block) > gate).Average());
        }
    }

    /// <summary>A tenth of the time is quieter than the calm, and a twentieth louder than the storm (EBU Tech 3342).</summary>
    public (double Calm, double Storm) Range
    {
        get
        {
            var stretches = Blocks(QuartersInStretch);
            double gate = Level(stretches.Average()) - LongPause;
            double[] levels = [.. stretches.Select(Level).Where(level => level > gate).Order()];
            return (levels[levels.Length / 10], levels[levels.Length * 19 / 20]);
        }
    }

    /// <summary>The level of the softest stretch, were it silent.</summary>
    public double Softest => Enumerable.Range(0, quarters.Count - QuartersInStretch + 1)
        .Min(first => Level(quarters.Skip(first).Take(QuartersInStretch).Average() + Nothing));

    public static double Of(ReadOnlySpan<float> samples)
    {
        var loudness = new Loudness();
        loudness.Add(samples);
        return loudness.Lufs;
    }

    /// <param name="samples">Left and right in turn.</param>
    public void Add(ReadOnlySpan<float> samples)
    {
        for (int i = 0; i < samples.Length; i += 2)
        {
            for (int ear = 0; ear < 2; ear++)
            {
                double heard = rumbles[ear].Next(shelves[ear].Next(samples[i + ear]));
                energy += heard * heard;
            }
            if (++frames < Quarter) continue;
            quarters.Add(energy / frames);
            (energy, frames) = (0, 0);
        }
    }

    /// <summary>The energy of each stretch of so many quarters that is no silence.</summary>
    List<double> Blocks(int length) =>
    [
        .. Enumerable.Range(0, Math.Max(0, quarters.Count - length + 1))
            .Select(first => quarters.Skip(first).Take(length).Average())
            .Where(block => Level(block) > Silence),
    ];

    static double Level(double energy) => Offset + 10 * Math.Log10(energy);
}
