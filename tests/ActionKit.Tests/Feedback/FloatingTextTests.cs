/*
 * Checks the numbers a FloatingTextSpawner shows on the canvas: their text, motion, size, colour
 * and what happens when they crowd each other. The constructor builds the spawner with a label as
 * specimen, and tests then either damage characters, which makes numbers appear through the damage
 * itself, or call Spawn directly. Shown reads the labels now under the spawner, and Over turns a
 * world point into canvas units for comparing positions.
 */
namespace ActionKit.Tests;

public class FloatingTextTests : HudTest
{
    readonly FloatingTextSpawner spawner = new() { MostAtOnce = 5 };

    /// <summary>
    /// The specimen stays inactive, which keeps it out of Shown.
    /// </summary>
    public FloatingTextTests() => Show<FloatingTextSpawner>(() =>
        Box("Numbers").With(spawner).Holding(Box("Number").With(new Label()).As(out spawner.Specimen).Inactive()));

    List<Label> Shown => spawner.AllInChildren<Label>();

    [Fact]
    public void A_lethal_hit_shows_ten_times_its_damage_which_rises_too_far_settles_and_goes()
    {
        var enemy = Cast.Spawn(() => Cast.Enemy(), 2, 3);
        float start = Over(enemy.Transform.Position + Vector3.Up * spawner.Height).Y, highest = 0, last = 0;
        enemy.Health!.Damage(50.26f);
        var number = Assert.Single(Shown);
        // 50.26 * 10 = 502.6, shown rounded as 503.
        Assert.Equal("503", number.Text);

        PlayUntil(() =>
        {
            // Heights count only while the label can be seen, so last ends as the height at which
            // it faded. It settles at Rise after overshooting by at least 2 units and at most a
            // fifth.
            if (number.Alpha > 0) highest = MathF.Max(highest, last = number.Transform.Position.Y - start);
            return Shown.Count == 0;
        });
        Assert.Equal(spawner.Rise, last, 0.1f);
        Assert.InRange(highest, spawner.Rise + 2, spawner.Rise * 1.2f);
    }

    [Fact]
    public void Size_and_colour_can_be_changed_and_criticals_are_larger_and_forced()
    {
        spawner.PrepareSpawn += (text, ref intensity, ref forceColour, ref gradient) =>
        {
            // The handler derives the size from the text, so damage 2 shows "20" and gives 2,
            // which a critical hit raises to 3. Critical and poison numbers arrive with a forced
            // colour and keep it, and a damage of 0 shows nothing.
            intensity = int.Parse(text, provider: null) / 10f;
            if (!forceColour) gradient = Gradient.Of(Colour.Black);
        };
        spawner.Spawn(2, default);
        spawner.Spawn(2, default, critical: true);
        spawner.Spawn(1, default, kind: NumberColour.Poison);
        spawner.Spawn(0, default);
        Play(0.3f);

        Assert.Equal([2, 3, 1], Shown.Select(label => label.Transform.LocalScale.X));
        Colour[] expected = [Colour.Black, spawner.CriticalColour.Evaluate(0), spawner.Colours[(int)NumberColour.Poison].Evaluate(0)];
        Assert.Equal(expected, Shown.Select(label => label.Colour));
    }

    [Fact]
    public void Of_numbers_that_would_touch_the_newest_stays_unless_an_older_one_is_the_players()
    {
        (spawner.DigitSize, spawner.Rise, spawner.PlayerColour) = (new(24, 36), 0, Gradient.Of(Colour.Black));
        Cast.Spawn(() => Cast.Player()).Health!.Damage(9);
        var enemy = Cast.Spawn(() => Cast.Enemy()).Health!;
        for (int damage = 1; damage <= 4; damage++) enemy.Damage(damage);
        Step();

        Assert.Equal([("-90", Colour.Black), ("30", Colour.White)], Shown.Select(label => (label.Text, label.Colour)));
    }

    [Fact]
    public void What_a_player_loses_stays_beside_it_wherever_it_runs()
    {
        (spawner.DigitSize, spawner.PlayerColour, spawner.PlayerClearance) = (new(24, 36), Gradient.Of(Colour.Black), 50);
        var player = Cast.Spawn(() => Cast.Player());
        player.Health!.Damage(9);
        for (int i = 0; i < 10; i++)
        {
            player.Transform.Position += Vector3.Right;
            Step();
            float aside = Shown.Single().Transform.Position.X - Over(player.Transform.Position + Vector3.Up * spawner.Height).X;
            // Half the width of "-90" is 24 * 3 / 2 = 36, so its centre stays 86 units aside.
            // Either side will do, hence the absolute value.
            Assert.Equal(50 + 24 * "-90".Length / 2f, MathF.Abs(aside), 0.5f);
        }
    }

    [Fact]
    public void A_hail_of_numbers_keeps_the_newest_and_makes_no_garbage()
    {
        Hail();
        // The first run has already created what the spawner reuses, so the second must allocate
        // nothing. The limit of 5 leaves the numbers for 95 to 99.
        Assert.Equal(0, Garbage.Of(Hail));
        Assert.Equal(["950", "960", "970", "980", "990"], Shown.Select(label => label.Text));

        void Hail()
        {
            for (int i = 0; i < 100; i++)
            {
                spawner.Spawn(i, default);
                Step();
            }
        }
    }
}
