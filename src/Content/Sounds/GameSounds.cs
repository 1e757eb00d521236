using static Engine.Tone;

namespace Content;

/// <summary>All that can be heard, under "sounds/..." and "music/...".</summary>
public static class GameSounds
{
    public static void Register(Catalogue catalogue) =>
        catalogue.Add("sounds/click", () => new AudioClip(new Recipe(-24, Sine(620, 0.07f).To(930, 0.02f))) { Bus = AudioBus.Interface });
}
