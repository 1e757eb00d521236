/*
 * Registers the sounds of enemies' shots, hits, deaths, barriers and the boss's entrance, each as
 * a few layered tones under a name. The helper chosen decides how a sound behaves in a crowd:
 * AddCrowd and AddHit give four takes and thin out in a din, AddSparing holds repeats apart,
 * AddTuned follows the song's key. GameSounds.Register calls this once per catalogue, and the
 * helpers put "sounds/" before each name.
 */
using static Engine.Tone;

namespace Content;

/// <summary>Enemies and impacts. The more often something happens, the quieter and shorter it is.</summary>
static class BattleSounds
{
    public static void Register(Catalogue catalogue)
    {
        catalogue.AddCrowd("enemy-shot", -24,
            Noise(0.04f, 0.7f).BandPass(900),
            Sine(520, 0.18f).Swell(0.005f).To(210, 0.14f).Fm(0.5f, 2.2f, 0.2f).Vibrato(34, 0.07f));

        // Metal on hide, in a range that all else leaves to it: it tells that one is hitting at all.
        catalogue.AddHit("hit", -26f,
            Noise(0.055f, 3).BandPass(3900, 3200, 2.5f), Triangle(380, 0.06f, 0.6f).To(160, 0.04f));

        // Louder than the plain hit by 4 (-22 against -26). The ring at 1568 waits 12 ms, so that
        // the crack of the noise is heard first.
        catalogue.AddHit("critical-hit", -22,
            Noise(0.06f, 1.5f).BandPass(3800, 1500, 1),
            Sine(300, 0.14f, 0.8f).To(85, 0.08f).Drive(2.5f),
            Sine(1568, 0.24f, 0.45f).Fm(1.41f, 1.2f, 0.1f).After(0.012f));

        // One tone leaps from 240 to 820 within 45 ms while another sinks from 140 to 70 beneath
        // it; the hiss follows at 25 ms.
        catalogue.AddCrowd("pop", -25,
            Noise(0.015f, 0.9f).BandPass(1800),
            Sine(240, 0.1f).To(820, 0.045f),
            Sine(140, 0.08f, 0.6f).To(70, 0.05f),
            Noise(0.16f, 0.4f).BandPass(2600, 900).After(0.025f));

        catalogue.AddVaried("explosion", -21,
            Noise(0.05f, 0.6f).BandPass(2400, q: 0.7f),
            Sine(130, 0.5f, 0.6f).To(40, 0.25f).Drive(2),
            Noise(0.75f, 1.2f).Swell(0.004f, 0.04f).Drive(3).LowPass(2400, 110),
            Noise(0.9f, 2).Swell(0.08f).LowPass(260, 70));

        // The last of the three falling strikes begins at 0.68 s, so a pause of 0.8 s lets all
        // three begin before the fence may sound again.
        catalogue.AddSparing("fence", -22, leastPause: 0.8f,
            Noise(0.3f, 1.5f).Swell(0.1f, 0.3f).Drive(3).LowPass(250, 700),
            Saw(55, 0.3f, 0.4f).Swell(0.1f, 0.3f).To(110, 0.6f).Vibrato(23, 0.1f).LowPass(800),
            Sine(330, 0.2f, 0.6f).Fm(2.76f, 2.5f, 0.1f).After(0.38f),
            Sine(262, 0.2f, 0.6f).Fm(2.76f, 2.5f, 0.1f).After(0.52f),
            Sine(220, 0.35f, 0.8f).Fm(2.76f, 2.5f, 0.15f).After(0.68f));

        // The rush of noise lasts 0.12 s and the blow lands at 0.13 s. Move the layers after it
        // together, or the gate will seem to strike twice.
        catalogue.AddSparing("gate-shut", -18, leastPause: 0.3f,
            Noise(0.12f, 1.2f).Swell(0.05f, 0.1f).Drive(3).BandPass(900, 2600),
            Noise(0.05f, 1.2f).BandPass(1500).After(0.13f),
            Sine(130, 0.45f).To(48, 0.2f).Drive(2.5f).After(0.13f),
            Sine(392, 0.5f, 0.35f).Fm(2.76f, 2.5f, 0.2f).After(0.14f),
            Sine(294, 0.6f, 0.35f).Fm(2.76f, 2.5f, 0.25f).After(0.16f));

        // The thud waits until 0.46 s, just after the saw's glide of 0.45 s has ended: the gate
        // moves, then stops.
        catalogue.AddSparing("gate-open", -21, leastPause: 0.3f,
            Noise(0.5f, 1).Swell(0.08f, 0.3f).Drive(2).BandPass(500, 250),
            Saw(110, 0.45f, 0.3f).Swell(0.05f, 0.2f).To(62, 0.45f).Vibrato(19, 0.1f).LowPass(700),
            Sine(110, 0.25f, 0.7f).To(60, 0.12f).Drive(2).After(0.46f));

        catalogue.AddSparing("shield-hit", -27, leastPause: 0.12f,
            Sine(523.3f, 0.22f).Fm(2.01f, 2.2f, 0.1f).Vibrato(27, 0.03f), Noise(0.05f, 0.5f).BandPass(2600, 1400));

        catalogue.AddSound("shield-down", -15,
            Noise(0.08f).BandPass(3200, q: 0.8f),
            Sine(784, 0.9f, 0.7f).To(98, 0.7f).Fm(1.5f, 3, 0.6f),
            Sine(130, 0.6f).To(38, 0.3f).Drive(2.5f),
            Noise(1, 1.1f).Swell(0.02f, 0.1f).LowPass(3000, 120));

        // G, C and G an octave higher, written in C major, because a tuned effect is moved along
        // with the land's song.
        catalogue.AddTuned("building-up", -20,
            Noise(0.06f, 0.8f).BandPass(1300), Sine(110, 0.14f).To(55, 0.08f).Drive(2),
            Triangle(392, 0.12f, 0.7f).After(0.06f), Triangle(523.3f, 0.12f, 0.7f).After(0.14f), Triangle(784, 0.35f, 0.8f).After(0.22f));

        // The bar lines pair the parts up: the cymbal's only x stands at the head of the second
        // bar, where the brass reaches its four-note chord.
        catalogue.AddSound("boss-curtain", () => new AudioClip(new Score(tempo: 132, loudness: -14.5f,
            new Part(Band.Brass, "A2+E3+A3 . . A2+E3+A3 . . Bb2+F3+Bb3 - | A2+E3+A3+C4 - - ."),
            new Part(Band.Tom, "A2 . . A2 . . Bb2 Bb2 | A1+A2", 1.2f),
            new Part(Band.Cymbal, ". | x", 0.7f))
        { Echo = new(1.2f, 0.4f) })
        {
            // Set by hand, since this overload of AddSound adds no settings to the clip it is
            // given.
            Key = 0, PitchSpread = 0, MostAtOnce = 1, DucksEffectsTo = WarningSounds.Hush,
        });
    }
}
