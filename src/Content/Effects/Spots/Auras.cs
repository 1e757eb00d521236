using Game;
using static Content.Rig;
using static Content.Sprays;

namespace Content;

/// <summary>
/// A ring of flames round the robot, which thickens as it grows; evolved, a sun with the robot at its heart. That never goes out, so it
/// rests as a thin ring of rays: see <see cref="Glare"/>.
/// </summary>
static class Auras
{
    /// <summary>The player's fire is gold, for orange is the enemies'.</summary>
    const uint Gold = 0xF8B000, Bright = 0xFFDC38, Pale = 0xFFF6B0;

    /// <summary>Where a sun's body ends.</summary>
    const float Rim = 0.79f;

    /// <summary>Seconds for which it still shows when it has burnt out; the next sun is there by then.</summary>
    const float Afterglow = 0.15f;

    static readonly WeaponStyle Style = WeaponStyle.Aura;

    /// <summary>One of sixteen flames that together close a ring. It leans as in a wind, and licks outwards to where it burns.</summary>
    static readonly Vector2[] Tongue =
    [
        new(0, 0.82f), new(-0.165f, 0.82f), new(-0.175f, 0.88f), new(-0.09f, 0.92f), new(-0.02f, 0.98f), new(0.12f, 1.12f),
        new(0.1f, 0.98f), new(0.12f, 0.91f), new(0.175f, 0.88f), new(0.165f, 0.82f),
    ];

    /// <summary>One of eleven that stand out from a sun.</summary>
    static readonly Vector2[] Flare =
    [
        new(0, 0.84f), new(-0.26f, 0.84f), new(-0.28f, 0.93f), new(-0.17f, 0.97f), new(-0.06f, 1.07f), new(0.21f, 1.32f),
        new(0.16f, 1.11f), new(0.18f, 0.98f), new(0.28f, 0.93f), new(0.26f, 0.84f),
    ];

    /// <summary>One of twenty-four, short and sharp, on the ring of a sun at rest.</summary>
    static readonly Vector2[] Ray = [new(0, 0.965f), new(-0.06f, 0.965f), new(0.03f, 1.07f), new(0.06f, 0.965f)];

    static readonly Mesh Fire = Blazing(16, Gold, Tongue), FireHeart = Blazing(16, Pale, Tongue, reach: 0.92f);
    static readonly Mesh Corona = Blazing(11, Gold, Flare), CoronaHeart = Blazing(11, Bright, Flare, width: 0.72f, reach: 0.93f);

    static readonly Mesh Rays = Mesh(m => m.Band(Gold, 0.965f, 0.99f).Round(24, () => m.Sheet(Paint.Glowing(Gold, 0.2f), Ray)));

    /// <summary>A sun's body: brightest at its rim, and clear where the robot stands.</summary>
    static readonly Mesh Body = Mesh(m => m
        .Glow(Bright, clear: 0.4f, full: Rim, strength: 0.8f)
        .In(new(0, 0.002f, 0), Vector3.Zero, () => m.Band(Pale, Rim, 0.86f)));

    static readonly Material Thin = Livery.Sheer(0.6f), Veiled = Livery.Sheer(0.7f), Resting = Livery.Sheer(0.5f);

    /// <summary>The corona turns against the flames before it.</summary>
    static readonly AnimationGraph Radiating = new(AnimationClip.Loop("Radiate", 5)
        .Turn("Rotor", Beat.Roll, y: 360).Turn("Core", Beat.Roll, y: 360)
        .Turn("Corona", Beat.Roll, y: -360).Grow("Corona", Beat.Swell.Times(6), all: 0.05f));

    public static SceneObject Build()
    {
        var look = Objects.New("Look").With(new Animator { Graph = Radiating }).Holding(
            Objects.New("Rotor").Holding(
                Part("Tips", Fire, Veiled).At(0, -0.004f).Turned(0, 11, 0).Scaled(1.05f).UntilEvolved(from: 3),
                Part("Fire", Fire, Veiled).UntilEvolved(),
                Part("Heart", FireHeart, Veiled).At(0, 0.004f).UntilEvolved(),
                Part("Rays", Rays, Resting).WhenEvolved()),
            Objects.New("Sun").WhenEvolved().Holding(Objects.New("Blaze").Holding(
                Objects.New("Corona").Holding(
                    Part("Flares", Corona, Veiled).At(0, -0.012f),
                    Part("FlareHearts", CoronaHeart, Veiled).At(0, -0.008f)),
                Objects.New("Core").Holding(
                    Part("CoreFire", Fire, Veiled),
                    Part("CoreHeart", FireHeart, Veiled).At(0, 0.004f),
                    Part("Body", Body, Veiled).At(0, 0.008f)),
                Layered("Surge", Surge()))),
            Part("Hoop", Fields.Hoop, Thin).UntilEvolved(),
            Layered("Flames", Flames(1, size: (0.04f, 0.07f), lift: (0.3f, 0.6f), Style.Main, Style.Deep).Steady(40)).UntilEvolved());
        var aura = Fields.Field("Aura", look, "aura", Wave(2, 0.25f, Livery.Edge));
        aura.Require<DamageSpot>().DisableFeedback!.Effects[0].Delay = Afterglow;
        return aura.With(new StaysWithRobot()).With(new Glare()).With(new Everburning()).Growing(Style);
    }

    /// <summary>Fire that licks out from a sun's rim, also over the soot of whom it burnt there. A flare begins with it.</summary>
    static ParticleEffect Surge()
    {
        var surge = new ParticleEffect
        {
            Look = ParticleLook.Flame, Flat = true, Shape = EmitterShape.Ring, Radius = 0.86f, StartSpeed = (0.5f, 0.9f),
            StartSize = (0.1f, 0.15f), Life = (0.3f, 0.45f), Stretch = 0.3f, LocalSpace = true, SizeOverLife = Billows,
            ColourOverLife = Gradient.Through((0, Colour.Hex(Pale)), (0.4f, Colour.Hex(Bright)), (1, Colour.Hex(Gold, 0.4f))),
        }.Steady(65);
        (surge.BurstCount, surge.Duration) = (18, 10);
        return surge;
    }

    static Mesh Blazing(int flames, uint colour, Vector2[] outline, float width = 1, float reach = 1) => Mesh(m => m
        .Round(flames, () => m.Sheet(Paint.Glowing(colour, 0.2f), outline.Select(point => point * new Vector2(width, reach)))));
}
