/*
 * Holds two BattleSongs that share material, Noon and Dusk, and a method for the form of each.
 * Dusk is a copy of Noon with its own tunes and players, and with grooves that change only some
 * patterns of Noon's. Walk and Club get their song as an argument, add grooves of their own and
 * return the sections in playing order. Both cut melodies by ranges of bars, so the lengths of the
 * cuts and of the patterns played over them belong together.
 */
using static Content.Band;

namespace Content;

/// <summary>The forest, in C major: a marimba skips, a flute answers, and the chorus strides in threes across the beat.</summary>
static class ForestMusic
{
    /// <summary>
    /// Must stay above Dusk, because static fields are set in the order they are written and Dusk
    /// copies this one. Dusk takes over Lull, Riff and Pulse unchanged, and from the two grooves
    /// whatever it doesn't replace, such as the snare, hats and stabs of Steady and the figure of
    /// Driving. Edits to those are heard in both songs.
    /// </summary>
    public static readonly BattleSong Noon = new()
    {
        Form = Walk,
        Key = 2,
        Reprise = 6,
        Pace = new(128),
        Echo = new(0.9f, 0.25f),
        Verse = new("C | C | G | F | C | Dm | F | G", """
            G5 . E5 G5 . C6 . G5 | A5 G5 E5 - . D5 E5 G5                  | D5 - - - . . . .     |
            F5 . A5 F5 . C6 . A5 | G5 . . . E5 . . . C5 . D5 E5 F5 . G5 . | A5 . F5 A5 . D6 . C6 | A5 . G5 F5 . E5 . C5 | D5 - - - . . . .
            """),
        Reply = new("C | C/E | F | G | F | Am | Dm G | C", """
            G5 . E5 G5 . C6 . G5                   | A5 G5 E5 - . G5 A5 B5 | C6 - - A5 C6 - D6 C6  | B5 - G5 - - . . . |
            A5 . . . F5 . . . C5 . D5 E5 F5 . A5 . | C6 . A5 C6 . E6 . D6  | C6 A5 F5 . D5 . B4 D5 | D5 C5 - - . . . .
            """),
        Chorus = new("F | G | Em | Am | F | C/E | Dm7 | Gsus G", """
            A5 - - C6 - - A5 - | A5 - - G5 - - . .  | . . G5 B5 - - G5 - | B5 - - A5 - - E5 - |
            A5 - - C6 - - D6 - | E6 - - C6 - - G5 - | A5 - - F5 - - A5 - | C6 - - - B5 - . .
            """),
        Bridge = new("Am | Em | F | C | Dm | Am | F | Gsus G", """
            . A4 C5 E5 A5 - G5 A5 | A5 - G5 - E5 - . .    | . . C5 F5 A5 - - G5 | G5 . . . E5 . . . C5 . D5 E5 F5 . E5 . |
            D5 - - - - . . .      | . A5 C6 D6 E6 - D6 C6 | A5 - - C6 A5 - F5 - | G5 - - - - - . .
            """),
        Lull = new("Fmaj7 | G | Am7 | Em | Fmaj7 | C/E | Dm7 | Gsus G", """
            E5 . C5 A4 | D5 - . . | E5 . G5 A5  | B5 - . . |
            A5 . E5 C5 | G5 - . . | F5 . D5 A4  | .
            """),
        Steady = new(
            Figure: "1 3 2 1 3 2 1 3",
            Bass: "b - . b . . f . | b - . b . f t .",
            Stabs: ". c . c",
            Kick: "x . . x . . x . | x . . x . . x o",
            Snare: ". x . x",
            Hats: "x o x o x o x o"),
        Driving = new(Figure: "1 2 3 4 3 2 4 3", Bass: "b . b B . b f . | b . b B . f t f"),
        Riff = "3 . 2 3 . 1 . . | 3 . 2 3 . 4 3 .",
        Pulse = new Musician(Shaker, -41, 0.4f).Plays("o x o x o x o x"),
        Fray = Frays.Forest,
        Lead = new(Marimba, -24, 0.2f),
        SecondLead = new(Flute, -28.5f, 0.15f),
        Figure = new(Marimba, -31, -0.35f, Lowest: "B3"),
        Chords = new(Pad, -35.5f),
        Bassist = new(Bass, -30, Lowest: "B1"),
    };

