using static Engine.Tone;

namespace Content;

/// <summary>The voices by which enemies are known without looking.</summary>
static class EnemySounds
{
    public static void Register(Catalogue catalogue)
    {
        catalogue.AddSound("spider-squeak", -30, Triangle(1500, 0.09f).To(700, 0.08f).Vibrato(60, 0.12f));

        catalogue.AddSound("spider-hiss", -23,
            Noise(0.3f, 1).Swell(0.35f).BandPass(1800, 4200),
            Saw(70, 0.25f, 0.4f).Swell(0.35f).To(130, 0.6f).Vibrato(26, 0.2f).LowPass(900));

        catalogue.AddSound("flame-out", -26, Noise(0.3f, 1).Swell(0.02f).BandPass(3200, 500), Sine(620, 0.22f, 0.4f).To(180, 0.2f));

        catalogue.AddSound("stone-grind", -24,
            Noise(0.25f, 1.5f).Swell(0.3f).Drive(3).LowPass(300, 900),
            Saw(52, 0.25f, 0.6f).Swell(0.3f).To(84, 0.5f).Vibrato(19, 0.15f).LowPass(500));

        catalogue.AddSound("stone-crumble", -21,
            Noise(0.08f, 1.2f).BandPass(900, 400),
            Noise(0.07f, 0.9f).BandPass(1400, 600).After(0.08f),
            Noise(0.2f, 0.7f).BandPass(700, 300).After(0.17f),
            Sine(120, 0.2f, 0.6f).To(55, 0.12f));

        catalogue.AddSound("slam", -18,
            Noise(0.04f, 0.9f).BandPass(1300),
            Sine(150, 0.32f).To(46, 0.12f).Drive(2.5f),
            Noise(0.4f, 1.2f).Swell(0.01f).LowPass(700, 90));

        catalogue.AddSound("rush", -23, Noise(0.3f, 1).Swell(0.07f).BandPass(500, 2200), Saw(90, 0.25f, 0.3f).To(220, 0.25f).LowPass(700));

        catalogue.AddSound("boss-roar", -17,
            Saw(150, 0.7f, 0.8f).Swell(0.08f, 0.35f).To(78, 1).Vibrato(31, 0.16f).Drive(3).LowPass(1900, 500),
            Square(640, 0.5f, 0.25f).Swell(0.06f, 0.3f).To(380, 0.8f).Vibrato(43, 0.1f).LowPass(2400),
            Noise(0.7f, 0.7f).Swell(0.1f, 0.3f).BandPass(1600, 600));
    }
}
