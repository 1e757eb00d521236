using static Content.Band;

namespace Content;

/// <summary>A caravan round the note E: plucked strings over hand drums, then their tune, then a flute in the heat.</summary>
static class DesertMusic
{
    const float Tempo = 112;

    const string Strings = """
        E3 B3 E4 E3 B3 E4 F4 E4 | E3 B3 E4 E3 B3 E4 D4 B3 | F3 C4 F4 F3 C4 F4 A4 F4 | E3 B3 E4 E3 B3 E4 F4 E4 |
        D3 A3 D4 D3 A3 D4 F4 D4 | F3 C4 F4 F3 C4 F4 E4 C4 | D3 A3 D4 F3 C4 F4 E4 D4 | E3 B3 E4 E3 B3 E4 B3 E3
        """;

    const string BassLine = """
        E2 - . E2 . . B1 . | E2 - . E2 . . D2 . | F2 - . F2 . . C2 .  | E2 - . E2 . . B1 . |
        D2 - . D2 . . A2 . | F2 - . F2 . . C2 . | D2 - . D2 F2 - F2 . | E2 - . E2 . . . .
        """;

    const string Tune = """
        B4 . E5 F5 E5 . D5 E5 | B4 . . . B4 C5 D5 E5 | F5 . A5 G5 F5 . E5 F5 | E5 . . B4 E5 . . .   |
        D5 . F5 A5 G5 F5 E5 D5 | C5 . F5 E5 F5 . A5 . | G5 F5 E5 D5 C5 . D5 F5 | E5 E5 E5 . E5 . . . |
        B5 B5 . A5 B5 . C6 B5 | G5 . E5 . G5 A5 B5 . | A5 A5 . G5 A5 . C6 A5 | B5 . G5 F5 E5 . . .   |
        F5 F5 . E5 F5 . A5 F5 | C6 . A5 . F5 G5 A5 . | A5 G5 F5 D5 F5 . G5 F5 | E5 . B4 . E4 . . .
        """;

    const string Mirage = """
        E5 - - - | - - D5 E5 | F5 - - - | E5 - - . | A5 - - - | - - C6 A5 | F5 - - D5 | E5 - - . |
        G5 - - - | B5 - - .  | C6 - A5 - | B5 - - . | D6 - - - | C6 - A5 - | F5 - A5 F5 | E5 - - .
        """;

    public static ISound[] Layers() =>
    [
        Layer(loudness: -24,
            new Part(Guitar, Strings, 0.6f, pan: -0.3f),
            new Part(Bass, $"{BassLine} | {BassLine}", 0.5f),
            new Part(Tom, "E2 . . B3 . B3 E2 . | E2 . . B3 . E3 B3 B3", 0.4f, pan: 0.3f)),
        Layer(loudness: -25,
            new Part(Guitar, Tune, 0.8f, pan: 0.25f),
            new Part(Kick, "x . . x . . x .", 0.45f),
            new Part(Shaker, "x . o o x . o o x . o o x o x o", 0.25f, pan: -0.4f)),
        Layer(loudness: -26,
            new Part(Flute, Mirage, 0.25f, pan: -0.15f),
            new Part(Tom, ". . E4 E4 . . B3 . . E4 . E4 B3 . G3 .", 0.35f, pan: 0.45f),
            new Part(Block, ". . x . . o x .", 0.3f, pan: -0.45f)),
    ];

    static Score Layer(float loudness, params Part[] parts) => new(Tempo, loudness, parts) { Loops = true, Echo = new(0.8f, 0.2f) };
}
