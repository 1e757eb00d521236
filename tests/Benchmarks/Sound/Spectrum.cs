namespace Benchmarks;

/// <summary>Energy in the bands that the ear tells apart: thirds of an octave, from the lowest that a laptop's speakers play to 13 kHz.</summary>
static class Spectrum
{
    public const int Bands = 17, BandsInOctave = 3;
    const double Lowest = 315;

    /// <summary>The share of a stretch over which it is faded in and out, so that its edges are not heard as clicks.</summary>
    const double Fade = 0.05;

    public static double Hertz(int band) => Lowest * Math.Pow(2, (double)band / BandsInOctave);

    /// <param name="samples">Of one ear, a power of two of them.</param>
    public static double[] Of(ReadOnlySpan<float> samples)
    {
        var waves = new Complex[samples.Length];
        double fading = Fade * samples.Length;
        for (int i = 0; i < samples.Length; i++)
            waves[i] = samples[i] * Math.Min(1, Math.Min(i, samples.Length - 1 - i) / fading);
        Transform(waves);

        var bands = new double[Bands];
        for (int i = 1; i < waves.Length / 2; i++)
        {
            int band = (int)Math.Round(BandsInOctave * Math.Log2((double)i * Audio.SampleRate / waves.Length / Lowest));
            double size = waves[i].Magnitude / waves.Length;
            if (band is >= 0 and < Bands) bands[band] += 2 * size * size;
        }
        return bands;
    }

    /// <summary>Decibels in each band: half of the moments have more.</summary>
    public static double[] Median(IReadOnlyCollection<double[]> moments) =>
    [
        .. Enumerable.Range(0, Bands).Select(band => (double)LandReport.Median(moments.Select(moment => (float)(10 * Math.Log10(moment[band] + 1e-12))))),
    ];

    /// <summary>Fast Fourier transform in place.</summary>
    public static void Transform(Complex[] waves)
    {
        int bits = BitOperations.Log2((uint)waves.Length);
        for (int i = 0; i < waves.Length; i++)
        {
            int mirrored = 0;
            for (int bit = 0; bit < bits; bit++) mirrored |= (i >> bit & 1) << (bits - 1 - bit);
            if (i < mirrored) (waves[i], waves[mirrored]) = (waves[mirrored], waves[i]);
        }
        for (int half = 1; half < waves.Length; half *= 2)
        {
            for (int i = 0; i < half; i++)
            {
                var turn = Complex.FromPolarCoordinates(1, -Math.PI * i / half);
                for (int low = i; low < waves.Length; low += 2 * half)
                {
                    var (near, far) = (waves[low], waves[low + half] * turn);
                    (waves[low], waves[low + half]) = (near + far, near - far);
                }
            }
        }
    }
}
