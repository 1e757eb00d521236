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
    /// <summary>Seconds that a mine takes to land, and how near an enemy must then come.</summary>
    const float MineFall = 0.4f, MineTrigger = 1.2f;

    static readonly Mesh Casing = Mesh(m => m
        .Cylinder(Blue, new(0, 0.08f, 0), new(0.9f, 0.16f, 0.9f), bevel: 0.04f)
        .Cylinder(Slate, new(0, 0.2f, 0), new(0.56f, 0.1f, 0.56f), taper: 0.85f));

    static readonly Mesh Lamp = Mesh(m => m.Ball(new Paint(Colour.Hex(Yellow), Glow: 1), Vector3.Zero, new(0.24f), segments: 8));

    static readonly AnimationGraph Ticking = new(AnimationClip.Loop("Tick", 0.7f)
        .Grow("Lamp", Beat.Kick, all: 0.8f).Squash("Casing", Beat.Kick, 0.2f));

    /// <summary>A flash that tears into balls of fire.</summary>
    public static SceneObject Shell() => Blast("ShellBlast", "explosion", shake: 0.22f, Layered("Blast",
        Scorch(1.5f, Aftermath),
        Wave(2, 0.35f, Hot),
        Haze(12, size: (0.25f, 0.4f), speed: (3.4f, 4.4f), lift: (0.5f, 1.5f), life: (0.45f, 0.65f)),
        Fire(10, size: (0.22f, 0.42f), speed: (2.4f, 4.2f), lift: (0.8f, 3), life: (0.25f, 0.42f)),
        Streaks(12, width: 0.06f, speed: (3, 5.5f), lift: (1, 4), Yellow),
        Star(1.7f, 0.2f)));

    /// <summary>A sharp star inside a ring of white smoke.</summary>
    public static SceneObject Rocket() => Blast("RocketBlast", "rocket-blast", shake: 0.1f, Layered("Blast",
        Haze(14, size: (0.3f, 0.4f), speed: (4.2f, 4.6f), lift: (0.9f, 1.1f), life: (0.4f, 0.5f)),
        Streaks(12, width: 0.09f, speed: (4, 7), lift: (1, 4), Yellow),
        Star(2, 0.18f)));

    /// <summary>Drops, waits for an enemy as long as its record lasts, and throws up a fountain of fire.</summary>
    public static SceneObject Mine()
    {
        var mine = Blast("Mine", "mine-blast", shake: 0.18f, Layered("Blast",
            Scorch(1.2f, Aftermath),
            Wave(2, 0.3f, White),
            Haze(10, size: (0.25f, 0.4f), speed: (3, 4.4f), lift: (0.4f, 0.8f), life: (0.4f, 0.6f)),
            Fire(8, size: (0.18f, 0.36f), speed: (0.3f, 1.6f), lift: (3, 10), life: (0.25f, 0.45f)),
            Streaks(12, width: 0.06f, speed: (0.5f, 3), lift: (5, 11), Yellow),
            Star(1.7f, 0.18f)));
        var body = Objects.New("Body")
            .Holding(Part("Casing", Casing), Part("Lamp", Lamp).At(0, 0.24f))
            .With(new Animator { Graph = Ticking });
        var drop = new MoveFeedback
        {
            Target = body.Transform, From = 3 * Vector3.Up, To = Vector3.Zero, Seconds = MineFall, Ease = Ease.OutBounce,
        };
        mine.Holding(body);

        var spot = mine.Require<DamageSpot>();
        spot.Tripwire = new() { Layers = GameLayers.Enemies, Radius = MineTrigger, ArmingTime = MineFall };
        spot.EnableFeedback = mine.Playing(new ActivateFeedback(body), drop, Sound("mine-fuse"));
        spot.OnStartFeedback!.Effects.Add(new ActivateFeedback(body, active: false));
        return mine;
    }

    static SceneObject Blast(string name, string sound, float shake, SceneObject particles)
    {
        var spot = new DamageSpot { DelayedDeactivation = Aftermath };
        var blast = Spot(name, spot, particles);
        spot.OnStartFeedback = blast.Playing(Plays(particles), Sound(sound), new CameraShakeFeedback(shake));
        return blast;
    }
}
