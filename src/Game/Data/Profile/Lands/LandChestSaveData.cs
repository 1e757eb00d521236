namespace Game;

/// <summary>When the chest of one land was last opened.</summary>
public sealed class LandChestSaveData
{
    public string LocationId = "";
    public DateTime LastOpenTime;
}
