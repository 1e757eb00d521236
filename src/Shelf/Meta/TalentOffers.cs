using static Game.CustomPlayerPrefs;

namespace Game;

/// <summary>What earlier versions kept of the talents' wheel and booster in the preferences.</summary>
public static class TalentOffers
{
    public static DateTime NextFreeSpinAvailability
    {
        get => GetDateTime(GamePrefs.FREE_SPIN_AVAILABILITY_DATE_TIME, Clock.Local.AddDays(-1));
        set => SetDateTime(GamePrefs.FREE_SPIN_AVAILABILITY_DATE_TIME, value);
    }

    public static DateTime TalentsBoosterLastUpdate
    {
        get => GetDateTime(GamePrefs.TALENTS_BOOSTER_LAST_UPDATE);
        set => SetDateTime(GamePrefs.TALENTS_BOOSTER_LAST_UPDATE, value, isSaveImmediately: true);
    }

    /// <summary>A new list each time, without the stored pieces that name no talent.</summary>
    public static List<TalentType> TalentsBoosterCurrentTalents
    {
        get => [.. GetString(GamePrefs.TALENTS_BOOSTER_CURRENT_TALENTS).Split(',').Select(ParseTalent).OfType<TalentType>()];
        set => SetString(
            GamePrefs.TALENTS_BOOSTER_CURRENT_TALENTS, string.Join(',', value.Select(t => (int)t)), isSaveImmediately: value.Count > 0);
    }

    static TalentType? ParseTalent(string text) =>
        int.TryParse(text, out int number) && Enum.IsDefined((TalentType)number) ? (TalentType)number : null;
}
