/*
 * Looks up a key in Terms by robot, trophy reward or card ability and passes it to
 * Texts.Translate, so a text is in the language set at the moment of the call. A robot that is not
 * in the table yields an empty key silently, while an absent trophy or ability goes through
 * Missing, which logs a warning. Whoever keeps a finished text has to build it again when
 * OnLanguageChanged is raised.
 */
namespace Game;

/// <summary>Turns robots, trophy rewards and cards into their texts in the player's language.</summary>
public sealed class LocalizationItemManager : Script
{
    public LocalizationTerms Terms = new();

    /// <summary>For whoever has put a translated text together in code.</summary>
    public static Signal OnLanguageChanged { get; } = new();

    /// <summary>
    /// The text has to match an enum name exactly, case included: "Germain" is found, while
    /// "German" falls back to English.
    /// </summary>
    public Localization CurrentLocalization => Enum.TryParse(Texts.Language, out Localization language) ? language : Localization.English;

    public string GetNameLocalizationKey(RobotNameType robot) => Terms.Robots.GetValueOrDefault(robot)?.NameKey ?? "";
    public string GetDescriptionLocalizationKey(RobotNameType robot) => Terms.Robots.GetValueOrDefault(robot)?.DescriptionKey ?? "";
    public string GetRarityLocalizationKey(RobotNameType robot) => Terms.Robots.GetValueOrDefault(robot)?.RarityKey ?? "";

    public string VehicleRobotNameTitle(RobotNameType robot) => Texts.Translate(GetNameLocalizationKey(robot));
    public string VehicleRobotNameDesc(RobotNameType robot) => Texts.Translate(GetDescriptionLocalizationKey(robot));
    public string VehicleRarityType(RobotNameType robot) => Texts.Translate(GetRarityLocalizationKey(robot));

    public string GetDescriptionLocalizationKeyOfTrophy(TypeRewardTrophy reward) =>
        Terms.Trophies.GetValueOrDefault(reward) ?? Missing($"reward type: {reward}");

    public string LocalizeDescriptionOfTrophy(TypeRewardTrophy reward) => Texts.Translate(GetDescriptionLocalizationKeyOfTrophy(reward));

    /// <summary>A level without a text of its own gets that of the nearest one.</summary>
    public string GetAbilityDescription(CardAbilityType ability, int level) => Terms.Abilities.GetValueOrDefault(ability) is [_, ..] terms
        ? string.Format(Decimals.Format, Texts.Translate(terms.AtBounds(level - 1)), Terms.AbilityFigures(ability, level))
        : Missing($"ability type: {ability}");

    public string GetAbilityDescriptionInBestiary(CardAbilityType ability) => Terms.AbilitiesInBestiary.TryGetValue(ability, out var term)
        ? Texts.Translate(term)
        : Missing($"ability type in bestiary: {ability}");

    internal static void RaiseLanguageChanged() => OnLanguageChanged.Raise();

    /// <summary>
    /// The empty string stands in for a key or a finished text alike, so callers need no null check
    /// and the warning is the only trace of the gap.
    /// </summary>
    static string Missing(string what)
    {
        CustomDebug.LogWarning($"Localization not found for {what}");
        return "";
    }
}
