/*
 * Defines the instruments that scores name in their parts, each a stack of tones sounded together.
 * For instruments that take notes, a tone's first number is a multiple of the written note: 1 is
 * the note, 2 its octave. For drums it is a pitch in hertz, as filter settings are throughout.
 * Layers marked Sustained hold with the note, while the others die away in their own time. The
 * instruments are shared, so a change to one is heard in each score that uses it.
 */
using static Engine.Tone;

namespace Content;

/// <summary>The instruments of all scores.</summary>
static class Band
{
    /// <summary>A tuned bar's overtones lie near 4 and 10 times its note, and die first.</summary>
    public static readonly Instrument Marimba =
        new(Sine(1, 0.75f), Sine(4, 0.25f, 0.5f), Sine(9.9f, 0.07f, 0.2f), Noise(0.015f, 0.4f).BandPass(3000));

    /// <summary>
    /// The second sine is a hair sharp: at 440 it gives 441.3, and the two beat about 1.3 times a
    /// second. An octave higher they beat twice as fast.
    /// </summary>
    public static readonly Instrument Vibes =
        new(Sine(1, 0.9f).Swell(0.003f, 0.1f), Sine(1.003f, 0.5f, 0.25f).Sustained(), Sine(2, 0.6f, 0.12f), Sine(4, 0.6f, 0.35f));

    /// <summary>
    /// The higher the overtone, the sooner it dies. The one at 5.4 is no whole multiple and lasts
    /// 0.08 s: it is the strike.
    /// </summary>
    public static readonly Instrument Bell = new(Sine(1, 0.9f), Sine(2, 0.5f, 0.3f), Sine(3, 0.25f, 0.15f), Sine(5.4f, 0.08f, 0.1f));

    /// <summary>
    /// Modulating at the note's own pitch keeps the overtones at whole multiples, so chords stay
    /// clean.
    /// </summary>
    public static readonly Instrument Keys =
        new(Sine(1, 1.6f).Swell(0.004f).Fm(1, 1.5f, 1.2f), Sine(1.002f, 0.2f, 0.25f).Swell(0.01f).Sustained(), Sine(7, 0.3f, 0.1f));

    /// <summary>
    /// The filter closes from 5200 to 1600, so a string darkens as it rings; the sine gives it
    /// body.
    /// </summary>
    public static readonly Instrument Guitar = new(Pluck(1, 1.1f).Swell(0.003f).LowPass(5200, 1600), Sine(1, 0.6f, 0.25f));

    /// <summary>
    /// The breath is not sustained: it marks the start of a note and is gone while the tone holds.
    /// </summary>
    public static readonly Instrument Flute = new(
        Sine(1, 0.14f).Swell(0.04f).Sustained().Vibrato(5.2f, 0.004f).Fm(1, 1.1f, 3),
        Noise(0.12f, 0.12f).Swell(0.015f).BandPass(2600));

    /// <summary>
    /// Two saws on either side of the note, at 440 about 2.2 beats a second. The second comes later
    /// and darker.
    /// </summary>
    public static readonly Instrument Brass = new(
        Saw(0.998f, 0.2f, 0.6f).Swell(0.02f).Sustained().LowPass(5200, 2400),
        Saw(1.003f, 0.2f, 0.4f).Swell(0.03f).Sustained().LowPass(4000, 1800));

    /// <summary>
    /// One filter closes while the other opens, so that a held chord keeps moving. With swells of
    /// about half a second, quick chords would hardly be heard.
    /// </summary>
    public static readonly Instrument Pad = new(
        Saw(0.997f, 0.9f, 0.5f).Swell(0.45f).Sustained().LowPass(2600, 1300),
        Saw(1.003f, 0.9f, 0.5f).Swell(0.55f).Sustained().LowPass(1300, 2400));

    /// <summary>The saw's overtones carry the line on speakers that cannot play its root.</summary>
    public static readonly Instrument Bass =
        new(Sine(1, 0.08f, 0.5f).Swell(0.006f).Sustained(), Saw(1, 0.55f, 0.8f).Swell(0.004f).LowPass(900, 200));

    /// <summary>A plucked double bass.</summary>
    public static readonly Instrument Upright = new(Pluck(1, 0.9f).Swell(0.004f).LowPass(1400, 300), Sine(1, 0.5f, 0.5f).Swell(0.006f));

    /// <summary>
    /// Whole multiples only, each softer than the one below, and all held: they melt into one tone.
    /// </summary>
    public static readonly Instrument Organ = new(
        Sine(1, 0.2f).Swell(0.03f).Sustained().Vibrato(6, 0.002f),
        Sine(2, 0.2f, 0.6f).Swell(0.02f).Sustained(),
        Sine(3, 0.15f, 0.35f).Swell(0.02f).Sustained(),
        Sine(4, 0.15f, 0.25f).Swell(0.01f).Sustained(),
        Sine(8, 0.12f, 0.12f).Swell(0.01f).Sustained());

    /// <summary>
    /// The clean sine keeps the root firm under the distorted saw.
    /// </summary>
    public static readonly Instrument Fuzz =
        new(Saw(1, 0.07f).Swell(0.005f).Sustained().Drive(4).LowPass(3000, 1100), Sine(1, 0.07f, 0.5f).Swell(0.005f).Sustained());

    /// <summary>
    /// Nothing here is sustained, so even a long note is over soon.
    /// </summary>
    public static readonly Instrument Synth =
        new(Saw(1, 0.3f).Swell(0.004f).LowPass(4600, 500, 1.6f), Square(1.004f, 0.2f, 0.35f).Swell(0.004f).LowPass(1200, 400));

