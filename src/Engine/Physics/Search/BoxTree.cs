using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Finds things of any size by the boxes round them; best for what stands still.</summary>
sealed class BoxTree<T>
{
    readonly DynamicTree tree = new(static (_, _) => false);
    readonly List<IDynamicTreeProxy> found = [];

    /// <summary>A thing's place in a tree; kept by its owner, so that leaving and coming back make no garbage.</summary>
    public sealed class Leaf(T thing) : IDynamicTreeProxy
    {
        public T Thing => thing;
        public int SetIndex { get; set; } = -1;
        public int NodePtr { get; set; }
        public JVector Velocity => JVector.Zero;
        public JBoundingBox WorldBoundingBox { get; set; }
    }

    public int Count { get; private set; }

    public void Add(Leaf leaf, in Aabb extent)
    {
        leaf.WorldBoundingBox = Convert(extent);
        tree.AddProxy(leaf, active: false);
        Count++;
    }

    public void Remove(Leaf leaf)
    {
        tree.RemoveProxy(leaf);
        Count--;
    }

    public void Find(in Aabb area, List<T> things)
    {
        if (Count == 0) return;
        tree.Query(found, Convert(area));
        foreach (var leaf in found) things.Add(((Leaf)leaf).Thing);
        found.Clear();
    }

    static JBoundingBox Convert(in Aabb box) =>
        new(new JVector(box.Min.X, box.Min.Y, box.Min.Z), new JVector(box.Max.X, box.Max.Y, box.Max.Z));
}
