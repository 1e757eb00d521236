namespace Engine;

/// <summary>Knows roughly where every running collider is. Layers that are empty or not asked for cost nothing.</summary>
static class Broadphase
{
    static readonly LayerIndex?[] layers = new LayerIndex?[LayerTable.Count];
    static Collider[] room = [];
    static int count;
    static LayerSet occupied;

    public static void Add(Collider collider)
    {
        int layer = collider.Object.Layer;
        var index = layers[layer] ??= new(layer);
        index.Add(collider);
        occupied |= index.Layer;

        // Grown now, or it would make garbage at whatever moment a crowd first gathers in one query.
        if (++count > room.Length) room = new Collider[2 * count];
    }

    public static void Remove(Collider collider)
    {
        if (collider.IndexEntry.Index is not { } index) return;
        index.Remove(collider);
        // One that outlived the last reset is no longer counted.
        if (index == layers[BitOperations.TrailingZeroCount(index.Layer.Bits)]) count--;
        if (index.Count == 0) occupied &= ~index.Layer;
    }

    public static void OnLayerChanged(SceneObject changed)
    {
        foreach (var component in changed.ComponentList)
        {
            if (component is not Collider { IndexEntry.Index: not null } collider) continue;
            Remove(collider);
            Add(collider);
        }
    }

    /// <summary>The colliders whose boxes meet the area, in no order. The next call overwrites the answer.</summary>
    public static Span<Collider> Near(scoped in Aabb area, LayerSet mask)
    {
        var found = new FoundColliders(room);
        for (int bits = (mask & occupied).Bits; bits != 0; bits &= bits - 1)
            layers[BitOperations.TrailingZeroCount(bits)]!.Find(area, ref found);
        return found.All;
    }

    public static void ForgetGone()
    {
        foreach (var index in layers) index?.ForgetGone();
    }

    /// <summary>Each collider left over from an old answer would keep its whole scene in memory.</summary>
    public static void LeaveScene() => Array.Clear(room);

    public static void Reset()
    {
        Array.Clear(layers);
        (room, count) = ([], 0);
        occupied = LayerSet.None;
    }
}

/// <summary>The answer to a search while it is being gathered. Unlike a list, a span checks no type at each store.</summary>
ref struct FoundColliders(Span<Collider> room)
{
    readonly Span<Collider> room = room;
    int count;

    public readonly Span<Collider> All => room[..count];

    public void Add(Collider collider) => room[count++] = collider;
}
