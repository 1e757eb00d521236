using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.SpotParts;
using static Content.Sprays;

namespace Content;

/// <summary>The damage spots that only skills leave. They are the loudest things that a player can set off.</summary>
static class SkillSpots
{
    const uint Earth = 0x7A5238;

    public static SceneObject HologramBurst() => Shock("HologramBurst", "shock-burst", rest: 0.8f, shake: 0.4f, Layered("Burst",
        Wave(2.1f, 0.4f, Hologram.Light),
        Wave(1.5f, 0.55f, White),
        Streaks(22, width: 0.04f, speed: (3, 4.6f), lift: (0.2f, 1.4f), Hologram.Light),
        Debris(14, size: (0.07f, 0.11f), speed: (0.6f, 1.6f), lift: (2, 4), Hologram.Light),
        Star(1.3f, 0.22f, Hologram.Light)));

    public static SceneObject Quake() => Shock("Quake", "mine-blast", rest: 0.6f, shake: 0.55f, Layered("Shock",
        Wave(2.1f, 0.35f, White),
        Wave(1.5f, 0.55f, Yellow),
        Haze(36, size: (0.14f, 0.24f), speed: (4.4f, 5), lift: (0.3f, 0.7f), life: (0.45f, 0.58f)),
        Streaks(20, width: 0.05f, speed: (3, 4.5f), lift: (0, 1), Yellow)));

    /// <summary>A mushroom of fire, which leaves a pool that burns.</summary>
    public static SceneObject Crater()
    {
        var blast = Layered("Blast",
            Wave(3.4f, 0.5f, White),
            Haze(24, size: (0.3f, 0.45f), speed: (4.5f, 5.5f), lift: (0.3f, 0.7f), life: (0.6f, 0.9f)),
            Fire(8, size: (0.2f, 0.35f), speed: (0, 0.5f), lift: (1, 7), life: (0.45f, 0.65f)),
            Fire(14, size: (0.25f, 0.45f), speed: (1.6f, 3), lift: (7, 8.5f), life: (0.5f, 0.75f)),
            Debris(16, size: (0.05f, 0.1f), speed: (0.8f, 1.8f), lift: (2.5f, 4), Earth),
            Star(2.8f, 0.26f));
        var crater = Fields.FirePool().Named("Crater");
        crater.Find("Reach")!.Holding(blast);
        crater.Require<DamageSpot>().EnableFeedback!.Effects
            .AddRange([Plays(blast), Sound("explosion", pitch: 0.6f), new CameraShakeFeedback(0.8f)]);
        return crater;
    }

    /// <param name="rest">Seconds until it can strike again.</param>
    static SceneObject Shock(string name, string sound, float rest, float shake, SceneObject particles)
    {
        var spot = new DamageSpot { DelayedDeactivation = rest };
        var shock = Spot(name, spot, particles);
        spot.OnStartFeedback = shock.Playing(Plays(particles), Sound(sound, pitch: 0.8f), new CameraShakeFeedback(shake));
        return shock;
    }
}
