namespace Game;

/// <summary>A card that the robot holds, in the run save.</summary>
public struct AbilitySaveData
{
    public string Id;
    public int Level;
}