    /// <summary>Late at the club, in A minor: vibes come in after the beat, hang on a high note and slide down by half steps.</summary>
    public static readonly BattleSong Dusk = Noon with
    {
        Form = Club,
        Key = -2,
        Reprise = 3,
        Pace = new(120, Swing: 0.1f),
        Echo = new(1.3f, 0.35f),
        Verse = new("Am | Am7 | Fmaj7 | Dm7 | G7 | Cmaj7 | Dm7 | E7", """
            . E5 A5 B5 C6 - - B5 | A5 - - G#5 G5 - - F#5 | F5 E5 - - - . . . |
            . D5 F5 A5 B5 - - A5 | G5 - - F#5 F5 - - E5  | D5 E5 - - - - . G5 | F5 - - D5 A4 - C5 D5 | E5 - - - . . . .
            """),
        Reply = new("Am | Am7 | Fmaj7 | Dm7 | E7 | Am | Dm7 E7 | Am", """
            . E5 A5 B5 C6 - - B5 | A5 - - G#5 G5 - - F#5 | F5 A5 - - - . . .   |
            . D5 F5 A5 C6 - - D6 | B5 - - A5 G#5 - - E5  | A5 - - G#5 G5 - - E5 | F5 - - D5 E5 - D5 B4 | B4 A4 - - - . . .
            """),
        Chorus = new("Dm7 | G7 | Am | Fmaj7 | Em7 | Dm7 | E7 | Am", """
            . . . A5 E6 - - D6 | - - - B5 C6 - - B5  | A5 - G5 - E5 - . .  | . . . F5 B5 - - A5 |
            - - - E5 A5 - - G5 | - - F5 A5 D6 - - C6 | B5 - - G#5 - - E5 - | B5 A5 - - - . . .
            """),
        Bridge = new("Fmaj7 | Em7 | Am | Dm7 | G7 | Cmaj7 | Bdim | E7", """
            . . A5 C6 . A5 F5 A5 | . . G5 B5 . G5 E5 G5 | A5 - - - . . . .    |
            . . F5 A5 . F5 D5 F5 | B5 - - A5 G5 - F5 -  | E5 - - G5 - - B5 -  | D6 - - B5 - - F5 - | F5 E5 - - - - . .
            """),
        Steady = Noon.Steady with { Figure = "1 2 3 4 . 3 2 3", Bass = "b t f t | b f t f", Kick = "x . . o . x . . | x . . . o x . ." },
        Driving = Noon.Driving with { Bass = "b t f t | b f B f" },
        Fray = Frays.DuskForest,
        Lead = new(Vibes, -24, 0.2f),
        SecondLead = new(Brass, -26, 0.15f),
        Figure = new(Guitar, -31, -0.35f, Lowest: "E3"),
        Chords = new(Pad, -35.5f),
        Bassist = new(Upright, -26.5f, Lowest: "E2"),
    };

    /// <summary>The refrain comes back after each clearing, where only birds and a flute are heard.</summary>
    static Section[] Walk(BattleSong song)
    {
        // Fixed notes that don't follow the chords: C, G and A all belong to the key the song is
        // written in. The two bars differ, so the calls don't fall on the same steps in each bar,
        // and the pattern fits twice into a clearing of four bars.
        var birds = new Musician(Bird, -38, 0.5f).Plays("C8 . . . . . G7 . . . . C8 . . . . | . . . A7 . . . . . . . . C8 . . .");
        // Only a figure is named, with no bass or drums, so the groove thins out around the birds
        // and the flute.
        var clearing = new Groove(Figure: "1 . 3 . 2 . 3 .") { Scenery = [birds] };
        // Lull is heard in halves, first its bars 1 to 4, then 5 to 8, then 1 to 4 again, so a
        // clearing lasts half as long as the other sections. Melody's range indexer cuts chords
        // and tune alike, which keeps them in step.
        return
        [
            song.Play(song.Verse, song.Steady, song.Lead),
            song.Play(song.Reply, song.Steady, song.Lead),
            song.Play(song.Lull[..4], clearing, song.SecondLead),
            song.Play(song.Chorus, song.Driving, song.Lead),
            song.Play(song.Reply, song.Driving, song.Lead, song.SecondLead),
            song.Play(song.Lull[4..], clearing, song.SecondLead),
            song.Play(song.Bridge, song.Driving, song.SecondLead),
            song.Play(song.Verse, song.Driving),
            song.Play(song.Lull[..4], clearing, song.SecondLead),
            song.Play(song.Chorus, song.Driving, song.SecondLead, song.Lead),
            song.Play(song.Reply, song.Driving, song.Lead, song.SecondLead),
        ];
    }

    /// <summary>A song of the night club: its tune in four lines, then band and toad take turns, three bars answered by five.</summary>
    static Section[] Club(BattleSong song)
    {
        // Makes the groove for a solo of the toad, who is the Filler of the kit in the song's
        // Fray, so another Fray brings another voice. The bass goes on as in Steady, while Held is
        // at rest and no figure is named, which keeps chords out of the way of the solo.
        Groove Toad(string solo) => new(Bass: song.Steady.Bass, Kick: "x . . o x . . .", Snare: ". x . x")
        {
            Held = Groove.Rest, Scenery = [song.Fray.Kit.Filler.Plays(solo)],
        };
        // Five bars long, to match the cuts [3..] of Bridge and Chorus, which are bars 4 to 8. If
        // either length changes, the other must follow.
        var question = Toad("D3 . . D3 . . G3 . | . . D3 D3 G3 . . . | A3 . . G3 . . D3 . | . . . . D3 G3 D3 . | G3 . . . . . . .");
        // Three bars, for the cuts [..3]. It ends on a short D3 near the bar line that leads into
        // the next section, where the five-bar solo ends on G3 and then rests.
        var answer = Toad("G3 . G3 . . . D3 . | A3 G3 . D3 . . D3 . | C4 . . . . . D3 .");
        // Each exchange lasts 16 bars: the band plays bars 1 to 3 and the toad takes 4 to 8, then
        // the band plays 4 to 8 and the toad takes 1 to 3. So both get through all eight bars of
        // Bridge, and then of Chorus. The toad's sections name no musician for the tune, as the
        // melody is there for its chords and length.
        return
        [
            song.Play(song.Verse, song.Steady, song.Lead),
            song.Play(song.Reply, song.Steady, song.Lead),
            song.Play(song.Chorus, song.Driving, song.Lead, song.SecondLead),
            song.Play(song.Reply, song.Steady, song.SecondLead),
            song.Play(song.Bridge[..3], song.Driving, song.Lead),
            song.Play(song.Bridge[3..], question),
            song.Play(song.Bridge[3..], song.Driving, song.SecondLead),
            song.Play(song.Bridge[..3], answer),
            song.Play(song.Chorus[..3], song.Driving),
            song.Play(song.Chorus[3..], question),
            song.Play(song.Chorus[3..], song.Driving, song.SecondLead),
            song.Play(song.Chorus[..3], answer),
            song.Play(song.Reply, song.Driving, song.Lead, song.SecondLead),
        ];
    }
}
