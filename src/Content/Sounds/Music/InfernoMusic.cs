/*
 * Defines two battle songs and the two methods that arrange them. Embers is written out in full;
 * WhiteHot is a copy that replaces much of it but keeps Echo, Lull, Steady, Riff and Pulse. Each
 * song carries its arranger in Form: Forge or Ascent is handed a song, derives further grooves
 * from it and returns the sections in order. Forge gets its contrast by going from dense grooves
 * to sparse ones, Ascent by moving the ground beneath a single groove.
 */
using static Content.Band;

namespace Content;

/// <summary>The forge: a distorted bass hammers on E over toms, and horns call above it.</summary>
static class InfernoMusic
{
    /// <summary>
    /// Has to be declared before WhiteHot, whose initialiser copies it and reads its Driving as
    /// well, because static fields are set in the order of the text. A change to Echo, Lull,
    /// Steady, Riff or Pulse here reaches WhiteHot too. One bar can hold two chords, such as Em F
    /// in the second bar of Verse, and still counts as one of eight.
    /// </summary>
    public static readonly BattleSong Embers = new()
    {
        Form = Forge,
        Key = -1,
        Reprise = 4,
        Pace = new(144),
        Echo = new(0.6f, 0.15f),
        Verse = new("Em | Em F | Em | Am | G | Em | F | Em", """
            E5 - - - - . B4 . | E5 - . E5 A5 - F5 -  | E5 - - - . . . .  | . A5 . A5 C6 - A5 - | B5 - - - G5 - D5 - |
            G5 - E5 - - - . . | A5 - . A5 F5 - D5 C5 | A4 B4 - - . . . .
            """),
        Reply = new("Em | Em F | Em | C | Dm | G | F | Em", """
            E5 - - - - . B4 .   | E5 - . E5 A5 - F5 -  | B5 - - - . . . .  | . C6 . C6 G5 - E5 - | A5 - . A5 F5 - D5 - |
            D5 - G5 - B5 - D6 - | C6 - . C6 A5 - F5 C5 | D5 E5 - - . . . .
            """),
        Chorus = new("C | G | Am | Em | C | G | F | F", """
            G5 - . G5 C6 - G5 - | A5 - B5 - - - . .  | C6 - - - A5 - . A5  | A5 - G5 - - - . E5 |
            C6 - . C6 G5 - C6 - | D6 - - - B5 - . G5 | B5 - A5 - - - F5 G5 | A5 . A5 . F5 - . .
            """),
        Bridge = new("Am | Am | Em | Em | Dm | Dm | F | G F", """
            A4 A4 C5 A4 E5 - D5 C5 | A4 A4 C5 A4 G5 - E5 D5 | D5 E5 - - . . . .   | B4 B4 E5 B4 G5 - F5 E5 |
            D5 D5 F5 D5 A5 - G5 F5 | G5 A5 - - . . F5 A5    | C6 - A5 - F5 - A5 - | B5 - - - A5 - . .
            """),
        Lull = new("Em | F | Em | Dm | C | Dm | F | F", """
            B4 - - . | C5 - A4 -  | E5 - - - | . . F5 D5 |
            E5 - - . | F5 - D5 F5 | A5 - - - | .
            """),
        Steady = new(
            Figure: "1 . . 1 . . 3 .",
            Bass: "b b . b B . b . | b b . b f . b .",
            Stabs: "c . . . . . c . | . . c . . . . .",
            Kick: "x . x . x . x o",
            Snare: ". . x . | . . . . x . . o",
            Hats: "x o x o x o x o"),
        Driving = new(Figure: "1 1 3 1 1 3 4 3", Bass: "b . b b b . b b b . b b B . f ."),
        Riff = "1 1 . 1 3 - 2 . | 1 1 . 1 4 - 3 .",
        Pulse = new Musician(Tom, -33, 0.6f).Plays("E2 . . E2 . . B2 . | E2 . . E2 . E3 B2 G2"),
        Fray = Frays.Inferno,
        Lead = new(Brass, -29.5f, 0.35f),
        SecondLead = new(Organ, -30, 0.15f),
        Figure = new(Synth, -35, -0.75f, Lowest: "D3"),
        Chords = new(Pad, -34),
        Bassist = new(Fuzz, -33, Lowest: "C2"),
    };

