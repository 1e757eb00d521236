namespace Game;

/// <summary>The shop's offers of one day, as they are stored.</summary>
public sealed class DailyOffersData
{
    /// <summary>So many stand there for equipment, and as many for robot cards.</summary>
    public const int SlotsPerKind = 3;

    public List<DailyEquipmentOffer> equipmentOffers = [];
    public List<DailyRobotOffer> robotOffers = [];

    /// <summary>Every slot has an offer that can be sold. A stored set may be damaged.</summary>
    public bool IsComplete() =>
        equipmentOffers is { Count: >= SlotsPerKind } && robotOffers is { Count: >= SlotsPerKind }
        && equipmentOffers.TrueForAll(offer => offer is { priceInCoins: >= 0 })
        && robotOffers.TrueForAll(offer =>
            offer is { priceInCoins: >= 0, cardsCount: > 0, robotType: not RobotNameType.None } && Enum.IsDefined(offer.robotType));
}

/// <summary>A piece of equipment, for coins or for an advertisement.</summary>
public sealed class DailyEquipmentOffer
{
    public RarityType rarityType;
    public int priceInCoins;
    public bool isAdOffer;
    [Dormant] public int equipmentCount;
    public string itemId = "";
}

/// <summary>Cards of one robot.</summary>
public sealed class DailyRobotOffer
{
    public RobotNameType robotType;
    public int cardsCount;
    public int priceInCoins;
}
