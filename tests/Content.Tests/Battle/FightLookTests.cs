/*
 * Tests what a player sees in a fight: smoke, debris, silhouettes, numbers, a turret and a beam.
 * The base class is told not to enter a battle, so each test enters the first land itself, and
 * most clear the field, so that stray enemies don't disturb what is measured. They then change the
 * state directly, let a few frames pass for the looks to follow, and compare.
 */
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
        // Taken at full health, as the sprite to which the bar must return.
        var well = fill.Sprite;

        // The last row matters as much as the second: at 0.6 the smoke and the other sprite must
        // be gone again.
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
        // The count without a horde is the measure for both checks below, so it must be read
        // before the spiders come.
        int usual = pieces.BurstCount;
        for (int i = 0; i < 120; i++) Spawns.SpawnEnemy(ConcreteEnemyType.Spider, default);
        Step(2);
        Assert.False(pieces.Outlined);
        // Fewer than usual, but at least one: a death must still show something.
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
        // The tallest obstacle is taken, as the one most able to hide the robot.
        var tree = Objects.All<Obstacle>().MaxBy(one => one.Model.Require<MeshView>().Bounds.Max.Y)!.Body.Bounds;
        var body = Robot.Object.Find("Figure")!.InChildren<MeshView>()!;

        foreach (var (side, isSilhouette) in new[] { (1, true), (-1, false) })
        {
            // One unit beyond the tree's edge, first on its far side and then on the near one,
            // where nothing covers the robot.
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
        // Numbers are shown tenfold, and in the player's colour with a minus: 3 reads "-30" and 2
        // reads "20".
        numbers.Spawn(3, Robot.Transform.Position, colour: numbers.PlayerColour);
        numbers.Spawn(2, Robot.Transform.Position + 6 * Vector3.Right);
        for (int frame = 0; frame < 12; frame++)
        {
            // That makes 360 hits within 12 frames, in a row from 15 to the left of the robot to
            // 14 to the right, so they crowd both numbers.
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
        // Without scatter each number stands exactly where it is spawned, so the first is surely
        // on the robot and the second surely beside it.
        numbers.Scatter = 0;
        numbers.Spawn(1, Robot.Transform.Position);
        numbers.Spawn(2, Robot.Transform.Position + 4 * Vector3.Right);
        Step();
        // The first number, which would read "10", is not shown at all.
        Assert.Equal(["20"], numbers.AllInChildren<Label>().Select(label => label.Text));

        numbers.Spawn(3, Robot.Transform.Position, colour: numbers.PlayerColour);
        Step();
        Assert.Equal(["20", "-30"], numbers.AllInChildren<Label>().Select(label => label.Text));
    }

    [Fact]
    public void A_turret_folds_under_the_robot_but_shoots_from_where_it_did()
    {
        EnterBattle(FirstLand);
        ClearField();
        Deal("combat_turret");
        PlayUntil(() => Objects.All<FoldsUnderRobot>().Count > 0, mostSeconds: 12);
        var folding = Objects.First<FoldsUnderRobot>()!;
        var turret = folding.Object.InParents<Character>()!;
        Play(0.5f);
        // Read while the turret stands, after half a second to settle; the loop compares the
        // muzzle with it to two decimals.
        float height = turret.Object.Find("Muzzle")!.Transform.Position.Y;

        // Coming back to 3 shows that the turret unfolds again.
        foreach (var (distance, stands) in new[] { (3f, true), (0.5f, false), (3, true) })
        {
            Robot.Transform.Position = turret.Transform.Position + distance * Vector3.Right;
            Step(2);
            Assert.Equal(stands, folding.Transform.LocalScale.Y > 0.5f);
            Assert.Equal(height, turret.Object.Find("Muzzle")!.Transform.Position.Y, 2);
        }
    }

    [Fact]
    public void An_evolved_beam_falls_from_a_satellite_high_up_in_the_picture_wherever_it_strikes_and_is_narrow_if_that_is_below()
    {
        EnterBattle(FirstLand);
        // The beam may take up to 20 seconds to come, and the robot must not die meanwhile.
        Robot.Health!.Immune = true;
        Deal("orbital_beam_evo");
        PlayUntil(() => Objects.All<InOrbit>().Count > 0, mostSeconds: 20);
        Play(0.3f);
        var orbit = Objects.First<InOrbit>()!;
        // The last place is far below the robot in the picture, so there the beam may be at most
        // 0.7 wide.
        foreach (var (place, width) in new[] { (new Vector3(-6, 0, -5), 1f), (new(7, 0, 3), 1), (new(4, 0, -16), 0.7f) })
        {
            orbit.Transform.Position = Robot.Transform.Position + place;
            Step();
            var seen = Camera.Main!.WorldToViewport(orbit.Satellite.Position);
            Assert.InRange(seen.Y, 0.75f, 0.9f);
            // The light's local up, one unit long, must end at the satellite's height, or the beam
            // would not reach it.
            Assert.Equal(orbit.Satellite.Position.Y, orbit.Light.PointToWorld(Vector3.Up).Y, 1);
            Assert.InRange(orbit.Light.LocalScale.X, 0.1f, width);
        }
    }

    static void Deal(string card) => Robot.Require<CharacterCardsContainer>()
        .ApplyNewAbility(Assets.Load<CardAbilityConfig>(GameTables.Cards).Abilities.First(one => one.Id == card), 1);
}
