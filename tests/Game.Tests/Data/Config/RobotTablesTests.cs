/*
 * Checks the robot tables: experience curves, ability slots, level costs and the display of stats.
 * Set builds an ability set from slot numbers alone, and the lookups hand back the shared
 * RobotAbility.Empty instead of null when they fail. What they log on the way is part of the
 * contract, so tests read Warnings or call ExpectError as well.
 */
namespace Game.Tests;

public class RobotTablesTests : EngineTest
{
    [Theory]
    [InlineData(-1, new[] { 10, 12, 15 })]
    [InlineData(0, new[] { 10, 12, 15 })]
    [InlineData(7, new[] { 1, 2, 4, 6 })]
    public void Experience_is_read_at_each_whole_level_of_the_nearest_curve(int land, int[] expected)
    {
        // Land 7 takes the last curve. Its keys from 0.5 to 3.9 cover the whole levels 0 to 3:
        // level 0 lies before the first key and takes its 1.5, the others give 2.5, 4.5 and 6.5,
        // and the fractions are cut off. In the first curve level 2 gives 12.5, hence 12.
        var stats = new RobotStatsConfig { ExperienceCurves = [Curve.Linear((1, 10), (3, 15)), Curve.Linear((0.5f, 1.5f), (3.9f, 8.3f))] };
        Assert.Equal(expected, stats.GetExperienceToLevelUpList(land));
    }

    [Fact]
    public void A_slot_is_found_by_its_number_and_the_earlier_of_two_wins()
    {
        var set = Set(5, 1, 1, 3, 2);
        Assert.Same(set.Abilities[0], set.GetAbilityBySlot(5));
        Assert.Same(set.Abilities[1], set.GetAbilityBySlot(1));
        Assert.Same(set.Abilities[3], set.GetAbilityByType(StarBonusType.UniqueSpectre));
        // Finding an ability logs nothing; the two warnings below come from the failed lookups.
        Assert.Empty(Warnings);

        Assert.Same(RobotAbility.Empty, set.GetAbilityBySlot(4));
        Assert.Same(RobotAbility.Empty, set.GetAbilityByType(StarBonusType.FreeRevive));
        Assert.Equal(["Ability for slot 4 not found for robot Dred", "Ability of type FreeRevive not found for robot Dred"], Warnings);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(6)]
    public void A_slot_that_no_robot_has_is_an_error(int slot)
    {
        // The set does hold slots 0 and 6, so the number is refused before any search.
        Assert.Same(RobotAbility.Empty, Set(0, 2, 3, 4, 6).GetAbilityBySlot(slot));
        ExpectError($"Invalid slot index: {slot}. Must be 1-5.");
    }

    [Fact]
    public void A_short_set_or_an_unknown_robot_has_only_empty_slots()
    {
        var config = new RobotAbilitiesConfigs { Robots = { [RobotNameType.Dred] = Set(1, 2, 3, 4) } };
        Assert.Equal(4, config.GetAllAbilities(RobotNameType.Dred).Length);
        // Slot 1 is in the set, but with four abilities instead of five the whole set is passed
        // over.
        Assert.Same(RobotAbility.Empty, config.GetAbility(RobotNameType.Dred, 1));

        Assert.Empty(config.GetAllAbilities(RobotNameType.Alfa));
        Assert.Same(RobotAbility.Empty, config.GetAbility(RobotNameType.Alfa, 1));
        ExpectError("Abilities for robot Alfa not found in dictionary!");
        // An unknown robot is searched in an empty set that bears the name None, which is why the
        // warning does not say Alfa.
        Assert.Contains("Ability for slot 1 not found for robot None", Warnings);
    }

    /// <summary>The bounds of the stored number have to grow with the robots.</summary>
    [Fact]
    public void A_saved_battle_keeps_whichever_robot_fights_it() => Assert.All(Enum.GetValues<RobotNameType>()[1..], robot =>
        Assert.Empty(SaneValues.Repair(new LevelSaveData { RobotTypeIndex = (int)robot }, new LevelSaveData())));

    [Fact]
    public void Level_costs_come_from_the_nearest_row_or_from_a_fallback_with_a_warning()
    {
        var config = new RobotAbilitiesConfigs { UpgradeData = [new(300), new(320), new(350, 20)] };
        // Levels outside the table take its first or last row: -3 costs 300 and 9 costs 350.
        Assert.Equal([300, 320, 350], new[] { -3, 1, 9 }.Select(config.GetCoinsToLevelUp));
        Assert.Equal(20, config.GetCardsToUnlockAbility(2));

        Assert.Equal(new(100, 5), new RobotAbilitiesConfigs().GetUpgradeDataForLevel(1));
        // One warning in all also shows that the lookups above stayed silent.
        Assert.Single(Warnings);
    }

    [Theory]
    [InlineData(0.1f, "{0}", 50, "5")]
    [InlineData(100, "{0:0}%", 0.25f, "25%")]
    public void A_stat_is_scaled_and_then_formatted(float multiplier, string format, float value, string shown) =>
        Assert.Equal(shown, new ViewFormat(multiplier, format).GetFormattedValue(value));

    /// <summary>
    /// Evaluated anew at each use, so a later look sees lines logged since.
    /// </summary>
    IEnumerable<string> Warnings => Lines.Where(line => line.Level == LogLevel.Warning).Select(line => line.Text);

    /// <summary>
    /// The type is the slot number cast to the enum, so slot 3 can also be found by the type with
    /// value 3.
    /// </summary>
    static RobotAbilitiesSet Set(params int[] slots) =>
        new(RobotNameType.Dred, [.. slots.Select(slot => new RobotAbility { SlotIndex = slot, Type = (StarBonusType)slot })]);
}
