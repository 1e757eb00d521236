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
        if (collider.IndexEntry.Index == this) return false;
        collider.IndexEntry.Waiting &= ~Layer;
        return true;
    };

    public void Add(Collider collider)
    {
        Count++;
        collider.IndexEntry.Index = this;
        MarkMoved(collider);
    }

    public void Remove(Collider collider)
    {
        Count--;
        collider.IndexEntry.Index = null;
        if (collider.IndexEntry.InGrid) grid.Remove(collider);
        LeaveTree(collider);
    }

    public void MarkMoved(Collider collider)
    {
        if ((collider.IndexEntry.Waiting & Layer) != LayerSet.None) return;
        collider.IndexEntry.Waiting |= Layer;
        moved.Add(collider);
    }

    public void Find(in Aabb area, ref FoundColliders found)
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
            collider.IndexEntry.Waiting &= ~Layer;
            if (collider.IndexEntry.Index == this) File(collider);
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

        if (collider.IndexEntry.InGrid) grid.Remove(collider);

        // A position that is no number is nowhere; in the tree it would hide its neighbours too.
        if (!float.IsFinite(Vector3.Sum(collider.Extent.Max - collider.Extent.Min))) return;
        tree.Add(collider.IndexEntry.Leaf ??= new(collider), collider.Extent);
        collider.IndexEntry.InTree = true;
    }

    void LeaveTree(Collider collider)
    {
        if (collider.IndexEntry is not { InTree: true, Leaf: { } leaf }) return;
        tree.Remove(leaf);
        collider.IndexEntry.InTree = false;
    }
}
