/*
 * Checks through weak references that the fighters of a battle can be collected once the player is
 * back in the lobby.
 */
namespace Game.Tests;

public class BattleMemoryTests : BattleTest
{
    [Fact]
    public void No_fighter_of_a_battle_stays_in_memory_in_the_lobby()
    {
        var battle = Fight();
        ReturnToLobby();
        Play(5);

        GC.Collect();
        Assert.NotEmpty(battle);
        Assert.All(battle, fighter => Assert.Null(fighter.Target?.ToString()));
    }

    /// <summary>
    /// A method of its own, so that no local variable of the test keeps a fighter alive.
    /// </summary>
    List<WeakReference> Fight()
    {
        Robot.Health!.Immune = true;
        Pilot.PlayUntil(() => Spawns.ElapsedTime > 30);
        return [.. Objects.All<ActionKit.Character>(inactiveToo: true).Select(fighter => new WeakReference(fighter))];
    }
}
