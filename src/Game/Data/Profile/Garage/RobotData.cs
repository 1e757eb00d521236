namespace Game;

/// <summary>What the player has of one robot.</summary>
public sealed class RobotData
{
    public RobotNameType Type;
    public bool IsUnlocked;

    /// <summary>The shared level, but at most one more than the stars. Not the level at which it fights.</summary>
    public int Level;

    public int CardsAmount;
    public int AbilityStarsUnlocked;
}
