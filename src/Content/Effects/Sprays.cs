namespace Content;

/// <summary>The particles that spots and weapons are put together from.</summary>
static class Sprays
{
    public const uint White = 0xFFFFFF, Hot = 0xFFF6C2, Yellow = 0xFFD23A, Orange = 0xFF8A24, Soot = 0x3A3348;

    public static readonly Curve Billows = Curve.Smooth((0, 0.45f), (0.25f, 1), (0.6f, 0.8f), (1, 0));
    public static readonly Curve Spreads = Curve.Smooth((0, 0.2f), (0.35f, 0.85f), (1, 1));
    public static readonly Curve Shrinks = Curve.Linear((0, 1), (0.6f, 0.8f), (1, 0));

    static readonly Curve Splashes = Curve.Linear((0, 0.4f), (0.02f, 1), (1, 0.9f));
    static readonly Curve Pops = Curve.Linear((0, 0.7f), (0.2f, 1), (0.6f, 0.8f), (1, 0.1f));
    static readonly Gradient Fades =
        Gradient.Through((0, Colour.White), (0.3f, Colour.White.WithAlpha(0.8f)), (1, Colour.White.WithAlpha(0)));
    static readonly Gradient Thinning = Gradient.Through((0, Colour.White.WithAlpha(0.75f)), (1, Colour.Hex(0xD8DCEA, 0)));

    public static Gradient Hues(params uint[] colours) => Gradient.Of([.. colours.Select(colour => Colour.Hex(colour))]);

    /// <summary>One object that plays all the layers together.</summary>
    public static SceneObject Layered(string name, params ParticleEffect[] layers) =>
        layers.Aggregate(Objects.New(name), (effect, layer) => effect.With(layer));

    public static ParticleEffect Flash(float size, float life, uint colour = Yellow) => new()
    {
        Look = ParticleLook.Glow, BurstCount = 1, StartSize = size, Life = life, Colour = Colour.Hex(colour),
    };

    /// <summary>What a blast or a shot throws on the ground and on all that stands round it; it shows best in dark lands.</summary>
    /// <param name="strength">Low, for several at once add up to a fog.</param>
    public static ParticleEffect Light(float size, float life, uint colour, float strength) => new()
    {
        Look = ParticleLook.Glow, Flat = true, BurstCount = 1, StartSize = size, Life = life, Colour = Colour.Hex(colour, strength),
        ColourOverLife = Fades,
    };

    /// <summary>The first instant of a hit or a blast.</summary>
    public static ParticleEffect Star(float size, float life, uint colour = Yellow) => new()
    {
        Look = ParticleLook.Star, BurstCount = 1, StartSize = size, Life = life, Colour = Colour.Hex(colour), SizeOverLife = Pops,
        ColourOverLife = Hues(White),
    };

    /// <summary>Solid lumps of a weapon's fire, which fly apart pale, take on its colour and shrink away.</summary>
    public static ParticleEffect Fireballs(WeaponStyle style, int count, Spread size, Spread speed, Spread lift, Spread life)
    {
        var fire = Puffs(count, size, speed, lift, life, style.Pale, style.Main, style.Main, style.Deep);
        fire.Look = ParticleLook.Ball;
        return fire;
    }

    /// <summary>Pale smoke through which the field stays in sight.</summary>
    public static ParticleEffect Haze(int count, Spread size, Spread speed, Spread lift, Spread life)
    {
        var haze = Puffs(count, size, speed, lift, life);
        haze.ColourOverLife = Thinning;
        return haze;
    }

    public static ParticleEffect Wave(float size, float life, uint colour, Curve? growth = null) => new()
    {
        Look = ParticleLook.Ring, Flat = true, BurstCount = 1, StartSize = size, Life = life, Colour = Colour.Hex(colour),
        SizeOverLife = growth ?? Spreads,
    };

    /// <summary>What the ground remembers: it stays for most of its life, then fades. The oldest makes room for a new one.</summary>
    public static ParticleEffect Stain(Spread size, float life, Colour colour, int most) => new()
    {
        Look = ParticleLook.Stain, BurstCount = 1, StartSize = size, Life = life, Colour = colour * Atmosphere.Current.Stains,
        SizeOverLife = Splashes, MostParticles = most, Limit = ParticleLimit.ReplaceOldest,
    };

    public static ParticleEffect Puffs(int count, Spread size, Spread speed, Spread lift, Spread life, params uint[] hues) => new()
    {
        Look = ParticleLook.Smoke, Shape = EmitterShape.Ring, Radius = 0.08f, BurstCount = count, StartSize = size, StartSpeed = speed,
        Lift = lift, Life = life, Drag = 5, SizeOverLife = Billows, ColourOverLife = Hues(hues),
    };

    public static ParticleEffect Streaks(int count, float width, Spread speed, Spread lift, uint colour) => new()
    {
        Look = ParticleLook.Spark, Shape = EmitterShape.Ring, Radius = 0.1f, BurstCount = count, StartSize = width, StartSpeed = speed,
        Lift = lift, Life = (0.2f, 0.38f), Drag = 4, Stretch = 0.09f, SizeOverLife = Shrinks, ColourOverLife = Hues(White, colour, colour),
    };

    public static ParticleEffect Debris(int count, Spread size, Spread speed, Spread lift, uint colour) => new()
    {
        Look = ParticleLook.Chunk, Shape = EmitterShape.Ring, Radius = 0.1f, BurstCount = count, StartSize = size, StartSpeed = speed,
        Lift = lift, Life = (0.6f, 0.85f), Gravity = 11, Bounce = 0.35f, Spin = (300, 700), SizeOverLife = Shrinks,
        Colour = Colour.Hex(colour),
    };

    /// <summary>Tongues that rise from the rim of a circle.</summary>
    public static ParticleEffect Flames(float radius, Spread size, Spread lift, params uint[] hues) => new()
    {
        Look = ParticleLook.Spark, Shape = EmitterShape.Ring, Radius = radius, StartSize = size, Lift = lift, Life = (0.3f, 0.55f),
        Stretch = 0.16f, LocalSpace = true, SizeOverLife = Billows, ColourOverLife = Hues(hues),
    };

    /// <summary>Makes it emit that many a second, for as long as its object is active.</summary>
    public static ParticleEffect Steady(this ParticleEffect effect, float rate)
    {
        effect.BurstCount = 0;
        effect.Rate = rate;
        effect.Loops = true;
        effect.PlaysWhenActivated = true;
        return effect;
    }

    /// <summary>For an effect that a whole crowd shares: its bursts get thinner as it nears that many particles.</summary>
    public static ParticleEffect AtMost(this ParticleEffect effect, int particles)
    {
        (effect.MostParticles, effect.Limit) = (particles, ParticleLimit.ThinOut);
        return effect;
    }

    /// <summary>Makes its particles move with its object.</summary>
    public static ParticleEffect Carried(this ParticleEffect effect)
    {
        effect.LocalSpace = true;
        return effect;
    }
}
