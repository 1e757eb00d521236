namespace Screens;

/// <summary>What floats over the fighters, on the battle's canvas.</summary>
public static class BattleGauges
{
    public const float PlayerBarWidth = 170;

    /// <summary>The ink round a bar.</summary>
    const float Edge = 4;

    public static SceneObject DamageNumbers() => Ui.Box("DamageNumbers").Stretched()
        .Holding(Ui.Label(size: 38).Sized(240, 70).Inactive().As(out Label specimen))
        .With(new FloatingTextSpawner
        {
            Specimen = specimen, Lifetime = 0.55f, MostAtOnce = 10, DigitSize = new(28, 40), Height = 1.5f, Rise = 60, Scatter = 88,
            LeastLife = 0.7f, PlayerColour = Gradient.Of(Theme.Bad), PlayerScale = 1.7f, PlayerClearance = 95,
        });

    public static SceneObject PlayerBar()
    {
        const float Height = 44;
        return HealthBar("PlayerBar", Theme.Green, PlayerBarWidth, Height)
            .With(new LowHealthBar(well: Liquid(Theme.Green, Height), failing: Liquid(Theme.Red, Height)));
    }

    public static SceneObject EnemyBar() => HealthBar("EnemyBar", Theme.Red, width: 112, height: 56, numberHeight: 28);

    public static SceneObject AllyBar() => HealthBar("AllyBar", Theme.Cyan, width: 150, height: 58, numberHeight: 28);

    /// <summary>For the number on a bar's plate: one that floated free would be taken for damage.</summary>
    public static SceneObject HealthLabel() => Ui.Label(size: 34).Tinted(Theme.Pale).Named("HealthLabel").Sized(160, 48).Inactive();

    static Sprite Liquid(Swatch swatch, float barHeight) => Plates.Liquid(swatch, barHeight / 2 - Edge);

    /// <param name="numberHeight">The room over a bar that its number would hide; at zero it stands in the bar.</param>
    static SceneObject HealthBar(string name, Swatch swatch, float width, float height, float numberHeight = 0)
    {
        float barHeight = height - numberHeight;
        return Ui.Image(Plates.Rounded(barHeight / 2)).Named(name).Tinted(Theme.Ink).Sized(width, height).Inactive()
            .Holding(Part("Trail", Theme.Paper).As(out Image trail), Part("Fill", swatch).As(out Image fill))
            .With(new ProgressBar { Fill = fill, Trail = trail })
            .With(new AssignableHealthBar { LabelOffset = new(0, numberHeight > 0 ? barHeight / 2 - Edge : -3), LabelRoom = 24 });

        SceneObject Part(string part, Swatch colours) =>
            Ui.Image(Liquid(colours, barHeight)).Named(part).Stretched(Edge, Edge, Edge + numberHeight, Edge);
    }
}
