/*
 * Holds two BattleSongs, Noon and Storm, and a method for the form of each. Storm is a copy of
 * Noon with other tunes, players and pace, and its Form points to Gusts instead of Caravan. Both
 * methods read from the song they are handed, derive a few grooves for it and return its sections
 * in playing order. Both also use Ground to hold the bass on one chord while the melody's own
 * chords move on.
 */
using static Content.Band;

namespace Content;

/// <summary>A caravan round the note E, leaning on the F above it: plucked strings, hand drums and a shawm.</summary>
static class DesertMusic
{
    /// <summary>
    /// Static fields are set in the order they are written, so Noon must stay above Storm: the
    /// other way round, Storm's with expression would meet null. Storm keeps what it doesn't set
    /// itself, such as Driving, Pulse, Lull and Echo, and its Steady is Noon's with another bass
    /// and kick, so edits to those here change both songs.
    /// </summary>
    public static readonly BattleSong Noon = new()
    {
        Form = Caravan,
        Key = -1,
        Reprise = 4,
        Pace = new(116),
        Echo = new(0.8f, 0.2f),
        Verse = new("Em | Dm | Em | F | G | Am | Dm | Em", """
            B4 - - - E5 - F5 - E5 - F5 E5 D5 - E5 - | F5 - - - G5 - F5 - E5 - F5 E5 D5 - C5 - | C5 - B4 - - - - - . . . . B4 - E5 -     |
            F5 - - - A5 - - - C6 - A5 - G5 - A5 -   | G5 - A5 G5 F5 - - - D5 - - - E5 - F5 -  | E5 - - - A5 - B5 - A5 - B5 A5 G5 - E5 - |
            F5 - - - D5 - E5 F5 E5 - D5 - C5 - D5 - | C5 - B4 - - - - - . . . . . . . .
            """),
        Reply = new("Em | Dm | F | Am | G | F | Dm | Em", """
            B4 - - - E5 - F5 - E5 - F5 E5 D5 - E5 - | F5 - - - G5 - F5 - E5 - F5 E5 D5 - F5 - | A5 - - - - - - - . . . . A5 - B5 -     |
            C6 - - - B5 - C6 B5 A5 - - - E5 - A5 -  | B5 - - - A5 - B5 A5 G5 - - - D5 - G5 -  | A5 - - - G5 - A5 G5 F5 - - - C5 - F5 - |
            F5 - E5 - D5 - E5 F5 D5 - - - G5 - F5 - | F5 - E5 - - - - - . . . . . . . .
            """),
        Chorus = new("Am | Gsus G | F | E | Am | G | F | E", """
            A5 - - - - - - - - - B5 - C6 B5 A5 B5   | C6 - - - - - - - B5 - A5 B5 G5 - - -  | G5 - - - F5 - - - - - - - . . . .     |
            . . . . E5 - F5 E5 G#5 - - - B5 - - -   | E6 - - - - - - - - - D6 - C6 D6 C6 B5 | C6 - - - B5 - - - D6 - C6 B5 G5 - - - |
            C6 - B5 C6 A5 - - - A5 - G5 A5 F5 - - - | A5 - G#5 - F5 - E5 - - - - - . . . .
            """),
        Bridge = new("Dm | Am | Em | F | C | Dm | Dm F | Em", """
            D5 D5 . F5 A5 - F5 . | E5 D5 C5 D5 E5 - C5 . | B4 - - - . . . .   |
            C6 C6 . A5 F5 - A5 . | G5 F5 E5 F5 G5 - E5 . | D5 - - - . . D5 E5 | F5 E5 D5 E5 F5 - A5 F5 | E5 - - - . . . .
            """),
        Lull = new("Em | F | Em | Dm | Am | F | Dm | Em", """
            E5 . . . B4 C5 B4 . | A4 - . . | . G5 F5 E5           | D5 - - . |
            A5 . . . E5 F5 E5 . | C5 - - - | . . D5 F5 A5 - F5 D5 | E5 . . .
            """),
        Steady = new(
            Figure: "1 3 4 1 3 4 5 4",
            Bass: "b - . b . . f .",
            Stabs: ". . c . . c . .",
            Kick: "x . . x . . x .",
            Snare: ". . o . . . x . | . . o . . o x .",
            Hats: "x . o o x . o o x . o o x o x o"),
        Driving = new(Figure: "1 . 3 3 4 . 3 . 1 . 3 3 5 . 4 3", Bass: "b . . b B . b . | b . . b B . f b"),
        Riff = "1 - - 2 1 . . . | 3 - - 2 1 . 2 .",
        Pulse = new Musician(Tom, -33, 0.35f).Plays("E3 . . B3 . B3 E3 . | E3 . . . . . B3 . E3 . E4 E4 B3 . B3 ."),
        Fray = Frays.Desert,
        Lead = new(Guitar, -26.5f, 0.2f),
        SecondLead = new(Flute, -28.5f, 0.15f),
        Figure = new(Guitar, -33, -0.55f, Lowest: "D3"),
    };

