namespace Engine;

/// <summary>Where a collider is filed. It lies inside the collider, so that moving one needs no look-up.</summary>
struct IndexEntry
{
    /// <summary>None while the collider is switched off.</summary>
    public LayerIndex? Index;

    /// <summary>The layers in whose list of moved colliders it waits.</summary>
    public LayerSet Waiting;

    public bool InGrid, InTree;
    public BoxTree<Collider>.Leaf? Leaf;

    public int Cell, Slot;
    public Collider? PreviousInCell, NextInCell;
}
