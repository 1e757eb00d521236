/*
 * Holds a BattleSong as data and the order of its sections as code. Evening stores the method
 * Drops in Form, and Drops reads melodies, grooves and players from the song it is handed, not
 * from Evening. It adds two grooves of its own and gets one Section from each call of song.Play.
 * BossMusic.In borrows grooves and players from the land song it is given, so a change to them
 * here can reach a duel as well.
 */
using static Content.Band;

namespace Content;

/// <summary>Neon round D: octaves in the bass over four on the floor, and a tune that comes just before the beat.</summary>
static class CityMusic
{
    /// <summary>
    /// Each tune needs as many bars as its chords, because Melody.Record places phrase ends by the
    /// chords' bar count. In the fourth bar of Verse, rests fill steps 9 to 15 of 16 and F5 is a
    /// pick-up on the last, so that phrase ends at 15/16 of the bar and not at the bar line.
    /// </summary>
    public static readonly BattleSong Evening = new()
    {
        Form = Drops,
        Key = 2,
        Reprise = 4,
        Pace = new(124),
        Echo = new(0.9f, 0.3f),
        Verse = new("Dm7 | Dm7 | Am7 | G | F | C | Dm7 | G", """
            E5 - - . . . E5 . . . D5 . C5 . . A4 | - - - - - . . . . . C5 . D5 . . E5  | - - - . . . E5 . G5 - - - E5 . . D5 |
            - - - - - - - - . . . . . . . F5     | - - - . . . F5 . . . E5 . D5 . . C5 | - - - - - . . . . . A4 . C5 . . D5  |
            - - - . . . F5 . A5 - - - F5 . . G5  | - - - - - - - . . . . . . . . .
            """),
        Reply = new("Dm7 | Dm7 | Am7 | G | F | Em7 | F G | Dm", """
            E5 - - . . . E5 . . . D5 . C5 . . A4 | - - - - - . . . . . C5 . D5 . . E5  | - - - . . . E5 . G5 - - - A5 . . B5 |
            - - - - - - - - . . . . . . . A5     | - - - . . . A5 . . . G5 . F5 . . G5 | - - - - - . . . . . E5 . G5 . . A5  |
            - - - . . . F5 . G5 - - - B5 . . A5  | - - - - - - - . . . . . . . . .
            """),
        Chorus = new("F | G | Dm7 | C | F | G | Em | Em7", """
            A5 - - C6 - - A5 - - - G5 - A5 - - B5 | - - - - - - G5 - - - D5 - - - - F5   | - - - A5 - - F5 - - - D5 - F5 - G5 - |
            A5 - - G5 - - E5 - - - - - . . . .    | A5 - - C6 - - A5 - - - C6 - D6 - - - | E6 - - D6 - - B5 - - - G5 - B5 - - - |
            A5 - - G5 - - E5 - - - D5 - E5 - - D5 | - - - - - - - - . . . . . . . .
            """),
        Bridge = new("Dm7 | G | Cmaj7 | Fmaj7 | Dm7 | Em7 | F | G", """
            . D5 F5 A5 . C6 . A5 | B5 - G5 - . D5 . F5 | E5 - . G5 . B5 . G5 | A5 - - - . . . . |
            . D5 F5 A5 . C6 . D6 | B5 - G5 - . E5 . G5 | A5 - - F5 - - C5 -  | D5 - - - . . . .
            """),
        Lull = new("Fmaj7 | Em7 | Dm7 | Dm7 | Dm7 | Em7 | Fmaj7 | G", """
            E5 - - C5 | D5 - B4 . | C5 - - .  | . |
            F5 - - A5 | G5 - E5 . | A5 - C6 - | .
            """),
        Steady = new(
            Figure: "c - . c . . c . | . c - . c . . .",
            Bass: "b B b B b B b B",
            Stabs: ". . . c . . . .",
            Kick: "x x x x",
            Snare: ". x . x",
            Hats: ". x . x . x . x"),
        Driving = new(Figure: "1 3 4 3 5 3 4 2 1 3 4 3 5 4 3 2", Bass: "b . B b b . B b b . B b b . B f"),
        Riff = "1 . . 3 . . 2 . | . 1 . 3 . 4 3 .",
        Pulse = new Musician(Shaker, -41, 0.4f).Plays(". x . x . x . x"),
        Fray = Frays.City,
        Lead = new(Brass, -27, 0.2f),
        SecondLead = new(Vibes, -25.5f, 0.15f),
        Figure = new(Keys, -38, -0.35f, Lowest: "A3"),
        Chords = new(Pad, -37, Lowest: "E3"),
        Bassist = new(Synth, -31, Lowest: "C2"),
    };

    /// <summary>Twice it builds up without a bass, and drops.</summary>
    static Section[] Drops(BattleSong song)
    {
        // The snare doubles every two bars, with 1, 2, 4 and then 8 hits a bar, and no Bass is
        // named, so the Chorus that follows brings the bass back. The riser's pattern spells out
        // eight bars to sound just once, which fits Verse and Bridge, both eight bars long.
        var build = new Groove(
            Figure: song.Steady.Figure,
            Snare: "x | x | x . x . | x . x . | x x x x | x x x x | x x x x x x x x | x x x x x x x x")
        {
            Scenery = [new Musician(Riser, -33).Plays("x | . | . | . | . | . | . | .")],
        };
        // Only a figure is named, and build comes next, so the bass stays out for sixteen bars,
        // Lull and then Bridge, before the second Chorus.
        var breakdown = new Groove(Figure: "1 . 3 . 5 . 3 .");
        return
        [
            song.Play(song.Verse, build, song.Lead),
            song.Play(song.Chorus, song.Driving, song.Lead),
            song.Play(song.Reply, song.Driving, song.Lead, song.SecondLead),
            song.Play(song.Verse, song.Steady, song.SecondLead),
            song.Play(song.Lull, breakdown, song.Lead),
            song.Play(song.Bridge, build, song.SecondLead),
            song.Play(song.Chorus, song.Driving, song.SecondLead, song.Lead),
            song.Play(song.Reply, song.Driving, song.Lead, song.SecondLead),
            song.Play(song.Verse, song.Driving),
        ];
    }
}
