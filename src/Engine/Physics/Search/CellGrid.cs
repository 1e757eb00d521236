using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Small colliders by the ground cell under their middle. The cells repeat endlessly, so the world has no edge.</summary>
sealed class CellGrid
{
    /// <summary>Metres along a cell's side: about one character of a packed crowd.</summary>
    const float CellSize = 1;

    /// <summary>Half the width of the widest collider that it takes.</summary>
    const float Widest = 2;

    /// <summary>Cells along each side before they repeat; a power of two.</summary>
    const int Side = 128;

    /// <summary>The most members for which looking at all of them is quicker than working out cells.</summary>
    const int Few = 8;

    readonly Collider?[] cells = new Collider?[Side * Side];
    readonly List<Collider> members = [];

    // How far the widest member so far has reached beyond its middle.
    float overhang;

    public static bool Fits(in Aabb extent) => HalfWidth(extent) <= Widest;

    /// <summary>Adds a collider, or follows its move.</summary>
    public void Put(Collider collider)
    {
        ref var entry = ref collider.IndexEntry;
        var middle = (collider.Extent.Min + collider.Extent.Max) / 2;
        int cell = CellAt(Line(middle.X), Line(middle.Z));
        overhang = MathF.Max(overhang, HalfWidth(collider.Extent));

        if (!entry.InGrid)
        {
            (entry.InGrid, entry.Slot) = (true, members.Count);
            members.Add(collider);
        }
        else if (cell == entry.Cell) return;
        else Unlink(ref entry);

        entry.Cell = cell;
        entry.PreviousInCell = null;
        entry.NextInCell = cells[cell];
        cells[cell]?.IndexEntry.PreviousInCell = collider;
        cells[cell] = collider;
    }

    public void Remove(Collider collider)
    {
        ref var entry = ref collider.IndexEntry;
        Unlink(ref entry);
        var last = members[entry.Slot] = members[^1];
        last.IndexEntry.Slot = entry.Slot;
        members.RemoveAt(members.Count - 1);
        entry.InGrid = false;
        entry.PreviousInCell = null;
        entry.NextInCell = null;
    }

    public void Find(in Aabb area, ref FoundColliders found)
    {
        if (members.Count > Few && FindInCells(area, ref found)) return;
        foreach (var member in CollectionsMarshal.AsSpan(members))
            if (member.Extent.Meets(area)) found.Add(member);
    }

    static float HalfWidth(in Aabb extent) => MathF.Max(extent.Max.X - extent.Min.X, extent.Max.Z - extent.Min.Z) / 2;

    static int Line(float metres) => (int)MathF.Floor(metres / CellSize);

    static int CellAt(int x, int z) => (z & Side - 1) * Side + (x & Side - 1);

    /// <summary>Declines an area of more cells than there are members.</summary>
    bool FindInCells(in Aabb area, ref FoundColliders found)
    {
        var wider = area.Grown(overhang);
        int left = Line(wider.Min.X), near = Line(wider.Min.Z);
        long columns = 1L + Line(wider.Max.X) - left, rows = 1L + Line(wider.Max.Z) - near;
        if (columns > Side || rows > Side || columns * rows > members.Count) return false;

        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
                for (var member = cells[CellAt(left + column, near + row)]; member is not null; member = member.IndexEntry.NextInCell)
                    if (member.Extent.Meets(area)) found.Add(member);
        return true;
    }

    void Unlink(ref IndexEntry entry)
    {
        entry.NextInCell?.IndexEntry.PreviousInCell = entry.PreviousInCell;
        if (entry.PreviousInCell is { } previous) previous.IndexEntry.NextInCell = entry.NextInCell;
        else cells[entry.Cell] = entry.NextInCell;
    }
}
