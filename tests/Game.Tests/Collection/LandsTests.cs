/*
 * Checks how victories advance the map of lands and what follows from them: rewards, madness,
 * random locations, biomes and coin packs. Most tests win through the Win helper, which collects
 * the promised rewards and then books the victory, so a second win of the same land in the same
 * mode comes back empty. RestartGame is used to show that progress is read back from the profile.
 */
namespace Game.Tests;

public class LandsTests : GameTest
{
    static LandsManager Lands => Manager<LandsManager>();
    static BiomesManager Biomes => Manager<BiomesManager>();
    static List<Land> Map => Lands.All;
    static int OpenCount => Controller<LandsModelController>().LandsCount;

    [Fact]
    public void Each_land_pays_once_and_opens_the_next_and_every_fifth_a_biome()
    {
        foreach (var (index, land) in Map.Index())
        {
            // Checked before the win, so at index 0 just the first land is open.
            Assert.Equal(Map.Take(index + 1), Map.Where(Lands.IsLandOpen));
            Assert.Equal(land.CompleteRewards.Select(reward => reward.Count), Win(land).Select(reward => reward.Count));
            Assert.Empty(Win(land));
            // Integer division: four wins give 4 / 5 = 0 biomes, the fifth gives 1.
            Assert.Equal((index + 1) / 5, Biomes.GetAvailableBiomes().Count(biome => biome.IsUnlocked));
        }
        RestartGame();
        // The last win has no next land to open, so the count must stop at the length of the map.
        Assert.Equal(Map.Count, OpenCount);
        Assert.All(Map, land => Assert.Empty(Win(land)));
    }

    [Fact]
    public void Madness_pays_half_as_much_again_once_and_opens_nothing()
    {
        // Whole-number arithmetic rounds down, so a reward of 5 becomes 15 / 2 = 7.
        Assert.Equal(Map[0].CompleteRewards.Select(reward => reward.Count * 3 / 2), Win(Map[0], true).Select(reward => reward.Count));
        Assert.Empty(Win(Map[0], true));
        Assert.Equal((1, false, true), (OpenCount, Lands.IsLandCompleted(Map[0], false), Lands.IsLandCompleted(Map[0], true)));
    }

    [Fact]
    public void A_caller_that_doubles_its_rewards_leaves_the_table_alone()
    {
        int authored = Map[0].CompleteRewards[0].Count;
        Win(Map[0])[0].Count *= 2;
        Assert.Equal(authored, Map[0].CompleteRewards[0].Count);
    }

    [Fact]
    public void A_battle_at_a_random_location_counts_for_the_last_land_and_pays_as_that_promised()
    {
        foreach (var land in Map.SkipLast(1)) Win(land);
        // Raised after the loop, because from here on a win is booked for the last land whatever
        // id is passed in.
        Controller<LoadedLevelModelController>().IsRandomLocation = true;
        Win(Map[4]);
        Assert.True(Lands.IsLandCompleted(Map[^1]));
        Assert.Equal(Map[^1].WaveRewards.Select(wave => wave.Rewards), Lands.GetWaveRewards(Map[4].LocationId, isMadness: false));
    }

    /// <summary>
    /// The expected sets fit a pool from index 3 to the last but one. Seven lands give 3, 4 and 5,
    /// less the 3 just played; five leave 3 alone, so it is repeated; four leave nothing.
    /// </summary>
    [Theory]
    [InlineData(7, new[] { 4, 5 })]
    [InlineData(5, new[] { 3 })]
    [InlineData(4, new int[0])]
    public void The_random_land_avoids_the_last_kind_while_it_can(int mapLength, int[] expected)
    {
        Lands.LandsConfig = new() { Lands = Map[..mapLength] };
        // A draw without a candidate gives null, which OfType drops, so the map of four ends as an
        // empty set. Fifty draws make it very likely that both 4 and 5 turn up.
        var drawn = Enumerable.Range(0, 50).Select(_ => Lands.GetRandomLocationId(Map[3].LocationId)).OfType<string>();
        Assert.Equal(expected, drawn.Select(Lands.GetLocationIndex).Distinct().Order());
    }

    [Fact]
    public void A_bundle_is_announced_once_and_stays_taken_after_a_restart()
    {
        string[] ids = [.. Biomes.GetAvailableBiomes().Select(biome => biome.BiomeId)];
        List<BiomeData> collected = [];
        BiomesManager.OnBiomeRewardCollected.Add(collected.Add);
        Biomes.CompleteBiome(ids[0]);
        Biomes.CompleteBiome(ids[0]);
        BiomesManager.OnBiomeRewardCollected.Remove(collected.Add);
        Assert.Single(collected);

        RestartGame();
        Biomes.SetBiomeUnlocked(ids[1], true);
        Assert.Empty(Biomes.GetAvailableBiomesForProgress(9));
        // The biome unlocked by hand appears from progress 10, and the completed ids[0] is absent.
        Assert.Equal([ids[1]], Biomes.GetAvailableBiomesForProgress(10).Select(biome => biome.BiomeId));
    }

    /// <summary>
    /// Halves go to the even neighbour: 5 at 50 percent is 2.5 and becomes 2, while 199 at 25
    /// percent is 149.25 and becomes 149.
    /// </summary>
    [Theory]
    [InlineData(199, 0, 199)]
    [InlineData(199, 25, 149)]
    [InlineData(5, 50, 2)]
    public void A_discounted_price_is_rounded_to_even(int price, int discount, int expected) =>
        Assert.Equal(expected, new BiomeData { BiomePrice = price, Discount = discount }.GetDiscountedPrice());

    [Fact]
    public void A_new_land_makes_coin_packs_larger_but_not_dearer()
    {
        var balance = Manager<BalanceManager>();
        // Read before the win, which changes the coin unit; the pack must keep its number of
        // units.
        var (units, price) = (balance.CoinsRewardCountForPack2 / balance.GetCoinUnit(), balance.PriceOfGemsForCoinsPack2);
        Win(Map[0]);
        Assert.Equal((units * Manager<CoinUnitManager>().GetCoinUnit(1), price),
            (balance.CoinsRewardCountForPack2, balance.PriceOfGemsForCoinsPack2));
    }

    static List<LandsRewardData> Win(Land land, bool isMadness = false)
    {
        // The rewards have to be fetched before the victory is booked, since a completed land
        // promises none.
        var rewards = Lands.GetCompleteRewardsOrEmpty(land.LocationId, GameExitType.Win, isMadness);
        Lands.BookVictory(land.LocationId, isMadness);
        return rewards;
    }
}
