/*
 * Lets one kind of enemy fight the robot to its death, then checks that the splash names that
 * enemy and that its ring lies on one of the bodies.
 */
using ActionKit;

namespace Screens.Tests;

/// <summary>Attacks that are not their enemy's own body, or where the enemy is several bodies.</summary>
public class LastBlowTests
{
    [Theory]
    [InlineData("champion-skeleton", "Champion Skeleton")]
    [InlineData("big-golem", "Cairn King")]
    [InlineData("troll", "Troll")]
    public void Whoever_fells_the_robot_is_named_and_ringed(string kind, string name)
    {
        using var duel = EnemyDuel.With(kind);
        var robot = BattleTest.Robot;
        // Without their bites the bodies must kill by their other attacks.
        foreach (var bite in duel.Bodies.SelectMany(body => body.AllInChildren<TouchDamage>()).Where(touch => touch.Object.Name == "Bite"))
            bite.TargetLayers = LayerSet.None;
        duel.Watch = () => robot.Health!.Current = 1;
        Assert.True(duel.RunUntil(() => robot.IsDead, mostSeconds: 60));
        // Left in place, it would lift the dead robot's health to 1 again.
        duel.Watch = null;

        EngineTest.Play(0.5f);
        Assert.Contains(Objects.All<Label>(), label => label.Text == $"Last blow: {name}");
        var ring = Objects.All<Image>().Single(image => image.Object.Name == "Striker").UiRect;
        // The joint boss object is passed over: the ring belongs on a single body.
        Assert.Contains(duel.Bodies, body => body.Get<MultiBoss>() is null && Vector2.Distance(PlaceOf(body), ring.Position.XY) < 1);

        Vector2 PlaceOf(SceneObject body) => Camera.Main!.WorldToCanvas(body.Transform.Position + Vector3.Up, ring.Canvas!);
    }
}
