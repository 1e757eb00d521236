namespace Game;

/// <summary>The shop's offers of one day, as they are stored.</summary>
public sealed class DailyOffersData
{
    public List<DailyEquipmentOffer> equipmentOffers = [];
    public List<DailyRobotOffer> robotOffers = [];
}

/// <summary>A piece of equipment, for coins or for an advertisement.</summary>
public sealed class DailyEquipmentOffer
{
    public RarityType rarityType;
    public int priceInCoins;
    public bool isAdOffer;
    public int equipmentCount;
    public string itemId = "";
}

/// <summary>Cards of one robot.</summary>
public sealed class DailyRobotOffer
{
    public RobotNameType robotType;
    public int cardsCount;
    public int priceInCoins;
}
