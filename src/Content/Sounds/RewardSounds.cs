/*
 * Registers the sounds of gain, and of defeat, under their names, each with a function that makes
 * its clip. Small gains go through Climbing, which layers a few tones and gives the clip a scale
 * to climb; the larger ones are written as scores and go through Jingle or, when there are several
 * takes, straight to Jingles. These helpers set the bus, echo and limits, so a change there
 * reaches each sound built on them.
 */
using static Content.Band;
using static Engine.Tone;

namespace Content;

/// <summary>Gains, from a coin to a victory. The jingles are one family: bells that run up the chord of C.</summary>
static class RewardSounds
{
    /// <summary>Beats a minute of the short jingles.</summary>
    public const float Quick = 220;

    /// <summary>From C, five steps to the octave: they clash with no chord of the music.</summary>
    static readonly int[] pentatonic = [0, 2, 4, 7, 9, 12, 14, 16];

    /// <summary>
    /// The shorter echo serves the climbing sounds and level-up, which come often; hall is what
    /// Jingle gives to the rest.
    /// </summary>
    static readonly Echo sparkle = new(0.35f, 0.25f), hall = new(0.9f, 0.35f);

    public static void Register(Catalogue catalogue)
    {
        // The only one marked as of the crowd. Its main tone slides from 392 to 523.3 within
        // 0.015, so it is heard as a C.
        catalogue.AddSound("pickup", () => Climbing(AudioBus.Effects, -24, isOfCrowd: true,
            Sine(392, 0.17f).To(523.3f, 0.015f), Sine(1046.5f, 0.12f, 0.4f).After(0.012f), Noise(0.008f, 0.3f).BandPass(3000)));

        catalogue.AddSound("payment", () => Climbing(AudioBus.Effects, -29, isOfCrowd: false,
            Triangle(392, 0.09f).To(440, 0.01f), Sine(1174.7f, 0.08f, 0.4f)));

        // Coin and gem use the interface's bus, so they are not muted with the effects while cards
        // are chosen, as pickup and payment are.
        catalogue.AddSound("coin", () => Climbing(AudioBus.Interface, -25, isOfCrowd: false,
            Square(784, 0.07f, 0.5f).LowPass(3500),
            Sine(1046.5f, 0.24f).Fm(2, 1.1f, 0.15f).After(0.05f),
            Noise(0.01f, 0.4f).BandPass(5000)));

        catalogue.AddSound("gem", () => Climbing(AudioBus.Interface, -25, isOfCrowd: false,
            Sine(1046.5f, 0.3f).Fm(3.5f, 0.6f, 0.08f), Sine(1568, 0.3f, 0.6f).After(0.035f), Sine(2093, 0.35f, 0.35f).After(0.07f)));

        // The rests at the end matter: a bar is shared out among its steps, so four notes and
        // twelve rests make a quick run, and without the rests the notes would be stretched.
        catalogue.AddSound("reward", () => Jingle(Quick, -19, musicLeft: 1,
            new Part(Bell, "G5 C6 E6 G6 . . . . . . . . . . . ."),
            new Part(Marimba, "C4+G4 . . C5+E5 . . . . . . . . . . . .", 0.6f)));

        catalogue.AddSound("star", () => Jingle(Quick, -18, musicLeft: 1,
            new Part(Bell, "C5+C6 G6 . . . . . . . . . ."),
            new Part(Cymbal, "x . . . . . . . . . . .", 0.25f)));

        catalogue.AddSound("card", () => Jingle(Quick, -20, musicLeft: 1,
            new Part(new Instrument(Noise(0.07f).Swell(0.02f).BandPass(1500, 5000)), "x", 1.5f),
            new Part(Bell, ". G5 C6+E6 . . . . . . . . . . . . .", 0.7f),
            new Part(Marimba, ". . C4+C5 . . . . . . . . . . . . .", 0.6f)));

        // It comes three times a minute: short, and never the same twice running.
        catalogue.AddSound("level-up", () => Jingles(Quick, -20, musicLeft: 0.8f, sparkle,
            Rise("C5 E5 G5 C6 E6 . G6+C6 . . . . .", "G3+D4 - - - . . C4+E4+G4+C5 - - . . ."),
            Rise("G5 E5 G5 A5 . C6 E6+G5 . . . . .", "F3+C4 - - - . . C4+G4+E5 - - . . ."),
            Rise("C5 D5 G5 . A5 D6 C6+E6 . . . . .", "A3+E4 - - - . . E4+G4+C5 - - . . .")));

        // A drum roll up to the chord on which the evolved weapon then lands.
        catalogue.AddSound("evolution", () => Jingle(Quick, -16, musicLeft: 0.2f,
            new Part(Tom, "C2 . C2 . C2 C2 C2 C2 G2 . . . . . . .", 0.8f),
            new Part(Brass, "C3+G3 - - - D3+A3 - - - G3+D4+G4+B4 - - - - - - .", 0.55f),
            new Part(Bell, "C5 D5 E5 G5 A5 C6 D6 E6 G6+B6 . . . . . . .", 0.9f),
            new Part(Cymbal, ". . . . . . . . x . . . . . . .", 0.4f)));

        // Answers the G chord on which evolution ends with a chord of C. Tom, brass and bell
        // strike together on steps 1, 4 and 7 of 16, so move them together.
        catalogue.AddSound("evolved", () => Jingle(Quick, -15, musicLeft: 0.2f,
            new Part(Tom, "C2 . . C2 . . C2 . . . . . . . . .", 0.9f),
            new Part(Brass, "C4+E4+G4+C5 - . C4+E4+G4+C5 - . E4+G4+C5+E5 - - - - - - - . .", 0.6f),
            new Part(Bell, "C6 . . E6 . . G6+C7 . . . . . . . . .", 0.8f),
            new Part(Cymbal, "x . . . . . x . . . . . . . . .", 0.5f)));

        // The parts cut the first bar differently but meet at its last quarter: step 7 of 8 for
        // tom and bell, 13 of 16 for guitar, 4 of 4 for cymbal.
        catalogue.AddSound("chest", () => Jingle(Quick, -17, musicLeft: 0.45f,
            new Part(Block, "o x . . . . . . . . . . . . . . | ."),
            new Part(Tom, "C3 . . . . . C3 . | ."),
            new Part(Guitar, ". . . . C4 D4 E4 G4 A4 C5 D5 E5 G5 . . . | .", 0.9f, pan: -0.3f),
            new Part(Bell, ". . . . . . C5+G5+C6 E6 | G6 C7 . . . . . .", 0.6f, pan: 0.2f),
            new Part(Cymbal, ". . . x | .", 0.35f)));

        // The tune has three steps to each chord, so G5, A5 and B5 fall on the chords of C, F and
        // G before all land on C in the second bar.
        catalogue.AddSound("victory", () => Jingle(150, -15, musicLeft: 0.1f,
            new Part(Brass, "G4 C5 E5 G5 - E5 A5 - F5 B5 - G5 | C6 - - ."),
            new Part(Brass, ". C4+E4+G4 C4+F4+A4 D4+G4+B4 | E4+G4+C5+E5 - - .", 0.45f, pan: -0.3f),
            new Part(Bass, ". C3 F2 G2 | C2 - - .", 0.8f),
            new Part(Bell, ". | C6 E6 G6 C7 . . . . . . . . . . . .", 0.45f, pan: 0.3f),
            new Part(Snare, "o o o x . . x . o x o o | x", 0.45f),
            new Part(Cymbal, ". | x", 0.5f)));

        // Ends on C like the victory, but E flat makes the chord minor and the tune steps down to
        // it.
        catalogue.AddSound("defeat", () => Jingle(108, -18, musicLeft: 0.1f,
            new Part(Flute, "G4 - F4 - Eb4 - D4 - | C4 - . .", 0.7f),
            new Part(Keys, "C3+G3+Eb4 Ab2+F3+C4 G2+G3+C4 G2+F3+B3 | C3+Eb3+G3 - . .", 0.4f),
            new Part(Tom, ". | C2", 0.8f)));
    }

