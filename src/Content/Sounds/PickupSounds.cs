/*
 * Registers three pickup sounds by name, each layered from tones that start one after another and
 * are pitched on notes of the C major chord.
 */
using static Engine.Tone;

namespace Content;

/// <summary>The rarer pickups. Plain experience climbs its scale among the rewards' sounds.</summary>
static class PickupSounds
{
    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTuned("pickup-big", -22,
            Sine(523.3f, 0.2f), Sine(784, 0.22f, 0.8f).After(0.05f), Sine(1046.5f, 0.35f, 0.7f).Fm(2, 0.8f, 0.15f).After(0.1f));

        catalogue.AddTuned("heal", -21,
            Sine(329.6f, 0.3f).Swell(0.03f).To(392, 0.08f),
            Sine(523.3f, 0.4f, 0.8f).Swell(0.03f).After(0.1f),
            Sine(659.3f, 0.5f, 0.6f).Swell(0.03f).Vibrato(7, 0.006f).After(0.2f));

        // The saw slides up three octaves, from 98 to 784, and the closing C enters at 0.34, just
        // before the slide ends at 0.4.
        catalogue.AddTuned("magnet", -21,
            Saw(98, 0.3f, 0.6f).Swell(0.25f).To(784, 0.4f).Vibrato(24, 0.05f).LowPass(500, 3500, 2),
            Noise(0.2f, 0.4f).Swell(0.3f).BandPass(600, 4000),
            Sine(1046.5f, 0.3f, 0.5f).After(0.34f));
    }
}
