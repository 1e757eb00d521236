using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>The picture of the UI. It is given all stamps of a frame and prints again only where they differ from the last.</summary>
sealed class Sheet(int width, int height)
{
    readonly ChangedTiles tiles = new(width, height);
    readonly List<Stamp> stamps = [], stencils = [];
    readonly uint[] row = new uint[width + Blend.Slack], stencilRow = new uint[width];

    public int Width => width;
    public int Height => height;
    public uint[] Pixels { get; } = new uint[width * height + Blend.Slack];

    public void Add(in Stamp stamp)
    {
        stamps.Add(stamp);
        tiles.Touch(stamp.Area, SignatureOf(stamp));
    }

    /// <summary>A stamp that is not printed: others are cut to its shape.</summary>
    public int AddStencil(in Stamp stamp)
    {
        stencils.Add(stamp);
        return stencils.Count - 1;
    }

    /// <summary>Ends the frame and tells what changed.</summary>
    public ReadOnlySpan<SKRectI> Print()
    {
        var changed = tiles.Collect();
        foreach (var area in changed) Print(area);
        stamps.Clear();
        stencils.Clear();
        return changed;
    }

    int SignatureOf(in Stamp stamp) =>
        stamp.Stencil is { } stencil ? HashCode.Combine(stamp.Signature, SignatureOf(stencils[stencil])) : stamp.Signature;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Print(SKRectI area)
    {
        for (int y = area.Top; y < area.Bottom; y++) Pixels.AsSpan(y * width + area.Left, area.Width).Clear();

        foreach (ref var stamp in CollectionsMarshal.AsSpan(stamps))
        {
            int left = Math.Max(area.Left, stamp.Area.Left), count = Math.Min(area.Right, stamp.Area.Right) - left;
            if (count <= 0) continue;

            bool straight = stamp is { Aligned: true, Portion: null, Stencil: null };
            for (int y = Math.Max(area.Top, stamp.Area.Top), bottom = Math.Min(area.Bottom, stamp.Area.Bottom); y < bottom; y++)
            {
                var target = Pixels.AsSpan(y * width + left);
                if (straight) stamp.LayRow(target, left, y, count);
                else Blend.Over(target, Read(stamp, left, y, count), count, stamp.Tint);
            }
        }
    }

    uint[] Read(in Stamp stamp, int left, int y, int count)
    {
        stamp.ReadRow(row.AsSpan(0, count), left, y);
        for (int? next = stamp.Stencil; next is { } stencil; next = stencils[stencil].Stencil)
        {
            stencils[stencil].ReadRow(stencilRow.AsSpan(0, count), left, y);
            for (int i = 0; i < count; i++)
                if (stencilRow[i] >> 24 is var cover and < 255) row[i] = Blend.Lerp(0, row[i], cover);
        }
        return row;
    }
}
