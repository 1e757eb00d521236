namespace Game;

/// <summary>The sums behind the stats.</summary>
public static class StatsExtensions
{
    const float PerCent = 100;

    public static RobotViewStatsConfig Config => ServiceLocator.GetManager<ViewStatsManager>().Config;

    internal static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();

    public static StatViewData GetStatViewDataWithValue(this StatHeaderViewData header, float value) =>
        new(value, header.ViewFormat, header.NameKey, header.IconReference);

    public static float GetStatSourceSum<T>(this IEnumerable<IStatSource> sources, RobotNameType robotType) =>
        sources.Where(source => source is T).Sum(source => source.GetValue(robotType));

    /// <summary>What the abilities add that the robot's stars have unlocked.</summary>
    public static float GetStarRankValue(RobotNameType robotType, AbilityBonusCategory category, bool isPercentage) =>
        GetStarRankValue(Vehicles.GetRobotAbilities(robotType), new RobotStanding(robotType).Stars, category, isPercentage);

    /// <summary>The first ability always counts, and one more with each star. Percentages come out as shares: 10 is 0.1.</summary>
    public static float GetStarRankValue(
        IEnumerable<RobotAbility> abilities, int unlockedAbilitiesCount, AbilityBonusCategory category, bool isPercentage)
    {
        float sum = BonusesOf(abilities.Take(unlockedAbilitiesCount + 1), category)
            .Where(bonus => bonus.IsPercentage == isPercentage)
            .Sum(bonus => bonus.Value);
        return isPercentage ? sum / PerCent : sum;
    }

    /// <summary>Locked abilities count too.</summary>
    public static bool HasStarRankAbility(RobotNameType robotType, AbilityBonusCategory category) =>
        BonusesOf(Vehicles.GetRobotAbilities(robotType), category).Any();

    /// <summary>The first unlocked ability with a bonus of that category.</summary>
    public static bool TryGetRankAbility(RobotNameType robotType, AbilityBonusCategory category, out RobotAbility ability)
    {
        var unlocked = Vehicles.GetRobotAbilities(robotType).Take(new RobotStanding(robotType).Stars + 1);
        var found = unlocked.FirstOrDefault(candidate => BonusesOf([candidate], category).Any());
        ability = found ?? RobotAbility.Empty;
        return found is not null;
    }

    /// <summary>What that ability adds; 0 without one.</summary>
    internal static int GetRankBonus(RobotNameType robotType, AbilityBonusCategory category) =>
        TryGetRankAbility(robotType, category, out var ability) ? (int)BonusesOf([ability], category).Sum(bonus => bonus.Value) : 0;

    internal static IEnumerable<AbilityBonus> BonusesOf(IEnumerable<RobotAbility> abilities, AbilityBonusCategory category) =>
        abilities.SelectMany(ability => ability.Bonuses).Where(bonus => bonus.Category == category);
}
