/*
 * Holds two battle songs as data, each paired with a method that lays it out. A song's Form points
 * to Procession or Statues, which takes a song and returns its sections in order, each made by the
 * song's own Play from a tune, a groove and the leads. Both methods read tunes, grooves and
 * players from that argument and not from the static fields. Haunted is a copy of Moonlit, so what
 * it does not set, Echo and Lull, keeps Moonlit's value.
 */
using static Content.Band;

namespace Content;

/// <summary>A procession in A minor: an organ over a walking bass, and a chorus that falls through the circle of fifths.</summary>
static class GraveyardMusic
{
    /// <summary>
    /// Must stay above Haunted, whose initialiser copies it, because static fields are set in the
    /// order of the text. The bass's descent is written into the chords, as the note after the
    /// slash or else the root: in Verse, Am, F/G, Fmaj7 and Bdim/E give A, G, F, E, and Am, Dm/G,
    /// Bdim/F and E give the same again. Chords and tune have eight bars each, but the number of
    /// steps in a bar may vary, as in Lull, whose last bar is a single rest.
    /// </summary>
    public static readonly BattleSong Moonlit = new()
    {
        Form = Procession,
        Key = 2,
        Reprise = 6,
        Pace = new(108),
        Echo = new(1.3f, 0.35f),
        Verse = new("Am | F/G | Fmaj7 | Bdim/E | Am | Dm/G | Bdim/F | E", """
            E5 - - - A4 - . A4 C5 - . D5 E5 - . E5  | A5 - - - - - . G5 F5 - . E5 F5 - . D5 | E5 - - - - - - - . . . . . . . E5   |
            F5 - - - D5 - . D5 F5 - . G5 A5 - . B5  | C6 - - - - - . B5 A5 - . G5 A5 - . E5 | F5 - - - - - . E5 D5 - - - F5 - - - |
            F5 - . E5 D5 - . C5 B4 - . C5 D5 - . D5 | E5 - - - - - - - . . . . . . . E5
            """),
        Reply = new("Am | F/G | C/F | Am/E | Bdim/D | Am/C | E7 | Am", """
            E5 - - - A4 - . A4 C5 - . D5 E5 - . E5 | A5 - - - - - . G5 F5 - . E5 F5 - . F5 | G5 - - - - - - - . . . . . . . G5    |
            A5 - - - E5 - . E5 A5 - . B5 C6 - . C6 | D6 - - - - - . C6 B5 - . A5 F5 - . D5 | E5 - - - C6 - . B5 A5 - - - E5 - - - |
            D5 - . E5 D5 - . E5 G#5 - - - B5 - - - | B5 - A5 - - - - - . . . . . . . .
            """),
        Chorus = new("Dm | Gsus G | C | F | Bdim | Am/C | Dm | E", """
            A5 - - - - - . F5 D5 - - - F5 - - - | C6 - - - - - B5 - G5 - - - D5 - - - | G5 - - - - - . E5 C5 - - - E5 - - - |
            B5 - - - - - A5 - F5 - - - . . . .  | F5 - - - - - . D5 B4 - - - D5 - - - | A5 - - - - - . E5 A5 - - - C6 - - - |
            D6 - - - - - C6 - B5 - - - A5 - - - | G#5 - - - - - - - . . . . . . . .
            """),
        Bridge = new("F | Am | Em | Dm | Am | F | Dm | Esus E", """
            C5 . C5 . F5 E5 F5 . | E5 - C5 - A4 - C5 - | B4 - - - . . . .   |
            F5 . F5 . A5 G5 A5 . | C6 - B5 - A5 - E5 - | A5 - - - . . E5 F5 | A5 . F5 . D5 - C5 D5 | A4 - - - G#4 - . .
            """),
        Lull = new("Am | F/G | Dm/F | Am/E | F | Dm | Esus | E", """
            A5 - E5 .  | F5 - - -   | . . A5 D5 | E5 - . . |
            . C5 F5 G5 | A5 - F5 D5 | E5 - - .  | .
            """),
        Steady = new(
            Figure: "1 . 3 2 4 . 3 2",
            Bass: "b - . b f - . .",
            Stabs: ". . c . . . c .",
            Kick: "x . . o x . . . | x . . o . x . .",
            Snare: ". . x . | . . . . x . . o",
            Hats: "x o x o x o x o"),
        Driving = new(Figure: "1 2 3 2 4 2 3 2 1 2 3 2 4 3 2 3", Bass: "b . B . f . B b"),
        Riff = "1 . 2 . 3 2 1 . | 4 - 3 - . . . .",
        Pulse = new Musician(Block, -40, 0.4f).Plays(". . x . . . x o"),
        Fray = Frays.Graveyard,
        Lead = new(Organ, -28.5f, 0.2f),
        SecondLead = new(Bell, -27, 0.15f),
        Figure = new(Harpsichord, -34, -0.35f, Lowest: "A3"),
        Chords = new(Organ, -36),
    };

