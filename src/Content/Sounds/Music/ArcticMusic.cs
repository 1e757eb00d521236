/*
 * Holds the arctic's battle song: its tunes, grooves and instruments as data in Snowfall, and
 * their order in Crossing. GameSounds plays it as "arctic" and also hands it to BossMusic for the
 * boss of that land, so a change here may be heard in both.
 */
using static Content.Band;

namespace Content;

/// <summary>Falling snow round F, with the raised fourth: bells over wide pads, long notes, then a sleigh ride.</summary>
static class ArcticMusic
{
    /// <summary>
    /// Each tune pairs eight bars of chords with eight bars of melody, split by the same bar lines;
    /// two chords in one bar, such as "F G", share it. Reprise counts the sections of Crossing from
    /// zero: 5 is the Verse that returns to the plain, where the song may also begin. Move it along
    /// when a section before it is added or removed.
    /// </summary>
    public static readonly BattleSong Snowfall = new()
    {
        Form = Crossing,
        Key = -2,
        Reprise = 5,
        Pace = new(118),
        Echo = new(1.4f, 0.4f),
        Verse = new("F | G/F | Am | Em | F | C | Dm | G", """
            C5 - - F5 A5 - - G5 | B5 - - - - - G5 -   | C6 - - - - - - - | B5 - - - G5 - E5 - | A5 - - - - - . . |
            . . C5 - G5 - - -   | F5 - - E5 D5 - A4 - | D5 - - - - - . .
            """),
        Reply = new("F | G/F | Am | C | G | Dm | F G | C", """
            C5 - - F5 A5 - - G5 | B5 - - - - - G5 -   | C6 - - - B5 - C6 - | E6 - - - - - - - | D6 - - - - - . . |
            . . D5 - A5 - - -   | A5 - F5 - D5 - G5 - | D5 - E5 - - - . .
            """),
        Chorus = new("Am | F | C | G | Am | F | Dm7 | G", """
            E5 A5 B5 C6 - - - - | D6 - C6 - - - . .  | . . G5 A5 C6 - - -   | C6 - B5 - - - G5 - |
            E5 A5 C6 E6 - - - - | D6 - C6 - A5 - - - | D5 F5 A5 D6 - - C6 - | A5 - G5 - - - . .
            """),
        Bridge = new("Dm | Em | F | G | Dm | Em | Fmaj7 | Gsus G", """
            A5 . F5 . D5 - . E5 | G5 - - - - - B5 -   | C6 - - - A5 - F5 - | D5 - - - - - G5 - | A5 - - - - - . . |
            . . G5 . B5 - . G5  | A5 - C6 - E6 - C6 - | D6 - - - - - . .
            """),
        Lull = new("Fmaj7 | Em7 | Dm7 | Am | Fmaj7 | Em7 | Dm7 | G", """
            E6 . A5 .  | B5 - . .  | C6 . F5 . | E5 - . . |
            A5 C6 E6 . | D6 - B5 . | A5 - F5 . | .
            """),
        Steady = new(
            Figure: "3 . 5 4 . 3 . 2",
            Bass: "b - - . . . b .",
            Stabs: ". . . c . . c .",
            Kick: "x . . . x . . o",
            Snare: ". . x . | . . . . x . . o",
            Hats: "x o x o x o x o"),
        Driving = new(Figure: "1 3 4 2 5 3 4 2", Bass: "b . b b . b B ."),
        Riff = "1 2 3 . . 2 3 . | 4 - - 3 - - . .",
        Pulse = new Musician(Shaker, -41, 0.45f).Plays("x . o o x . o o x . o o x . o o"),
        Fray = Frays.Arctic,
        Lead = new(Vibes, -27, 0.2f),
        SecondLead = new(Flute, -28.5f, 0.15f),
        Figure = new(Bell, -35, -0.4f, Lowest: "E4"),
        Chords = new(Pad, -36, Lowest: "F3"),
    };

    /// <summary>White plains without a beat or a bass, and between them a sleigh ride.</summary>
    static Section[] Crossing(BattleSong song)
    {
        // Only the figure is taken over, so the same pattern runs on when Steady brings in bass
        // and drums.
        var plain = new Groove(song.Steady.Figure);
        // Lull is cut in two halves of four bars, one for each crossing of the plain, so the whole
        // makes 80 bars. The leads swap when a tune returns: the Verse opens with Lead and comes
        // back with SecondLead. The Verse at index 8 names no lead, which leaves room before the
        // last two sections, where both play.
        return
        [
            song.Play(song.Verse, plain, song.Lead),
            song.Play(song.Lull[..4], plain, song.SecondLead),
            song.Play(song.Reply, song.Steady, song.Lead),
            song.Play(song.Chorus, song.Driving, song.Lead),
            song.Play(song.Bridge, song.Driving, song.SecondLead),
            song.Play(song.Verse, plain, song.SecondLead),
            song.Play(song.Lull[4..], plain, song.Lead),
            song.Play(song.Chorus, song.Driving, song.SecondLead, song.Lead),
            song.Play(song.Verse, song.Driving),
            song.Play(song.Reply, song.Driving, song.Lead, song.SecondLead),
            song.Play(song.Bridge, song.Driving, song.Lead, song.SecondLead),
        ];
    }
}
