/*
 * Builds each instrument once from Engine.Tone layers that sound together as one note. In a
 * pitched layer the first number is its pitch, the second its time and the third its level. The
 * fields are static and shared by the Musician records of the songs, so retuning one here changes
 * each score that uses it, while loudness and place in the mix are set by the Musician.
 */
using static Engine.Tone;

namespace Content;

/// <summary>The instruments of all scores.</summary>
static class Band
{
    /// <summary>A tuned bar's overtones lie near 4 and 10 times its note, and die first.</summary>
    public static readonly Instrument Marimba =
        new(Sine(1, 0.75f), Sine(4, 0.16f, 0.35f), Sine(9.9f, 0.04f, 0.1f), Noise(0.015f, 0.25f).BandPass(1800));

    /// <summary>
    /// The sine at 1.003 beats against the one at 1: at A4, 440 Hz, they lie 1.32 Hz apart, which
    /// gives a slow shimmer.
    /// </summary>
    public static readonly Instrument Vibes =
        new(Sine(1, 0.9f).Swell(0.003f, 0.1f), Sine(1.003f, 0.5f, 0.25f).Sustained(), Sine(2, 0.6f, 0.12f), Sine(4, 0.35f, 0.2f));

    public static readonly Instrument Bell = new(Sine(1, 0.9f), Sine(2, 0.5f, 0.3f), Sine(3, 0.25f, 0.15f), Sine(5.4f, 0.08f, 0.1f));

    public static readonly Instrument Keys =
        new(Sine(1, 1.6f).Swell(0.004f).Fm(1, 1.5f, 1.2f), Sine(1.002f, 0.2f, 0.25f).Swell(0.01f).Sustained(), Sine(7, 0.08f, 0.04f));

    public static readonly Instrument Guitar = new(Pluck(1, 1.1f).Swell(0.003f).LowPass(2600, 900), Sine(1, 0.6f, 0.25f));

    public static readonly Instrument Flute = new(
        Sine(1, 0.14f).Swell(0.04f).Sustained().Vibrato(5.2f, 0.004f).Fm(1, 0.7f, 3),
        Noise(0.12f, 0.12f).Swell(0.015f).BandPass(2600));

    /// <summary>
    /// Saws at 0.998 and 1.003 of the note drift in and out of step, 2.2 times a second at A4, so
    /// one note sounds like more than one player.
    /// </summary>
    public static readonly Instrument Brass = new(
        Saw(0.998f, 0.2f, 0.6f).Swell(0.02f).Sustained().LowPass(3200, 1100),
        Saw(1.003f, 0.2f, 0.4f).Swell(0.03f).Sustained().LowPass(2400, 900));

    public static readonly Instrument Pad = new(
        Saw(0.997f, 0.9f, 0.5f).Swell(0.45f).Sustained().LowPass(1100, 700),
        Saw(1.003f, 0.9f, 0.5f).Swell(0.55f).Sustained().LowPass(800, 1100));

    /// <summary>The saw's overtones carry the line on speakers that cannot play its root.</summary>
    public static readonly Instrument Bass =
        new(Sine(1, 0.08f, 0.5f).Swell(0.006f).Sustained(), Saw(1, 0.55f, 0.8f).Swell(0.004f).LowPass(900, 200));

    public static readonly Instrument Organ = new(
        Sine(1, 0.2f).Swell(0.03f).Sustained().Vibrato(6, 0.002f),
        Sine(2, 0.2f, 0.6f).Swell(0.02f).Sustained(),
        Sine(3, 0.15f, 0.35f).Swell(0.02f).Sustained(),
        Sine(4, 0.15f, 0.2f).Swell(0.01f).Sustained());

    /// <summary>
    /// Drive comes before LowPass, since distortion makes new overtones that the filter then
    /// softens. The sine stays undistorted and keeps the root firm.
    /// </summary>
    public static readonly Instrument Fuzz =
        new(Saw(1, 0.07f).Swell(0.005f).Sustained().Drive(4).LowPass(1700, 700), Sine(1, 0.07f, 0.5f).Swell(0.005f).Sustained());

    public static readonly Instrument Synth =
        new(Saw(1, 0.3f).Swell(0.004f).LowPass(2400, 350, 1.6f), Square(1.004f, 0.2f, 0.35f).Swell(0.004f).LowPass(1200, 400));

    /// <summary>
    /// A hit, x, names no note, so a drum's pitches are in hertz: here 150 falls to 52. The tom's
    /// 1.4 and 1 are multiples of its note instead.
    /// </summary>
    public static readonly Instrument Kick = new(Sine(150, 0.24f).To(52, 0.06f), Noise(0.012f, 0.3f).BandPass(2200));

    public static readonly Instrument Snare = new(Noise(0.17f, 1.4f).BandPass(3200, 2000, 0.7f), Triangle(230, 0.1f, 0.6f).To(175, 0.04f));

    public static readonly Instrument Block = new(Sine(784, 0.06f), Sine(1870, 0.03f, 0.4f), Noise(0.015f, 0.7f).BandPass(2500));

    public static readonly Instrument Shaker = new(Noise(0.07f).Swell(0.008f).BandPass(7000));

    public static readonly Instrument Cymbal = new(Noise(1.5f).Swell(0.003f).BandPass(7500, 5000, 1));

    /// <summary>Tuned: it takes notes, not hits.</summary>
    public static readonly Instrument Tom = new(Sine(1.4f, 0.32f).To(1, 0.04f), Noise(0.03f, 0.5f).BandPass(1100));
}
