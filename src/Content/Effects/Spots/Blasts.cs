using ActionKit;
using Game;
using static Content.Answers;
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
    const uint Earth = 0x7A5238, Sand = 0xC9A070, Steel = 0x4A5470;

    static readonly Mesh Casing = Mesh(m => m
        .Cylinder(Steel, new(0, 0.13f, 0), new(1.15f, 0.26f, 1.15f), bevel: 0.06f)
        .Cylinder(0xF2C230, new(0, 0.32f, 0), new(0.82f, 0.18f, 0.82f), taper: 0.75f)
        .Round(6, () => m.Cone(0xDDE3F0, new(0, 0.14f, 0.68f), new(0.22f, 0.3f, 0.22f), Forwards, segments: 4)));

    static readonly Mesh Lamp = Mesh(m => m.Ball(new Paint(Colour.Hex(Hot), Glow: 1), Vector3.Zero, new(0.34f), segments: 8));

    static readonly AnimationGraph Ticking = new(AnimationClip.Loop("Tick", 0.7f)
        .Grow("Lamp", Beat.Kick, all: 0.8f).Squash("Casing", Beat.Kick, 0.2f));

    /// <summary>A fat ball of fire under a cap of smoke.</summary>
    public static SceneObject Shell() => Blast("ShellBlast", "explosion", shake: 0.22f, Layered("Blast",
        Scorch(1.5f, Aftermath),
        Wave(2, 0.35f, Hot),
        Puffs(8, size: (0.4f, 0.6f), speed: (1, 2.4f), lift: (3, 5), life: (0.7f, 1), Orange, Soot, Ash, Ash),
        Puffs(12, size: (0.5f, 0.75f), speed: (1.5f, 3.2f), lift: (0.8f, 2.5f), life: (0.35f, 0.55f), Yellow, Orange, 0xE0502A),
        Puffs(5, size: (0.55f, 0.8f), speed: (0.2f, 1.2f), lift: (2, 3.5f), life: (0.25f, 0.4f), White, Hot, Yellow),
        Debris(8, size: (0.07f, 0.13f), speed: (0.8f, 1.8f), lift: (2.5f, 4), Earth),
        Flash(2.6f, 0.16f)));

    /// <summary>A sharp star inside a ring of white smoke.</summary>
    public static SceneObject Rocket() => Blast("RocketBlast", "rocket-blast", shake: 0.1f, Layered("Blast",
        Puffs(16, size: (0.3f, 0.4f), speed: (4.2f, 4.6f), lift: (0.9f, 1.1f), life: (0.5f, 0.6f), Yellow, White, White, 0xD8DCEA),
        Puffs(4, size: (0.7f, 0.9f), speed: (0, 0.8f), lift: (2, 3), life: (0.2f, 0.3f), White, Yellow, Orange),
        Streaks(14, width: 0.13f, speed: (4, 7), lift: (1, 4), Yellow),
        Flash(2.4f, 0.14f)));

    /// <summary>Drops, waits for an enemy as long as its record lasts, and throws up a fountain of earth.</summary>
    public static SceneObject Mine()
    {
        var mine = Blast("Mine", "mine-blast", shake: 0.18f, Layered("Blast",
            Scorch(1.2f, Aftermath),
            Wave(2, 0.3f, White),
            Puffs(10, size: (0.25f, 0.4f), speed: (3, 4.4f), lift: (0.4f, 0.8f), life: (0.45f, 0.7f), Sand),
            Puffs(14, size: (0.3f, 0.5f), speed: (0.2f, 1.4f), lift: (2, 10), life: (0.55f, 0.9f), Hot, Orange, Earth, Sand),
            Puffs(7, size: (0.4f, 0.55f), speed: (0, 0.6f), lift: (2, 9), life: (0.25f, 0.4f), White, Yellow, Orange),
            Debris(14, size: (0.08f, 0.16f), speed: (0.3f, 1.3f), lift: (3, 5), Earth),
            Streaks(12, width: 0.1f, speed: (0.5f, 2.5f), lift: (5, 11), Yellow),
            Flash(2, 0.14f)));
        var body = Objects.New("Body")
            .Holding(Part("Casing", Casing), Part("Lamp", Lamp).At(0, 0.46f))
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
