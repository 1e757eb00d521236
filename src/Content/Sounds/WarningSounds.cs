using static Engine.Tone;

namespace Content;

/// <summary>What the player must hear in the thickest fight. The other effects give way to each, and small speakers can play it.</summary>
static class WarningSounds
{
    /// <summary>What is left of the other effects under the boss and a blow to the robot.</summary>
    internal const float Hush = 0.35f;

    /// <summary>What is left of them under a common enemy's warning.</summary>
    internal const float Hint = 0.6f;

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddWarning("robot-hurt", -16, Hush,
            Noise(0.06f).BandPass(2000, q: 0.8f),
            Sine(415, 0.3f, 0.9f).Fm(1.41f, 3.5f, 0.18f),
            Saw(440, 0.24f, 0.6f).To(140, 0.2f).Vibrato(45, 0.12f).LowPass(2200, 600),
            Sine(130, 0.16f, 0.5f).To(55, 0.1f));

        // It comes with each blow, and never goes on by itself: an alarm that does is soon hated.
        catalogue.AddWarning("low-health", -19, Hint, [.. Alarm(after: 0.25f), .. Alarm(after: 0.75f)]);

        catalogue.AddWarning("robot-down", -18, Hush,
            Saw(523.3f, 0.5f, 0.7f).Swell(0.02f, 0.45f).To(65.4f, 0.9f).Vibrato(14, 0.05f).LowPass(2600, 300, 2),
            Sine(1046.5f, 0.4f, 0.3f).Swell(0.02f, 0.3f).To(130.8f, 0.7f),
            Noise(0.7f, 1.2f).Drive(3).LowPass(2400, 110),
            Sine(130, 0.5f, 0.6f).To(40, 0.25f).Drive(2));

        catalogue.AddWarning("telegraph", -17, Hush,
            Square(440, 0.05f, 0.6f).Swell(0.01f, 0.06f).To(494, 0.07f).LowPass(1700),
            Square(587, 0.12f, 0.7f).Swell(0.01f, 0.1f).To(698, 0.14f).LowPass(2100).After(0.13f),
            Saw(110, 0.1f, 0.5f).Swell(0.24f).To(165, 0.3f).LowPass(600));

        catalogue.AddWarning("stone-grind", -16, Hint,
            Noise(0.25f, 1.5f).Swell(0.3f).Drive(3).BandPass(350, 1100),
            Saw(78, 0.25f, 0.5f).Swell(0.3f).To(126, 0.5f).Vibrato(19, 0.15f).LowPass(900));

        catalogue.AddWarning("spider-hiss", -19, Hush,
            Noise(0.3f, 1.3f).Swell(0.35f).BandPass(1300, 3000),
            Saw(140, 0.25f, 0.4f).Swell(0.35f).To(260, 0.6f).Vibrato(26, 0.2f).LowPass(1200));

        catalogue.AddWarning("boss-roar", -17, Hush,
            Saw(150, 0.7f, 0.8f).Swell(0.08f, 0.35f).To(78, 1).Vibrato(31, 0.16f).Drive(3).LowPass(1900, 500),
            Square(640, 0.5f, 0.4f).Swell(0.06f, 0.3f).To(380, 0.8f).Vibrato(43, 0.1f).LowPass(2400),
            Noise(0.7f, 1).Swell(0.1f, 0.3f).BandPass(1600, 600));
    }

    /// <param name="othersLeft">The share of their volume that the other effects keep under it.</param>
    internal static void AddWarning(this Catalogue catalogue, string name, float loudness, float othersLeft, params Tone[] tones) =>
        catalogue.AddSound(name, () =>
            new AudioClip(new Recipe(loudness, tones)) { DucksEffectsTo = othersLeft, LeastPause = GameSounds.Blur });

    static Tone[] Alarm(float after) =>
    [
        Triangle(880, 0.08f).Swell(0.008f, 0.08f).After(after),
        Triangle(659.3f, 0.12f).Swell(0.008f, 0.08f).After(after + 0.16f),
    ];
}
