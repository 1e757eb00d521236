/*
 * Checks which health bars and damage numbers are seen, where they lie and how large the numbers
 * grow. The tests build a HealthBarManager, initialize it, hand it characters through
 * AssignProgressBar, hurt them and step the game before reading the bars. The order matters:
 * before Initialize a character gets no bar, and changes in visibility are read only after a step.
 * Tests about overlap or position also set up a camera, because they depend on where things lie on
 * the screen.
 */
using ActionKit;

namespace Screens.Tests;

/// <summary>
/// The game's own catalogue is loaded, so the bars are built from the prefab that the game uses.
/// </summary>
public class HealthBarTests() : ProfileTest(GameContent.Catalogue())
{
    [Fact]
    public void An_enemys_bar_shows_once_it_is_hurt_and_serves_the_next_after_its_death()
    {
        var bars = Objects.Build(EnemyStaging.HealthBars).Require<HealthBarManager>();
        // Set before Initialize; with a single bar in the pool, the second enemy can only get the
        // one that the first gives back.
        bars.CrowdPoolSize = 1;
        var (first, second) = (Enemy(), Enemy());
        bars.AssignProgressBar(first.Require<Character>());
        Assert.Null(first.Bar);

        bars.Initialize();
        bars.AssignProgressBar(first.Require<Character>());
        var bar = first.Bar!;
        Assert.False(bar.IsShown);
        first.Require<Health>().Damage(1);
        Step();
        Assert.True(bar.IsShown);

        first.Require<Health>().Kill();
        // Gives the manager time to take the bar back before it is assigned again.
        Step(2);
        bars.AssignProgressBar(second.Require<Character>());
        Assert.Same(bar, second.Bar);
        Assert.False(bar.IsShown);
    }

    [Fact]
    public void A_hurt_crowd_shows_only_a_few_bars_with_their_numbers_and_the_sturdiest_among_them()
    {
        var bars = Objects.Build(EnemyStaging.HealthBars).Require<HealthBarManager>();
        bars.Initialize();
        // Looks straight down from high up, and the enemies stand 20 units apart, so that overlap
        // is not what hides a bar.
        Objects.New("Eye").At(0, 60, 0).Turned(90, 0, 0).Add(new Camera());
        HealthBarMarker[] crowd = [.. Enumerable.Range(0, 3 * HealthBarManager.MostOnHurt).Select(place => Enemy(x: 20 * place))];
        var giant = crowd[^1].Require<Health>();
        // The last one gets ten times the maximum, which makes it the sturdiest.
        giant.Maximum *= 10;
        foreach (var enemy in crowd)
        {
            bars.AssignProgressBar(enemy.Require<Character>());
            enemy.Require<Health>().Damage(1);
            // A step after each hit gives the enemies different times of being hurt.
            Step();
        }

        Assert.Equal(HealthBarManager.MostOnHurt, crowd.Count(enemy => enemy.Bar!.IsShown));
        Assert.Equal(HealthBarManager.MostOnHurt, bars.Canvas.AllInChildren<Label>().Count(label => label.Enabled));
        Assert.True(crowd[^1].Bar!.IsShown);

        // Lets the earlier hits grow old, so that the fresh one takes precedence.
        Play(2);
        crowd[^2].Require<Health>().Damage(1);
        Step();
        Assert.True(crowd[^2].Bar!.IsShown, "Whoever is hurt now should take the place of one that was hurt long ago.");

        giant.Kill();
        var waiting = crowd[..^1].First(enemy => !enemy.Bar!.IsShown);
        // The giant's death has freed a place. Health lowered directly, without Damage, must count
        // as a hurt too.
        waiting.Require<Health>().Current--;
        Step();
        Assert.True(waiting.Bar!.IsShown);
    }

