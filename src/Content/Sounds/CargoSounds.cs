/*
 * Registers everything the cargo says, in three moods: its daily putter and chatter, its pain, and
 * the horn that calls the player. Sounds that recur get four takes through AddVaried, pain is held
 * apart by AddSparing, and the horn and the repair are tuned so that they fit the song. The alarm
 * is left untuned: its fall from 784 to 554.4 is a tritone onto a note outside C major.
 */
using static Engine.Tone;

namespace Content;

/// <summary>The voice of the cargo: a small machine that chirps, and a motor that putters.</summary>
static class CargoSounds
{
    public static void Register(Catalogue catalogue)
    {
        // The faint tick at 0.09 s is the second half of the stroke and makes it a putter instead
        // of a thud.
        catalogue.AddVaried("cargo-motor", -35,
            Sine(92, 0.13f).To(66, 0.08f).Drive(2),
            Noise(0.05f, 0.5f).BandPass(700, 420),
            Noise(0.02f, 0.35f).BandPass(2100, q: 3).After(0.09f));

        // Three chirps, at 0, 0.13 and 0.23 s: up, slightly down, then up to the highest, which is
        // also the longest.
        catalogue.AddVaried("cargo-chatter", -28,
            Sine(784, 0.1f).Swell(0.01f, 0.03f).To(1175, 0.07f).Fm(1, 0.6f, 0.1f),
            Sine(988, 0.08f, 0.8f).Swell(0.01f, 0.02f).To(880, 0.05f).After(0.13f),
            Sine(1175, 0.2f, 0.9f).Swell(0.01f, 0.05f).To(1568, 0.12f).Vibrato(18, 0.02f).After(0.23f));

        // The opposite of the chatter: both notes fall, and the second starts lower and takes
        // longer.
        catalogue.AddVaried("cargo-fret", -26,
            Sine(740, 0.16f).Swell(0.01f, 0.05f).To(554, 0.14f).Vibrato(16, 0.05f),
            Sine(659, 0.3f).Swell(0.01f, 0.06f).To(440, 0.26f).Vibrato(13, 0.07f).After(0.22f));

        // Damage may come many times a second; with 0.35 s between plays it yelps at most about
        // three times in one.
        catalogue.AddSparing("cargo-hurt", -22, leastPause: 0.35f,
            Noise(0.03f, 0.8f).BandPass(1500),
            Sine(310, 0.16f, 0.7f).Fm(2.76f, 3, 0.08f),
            Square(1046, 0.1f, 0.35f).Swell(0.005f, 0.02f).To(620, 0.1f).LowPass(3200).After(0.04f));

        // The motor runs down from 392 to 49, three octaves, while its filter closes from 2400 to
        // 300.
        catalogue.AddSound("cargo-broken", -15,
            Noise(0.5f, 1.1f).Swell(0.004f, 0.05f).Drive(3).LowPass(2600, 140),
            Sine(120, 0.5f, 0.7f).To(42, 0.25f).Drive(2),
            Saw(392, 0.5f, 0.35f).Swell(0.02f, 0.3f).To(49, 0.9f).LowPass(2400, 300).After(0.12f),
            Sine(523, 0.3f, 0.4f).Swell(0.02f, 0.1f).To(196, 0.5f).Vibrato(11, 0.06f).After(0.5f));

        // The breakdown turned round: the motor climbs two octaves, from 98 to 392, as its filter
        // opens. The first of the three notes comes at 0.3 s, before the climb of 0.35 s is over.
        catalogue.AddTuned("cargo-repaired", -19,
            Saw(98, 0.2f, 0.5f).Swell(0.25f).To(392, 0.35f).LowPass(400, 4200, 2),
            Sine(784, 0.12f, 0.8f).Swell(0.01f, 0.03f).After(0.3f),
            Sine(1046.5f, 0.12f, 0.8f).Swell(0.01f, 0.03f).After(0.42f),
            Sine(1568, 0.4f, 0.9f).Swell(0.01f, 0.05f).Fm(2, 0.6f, 0.2f).After(0.54f));

        // A horn that calls, and the same horn in a hurry.
        catalogue.AddTuned("cargo-call", -20,
            Square(392, 0.25f, 0.5f).Swell(0.02f, 0.22f).LowPass(1700), Square(523.3f, 0.25f, 0.5f).Swell(0.02f, 0.22f).LowPass(1700),
            Square(523.3f, 0.4f, 0.5f).Swell(0.02f, 0.3f).LowPass(1900).After(0.42f),
            Square(659.3f, 0.4f, 0.5f).Swell(0.02f, 0.3f).LowPass(1900).After(0.42f));
        // The second pair follows after 0.18 s, where the call waits 0.42 s, and its top reaches G
        // instead of E.
        catalogue.AddTuned("cargo-departs", -20,
            Square(523.3f, 0.12f, 0.5f).Swell(0.01f, 0.08f).LowPass(1900), Square(659.3f, 0.12f, 0.5f).Swell(0.01f, 0.08f).LowPass(1900),
            Square(523.3f, 0.25f, 0.5f).Swell(0.01f, 0.16f).LowPass(2100).After(0.18f),
            Square(784, 0.25f, 0.5f).Swell(0.01f, 0.16f).LowPass(2100).After(0.18f));

        // The horn again, falling: it is being hurt where nobody looks.
        catalogue.AddSound("cargo-alarm", -19,
            Square(784, 0.14f, 0.5f).Swell(0.01f, 0.1f).LowPass(2300),
            Square(554.4f, 0.14f, 0.5f).Swell(0.01f, 0.1f).LowPass(2100).After(0.17f),
            Square(784, 0.14f, 0.5f).Swell(0.01f, 0.1f).LowPass(2300).After(0.4f),
            Square(554.4f, 0.22f, 0.5f).Swell(0.01f, 0.16f).LowPass(2100).After(0.57f));
    }
}
