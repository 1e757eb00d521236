using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>One raster at its place in the picture. A frame of UI is a list of these.</summary>
struct Stamp
{
    public Raster Source;

    /// <summary>How many more times its middle column stands.</summary>
    public int Stretch;

    /// <summary>From pixels of the picture to those of the stretched source.</summary>
    public Matrix3x2 ToSource;

    /// <summary>Its pixels fall on those of the picture one to one.</summary>
    public bool Aligned;

    /// <summary>The pixels of the picture that it may touch.</summary>
    public SKRectI Area;

    public Tint Tint;

    /// <summary>The part of it that shows, where <see cref="Area"/> cannot say so.</summary>
    public Portion? Portion;

    /// <summary>The place among the frame's stencils of the one it is cut to.</summary>
    public int? Stencil;

    /// <summary>Nothing beneath it can be seen.</summary>
    public readonly bool IsOpaque => this is { Aligned: true, Portion: null, Stencil: null } && Tint.IsOpaque && Source.IsOpaque;

    readonly int Middle => Source.Width / 2;

    /// <summary>
    /// Differs whenever it would look different, its stencil aside. (Skia hashes a rectangle only with OpenSSL, which may be missing.)
    /// </summary>
    public readonly int Signature =>
        HashCode.Combine(Source.Id, Stretch, ToSource, (Area.Left, Area.Top, Area.Right, Area.Bottom), Tint, Portion);

    /// <summary>Lays one row of an aligned, uncut stamp straight from its source.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public readonly void LayRow(Span<uint> target, int left, int y, int count)
    {
        int column = left + (int)ToSource.M31;
        ReadOnlySpan<uint> row = Source.Pixels.AsSpan(Source.IndexOf(0, y + (int)ToSource.M32));
        if (Stretch == 0)
        {
            Blend.Over(target, row[column..], count, Tint);
            return;
        }
        int start = Math.Clamp(Middle - column, 0, count), end = Math.Clamp(Middle + Stretch - column, 0, count);
        if (start > 0) Blend.Over(target, row[column..], start, Tint);
        if (end > start) Blend.Over(target[start..], row[Middle], end - start, Tint);
        if (count > end) Blend.Over(target[end..], row[(column + end - Stretch)..], count - end, Tint);
    }

    /// <summary>What it shows along one row of the picture, untinted, however it is turned, scaled or filled.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public readonly void ReadRow(Span<uint> row, int left, int y)
    {
        const int One = 1 << 16;
        var step = new Vector2(ToSource.M11, ToSource.M12);
        long du = (long)(step.X * One), dv = (long)(step.Y * One);

        // Counted from the edge of the stamp: a part that is printed again then has the very pixels of the whole.
        var edge = Vector2.Transform(new(Area.Left + 0.5f, y + 0.5f), ToSource);
        long u = (long)((edge.X - 0.5f) * One) + du * (left - Area.Left);
        long v = (long)((edge.Y - 0.5f) * One) + dv * (left - Area.Left);
        int width = Source.Width + Stretch, plainFrom = Middle - 1, plainTo = Middle + Stretch;

        for (int i = 0; i < row.Length; i++, u += du, v += dv)
        {
            long column = u >> 16, line = v >> 16;
            uint right = (uint)(u >> 8) & 255, down = (uint)(v >> 8) & 255;
            if (column < -1 || column >= width || line < -1 || line >= Source.Height) row[i] = 0;
            else if (Stretch == 0 || column < plainFrom) row[i] = Source.Mix((int)column, (int)line, right, down);
            else if (column >= plainTo) row[i] = Source.Mix((int)column - Stretch, (int)line, right, down);
            else
            {
                int run = dv == 0 && du > 0 ? (int)Math.Clamp(((long)plainTo * One - u) / du, 1, row.Length - i) : 1;
                row.Slice(i, run).Fill(Source.Mix(Middle, (int)line, 0, down));
                i += run - 1;
                u += du * (run - 1);
            }
        }
        Portion?.Cut(row, edge + step * (left - Area.Left), step, new(width, Source.Height));
    }
}
