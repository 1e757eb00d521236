using static Content.Band;

namespace Content;

/// <summary>
/// The duel, in the key and at the pace of its curtain: a riff over war drums, and horns that climb. It is one song everywhere, but each
/// kind of land lends it players, drums and the hard lead, and the last boss brings tunes of his own. Horns and the driving band fall in as
/// the boss turns.
/// </summary>
static class BossMusic
{
    const int BarsInSection = 8;

    public static BattleSong In(BattleSong land) => new()
    {
        Form = Rounds,
        BeginsAtOnce = true,
        Reprise = 3,
        Pace = new(132),
        Echo = new(0.8f, 0.2f),
        Verse = new("Am | Am | F | Dm | E | Am | Dm | E", """
            A4 - - E5 - - D5 C5 | B4 C5 A4 - - - . .   | . A4 C5 F5 - - E5 D5 | F5 - - D5 - - C5 D5 | E5 - B4 - - - . . |
            A4 - - E5 - - A5 G5 | F5 - E5 D5 - - A4 D5 | E5 - - - G#4 - B4 -
            """),
        Reply = new("Am | Am | Bb | Am | F | Dm | E7 | Am", """
            A4 - - E5 - - D5 C5  | B4 C5 A4 - - - . .    | . Bb4 D5 F5 - - E5 D5 | E5 - - A5 - - B5 A5 | C6 - - A5 - - . . |
            . D5 F5 A5 - - F5 D5 | E5 - G#5 - B5 - G#5 - | A5 - - - . . . .
            """),
        Chorus = new("F | G | Am | Am | F | G | E | E", """
            C5 - - F5 - - A5 - | C6 - - - B5 - . .  | E5 - - A5 - - C6 -  | D6 - - - C6 - . .  |
            F5 - - A5 - - C6 - | E6 - - - D6 - B5 - | C6 - - - B5 - G#5 - | E5 . E5 . E5 . . .
            """),
        Bridge = new("Dm | Am | Bb | Am | Dm | F | Esus | E", """
            D5 D5 . D5 F5 - A5 - | E5 - - - . . . .    | . . D5 D5 F5 - Bb5 - | A5 - - - . . F5 A5 |
            D6 - - A5 - - F5 A5  | C6 - - A5 - - F5 A5 | B5 - - - A5 - - -    | G#5 - - - . . . .
            """),
        Lull = new("Am | Bb | Am | Bb | F | Dm | Esus | E", """
            A4 - - . | Bb4 - - . | C5 - - . | D5 - - . |
            F5 - - . | A5 - - .  | B5 - - - | .
            """),
        Steady = land.Steady,
        Driving = land.Driving,
        Riff = "1 . 1 3 . 1 4 3 | 1 . 1 3 . 2 . .",
        Pulse = new Musician(Tom, -33.3f, 0.6f).Plays("A2 . . A2 . . E3 . | A2 . . A2 . E3 C3 A2"),
        Fray = land.Fray with { Lead = new(Brass, -30.2f, 0.35f, Lowest: "E4") },
        Lead = land.Fray.Lead,
        SecondLead = land.Lead with { Loudness = land.Lead.Loudness - 2 },
        Figure = land.Figure,
        Bassist = land.Bassist,
        Chords = land.Chords,
    };

    /// <summary>The last of all bosses has a theme of his own: three steps, a lurch, and the same again from higher up.</summary>
    public static readonly BattleSong OfTheLast = In(InfernoMusic.WhiteHot) with
    {
        Verse = new("Am | Am | E | F | F | Em | E | E", """
            A4 . A4 . A4 . D#5 - | - - E5 - - - C5 - | B4 - - - . . . .     |
            C5 . C5 . C5 . F5 -  | - - A5 - - - F5 - | E5 . E5 . E5 . A#5 - | - - B5 - - - G#5 - | E5 - - - . . . .
            """),
        Reply = new("Am | Am | E | Dm | Dm | F | F E7 | Am", """
            A4 . A4 . A4 . D#5 - | - - E5 - - - C5 - | B4 - - - . . . .    |
            D5 . D5 . D5 . G#5 - | - - A5 - - - F5 - | F5 . F5 . F5 . B5 - | - - C6 - B5 - G#5 - | A5 - - - . . . .
            """),
        Chorus = new("Dm | G | Esus E | Am | Dm | Am | E | E", """
            E6 - - - D6 - - -  | C6 - - - B5 - - -  | A5 - - - G#5 - - - | A4 . A4 . A4 . . . |
            D6 - - - A5 - F5 - | C6 - - - A5 - E5 - | B5 - - - G#5 - - - | E5 . E5 . E5 . . .
            """),
        Bridge = new("Dm | Bb | Am | Dm | Am | F | Esus | E", """
            D5 D5 D5 . A5 - - - - - - - F5 - D5 - | D5 D5 D5 . Bb5 - - - - - - - F5 - D5 - | E5 - - - . . . . |
            F5 F5 F5 . D6 - - - - - - - A5 - F5 - | E5 E5 E5 . C6 - - - - - - - A5 - E5 -  |
            F5 - - - A5 - C6 - | B5 - - - A5 - - - | G#5 - - - . . . .
            """),
        Riff = "1 . 1 . 1 . 3 - | - - 4 - - - 2 .",
        Figure = InfernoMusic.WhiteHot.Figure with { Loudness = -35 },
        Bassist = InfernoMusic.WhiteHot.Bassist with { Loudness = -34 },
        Chords = InfernoMusic.WhiteHot.Chords with { Loudness = -34.5f },
    };

    /// <summary>The riff comes alone, as the challenge; then round follows round.</summary>
    static Section[] Rounds(BattleSong song)
    {
        return
        [
            Round(song.Verse, song.Driving),
            Round(song.Verse, song.Driving, song.Lead),
            Round(song.Reply, song.Driving, song.Lead),
            Round(song.Chorus, song.Driving, song.Lead, song.SecondLead),
            Round(song.Lull, song.Driving with { Figure = "1 2 3 2" }, song.SecondLead),
            Round(song.Bridge, song.Driving, song.SecondLead),
            Round(song.Reply, song.Driving, song.SecondLead, song.Lead),
            Round(song.Chorus, song.Driving, song.Lead, song.SecondLead),
            Round(song.Bridge, song.Steady, song.Lead),
        ];

        // The band rests in all bars, so that it comes with the fray. Until then a figure over war drums has to do.
        Section Round(Melody melody, Groove groove, params Musician[] leads)
        {
            Part[] challenge = leads is [] ? [song.Lead.Follows(melody, song.Riff)] : [];
            Part[] chords = song.Chords.OnBothSides(melody, groove.Held, louder: 2);
            Part[] held = [song.Figure.Follows(melody, groove.Figure, louder: 3), .. chords];
            Part[] drums = [song.Fray.Kit.Back.Plays(". . x ."), song.Pulse];
            return AnswersAtEachBar(song.Play(melody, groove with { Bars = ..0, Scenery = [.. challenge, .. held, .. drums] }, leads));
        }
    }

    /// <summary>A boss doesn't wait for the end of a phrase to turn, nor does his song.</summary>
    static Section AnswersAtEachBar(Section round) => new(round.Frames, [.. round.Layers])
    {
        PhraseEnds = [.. Enumerable.Range(1, BarsInSection - 1).Select(bars => bars * round.Frames / BarsInSection)],
    };
}
