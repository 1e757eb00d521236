/*
 * Builds the damage spots for the hologram's end, the quake and the big bomb's crater. The first
 * two describe their particles and leave the rest to Shock, which makes a new DamageSpot and ties
 * particles, scorch marks, sound and camera shake to its start. Crater instead extends a ready
 * fire pool and adds its blast to the feedback already there.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.SpotParts;
using static Content.Sprays;

namespace Content;

/// <summary>The damage spots that only skills leave. They are the loudest things that a player can set off.</summary>
static class SkillSpots
{
    /// <summary>
    /// Colours the debris torn from the ground; the hologram's debris takes Rocky's colour instead.
    /// </summary>
    const uint Earth = 0x7A5238;

    static readonly WeaponStyle Rocky = WeaponStyle.Rocky, Alfa = WeaponStyle.Alfa, Miner = WeaponStyle.Miner;

    public static SceneObject HologramBurst() => Shock("HologramBurst", Rocky, "shock-burst", rest: 0.8f, shake: 0.4f, Layered("Burst",
        Wave(2.1f, 0.4f, Rocky.Main),
        Fireballs(Rocky, 10, size: (0.2f, 0.36f), speed: (1.5f, 4), lift: (0.8f, 3), life: (0.3f, 0.5f)),
        Streaks(18, width: 0.04f, speed: (3, 4.6f), lift: (0.2f, 1.4f), Rocky.Main),
        Debris(10, size: (0.07f, 0.11f), speed: (0.6f, 1.6f), lift: (2, 4), Rocky.Main),
        Star(1.3f, 0.18f, Rocky.Main)));

    /// <summary>
    /// The fireballs' narrow range of speeds keeps them together as a ring: 4.6 × 0.42 to 5.2 ×
    /// 0.56 carries them roughly 1.9 to 2.9 units out. They live at most 0.56 seconds, within the
    /// rest of 0.6; lengthen both together.
    /// </summary>
    public static SceneObject Quake() => Shock("Quake", Alfa, "mine-blast", rest: 0.6f, shake: 0.55f, Layered("Shock",
        Wave(2.1f, 0.35f, Alfa.Main),
        Fireballs(Alfa, 22, size: (0.1f, 0.17f), speed: (4.6f, 5.2f), lift: (0.3f, 0.9f), life: (0.42f, 0.56f)),
        Debris(12, size: (0.05f, 0.08f), speed: (0.8f, 1.3f), lift: (1.5f, 3), Earth),
        Streaks(16, width: 0.04f, speed: (3, 4.5f), lift: (0, 1), Alfa.Main)));

    /// <summary>A mushroom of fire, which leaves a pool that burns.</summary>
    public static SceneObject Crater()
    {
        // The first fireballs hardly spread and rise at 1 to 6, which makes the stem; the second
        // start at 6 or more and drift outwards as the cap. The haze races low along the ground.
        var blast = Layered("Blast",
            Wave(3.4f, 0.5f, White),
            Haze(18, size: (0.3f, 0.45f), speed: (4.5f, 5.5f), lift: (0.3f, 0.7f), life: (0.6f, 0.9f)),
            Fireballs(Miner, 7, size: (0.2f, 0.32f), speed: (0, 0.5f), lift: (1, 6), life: (0.55f, 0.75f)),
            Fireballs(Miner, 12, size: (0.28f, 0.45f), speed: (1.2f, 2.6f), lift: (6, 7.5f), life: (0.6f, 0.85f)),
            Debris(12, size: (0.05f, 0.1f), speed: (0.8f, 1.8f), lift: (2.5f, 4), Earth),
            Star(2.4f, 0.2f));

        // Relies on the pool having a child named Reach and a DamageSpot with its EnableFeedback
        // set; without them the lines below throw.
        var crater = Fields.FirePool().Named("Crater");
        crater.Find("Reach")!.Holding(blast.Escalating(Miner));
        // Appended, not assigned, so the pool keeps the effects it came with.
        crater.Require<DamageSpot>().EnableFeedback!.Effects
            .AddRange([Plays(blast), Scorches(crater, Miner), Sound("explosion", pitch: 0.6f), new CameraShakeFeedback(0.8f)]);
        return crater.Growing(Miner);
    }

    /// <param name="rest">Seconds until it can strike again.</param>
    static SceneObject Shock(string name, WeaponStyle style, string sound, float rest, float shake, SceneObject particles)
    {
        var spot = new DamageSpot { DelayedDeactivation = rest };
        var shock = Spot(name, spot, particles.Escalating(style));
        // Set only now, since the feedback and the scorch marks need the finished object, which in
        // turn needed the spot.
        spot.OnStartFeedback = shock.Playing(
            Plays(particles), Scorches(shock, style), Sound(sound, pitch: 0.8f), new CameraShakeFeedback(shake));
        return shock.Growing(style);
    }
}
