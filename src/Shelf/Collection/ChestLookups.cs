namespace Game;

/// <summary>The draws, from the least to the most, that yield one card of a chest.</summary>
public record struct ProbabilityRange(int Min, int Max);

public sealed record RobotStuctData(RobotNameType RobotName, Sprite? RobotImage);

/// <summary>Any card of a chest's deck, and how many chests and cards the tables have.</summary>
public static class ChestLookups
{
    /// <summary>The index that asks for any card, or any chest.</summary>
    public const int AnyIndex = -1;

    extension(ChestRewardManager chests)
    {
        public EquipmentDetails GetEquipment(RewardType type, RobotNameType robot) =>
            ChestRewardManager.DrawItem(Rand.Pick(EquipmentConfig.Slots), chests.GetRarity(type), robot, failureNote: "");
    }

    extension(SOCard card)
    {
        public RewardType GetTypeOfCard() => card.TypeOfCard;
        public AssetRef<Sprite> GetImageReference() => card.CardSpriteReference;
        public string GetName() => card.CardName;

        public void SetCardData(RewardType type, AssetRef<Sprite> imageReference, string name) =>
            (card.TypeOfCard, card.CardSpriteReference, card.CardName) = (type, imageReference, name);
    }

    extension(SOCardsDB decks)
    {
        public List<SOCardsDB.ChestCards> GetChestCardSets() => decks.ChestCardSets;
        public int GetCardAmountForChest(ChestType type) => decks.GetCardsForChest(type)?.Cards.Count ?? 0;
        public SOCard? GetRandomCardFromChest(ChestType type) => decks.GetCardFromChest(type, AnyIndex);

        public SOCard? GetCardFromChest(ChestType type, int index)
        {
            if (decks.GetCardsForChest(type)?.Cards is not { Count: > 0 } cards) return null;
            return index == AnyIndex ? Rand.Pick(cards) : cards[index];
        }
    }

    extension(SOChestsDB models)
    {
        public int GetCount() => models.Chests.Length;
    }

    extension(ChestStructure pictures)
    {
        public int GetAmountOfCards() => pictures.AmountOfCards;
    }

    extension(ChestDBConfig pictures)
    {
        /// <summary>How many chests there are, whichever is asked about.</summary>
        public int GetChestCount(ChestType type) => pictures.ChestConfig.Length;
    }
}
