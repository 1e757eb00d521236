/*
 * Add only collects bitmaps with their captions; Save lays them out in rows, draws them onto one
 * new bitmap and writes it as a PNG. The sheet owns what it was given until Dispose, so Save must
 * come before that, and a caller must not dispose a picture it has added.
 */
using SkiaSharp;

namespace Tour;

/// <summary>Pictures in rows on white paper, each with a caption.</summary>
sealed class ContactSheet(int cellWidth, int cellHeight, int columns) : IDisposable
{
    const int Caption = 18, Gap = 4;

    readonly List<(string Name, SKBitmap[] Pictures)> cells = [];

    /// <summary>The pictures share one cell, side by side; they shrink to fit it, and are the sheet's from now on.</summary>
    public void Add(string name, params SKBitmap[] pictures) => cells.Add((name, pictures));

    public void Save(string folder, string name)
    {
        int across = cellWidth + Gap, down = cellHeight + Caption;
        // Adding columns - 1 rounds the rows up: ten cells in four columns make 13 / 4 = 3 rows.
        // Fewer cells than columns make a narrower sheet.
        using var sheet = new SKBitmap(Math.Min(columns, cells.Count) * across, (cells.Count + columns - 1) / columns * down);
        using var canvas = new SKCanvas(sheet);
        using var font = new SKFont(SKTypeface.Default, 11);
        using var ink = new SKPaint { IsAntialias = true };
        canvas.Clear(SKColors.White);
        foreach (var (index, (caption, pictures)) in cells.Index())
        {
            float left = index % columns * across, top = index / columns * down;
            canvas.DrawText(caption, left + 2, top + cellHeight + Caption - 5, SKTextAlign.Left, font, ink);
            foreach (var picture in pictures)
            {
                // Height alone sets the scale, and 1 caps it: in a cell 270 high a picture of 720
                // shrinks to 0.375, while a smaller one keeps its size.
                float scale = MathF.Min(1, (float)cellHeight / picture.Height);
                using var image = SKImage.FromBitmap(picture);
                var place = SKRect.Create(left, top, picture.Width * scale, picture.Height * scale);
                canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
                left += place.Width;
            }
        }

        Console.WriteLine(sheet.SavePng(folder, name));
    }

    public void Dispose()
    {
        foreach (var picture in cells.SelectMany(cell => cell.Pictures)) picture.Dispose();
    }
}
