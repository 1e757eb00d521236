using System.Collections;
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

    public static event Action? OnOffersRegenerated;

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

    /// <summary>Pays and marks; it gives no item, and does not ask whether the offer is taken.</summary>
    public void PurchaseEquipmentOffer(int offerIndex)
    {
        if (currentOffers?.equipmentOffers.ElementAtOrDefault(offerIndex) is not { } offer) return;
        if (offer.isAdOffer || PaySilently(offer.priceInCoins)) MarkOfferAsPurchased(offerIndex, isEquipment: true);
    }

    /// <summary>Only marks it; the caller shows the advertisement.</summary>
    public void ShowAdForEquipmentOffer(int offerIndex) => MarkOfferAsPurchased(offerIndex, isEquipment: true);

    /// <summary>Pays, gives and marks; it does not ask whether the offer is taken.</summary>
    public void PurchaseRobotOffer(int offerIndex)
    {
        if (currentOffers?.robotOffers.ElementAtOrDefault(offerIndex) is not { } offer || !PaySilently(offer.priceInCoins)) return;
        Prizes.Give(new Prize.Cards(offer.robotType, offer.cardsCount));
        MarkOfferAsPurchased(offerIndex, isEquipment: false);
    }

    public int GetEquipmentPrice(RarityType rarity) => EquipmentConfig.GetPriceForRarity(rarity);
    public RarityType GetRandomRarity() => Rand.Pick([RarityType.Common, RarityType.Rare, RarityType.Epic, RarityType.Legendary]);
    public bool IsEquipmentManagerReady() => TryGetManager(out EquipmentManager? _);

    /// <summary>Ends at once: the start has loaded the offers.</summary>
    public IEnumerator InitializeWhenReady()
    {
        yield break;
    }

    static bool PaySilently(int coins) => Till.TryPay(Price.Coins(coins), ifShort: () => { });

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
        OnOffersRegenerated?.Invoke();
    }
}
