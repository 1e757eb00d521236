/*
 * Filters a stream of samples one by one, with coefficients already divided by a0. The two fields
 * carry the past, so each stream needs its own instance and its samples in order.
 */
namespace Benchmarks;

/// <summary>A filter of the second order, which keeps its place between samples.</summary>
sealed class Biquad(double b0, double b1, double b2, double a1, double a2)
{
    double first, second;

    public static Biquad HighPass(double hertz, double q)
    {
        double k = Math.Tan(Math.PI * hertz / Audio.SampleRate), a0 = 1 + k / q + k * k;
        return new(1 / a0, -2 / a0, 1 / a0, 2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0);
    }

    /// <param name="gain">Decibels above the cut-off.</param>
    public static Biquad HighShelf(double hertz, double gain, double q)
    {
        // The tangent makes up for the bilinear transform's warping, so the cut-off lands on
        // hertz.
        double k = Math.Tan(Math.PI * hertz / Audio.SampleRate), a0 = 1 + k / q + k * k;
        double high = Math.Pow(10, gain / 20), middle = Math.Sqrt(high);
        return new((high + middle * k / q + k * k) / a0, 2 * (k * k - high) / a0, (high - middle * k / q + k * k) / a0,
            2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0);
    }

    public double Next(double sample)
    {
        double heard = b0 * sample + first;
        // Must use the old second, so it comes before the next line.
        first = b1 * sample - a1 * heard + second;
        second = b2 * sample - a2 * heard;
        return heard;
    }
}
