using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Livery;
using static Content.Rig;
using static Content.SpotParts;
using static Content.Sprays;

namespace Content;

/// <summary>Spots that go off once. Give them an area with no interval and, but for the mine, a duration below a second.</summary>
static class Blasts
{
    /// <summary>Seconds in which the smoke clears; no second hit fits into the spot's life.</summary>
    const float Aftermath = 1.1f;
    /// <summary>Seconds that a mine takes to land.</summary>
    const float MineFall = 0.4f;
    /// <summary>How near to a lying mine an enemy must come.</summary>
    const float MineTrigger = 1.2f;

    /// <summary>Of all that lies in wait; steel is what flies.</summary>
    const uint Frost = 0xC4DCF4;

    static readonly WeaponStyle MineStyle = WeaponStyle.Mine, Shells = WeaponStyle.Artillery;

    /// <summary>One jagged tooth that points outwards.</summary>
    static readonly Vector2[] Crack =
        [new(-0.09f, 0.5f), new(-0.04f, 0.76f), new(-0.07f, 0.79f), new(0.03f, 1), new(0.02f, 0.74f), new(0.07f, 0.71f), new(0.09f, 0.5f)];

    /// <summary>Round, pale and small: dark, purple and spiky is what several enemies are, and two dozen mines may lie about.</summary>
    static readonly Mesh Casing = Mesh(m => m
        .Cylinder(Frost, new(0, 0.05f, 0), new(0.9f, 0.1f, 0.9f), segments: 10, taper: 0.88f)
        .Cylinder(MineStyle.Deep, new(0, 0.11f, 0), new(0.5f, 0.04f, 0.5f), segments: 10));

    static readonly Mesh Lamp = Mesh(m => m.Ball(new Paint(MineStyle.Light, Glow: 1), Vector3.Zero, new(0.2f), segments: 6));
    static readonly Mesh Prongs = Spikes(Frost, count: 3, length: 0.2f), MoreProngs = Spikes(MineStyle.Main, count: 3, length: 0.2f);

    /// <summary>
    /// A broad hexagon with jaws, in place of the small round mine: without them it would be a gem to collect. It is flat, for a
    /// dozen must not look like obstacles.
    /// </summary>
    static readonly Mesh Plate = Mesh(m => m
        .Round(6, () => m.Cone(Frost, new(0, 0.06f, 0.66f), new(0.34f, 0.42f, 0.12f), Forwards, segments: 4))
        .Cylinder(Slate, new(0, 0.06f, 0), new(1.04f, 0.1f, 1.04f), segments: 6, faceted: true)
        .Cylinder(Frost, new(0, 0.1f, 0), new(0.94f, 0.08f, 0.94f), segments: 6, taper: 0.9f, faceted: true)
        .Cylinder(MineStyle.Deep, new(0, 0.15f, 0), new(0.6f, 0.04f, 0.6f), segments: 10));

    static readonly Mesh Core = Mesh(m => m.Ball(new Paint(MineStyle.Light, Glow: 1), Vector3.Zero, new(0.44f, 0.22f, 0.44f), segments: 8));

    /// <summary>
    /// What an evolved shell tears open: embers of its fire, and cracks as far as it hurts. It lies lower than any warning, which stays in
    /// sight, and has no rim, or it would be one of the land's pools.
    /// </summary>
    static readonly Mesh Crater = Mesh(m => m
        .Round(8, () => m.Sheet(Paint.Glowing(Shells.Main, 0.4f), Crack))
        .Disc(Paint.Plain(0x16302E), new(0, 0.0006f, 0), new(1.2f), segments: 16)
        .Disc(Paint.Plain(Shells.Deep), new(0, 0.0012f, 0), new(0.92f), segments: 11)
        .Disc(Paint.Glowing(Shells.Main, 0.4f), new(0, 0.0018f, 0), new(0.5f), segments: 9));

    /// <summary>On for the first half of each tick.</summary>
    static readonly Beat Blink = Beat.Keys((0, 0), (0.45f, 0), (0.5f, 1), (0.95f, 1), (1, 0));

    static readonly AnimationGraph Ticking = new(AnimationClip.Loop("Tick", 0.7f)
        .Grow("Lamp", Beat.Kick, all: 0.8f).Grow("Core", Blink, all: -0.5f).Squash("Casing", Beat.Kick, 0.2f));

    /// <summary>The card's own shell, which evolves: then a crater gapes for a moment where the ring was.</summary>
    public static SceneObject Artillery()
    {
        var blast = Shell(Shells);
        var crater = Part("Crater", Crater, Trim);
        blast.Find("Blast")!.Holding(Objects.New("Opening").Holding(crater).WhenEvolved());
        var closing = Dwindles(crater);
        closing.Delay = 0.6f;
        blast.Require<DamageSpot>().OnStartFeedback!.Effects.AddRange([Grows(crater, seconds: 0.15f), closing]);
        return blast;
    }

    /// <summary>A flash that tears into a low cloud of fire, and is soon gone: an enemy's shot may be coming through it.</summary>
    public static SceneObject Shell(WeaponStyle style) => Blast("ShellBlast", style, "explosion", shake: 0.22f, Layered("Blast",
        Haze(7, size: (0.25f, 0.4f), speed: (3.8f, 4.6f), lift: (0.5f, 1.5f), life: (0.45f, 0.65f)),
        Streaks(10, width: 0.05f, speed: (3, 5.5f), lift: (1, 4), style.Main),
        Star(1.5f, 0.14f, style.Main)).Holding(
            Layered("Cloud", Fireballs(style, 7, size: (0.18f, 0.32f), speed: (1.2f, 3.6f), lift: (0.8f, 3), life: (0.2f, 0.32f)))
                .UntilEvolved(),
            Layered("Ring", Wave(2, 0.35f, style.Main)).UntilEvolved()));

