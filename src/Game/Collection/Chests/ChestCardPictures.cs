namespace Game;

/// <summary>A kind of card that chests deal: its name and its picture.</summary>
public sealed class CardPicture
{
    public OfferedReward TypeOfCard;
    public string CardName = "";
    public AssetRef<Sprite> CardSpriteReference;
}

/// <summary>The deck of each chest, whose pictures its coins and gems wear.</summary>
[Shared]
public sealed class ChestCardPictures
{
    public List<ChestCards> ChestCardSets = [];

    public ChestCards? GetCardsForChest(ChestType type) => ChestCardSets.Find(set => set.ChestType == type);

    public sealed class ChestCards
    {
        public ChestType ChestType;
        public List<CardPicture> Cards = [];
    }
}
