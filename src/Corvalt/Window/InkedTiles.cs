using SkiaSharp;

namespace Corvalt;

/// <summary>Which squares of a picture show anything. A software renderer pays for each pixel it blends, also for a clear one.</summary>
sealed class InkedTiles(int width, int height)
{
    const int Side = 32;
    const uint LeastOpaque = 0xFF000000;

    readonly Ink[,] inks = new Ink[(width + Side - 1) / Side, (height + Side - 1) / Side];
    readonly List<SKRectI> strips = [];
    int opaqueTiles;

    enum Ink : byte { None, Some, Opaque }

    /// <summary>Nothing shows through anywhere.</summary>
    public bool IsOpaque => opaqueTiles == inks.Length;

    /// <summary>Looks again at the tiles that the area touches.</summary>
    public void Update(ReadOnlySpan<uint> pixels, SKRectI area)
    {
        for (int row = area.Top / Side; row * Side < area.Bottom; row++)
        {
            for (int column = area.Left / Side; column * Side < area.Right; column++)
            {
                if (inks[column, row] == Ink.Opaque) opaqueTiles--;
                inks[column, row] = InkOf(pixels, Strip(row, column, column + 1));
                if (inks[column, row] == Ink.Opaque) opaqueTiles++;
            }
        }
    }

    /// <summary>Covers all that shows, and nothing twice. The list is reused by the next call.</summary>
    public List<SKRectI> Strips()
    {
        strips.Clear();
        int columns = inks.GetLength(0);
        for (int row = 0; row < inks.GetLength(1); row++)
        {
            for (int column = 0; column < columns; column++)
            {
                int first = column;
                while (column < columns && inks[column, row] != Ink.None) column++;
                if (column > first) strips.Add(Strip(row, first, column));
            }
        }
        return strips;
    }

    SKRectI Strip(int row, int firstColumn, int endColumn) =>
        new(firstColumn * Side, row * Side, Math.Min(endColumn * Side, width), Math.Min((row + 1) * Side, height));

    Ink InkOf(ReadOnlySpan<uint> pixels, SKRectI tile)
    {
        var (isClear, isOpaque) = (true, true);
        for (int y = tile.Top; y < tile.Bottom && (isClear || isOpaque); y++)
        {
            var line = pixels.Slice(y * width + tile.Left, tile.Width);
            isClear = isClear && !line.ContainsAnyExcept(0u);
            isOpaque = isOpaque && !line.ContainsAnyExceptInRange(LeastOpaque, uint.MaxValue);
        }
        return isClear ? Ink.None : isOpaque ? Ink.Opaque : Ink.Some;
    }
}
