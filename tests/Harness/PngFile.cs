/*
 * Encodes a Skia bitmap as PNG and writes it into a folder, overwriting a file of the same name.
 */
using SkiaSharp;

namespace Harness;

public static class PngFile
{
    /// <summary>Makes the folder too. Returns the file.</summary>
    public static string SavePng(this SKBitmap picture, string folder, string name)
    {
        // CreateDirectory accepts an existing folder, and FullName makes the returned path
        // absolute.
        string file = Path.Combine(Directory.CreateDirectory(folder).FullName, $"{name}.png");
        using var png = picture.Encode(SKEncodedImageFormat.Png, quality: 100);
        File.WriteAllBytes(file, png.ToArray());
        return file;
    }
}
