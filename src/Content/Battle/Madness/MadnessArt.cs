using static Content.IconArt;
using static Content.Theme;
using static Engine.Tone;

namespace Content;

/// <summary>The sounds of the roulette, and the signs of those modifiers that have no hazard whose portrait they could show.</summary>
static class MadnessArt
{
    const int Ticks = 18;
    const float SpinSeconds = 2;

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddIcon("madness/darkness", art => art
            .Part(Circle(24, 24, 19.5f), Deep).Patch("M27 9a10 10 0 1 0 11 12A9 9 0 0 1 27 9z", Gold)
            .Patch("M11 29l9 3.5q-1 4-5 3t-4-6.5zM33 30l-9 2.5q1 4 5 3t4-5.5z", Colour.Hex(0xFF6A4A)));
        catalogue.AddIcon("madness/kamikaze", art => art
            .Rod("M29 16q3-7 8-6", 2.2f, Paper).Part(Spokes(38, 10, 14, 7, 3.2f), Yellow).Part(Circle(21, 29, 15), EnemyPortraits.Soot)
            .Patch("M12 24l7 4v3h-6zM30 24l-7 4v3h6z", Gold, 0.6f).Line("M16 37q5-3 10 0", 2, Ink));
        catalogue.AddIcon("madness/vertigo", art => art
            .Part(Circle(24, 24, 19.5f), Purple)
            .Line("M24 24a2.5 2.5 0 0 1 5 0 5.5 5.5 0 0 1-11 0 8.5 8.5 0 0 1 17 0 12 12 0 0 1-24 1", 3.2f, Colour.White));

        // The ticks slow down with the strip, whose way is a quarter of a sine.
        catalogue.AddSound("roulette-spin", -24, [.. Enumerable.Range(0, Ticks).Select(tick =>
            Triangle(1250 - 25 * tick, 0.035f).After(SpinSeconds * MathF.Asin((float)tick / Ticks) / (MathF.PI / 2)))]);
        catalogue.AddSound("roulette-result", -19,
            Noise(0.05f).BandPass(1800), Saw(110, 0.9f, 0.7f).LowPass(1600, 300), Saw(155.6f, 0.9f, 0.6f).LowPass(1600, 300),
            Sine(622, 0.7f, 0.4f).Vibrato(7, 0.015f));
    }
}
