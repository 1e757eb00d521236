namespace Game;

/// <summary>The large pictures of one chest.</summary>
public sealed class ChestStructure
{
    public AssetRef<Sprite> ClosedChestSprite, OpenChestSprite;
    public int AmountOfCards;

    public Sprite GetClosedChestSprite() => AssetLoaderService.GetSpriteAsset(ClosedChestSprite);
    public Sprite GetOpenChestSprite() => AssetLoaderService.GetSpriteAsset(OpenChestSprite);
    public int GetAmountOfCards() => AmountOfCards;
}

/// <summary>The pictures of the chests, by the value of their <see cref="ChestType"/>.</summary>
[Shared]
public sealed class ChestDBConfig
{
    public ChestStructure[] ChestConfig = [];

    /// <summary>How many chests there are, whichever is asked about.</summary>
    public int GetChestCount(ChestType type) => ChestConfig.Length;
}
