namespace Game;

/// <summary>Ground without an end. It is laid chunk by chunk, and its blocked cells grow with it.</summary>
public sealed class InfinityLocation : BattleGround
{
    protected override Boundary? Cells => null;

    /// <param name="chunk">It stands in its place, and knows its cells.</param>
    public void AddLocationChunk(LocationChunk chunk)
    {
        ((ExcludedLocationPositions)LocationPositions).Add(chunk);
        chunk.Object.SetParent(Object);
    }
}
