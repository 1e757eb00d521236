using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>Stamps in a row that fade as one picture, so that none of them shows through another.</summary>
/// <param name="First">The place of its first stamp among those of the frame.</param>
/// <param name="Share">How much of it shows, in 256ths.</param>
record struct Fade(int First, uint Share)
{
    /// <summary>The place after its last stamp.</summary>
    public int End { get; set; }

    /// <summary>Around all its stamps.</summary>
    public SKRectI Area { get; set; }
}

/// <summary>The fades of a frame in the order in which they began; one may lie inside another.</summary>
sealed class Fades
{
    readonly List<Fade> all = [];
    readonly List<int> open = [];

    public ReadOnlySpan<Fade> All => CollectionsMarshal.AsSpan(all);

    public bool AreOpen => open.Count > 0;

    public void Begin(int nextStamp, float alpha)
    {
        open.Add(all.Count);
        all.Add(new(nextStamp, (uint)(alpha * 256 + 0.5f)));
    }

    public void End()
    {
        if (all[open[^1]].End == 0) all.RemoveAt(open[^1]);
        open.RemoveAt(open.Count - 1);
    }

    /// <summary>Takes a stamp into all fades that are open, and gives its signature as they change it.</summary>
    public int Include(int place, SKRectI area, int signature)
    {
        foreach (int index in open)
        {
            ref var fade = ref CollectionsMarshal.AsSpan(all)[index];
            (fade.Area, fade.End) = (fade.End == 0 ? area : SKRectI.Union(fade.Area, area), place + 1);
            signature = HashCode.Combine(signature, fade.Share, place - fade.First);
        }
        return signature;
    }

    public void Clear()
    {
        all.Clear();
        open.Clear();
    }
}
