namespace Engine;

/// <summary>What the layers are called and which touch. At first only "Default" has a name, and all touch all.</summary>
public sealed class LayerTable
{
    public const int Count = 32;

    readonly Dictionary<string, int> numbers = new() { ["Default"] = 0 };
    readonly LayerSet[] partners = [.. Enumerable.Repeat(LayerSet.All, Count)];

    public int this[string name] => Find(name)
        ?? throw new ContentException($"Layer \"{name}\": expected one of {string.Join(", ", numbers.Keys)}.");

    public int? Find(string name) => numbers.TryGetValue(name, out int layer) ? layer : null;

    public void Name(int layer, string name)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)layer, (uint)Count, nameof(layer));
        numbers[name] = layer;
    }

    public LayerSet Mask(params ReadOnlySpan<string> names)
    {
        var mask = LayerSet.None;
        foreach (string name in names) mask |= LayerSet.Of(this[name]);
        return mask;
    }

    /// <summary>The layers that make contacts with this one and stop its bodies. Queries take their own mask instead.</summary>
    public LayerSet Touching(int layer) => partners[layer];

    /// <summary>Counts in both directions.</summary>
    public void SetTouching(LayerSet some, LayerSet others, bool touch)
    {
        for (int layer = 0; layer < Count; layer++)
        {
            var concerned = (some.Has(layer) ? others : LayerSet.None) | (others.Has(layer) ? some : LayerSet.None);
            partners[layer] = touch ? partners[layer] | concerned : partners[layer] & ~concerned;
        }
    }
}
