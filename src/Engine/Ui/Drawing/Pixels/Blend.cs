using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Lays rows of premultiplied pixels over each other. A UI is thousands of small pictures, and a call into Skia
/// costs more than all the pixels of a letter; so Skia draws each picture once, and this puts them together.
/// </summary>
static class Blend
{
    /// <summary>Rows are worked in whole vectors: every buffer has this many spare pixels at its end.</summary>
    public static int Slack => Vector<uint>.Count;

    /// <summary>Two channels of a pixel with room between them, so that one multiplication serves both.</summary>
    const uint EveryOther = 0x00FF00FF;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Over(Span<uint> target, ReadOnlySpan<uint> source, int count, Tint tint)
    {
        for (int i = 0; i < count; i += Slack)
        {
            var pixels = new Vector<uint>(source[i..]) & FirstLanes(count - i);
            if (pixels != Vector<uint>.Zero) Over(target[i..], Scale(pixels, new(tint.RedBlue), new(tint.GreenAlpha)));
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Over(Span<uint> target, uint pixel, int count, Tint tint)
    {
        var pixels = Scale(new(pixel), new(tint.RedBlue), new(tint.GreenAlpha));
        if (pixels[0] >> 24 == 255) target[..count].Fill(pixels[0]);
        else if (pixels[0] != 0)
        {
            for (int i = 0; i < count; i += Slack) Over(target[i..], pixels & FirstLanes(count - i));
        }
    }

    /// <summary>Leaves that many 256ths of the target, and fills up from the backdrop. Where the two are equal nothing changes.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void FadeInto(Span<uint> target, ReadOnlySpan<uint> backdrop, int count, uint share)
    {
        var channels = new Vector<uint>(EveryOther);
        for (int i = 0; i < count; i += Slack)
        {
            Vector<uint> front = new(target[i..]), back = new(backdrop[i..]);
            var even = (front & channels) * share + (back & channels) * (256 - share);
            var odd = (front >> 8 & channels) * share + (back >> 8 & channels) * (256 - share);
            Vector.ConditionalSelect(FirstLanes(count - i), even >> 8 & channels | odd & ~channels, front).CopyTo(target[i..]);
        }
    }

    /// <param name="pixels">As many as there are, and the slack after them.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void SwapRedAndBlue(Span<uint> pixels)
    {
        var channels = new Vector<uint>(EveryOther);
        for (int i = 0; i + Slack <= pixels.Length; i += Slack)
        {
            var before = new Vector<uint>(pixels[i..]);
            var redBlue = before & channels;
            (before & ~channels | redBlue << 16 | redBlue >> 16).CopyTo(pixels[i..]);
        }
    }

    /// <summary>The share is in 256ths.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static uint Lerp(uint from, uint to, uint share)
    {
        uint redBlue = (from & EveryOther) * (256 - share) + (to & EveryOther) * share;
        uint greenAlpha = (from >> 8 & EveryOther) * (256 - share) + (to >> 8 & EveryOther) * share;
        return redBlue >> 8 & EveryOther | greenAlpha & ~EveryOther;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static void Over(Span<uint> target, Vector<uint> pixels)
    {
        var through = new Vector<uint>(256) - (pixels >> 24);
        through |= through << 16;
        var beneath = Scale(new(target), through, through);
        Vector.AddSaturate(Vector.AsVectorByte(pixels), Vector.AsVectorByte(beneath)).As<byte, uint>().CopyTo(target);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector<uint> Scale(Vector<uint> pixels, Vector<uint> redBlue, Vector<uint> greenAlpha)
    {
        var channels = new Vector<uint>(EveryOther);
        var even = (pixels & channels).As<uint, ushort>() * redBlue.As<uint, ushort>();
        var odd = (pixels >> 8 & channels).As<uint, ushort>() * greenAlpha.As<uint, ushort>();
        return (even >> 8).As<ushort, uint>() | odd.As<ushort, uint>() & ~channels;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector<uint> FirstLanes(int count) => Vector.LessThan(Vector<int>.Indices, new(count)).As<int, uint>();
}
