/*
 * Drives a cooldown by hand through consuming, stopped, refilling and idle, and checks its
 * progress and whether a start may break into a refill.
 */
using static ActionKit.CooldownState;

namespace ActionKit.Tests;

public class CooldownTests
{
    [Fact]
    public void It_goes_round_once_and_a_running_refill_follows_its_new_length()
    {
        var cooldown = Copier.Copy(ConfigJson.Read<Cooldown>("""{ "Consumption": 1, "Refill": 8 }""", "skill.json"));
        List<CooldownState> heard = [];
        cooldown.StateChanged.Add(heard.Add);

        cooldown.Start();
        cooldown.Tick(5);
        // The 4 seconds beyond the consumption of 1 are not carried over into the refill.
        Assert.Equal((Stopped, 0f), (cooldown.State, cooldown.Progress));
        // Moves on from Stopped to Refilling without adding progress: after the next tick it is 2
        // / 8 = 0.25.
        cooldown.Tick(0.1f);
        cooldown.Tick(2);
        cooldown.Start();
        Assert.Equal(0.25f, cooldown.Progress);
        // The 2 seconds already refilled count against the new length: 2 / 4 = 0.5.
        cooldown.Refill = 4;
        Assert.Equal(0.5f, cooldown.Progress);
        cooldown.Tick(2);

        Assert.Equal([Consuming, Stopped, Refilling, Idle], heard);
        Assert.Equal(1, cooldown.Progress);
    }

    [Theory]
    [InlineData(false, Refilling)]
    [InlineData(true, Consuming)]
    public void A_refill_is_interrupted_only_when_that_is_allowed(bool mayInterrupt, CooldownState expected)
    {
        Cooldown cooldown = new() { CanInterruptRefill = mayInterrupt };
        cooldown.Start();
        cooldown.Stop();
        cooldown.Tick(1);
        cooldown.Start();
        Assert.Equal(expected, cooldown.State);
    }
}
