using SkiaSharp;

namespace Benchmarks;

/// <summary>What a spectrogram shows of a song's form from afar: when it breaks, when the bass comes and goes, whatever the instruments.</summary>
/// <param name="Changes">The brightness of each field of a coarse picture, in per cent, beside the average of its row.</param>
sealed record SongForm(string Address, double[] Changes)
{
    const int Columns = 64, Rows = 12;

    public static void JudgeAll(Budgets budgets, List<SongForm> forms)
    {
        var (least, pair) = LeastDifference(forms);
        budgets.AtLeast($"forms of two songs differ least between {pair} (2.6 while all had one plan)", least, 4, "%");
    }

    public static (double Percent, string Pair) LeastDifference(List<SongForm> forms) => forms.SelectMany((form, i) => forms.Skip(i + 1)
        .Select(other => (form.DifferenceFrom(other), $"{form.Address} and {other.Address}"))).Min();

    public static SongForm Of(string address, ReadOnlySpan<float> samples)
    {
        using var picture = Spectrogram.Of(samples);
        double[] light = new double[Rows * Columns];
        for (int y = 0; y < picture.Height; y++)
        {
            for (int x = 0; x < picture.Width; x++)
            {
                picture.GetPixel(x, y).ToHsv(out _, out _, out float value);
                light[y * Rows / picture.Height * Columns + x * Columns / picture.Width] += value / (picture.Width * picture.Height) * light.Length;
            }
        }
        return new(address, [.. light.Chunk(Columns).SelectMany(row => row.Select(field => field - row.Average()))]);
    }

    double DifferenceFrom(SongForm other) => Math.Sqrt(Changes.Zip(other.Changes, (a, b) => (a - b) * (a - b)).Average());
}
