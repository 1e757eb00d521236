namespace Game;

/// <summary>What robot cards cost in gems. Of several rows that fit, the first counts.</summary>
[Shared]
public sealed class RobotOfferConfig
{
    public List<RobotsCardsOffer> RobotCardOffers = [];
    public List<RobotsCardsOfferByRarity> RobotsCardOfferByRarity = [];
}

/// <param name="PriceKey">Gems for all the cards.</param>
public readonly record struct RobotsCardsOffer(RobotNameType RobotType, int CardsCount, int PriceKey);

/// <param name="PriceKey">Gems for one card.</param>
public readonly record struct RobotsCardsOfferByRarity(RarityType RobotRarity, int CardsCount, int PriceKey);
