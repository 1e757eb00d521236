/*
 * Builds the damage numbers and health bars of a battle. Each method returns a new object and
 * keeps no state, so the caller decides where it hangs. Both bars come from one private method and
 * differ in colour and size; they and the label for their number start inactive and must be
 * switched on to be seen.
 */
using ActionKit;

namespace Content;

/// <summary>What floats over the fighters, on the battle's canvas.</summary>
public static class BattleGauges
{
    public const float PlayerBarWidth = 170;

    public static SceneObject DamageNumbers() => Ui.Box("DamageNumbers").Stretched()
        .Holding(Ui.Label(size: 38).Sized(240, 70).Inactive().As(out Label specimen))
        .With(new FloatingTextSpawner
        {
            Specimen = specimen, Lifetime = 0.55f, MostAtOnce = 10, DigitSize = new(28, 40), Height = 1.5f, Rise = 60, Scatter = 88,
            PlayerColour = Gradient.Of(Theme.Bad),
        });

    public static SceneObject PlayerBar() => HealthBar("PlayerBar", Theme.Green, PlayerBarWidth, height: 34);
    public static SceneObject EnemyBar() => HealthBar("EnemyBar", Theme.Red, width: 68, height: 16);

    /// <summary>For the number on a bar.</summary>
    public static SceneObject HealthLabel() => Ui.Label(size: Theme.SmallText).Named("HealthLabel").Sized(160, 40).Inactive();

    static SceneObject HealthBar(string name, Swatch swatch, float width, float height)
    {
        const float Edge = 4;
        // Half the height left inside the edge, which keeps the liquid's ends round: 34 gives 13
        // and 16 gives 4. Any height must exceed 8, or no radius remains.
        float radius = height / 2 - Edge;
        return Ui.Image(Plates.Rounded(height / 2)).Named(name).Tinted(Theme.Ink).Sized(width, height).Inactive()
            .Holding(
                Ui.Image(Plates.Liquid(Theme.Paper, radius)).Named("Trail").Stretched(Edge).As(out Image trail),
                Ui.Image(Plates.Liquid(swatch, radius)).Named("Fill").Stretched(Edge).As(out Image fill))
            .With(new ProgressBar { Fill = fill, Trail = trail })
            .With(new AssignableHealthBar { LabelOffset = Vector2.Zero });
    }
}
