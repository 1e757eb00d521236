/*
 * Holds the BattleSong Depths, and in Rooms the order in which its melodies meet its grooves and
 * leads. Form carries Rooms as a delegate, so the sections are made only when it is called, from
 * the song passed in. Besides the song's own Steady and Driving, Rooms needs just one sparse
 * groove for its halts.
 */
using static Content.Band;

namespace Content;

/// <summary>Footsteps in D minor: vibes drip over a bass that creeps up and down, until a fight wakes the drums.</summary>
static class DungeonSong
{
    /// <summary>
    /// Rests in a tune also decide where its phrases end. In Verse only the third bar and the
    /// eighth rest for a quarter of a bar or more. Melody.Record keeps the first of these ends, at
    /// 3/8 of the span, and drops the other, as it falls on the end of the section.
    /// </summary>
    public static readonly BattleSong Depths = new()
    {
        Form = Rooms,
        Reprise = 4,
        Pace = new(118),
        Echo = new(1.5f, 0.4f),
        Verse = new("Dm | C | Am | Dm | F | C | G | Am", """
            D5 - . F5 - . A5 . | G5 - - E5 - - C5 -  | E5 - - - . . . .    | . D5 . F5 . A5 . C6 |
            A5 - - F5 - - C5 - | . C5 . E5 . G5 . A5 | B5 - A5 - G5 - D5 - | E5 - - - . . . .
            """),
        Reply = new("Dm | C | Am | Bdim | Am | F | G | Dm", """
            D5 - . F5 - . A5 . | G5 - - E5 - - C5 - | A5 - - - . . . .    | . D5 . F5 . B5 . D6 |
            C6 - - A5 - - E5 - | A5 - . F5 - . C5 . | G5 - F5 - E5 - D5 - | D5 - - - . . . .
            """),
        Chorus = new("F | G | Am | Em | F | G | Dm | Dm", """
            A5 - - F5 - - G5 - | B5 - - G5 - - A5 - | C6 - - - A5 - E5 - | A5 - G5 - E5 - . . |
            . . A5 F5 - - C6 - | D6 - - B5 - - G5 - | A5 - - - G5 - F5 - | E5 - D5 - - - . .
            """),
        Bridge = new("Dm | Dm | Am | Am | G | G | F | Em", """
            D5 . D5 . F5 E5 D5 . | A5 - - . . . . . | . C5 . C5 E5 D5 C5 D5 | E5 - - . A5 - - . |
            B4 . D5 . G5 F5 D5 . | B5 - - . . . . . | . A5 . A5 C6 - A5 .   | G5 - - - B5 - . .
            """),
        Lull = new("Dm | C | Am | Dm | F | C | G | Am", """
            A5 - . . | G5 - . . | E5 - . . | D5 - F5 . |
            A5 - . . | G5 - . . | D5 - . . | E5 - - .
            """),
        Steady = new(
            Figure: "1 . 2 . 4 . 3 . | 1 . 3 . 4 . 2 .",
            Bass: "b - . . f - . b | b - . . B - f .",
            Stabs: ". . . c . . . . | . . . c . . c .",
            Kick: "x . . . . x . . | x . . o . x . .",
            Snare: ". . . . x . . . | . . . . x . o .",
            Hats: "x . x o x . x o"),
        Driving = new(Figure: "1 2 4 2 3 2 4 2", Bass: "b . b f . b B . | b . b f . b f b"),
        Riff = "1 . 3 . 2 1 . . | 4 - 3 - 2 . . .",
        Pulse = new Musician(Block, -38, 0.45f).Plays("x . . . . . x . | . . x . . . . ."),
        Fray = Frays.Dungeon,
        Lead = new(Vibes, -27.5f, 0.2f),
        SecondLead = new(Flute, -28, -0.15f),
        Figure = new(Harpsichord, -36, -0.4f, Lowest: "D4"),
        Chords = new(Pad, -36, Lowest: "E3"),
    };

    /// <summary>Twice the steps halt, to listen.</summary>
    static Section[] Rooms(BattleSong song)
    {
        // The bass strikes once, holds for three quarters of the bar and is silent for the last,
        // and no drums are named. The tune of Lull rests at the end of each bar too, so each bar
        // line within the section counts as a phrase end.
        var halt = new Groove(Figure: "1 2 3 2", Bass: "b - - .");
        // Steady is heard only up to Reply, on both sides of the first halt. From Chorus on it is
        // Driving, broken just by the second halt, which swaps the lead of the first.
        return
        [
            song.Play(song.Verse, song.Steady, song.Lead),
            song.Play(song.Lull, halt, song.SecondLead),
            song.Play(song.Reply, song.Steady, song.Lead),
            song.Play(song.Chorus, song.Driving, song.Lead),
            song.Play(song.Verse, song.Driving),
            song.Play(song.Lull, halt, song.Lead),
            song.Play(song.Bridge, song.Driving, song.SecondLead),
            song.Play(song.Reply, song.Driving, song.SecondLead),
            song.Play(song.Chorus, song.Driving, song.SecondLead, song.Lead),
        ];
    }
}
