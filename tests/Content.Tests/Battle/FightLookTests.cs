using ActionKit;
using Game;

namespace Content.Tests;

public class FightLookTests() : BattleTest(enter: false)
{
    [Fact]
    public void Near_death_the_robot_smokes_and_its_bar_changes_until_it_is_healed()
    {
        EnterBattle(FirstLand);
        ClearField();
        var (health, smoke) = (Robot.Health!, Robot.Object.Find("Condition")!.Find("Smoke")!);
        var fill = Robot.Require<HealthBarMarker>().Bar!.Bar!.Fill!;
        var well = fill.Sprite;

        foreach (var (share, isFailing) in new[] { (1f, false), (0.1f, true), (0.6f, false) })
        {
            health.Current = share * health.Maximum;
            Play(0.1f);
            Assert.Equal((isFailing, isFailing), (smoke.Active, fill.Sprite != well));
        }
    }

    [Fact]
    public void The_dead_leave_fewer_pieces_and_without_outlines_only_while_a_horde_is_alive()
    {
        EnterBattle(FirstLand);
        var pieces = SharedEffects.Of(BattleEffects.Pop);
        Step(2);
        int usual = pieces.BurstCount;
        for (int i = 0; i < 120; i++) Spawns.SpawnEnemy(ConcreteEnemyType.Spider, default);
        Step(2);
        Assert.False(pieces.Outlined);
        Assert.InRange(pieces.BurstCount, 1, usual - 1);

        Spawns.KillEnemies();
        Step(2);
        Assert.Equal((true, usual), (pieces.Outlined, pieces.BurstCount));
    }

    [Fact]
    public void Only_behind_a_tree_the_robot_is_a_silhouette()
    {
        EnterBattle(FirstLand);
        ClearField();
        var tree = Objects.All<Obstacle>().MaxBy(one => one.Model.Require<MeshView>().Bounds.Max.Y)!.Body.Bounds;
        var body = Robot.Object.Find("Figure")!.InChildren<MeshView>()!;

        foreach (var (side, isSilhouette) in new[] { (1, true), (-1, false) })
        {
            Robot.Transform.Position = tree.Centre.Flat + Vector3.Forward * (side * (tree.Extents.Z + 1));
            Play(1);
            Assert.Equal(isSilhouette, body.ShownMaterial.Halo!.Value.Silhouette is not null);
        }
    }

    [Fact]
    public void A_hail_of_hits_neither_replaces_numbers_before_they_are_read_nor_the_robots_own()
    {
        EnterBattle(FirstLand);
        ClearField();
        Play(1);
        var numbers = FloatingTextSpawner.Instance!;
        numbers.Spawn(3, Robot.Transform.Position, colour: numbers.PlayerColour);
        numbers.Spawn(2, Robot.Transform.Position + 6 * Vector3.Right);
        for (int frame = 0; frame < 12; frame++)
        {
            for (int hit = 0; hit < 30; hit++) numbers.Spawn(1, Robot.Transform.Position + (hit - 15) * Vector3.Right);
            Step();
        }
        Assert.Superset(new HashSet<string> { "-30", "20" }, numbers.AllInChildren<Label>().Select(label => label.Text).ToHashSet());
    }

    [Fact]
    public void No_number_but_its_own_stands_on_the_robot()
    {
        EnterBattle(FirstLand);
        ClearField();
        Play(1);
        var numbers = FloatingTextSpawner.Instance!;
        numbers.Scatter = 0;
        numbers.Spawn(1, Robot.Transform.Position);
        numbers.Spawn(2, Robot.Transform.Position + 4 * Vector3.Right);
        Step();
        Assert.Equal(["20"], numbers.AllInChildren<Label>().Select(label => label.Text));

        numbers.Spawn(3, Robot.Transform.Position, colour: numbers.PlayerColour);
        Step();
        Assert.Equal(["20", "-30"], numbers.AllInChildren<Label>().Select(label => label.Text));
    }
}
