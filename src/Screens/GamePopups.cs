namespace Screens;

/// <summary>Every popup that is built. A new one is a line in the list of its area.</summary>
public static class GamePopups
{
    static readonly PopupList[] Areas =
    [
        NoticePopups.All, SettingsPopups.All, LobbyPopups.All, LandPopups.All, BattlePopups.All, RobotPopups.All, AlbumPopups.All,
        EquipmentPopups.All,
        TalentPopups.All, RewardPopups.All, ChestPopups.All, ShopPopups.All, OfferPopups.All, EventPopups.All,
        PassPopups.All,
    ];

    static readonly Dictionary<PopupType, AssetRef<Template>> Typed = Areas.SelectMany(area => area.Entries)
        .Where(popup => popup.Type != PopupType.None)
        .ToDictionary(popup => popup.Type, popup => (AssetRef<Template>)popup.Address);

    public static PopupsContainer Container => new() { Popups = new(Typed) };

    /// <summary>The addresses of all popups, with a type or without.</summary>
    public static IEnumerable<string> Addresses => Areas.SelectMany(area => area.Entries).Select(popup => popup.Address);

    public static void Register(Catalogue catalogue)
    {
        foreach (var (_, address, build) in Areas.SelectMany(area => area.Entries)) catalogue.AddTemplate(address, build);
    }
}
