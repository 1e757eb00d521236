using static Content.Band;

namespace Content;

/// <summary>The duel, in the key and at the pace of its curtain: a riff over war drums, and horns that climb.</summary>
static class BossMusic
{
    public static readonly BattleSong Duel = new()
    {
        Form = Rounds,
        BeginsAtOnce = true,
        Reprise = 3,
        Pace = new(132),
        Echo = new(0.8f, 0.2f),
        Verse = new("Am | Am | F | E | Am | Am | Dm | E", """
            A4 - - E5 - - D5 C5 | B4 C5 A4 - - - . .   | A4 - - F5 - - E5 D5 | E5 - B4 - - - . .   |
            A4 - - E5 - - D5 C5 | B4 C5 A4 - - - C5 E5 | F5 - - D5 - - A4 D5 | E5 - - - G#4 - B4 -
            """),
        Reply = new("Am | Am | Bb | Am | F | Dm | E7 | Am", """
            A4 - - E5 - - D5 C5 | B4 C5 A4 - - - . .  | Bb4 - - F5 - - E5 D5  | E5 - A5 - - - . . |
            C6 - - A5 - - G5 F5 | A5 - - F5 - - E5 D5 | E5 - G#5 - B5 - G#5 - | A5 - - - . . . .
            """),
        Chorus = new("F | G | Am | Am | F | G | E | E", """
            C5 - - F5 - - A5 -   | G5 - - D5 - - B4 D5  | E5 - - A5 - - C6 B5 | A5 - E5 - - - . .  |
            C5 - F5 - A5 - F5 C5 | D5 - G5 - B5 - G5 D5 | G#5 - - - B5 - - -  | E5 . E5 . E5 . . .
            """),
        Bridge = new("Dm | Am | Bb | Am | Dm | F | Esus | E", """
            D5 D5 . D5 F5 - A5 - | E5 - - - . . . .    | D5 D5 . D5 F5 - Bb5 - | A5 - - - . . . .  |
            D6 - - A5 - - F5 A5  | C6 - - A5 - - F5 A5 | B5 - - - A5 - - -     | G#5 - - - . . . .
            """),
        Lull = new("Am | Bb | Am | Bb | F | Dm | Esus | E", """
            A4 - - . | Bb4 - - . | C5 - - . | D5 - - . |
            F5 - - . | A5 - - .  | B5 - - - | .
            """),
        Steady = new(
            Figure: "1 1 3 1 1 3 2 3",
            Bass: "b b b f b b t b",
            Stabs: "c . . c . . c .",
            Kick: "x . x . x . x o",
            Snare: ". x . x",
            Hats: "x o x o x o x o"),
        Driving = new(Figure: "1 2 3 2 1 2 3 2 4 3 2 3 4 3 2 3", Bass: "b . b b b . f . b . b b B . f ."),
        Riff = "1 . 1 3 . 1 4 3 | 1 . 1 3 . 2 . .",
        Pulse = new Musician(Tom, -31, 0.6f).Plays("A2 . . A2 . . E3 . | A2 . . A2 . E3 C3 A2"),
        Fray = Frays.Boss,
        Lead = new(Brass, -28, 0.35f),
        SecondLead = new(Organ, -29, 0.15f),
        Figure = new(Synth, -34, -0.75f, Lowest: "A3"),
        Bassist = new(Fuzz, -32.5f, Lowest: "D2"),
        Chords = new(Organ, -34),
    };

    /// <summary>The riff comes alone, as the challenge; then round follows round.</summary>
    static Section[] Rounds(BattleSong song)
    {
        var stare = new Groove(Figure: "1 2 3 2", Bass: "b - - .", Kick: ". | . | . | x . x . | x . x . | x . x . | x x x x | x x x x");
        return
        [
            song.Play(song.Verse, song.Driving),
            song.Play(song.Verse, song.Driving, song.Lead),
            song.Play(song.Reply, song.Driving, song.Lead),
            song.Play(song.Chorus, song.Driving, song.Lead, song.SecondLead),
            song.Play(song.Lull, stare, song.SecondLead),
            song.Play(song.Bridge, song.Driving, song.SecondLead),
            song.Play(song.Reply, song.Driving, song.SecondLead, song.Lead),
            song.Play(song.Chorus, song.Driving, song.Lead, song.SecondLead),
            song.Play(song.Bridge, song.Steady, song.Lead),
        ];
    }
}