    static AudioClip Climbing(AudioBus bus, float loudness, bool isOfCrowd, params Tone[] tones) =>
        new(new Recipe(loudness, tones) { Echo = sparkle })
        {
            Bus = bus, IsTuned = true, Climb = pentatonic, PitchSpread = 0.004f, LeastPause = GameSounds.Blur, IsOfCrowd = isOfCrowd,
        };

    /// <summary>
    /// The takes differ on the way but arrive alike: bells and horns meet on step 7 of 12, where
    /// the horns have a C major chord.
    /// </summary>
    static Part[] Rise(string bells, string horns) =>
        [new(Bell, bells), new(Brass, horns, 0.45f), new(Cymbal, ". . . x . . . .", 0.35f)];

    /// <summary>
    /// The parts are passed on as a single take, so the clip has just one version.
    /// </summary>
    public static AudioClip Jingle(float tempo, float loudness, float musicLeft, params Part[] parts) =>
        Jingles(tempo, loudness, musicLeft, hall, parts);

    // On the interface's bus, since effects are muted while cards are chosen.
    static AudioClip Jingles(float tempo, float loudness, float musicLeft, Echo echo, params Part[][] takes) =>
        new(takes.Length, take => new Score(tempo, loudness, takes[take]) { Echo = echo })
        {
            // No spread of pitch, so the written notes stay in tune. A musicLeft of 1 leaves the
            // music as it is; 0.1, for victory and defeat, takes it almost away.
            Bus = AudioBus.Interface, IsTuned = true, PitchSpread = 0, MostAtOnce = 2,
            DucksMusicTo = musicLeft, FadeOut = GameSounds.Parting,
        };
}
