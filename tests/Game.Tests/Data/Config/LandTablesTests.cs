/*
 * Checks the tables that depend on how many lands are open, partly on small configs and partly on
 * the game's own content, which the constructor hands to ProfileTest. OpenLands raises the shared
 * count in LandsModelController, and the managers and conditions under test read it from there.
 * The last test plays through the reward tables in figures alone.
 */
using Content;

namespace Game.Tests;

public class LandTablesTests() : ProfileTest(GameContent.Catalogue())
{
    [Fact]
    public void A_land_is_found_by_its_exact_id_and_the_earlier_of_two_wins()
    {
        var map = new LandsConfig { Lands = [new("forest"), new("desert"), new("desert")] };

        // Compared by reference, since the two deserts have the same id.
        Assert.Same(map.Lands[1], map.Find("desert"));
        Assert.Null(map.Find("Desert"));
        Assert.Equal([1, -1], new[] { "desert", "Desert" }.Select(map.GetLocationIndex));
    }

    [Fact]
    public void The_coin_unit_follows_the_open_lands_and_halves_go_to_the_even_number()
    {
        var coins = AddManager(new CoinUnitManager { Config = new() { CoinUnitsByLocations = [5, 15] } });
        // Index -1 falls back to the first row, and half of 5 is 2.5, which goes to the even 2.
        // With two lands the unit is 15, and 7.5 goes to 8. Five lands are past the table and keep
        // its last row.
        Assert.Equal((5, 2), (coins.GetCoinUnit(-1), coins.GetMultipliedCoinUnit(0.5f)));

        OpenLands(2);
        Assert.Equal(8, coins.GetMultipliedCoinUnit(0.5f));
        OpenLands(5);
        Assert.Equal(15, coins.GetCurrentCoinUnit());
    }

    [Fact]
    public void The_escort_opens_with_the_eighth_land_and_says_so()
    {
        var escort = Assets.Load<EventsConfig>(GameTables.Events).Events.Single(e => e.NameType == EventNameType.Escort).UnlockCondition;
        OpenLands(7);
        Assert.False(escort.IsAvailable);
        Assert.Equal("Opens at land 8", escort.LockDescription);

        OpenLands(8);
        Assert.True(escort.IsAvailable);
    }

    [Fact]
    public void Each_of_the_first_lands_pays_for_robot_levels_and_reaches_a_step_of_the_trophy_road()
    {
        var costs = Assets.Load<RobotAbilitiesConfigs>(GameTables.RobotAbilities);
        var road = Assets.Load<PathToGloryConfig>(GameTables.TrophyRoad).TrophyElements;
        int coins = 1200, trophies = 0, levels = 0;
        foreach (var land in Assets.Load<LandsConfig>(GameTables.Lands).Lands.Take(6))
        {
            // A lookup gives an empty group for a reward that the land lacks, so its sum is 0.
            var won = land.WaveRewards.SelectMany(wave => wave.Rewards).Concat(land.CompleteRewards)
                .ToLookup(reward => reward.TypeReward, reward => reward.Count);
            // Kept from before the land, so that the checks below measure what it adds. Coins that
            // are not spent carry over to the next.
            var (levelsBefore, trophiesBefore) = (levels, trophies);
            // Twice, as whoever wants it gets it.
            coins += 2 * won[EarnedReward.Coins].Sum();
            trophies += won[EarnedReward.Trophy].Sum();
            while (coins >= costs.GetCoinsToLevelUp(levels)) coins -= costs.GetCoinsToLevelUp(levels++);

            Assert.True(levels >= levelsBefore + 2, $"{land.LocationId} pays for {levels - levelsBefore} levels.");
            // A step at exactly the earlier count was already reached, hence the strict lower
            // bound.
            Assert.Contains(road, step => step.TrophyCount > trophiesBefore && step.TrophyCount <= trophies);
        }
    }

    /// <summary>
    /// Lands are opened but not closed again, so calls within a test have to go upwards.
    /// </summary>
    static void OpenLands(int count)
    {
        var lands = Controller<LandsModelController>();
        while (lands.LandsCount < count) lands.OpenNewLand();
    }
}
