using ActionKit;

namespace Content;

/// <summary>What floats over the fighters, on the battle's canvas.</summary>
public static class BattleGauges
{
    public static SceneObject DamageNumbers() => Ui.Box("DamageNumbers").Stretched()
        .Holding(Ui.Label(size: 42).Sized(240, 70).Inactive().As(out Label specimen))
        .With(new FloatingTextSpawner
        {
            Specimen = specimen, Lifetime = 0.55f, MostAtOnce = 14, MostAtOnePlace = 2, Height = 1.8f, Rise = 70, Scatter = 80,
            PlayerColour = Gradient.Of(Theme.Bad),
        });

    public static SceneObject PlayerBar() => HealthBar("PlayerBar", Theme.Green, width: 150, height: 28);
    public static SceneObject EnemyBar() => HealthBar("EnemyBar", Theme.Red, width: 92, height: 20);

    /// <summary>For the number above a bar.</summary>
    public static SceneObject HealthLabel() => Ui.Label(size: Theme.SmallText).Named("HealthLabel").Sized(160, 40).Inactive();

    static SceneObject HealthBar(string name, Swatch swatch, float width, float height)
    {
        const float Edge = 4;
        float radius = height / 2 - Edge;
        return Ui.Image(Plates.Rounded(height / 2)).Named(name).Tinted(Theme.Ink).Sized(width, height).Inactive()
            .Holding(
                Ui.Image(Plates.Liquid(Theme.Paper, radius)).Named("Trail").Stretched(Edge).As(out Image trail),
                Ui.Image(Plates.Liquid(swatch, radius)).Named("Fill").Stretched(Edge).As(out Image fill))
            .With(new ProgressBar { Fill = fill, Trail = trail })
            .With(new AssignableHealthBar { LabelOffset = new(0, height) });
    }
}
