/*
 * Wraps an int as a bit mask, so union, intersection and complement are single bitwise operations,
 * and -1, with every bit set, is All.
 */
namespace Engine;

/// <summary>Some of the 32 layers: bit n is layer n.</summary>
public readonly record struct LayerSet(int Bits)
{
    public static LayerSet None => default;
    public static LayerSet All => new(-1);

    public static LayerSet Of(params ReadOnlySpan<int> layers)
    {
        int bits = 0;
        // Layers 0 and 3 give 1 | 8 = 9; a repeated layer changes nothing.
        foreach (int layer in layers) bits |= 1 << layer;
        return new(bits);
    }

    public bool Has(int layer) => (Bits & 1 << layer) != 0;

    public static LayerSet operator |(LayerSet a, LayerSet b) => new(a.Bits | b.Bits);
    public static LayerSet operator &(LayerSet a, LayerSet b) => new(a.Bits & b.Bits);
    public static LayerSet operator ~(LayerSet set) => new(~set.Bits);
}
