using SkiaSharp;

namespace Corvalt;

/// <summary>Which squares of a picture show anything. A software renderer pays for each pixel it blends, also for a clear one.</summary>
sealed class InkedTiles(int width, int height)
{
    const int Side = 32;

    readonly bool[,] inked = new bool[(width + Side - 1) / Side, (height + Side - 1) / Side];
    readonly List<SKRectI> strips = [];

    /// <summary>Looks again at the tiles that the area touches.</summary>
    public void Update(ReadOnlySpan<uint> pixels, SKRectI area)
    {
        for (int row = area.Top / Side; row * Side < area.Bottom; row++)
            for (int column = area.Left / Side; column * Side < area.Right; column++)
                inked[column, row] = HasInk(pixels, Strip(row, column, column + 1));
    }

    /// <summary>Covers all that shows, and nothing twice. The list is reused by the next call.</summary>
    public List<SKRectI> Strips()
    {
        strips.Clear();
        int columns = inked.GetLength(0);
        for (int row = 0; row < inked.GetLength(1); row++)
        {
            for (int column = 0; column < columns; column++)
            {
                int first = column;
                while (column < columns && inked[column, row]) column++;
                if (column > first) strips.Add(Strip(row, first, column));
            }
        }
        return strips;
    }

    SKRectI Strip(int row, int firstColumn, int endColumn) =>
        new(firstColumn * Side, row * Side, Math.Min(endColumn * Side, width), Math.Min((row + 1) * Side, height));

    bool HasInk(ReadOnlySpan<uint> pixels, SKRectI tile)
    {
        for (int y = tile.Top; y < tile.Bottom; y++)
            if (pixels.Slice(y * width + tile.Left, tile.Width).ContainsAnyExcept(0u)) return true;
        return false;
    }
}
