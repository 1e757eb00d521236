/*
 * Registers the short sounds of buttons and popups. All but the notch pass through the local Add,
 * which puts them on the interface's bus and lets them die away over GameSounds.Parting when the
 * scene is left.
 */
using static Engine.Tone;

namespace Content;

/// <summary>The answers of buttons and popups: soft and short. What opens rises, what closes falls.</summary>
static class InterfaceSounds
{
    public static void Register(Catalogue catalogue)
    {
        Add("click", -24, Noise(0.012f, 0.7f).BandPass(3200), Sine(560, 0.08f).To(880, 0.018f), Sine(220, 0.04f, 0.5f));

        Add("tick", -31, Noise(0.008f, 0.8f).BandPass(4200), Sine(1568, 0.03f));

        // Two low notes, the second a fourth beneath the first.
        Add("denied", -22,
            Square(262, 0.05f).Swell(0.004f, 0.04f).LowPass(1500),
            Square(196, 0.1f).Swell(0.004f, 0.07f).LowPass(1300, 700).After(0.11f));

        // The high note enters at 0.08 s, exactly when the glide reaches its top.
        Add("popup-open", -23,
            Noise(0.1f, 0.9f).Swell(0.06f).BandPass(700, 3600),
            Sine(330, 0.14f).Swell(0.02f).To(784, 0.08f),
            Sine(1047, 0.2f, 0.5f).After(0.08f));

        Add("popup-close", -26, Noise(0.12f, 0.9f).Swell(0.02f).BandPass(2800, 600), Sine(698, 0.15f).Swell(0.008f).To(294, 0.1f));

        Add("whoosh", -26, Noise(0.26f).Swell(0.12f).BandPass(450, 3400, 2), Noise(0.2f, 0.7f).Swell(0.1f).LowPass(300, 800));

        // As loud as a shot, to set the volume by.
        catalogue.AddSound("notch", () => new AudioClip(new Recipe(-26, Noise(0.01f, 0.5f).BandPass(2000), Sine(523.3f, 0.14f)))
        {
            // Dragging a slider may ask for this many times a second; 0.12 s allows about eight.
            // Without a pitch spread each play is the same note, so that only the volume differs.
            Bus = AudioBus.Interface, LeastPause = 0.12f, IsTuned = true, PitchSpread = 0,
        });

        // The clip is built here because the overload that takes tones sets neither bus nor fade.
        void Add(string name, float loudness, params Tone[] tones) =>
            catalogue.AddSound(name, () => new AudioClip(new Recipe(loudness, tones))
            {
                Bus = AudioBus.Interface, LeastPause = GameSounds.Blur, FadeOut = GameSounds.Parting,
            });
    }
}
