using static Game.ServiceLocator;

namespace Game;

/// <summary>
/// Keeps the shop's six offers of the day and which of them are taken. It runs no timer: the first question after
/// local midnight draws a new set.
/// </summary>
public sealed class DailyOffersManager : Script, IPostInitializable
{
    public DailyEquipmentOfferConfig EquipmentConfig = new();
    public DailyRobotOfferConfig RobotConfig = new();

    DailyOffersData? currentOffers;

    public static Signal OnOffersRegenerated { get; } = new();

    /// <summary>One of the two offers that cost an advertisement is still open.</summary>
    public bool HasAdOfferToTake =>
        GetCurrentOffers().IsComplete() && !(IsOfferPurchased(0, isEquipment: true) && IsOfferPurchased(0, isEquipment: false));

    static ProgressManager Progress => GetManager<ProgressManager>();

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

    public bool IsOfferPurchased(int offerIndex, bool isEquipment) => Progress.IsDailyOfferPurchased(offerIndex, isEquipment);
    public void MarkOfferAsPurchased(int offerIndex, bool isEquipment) => Progress.MarkDailyOfferAsPurchased(offerIndex, isEquipment);

    public DateTime GetNextRefreshTime() => Clock.Local.Date.AddDays(1);
    public TimeSpan GetRemainingRefreshTime() => GetNextRefreshTime() - Clock.Local;

    void LoadOrGenerateOffers()
    {
        currentOffers = Progress.LoadDailyOffers();
        CheckAndRegenerateOffers();
    }

    void CheckAndRegenerateOffers()
    {
        if (currentOffers?.IsComplete() != true || Progress.GetLastOfferDate() < Clock.Local.Date) GenerateNewOffers();
    }

    void GenerateNewOffers()
    {
        currentOffers = new()
        {
            equipmentOffers = DailyOfferDraw.Equipment(EquipmentConfig),
            robotOffers = DailyOfferDraw.RobotCards(RobotConfig),
        };
        Progress.ClearDailyOffersPurchasedFlags();
        Progress.SaveDailyOffers(currentOffers);
        Progress.SetLastOfferDate(Clock.Local);
        OnOffersRegenerated.Raise();
    }
}
