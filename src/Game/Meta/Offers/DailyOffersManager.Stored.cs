using System.Globalization;
using Newtonsoft.Json;
using static Game.CustomPlayerPrefs;

namespace Game;

// The offers, their date and which of them were bought, as the preferences keep them. Every change asks for a save.
public sealed partial class DailyOffersManager
{
    const string DailyOffersKey = "DailyOffersData", LastOfferDateKey = "LastOfferDate";

    public bool IsOfferPurchased(int offerIndex, bool isEquipment) => GetBool(PurchaseKey(offerIndex, isEquipment));

    public void MarkOfferAsPurchased(int offerIndex, bool isEquipment) =>
        SetBool(PurchaseKey(offerIndex, isEquipment), true, isSaveImmediately: true);

    /// <summary>Empty when none are stored, or they cannot be read or hold nonsense, such as a price below zero.</summary>
    internal static DailyOffersData LoadDailyOffers()
    {
        try
        {
            var offers = CompactJson.Read<DailyOffersData>(GetString(DailyOffersKey)) ?? new();
            return SaneValues.Repair(offers, new DailyOffersData()).Count == 0 ? offers : new();
        }
        catch (JsonException error)
        {
            Log.Warning($"The preference \"{DailyOffersKey}\" is ignored: {error.Message}");
            return new();
        }
    }

    internal static void SaveDailyOffers(DailyOffersData data) =>
        SetString(DailyOffersKey, CompactJson.Write(data), isSaveImmediately: true);

    /// <summary>The least date when there is none. Earlier versions wrote it in the player's own culture.</summary>
    internal static DateTime GetLastOfferDate()
    {
        string text = GetString(LastOfferDateKey);
        bool isDate = DateTime.TryParseExact(text, "s", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            || DateTime.TryParse(text, App.SystemCulture, out date)
            || DateTime.TryParse(text, CultureInfo.InvariantCulture, out date);
        return isDate && SaneValues.IsSane(date) && !SaneValues.IsAheadOfTime(date) ? date : DateTime.MinValue;
    }

    internal static void SetLastOfferDate(DateTime date) => SetString(LastOfferDateKey, $"{date:s}", isSaveImmediately: true);

    static void ClearPurchases()
    {
        for (int index = 0; index < DailyOffersData.SlotsPerKind; index++)
        {
            DeleteKey(PurchaseKey(index, isEquipment: true));
            DeleteKey(PurchaseKey(index, isEquipment: false));
        }
    }

    static string PurchaseKey(int offerIndex, bool isEquipment) => $"{(isEquipment ? "equipment" : "robot")}_{offerIndex}";
}
