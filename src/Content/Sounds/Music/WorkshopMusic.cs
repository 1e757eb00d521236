using static Content.Band;

namespace Content;

/// <summary>A morning in the garage: somebody whistles over a picked guitar.</summary>
static class WorkshopMusic
{
    const string Tune = """
        G4 C5 . E5 - - D5 C5 | B4 - G4 - - - . .   | A4 C5 . F5 - - E5 C5  | D5 - - - . . . .    |
        G4 C5 . E5 - - G5 E5 | G5 - E5 B4 - - . .  | A4 C5 . F5 - E5 D5 C5 | B4 - D5 - G4 - . .  |
        C5 - E5 A5 - - G5 E5 | G5 - - E5 B4 - . .  | A4 - C5 F5 - - G5 A5  | G5 - - E5 C5 - . .  |
        F5 - E5 D5 - - A4 D5 | E5 - C5 A4 - - . C5 | A4 - C5 F5 - E5 D5 C5 | D5 - - - B4 - . .
        """;

    const string Picking = """
        C3 G3 E4 G3 C4 G3 E4 G3 | E3 B3 G4 B3 E4 B3 G4 B3 | F3 C4 A4 C4 F4 C4 A4 C4 | G3 D4 G4 D4 B3 D4 G4 D4 |
        C3 G3 E4 G3 C4 G3 E4 G3 | E3 B3 G4 B3 E4 B3 G4 B3 | F3 C4 A4 C4 F4 C4 A4 C4 | G3 D4 F4 D4 B3 D4 F4 D4 |
        A3 C4 E4 C4 A4 C4 E4 C4 | E3 B3 G4 B3 E4 B3 G4 B3 | F3 C4 A4 C4 F4 C4 A4 C4 | C3 G3 E4 G3 C4 G3 E4 G3 |
        D3 A3 F4 A3 D4 A3 F4 A3 | A3 C4 E4 C4 A4 C4 E4 C4 | F3 C4 A4 C4 F4 C4 A4 C4 | G3 D4 G4 D4 B3 D4 F4 D4
        """;

    const string BassLine = """
        C2 - G2 . | E2 - B1 . | F2 - C2 . | G2 - D2 . | C2 - G2 . | E2 - B1 . | F2 - C2 . | G2 - B2 . |
        A2 - E2 . | E2 - G2 . | F2 - C2 . | C2 - E2 . | D2 - A2 . | A2 - G2 . | F2 - A2 . | G2 - B1 .
        """;

    /// <summary>Speaks only where the tune takes breath.</summary>
    const string Answers = """
        . | . . . . . B5 E6 . | . | . . . . G5 B5 D6 . | . | . . . . . . G5 B5 | . | . |
        . | . . . . . . B5 G5 | . | . . . . . . G5 C6  | . | .                 | . | . . . . . . D6 B5
        """;

    public static ISound[] Layers() =>
    [
        new Score(tempo: 104, loudness: -20.5f,
            new Part(Flute, Tune, 0.26f, pan: 0.15f),
            new Part(Guitar, Picking, 0.55f, pan: -0.35f),
            new Part(Bass, BassLine, 0.36f),
            new Part(Bell, Answers, 0.16f, pan: 0.45f),
            new Part(Kick, "x . x .", 0.3f),
            new Part(Block, ". . x . . . x o", 0.16f, pan: -0.2f),
            new Part(Shaker, "o x o x o x o x", 0.25f, pan: 0.4f))
        {
            Loops = true, Swing = 0.12f, Echo = new(1.2f, 0.25f),
        },
    ];
}
