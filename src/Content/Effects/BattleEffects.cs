/*
 * Registers the particle bursts of a fight in the catalogue, one template to an address. The
 * constants are the addresses; Register pairs each with a builder, and the private methods below
 * make the layers out of which the builders compose a burst. Code elsewhere asks for a burst by
 * its constant and supplies place, tint and scale, as AfterglowFeedback does. Nearly all layers
 * are therefore white, and those of the herald and the stain under a pop bring a colour of their
 * own.
 */
using Game;
using static Content.Sprays;

namespace Content;

/// <summary>The bursts that a whole battle shares. Each is drawn in white or nearly so, and tinted by whoever throws it.</summary>
public static class BattleEffects
{
    /// <summary>
    /// A new address needs its entry in Register too, since the constant by itself only names a
    /// template.
    /// </summary>
    public const string MuzzleFlash = "effects/muzzle-flash", Impact = "effects/impact", Pop = "effects/pop";
    public const string Puff = "effects/puff", Dust = "effects/dust", Glint = "effects/glint", Shockwave = "effects/shockwave";
    public const string Afterglow = "effects/afterglow", Casing = "effects/casing", Bang = "effects/bang", Uplift = "effects/uplift";
    public const string Scorch = "effects/scorch", Evolution = "effects/evolution", Splinters = "effects/splinters";
    public const string Splash = "effects/splash", Herald = "effects/herald", Puddle = "effects/puddle";

    /// <summary>
    /// Puffs starts at 0.6 of the full size, reaches it after a quarter of the life and closes to
    /// nothing; Thins falls evenly, so that half the width is left at half the life.
    /// </summary>
    static readonly Curve Puffs = Curve.Smooth((0, 0.6f), (0.25f, 1), (1, 0)), Thins = Curve.Linear((0, 1), (1, 0));

    /// <summary>Darkens an enemy's colour for its stain, so that a red one is not taken for a warning.</summary>
    static readonly Colour Dried = new(0.32f, 0.36f, 0.5f, 0.3f);

    /// <summary>
    /// The herald's star and fronts carry this hue themselves.
    /// </summary>
    const uint Ember = 0xFF6428;

    static readonly Gradient Solid = Gradient.Of(Colour.White);

    /// <summary>
    /// Hands over builders, not finished effects. Pop and Puddle bypass the local Add because they
    /// hang something more on the layered object.
    /// </summary>
    public static void Register(Catalogue catalogue)
    {
        Add(MuzzleFlash, () =>
        [
            Sparks(3, cone: 18, speed: (10, 18), life: 0.14f), Star(1.35f, 0.12f, White),
            Light(3.6f, 0.12f, White, strength: 0.28f),
        ]);
        // At six sparks a hit, the cap of 160 has room for 26 bursts at once.
        Add(Impact, () => [Sparks(6, cone: 65, speed: (6, 13), life: 0.24f).AtMost(160), Star(1.5f, 0.15f, White).AtMost(24)]);
        // Speed 0.1 times stretch 10 makes the line one unit long, so the thrower's scale is its
        // length: a trail of 3 units, thrown at scale 3 from its middle, is covered end to end.
        Add(Afterglow, () => [Line().AtMost(60)]);
        Add(Casing, () => [Spent()]);
        Add(Bang, () =>
        [
            Ring(3.4f, 0.25f), Sparks(10, cone: 180, speed: (7, 14), life: 0.35f), Star(2.8f, 0.22f, White),
            Light(7, 0.3f, White, strength: 0.45f),
        ]);
        Add(Uplift, () => [Ring(4.6f, 0.4f), Rising()]);
        catalogue.AddTemplate(Pop, () =>
        {
            // The layer and CrowdScraps must share this one instance, because the script changes
            // its count, life and colour while the game runs: in a horde the 7 pieces become 3.
            var pieces = Pieces().AtMost(260);
            return Layered(Pop, pieces, Star(2, 0.16f, White).AtMost(24), Stain(size: (1.5f, 2.2f), life: 9, Dried, most: 110))
                .With(new CrowdScraps { Pieces = pieces });
        });
        Add(Splinters, () => [Pieces().AtMost(130)]);
        Add(Splash, () => [Drops().AtMost(130)]);
        Add(Scorch, () => [Stain(size: 1.5f, life: 10, Colour.White, most: 14)]);
        // The gloss is brighter than white, to stand out from the pool under it. Both have the
        // same life and cap, so keep these equal or one outlasts the other.
        catalogue.AddTemplate(Puddle, () => Layered(Puddle, Stain(size: 1.5f, life: 10, Colour.White, most: 14))
            .Holding(Objects.New("Gloss").At(-0.12f, 0, 0.16f).With(Stain(size: 0.4f, life: 10, new(1.6f, 1.6f, 1.6f), most: 14))));
        Add(Puff, () => [Smoke(4, size: (0.5f, 0.85f), speed: (3, 5.5f)).AtMost(110), Ring(2.6f, 0.18f).AtMost(16)]);
        Add(Dust, () => [Smoke(3, size: (0.3f, 0.5f), speed: (0.8f, 1.6f))]);
        Add(Glint, () => [Star(0.8f, 0.14f, White), Sparks(4, cone: 180, speed: (3, 6), life: 0.25f)]);
        // The first three rings share a life of 0.9, so they spread as one nested band; the fourth
        // is smaller and slower.
        Add(Evolution, () =>
        [
            Ring(36, 0.9f), Ring(34, 0.9f), Ring(32, 0.9f), Ring(20, 1), Swell(38, 1), Star(3.4f, 0.25f, White),
            Sparks(40, cone: 180, speed: (14, 30), life: 0.8f), Rising(),
        ]);
        // The numbers are units behind the leading front. BossHerald.Reach has to exceed the
        // largest, 4, or that ring's size is no longer positive.
        Add(Herald, () =>
        [
            .. new[] { 0, 0.4f, 0.8f, 2, 4 }.Select(Front), Swell(2.2f * BossHerald.Reach, BossHerald.Seconds), Star(6, 0.3f, Ember),
            DustFront(),
        ]);
        Add(Shockwave, () => [Ring(12, 0.45f), Ring(8, 0.55f), Sparks(18, cone: 180, speed: (8, 18), life: 0.45f)]);

        // The address serves as catalogue key and as the object's name. Calling layers inside the
        // builder gives each build its own effects.
        void Add(string address, Func<ParticleEffect[]> layers) => catalogue.AddTemplate(address, () => Layered(address, layers()));
    }

