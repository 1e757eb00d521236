/*
 * Lets one greedy player take all that is free and then moves the clock to see what refills it;
 * the steps build on each other, so their order matters.
 */
namespace Game.Tests;

/// <summary>The short form of <c>./bench greed</c>.</summary>
public class GreedTests
{
    [Fact]
    public void Every_free_thing_runs_out_and_only_time_that_really_passes_brings_more()
    {
        using var player = new GreedyPlayer();
        var first = player.Visit() + player.RestartWhileItPays();
        TestContext.Current.TestOutputHelper!.WriteLine($"All at once: {first}");
        Assert.All(first.Amounts, of => Assert.True(of.Amount > 0, $"He found no {of.Name}."));
        Assert.InRange(first.Coins, 0, 60_000);
        Assert.InRange(first.Gems, 0, 1000);

        // Emptied first, so that anything found afterwards comes from the clock alone.
        player.Sources.Clear();
        player.TurnClockBackAndForth();
        Assert.Empty(player.Sources);

        player.MoveClock(TimeSpan.FromHours(1));
        Assert.InRange(player.Visit(everywhere: false).Gems, 1, 30);

        player.TurnClockForthAndBack();
        Assert.Empty(player.Sources);
    }
}
