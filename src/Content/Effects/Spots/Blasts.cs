using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Livery;
using static Content.Rig;
using static Content.SpotParts;
using static Content.Sprays;

namespace Content;

/// <summary>Spots that go off once. Give them an area with no interval and a duration below a second.</summary>
static class Blasts
{
    /// <summary>Seconds in which the smoke clears; no second hit fits into the spot's life.</summary>
    const float Aftermath = 1.1f;

    static readonly WeaponStyle Shells = WeaponStyle.Artillery;

    /// <summary>One jagged tooth that points outwards.</summary>
    static readonly Vector2[] Crack =
        [new(-0.09f, 0.5f), new(-0.04f, 0.76f), new(-0.07f, 0.79f), new(0.03f, 1), new(0.02f, 0.74f), new(0.07f, 0.71f), new(0.09f, 0.5f)];

    /// <summary>
    /// What an evolved shell tears open: embers of its fire, and cracks as far as it hurts. It lies lower than any warning, which stays in
    /// sight, and has no rim, or it would be one of the land's pools.
    /// </summary>
    static readonly Mesh Crater = Mesh(m => m
        .Round(8, () => m.Sheet(Paint.Glowing(Shells.Main, 0.4f), Crack))
        .Disc(Paint.Plain(0x16302E), new(0, 0.0006f, 0), new(1.2f), segments: 16)
        .Disc(Paint.Plain(Shells.Deep), new(0, 0.0012f, 0), new(0.92f), segments: 11)
        .Disc(Paint.Glowing(Shells.Main, 0.4f), new(0, 0.0018f, 0), new(0.5f), segments: 9));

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

    /// <summary>What the later stages of any blast add to its own particles: rubble and a second wave.</summary>
    public static SceneObject Escalating(this SceneObject particles, WeaponStyle style) => particles.Holding(
        Layered("Rubble", Debris(5, size: (0.06f, 0.1f), speed: (0.8f, 1.8f), lift: (2, 3.5f), style.Deep)).FromStage(3),
        Layered("SecondWave", Wave(1.6f, 0.5f, style.Pale)).UntilEvolved(from: 5));

    /// <param name="body">The part that grows a little with the weapon; the particles follow the record's radius.</param>
    public static SceneObject Blast(
        string name, WeaponStyle style, string sound, float shake, SceneObject particles, SceneObject? body = null)
    {
        var spot = new DamageSpot { DelayedDeactivation = Aftermath };
        particles.With(Light(size: 4.2f, life: 0.3f, style.Main, strength: 0.34f));
        var blast = Spot(name, spot, particles.Escalating(style));
        spot.OnStartFeedback = blast.Playing(Plays(particles), Scorches(blast, style), Sound(sound), new CameraShakeFeedback(shake));
        return blast.Growing(style, body, sizeStep: 0.04f);
    }
}
