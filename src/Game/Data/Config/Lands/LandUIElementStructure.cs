namespace Game;

/// <summary>A land's look on the map.</summary>
[Shared]
public sealed record LandUIElementStructure
{
    public LandType LandType;
    [Term] public string NameOfLandText = "", DescriptionOfLandText = "";
    public AssetRef<Sprite> LandImageReference;

    /// <summary>The pedestal of what the land unlocks.</summary>
    public AssetRef<Sprite> LandUnlockableHolderImageReference;
}

public enum LandType
{
    Forest = 0, Desert = 1, Graveyard = 2, Arctic = 3, Inferno = 4, City = 5, Random = 6, ForestTier2 = 7, DesertTier2 = 9,
    GraveyardTier2 = 11, InfernoTier2 = 13,

    // Dormant: no land looks like these today.
    ForestTier3 = 8, DesertTier3 = 10, GraveyardTier3 = 12, InfernoTier3 = 14, CityTier2 = 15, CityTier3 = 16,
}
