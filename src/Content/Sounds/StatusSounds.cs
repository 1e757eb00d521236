/*
 * Adds two kinds of sound for status effects to the catalogue: the onsets through AddCrowd at -27
 * to -29, and the bursts through AddSound at a louder -22. Poison builds both of its sounds from
 * Bubble, so a change there alters the two alike.
 */
using static Engine.Tone;

namespace Content;

/// <summary>The beginning of each status effect, quiet because it comes with many hits, and the bursts that spread them.</summary>
static class StatusSounds
{
    public static void Register(Catalogue catalogue)
    {
        catalogue.AddCrowd("fire", -29,
            Noise(0.3f, 1.4f).Swell(0.05f).BandPass(350, 1400, 0.9f),
            Noise(0.012f, 0.6f).BandPass(3000).After(0.09f),
            Noise(0.01f, 0.5f).BandPass(3600).After(0.17f));
        // The delays outlast each bubble's rise of 0.06 seconds: the second starts at 0.07 and the
        // third at 0.15, so the rises are heard one by one.
        catalogue.AddCrowd("poison", -28, Bubble(220, after: 0), Bubble(330, after: 0.07f), Bubble(262, after: 0.15f));
        catalogue.AddCrowd("shock", -28,
            Noise(0.02f).BandPass(3000),
            Saw(110, 0.16f, 0.8f).Vibrato(55, 0.4f).Drive(4).BandPass(1600, 900));
        catalogue.AddCrowd("freeze", -27,
            Noise(0.25f, 0.7f).Swell(0.02f).BandPass(3000, 7000),
            Sine(2093, 0.3f, 0.4f).Fm(2.76f, 0.8f, 0.1f).After(0.03f),
            Sine(3136, 0.35f, 0.3f).Fm(2.76f, 0.6f, 0.1f).After(0.09f));
        catalogue.AddSound("poison-burst", -22,
            Sine(190, 0.16f).To(60, 0.1f),
            Noise(0.6f, 0.8f).Swell(0.03f).BandPass(2600, 700),
            Bubble(196, after: 0.1f), Bubble(294, after: 0.19f), Bubble(247, after: 0.3f));
        catalogue.AddSound("shock-burst", -22,
            Noise(0.05f, 1.2f).HighPass(2500),
            Saw(1400, 0.22f, 0.6f).To(120, 0.12f).Drive(3).LowPass(5000),
            Saw(82, 0.35f, 0.7f).Vibrato(48, 0.35f).Drive(4).BandPass(2200, 800));
    }

    /// <summary>
    /// The end of the rise follows the pitch, so each bubble bends by the same interval: 220 goes
    /// to 528, 330 to 792.
    /// </summary>
    static Tone Bubble(float pitch, float after) => Sine(pitch, 0.07f, 0.7f).Swell(0.005f).To(2.4f * pitch, 0.06f).After(after);
}
