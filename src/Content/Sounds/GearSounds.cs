using static Engine.Tone;

namespace Content;

/// <summary>The workshop: a part bolted on, a part laid in the ring, the rising hum of a merge and three blows on the anvil.</summary>
static class GearSounds
{
    public static void Register(Catalogue catalogue)
    {
        Add("gear-equip", -20,
            Noise(0.015f, 0.7f).BandPass(3400), Noise(0.015f, 0.7f).BandPass(3800).After(0.05f),
            Sine(190, 0.18f).To(80, 0.08f).After(0.1f), Sine(1245, 0.22f, 0.3f).After(0.1f));
        Add("gear-place", -25, Noise(0.015f, 0.6f).BandPass(2600), Sine(262, 0.1f).To(392, 0.05f), Sine(1568, 0.12f, 0.25f));
        Add("gear-merge", -22,
            Triangle(165, 0.95f).To(784, 0.85f).Swell(0.75f), Noise(0.95f, 0.5f).Swell(0.75f).BandPass(700, 5200));
        Add("gear-forge", -21, [.. Blow(0, 1180), .. Blow(0.3f, 1250), .. Blow(0.65f, 1400)]);

        void Add(string name, float loudness, params Tone[] tones) =>
            catalogue.AddSound(name, () =>
                new AudioClip(new Recipe(loudness, tones)) { Bus = AudioBus.Interface, FadeOut = GameSounds.Parting });
    }

    /// <summary>Struck iron rings at pitches that are no multiples of each other.</summary>
    static Tone[] Blow(float at, float pitch) =>
    [
        Noise(0.02f, 0.8f).BandPass(3000).After(at), Sine(150, 0.1f).To(70, 0.06f).After(at),
        Sine(pitch, 0.3f, 0.5f).After(at), Sine(pitch * 2.76f, 0.18f, 0.2f).After(at),
    ];
}
