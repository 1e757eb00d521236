namespace Game;

/// <summary>The large pictures of one chest.</summary>
public sealed class ChestStructure
{
    public AssetRef<Sprite> ClosedChestSprite, OpenChestSprite;
    [Dormant] public int AmountOfCards;
}

/// <summary>The pictures of the chests, by the value of their <see cref="ChestType"/>.</summary>
[Shared]
public sealed class ChestDBConfig
{
    public ChestStructure[] ChestConfig = [];
}
