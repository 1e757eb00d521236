/*
 * Draws a picture column by column, each from the Fourier transform of a stretch of samples around
 * its moment, with both ears averaged.
 */
using SkiaSharp;

namespace Benchmarks;

/// <summary>A sound as a picture: time runs to the right, pitch upwards in octaves from 40 Hz, and what is loud is bright.</summary>
static class Spectrogram
{
    const int Height = 360, MostWidth = 1600, Stretch = 4096;
    const double Lowest = 40, Octaves = 8.7, Darkest = -95, Brightest = -35;

    /// <param name="samples">Left and right in turn.</param>
    public static SKBitmap Of(ReadOnlySpan<float> samples)
    {
        // One column for 256 frames within the limits: 48,000 frames give 187. The caller disposes
        // the picture.
        int frames = samples.Length / 2, width = Math.Clamp(frames / 256, 64, MostWidth);
        var picture = new SKBitmap(width, Height);
        var waves = new Complex[Stretch];
        for (int x = 0; x < width; x++)
        {
            // The stretch is centred on its column, so it may reach past either end, where silence
            // is assumed. The long keeps the product from overflowing in long songs.
            int start = (int)((long)x * frames / width) - Stretch / 2;
            for (int i = 0; i < Stretch; i++)
            {
                int at = 2 * (start + i);
                double window = 0.5 - 0.5 * Math.Cos(Math.Tau * i / Stretch);
                waves[i] = at >= 0 && at < samples.Length ? window * (samples[at] + samples[at + 1]) / 2 : 0;
            }
            Spectrum.Transform(waves);
            for (int y = 0; y < Height; y++)
            {
                double hertz = Lowest * Math.Pow(2, Octaves * (Height - y) / Height);
                // The window halves a sine's peak and the transform halves it again; the 4 makes
                // up for both.
                double level = 20 * Math.Log10(4 * waves[(int)(hertz * Stretch / Audio.SampleRate)].Magnitude / Stretch + 1e-9);
                float light = (float)Math.Clamp((level - Darkest) / (Brightest - Darkest), 0, 1);
                picture.SetPixel(x, y, SKColor.FromHsv(260 - 210 * light, 90 - 50 * light, 100 * light));
            }
        }
        return picture;
    }
}