    /// <summary>Riders from the steppe, on the five notes of D minor: two short notes kick on each long call of the horns.</summary>
    public static readonly BattleSong Storm = Noon with
    {
        Form = Gusts,
        Key = 1,
        Reprise = 6,
        Pace = new(134),
        Verse = new("Dm | F | C | Am | Dm | Dm | C | Am", """
            D5 - - - - - F5 G5 A5 - - - - - G5 A5 | C6 - - - A5 - G5 A5 F5 - - - - - D5 F5 |
            G5 - - - E5 - - - C5 - - - G5 - E5 - | E5 - - - C5 - D5 E5 A4 - - - - - A4 C5 | D5 - - - - - - - . . . . . . . . |
            . . . . D5 - F5 G5 A5 - - - - - C6 D6 | C6 - - - G5 - A5 G5 E5 - - - - - C5 D5 | E5 - - - - - - - . . . . . . A4 C5
            """),
        Reply = new("Dm | F | G | Am | Dm | F | C | Dm", """
            D5 - - - - - F5 G5 A5 - - - - - G5 A5 | C6 - - - A5 - G5 A5 F5 - - - - - F5 A5 |
            B5 - - - G5 - - - D6 - - - B5 - D6 -  | E6 - - - C6 - A5 C6 E5 - - - - - A5 C6 | D6 - - - - - - - . . . . . . D6 C6 |
            A5 - - - F5 - A5 F5 C5 - - - - - D5 F5 | G5 - - - E5 - G5 E5 C5 - - - - - E5 C5 | D5 - - - - - - - . . . . . . . .
            """),
        Chorus = new("F | C | Dm | Dm | G | Am | F | Dm", """
            A5 - - - - - G5 A5 C6 - - - - - A5 C6 | D6 - - - C6 - - - G5 - - - - - E5 G5 | G5 - - - F5 - - - - - . . . . D5 F5 |
            A5 - - - - - D5 F5 A5 - - - - - A5 B5 | C6 - - - B5 - - - G5 - - - - - B5 D6 | E6 - - - - - - - C6 - - - - - A5 C6 |
            D6 - - - C6 - - - A5 - - - - - F5 G5  | E5 - - - D5 - - - - - - - . . . .
            """),
        Bridge = new("Dm | C | Dm | F | G | Am | F | Am", """
            D5 . D5 D5 F5 . F5 F5 A5 - - - G5 . F5 . | G5 . G5 G5 E5 . E5 E5 C5 - - - D5 . E5 . | D5 - - - - - - - . . . . . . . . |
            F5 . F5 F5 A5 . A5 A5 C6 - - - A5 . C6 . | D6 - - - B5 . A5 . G5 - - - A5 . B5 .    |
            C6 . C6 C6 A5 . A5 A5 E5 - - - G5 . E5 . | F5 . F5 F5 A5 . A5 A5 C6 - - - A5 . F5 . | E5 - - - - - - - . . . . . . . .
            """),
        Steady = Noon.Steady with { Bass = "b . b b . b f .", Kick = "x . x x . . x ." },
        Riff = "1 . 1 1 3 . 3 3 4 - - - 3 . 2 . | 1 . 1 1 3 . 3 3 2 - - - . . . .",
        Fray = Frays.StormDesert,
        Lead = new(Brass, -27.5f, 0.2f),
        SecondLead = new(Harpsichord, -27.5f, 0.15f),
        Figure = new(Guitar, -34, -0.45f, Lowest: "D3"),
        Bassist = new(Fuzz, -32.5f, Lowest: "B1"),
    };

