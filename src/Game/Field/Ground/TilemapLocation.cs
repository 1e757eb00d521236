namespace Game;

/// <summary>A rectangle of ground.</summary>
public class TilemapLocation : BattleGround
{
    /// <summary>Its first and last cells.</summary>
    public int MinX, MaxX, MinZ, MaxZ;

    protected override Boundary? Cells => new(MinX, MinZ, MaxX, MaxZ);
}
