/*
 * Registers the cries and movements of single kinds of enemies. What many may do in one moment
 * goes through AddCrowd, which thins it out, while the flame's rise and the rush have one take
 * each.
 */
using static Engine.Tone;

namespace Content;

/// <summary>The voices by which enemies are known without looking.</summary>
static class EnemySounds
{
    public static void Register(Catalogue catalogue)
    {
        catalogue.AddCrowd("spider-squeak", -31, Triangle(1500, 0.09f).To(700, 0.08f).Vibrato(60, 0.12f));

        // Both layers swell for 0.45 s and climb, so the flame is heard growing; its going out
        // falls instead.
        catalogue.AddSound("flame-up", -26,
            Noise(0.1f, 1).Swell(0.45f).BandPass(400, 1600, 3), Triangle(196, 0.08f, 0.3f).Swell(0.45f).To(520, 0.5f).Vibrato(18, 0.04f));

        catalogue.AddCrowd("flame-out", -26, Noise(0.3f, 1).Swell(0.02f).BandPass(1300, 450), Sine(620, 0.22f, 0.4f).To(180, 0.2f));

        // Three bursts at 0, 0.08 and 0.17 s, the last the longest and deepest: pieces dropping
        // one after another.
        catalogue.AddCrowd("stone-crumble", -23,
            Noise(0.08f, 1.2f).BandPass(900, 400),
            Noise(0.07f, 0.9f).BandPass(1400, 600).After(0.08f),
            Noise(0.2f, 0.7f).BandPass(700, 300).After(0.17f),
            Sine(120, 0.2f, 0.6f).To(55, 0.12f));

        catalogue.AddVaried("slam", -19,
            Noise(0.04f, 0.9f).BandPass(1300),
            Noise(0.22f, 2.6f).Drive(2).BandPass(850, 420, 0.9f),
            Sine(150, 0.32f, 0.8f).To(46, 0.12f).Drive(2.5f),
            Noise(0.4f, 1.2f).Swell(0.01f).LowPass(700, 90));

        catalogue.AddSound("rush", -23, Noise(0.3f, 1).Swell(0.07f).BandPass(500, 2200), Saw(90, 0.25f, 0.3f).To(220, 0.25f).LowPass(700));
    }
}
