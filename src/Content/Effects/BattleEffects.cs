namespace Content;

/// <summary>The bursts that a whole battle shares. Each is drawn in white or nearly so, and tinted by whoever throws it.</summary>
public static class BattleEffects
{
    public const string MuzzleFlash = "effects/muzzle-flash", Impact = "effects/impact", Pop = "effects/pop";
    public const string Puff = "effects/puff", Dust = "effects/dust", Glint = "effects/glint", Shockwave = "effects/shockwave";

    static readonly Curve Shrinks = Curve.Linear((0, 1), (0.6f, 0.85f), (1, 0)), Spreads = Curve.Smooth((0, 0.3f), (0.4f, 0.85f), (1, 1));
    static readonly Curve Puffs = Curve.Smooth((0, 0.6f), (0.25f, 1), (1, 0));
    static readonly Gradient Solid = Gradient.Of(Colour.White);

    public static void Register(Catalogue catalogue)
    {
        Add(MuzzleFlash, () => [Flash(1.4f, 0.08f), Core(0.62f, 0.07f), Sparks(4, cone: 22, speed: (10, 18), life: 0.11f)]);
        Add(Impact, () => [Flash(1.1f, 0.09f), Core(0.5f, 0.08f), Sparks(6, cone: 65, speed: (6, 13), life: 0.2f)]);
        Add(Pop, () => [Pieces()]);
        Add(Puff, () => [Smoke(5, size: (0.5f, 0.85f), speed: (3, 5.5f)), Ring(2.6f, 0.18f)]);
        Add(Dust, () => [Smoke(3, size: (0.3f, 0.5f), speed: (0.8f, 1.6f))]);
        Add(Glint, () => [Flash(1.5f, 0.16f), Sparks(5, cone: 180, speed: (3, 6), life: 0.25f)]);
        Add(Shockwave, () => [Ring(12, 0.45f), Flash(6, 0.2f), Sparks(24, cone: 180, speed: (8, 18), life: 0.45f)]);

        void Add(string address, Func<ParticleEffect[]> layers) =>
            catalogue.AddTemplate(address, () => layers().Aggregate(Objects.New(address), (effect, layer) => effect.With(layer)));
    }

    static ParticleEffect Flash(float size, float life) =>
        new() { Look = ParticleLook.Glow, BurstCount = 1, StartSize = size, Life = life };

    static ParticleEffect Core(float size, float life) => new()
    {
        Look = ParticleLook.Spark, BurstCount = 1, StartSize = size, Life = life, SizeOverLife = Shrinks, ColourOverLife = Solid,
    };

    static ParticleEffect Sparks(int count, float cone, Spread speed, float life) => new()
    {
        Look = ParticleLook.Spark, Shape = EmitterShape.Cone, ConeAngle = cone, BurstCount = count, StartSpeed = speed, Drag = 6,
        Life = (life / 2, life), StartSize = (0.1f, 0.17f), Stretch = 0.035f, SizeOverLife = Shrinks, ColourOverLife = Solid,
    };

    static ParticleEffect Ring(float size, float life) => new()
    {
        Look = ParticleLook.Ring, Flat = true, BurstCount = 1, StartSize = size, Life = life, SizeOverLife = Spreads,
    };

    static ParticleEffect Smoke(int count, Spread size, Spread speed) => new()
    {
        Look = ParticleLook.Smoke, Shape = EmitterShape.Ring, Radius = 0.15f, BurstCount = count, StartSize = size, StartSpeed = speed,
        Lift = (0.4f, 1.4f), Drag = 5, Life = (0.25f, 0.4f), SizeOverLife = Puffs,
    };

    /// <summary>They fly the way of the blow.</summary>
    static ParticleEffect Pieces() => new()
    {
        Look = ParticleLook.Chunk, Shape = EmitterShape.Cone, ConeAngle = 100, Radius = 0.3f, BurstCount = 7, StartSize = (0.3f, 0.52f),
        StartSpeed = (3, 7), Lift = (4, 8), Gravity = 32, Bounce = 0.4f, Spin = (300, 700), Life = (0.4f, 0.55f), SizeOverLife = Shrinks,
    };
}