    /// <summary>One unit long, the way it is thrown. A spark is drawn out by its speed, so this one creeps.</summary>
    static ParticleEffect Line() => new()
    {
        Look = ParticleLook.Spark, Shape = EmitterShape.Cone, ConeAngle = 0, BurstCount = 1, StartSpeed = 0.1f, Stretch = 10,
        StartSize = 0.075f, Life = 0.2f, SizeOverLife = Thins, ColourOverLife = Solid,
    };

    /// <summary>
    /// Thrown up at 4 to 6 against a gravity of 28, a casing is back at its starting height after
    /// 0.29 to 0.43 seconds, which leaves time in its life of 0.7 for a bounce.
    /// </summary>
    static ParticleEffect Spent() => new()
    {
        Look = ParticleLook.Spark, Shape = EmitterShape.Ring, BurstCount = 1, StartSize = 0.16f, StartSpeed = (1.5f, 2.5f), Lift = (4, 6),
        Gravity = 28, Bounce = 0.45f, Stretch = 0.02f, Life = 0.7f, SizeOverLife = Shrinks, ColourOverLife = Solid,
    };

    /// <summary>A curtain of light that climbs a robot.</summary>
    static ParticleEffect Rising() => new()
    {
        Look = ParticleLook.Spark, Shape = EmitterShape.Ring, Radius = 1.3f, BurstCount = 16, StartSize = (0.12f, 0.2f), Lift = (4, 12),
        Drag = 2, Stretch = 0.12f, Life = (0.4f, 0.7f), SizeOverLife = Shrinks, ColourOverLife = Solid,
    };

    /// <summary>
    /// Lives are spread from half the given value to all of it, 0.12 to 0.24 for an impact, so that
    /// a burst thins out instead of vanishing at once.
    /// </summary>
    static ParticleEffect Sparks(int count, float cone, Spread speed, float life) => new()
    {
        Look = ParticleLook.Spark, Shape = EmitterShape.Cone, ConeAngle = cone, BurstCount = count, StartSpeed = speed, Drag = 6,
        Life = (life / 2, life), StartSize = (0.1f, 0.17f), Stretch = 0.035f, SizeOverLife = Shrinks, ColourOverLife = Solid,
    };

    static ParticleEffect Ring(float size, float life) => Wave(size, life, White);

    /// <summary>A ring that runs just as the shock wave before a boss does, or that far behind.</summary>
    static ParticleEffect Front(float behind)
    {
        // Growth is linear over the same seconds for every front, so the gap opens with time: the
        // ring 4 behind trails by 2 halfway and by 4 at the end.
        var ring = Wave(2 * (BossHerald.Reach - behind), BossHerald.Seconds, Ember, growth: Curve.Linear((0, 0), (1, 1)));
        // Full strength until 0.8 of the life, then a fade over the last fifth.
        ring.ColourOverLife = Gradient.Through((0.8f, Colour.White), (1, Colour.White.WithAlpha(0)));
        return ring;
    }

    /// <summary>What that wave throws up.</summary>
    static ParticleEffect DustFront() => new()
    {
        Look = ParticleLook.Smoke, Shape = EmitterShape.Ring, Radius = 0.5f, BurstCount = 90, StartSize = (0.8f, 1.8f),
        StartSpeed = BossHerald.Reach / BossHerald.Seconds, Lift = (0, 2), Life = (0.45f, BossHerald.Seconds), SizeOverLife = Puffs,
        Colour = Warnings.Dust,
    };

    /// <summary>Light that rolls outwards over the ground.</summary>
    static ParticleEffect Swell(float size, float life)
    {
        var light = Light(size, life, White, strength: 0.7f);
        light.SizeOverLife = Spreads;
        return light;
    }

    static ParticleEffect Smoke(int count, Spread size, Spread speed) => new()
    {
        Look = ParticleLook.Smoke, Shape = EmitterShape.Ring, Radius = 0.15f, BurstCount = count, StartSize = size, StartSpeed = speed,
        Lift = (0.4f, 1.4f), Drag = 5, Life = (0.25f, 0.4f), SizeOverLife = Puffs,
    };

    /// <summary>The pieces fly the way of the blow.</summary>
    static ParticleEffect Pieces() => new()
    {
        Look = ParticleLook.Chunk, Shape = EmitterShape.Cone, ConeAngle = 100, Radius = 0.3f, BurstCount = 7, StartSize = (0.3f, 0.52f),
        StartSpeed = (3, 7), Lift = (4, 8), Gravity = 32, Bounce = 0.4f, Spin = (300, 700), Life = (0.4f, 0.55f), SizeOverLife = Shrinks,
    };

    static ParticleEffect Drops()
    {
        // Pieces returns a new object at each call, so these changes stay here. Count, cone,
        // gravity and life are still shared: altering them there alters the drops as well.
        var drops = Pieces();
        (drops.Look, drops.StartSize, drops.Spin, drops.Bounce) = (ParticleLook.Ball, (0.3f, 0.75f), 0, 0);
        return drops;
    }
}
