namespace Game;

/// <summary>One reward step of the trophy road.</summary>
public sealed class PathToFameElementData
{
    public bool IsCollected;
}
