namespace Game;

/// <summary>A card that the robot holds, in the run save.</summary>
public struct AbilitySaveData
{
    public string Id;
    public int Level;

    /// <summary>Seconds or kills since it last performed. None if it doesn't go by them, and in the saves of earlier versions.</summary>
    public float? Progress;
}