    /// <summary>The dead dance a jig, in threes: a harpsichord mocks, and in the chorus a ghost glides across the beat.</summary>
    public static readonly BattleSong Haunted = Moonlit with
    {
        Form = Statues,
        Key = -2,
        Reprise = 4,
        Pace = new(126),
        Verse = new("Am | Dm | E7 | Am | F | Bdim | E7 | E7", """
            E5 . A5 E5 . A5 E5 D#5 E5 C5 . A4 | F5 . A5 F5 . A5 B5 A5 F5 D5 . A4 | B4 . D5 G#4 . B4 E5 . D5 B4 . G#4 |
            A4 - - - - - . . . . . E5         | F5 . A5 F5 . A5 C6 B5 C6 A5 . C6 | D6 . B5 D6 . B5 F5 E5 F5 D5 . B4  |
            E5 - - G#5 - - B5 - - A5 - -      | G#5 - - - - - . . . . . E5
            """),
        Reply = new("Am | Dm | E7 | Am | Dm | Am | E7 | Am", """
            E5 . A5 E5 . A5 E5 D#5 E5 C5 . A4 | F5 . A5 F5 . A5 B5 A5 F5 D5 . A4 | B4 . D5 G#5 . B5 D6 - - . . .    |
            C6 . A5 C6 . A5 E5 D#5 E5 C5 . E5 | F5 . A5 D6 . A5 F5 E5 F5 D5 . F5 | E5 . A5 C6 . A5 E5 D#5 E5 C5 . A4 |
            B4 . D5 G#4 . B4 E5 . D5 B4 . G#4 | A4 - - - - - . . . . . .
            """),
        Chorus = new("F | E7 | Am | Dm | G | C | Dm7 | E7", """
            A5 - - - - - - - C6 B5 - A5  | A5 - - G#5 - - - - - . . . | . . . . . E5 A5 - B5 C6 - E6    | E6 - - D6 - - - - - . . . |
            . . . . . D5 G5 - A5 B5 - D6 | D6 - - C6 - - - - - G5 - - | A5 - F5 D5 - F5 A5 - C6 A5 - F5 | F5 - - E5 - - - - - . . .
            """),
        Bridge = new("Am | E7 | Am | Dm | Am | F | Dm | E7", """
            . E5 E5 A5 - . . E5 E5 C6 - .    | . E5 E5 B5 - . . E5 E5 G#5 - . | A5 . E5 C5 . E5 A4 . C5 E5 . D5 |
            . F5 F5 A5 - . . F5 F5 D6 - .    | C6 . A5 E5 . C5 A4 - - . . .   | . F5 F5 A5 - . . C5 C5 F5 - .   |
            D5 . E5 F5 . G#5 A5 . F5 D5 . F5 | E5 - - - - - . . . . . .
            """),
        Steady = Moonlit.Steady with
        {
            Figure = "1 . 3 2 . 3 4 . 3 2 . 3",
            Bass = "b f B f",
            Stabs = ". . c . . c . . c . . c",
            Kick = "x . x .",
            Snare = ". x . x",
        },
        Driving = new(Figure: "1 2 3 4 . 3 5 4 3 2 . 3", Bass: "b . b B . b f . f B . b"),
        Riff = "1 . 3 1 . 3 1 . 2 1 . . | 4 . 3 4 . 3 2 - - . . .",
        Pulse = new Musician(Block, -40, 0.4f).Plays(". . . x . . . . . x . o"),
        Fray = Frays.HauntedGraveyard,
        Lead = new(Theremin, -24.5f, 0.2f),
        SecondLead = new(Harpsichord, -26.5f, 0.15f),
        Figure = new(Marimba, -31, -0.35f, Lowest: "A3"),
        Chords = new(Organ, -33),
        Bassist = new(Bass, -28, Lowest: "B1"),
    };

