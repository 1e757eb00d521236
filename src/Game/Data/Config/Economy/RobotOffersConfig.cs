namespace Game;

/// <summary>The chain of gifts that comes with a new robot, by the robot's rarity.</summary>
[Shared]
public sealed class RobotOffersConfig
{
    public Dictionary<RarityType, List<SpecialOfferElementStruct>> Offers = [];

    public List<SpecialOfferElementStruct> GetOffers(RarityType rarityType) => Offers[rarityType];
}

/// <summary>One step of the chain.</summary>
/// <param name="RewardCount">Coins are counted in coin units.</param>
public readonly record struct SpecialOfferElementStruct(
    OfferedReward RewardType,
    int RewardCount,
    TypeOfPurchase TypeOfPurchase,
    [property: Term] string NameOfReward,
    AssetRef<Sprite> ImageReference,
    AssetRef<Sprite> BackgroundReference);

public enum TypeOfPurchase { free = 0, forRealMoney = 1 }