    /// <summary>A caravan comes near, passes and is gone, over one bass note that never changes.</summary>
    static Section[] Caravan(BattleSong song)
    {
        // All four grooves below take this as their Ground. E is the root of the first and last
        // chords of Verse, Reply and Lull, so the drone agrees with the tune where those begin and
        // end.
        const string Drone = "Em";
        // Plays takes fixed notes where Follows would take them from the melody's chords. E and B
        // are the root and fifth of the drone, so the bells fit it whatever the chords above do.
        // Their gain is 10^((-40 - 2.5) / 20), about 0.0075.
        var bells = new Musician(Bell, -40, 0.5f).Plays("B6 . . . E6 . . . | B6 . . . . . E6 .");
        // One long bass note to the bar, and no drums named. Held is the pattern for the chord
        // players, and Rest leaves them out.
        var far = new Groove(Bass: "b - - -") { Ground = Drone, Held = Groove.Rest, Scenery = [bells] };
        // Built afresh and not copied from Steady, so whatever it should have must be named. It
        // borrows the figure, kick and hats but leaves out Steady's snare and stabs, and keeps the
        // long bass note of far.
        var near = new Groove(song.Steady.Figure, Bass: "b - - -", Kick: song.Steady.Kick, Hats: song.Steady.Hats)
        {
            Force = Force.Steady, Ground = Drone, Held = Groove.Rest, Scenery = [bells],
        };
        // The with expression copies the groove, so song.Steady itself stays as it was for Storm
        // and the duel, which draw on it. Bass pattern, snare and stabs are now Steady's own, and
        // only the chord under the bass is changed.
        var here = song.Steady with { Ground = Drone };
        var passing = song.Driving with { Ground = Drone };
        // The grooves run as a mirror: far, near and here, four times passing, then here, near and
        // far. A section added on one side needs its twin on the other to keep that shape. The
        // seventh names no musician for the tune.
        return
        [
            song.Play(song.Lull, far, song.Lead),
            song.Play(song.Verse, near, song.Lead),
            song.Play(song.Reply, here, song.Lead),
            song.Play(song.Chorus, passing, song.Lead),
            song.Play(song.Bridge, passing, song.SecondLead),
            song.Play(song.Reply, passing, song.Lead, song.SecondLead),
            song.Play(song.Verse, passing),
            song.Play(song.Chorus, here, song.SecondLead),
            song.Play(song.Reply, near, song.SecondLead),
            song.Play(song.Lull, far, song.SecondLead),
        ];
    }

    /// <summary>Gusts break into the song, each sooner than the one before, until it outruns them.</summary>
    static Section[] Gusts(BattleSong song)
    {
        // Two players of the same wind, the left one in the first bar and the right one in the
        // second, so that the gust crosses over. The pattern is four bars long, like the cut of
        // Verse it is played with.
        Part[] wind = [new Musician(Wind, -31, -0.4f).Plays("x | . | . | ."), new Musician(Wind, -31, 0.4f).Plays(". | x | . | .")];
        // The bass stays on D while the first four bars of Verse go through Dm, F, C and Am. No
        // figure or drums are named, which leaves room for the wind.
        var gust = new Groove(Bass: "b - - -") { Ground = "Dm", Held = Groove.Rest, Scenery = wind };
        // Sixteen bars go by before the first gust, then 11, 8 and 5 between one gust and the
        // next, and the last sixteen have none. Cutting Bridge into its first three bars and its
        // last five makes those gaps shrink, so another cut or another section between the gusts
        // changes them.
        return
        [
            song.Play(song.Verse, song.Steady, song.Lead),
            song.Play(song.Reply, song.Driving, song.Lead),
            song.Play(song.Verse[..4], gust),
            song.Play(song.Chorus, song.Steady, song.SecondLead),
            song.Play(song.Bridge[..3], song.Driving, song.SecondLead),
            song.Play(song.Verse[..4], gust),
            song.Play(song.Reply, song.Driving, song.Lead, song.SecondLead),
            song.Play(song.Verse[..4], gust),
            song.Play(song.Bridge[3..], song.Driving),
            song.Play(song.Verse[..4], gust),
            song.Play(song.Verse, song.Driving, song.Lead, song.SecondLead),
            song.Play(song.Reply, song.Driving, song.SecondLead, song.Lead),
        ];
    }
}