    /// <summary>A bell tolls, and the bass walks down four steps, again and again; one after the other the mourners join it.</summary>
    static Section[] Procession(BattleSong song)
    {
        // Goes with Lull[..4], which is exactly one descent of the bass: Am, F/G, Dm/F, Am/E. The
        // bell is the filler from the song's own Fray, so another Fray changes its sound. Its
        // pattern strikes E4 in one bar and rests in the next.
        var toll = new Groove(Bass: "b - - -") { Held = Groove.Rest, Scenery = [song.Fray.Kit.Filler.Plays("E4 | .")] };
        // Built afresh instead of copied from Steady, so that only the figure is taken over and no
        // stabs, kick, snare or hats come with it. For the same reason Force has to be given here.
        var alone = new Groove(song.Steady.Figure, Bass: "b - - -") { Force = Force.Steady };
        // Keeps Steady's figure, stabs and drums and thins out only the bass. The song's own
        // groove stays as it is, since "with" makes a copy.
        var together = song.Steady with { Bass = "b - - b" };
        // The band grows from toll through alone and together to Driving, and the second toll
        // starts the growth again with the leads changed round: Verse goes to Lead the first time
        // and to SecondLead after it. That second toll is at index 6, the number Moonlit has as
        // its Reprise, so check that number when adding or moving sections.
        return
        [
            song.Play(song.Lull[..4], toll),
            song.Play(song.Verse, alone, song.Lead),
            song.Play(song.Reply, together, song.Lead),
            song.Play(song.Chorus, song.Driving, song.Lead, song.SecondLead),
            song.Play(song.Bridge, song.Driving, song.SecondLead),
            song.Play(song.Verse, song.Driving),
            song.Play(song.Lull[..4], toll),
            song.Play(song.Verse, alone, song.SecondLead),
            song.Play(song.Reply, together, song.SecondLead, song.Lead),
            song.Play(song.Chorus, song.Driving, song.SecondLead, song.Lead),
            song.Play(song.Reply, together, song.Lead, song.SecondLead),
        ];
    }

    /// <summary>All freeze for the last two bars of each round, while the ghost finishes its tune and a clock ticks.</summary>
    static Section[] Statues(BattleSong song)
    {
        // During(^2..) is the exact complement of the grooves' ..^2: in a tune of eight bars the
        // band has bars 1 to 6 and the clock has 7 and 8. Change one range and the others must
        // follow, or band and clock overlap or leave a gap.
        var clock = new Musician(Block, -36, -0.3f).Plays("x . o .").During(^2..);
        // Bars cuts the groove and not the tune, which is why the lead can play on through the
        // freeze. Setting Scenery replaces any scenery of the song's own groove and does not add
        // to it.
        var steady = song.Steady with { Bars = ..^2, Scenery = [clock] };
        var driving = song.Driving with { Bars = ..^2, Scenery = [clock] };
        // Steady carries only the first, second and fourth sections; from the bridge on, each one
        // drives. The bridge is at index 4, the number Haunted has as its Reprise.
        return
        [
            song.Play(song.Verse, steady, song.Lead),
            song.Play(song.Reply, steady, song.Lead),
            song.Play(song.Chorus, driving, song.Lead),
            song.Play(song.Verse, steady, song.SecondLead),
            song.Play(song.Bridge, driving, song.Lead),
            song.Play(song.Reply, driving, song.SecondLead, song.Lead),
            song.Play(song.Chorus, driving, song.SecondLead),
            song.Play(song.Verse, driving),
            song.Play(song.Chorus, driving, song.Lead, song.SecondLead),
            song.Play(song.Reply, driving, song.Lead, song.SecondLead),
        ];
    }
}
