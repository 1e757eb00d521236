/*
 * Adds the robot's own sounds to the catalogue, each under a name, with a loudness and the tones
 * that are layered into it. Tones start together unless After delays one, so the delays turn
 * layers into a sequence, as a latch that falls once a motor has run up.
 */
using static Engine.Tone;

namespace Content;

/// <summary>The player's machine: motors and metal.</summary>
static class RobotSounds
{
    public static void Register(Catalogue catalogue)
    {
        catalogue.AddSound("servo", -27,
            Saw(170, 0.1f).Swell(0.03f, 0.14f).To(300, 0.15f).Vibrato(38, 0.04f).BandPass(800, 1500, 2),
            Sine(1020, 0.08f, 0.08f).Swell(0.04f, 0.13f).To(1800, 0.15f),
            Noise(0.025f, 0.9f).BandPass(2400, q: 3).After(0.22f));

        // Both glides climb two octaves in 0.42 seconds, 65.4 to 261.6 and 130.8 to 523.3. The
        // first bell waits just as long and rings an octave above the upper glide's end, so these
        // times must change together.
        catalogue.AddTuned("power-up", -19,
            Saw(65.4f, 0.25f, 0.7f).Swell(0.4f).To(261.6f, 0.42f).LowPass(250, 5000, 2.5f),
            Sine(130.8f, 0.2f, 0.5f).Swell(0.35f).To(523.3f, 0.42f).Vibrato(22, 0.02f),
            Sine(1046.5f, 0.55f, 0.6f).Fm(2, 0.8f, 0.2f).After(0.42f),
            Sine(1568, 0.5f, 0.35f).After(0.48f));

        // A clink between the bands of shots and hits. One hears it where all is quiet; in a fight it is felt at most, since nothing comes
        // more often.
        catalogue.AddVaried("footstep", -35,
            Noise(0.02f, 0.4f).BandPass(900),
            Sine(130, 0.12f).To(62, 0.06f),
            Sine(2750, 0.05f, 0.5f).Fm(1.41f, 0.8f, 0.02f),
            Sine(330, 0.05f, 0.15f).Fm(1.41f, 2, 0.05f));

        catalogue.AddVaried("reload", -28,
            Noise(0.03f).BandPass(2600, q: 3),
            Sine(620, 0.04f, 0.3f).Fm(2.76f, 1.5f, 0.03f),
            Noise(0.1f, 0.4f).Swell(0.06f).BandPass(2200, 700).After(0.04f),
            Sine(392, 0.14f, 0.3f).Swell(0.02f).To(196, 0.14f).After(0.05f));

        catalogue.AddVaried("reloaded", -29,
            Noise(0.025f, 0.8f).BandPass(1300, q: 3),
            Noise(0.04f, 1.3f).BandPass(1800, q: 2).After(0.06f),
            Sine(330, 0.08f, 0.6f).Fm(2.76f, 2, 0.05f).After(0.06f));

        // Made as a clip by hand, to set what the calls above leave to their helpers: no spread of
        // pitch, and one at a time.
        catalogue.AddSound("skill-ready", () => new AudioClip(new Recipe(-22,
            Triangle(587.3f, 0.12f, 0.6f).Swell(0.005f),
            Sine(880, 0.4f).Swell(0.005f).Fm(2, 1, 0.2f).After(0.09f),
            Sine(1760, 0.3f, 0.2f).After(0.1f)))
        { IsTuned = true, PitchSpread = 0, MostAtOnce = 1 });
    }
}
