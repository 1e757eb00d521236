using static Engine.Tone;

namespace Content;

/// <summary>
/// Each robot's shot, by which one knows who fights: what it fires has a band, a length and a grain of its own. All stay clear of the
/// tunes below and of the hits at 4 kHz. The more often one comes, the shorter and quieter it is, and none is a note: one that came by
/// the hundred would hammer.
/// </summary>
static class GunSounds
{
    public static void Register(Catalogue catalogue)
    {
        // Rocky's cannons: a round, dry knock.
        catalogue.AddShot("shot", -29.3f,
            Noise(0.05f, 10).BandPass(2050, 1950, 5),
            Square(880, 0.1f, 0.4f).To(190, 0.07f).LowPass(2000, 600),
            Sine(200, 0.1f, 0.6f).To(75, 0.06f));

        // Jackie's rifle: the crack of a whip, whose report rolls away.
        catalogue.AddShot("shot-rifle", -26.9f,
            Noise(0.02f, 0.6f).HighPass(7000),
            Noise(0.03f, 11).BandPass(2600, 2400, 5),
            Noise(0.28f, 0.9f).Swell(0.01f).BandPass(1300, 450, 1));

        // Miner's drill: three bites, so quick that they grind on without a gap.
        catalogue.AddShot("shot-drill", -29.4f,
            Saw(196, 0.03f, 3).Vibrato(70, 0.15f).BandPass(1700, q: 4),
            Saw(185, 0.03f, 3).Vibrato(70, 0.15f).BandPass(1650, q: 4).After(0.028f),
            Saw(175, 0.03f, 3).Vibrato(70, 0.15f).BandPass(1600, q: 4).After(0.056f),
            Saw(98, 0.1f, 0.2f).LowPass(500));

        // Dred's rockets: a thump, and a hiss that climbs away.
        catalogue.AddShot("shot-rocket", -25.2f,
            Sine(330, 0.14f, 0.6f).To(60, 0.1f).Drive(2),
            Noise(0.22f, 5).Swell(0.008f).BandPass(1450, 3200, 3));

        // Spectre's blades: a swish of air, high above all else.
        catalogue.AddShot("shot-blade", -31.5f,
            Noise(0.07f, 4).Swell(0.016f).BandPass(8200, 5600, 4),
            Noise(0.08f, 1).Swell(0.02f).BandPass(1500, 800, 2));

        // Spider's needles: the ticks of a sewing machine.
        catalogue.AddShot("shot-gatling", -30.8f,
            Noise(0.02f, 6).Swell(0.002f).BandPass(1900, q: 5),
            Sine(2050, 0.018f).Swell(0.002f).To(1700, 0.018f),
            Noise(0.01f, 0.8f).HighPass(8000),
            Sine(420, 0.03f, 0.3f).To(200, 0.03f));

        // Alfa's lances of light: they bend down like a drop, and shimmer. The drop falls where the ear is keenest, so it is soft.
        catalogue.AddShot("shot-lance", -29.8f,
            Triangle(2800, 0.13f).Swell(0.004f).To(2000, 0.11f).Vibrato(45, 0.03f),
            Sine(620, 0.12f, 0.5f).Swell(0.004f).To(330, 0.1f),
            Sine(6200, 0.2f, 0.2f).Swell(0.03f).To(4900, 0.2f));
    }
}
