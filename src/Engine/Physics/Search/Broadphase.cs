using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Knows roughly where every running collider is. Layers that are empty or not asked for cost nothing.</summary>
static class Broadphase
{
    static readonly LayerIndex?[] layers = new LayerIndex?[LayerTable.Count];
    static readonly List<Collider> found = [];
    static LayerSet occupied;

    public static void Add(Collider collider)
    {
        int layer = collider.Object.Layer;
        var index = layers[layer] ??= new(layer);
        index.Add(collider);
        occupied |= index.Layer;

        // Grown now, or it would make garbage at whatever moment a crowd first gathers in one query.
        found.EnsureCapacity(index.Count);
    }

    public static void Remove(Collider collider)
    {
        if (collider.Filing.Index is not { } index) return;
        index.Remove(collider);
        if (index.Count == 0) occupied &= ~index.Layer;
    }

    public static void OnLayerChanged(SceneObject changed)
    {
        foreach (var component in changed.ComponentList)
        {
            if (component is not Collider { Filing.Index: not null } collider) continue;
            Remove(collider);
            Add(collider);
        }
    }

    /// <summary>The colliders whose boxes meet the area, in no order. The next call overwrites the answer.</summary>
    public static Span<Collider> Near(scoped in Aabb area, LayerSet mask)
    {
        found.Clear();
        for (int bits = (mask & occupied).Bits; bits != 0; bits &= bits - 1)
            layers[BitOperations.TrailingZeroCount(bits)]!.Find(area, found);
        return CollectionsMarshal.AsSpan(found);
    }

    public static void ForgetDestroyed()
    {
        foreach (var index in layers) index?.ForgetDestroyed();
    }

    public static void Reset()
    {
        Array.Clear(layers);
        found.Clear();
        occupied = LayerSet.None;
    }
}
