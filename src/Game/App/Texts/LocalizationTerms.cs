namespace Game;

/// <summary>Which terms name and describe the game's robots, trophy rewards and cards.</summary>
[Shared]
public sealed class LocalizationTerms
{
    public Dictionary<RobotNameType, RobotLocalizationTerm> Robots = [];
    [Term] public Dictionary<TypeRewardTrophy, string> Trophies = [];

    /// <summary>One term per level, the first level first.</summary>
    [Term] public Dictionary<CardAbilityType, string[]> Abilities = [];

    [Term] public Dictionary<CardAbilityType, string> AbilitiesInBestiary = [];
}

/// <summary>The terms of one robot.</summary>
[Shared]
public sealed record RobotLocalizationTerm(string NameKey, string DescriptionKey, string RarityKey);
