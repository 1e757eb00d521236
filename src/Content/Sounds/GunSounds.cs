using static Engine.Tone;

namespace Content;

/// <summary>Each robot's shot. The more often one comes, the shorter and quieter it is; all stay below what threatens or rewards.</summary>
static class GunSounds
{
    public static void Register(Catalogue catalogue)
    {
        catalogue.AddShot("shot-rifle", -24.5f,
            Noise(0.06f, 9).BandPass(2200, 1900, 2.2f),
            Saw(1500, 0.09f, 0.5f).To(260, 0.05f).LowPass(2600, 900),
            Sine(170, 0.1f, 0.7f).To(70, 0.05f),
            Noise(0.26f, 0.25f).BandPass(1800, 600));

        catalogue.AddShot("shot-drill", -28.5f,
            Noise(0.05f, 4).BandPass(1900, q: 2.5f),
            Saw(196, 0.09f, 0.7f).To(147, 0.08f).Vibrato(70, 0.15f).LowPass(2200, 900),
            Sine(740, 0.05f, 0.3f).Fm(2.76f, 1.5f, 0.04f));

        catalogue.AddShot("shot-rocket", -25,
            Sine(140, 0.16f, 0.8f).To(52, 0.1f),
            Noise(0.06f, 9).BandPass(2000, 1700, 2.2f),
            Saw(330, 0.2f, 0.6f).To(190, 0.15f).Vibrato(37, 0.1f).Drive(2).LowPass(1200),
            Noise(0.24f, 0.8f).Swell(0.03f).BandPass(700, 2600));

        catalogue.AddShot("shot-blade", -28.5f,
            Noise(0.08f, 4).Swell(0.006f).BandPass(2000, 1600, 3),
            Sine(1568, 0.1f, 0.3f).To(784, 0.08f).Fm(1.5f, 1, 0.06f));

        catalogue.AddShot("shot-gatling", -29,
            Noise(0.045f, 7).BandPass(2100, q: 2.5f),
            Square(1175, 0.05f, 0.45f).To(392, 0.035f).LowPass(2600, 1200),
            Sine(240, 0.05f, 0.6f).To(120, 0.04f));

        catalogue.AddShot("shot-lance", -26,
            Noise(0.06f, 8).BandPass(2100, q: 2.5f),
            Sine(1568, 0.16f, 0.6f).To(523.3f, 0.05f).Fm(2, 1.4f, 0.1f),
            Sine(262, 0.12f, 0.7f).To(131, 0.07f),
            Sine(2093, 0.22f, 0.12f).After(0.02f));
    }
}
