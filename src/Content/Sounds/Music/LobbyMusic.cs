/*
 * Supplies one garage song purely as data: four tunes of eight bars with their chords, two leads,
 * an accompanist, a bass line and two sets of drums. No method here arranges the tunes, so their
 * order is not decided in this class.
 */
using static Content.Band;

namespace Content;

/// <summary>An evening in the garage: vibes ask and answer, climb, and come home over a minor chord.</summary>
static class LobbyMusic
{
    /// <summary>
    /// The last chords make the tunes join: Verse stops on G7, which pulls to the C that opens
    /// Reply; Reply and Chorus come to rest on C; and Lull ends on Gm7 and C7, which lead into the
    /// Fmaj7 of Chorus. Keep tune and chords in step when changing a bar: the Ab5 in Chorus is
    /// there because its chord is Fm6.
    /// </summary>
    public static readonly GarageSong Evening = new()
    {
        Pace = new(92, Swing: 0.09f),
        Echo = new(1.4f, 0.3f),
        Verse = new("Cmaj7 | Am7 | Fmaj7 | Gsus G7 | Em7 | Am7 | Dm7 | G7", """
            E5 - G5 - - E5 D5 C5 | E5 - - - . . A4 C5   | D5 - C5 A4 - - C5 E5 | D5 - - - . . . .  |
            E5 - G5 - - E5 D5 B4 | C5 - E5 - A5 - G5 E5 | F5 - E5 D5 - - A4 C5 | B4 - D5 - - . . .
            """),
        Reply = new("Cmaj7 | C7 | Fmaj7 | Fm6 | Em7 | A7 | Dm7 G7 | C", """
            E5 - G5 - - E5 D5 C5 | E5 - - - . . G5 Bb5   | A5 - G5 F5 - - C5 E5 | D5 - - - . . . . |
            G5 - B5 - - G5 E5 D5 | C#5 - E5 - A5 - G5 E5 | F5 - A4 C5 B4 - D5 - | C5 - - - . . . .
            """),
        Chorus = new("Fmaj7 | G7 | Em7 | A7 | Dm7 | Fm6 | C/G G7 | C", """
            A5 - - G5 A5 - C6 - | B5 - A5 G5 - - D5 F5 | G5 - - E5 G5 - B5 - | A5 - G5 E5 - - C#5 E5 |
            F5 - - E5 F5 - A5 - | Ab5 - G5 F5 - - D5 - | E5 - G5 - D5 - - B4 | C5 - - - . . . .
            """),
        Lull = new("Am7 | Em7 | Fmaj7 | C | Dm7 | Em7 | Gm7 | C7", """
            . E5 A5 G5 | B4 - - .  | . C5 F5 E5  | G4 - - . |
            . A4 D5 F5 | G5 - E5 . | F5 - D5 Bb4 | C5 - . .
            """),
        Lead = new(Vibes, -18.5f, 0.15f),
        SecondLead = new(Guitar, -19, 0.4f),
        Accompanist = new(Keys, -23, -0.3f),
        Figure = "c - - c - - . .",
        BassLine = "b - - f B - f . | b - - f b - t .",
        Drums =
        [
            new Musician(Kick, -30).Plays("x . . o x . . . | x . . . x . . o"),
            new Musician(Block, -34, -0.2f).Plays(". . x . . . x . | . . x . . . x o"),
            new Musician(Shaker, -36, 0.4f).Plays("x o x o x o x x"),
        ],
        LiftingDrums = [new Musician(Snare, -32, 0.1f).Plays(". x . x"), new Musician(HiHat, -39, -0.4f).Plays("x . x o x . x o")],
    };
}
