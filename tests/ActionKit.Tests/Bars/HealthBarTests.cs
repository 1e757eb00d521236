/*
 * Checks the health bar that floats over an enemy, the bar a boss reports to, and the progress bar
 * that both fill. The constructor spawns an enemy with 40 health and builds bar and label
 * inactive. The tests of the floating bar bind it to the enemy and its marker, then change health,
 * position or activity and read the outcome from the shared progress bar.
 */
namespace ActionKit.Tests;

public class HealthBarTests : HudTest
{
    readonly ProgressBar progress = new();
    readonly AssignableHealthBar bar;
    readonly Label label;
    readonly Character enemy;

    public HealthBarTests()
    {
        enemy = Cast.Spawn(() => Cast.Enemy(40).With(new HealthBarMarker()), 2, 3);
        bar = Show<AssignableHealthBar>(() => Box("Bar").With(new AssignableHealthBar()).With(progress).Inactive()
            .Holding(Box("Trail").With(new Image()).As(out progress.Trail), Box("Fill").With(new Image()).As(out progress.Fill)));
        label = Show<Label>(() => Box("Label").With(new Label()).Inactive());
    }

    HealthBarMarker Marker => enemy.Require<HealthBarMarker>();

    [Fact]
    public void It_appears_with_the_first_wound_follows_and_lets_the_loss_trail()
    {
        bar.Bind(enemy, Marker, label, showOnFull: false);
        Step();
        // Active but hidden: at full health the bar is bound and running, yet shows nothing until
        // the first wound.
        Assert.True(bar.Object.Active && label.Object.Active && !bar.IsShown && !label.Enabled);

        enemy.Health!.Damage(10);
        enemy.Transform.Position = new(-3, 0, 1);
        Step(5);
        // 30 of 40 health is 0.75. The fill is there within five frames, while the trail still
        // stands at 1 and catches up in the second played below.
        Assert.Equal((true, "300", 0.75f, 1f), (bar.IsShown, label.Text, progress.Fill!.Fill, progress.Trail!.Fill));
        Assert.InRange(Vector2.Distance(Over(new(-3, 2, 1)), bar.Transform.Position.XY), 0, 0.01f);
        Play(1);
        Assert.Equal(0.75f, progress.Trail.Fill);

        Marker.SetVisible(false);
        Assert.True(!bar.IsShown && bar.Object.Active);
    }

    [Fact]
    public void Near_the_upper_edge_it_keeps_clear_of_the_displays_and_of_the_face()
    {
        const float Displays = 200;
        bar.Bind(enemy, Marker, label, showOnFull: true);
        HashSet<bool> sides = [];
        for (float z = 0; z < 12; z += 0.2f)
        {
            enemy.Transform.Position = new(0, 0, z);
            Step();
            float place = bar.Transform.Position.Y, feet = Over(enemy.Transform.Position).Y, usual = Over(Marker.Place).Y;
            Assert.True(place < Hud.Require<Canvas>().Size.Y / 2 - Displays);
            // Allowed are places below the feet or more than 60 percent of the way up to the usual
            // one; between them the bar would cover the face.
            Assert.True(place < feet || place > float.Lerp(feet, usual, 0.6f));
            sides.Add(place > feet);
        }
        Assert.Equal(2, sides.Count);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Bound_to_a_corpse_in_its_pool_it_waits_and_returns_at_the_next_end(bool dies)
    {
        // The kill deactivates the enemy, so the bar is bound to an inactive object and has to
        // wait for its return.
        enemy.Health!.Kill();
        bar.Bind(enemy, Marker, label, showOnFull: true);
        Step(2);
        enemy.Object.Active = true;
        enemy.Health.Revive();
        Hud.Active = false;
        Hud.Active = true;
        Step();
        Assert.Equal((true, 1f), (bar.IsShown, progress.Value));

        // With this delay the dead enemy stays active, so the bar's return must come from the
        // death itself. No step follows: bar and label must be off at once, and the activation
        // below must not bring them back.
        enemy.Health.RemovalDelay = 5;
        if (dies) enemy.Health.Kill();
        else enemy.Object.Active = false;
        enemy.Object.Active = true;
        Assert.False(bar.Object.Active || label.Object.Active);
        Assert.Null(Marker.Bar);
    }

    [Fact]
    public void A_boss_reports_to_its_bar_down_to_the_last_hit()
    {
        enemy.Object.Add(new CharacterHealthBar { ProgressBar = progress }).Initialise();
        enemy.Health!.Damage(10);
        Step();
        Assert.Equal(0.75f, progress.Value);
        enemy.Health.Damage(99);
        Assert.Equal(0, progress.Value);
    }

    /// <summary>
    /// An empty range and a value that is not a number give 0; the last case is (15 - 10) / (30 -
    /// 10) = 0.25.
    /// </summary>
    [Theory]
    [InlineData(5, 0, 0, 0)]
    [InlineData(float.NaN, 0, 1, 0)]
    [InlineData(15, 10, 30, 0.25f)]
    public void A_value_is_placed_in_its_range(float value, float min, float max, float share)
    {
        progress.Set(value, min, max);
        Assert.Equal(share, progress.Fill!.Fill);
    }
}
