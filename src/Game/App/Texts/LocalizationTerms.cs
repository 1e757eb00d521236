namespace Game;

/// <summary>Which terms name and describe the game's robots, trophy rewards and cards.</summary>
[Shared]
public sealed class LocalizationTerms
{
    public Dictionary<RobotNameType, RobotLocalizationTerm> Robots = [];
    [Term] public Dictionary<TypeRewardTrophy, string> Trophies = [];

    /// <summary>One term per level, the first level first.</summary>
    public Dictionary<CardAbilityType, string[]> Abilities = [];

    /// <summary>What is filled into the text of that level.</summary>
    public Func<CardAbilityType, int, object[]> AbilityFigures = (_, _) => [];

    [Term] public Dictionary<CardAbilityType, string> AbilitiesInBestiary = [];
}

/// <summary>The terms of one robot.</summary>
[Shared]
public sealed record RobotLocalizationTerm(string NameKey, string DescriptionKey, string RarityKey);
