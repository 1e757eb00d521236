using static Content.Band;

namespace Content;

/// <summary>An evening in the garage: vibes ask and answer for eight bars, climb for four, and come home over a minor chord.</summary>
static class LobbyMusic
{
    const string Tune = """
        E5 - G5 - - E5 D5 C5  | E5 - - - . . A4 C5    | D5 - C5 A4 - - C5 E5 | D5 - - - . . . .      |
        E5 - G5 - - E5 D5 B4  | C5 - E5 - A5 - G5 E5  | F5 - E5 D5 - - A4 C5 | B4 - D5 - - . E5 G5   |
        A5 - - G5 A5 - C6 -   | B5 - A5 G5 - - D5 F5  | G5 - - E5 G5 - B5 -  | A5 - G5 E5 - - C#5 E5 |
        F5 - - E5 F5 - A5 -   | Ab5 - G5 F5 - - D5 -  | E5 - G5 - D5 - - B4  | C5 - - - . . . .
        """;

    const string Chords = """
        G3+B3+E4 - - G3+B3+E4 - - . .    | G3+C4+E4 - - G3+C4+E4 - - . .   |
        A3+C4+E4 - - A3+C4+E4 - - . .    | F3+C4+D4 - - F3+B3+D4 - - . .   |
        G3+B3+D4 - - G3+B3+D4 - - . .    | G3+C4+E4 - - G3+C4+E4 - - . .   |
        A3+C4+F4 - - A3+C4+F4 - - . .    | G3+B3+F4 - - G3+B3+F4 - - . .   |
        A3+C4+E4 - - A3+C4+E4 - - . .    | B3+D4+F4 - - B3+D4+F4 - - . .   |
        G3+B3+D4 - - G3+B3+E4 - - . .    | G3+C#4+E4 - - G3+C#4+E4 - - . . |
        A3+C4+F4 - - A3+C4+F4 - - . .    | Ab3+C4+D4 - - Ab3+C4+D4 - - . . |
        G3+C4+E4 - - . F3+B3+D4 - - .    | G3+A3+E4 - - G3+A3+E4 - - . .
        """;

    const string BassLine = """
        C2 - - G2 C3 - B2 . | A2 - - E2 A2 - G2 .  | F2 - - C3 F2 - A2 . | G2 - - D2 G2 - F2 .  |
        E2 - - B2 E2 - G2 . | A2 - - E2 A2 - E2 .  | D2 - - A2 D2 - F2 . | G2 - - D2 G2 - E2 .  |
        F2 - - C3 F2 - A2 . | G2 - - D2 G2 - F2 .  | E2 - - B2 E2 - G2 . | A2 - - E2 A2 - C#2 . |
        D2 - - A2 D2 - E2 . | F2 - - C3 F2 - Ab2 . | G2 - - . G2 - D2 .  | C2 - - . G2 - B1 .
        """;

    /// <summary>Speaks only where the tune takes breath.</summary>
    const string Answers = """
        . | . . E4 G4 A4 . . . | . | . . . G4 B4 D5 B4 G4 | . | . | . | . |
        . | .                  | . | .                    | . | . | . | . . E4 G4 A4 G4 C5 D5
        """;

    const string Warmth = ". | . | . | . | . | . | . | . | F4+C5 | G4+B4 | G4+B4 | G4+A4 | F4+A4 | F4+Ab4 | E4+G4 D4+G4 | E4+G4";

    public static ISound[] Layers() =>
    [
        new Score(tempo: 92, loudness: -20,
            new Part(Vibes, Tune, 0.6f, pan: 0.15f),
            new Part(Keys, Chords, 0.2f, pan: -0.3f),
            new Part(Bass, BassLine, 0.6f),
            new Part(Guitar, Answers, 0.8f, pan: 0.5f),
            new Part(Pad, Warmth, 0.14f, pan: -0.1f),
            new Part(Kick, "x . . o x . . . | x . . . x . . o", 0.5f),
            new Part(Block, ". x . x", 0.2f, pan: -0.2f),
            new Part(Shaker, "x o x o x o x x", 0.3f, pan: 0.4f))
        {
            Loops = true, Swing = 0.09f, Echo = new(1.5f, 0.3f),
        },
    ];
}
