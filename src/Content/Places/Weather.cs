namespace Content;

/// <summary>What drifts through the air of a land: few and faint, so that nothing is taken for a shot.</summary>
public static class Weather
{
    /// <summary>Covers the picture; the weather travels with the robot.</summary>
    const float Radius = 24;

    /// <summary>Seconds that everything stays, at least and at most.</summary>
    const float Shortest = 3, Longest = 5;

    static readonly Curve Swells = Curve.Smooth([(0, 0), (0.2f, 1), (0.8f, 1), (1, 0)]);
    static readonly Gradient Passes =
        Gradient.Through((0, Colour.White.WithAlpha(0)), (0.5f, Colour.White), (1, Colour.White.WithAlpha(0)));

    /// <summary>Pollen, sparks and wisps, which rise at that many units a second.</summary>
    public static SceneObject Motes(uint colour, float lift, float rate = 24, float size = 0.2f) => Blown(height: 0.5f, speed: 0.5f, new()
    {
        Look = ParticleLook.Glow, Rate = rate, StartSize = (size, 1.6f * size), Lift = (lift / 2, lift), Colour = Colour.Hex(colour),
        SizeOverLife = Swells,
    });

    public static SceneObject Snow() => Blown(height: 7, speed: 1.2f, new()
    {
        Look = ParticleLook.Smoke, Rate = 70, StartSize = (0.1f, 0.2f), Lift = (-2.2f, -1.4f), SizeOverLife = Swells,
    });

    /// <summary>Streaks of sand on the wind.</summary>
    public static SceneObject Gusts(uint colour, float rate, float speed) => Blown(height: 1, speed, new()
    {
        Look = ParticleLook.Spark, Rate = rate, StartSize = (0.04f, 0.07f), Stretch = 0.2f, Colour = Colour.Hex(colour, 0.3f),
        ColourOverLife = Passes,
    });

    /// <summary>Banks that creep along the ground. They are large: a software renderer bears only a few.</summary>
    public static SceneObject Mist(uint colour, float speed = 0.7f) => Blown(height: 0.35f, speed, new()
    {
        Look = ParticleLook.Glow, Flat = true, Rate = 4, StartSize = (7, 11), Colour = Colour.Hex(colour, 0.2f), ColourOverLife = Passes,
    });

    /// <summary>Lets them be born all over the field and drift to the right.</summary>
    static SceneObject Blown(float height, float speed, ParticleEffect effect)
    {
        effect.Shape = EmitterShape.Sheet;
        effect.Radius = Radius;
        effect.ConeAngle = 14;
        effect.Loops = true;
        effect.PlaysWhenActivated = true;
        effect.Life = (Shortest, Longest);
        effect.StartSpeed = (speed * 0.6f, speed);
        return Objects.New("Weather").At(-speed * Shortest / 2, height).Turned(0, 100, 0).With(effect);
    }
}
