/*
 * Plays the sandbox pages with simulated keys and checks how the fight turns out. Open loads a
 * page by name and waits for its robot; Walk and Hands then steer, while Play and PlayUntil let
 * time pass.
 */
using ActionKit;
using Sandbox;

namespace Corvalt.Tests;

public class SandboxTests() : EngineTest(Pages.Catalogue())
{
    public static TheoryData<string> PageNames => [.. Pages.All.Select(page => page.Name)];

    [Fact]
    public void A_minute_of_fighting_brings_kills_levels_and_every_kind_of_enemy()
    {
        var arena = Open("fight");
        HashSet<string> killed = [];
        arena.Killed.Add(enemy => killed.Add(enemy.Object.Name));

        Key[] round = [Key.W, Key.D, Key.S, Key.A];
        // Forty legs of 1.5 seconds make the minute: ten rounds of a square.
        for (int leg = 0; leg < 40; leg++) Walk(round[leg % round.Length], seconds: 1.5f);

        Assert.Equal(["FireMage", "Spider"], killed.Order());
        Assert.InRange(arena.Require<GemHarvest>().Level, 3, 20);
    }

    [Fact]
    public void The_walls_hold_the_robot_and_after_a_death_it_fights_on()
    {
        var arena = Open("fight");
        Walk(Key.D, seconds: 6);
        Assert.InRange(arena.Robot.Transform.Position.X, Arena.Half.X - 1.5f, Arena.Half.X);
        Assert.InRange(arena.Robot.Transform.Position.Y, -0.1f, 0.1f);

        arena.Robot.Health!.Kill();
        // A dead robot has no mesh below it; the check after its revival relies on this.
        Assert.Null(arena.Robot.InChildren<MeshView>());
        PlayUntil(() => !arena.Robot.IsDead);
        // Counted after the revival, so only a new kill ends the next wait.
        int kills = arena.Kills;
        PlayUntil(() => arena.Kills > kills);
        Assert.NotNull(arena.Robot.InChildren<MeshView>());
        Assert.True(arena.Robot.Require<HealthBarMarker>().Bar?.IsShown);
    }

    [Theory, MemberData(nameof(PageNames))]
    public void A_page_plays_and_gives_way_to_the_next(string name)
    {
        var arena = Open(name);
        Play(3);
        Hands.Tap(Key.Tab);
        // Once the old arena is gone, the player found below belongs to the next page.
        PlayUntil(() => arena.IsDestroyed);
        Play(0.5f);
        Assert.NotNull(LevelManager.Player);
    }

    static Arena Open(string name)
    {
        SceneLoader.Load(Pages.All.Single(page => page.Name == name).Address);
        // The arena can be there before its robot, so both are awaited.
        PlayUntil(() => Objects.First<Arena>()?.Robot is not null);
        return Objects.First<Arena>()!;
    }

    void Walk(Key key, float seconds)
    {
        Hands.Hold(key);
        Play(seconds);
        Hands.Release(key);
    }
}