    /// <summary>
    /// Everything climbs, in A minor: an organ's line rises from a note that it strikes again and again, and then comes down in a shower;
    /// the chorus goes up five bars, step by step.
    /// </summary>
    public static readonly BattleSong WhiteHot = Embers with
    {
        Form = Ascent,
        Key = 1,
        Reprise = 4,
        Pace = new(158),
        Verse = new("Am | G | F | Dm | G | Am | Dm | E", """
            A4 E5 A4 F5 A4 G5 A4 A5 | B4 D5 B4 G5 B4 A5 B4 B5 | C5 F5 C5 A5 C5 B5 C5 C6                         | D6 - - - - - . . |
            D5 G5 D5 A5 D5 B5 D5 D6 | E6 - - - - - D6 C6      | D6 C6 B5 A5 B5 A5 G5 F5 A5 G5 F5 E5 F5 E5 D5 C5 | B4 - - - . . . .
            """),
        Reply = new("Am | G | C | Dm | F | Am | E7 | Am", """
            A4 E5 A4 F5 A4 G5 A4 A5 | B4 D5 B4 G5 B4 A5 B4 B5 | C6 - - - - - . . |
            D5 F5 D5 G5 D5 A5 D5 B5 | F5 A5 F5 B5 F5 C6 F5 D6 | E6 - - - C6 - A5 - |
            B5 A5 G#5 F5 G#5 F5 E5 D5 E5 - - - G#5 - - -      | B5 A5 - - - . . .
            """),
        Chorus = new("F | G | Am | C | C | F | Dm | E", """
            G5 - - - A5 - - -   | A5 - - - B5 - - -   | B5 - - C6 - - D6 - | E6 - - - - - - - | - - - - - - . . |
            . . C6 - A5 - F5 -  | D5 - F5 - A5 - F5 - | F5 - E5 - - - . .
            """),
        Bridge = new("Em | F | Em | C | G | F | Dm | E", """
            E5 - . E5 - . B5 - | A5 - . A5 - . C6 - | B5 - - G5 - - E5 - | G5 - . G5 - . E6 - | D6 - - - . . . . |
            . . A5 C6 - - A5 - | F5 - . D5 - . A5 - | G#5 - - - - - . .
            """),
        Driving = Embers.Driving with { Figure = "1 2 3 4 1 2 3 4" },
        Fray = Frays.WhiteInferno,
        Lead = new(Organ, -31, 0.15f),
        SecondLead = new(Brass, -30.5f, 0.35f),
        Figure = new(Harpsichord, -38, -0.4f, Lowest: "E4"),
        Chords = new(Pad, -37),
        Bassist = new(Fuzz, -37.5f, Lowest: "A1"),
    };

    /// <summary>First they hammer, then they pour: the second half goes at half the pace, in long glowing notes.</summary>
    static Section[] Forge(BattleSong song)
    {
        // Has no figure, stabs or drums of its own: the bass holds one note through the bar, and
        // the bellows sound in one bar and rest in the next.
        var glow = new Groove(Bass: "b - - -") { Scenery = [new Musician(Bellows, -34, 0.5f).Plays("x | .")] };
        // Takes the bass and the bellows from glow and adds stabs and drums. The patterns alone
        // halve the pace, since the song's Pace is not touched: the kick in Steady has four full
        // strokes to the bar, and this one has one.
        var pour = glow with { Stabs = "c - - .", Kick = "x . . .", Snare = ". . x ." };
        // Six sections hammer and four pour. Fray.Lead joins in just the three sections that use
        // pour; Lull, on the bare glow, is left to SecondLead. The bridge is at index 4, the
        // number Embers has as its Reprise, so check that number when adding or moving sections.
        return
        [
            song.Play(song.Verse, song.Steady, song.Lead),
            song.Play(song.Reply, song.Steady, song.Lead),
            song.Play(song.Chorus, song.Driving, song.Lead),
            song.Play(song.Verse, song.Driving),
            song.Play(song.Bridge, song.Driving, song.SecondLead),
            song.Play(song.Reply, song.Driving, song.Lead, song.SecondLead),
            song.Play(song.Chorus, pour, song.Lead, song.Fray.Lead),
            song.Play(song.Lull, glow, song.SecondLead),
            song.Play(song.Verse, pour, song.Lead, song.Fray.Lead),
            song.Play(song.Reply, pour, song.SecondLead, song.Fray.Lead),
        ];
    }

    /// <summary>It never stops, and step by step the bass climbs below it, until it has gone up an octave.</summary>
    static Section[] Ascent(BattleSong song)
    {
        // Each call copies Driving with a new ground and bass pattern, so the Bass that WhiteHot's
        // Driving takes over from Embers is replaced in each section here. The ground is given
        // apart from the tune's own chords, either as one chord or as one for each bar.
        Groove Above(string ground, string bass = "b b b b b b B b") => song.Driving with { Ground = ground, Bass = bass };
        // The top of the climb. The ground is Am again, as at the start, so the octave has to come
        // from the pattern, in which b and B change places: seven b and one B become seven B and
        // one b.
        var above = Above("Am", bass: "B B B B B B b B");
        // The order is the climb itself: the ground goes A, B, C, D, E, F, G, G sharp, A. The two
        // replies hold the links. The first stays on Am for six bars and then takes E7/B and Am/C,
        // arriving at the C of the next chorus; the second goes from G through E7/G# to Am. Both
        // links use the closing chords of Reply, E7 and Am, so changing those chords or moving a
        // section breaks the line.
        return
        [
            song.Play(song.Verse, Above("Am"), song.Lead),
            song.Play(song.Reply, Above("Am | Am | Am | Am | Am | Am | E7/B | Am/C"), song.SecondLead),
            song.Play(song.Chorus, Above("C"), song.Lead, song.SecondLead),
            song.Play(song.Verse, Above("Dm"), song.SecondLead),
            song.Play(song.Bridge, Above("Em"), song.Lead),
            song.Play(song.Chorus, Above("F"), song.SecondLead, song.Lead),
            song.Play(song.Reply, Above("G | G | G | G | G | G | E7/G# | Am"), song.Lead),
            song.Play(song.Verse, above),
            song.Play(song.Chorus, above, song.Lead, song.SecondLead),
            song.Play(song.Bridge, above, song.SecondLead, song.Lead),
        ];
    }
}
