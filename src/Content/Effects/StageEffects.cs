namespace Content;

/// <summary>What sparkles on the garage's stage.</summary>
static class StageEffects
{
    static readonly Colour Cyan = Colour.Hex(0x5CEBFF);

    /// <summary>A ring along the floor and a crown of sparks, for a robot that comes down on both feet.</summary>
    public static SceneObject Landing() => Objects.New("Landing").At(0, 0.05f)
        .With(new ParticleEffect
        {
            Look = ParticleLook.Ring, Flat = true, BurstCount = 1, Duration = 0.1f, Life = 0.45f, StartSize = 6, Colour = Cyan,
            SizeOverLife = Curve.Smooth([(0, 0.3f), (0.4f, 0.8f), (1, 1)]),
        })
        .With(new ParticleEffect
        {
            Look = ParticleLook.Spark, Shape = EmitterShape.Ring, Radius = 1.2f, BurstCount = 36, Duration = 0.1f, Life = new(0.4f, 0.8f),
            StartSize = new(0.06f, 0.12f), StartSpeed = new(1, 3), Lift = new(3, 7), Gravity = 9, Stretch = 0.04f, Colour = Cyan,
        });
}
