/*
 * Renders samples in the four looks of the Looks table, saves each picture as a PNG and joins the
 * four on one sheet. Run makes a single SampleSheets and hands it the samples; Take opens the
 * sample afresh for each look, draws the picture into that look's rectangle and gathers the faults
 * that Inspection finds.
 */
using Content;
using Corvalt;
using SkiaSharp;
using static Harness.SampleVisit;

namespace Tour;

/// <summary>Photographs samples wide and upright in both languages: each look alone, and the four together on a sheet.</summary>
/// <param name="withWorld">The garage or the battle is drawn behind the interface, which needs a screen.</param>
sealed class SampleSheets(string folder, bool withWorld)
{
    /// <summary>
    /// The rectangles in Looks fill this exactly: across, 956 + 2 + 540 + 2 + 540 = 2040; down, 538
    /// + 4 + 538 or 60 + 960 + 60 = 1080. Change them together.
    /// </summary>
    const int SheetWidth = 2040, SheetHeight = 1080;

    static readonly (string Name, (int Width, int Height) Window, string Language, SKRect OnSheet)[] Looks =
    [
        ("wide-en", Wide, English, SKRect.Create(0, 0, 956, 538)),
        ("wide-ru", Wide, Russian, SKRect.Create(0, 542, 956, 538)),
        ("upright-en", Upright, English, SKRect.Create(958, 60, 540, 960)),
        ("upright-ru", Upright, Russian, SKRect.Create(1500, 60, 540, 960)),
    ];

    public static void Run(string folder, string[] words)
    {
        const string WithWorld = "--world";
        SampleArea.Named(words.Except([WithWorld])).ForEach(new SampleSheets(folder, words.Contains(WithWorld)).Take);
    }

    /// <summary>Prints the sheet's file, and under it whatever the tests would object to.</summary>
    void Take(Sample sample)
    {
        using var sheet = new SKBitmap(SheetWidth, SheetHeight);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColors.Black);
        List<string> faults = [];
        foreach (var look in Looks)
        {
            // Declared before the game, so it is disposed after it; a null here is skipped by
            // using.
            using var display = withWorld ? new Display(look.Window, Quality.Full) : null;
            using var game = new SampleVisit();
            var shown = game.Open(sample, look.Window, look.Language);
            using var picture = display?.Photograph() ?? EngineTest.Picture(Theme.Night.Top).Bitmap;
            using var image = SKImage.FromBitmap(picture);
            canvas.DrawImage(image, look.OnSheet, new SKSamplingOptions(SKCubicResampler.Mitchell));
            Save(picture, $"{sample.Name}.{look.Name}");
            faults.AddRange(Inspection.Faults(shown).Select(fault => $"  {look.Name}: {fault}"));
        }
        // Save runs while the text is put together, so the sheet is on disk before its path is
        // printed.
        Console.WriteLine(string.Join('\n', [Save(sheet, sample.Name), .. faults]));
    }

    string Save(SKBitmap picture, string name)
    {
        string file = Path.Combine(Directory.CreateDirectory(folder).FullName, $"{name}.png");
        using var pixels = picture.PeekPixels();
        // The lightest compression trades larger files for speed; PNG loses no pixels at any
        // level.
        using var png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 1))!;
        File.WriteAllBytes(file, png.AsSpan());
        return file;
    }
}