    [Fact]
    public void While_a_boss_changes_only_the_robots_bar_shows_and_with_its_number()
    {
        AddManager(new UpdateService());
        AddManager(new Scheduler());
        var bars = Objects.Build(EnemyStaging.HealthBars).Require<HealthBarManager>();
        bars.Initialize();
        var robot = Cast.Spawn(() => Cast.Player().With(new HealthBarMarker { TargetKind = HealthBarTarget.Player })).Require<HealthBarMarker>();
        var enemy = Enemy(x: 20);
        foreach (var fighter in new[] { robot, enemy }) bars.AssignProgressBar(fighter.Require<Character>());

        LevelBus.Raise(new BossTurned([Vector3.Zero]));
        // Robot first, enemy second: during the change the layer of the enemies' bars is
        // transparent.
        Assert.Equal((1, 0), Seen());
        Assert.Equal(1, bars.Canvas.AllInChildren<Label>().Count(label => UiGroup.AlphaOf(label.Object) > 0));
        // Slightly longer than the change lasts, after which both layers are opaque again.
        Play(bars.TurnSeconds + 0.1f);
        Assert.Equal((1, 1), Seen());

        (float Robot, float Enemy) Seen() => (Above(robot), Above(enemy));

        // Reads the parent of the bar, so it measures the layer and not whether the bar itself is
        // shown.
        static float Above(HealthBarMarker marker) => UiGroup.AlphaOf(marker.Bar!.Object.Parent);
    }

    [Fact]
    public void Of_two_neighbours_whose_bars_would_overlap_the_sturdier_shows_one_and_all_go_with_the_hud()
    {
        var hud = Objects.New("Hud").Add(new HudManager());
        var bars = Objects.Build(EnemyStaging.HealthBars).Require<HealthBarManager>();
        bars.Initialize();
        // Both stand at the same place, so their bars are bound to overlap.
        var (spider, golem) = (Enemy(), Enemy());
        golem.Require<Health>().Maximum *= 10;
        foreach (var enemy in new[] { spider, golem })
        {
            bars.AssignProgressBar(enemy.Require<Character>());
            enemy.Require<Health>().Damage(1);
        }
        Step(2);
        Assert.Equal((false, true), (spider.Bar!.IsShown, golem.Bar!.IsShown));

        // Hiding the HUD must make the whole canvas transparent, whichever bars are shown in it.
        hud.SetElementsVisible(false);
        Assert.Equal(0, UiGroup.AlphaOf(bars.Canvas));
    }

    [Fact]
    public void Neither_the_bar_nor_the_numbers_of_an_enemy_cover_the_robot()
    {
        var bars = Objects.Build(EnemyStaging.HealthBars).Require<HealthBarManager>();
        bars.Initialize();
        Objects.New("Eye").At(0, 20, -14).Turned(55, 0, 0).Add(new Camera());
        var marker = new HealthBarMarker { TargetKind = HealthBarTarget.Player, Offset = new(0, 4, 0) };
        var robot = Cast.Spawn(() => Cast.Player().With(marker)).Require<Character>();
        Objects.New("Level").Add(new LevelManager()).Players.Add(robot);
        bars.AssignProgressBar(robot);

        // Its feet are behind the robot's, so its bar would lie on the robot's chest.
        var enemy = Enemy(x: 0.8f);
        bars.AssignProgressBar(enemy.Require<Character>());
        Assert.Equal((false, 0), Hurt());
        // Far enough to the side that neither bar nor number touches the robot.
        enemy.Transform.Position = Vector3.Right * 6;
        Assert.Equal((true, 1), Hurt());

        (bool Bar, int Numbers) Hurt()
        {
            // The first hit leaves no number behind, so the one counted after the move belongs to
            // the second hit.
            enemy.Require<Health>().Damage(1);
            Step(2);
            return (enemy.Bar!.IsShown, Objects.First<FloatingTextSpawner>()!.AllInChildren<Label>().Count);
        }
    }