    /// <summary>The hard lead. It sounds an octave below what is written, so that it can double a tune without shrieking.</summary>
    public static readonly Instrument Buzz = new(
        Saw(0.498f, 0.12f).Swell(0.006f).Sustained().Vibrato(5.5f, 0.003f).LowPass(7000, 3600, 1.1f),
        Square(0.502f, 0.12f, 0.4f).Swell(0.006f).Sustained().LowPass(5000, 2800),
        Saw(1, 0.25f, 0.35f).Swell(0.004f).LowPass(7000, 3000));

    /// <summary>An overdriven guitar, which like <see cref="Buzz"/> sounds an octave down.</summary>
    public static readonly Instrument Wail = new(
        Saw(0.499f, 0.14f).Swell(0.005f).Sustained().Vibrato(5.8f, 0.005f).Drive(3).LowPass(4600, 3000, 1.8f),
        Saw(0.502f, 0.14f, 0.6f).Swell(0.005f).Sustained().BandPass(2600, 1900, 1));

    /// <summary>Nasal, as a shawm is; an octave down too.</summary>
    public static readonly Instrument Reed = new(
        Saw(0.5f, 0.1f).Swell(0.015f).Sustained().Vibrato(6, 0.006f).BandPass(2400, 1800, 0.9f),
        Square(0.501f, 0.1f, 0.25f).Swell(0.015f).Sustained().LowPass(4000));

    /// <summary>
    /// The high-pass stands at 300 whatever the note, so low notes lose most of their root and
    /// sound thin and wiry.
    /// </summary>
    public static readonly Instrument Harpsichord =
        new(Pluck(1, 0.9f).Swell(0.002f).HighPass(300), Saw(1.002f, 0.5f, 0.3f).Swell(0.002f).LowPass(7000, 2000));

    /// <summary>Wavers like a ghost.</summary>
    public static readonly Instrument Theremin = new(Triangle(1, 0.25f).Swell(0.06f).Sustained().Vibrato(6.2f, 0.011f).Fm(2, 0.4f, 4));

    /// <summary>Short and bright, for chords between the beats.</summary>
    public static readonly Instrument Chop =
        new(Saw(0.997f, 0.2f).Swell(0.003f).LowPass(6500, 1500), Saw(2.005f, 0.15f, 0.5f).Swell(0.003f).LowPass(7500, 2500));

    /// <summary>
    /// The pitch drops from 150 to 52 within 0.06 s, which is the blow; the rest is its boom.
    /// </summary>
    public static readonly Instrument Kick = new(Sine(150, 0.24f).To(52, 0.06f), Noise(0.012f, 0.3f).BandPass(2200));

    public static readonly Instrument Snare = new(Noise(0.17f, 1.4f).BandPass(3200, 2000, 0.7f), Triangle(230, 0.1f, 0.6f).To(175, 0.04f));

    /// <summary>
    /// 1870 is about 2.4 times 784, no whole multiple, so it is heard as wood and not as a chord.
    /// </summary>
    public static readonly Instrument Block = new(Sine(784, 0.06f), Sine(1870, 0.03f, 0.4f), Noise(0.015f, 0.7f).BandPass(2500));

    public static readonly Instrument Shaker = new(Noise(0.07f).Swell(0.008f).BandPass(7000));

    /// <summary>
    /// The high-pass cuts the square's own 3170 and leaves its overtones, of which the third, 9510,
    /// meets the noise at 9500.
    /// </summary>
    public static readonly Instrument HiHat = new(Noise(0.09f).BandPass(9500, q: 1), Square(3170, 0.05f, 0.15f).HighPass(6000));

    public static readonly Instrument Cymbal = new(Noise(1.4f).Swell(0.003f).BandPass(7500, 5000, 1));

    /// <summary>
    /// Takes notes: two chirps that rise and one that falls, at 0, 0.09 and 0.18 s. On a note of
    /// 1000 the first goes from 800 to 1200.
    /// </summary>
    public static readonly Instrument Bird = new(
        Sine(0.8f, 0.05f).Swell(0.01f).To(1.2f, 0.05f),
        Sine(1, 0.05f).Swell(0.01f).To(1.3f, 0.05f).After(0.09f),
        Sine(1.3f, 0.1f, 0.8f).Swell(0.01f).To(0.8f, 0.09f).After(0.18f));

    /// <summary>One gust, four bars long.</summary>
    public static readonly Instrument Wind =
        new(Noise(2.5f).Swell(2.5f, 0.4f).BandPass(260, 1500, 2), Noise(2.2f, 0.5f).Swell(2.8f, 0.3f).BandPass(1500, 6000, 2));

    /// <summary>One breath, two bars long.</summary>
    public static readonly Instrument Bellows = new(Noise(1.2f).Swell(1.3f, 0.1f).Drive(2).BandPass(240, 1100, 1.2f));

    /// <summary>Climbs for eight bars, until the drums fall in.</summary>
    public static readonly Instrument Riser =
        new(Noise(0.3f).Swell(15).BandPass(300, 9000, 2), Saw(110, 0.2f, 0.25f).Swell(15).To(440, 15).LowPass(500, 5000));

    /// <summary>Tuned: it takes notes, not hits.</summary>
    public static readonly Instrument Tom = new(Sine(1.4f, 0.32f).To(1, 0.04f), Noise(0.03f, 0.5f).BandPass(1100));
}
