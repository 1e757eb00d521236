/*
 * Adds the weapons' sounds to the catalogue in three groups, which Register calls in turn; a group
 * that it does not call adds nothing. Within a sound the tones are layered, and After sets the
 * later ones back, so one entry can hold a shot and what follows it. Loudness runs from -34 for a
 * mine that fizzles to -23 for the vacuum.
 */
using static Engine.Tone;

namespace Content;

/// <summary>The weapons of cards. Each has a register of its own, so that several can be told apart in one fight.</summary>
static class WeaponSounds
{
    public static void Register(Catalogue catalogue)
    {
        Ordnance(catalogue);
        Energy(catalogue);
        Steel(catalogue);
    }

    static void Ordnance(Catalogue catalogue)
    {
        // The thump comes at once. The faint whistle waits 0.25 seconds and then falls from 2100
        // to 950 for another 0.9, so its fall ends 1.15 seconds after the shot.
        catalogue.AddSound("mortar", -25,
            Noise(0.06f, 2.5f).BandPass(700, q: 3),
            Sine(210, 0.2f).To(75, 0.1f),
            Sine(2100, 0.5f, 0.08f).Swell(0.5f).To(950, 0.9f).After(0.25f));

        catalogue.AddVaried("rocket", -27, Noise(0.03f).HighPass(3000), Noise(0.4f, 1.4f).Swell(0.05f, 0.05f).BandPass(700, 3400, 2));

        catalogue.AddVaried("rocket-blast", -24,
            Noise(0.07f, 1.2f).BandPass(1800, q: 0.7f),
            Sine(240, 0.2f, 0.7f).To(70, 0.1f).Drive(3),
            Noise(0.35f).Drive(2).BandPass(2600, 400, 0.8f));

        // Both tones are delayed, so the first 0.14 seconds are silent; the higher beep follows at
        // 0.4.
        catalogue.AddSound("mine-fuse", -30,
            Sine(310, 0.08f).Fm(2.7f, 2, 0.05f).After(0.14f),
            Sine(1046.5f, 0.08f, 0.4f).After(0.4f));

        catalogue.AddCrowd("mine-fizzle", -34, Noise(0.16f, 0.7f).BandPass(2600, 900), Sine(420, 0.1f, 0.4f).To(180, 0.1f));

        catalogue.AddVaried("mine-blast", -23.5f,
            Sine(95, 0.35f).To(38, 0.14f).Drive(3),
            Noise(0.25f, 1.3f).Drive(3).LowPass(1100, 160),
            Noise(0.12f, 1.6f).BandPass(1000, 600, 1),
            Sine(1900, 0.18f, 0.15f).Fm(1.41f, 3, 0.1f),
            Noise(0.5f, 0.3f).Swell(0.1f).BandPass(3200, 1500).After(0.16f));

        // The three crackles come at uneven gaps, 0.13 and then 0.08 seconds, and each has another
        // filter, so that they do not sound like a regular tick.
        catalogue.AddSound("fire-pool", -26,
            Noise(0.6f, 1.6f).Swell(0.07f).LowPass(400, 1500),
            Noise(0.02f, 0.6f).HighPass(3500).After(0.18f),
            Noise(0.02f, 0.4f).HighPass(2800).After(0.31f),
            Noise(0.02f, 0.5f).HighPass(4200).After(0.39f));
    }

    static void Energy(Catalogue catalogue)
    {
        // The guns of helpers sound lower than the robot's own, which they must not hide.
        catalogue.AddVaried("turret-shot", -26.5f,
            Noise(0.04f, 2).BandPass(900, q: 2),
            Square(620, 0.08f, 0.5f).To(240, 0.06f).LowPass(1300, 500),
            Sine(210, 0.07f, 0.6f).To(100, 0.05f));

        // As loud as the turret, but it starts about an octave higher, at 1250 against 620, which
        // keeps the two helpers apart.
        catalogue.AddVaried("drone-shot", -26.5f,
            Saw(1250, 0.1f, 0.7f).To(330, 0.07f).LowPass(1500, 600), Sine(880, 0.08f, 0.5f).To(392, 0.05f).Fm(2, 1, 0.05f));

        // The crack and the falling buzz start together; the low rumble comes 0.05 seconds later,
        // so that it does not blur the crack.
        catalogue.AddVaried("lightning", -24,
            Noise(0.06f, 1.4f).BandPass(3500, 1500, 0.7f),
            Saw(1400, 0.26f, 0.6f).To(180, 0.2f).Vibrato(63, 0.45f).Drive(4).BandPass(1400, 700, 0.6f),
            Noise(0.45f, 1.2f).Swell(0.04f).LowPass(420, 90).After(0.05f));

        catalogue.AddSound("vacuum", -23,
            Noise(0.7f, 1.5f).Swell(0.55f, 0.3f).BandPass(260, 2200, 5),
            Triangle(65, 0.7f, 0.35f).Swell(0.4f, 0.4f).To(196, 1.1f).Vibrato(9, 0.06f));

        catalogue.AddSound("aura", -24,
            Saw(65.4f, 0.8f, 0.6f).Swell(0.12f, 0.2f).Vibrato(6, 0.02f).LowPass(900, 200, 3),
            Sine(392, 0.8f, 0.25f).Swell(0.2f).Fm(2, 1.5f, 0.6f),
            Noise(0.5f, 0.5f).Swell(0.1f).BandPass(1200, 500));

        // The first tone drops within 0.18 seconds as the strike, while the other three swell and
        // carry the beam. The least pause of 0.4 is given here because AddSparing takes it for
        // each sound.
        catalogue.AddSparing("sky-beam", -24, leastPause: 0.4f,
            Sine(3100, 0.22f, 0.5f).To(260, 0.18f),
            Saw(131, 0.7f, 0.5f).Swell(0.1f, 1.2f).Vibrato(24, 0.02f).LowPass(2600, 900, 2),
            Sine(784, 0.7f, 0.22f).Swell(0.15f, 1.1f).Vibrato(12, 0.012f),
            Noise(0.7f, 0.3f).Swell(0.1f, 1.2f).BandPass(4500));
    }

    static void Steel(Catalogue catalogue)
    {
        catalogue.AddSound("propeller", -31, Saw(70, 0.4f).Swell(0.18f).To(330, 0.4f).Vibrato(28, 0.2f).BandPass(600, 1900));

        catalogue.AddCrowd("slice", -30,
            Noise(0.06f).BandPass(2400, 1100, 3), Sine(1319, 0.12f, 0.3f).Fm(1.41f, 1, 0.05f));
    }
}
