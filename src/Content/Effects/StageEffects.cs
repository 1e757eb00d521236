/*
 * Builds the particle effects for a robot on show: a landing, a level gained, a star gained, and
 * motes in the air. Motes loops and starts with its object; the others leave PlaysWhenActivated
 * unset and emit for a short Duration. LevelUp and StarUp share Surge, which takes their colour
 * and the rate of their sparks.
 */
namespace Content;

/// <summary>What sparkles on the garage's stage.</summary>
static class StageEffects
{
    /// <summary>
    /// Landing and Motes share the cyan; the gold colours both the surge and the burst of StarUp.
    /// </summary>
    static readonly Colour Cyan = Colour.Hex(0x5CEBFF), Lime = Colour.Hex(0x9CF56A), Gold = Colour.Hex(0xFFD95A);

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

    /// <summary>Specks of light that rise from the rim without end.</summary>
    public static SceneObject Motes() => Objects.New("Motes").With(new ParticleEffect
    {
        Look = ParticleLook.Glow, Shape = EmitterShape.Ring, Radius = 2.2f, PlaysWhenActivated = true, Loops = true, Rate = 7,
        Life = new(2, 4), StartSize = new(0.08f, 0.2f), StartSpeed = new(0, 0.15f), Lift = new(0.3f, 0.9f), Colour = Cyan,
    });

    /// <summary>
    /// The number is a rate per second, not a count: over Surge's 0.6 seconds, 110 comes to about
    /// 66 sparks.
    /// </summary>
    public static SceneObject LevelUp() => Surge("LevelUp", Lime, sparks: 110);

    /// <summary>
    /// The burst waits 0.4 seconds, until Surge has sent its last ring, and then breaks out while
    /// the curtain still has 0.2 seconds to run. As a child of the surge, which lies at 0.05, it
    /// sits 1.65 above the origin.
    /// </summary>
    public static SceneObject StarUp() => Surge("StarUp", Gold, sparks: 130).Holding(Objects.New("Burst").At(0, 1.6f)
        .With(new ParticleEffect
        {
            Look = ParticleLook.Spark, StartDelay = 0.4f, BurstCount = 60, Duration = 0.1f, Radius = 0.6f, Life = new(0.7f, 1.3f),
            StartSize = new(0.05f, 0.12f), StartSpeed = new(5, 10), Drag = 2, Gravity = 5, Stretch = 0.05f, Colour = Gold,
        }));

    /// <summary>Rings and a curtain of sparks that climb the robot.</summary>
    static SceneObject Surge(string name, Colour colour, float sparks) => Objects.New(name).At(0, 0.05f)
        .With(new ParticleEffect
        {
            Look = ParticleLook.Ring, Flat = true, BurstCount = 1, Rate = 6, Duration = 0.4f, Life = 0.7f, StartSize = 4.4f, Lift = 4.5f,
            Colour = colour, SizeOverLife = Curve.Smooth([(0, 1), (1, 0.6f)]),
        })
        .With(new ParticleEffect
        {
            Look = ParticleLook.Spark, Shape = EmitterShape.Ring, Radius = 1.8f, Rate = sparks, Duration = 0.6f, Life = new(0.4f, 0.8f),
            StartSize = new(0.05f, 0.1f), Lift = new(3, 7), Stretch = 0.07f, Colour = colour,
        });
}
