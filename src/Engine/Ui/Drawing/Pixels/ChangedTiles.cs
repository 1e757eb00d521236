using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Finds what changed between two frames without anybody reporting it: each tile of the picture sums up
/// the stamps that touch it, in order, and a tile with the same sum as before looks the same.
/// </summary>
sealed class ChangedTiles
{
    const int Side = 32;
    const ulong Stir = 0x9E3779B97F4A7C15;

    readonly int width, height, columns;
    readonly List<SKRectI> areas = [];
    ulong[] sums, lastSums;

    public ChangedTiles(int width, int height)
    {
        (this.width, this.height, columns) = (width, height, (width + Side - 1) / Side);
        sums = new ulong[columns * ((height + Side - 1) / Side)];
        lastSums = [.. sums.Select(_ => ulong.MaxValue)];
    }

    /// <param name="hides">What lies beneath the area no longer counts.</param>
    public void Touch(SKRectI area, int signature, bool hides)
    {
        for (int row = area.Top / Side; row * Side < area.Bottom; row++)
        {
            for (int column = area.Left / Side; column * Side < area.Right; column++)
            {
                ref ulong sum = ref sums[row * columns + column];
                if (hides && area.Contains(AreaOf(column, row))) sum = 0;
                sum = (sum + (uint)signature + 1) * Stir;
            }
        }
    }

    /// <summary>Ready for the stamps of the next frame.</summary>
    public void Forget() => Array.Clear(sums);

    /// <summary>The next frame is compared with this one. The areas do not overlap.</summary>
    public ReadOnlySpan<SKRectI> Collect()
    {
        areas.Clear();
        for (int row = 0; row * Side < height; row++)
        {
            for (int column = 0; column < columns; column++)
            {
                int first = column;
                while (column < columns && sums[row * columns + column] != lastSums[row * columns + column]) column++;
                if (column > first) Add(new(first * Side, row * Side, Math.Min(column * Side, width), Math.Min((row + 1) * Side, height)));
            }
        }
        (sums, lastSums) = (lastSums, sums);
        return CollectionsMarshal.AsSpan(areas);
    }

    SKRectI AreaOf(int column, int row) =>
        new(column * Side, row * Side, Math.Min((column + 1) * Side, width), Math.Min((row + 1) * Side, height));

    void Add(SKRectI run)
    {
        foreach (ref var above in CollectionsMarshal.AsSpan(areas))
        {
            if ((above.Left, above.Right, above.Bottom) != (run.Left, run.Right, run.Top)) continue;
            above.Bottom = run.Bottom;
            return;
        }
        areas.Add(run);
    }
}
