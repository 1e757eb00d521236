/*
 * Draws the emblem once for each size and hands the set to Raylib in one call, so that the desktop
 * can choose the size that suits it.
 */
using Raylib_cs;

namespace Corvalt;

/// <summary>The game's emblem on the title bar and the task bar.</summary>
static class WindowIcon
{
    static readonly int[] Sizes = [16, 32, 48, 128];

    public static unsafe void Set()
    {
        var bitmaps = Array.ConvertAll(Sizes, Emblem.Draw);
        var images = Array.ConvertAll(bitmaps, bitmap => new Raylib_cs.Image
        {
            Data = (void*)bitmap.GetPixels(),
            Width = bitmap.Width,
            Height = bitmap.Height,
            Mipmaps = 1,
            Format = PixelFormat.UncompressedR8G8B8A8,
        });
        // The images only point into the bitmaps' pixels, so the bitmaps are disposed after this
        // call.
        fixed (Raylib_cs.Image* first = images) Raylib.SetWindowIcons(first, images.Length);
        Array.ForEach(bitmaps, bitmap => bitmap.Dispose());
    }
}
