using static Engine.Tone;

namespace Content;

/// <summary>The player's machine: motors, metal and its gun.</summary>
static class RobotSounds
{
    public static void Register(Catalogue catalogue)
    {
        catalogue.AddSound("servo", -26,
            Saw(170, 0.1f).Swell(0.03f, 0.14f).To(300, 0.15f).Vibrato(38, 0.04f).BandPass(800, 1500, 2),
            Sine(1020, 0.08f, 0.08f).Swell(0.04f, 0.13f).To(1800, 0.15f),
            Noise(0.025f, 0.9f).BandPass(2400, q: 3).After(0.22f));

        catalogue.AddSound("power-up", -19,
            Saw(65.4f, 0.25f, 0.7f).Swell(0.4f).To(261.6f, 0.42f).LowPass(250, 5000, 2.5f),
            Sine(130.8f, 0.2f, 0.5f).Swell(0.35f).To(523.3f, 0.42f).Vibrato(22, 0.02f),
            Sine(1046.5f, 0.55f, 0.6f).Fm(2, 0.8f, 0.2f).After(0.42f),
            Sine(1568, 0.5f, 0.35f).After(0.48f));

        catalogue.AddSound("footstep", -31,
            Noise(0.02f, 0.5f).BandPass(1500),
            Sine(150, 0.12f).To(70, 0.06f),
            Sine(410, 0.06f, 0.2f).Fm(1.41f, 2, 0.05f));

        // Heard more than anything else, so it is round and leaves room above for the hits.
        catalogue.AddSound("shot", -24,
            Noise(0.025f).BandPass(3000, 1400, 1),
            Square(880, 0.11f, 0.5f).To(190, 0.07f).LowPass(3600, 700),
            Sine(200, 0.1f, 0.8f).To(75, 0.06f),
            Noise(0.16f, 0.3f).LowPass(1600, 400));

        catalogue.AddSound("reload", -25,
            Noise(0.03f).BandPass(2600, q: 3),
            Sine(620, 0.04f, 0.3f).Fm(2.76f, 1.5f, 0.03f),
            Noise(0.06f, 0.3f).Swell(0.06f).BandPass(900, 2200).After(0.04f),
            Noise(0.04f, 1.3f).BandPass(1800, q: 2).After(0.17f),
            Sine(330, 0.08f, 0.6f).Fm(2.76f, 2, 0.05f).After(0.17f));

        catalogue.AddSound("dash", -22,
            Noise(0.26f, 1.5f).Swell(0.03f).BandPass(3200, 500),
            Saw(110, 0.22f, 0.4f).Swell(0.015f).To(330, 0.15f).LowPass(1400, 500));

        catalogue.AddSound("robot-hurt", -18,
            Noise(0.06f).BandPass(2000, q: 0.8f),
            Sine(311, 0.28f, 0.6f).Fm(1.41f, 3.5f, 0.18f),
            Saw(220, 0.24f, 0.6f).To(82, 0.2f).Vibrato(45, 0.12f).LowPass(1800, 400),
            Sine(130, 0.16f, 0.8f).To(55, 0.1f));
    }
}
