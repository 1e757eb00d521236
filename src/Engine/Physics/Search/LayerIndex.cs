using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// The running colliders of one layer: characters, shots and pickups in a grid; walls, ground and other wide things in a tree.
/// A move is only noted; it is filed when somebody next asks about this layer.
/// </summary>
sealed class LayerIndex(int layer)
{
    readonly CellGrid grid = new();
    readonly BoxTree<Collider> tree = new();
    readonly List<Collider> moved = [], wide = [];

    public LayerSet Layer { get; } = LayerSet.Of(layer);
    public int Count { get; private set; }

    /// <summary>Kept, so that asking makes no garbage. One that comes back is noted anew.</summary>
    Predicate<Collider> IsGone => field ??= collider =>
    {
        if (collider.Filing.Index == this) return false;
        collider.Filing.Waiting &= ~Layer;
        return true;
    };

    public void Add(Collider collider)
    {
        Count++;
        collider.Filing.Index = this;
        MarkMoved(collider);
    }

    public void Remove(Collider collider)
    {
        Count--;
        collider.Filing.Index = null;
        if (collider.Filing.InGrid) grid.Remove(collider);
        LeaveTree(collider);
    }

    public void MarkMoved(Collider collider)
    {
        if ((collider.Filing.Waiting & Layer) != LayerSet.None) return;
        collider.Filing.Waiting |= Layer;
        moved.Add(collider);
    }

    public void Find(in Aabb area, ref Findings found)
    {
        if (moved.Count > 0) FileMoved();
        grid.Find(area, ref found);
        if (tree.Count == 0) return;

        tree.Find(area, wide);
        foreach (var collider in wide) found.Add(collider);
        wide.Clear();
    }

    /// <summary>A layer that nobody asks about would otherwise hold on to all that it ever had.</summary>
    public void ForgetGone()
    {
        if (moved.Count > 2 * Count) moved.RemoveAll(IsGone);
    }

    void FileMoved()
    {
        foreach (var collider in CollectionsMarshal.AsSpan(moved))
        {
            collider.Filing.Waiting &= ~Layer;
            if (collider.Filing.Index == this) File(collider);
        }
        moved.Clear();
    }

    void File(Collider collider)
    {
        collider.Refresh();
        LeaveTree(collider);
        if (CellGrid.Fits(collider.Extent))
        {
            grid.Put(collider);
            return;
        }

        if (collider.Filing.InGrid) grid.Remove(collider);

        // A position that is no number is nowhere; in the tree it would hide its neighbours too.
        if (!float.IsFinite(Vector3.Sum(collider.Extent.Max - collider.Extent.Min))) return;
        tree.Add(collider.Filing.Leaf ??= new(collider), collider.Extent);
        collider.Filing.InTree = true;
    }

    void LeaveTree(Collider collider)
    {
        if (collider.Filing is not { InTree: true, Leaf: { } leaf }) return;
        tree.Remove(leaf);
        collider.Filing.InTree = false;
    }
}
