/*
 * Holds the tables of robots to their rules: bodies, stats, looks, abilities, and the level tables
 * and ability sets that each robot has for itself. All is the list of robots that the shared
 * tables are compared with, and OwnTables uses it to load one table per robot. A new value of
 * RobotNameType therefore needs a row in each shared table and its own two files.
 */
using Game;
using static Game.RarityType;

namespace Content.Tests;

public sealed class RobotRules : Rules
{
    /// <summary>
    /// Levels is the row count for level tables, upgrade costs and base stats alike, so all three
    /// have to grow together. StartingCoins caps the price of the first upgrade.
    /// </summary>
    const int Levels = 50, StartingCoins = 1200;

    static readonly RobotNameType[] All = [.. Enum.GetValues<RobotNameType>().Where(robot => robot != RobotNameType.None)];

    Place<RobotStatsConfig> Stats => Table<RobotStatsConfig>(GameTables.RobotStats);
    Place<RobotLooksConfig> Looks => Table<RobotLooksConfig>(GameTables.RobotLooks);
    Place<RobotAbilitiesConfigs> Abilities => Table<RobotAbilitiesConfigs>(GameTables.RobotAbilities);

    Place<RobotStats>[] LevelTables => OwnTables<RobotStats>("robots/levels");

    /// <summary>
    /// Read without a Place, since the lands only serve for comparison here and no breach is noted
    /// against them.
    /// </summary>
    static List<Land> Lands => Assets.Load<LandsConfig>(GameTables.Lands).Lands;

    public void Every_robot_is_in_every_table_with_a_skill_and_all_its_levels()
    {
        Table<RobotBodiesConfig>(GameTables.RobotBodies).Must(t => Exactly(t.Robots.Keys, All));
        Stats.Must(t => Exactly(t.Robots.Select(robot => robot.RobotType), All));
        // The robot is written both as key and inside the entry, and the two have to agree.
        Abilities.Must(t => Exactly(t.Robots.Keys, All)).Each(t => t.Robots).Must(set => set.Key == set.Value.RobotType);
        Looks.Must(t => Exactly(t.Robots.Keys, All)).Each(t => t.Robots)
            .Must(robot => robot.Key == robot.Value.RobotNameType).Must(robot => robot.Value.RobotSkills.Length > 0);
        LevelTables.Must(t => t.Levels.Count == Levels)
            .Each(t => t.Levels).Must(level => level.CommonStats.RateOfFire is >= 0.1f and <= 0.2f);
    }

    public void Levels_cost_coins_and_four_of_them_a_star()
    {
        // Index() counts from 0 and the rule adds 1, so the rows at indexes 9, 19, 29 and 39 are
        // the only ones that may cost cards.
        Abilities.Must(t => t.UpgradeData.Count == Levels).Must(t => t.UpgradeData[0].CoinsToLevelUp <= StartingCoins)
            .Must(t => Exactly(t.UpgradeData.Index().Where(row => row.Item.CardsToStarUp > 0).Select(row => row.Index + 1), 10, 20, 30, 40))
            .Each(t => t.UpgradeData).Must(row => row.CoinsToLevelUp > 0);
    }

    public void Base_damage_rises_from_one()
    {
        // Damage has to grow with every row; two equal rows in a row are a breach.
        Stats.At(t => t.BaseStatsList).Must(rows => rows.Count == Levels).Must(rows => rows[0].Damage == 1)
            .Must(rows => Rises(rows.Select(row => row.Damage)));
        LevelTables.Must(t => t.Levels[0].CommonStats.DamagePerShot is >= 5 and <= 15);
    }

    public void Each_land_has_a_rising_experience_curve()
    {
        // One curve for each land, so adding a land calls for a new curve. Times have to be whole
        // numbers, and the values strictly rise.
        Stats.Must(t => t.ExperienceCurves.Length == Lands.Count).Each(t => t.ExperienceCurves)
            .Must(curve => curve.FirstTime == 1).Must(curve => Rises(curve.Keys.Select(key => key.Value)))
            .Each(curve => curve.Keys).Must(key => float.IsInteger(key.Time) && key.Value > 0);
    }

    public void A_robot_comes_from_a_land_or_says_where_from()
    {
        // The equality works both ways: a robot marked as coming from the path needs a land that
        // unlocks it, and a robot that a land unlocks needs the mark.
        Looks.Each(t => t.Robots.Values)
            .Must(robot => robot.IsUnlockFromPath == Lands.Exists(land => land.UnlockedRobot == robot.RobotNameType))
            .Must(robot => robot.IsUnlockFromPath || robot.OtherUnlockTextKey != "")
            .Must(robot => robot.RobotRarityType is Rare or Epic or Legendary);
    }

    public void Five_slots_in_order_with_bonuses_that_count_in_battle()
    {
        // Each rule has the form "is a percentage, or else". Armor and CritChance have to be
        // percentages and CritDamage must not be one. A flat FireRate bonus has to be below zero,
        // so -0.01 passes and 0.01 fails, while a percentage may have either sign.
        OwnTables<RobotAbilitiesSet>(GameTables.RobotAbilities)
            .Must(t => t.Abilities.Select(ability => ability.SlotIndex).SequenceEqual([1, 2, 3, 4, 5]))
            .Each(t => t.Abilities).Each(ability => ability.Bonuses)
            .Must(bonus => bonus.IsPercentage || bonus.Category is not (AbilityBonusCategory.Armor or AbilityBonusCategory.CritChance))
            .Must(bonus => !bonus.IsPercentage || bonus.Category != AbilityBonusCategory.CritDamage)
            .Must(bonus => bonus.IsPercentage || bonus.Category != AbilityBonusCategory.FireRate || bonus.Value < 0);
    }

    /// <summary>
    /// The whole address is put in lower case, since enum names carry capitals; the invariant form
    /// keeps it the same under every culture.
    /// </summary>
    Place<T>[] OwnTables<T>(string folder) where T : class => [.. All.Select(robot => Table<T>($"{folder}/{robot}".ToLowerInvariant()))];
}
