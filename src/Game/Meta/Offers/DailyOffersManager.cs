namespace Game;

/// <summary>
/// Keeps the shop's six offers of the day and which of them are taken. It runs no timer: the first question after
/// local midnight draws a new set.
/// </summary>
public sealed partial class DailyOffersManager : Script, IPostInitializable
{
    public DailyEquipmentOfferConfig EquipmentConfig = new();
    public DailyRobotOfferConfig RobotConfig = new();

    DailyOffersData? currentOffers;

    public static Signal OnOffersRegenerated { get; } = new();

    /// <summary>One of the two offers that cost an advertisement is still open.</summary>
    public bool HasAdOfferToTake => GetCurrentOffers() is var offers && offers.IsComplete()
        && (!IsOfferPurchased(0, isEquipment: true) || (!IsOfferPurchased(0, isEquipment: false) && AreCardsOfUse(0)));

    public Task PostInitializeAsync()
    {
        LoadOrGenerateOffers();
        return Task.CompletedTask;
    }

    /// <summary>The same object until the offers are renewed; empty before they are loaded.</summary>
    public DailyOffersData GetCurrentOffers()
    {
        if (currentOffers is not null) CheckAndRegenerateOffers();
        return currentOffers ?? new();
    }

    /// <summary>
    /// The robot can still use them all, besides those of the open offers before this one. It may have found others since the draw.
    /// </summary>
    public bool AreCardsOfUse(int offerIndex)
    {
        var offers = GetCurrentOffers().robotOffers;
        var robot = offers[offerIndex].robotType;
        int cards = offers.Take(offerIndex + 1).Index()
            .Where(offer => offer.Item.robotType == robot && !IsOfferPurchased(offer.Index, isEquipment: false))
            .Sum(offer => offer.Item.cardsCount);
        return cards <= new RobotStanding(robot).UsableCards;
    }

    public DateTime GetNextRefreshTime() => Clock.Local.Date.AddDays(1);
    public TimeSpan GetRemainingRefreshTime() => GetNextRefreshTime() - Clock.Local;

    void LoadOrGenerateOffers()
    {
        currentOffers = LoadDailyOffers();
        CheckAndRegenerateOffers();
    }

    void CheckAndRegenerateOffers()
    {
        if (currentOffers?.IsComplete() != true || GetLastOfferDate() < Clock.Local.Date) GenerateNewOffers();
    }

    void GenerateNewOffers()
    {
        currentOffers = new()
        {
            equipmentOffers = DailyOfferDraw.Equipment(EquipmentConfig),
            robotOffers = DailyOfferDraw.RobotCards(RobotConfig),
        };
        ClearPurchases();
        SaveDailyOffers(currentOffers);
        SetLastOfferDate(Clock.Local);
        OnOffersRegenerated.Raise();
    }
}
