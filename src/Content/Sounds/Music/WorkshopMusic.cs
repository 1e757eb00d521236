/*
 * Builds four percussion instruments from bare tones and noise, then a garage song that plays them
 * beside ready-made ones. The song itself is only data: tunes with chords, players and the
 * patterns they follow.
 */
using static Content.Band;
using static Engine.Tone;

namespace Content;

/// <summary>A morning in the garage: somebody whistles over a picked guitar, and drums on whatever lies about.</summary>
static class WorkshopMusic
{
    /// <summary>
    /// These instruments must stay above Morning, whose initialiser uses them, because static
    /// fields are set in the order of the text. The crate does a kick drum's work: its tone falls
    /// from 112 to 74 early on, with a short burst of noise for the knock.
    /// </summary>
    static readonly Instrument crate = new(Sine(112, 0.2f).To(74, 0.05f), Noise(0.04f, 0.6f).BandPass(360));
    static readonly Instrument lid = new(Noise(0.07f).BandPass(1500, 900, 1), Triangle(270, 0.06f, 0.5f));
    /// <summary>
    /// Two clicks and not one: the second starts at 0.022, when the first, only 0.012 long, is
    /// over.
    /// </summary>
    static readonly Instrument ratchet = new(Noise(0.012f).BandPass(5400, q: 4), Noise(0.012f, 0.7f).BandPass(6100, q: 4).After(0.022f));
    /// <summary>
    /// The pitches are multiples of the note played, so this one is given note names where the
    /// other three get x and o: C6, about 1046.5, adds partials near 2888 and 5651. Such uneven
    /// multiples sound like struck metal.
    /// </summary>
    static readonly Instrument spanner = new(Sine(1, 0.5f), Sine(2.76f, 0.2f, 0.4f), Sine(5.4f, 0.08f, 0.2f));

    public static readonly GarageSong Morning = new()
    {
        Pace = new(104, Swing: 0.12f),
        Echo = new(1.2f, 0.25f),
        Verse = new("C | Em | F | G | C | Em | F | G7", """
            G4 C5 . E5 - - D5 C5 | B4 - G4 - - - . .   | . A4 C5 F5 - E5 D5 C5 | D5 - - - . . . G4  |
            C5 - . E5 - - G5 E5  | G5 - E5 B4 - - . B4 | A4 C5 . F5 - E5 D5 C5 | B4 - D5 - G4 - . .
            """),
        Reply = new("C | Em | F | C/E | Dm | C/G | F G | C", """
            G4 C5 . E5 - - D5 C5 | B4 - G4 - - - . .  | . A4 C5 F5 - - G5 A5  | G5 - - - . . . G5 |
            A5 F5 . D5 - - E5 F5 | G5 - E5 C5 - - . . | A4 C5 F5 E5 D5 - B4 - | C5 - - - . . . .
            """),
        Chorus = new("Am | Em | F | C | Dm | Am | F | G", """
            C5 - E5 A5 - - G5 E5 | G5 - - E5 B4 - . .  | . A4 C5 F5 - - G5 A5  | G5 - - E5 C5 - D5 E5 |
            F5 - E5 D5 - - A4 D5 | E5 - C5 A4 - - . C5 | A4 - C5 F5 - E5 D5 C5 | D5 - - - B4 - . .
            """),
        Lull = new("F | C/E | Dm | C | F | C/E | D7 | G", """
            A5 - F5 .  | G5 - . .  | F5 - D5 .   | E5 - . . |
            C5 F5 A5 . | G5 - E5 . | F#5 - D5 C5 | B4 - . .
            """),
        Lead = new(Flute, -21.7f, 0.15f),
        SecondLead = new(Marimba, -19.2f, 0.4f),
        Accompanist = new(Guitar, -23.7f, -0.35f, Lowest: "E3"),
        Figure = "1 2 4 2 3 2 4 2",
        BassLine = "b - f .",
        Drums =
        [
            new Musician(crate, -30).Plays("x . . x . x . . | x . . x . . . o"),
            new Musician(lid, -33, -0.15f).Plays(". . x . . . x . | . . x . . o x ."),
            new Musician(ratchet, -38, 0.4f).Plays("x . x x x . x ."),
        ],
        LiftingDrums =
        [
            new Musician(spanner, -36, 0.2f).Plays("C6 . . . C6 . G5 . | C6 . . . C6 . . G5"),
            new Musician(ratchet, -37, -0.4f).Plays("o x o x o x o x"),
        ],
    };
}
