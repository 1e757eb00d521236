using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Livery;
using static Content.Rig;
using static Content.SpotParts;
using static Content.Sprays;

namespace Content;

/// <summary>Drops, waits for an enemy as long as its record lasts, and throws up a fountain of fire, or fizzles out.</summary>
sealed class LandMine(WeaponStyle style)
{
    /// <summary>In which it lands.</summary>
    const float FallSeconds = 0.4f;

    /// <summary>How near an enemy must come.</summary>
    const float TriggerRadius = 1.2f;

    /// <summary>The colour of all that lies in wait; steel is what flies.</summary>
    const uint Frost = 0xC4DCF4;

    /// <summary>On for the first half of each tick.</summary>
    static readonly Beat Blink = Beat.Keys((0, 0), (0.45f, 0), (0.5f, 1), (0.95f, 1), (1, 0));

    static readonly AnimationGraph Ticking = new(AnimationClip.Loop("Tick", 0.7f)
        .Grow("Lamp", Beat.Kick, all: 0.8f).Grow("Core", Blink, all: -0.5f).Squash("Casing", Beat.Kick, 0.2f));

    /// <summary>Round, pale and small: dark, purple and spiky is what several enemies are, and two dozen mines may lie about.</summary>
    readonly Mesh casing = Mesh(m => m
        .Cylinder(Frost, new(0, 0.05f, 0), new(0.9f, 0.1f, 0.9f), segments: 10, taper: 0.88f)
        .Cylinder(style.Deep, new(0, 0.11f, 0), new(0.5f, 0.04f, 0.5f), segments: 10));

    readonly Mesh lamp = Mesh(m => m.Ball(new Paint(style.Light, Glow: 1), Vector3.Zero, new(0.2f), segments: 6));
    readonly Mesh prongs = Spikes(Frost, count: 3, length: 0.2f), moreProngs = Spikes(style.Main, count: 3, length: 0.2f);

    /// <summary>
    /// A broad hexagon with jaws, in place of the small round mine: without them it would be a gem to collect. It is flat, for a
    /// dozen must not look like obstacles.
    /// </summary>
    readonly Mesh plate = Mesh(m => m
        .Round(6, () => m.Cone(Frost, new(0, 0.06f, 0.66f), new(0.34f, 0.42f, 0.12f), Forwards, segments: 4))
        .Cylinder(Slate, new(0, 0.06f, 0), new(1.04f, 0.1f, 1.04f), segments: 6, faceted: true)
        .Cylinder(Frost, new(0, 0.1f, 0), new(0.94f, 0.08f, 0.94f), segments: 6, taper: 0.9f, faceted: true)
        .Cylinder(style.Deep, new(0, 0.15f, 0), new(0.6f, 0.04f, 0.6f), segments: 10));

    readonly Mesh core = Mesh(m => m.Ball(new Paint(style.Light, Glow: 1), Vector3.Zero, new(0.44f, 0.22f, 0.44f), segments: 8));

    public SceneObject Build()
    {
        var jaws = Part("Plate", plate, Modest);
        var body = Objects.New("Body").With(new Animator { Graph = Ticking }).Holding(
            Part("Casing", casing, Modest).UntilEvolved(),
            Part("Lamp", lamp, Modest).At(0, 0.16f).UntilEvolved(),
            Part("Prongs", prongs, Modest).UntilEvolved(from: 2),
            Part("MoreProngs", moreProngs, Modest).Turned(0, 60, 0).UntilEvolved(from: 4),
            jaws.WhenEvolved(),
            Part("Core", core, Modest).At(0, 0.14f).WhenEvolved());

        var fountain = Layered("Blast",
            Haze(6, size: (0.25f, 0.4f), speed: (3.4f, 4.4f), lift: (0.4f, 0.8f), life: (0.4f, 0.6f)),
            Fireballs(style, 7, size: (0.15f, 0.28f), speed: (0.3f, 1.8f), lift: (1, 8), life: (0.22f, 0.36f)),
            Streaks(10, width: 0.05f, speed: (0.5f, 3.5f), lift: (4, 10), style.Main),
            Star(1.5f, 0.14f, style.Main));
        fountain.Holding(Layered("Ring", Wave(2, 0.3f, style.Main)).UntilEvolved(), Layered("Nova", Nova()).At(0, 0.05f).WhenEvolved());
        var mine = Blasts.Blast("Mine", style, "mine-blast", shake: 0.18f, fountain, body);
        jaws.With(new ElbowRoom { Whole = mine.Transform });

        var drop = new MoveFeedback
        {
            Target = body.Transform, From = 3 * Vector3.Up, To = Vector3.Zero, Seconds = FallSeconds, Ease = Ease.OutBounce,
        };
        var spot = mine.Holding(body).Require<DamageSpot>();
        spot.Tripwire = new() { Layers = GameLayers.Enemies, Radius = TriggerRadius, ArmingTime = FallSeconds };
        spot.EnableFeedback = mine.Playing(new ActivateFeedback(body), drop, Sound("mine-fuse"));
        var fizzle = mine.Playing(Burst(BattleEffects.Puff, style.Light, scale: 0.6f, height: 0.1f), Sound("mine-fizzle"));
        mine.With(new MineEnd { Blast = spot.OnStartFeedback!, Fizzle = fizzle });
        spot.OnStartFeedback = mine.Playing(new ActivateFeedback(body, active: false));
        return mine;
    }

    /// <summary>
    /// A star that lies on the ground for a moment, from rim to rim, where lesser mines leave a ring. Its heart is white, so it stays
    /// sheer: several at once would outshine the robot.
    /// </summary>
    ParticleEffect Nova()
    {
        var star = Star(2.4f, 0.4f, style.Main);
        (star.Flat, star.SizeOverLife, star.Colour) = (true, Spreads, style.Light.WithAlpha(0.5f));
        return star;
    }

    static Mesh Spikes(Paint paint, int count, float length) => Mesh(m => m
        .Round(count, () => m.Cone(paint, new(0, 0.05f, 0.36f + length / 2), new(0.2f, length, 0.1f), Forwards, segments: 4)));
}
