using static Content.Band;

namespace Content;

/// <summary>Noon in the forest: a marimba walks; with the fight come its tune and a beat, at the height a flute and full drums.</summary>
static class ForestMusic
{
    const float Tempo = 128;

    const string Walk = """
        C4 G4 E4 C4 G4 E4 C4 G4 | C4 G4 E4 C4 G4 E4 D4 E4 | C4 A4 F4 C4 A4 F4 C4 A4 | B3 G4 D4 B3 G4 D4 B3 D4 |
        C4 A4 E4 C4 A4 E4 C4 A4 | C4 A4 F4 C4 A4 F4 C4 F4 | D4 A4 F4 D4 G4 D4 B3 D4 | C4 G4 E4 C4 G4 E4 D4 E4 |
        C4 A4 F4 C4 A4 F4 C4 A4 | B3 G4 D4 B3 G4 D4 B3 G4 | B3 G4 E4 B3 G4 E4 B3 G4 | C4 A4 E4 C4 A4 E4 C4 E4 |
        C4 A4 F4 C4 A4 F4 C4 A4 | C4 G4 E4 C4 G4 E4 C4 E4 | D4 A4 F4 D4 A4 F4 D4 F4 | D4 G4 B3 D4 G4 F4 E4 D4
        """;

    const string BassLine = """
        C2 - . C2 . . G2 . | C2 - . C2 . G2 E2 . | F2 - . F2 . . C3 .  | G2 - . G2 . D2 G2 . |
        A2 - . A2 . . E2 . | F2 - . F2 . . C2 .  | D2 - . D2 G2 - B1 . | C2 - . C2 . D2 E2 . |
        F2 - . F2 . . C3 . | G2 - . G2 . . D2 .  | E2 - . E2 . . B2 .  | A2 - . A2 . . G2 .  |
        F2 - . F2 . . C3 . | E2 - . E2 . . C2 .  | D2 - . D2 . . A2 .  | G2 - . G2 . G2 B1 .
        """;

    const string Tune = """
        G5 . E5 G5 . C6 . G5 | A5 G5 E5 . C5 . D5 E5 | F5 . A5 F5 . C6 . A5  | G5 . . D5 G5 . . .    |
        A5 . E5 A5 . C6 . B5 | A5 G5 F5 . C5 . D5 E5 | F5 . A5 F5 D5 . B4 D5 | C5 . E5 C5 . . . .    |
        A5 A5 . C6 . A5 G5 F5 | G5 G5 . B5 . G5 . D5 | G5 G5 . B5 . G5 E5 D5 | E5 . A5 . . . E5 G5   |
        A5 A5 . C6 . D6 C6 A5 | G5 . E5 G5 . C6 . G5 | F5 . A5 F5 . D5 E5 F5 | G5 . D5 . B4 C5 D5 F5
        """;

    const string Soaring = """
        E5 - - - | - - G5 - | A5 - - - | B5 - G5 . | C6 - - - | - - A5 -  | F5 - G5 - | E5 - - . |
        F5 - A5 - | D6 - B5 - | - - G5 B5 | C6 - - . | C6 - A5 F5 | E5 - G5 - | A5 - D6 - | B5 - - .
        """;

    const string Stabs = """
        . E3+G3+C4 . E3+G3+C4 | . E3+G3+C4 . E3+G3+C4 | . F3+A3+C4 . F3+A3+C4 | . G3+B3+D4 . G3+B3+D4 |
        . E3+A3+C4 . E3+A3+C4 | . F3+A3+C4 . F3+A3+C4 | . F3+A3+D4 . G3+B3+D4 | . E3+G3+C4 . E3+G3+C4 |
        . F3+A3+C4 . F3+A3+C4 | . G3+B3+D4 . G3+B3+D4 | . G3+B3+E4 . G3+B3+E4 | . E3+A3+C4 . E3+A3+C4 |
        . F3+A3+C4 . F3+A3+C4 | . E3+G3+C4 . E3+G3+C4 | . F3+A3+D4 . F3+A3+D4 | . G3+B3+D4 . G3+B3+D4
        """;

    public static ISound[] Layers() =>
    [
        Layer(loudness: -23,
            new Part(Marimba, Walk, 0.6f, pan: -0.3f),
            new Part(Bass, BassLine, 0.7f),
            new Part(Shaker, "o x o x o x o x", 0.35f, pan: 0.4f)),
        Layer(loudness: -23,
            new Part(Marimba, Tune, 0.7f, pan: 0.25f),
            new Part(Kick, "x . . x . . x . | x . . x . . x o", 0.8f),
            new Part(Block, ". . x . . o x . | . . x . . . x .", 0.35f, pan: -0.4f)),
        Layer(loudness: -26,
            new Part(Flute, Soaring, 0.22f, pan: -0.15f),
            new Part(Guitar, Stabs, 0.45f, pan: 0.45f),
            new Part(Snare, ". x . x | . . x . . . x o | . x . x | . . . . x . . o . o . . x . o o", 0.7f),
            new Part(Tom, ". | . | . | . | . | . | . | . . . . . . . . G3 G3 E3 . C3 C3 G2 .", 0.6f, pan: -0.2f),
            new Part(Shaker, "x o o o x o o o x o o o x o x o", 0.25f, pan: -0.5f),
            new Part(Cymbal, "x | . | . | . | . | . | . | .", 0.35f, pan: 0.3f)),
    ];

    static Score Layer(float loudness, params Part[] parts) => new(Tempo, loudness, parts) { Loops = true, Echo = new(0.9f, 0.25f) };
}
