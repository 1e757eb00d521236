using static Engine.Tone;

namespace Content;

/// <summary>The calls of a battle's banners, and the heartbeat of the revive countdown.</summary>
static class HudSounds
{
    public static void Register(Catalogue catalogue)
    {
        catalogue.AddSound("wave-start", () => new AudioClip(new Score(tempo: 160, loudness: -19,
            new Part(Band.Brass, "G3+C4 G3+C4 C4+G4 - | ."),
            new Part(Band.Tom, "C2 C2 G2 . | .", 0.9f)))
        { IsTuned = true, PitchSpread = 0, MostAtOnce = 1 });

        catalogue.AddTuned("hunt", -21,
            Noise(0.2f, 0.5f).Swell(0.1f).BandPass(500, 3000, 2),
            Saw(392, 0.1f, 0.7f).Swell(0.01f, 0.05f).LowPass(2200).After(0.12f),
            Saw(523.3f, 0.25f, 0.7f).Swell(0.01f, 0.1f).LowPass(2600).After(0.26f));

        // On the interface's bus, because the battle's own is silent under the splash.
        catalogue.AddSound("heartbeat", () => new AudioClip(new Recipe(-20,
            Noise(0.02f, 0.4f).BandPass(700),
            Sine(150, 0.16f).To(55, 0.1f).Drive(2.5f),
            Sine(120, 0.18f, 0.7f).To(48, 0.1f).Drive(2.5f).After(0.15f)))
        { Bus = AudioBus.Interface });
    }
}
