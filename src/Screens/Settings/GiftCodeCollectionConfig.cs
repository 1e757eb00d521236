using Newtonsoft.Json;

namespace Screens;

/// <summary>The gift codes: those of the build, and after them those that the remote configuration publishes.</summary>
[Shared]
public sealed class GiftCodeCollectionConfig
{
    public List<RewardCode> Codes = [];

    /// <summary>The code that opens the cheat panel, in upper case. While it is empty, none does.</summary>
    public string CheatPanelCodeId = "";

    /// <summary>False for a code that is unknown or used. Case and the spaces around it do not count.</summary>
    public bool TryRedeem(string codeText)
    {
        string normalized = codeText.Trim().ToUpperInvariant();
        if (normalized == "") return false;
        ICode[] local = [.. Codes, new CheatPanelCode(CheatPanelCodeId)];
        var code = Array.Find(local, Matches) ?? GetRemoteCodes().Find(Matches);
        return code?.TryRedeem() == true;

        bool Matches(ICode? code) => code?.GetId() == normalized;
    }

    /// <summary>
    /// The value reads <c>[{ "Id": "SPRING", "Rewards": [{ "Amount": 5, "Type": 2 }] }]</c>; a broken one holds no codes.
    /// </summary>
    static List<RewardCode?> GetRemoteCodes()
    {
        if (!ServiceLocator.TryGetManager(out AnalyticsManager? analytics)) return [];
        try
        {
            string json = analytics.GetRemoteConfig(AnalyticsManager.REMOTE_GIFT_CODE_COLLECTION).StringValue ?? "";
            var settings = new JsonSerializerSettings { NullValueHandling = NullValueHandling.Ignore };
            return JsonConvert.DeserializeObject<List<RewardCode?>>(json, settings) ?? [];
        }
        catch (JsonException)
        {
            return [];
        }
    }
}
