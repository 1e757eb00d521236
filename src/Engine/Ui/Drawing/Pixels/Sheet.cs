using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>The picture of the UI. It is given all stamps of a frame and prints again only where they differ from the last.</summary>
sealed class Sheet(int width, int height)
{
    /// <summary>
    /// An area is printed in bands of so many rows. Dozens of stamps lie on each pixel of a popup:
    /// a band stays in the processor's cache until the last of them is down.
    /// </summary>
    const int BandHeight = 32;

    /// <summary>Narrower stamps hide too little to be worth looking at.</summary>
    const int LeastCover = 256;

    readonly ChangedTiles tiles = new(width, height);
    readonly List<Stamp> stamps = [], stencils = [];
    readonly uint[] row = new uint[width + Blend.Slack], stencilRow = new uint[width];
    readonly Fades fades = new();

    /// <summary>
    /// The places of the stamps that hide whatever lies beneath them, such as the backdrop of a popup that fills the window.
    /// </summary>
    readonly List<int> covers = [];

    uint[] backdrops = [];
    int nextFade;

    public int Width => width;
    public int Height => height;
    public uint[] Pixels { get; } = new uint[width * height + Blend.Slack];

    public void Add(in Stamp stamp)
    {
        bool isCover = !fades.AreOpen && stamp.Area.Width >= LeastCover && stamp.IsOpaque;
        if (isCover) covers.Add(stamps.Count);
        tiles.Touch(stamp.Area, fades.Include(stamps.Count, stamp.Area, SignatureOf(stamp)), isCover);
        stamps.Add(stamp);
    }

    /// <summary>What is added until <see cref="EndFade"/> shows only that much, as a whole.</summary>
    public void BeginFade(float alpha) => fades.Begin(stamps.Count, alpha);

    public void EndFade() => fades.End();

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
        foreach (var area in changed)
        {
            for (int top = area.Top; top < area.Bottom; top += BandHeight)
                Print(new(area.Left, top, area.Right, Math.Min(top + BandHeight, area.Bottom)));
        }
        Discard();
        return changed;
    }

    /// <summary>Ends the frame and leaves the picture as it was.</summary>
    public void Discard()
    {
        tiles.Forget();
        stamps.Clear();
        stencils.Clear();
        covers.Clear();
        fades.Clear();
    }

    int SignatureOf(in Stamp stamp) =>
        stamp.Stencil is { } stencil ? HashCode.Combine(stamp.Signature, SignatureOf(stencils[stencil])) : stamp.Signature;

    void Print(SKRectI area)
    {
        for (int y = area.Top; y < area.Bottom; y++) Pixels.AsSpan(y * width + area.Left, area.Width).Clear();
        int first = FirstSeen(area);
        for (nextFade = 0; nextFade < fades.All.Length && fades.All[nextFade].First < first;) nextFade++;
        Print(area, first, stamps.Count, kept: 0);
    }

    int FirstSeen(SKRectI area)
    {
        for (int i = covers.Count - 1; i >= 0; i--)
            if (stamps[covers[i]].Area.Contains(area)) return covers[i];
        return 0;
    }

    /// <param name="kept">How many pixels of <see cref="backdrops"/> the fades around these stamps have in use.</param>
    void Print(SKRectI area, int first, int end, int kept)
    {
        for (int place = first; place < end;)
        {
            if (nextFade < fades.All.Length && fades.All[nextFade] is var fade && fade.First == place)
            {
                nextFade++;
                PrintFaded(SKRectI.Intersect(area, fade.Area), fade, kept);
                place = fade.End;
            }
            else Lay(CollectionsMarshal.AsSpan(stamps)[place++], area);
        }
    }

    // Printing at full strength and then bringing back a share of what lay beneath equals fading a picture of their own.
    void PrintFaded(SKRectI area, in Fade fade, int kept)
    {
        int needed = kept + area.Width * area.Height;
        if (backdrops.Length < needed + Blend.Slack) Array.Resize(ref backdrops, Math.Max(needed + Blend.Slack, 2 * backdrops.Length));

        for (int y = area.Top, at = kept; y < area.Bottom; y++, at += area.Width)
            Pixels.AsSpan(y * width + area.Left, area.Width).CopyTo(backdrops.AsSpan(at));
        Print(area, fade.First, fade.End, needed);
        for (int y = area.Top, at = kept; y < area.Bottom; y++, at += area.Width)
            Blend.FadeInto(Pixels.AsSpan(y * width + area.Left), backdrops.AsSpan(at), area.Width, fade.Share);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Lay(in Stamp stamp, SKRectI area)
    {
        int left = Math.Max(area.Left, stamp.Area.Left), count = Math.Min(area.Right, stamp.Area.Right) - left;
        if (count <= 0) return;

        bool straight = stamp is { Aligned: true, Portion: null, Stencil: null };
        for (int y = Math.Max(area.Top, stamp.Area.Top), bottom = Math.Min(area.Bottom, stamp.Area.Bottom); y < bottom; y++)
        {
            var target = Pixels.AsSpan(y * width + left);
            if (straight) stamp.LayRow(target, left, y, count);
            else Blend.Over(target, Read(stamp, left, y, count), count, stamp.Tint);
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
