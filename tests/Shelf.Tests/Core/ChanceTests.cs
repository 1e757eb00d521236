/*
 * Checks text hashing, seeded random generators and the weighted list that draws with them. Tests
 * that compare sequences or shares fix the seed, so they give the same result on each run; the
 * others hold for whatever the generator deals.
 */
namespace Shelf.Tests;

public sealed class ChanceTests : EngineTest
{
    /// <summary>
    /// The hash reads four bytes at a time, so lengths from 0 to 5 pass through each size of
    /// remainder. The Cyrillic text also pins down the encoding that turns letters into bytes.
    /// </summary>
    [Theory]
    [InlineData("", 0u)]
    [InlineData("a", 0x4C6F6723u)]
    [InlineData("ab", 0x2F6C1130u)]
    [InlineData("abc", 0x2A57C006u)]
    [InlineData("abcd", 0x329F594Au)]
    [InlineData("abcde", 0xFCDB5494u)]
    [InlineData("робот 7", 0xA6A9E0F7u)]
    public void A_text_always_gives_the_same_seed(string text, uint hash) => Assert.Equal(hash, MurmurHash2.GetUint(text));

    [Fact]
    public void A_seed_replays_its_sequence()
    {
        static List<int> Deal(IRNG rng) => Enumerable.Range(0, 20).NewShuffle(rng);

        Assert.Equal(Deal(DefaultRNG.FromSeed("monday")), Deal(DefaultRNG.FromSeed("monday")));
        Assert.NotEqual(Deal(DefaultRNG.FromSeed("monday")), Deal(DefaultRNG.FromSeed("tuesday")));

        var rng = new DefaultRNG();
        // RefreshSeed returns the seed that it has just put in place, so setting the same number
        // later replays the deal from its start.
        int seed = rng.RefreshSeed();
        var first = Deal(rng);
        rng.SetSeed(seed);
        Assert.Equal(first, Deal(rng));
    }

    [Fact]
    public void Whole_ranges_include_both_ends()
    {
        foreach (var rng in new[] { RNG.GetGenerator(), DefaultRNG.FromSeed(1) })
        {
            Assert.Equal([1, 2, 3], new int[100].FillWith(() => rng.IntRange(1, 3)).Distinct().Order());
            // As both ends count, a maximum one below the minimum means an empty range and gives 0
            // here; anything lower throws.
            Assert.Equal(0, rng.IntRange(0, -1));
            Assert.Throws<ArgumentOutOfRangeException>(() => rng.IntRange(0, -2));
        }
    }

    /// <summary>
    /// Weights 1, 0 and 3 add up to 4, which gives shares of 0.25, 0 and 0.75. If all the weights
    /// are zero, the items share the draws equally.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1, 0, 3 }, new[] { 0.25, 0, 0.75 })]
    [InlineData(new[] { 0, 2 }, new[] { 0, 1.0 })]
    [InlineData(new[] { 0, 0 }, new[] { 0.5, 0.5 })]
    public void Items_come_in_proportion_to_their_weights(int[] weights, double[] shares)
    {
        var list = new WeightList<int>();
        foreach (var (item, weight) in weights.Index()) list.Add(item, weight);

        var drawn = list.GetRandomDuplicatedList(4000, DefaultRNG.FromSeed(1));

        // A share of zero allows no deviation, as a weightless item must not turn up even once;
        // 0.03 is about four standard deviations for 4000 draws.
        foreach (var (item, share) in shares.Index())
            Assert.Equal(share, drawn.Count(one => one == item) / 4000.0, tolerance: share == 0 ? 0 : 0.03);
    }

    [Fact]
    public void A_draw_without_replacement_takes_the_weightless_last_and_leaves_the_list_whole()
    {
        var list = new WeightList<string>().Add("a", 0).Add("b", 0).Add("c", 5);

        // Five are asked for but three exist, so each comes once. Only "c" has weight and must be
        // first; "a" and "b" follow when no weight is left.
        var drawn = list.GetRandomUniqueList(5);

        Assert.Equal("c", drawn[0]);
        Assert.Equal(["a", "b", "c"], drawn.Order());
        // For a moment "c" is in the list twice, with 5 and 2. Remove takes out the earlier entry,
        // which leaves a total of 2.
        Assert.True(list.Add("c", 2).Remove("c"));
        Assert.Equal("totalWeight: 2, 0:a, 0:b, 2:c", list.ToString());
    }
}
