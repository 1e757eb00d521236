namespace Engine;

/// <summary>A name as a number that is the same in every run (FNV-1a).</summary>
public static class StableHash
{
    public static int Of(ReadOnlySpan<char> text)
    {
        uint hash = 2166136261;
        foreach (char c in text) hash = (hash ^ c) * 16777619;
        return (int)hash;
    }
}