    [Fact]
    public void What_floats_over_the_robot_stays_at_its_bar_also_near_the_upper_edge()
    {
        var bars = Objects.Build(EnemyStaging.HealthBars).Require<HealthBarManager>();
        bars.Initialize();
        Objects.New("Eye").At(0, 20, -14).Turned(55, 0, 0).Add(new Camera());
        var robot = Cast.Spawn(() => Cast.Player().With(new HealthBarMarker { TargetKind = HealthBarTarget.Player })).Require<Character>();
        Objects.New("Level").Add(new LevelManager()).Players.Add(robot);
        bars.AssignProgressBar(robot);
        var ammunition = Ui.Canvas("OverRobot", 0, navigable: false).Holding(Ui.Box("Ammunition").With(new OverRobot())).InChildren<OverRobot>()!;
        // Rising z carries the robot away from the camera towards the upper edge. The positions
        // must be equal even where the bar is held back by the edge.
        foreach (float z in new[] { 0, 6, 9, 12, 20 })
        {
            robot.Transform.Position = new(0, 0, z);
            Step();
            Assert.Equal(robot.Require<HealthBarMarker>().Bar!.Transform.Position, ammunition.Transform.Position);
        }
    }

    [Fact]
    public void The_number_of_a_hit_stays_above_the_bar_even_of_one_that_runs()
    {
        var bars = Objects.Build(EnemyStaging.HealthBars).Require<HealthBarManager>();
        bars.Initialize();
        Objects.New("Eye").At(0, 20, -14).Turned(55, 0, 0).Add(new Camera());
        var enemy = Enemy();
        bars.AssignProgressBar(enemy.Require<Character>());
        enemy.Require<Health>().Damage(1);
        // Lets the first number vanish, since Single below accepts only one label.
        Play(1);
        enemy.Require<Health>().Damage(1);
        for (int i = 0; i < 10; i++)
        {
            // The enemy runs on while its number floats, so a number that stayed where it arose
            // would be overtaken by the bar.
            enemy.Transform.Position += 0.1f * Vector3.Forward;
            Step();
            float number = Objects.First<FloatingTextSpawner>()!.AllInChildren<Label>().Single().Transform.Position.Y;
            // The upper edge of the bar is its centre plus half its height: at 500 with a height
            // of 20, the number has to be above 510.
            Assert.True(number > enemy.Bar!.Transform.Position.Y + enemy.Bar.UiRect.Height / 2);
        }
    }

    [Fact]
    public void No_damage_number_covers_how_much_health_is_left()
    {
        var bars = Objects.Build(EnemyStaging.HealthBars).Require<HealthBarManager>();
        bars.Initialize();
        // The order among siblings decides which covers the other, so the bars have to come after
        // the numbers.
        Assert.True(bars.Canvas.ChildIndex > Objects.First<FloatingTextSpawner>()!.Object.ChildIndex);
    }

    /// <summary>
    /// With a base of 10, a 3 comes out at 0.5, a 255 at 1.25 and a 900 at 2. A text that is no
    /// number leaves the intensity at 7, and a base of zero gives 0.5 without failing.
    /// </summary>
    [Theory]
    [InlineData(10, "3", 0.5f), InlineData(10, "255", 1.25f), InlineData(10, "900", 2), InlineData(10, "miss", 7), InlineData(0, "50", 0.5f)]
    public void A_number_grows_with_its_share_of_the_base_damage(float baseDamage, string text, float expected)
    {
        AddManager(new TalentsManager { Config = Assets.Load<TalentsConfig>(GameTables.Talents) });
        var scaler = new DamageTextScaler();
        scaler.SetupBaseDamage(new SingleDataBaseStatsSource(new() { Damage = baseDamage }));
        // The 7 lies outside the scaled results, so an intensity that was left alone can be told
        // from a computed one.
        var (intensity, forced, gradient) = (7f, false, new Gradient());
        scaler.ScaleWithBaseDamage(text, ref intensity, ref forced, ref gradient);
        Assert.Equal(expected, intensity, 0.01f);
    }

    /// <summary>
    /// Enemies made without an x share one place, which the test of overlapping bars relies on.
    /// </summary>
    static HealthBarMarker Enemy(float x = 0) => Cast.Spawn(() => Cast.Enemy().With(new HealthBarMarker()), x).Require<HealthBarMarker>();
}
