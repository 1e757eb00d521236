namespace Game;

/// <summary>A kind of card that chests deal: its name and its picture.</summary>
public sealed class SOCard
{
    public RewardType TypeOfCard;
    public string CardName = "";
    public AssetRef<Sprite> CardSpriteReference;
}

/// <summary>The deck of each chest. It is dealt in order, round and round, from one opening into the next.</summary>
[Shared]
public sealed class SOCardsDB
{
    readonly Dictionary<ChestType, int> currentCardIndices = [];

    public List<ChestCards> ChestCardSets = [];

    public ChestCards? GetCardsForChest(ChestType type) => ChestCardSets.Find(set => set.ChestType == type);

    public SOCard? GetNextCardFromChest(ChestType type)
    {
        if (GetCardsForChest(type)?.Cards is not { Count: > 0 } cards)
        {
            Log.Warning($"Сундук {type} пуст или не найден!");
            return null;
        }
        int index = currentCardIndices.GetValueOrDefault(type);
        currentCardIndices[type] = (index + 1) % cards.Count;
        CustomDebug.Log($"Выдана карта {cards[index].CardName} из сундука {type} (индекс {index})");
        return cards[index];
    }

    public sealed class ChestCards
    {
        public ChestType ChestType;
        public List<SOCard> Cards = [];
    }
}
