/*
 * Checks the event bus while its listeners change: in the middle of a raise, after an exception,
 * and when a level is destroyed. Ear registers itself on construction and records what arrives, in
 * order.
 */
namespace ActionKit.Tests;

public class LevelBusTests : EngineTest
{
    [Fact]
    public void During_a_raise_the_removed_hear_no_more_and_the_added_wait()
    {
        Ear<int>? second = null, late = null;
        using var first = new Ear<int>(number =>
        {
            if (number != 1) return;
            second!.Dispose();
            late = new Ear<int>();
            // Nested in the raise of 1: third hears 2 before the outer raise reaches it with 1,
            // and late hears 2 but not the 1 during which it was added.
            LevelBus.Raise(2);
        });
        second = new Ear<int>();
        using var third = new Ear<int>();
        // Registering the same listener twice must not double what it hears.
        LevelBus.Add(third);

        LevelBus.Raise(1);
        late!.Dispose();

        Assert.Equal([1, 2], first.Heard);
        Assert.Empty(second.Heard);
        Assert.Equal([2, 1], third.Heard);
        Assert.Equal([2], late.Heard);
    }

    [Fact]
    public void A_listener_that_throws_stops_no_other()
    {
        using var faulty = new Ear<int>(_ => throw new InvalidOperationException("deaf"));
        using var sound = new Ear<int>();

        LevelBus.Raise(1);

        Assert.Single(sound.Heard);
        ExpectError("deaf");
    }

    [Fact]
    public void A_battle_takes_its_own_listeners_with_it_and_leaves_the_older_ones()
    {
        using var older = new Ear<int>();
        var level = Objects.New("Level").With(new LevelManager());
        // Registered after the level manager was added, it counts as part of the battle and goes
        // with it.
        using var ofTheBattle = new Ear<int>();

        Objects.DestroyNow(level);
        LevelBus.Raise(1);

        Assert.Single(older.Heard);
        Assert.Empty(ofTheBattle.Heard);
        Assert.Null(LevelManager.Instance);
    }
}
