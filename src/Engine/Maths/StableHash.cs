using System.Numerics;

namespace Engine;

/// <summary>A name, or whatever else, as a number that is the same in every run (FNV-1a).</summary>
public static class StableHash
{
    public static int Of(ReadOnlySpan<char> text) => Of<char>(text);

    public static int Of<T>(ReadOnlySpan<T> items) where T : IBinaryInteger<T>
    {
        uint hash = 2166136261;
        foreach (var item in items) hash = (hash ^ uint.CreateTruncating(item)) * 16777619;
        return (int)hash;
    }
}