    /// <summary>A sharp star inside a ring of small fires.</summary>
    public static SceneObject Rocket(WeaponStyle style) => Blast("RocketBlast", style, "rocket-blast", shake: 0.1f, Layered("Blast",
        Fireballs(style, 7, size: (0.16f, 0.24f), speed: (3.8f, 4.4f), lift: (0.9f, 1.3f), life: (0.2f, 0.3f)),
        Streaks(8, width: 0.07f, speed: (4, 7), lift: (1, 4), style.Main),
        Star(1.7f, 0.16f, style.Main)));

    /// <summary>Drops, waits for an enemy as long as its record lasts, and throws up a fountain of fire, or fizzles out.</summary>
    public static SceneObject Mine()
    {
        var plate = Part("Plate", Plate, Modest);
        var body = Objects.New("Body").With(new Animator { Graph = Ticking }).Holding(
            Part("Casing", Casing, Modest).UntilEvolved(),
            Part("Lamp", Lamp, Modest).At(0, 0.16f).UntilEvolved(),
            Part("Prongs", Prongs, Modest).UntilEvolved(from: 2),
            Part("MoreProngs", MoreProngs, Modest).Turned(0, 60, 0).UntilEvolved(from: 4),
            plate.WhenEvolved(),
            Part("Core", Core, Modest).At(0, 0.14f).WhenEvolved());

        var fountain = Layered("Blast",
            Haze(6, size: (0.25f, 0.4f), speed: (3.4f, 4.4f), lift: (0.4f, 0.8f), life: (0.4f, 0.6f)),
            Fireballs(MineStyle, 7, size: (0.15f, 0.28f), speed: (0.3f, 1.8f), lift: (1, 8), life: (0.22f, 0.36f)),
            Streaks(10, width: 0.05f, speed: (0.5f, 3.5f), lift: (4, 10), MineStyle.Main),
            Star(1.5f, 0.14f, MineStyle.Main));
        fountain.Holding(Layered("Ring", Wave(2, 0.3f, MineStyle.Main)).UntilEvolved(), Layered("Nova", Nova()).At(0, 0.05f).WhenEvolved());
        var mine = Blast("Mine", MineStyle, "mine-blast", shake: 0.18f, fountain, body);
        plate.With(new ElbowRoom { Whole = mine.Transform });

        var drop = new MoveFeedback
        {
            Target = body.Transform, From = 3 * Vector3.Up, To = Vector3.Zero, Seconds = MineFall, Ease = Ease.OutBounce,
        };
        var spot = mine.Holding(body).Require<DamageSpot>();
        spot.Tripwire = new() { Layers = GameLayers.Enemies, Radius = MineTrigger, ArmingTime = MineFall };
        spot.EnableFeedback = mine.Playing(new ActivateFeedback(body), drop, Sound("mine-fuse"));
        var fizzle = mine.Playing(Burst(BattleEffects.Puff, MineStyle.Light, scale: 0.6f, height: 0.1f), Sound("mine-fizzle"));
        mine.With(new MineEnd { Blast = spot.OnStartFeedback!, Fizzle = fizzle });
        spot.OnStartFeedback = mine.Playing(new ActivateFeedback(body, active: false));
        return mine;
    }

    /// <summary>What the later stages of any blast add to its own particles: rubble and a second wave.</summary>
    public static SceneObject Escalating(this SceneObject particles, WeaponStyle style) => particles.Holding(
        Layered("Rubble", Debris(5, size: (0.06f, 0.1f), speed: (0.8f, 1.8f), lift: (2, 3.5f), style.Deep)).FromStage(3),
        Layered("SecondWave", Wave(1.6f, 0.5f, style.Pale)).UntilEvolved(from: 5));

    /// <summary>
    /// A star that lies on the ground for a moment, from rim to rim, where lesser mines leave a ring. Its heart is white, so it stays sheer:
    /// several at once would outshine the robot.
    /// </summary>
    static ParticleEffect Nova()
    {
        var star = Star(2.4f, 0.4f, MineStyle.Main);
        (star.Flat, star.SizeOverLife, star.Colour) = (true, Spreads, MineStyle.Light.WithAlpha(0.5f));
        return star;
    }

    /// <param name="body">The part that grows a little with the weapon; the particles follow the record's radius.</param>
    static SceneObject Blast(string name, WeaponStyle style, string sound, float shake, SceneObject particles, SceneObject? body = null)
    {
        var spot = new DamageSpot { DelayedDeactivation = Aftermath };
        particles.With(Light(size: 4.2f, life: 0.3f, style.Main, strength: 0.34f));
        var blast = Spot(name, spot, particles.Escalating(style));
        spot.OnStartFeedback = blast.Playing(Plays(particles), Scorches(blast, style), Sound(sound), new CameraShakeFeedback(shake));
        return blast.Growing(style, body, sizeStep: 0.04f);
    }

    static Mesh Spikes(Paint paint, int count, float length) => Mesh(m => m
        .Round(count, () => m.Cone(paint, new(0, 0.05f, 0.36f + length / 2), new(0.2f, length, 0.1f), Forwards, segments: 4)));
}
