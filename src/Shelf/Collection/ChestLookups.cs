using System.Runtime.CompilerServices;

namespace Game;

/// <summary>The draws, from the least to the most, that yield one card of a chest.</summary>
public record struct ProbabilityRange(int Min, int Max);

public sealed record RobotStructData(RobotNameType RobotName, Sprite? RobotImage);

/// <summary>Any card of a chest's deck, and how many chests and cards the tables have.</summary>
public static class ChestLookups
{
    /// <summary>The index that asks for any card, or any chest.</summary>
    public const int AnyIndex = -1;

    /// <summary>How far each deck is dealt.</summary>
    static readonly ConditionalWeakTable<ChestCardPictures, Dictionary<ChestType, int>> dealt = [];

    extension(EquipmentManager)
    {
        /// <summary>How likely an item is to be shown with a robot that the player has, against one that is still locked.</summary>
        public static float UnlockRobotWeight => 3;

        public static float LockRobotWeight => 1;
    }

    extension(ChestRewardManager)
    {
        /// <summary>
        /// A robot to show an item with: one that the player has; now and then none, which stands for those still locked.
        /// </summary>
        public static RobotNameType GetRandomRobotNameWithWeight()
        {
            var all = Enum.GetValues<RobotNameType>()[1..];
            List<RobotNameType> robots = [.. all.Where(VehicleManager.Robots.IsRobotUnlocked)];
            float sum = EquipmentManager.UnlockRobotWeight + EquipmentManager.LockRobotWeight;
            if (robots.Count < all.Length && Rand.Range(0, sum) < EquipmentManager.LockRobotWeight) robots.Add(RobotNameType.None);
            return Rand.Pick(robots);
        }
    }

    extension(CardPicture card)
    {
        public OfferedReward GetTypeOfCard() => card.TypeOfCard;
        public AssetRef<Sprite> GetImageReference() => card.CardSpriteReference;
        public string GetName() => card.CardName;

        public void SetCardData(OfferedReward type, AssetRef<Sprite> imageReference, string name) =>
            (card.TypeOfCard, card.CardSpriteReference, card.CardName) = (type, imageReference, name);
    }

    extension(ChestCardPictures decks)
    {
        public List<ChestCardPictures.ChestCards> GetChestCardSets() => decks.ChestCardSets;
        public int GetCardAmountForChest(ChestType type) => decks.GetCardsForChest(type)?.Cards.Count ?? 0;

        /// <summary>Deals in order, round and round.</summary>
        public CardPicture? GetNextCardFromChest(ChestType type)
        {
            if (decks.GetCardsForChest(type)?.Cards is not { Count: > 0 } cards)
            {
                Log.Warning($"The chest {type} has no cards.");
                return null;
            }
            var indices = dealt.GetOrCreateValue(decks);
            int index = indices.GetValueOrDefault(type);
            indices[type] = (index + 1) % cards.Count;
            return cards[index];
        }

        public CardPicture? GetRandomCardFromChest(ChestType type) => decks.GetCardFromChest(type, AnyIndex);

        public CardPicture? GetCardFromChest(ChestType type, int index)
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
        public Sprite GetClosedChestSprite() => AssetLoaderService.GetSpriteAsset(pictures.ClosedChestSprite);
        public Sprite GetOpenChestSprite() => AssetLoaderService.GetSpriteAsset(pictures.OpenChestSprite);
        public int GetAmountOfCards() => pictures.AmountOfCards;
    }

    extension(ChestDBConfig pictures)
    {
        /// <summary>How many chests there are, whichever is asked about.</summary>
        public int GetChestCount(ChestType type) => pictures.ChestConfig.Length;
    }
}
