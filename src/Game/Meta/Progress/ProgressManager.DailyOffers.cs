using System.Globalization;
using Newtonsoft.Json;

namespace Game;

// The shop's offers of the day and which of them were bought. Every change asks for a save.
public sealed partial class ProgressManager
{
    const string DailyOffersKey = "DailyOffersData", LastOfferDateKey = "LastOfferDate";

    /// <summary>Empty when none are stored, or they cannot be read or hold nonsense, such as a price below zero.</summary>
    public DailyOffersData LoadDailyOffers()
    {
        try
        {
            var offers = CompactJson.Read<DailyOffersData>(CustomPlayerPrefs.GetString(DailyOffersKey)) ?? new();
            return SaneValues.Repair(offers, new DailyOffersData()).Count == 0 ? offers : new();
        }
        catch (JsonException error)
        {
            Log.Warning($"The preference \"{DailyOffersKey}\" is ignored: {error.Message}");
            return new();
        }
    }

    public void SaveDailyOffers(DailyOffersData data) =>
        CustomPlayerPrefs.SetString(DailyOffersKey, CompactJson.Write(data), isSaveImmediately: true);

    /// <summary>The least date when there is none. Earlier versions wrote it in the player's own culture.</summary>
    public DateTime GetLastOfferDate()
    {
        string text = CustomPlayerPrefs.GetString(LastOfferDateKey);
        bool isDate = DateTime.TryParseExact(text, "s", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            || DateTime.TryParse(text, App.SystemCulture, out date)
            || DateTime.TryParse(text, CultureInfo.InvariantCulture, out date);
        return isDate && SaneValues.IsSane(date) && !SaneValues.IsAheadOfTime(date) ? date : DateTime.MinValue;
    }

    public void SetLastOfferDate(DateTime date) => CustomPlayerPrefs.SetString(LastOfferDateKey, $"{date:s}", isSaveImmediately: true);

    public bool IsDailyOfferPurchased(int offerIndex, bool isEquipment) => CustomPlayerPrefs.GetBool(PurchaseKey(offerIndex, isEquipment));

    public void MarkDailyOfferAsPurchased(int offerIndex, bool isEquipment) =>
        CustomPlayerPrefs.SetBool(PurchaseKey(offerIndex, isEquipment), true, isSaveImmediately: true);

    public void ClearDailyOffersPurchasedFlags()
    {
        for (int index = 0; index < DailyOffersData.SlotsPerKind; index++)
        {
            CustomPlayerPrefs.DeleteKey(PurchaseKey(index, isEquipment: true));
            CustomPlayerPrefs.DeleteKey(PurchaseKey(index, isEquipment: false));
        }
    }

    static string PurchaseKey(int offerIndex, bool isEquipment) => $"{(isEquipment ? "equipment" : "robot")}_{offerIndex}";
}
