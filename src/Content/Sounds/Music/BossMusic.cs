using static Content.Band;

namespace Content;

/// <summary>The duel, in the key and at the pace of its curtain: a riff over war drums, and horns that climb for sixteen bars.</summary>
static class BossMusic
{
    const float Tempo = 132;

    const string Riff = """
        A2 A2 A2 E3 A2 A2 C3 B2 | A2 A2 A2 E3 A2 A2 G2 A2 | F2 F2 F2 C3 F2 F2 A2 F2 | E2 E2 E2 B2 E2 E2 G#2 B2 |
        A2 A2 A2 E3 A2 A2 C3 B2 | A2 A2 A2 E3 A2 A2 G2 E2 | D2 D2 D2 A2 D2 D2 F2 D2 | E2 E2 E2 B2 E2 E2 D2 E2  |
        F2 F2 F2 C3 F2 F2 A2 F2 | G2 G2 G2 D3 G2 G2 B2 G2 | A2 A2 A2 E3 A2 A2 C3 B2 | A2 A2 A2 E3 A2 A2 G2 E2  |
        F2 F2 F2 C3 F2 F2 A2 F2 | G2 G2 G2 D3 G2 G2 B2 G2 | E2 E2 E2 B2 E2 E2 B2 E2 | E2 . E2 . E2 F2 G#2 B2
        """;

    const string Chords = """
        A3+C4+E4 | A3+C4+E4 | A3+C4+F4 | G#3+B3+E4 | A3+C4+E4 | A3+C4+E4 | A3+D4+F4  | G#3+B3+E4 |
        A3+C4+F4 | B3+D4+G4 | C4+E4+A4 | C4+E4+A4  | C4+F4+A4 | D4+G4+B4 | B3+E4+G#4 | B3+E4+G#4 - . .
        """;

    const string Horns = """
        A4 - - E5 - - D5 C5  | B4 C5 A4 - - - . .   | A4 - - F5 - - E5 D5 | E5 - B4 - - - . .   |
        A4 - - E5 - - D5 C5  | B4 C5 A4 - - - C5 E5 | F5 - - D5 - - A4 D5 | E5 - - - G#4 - B4 - |
        C5 - - F5 - - A5 -   | G5 - - D5 - - B4 D5  | E5 - - A5 - - C6 B5 | A5 - E5 - - - . .   |
        C5 - F5 - A5 - F5 C5 | D5 - G5 - B5 - G5 D5 | G#5 - - - B5 - - -  | E5 . E5 . E5 D5 C5 B4
        """;

    public static ISound[] Layers() =>
    [
        Layer(loudness: -25.5f,
            new Part(Fuzz, Riff, 0.3f),
            new Part(Organ, Chords, 0.06f, pan: -0.35f),
            new Part(Tom, "A2 . . A2 . . E3 . | A2 . . A2 . E3 C3 A2", 0.5f, pan: 0.3f)),
        Layer(loudness: -23.5f,
            new Part(Brass, Horns, 0.45f, pan: 0.15f),
            new Part(Kick, "x . x . x . x o", 0.6f),
            new Part(Snare, ". x . x | . x . x | . x . x | . . . . x . . . . . o o x . x x", 0.5f),
            new Part(Shaker, "x o x o x o x o", 0.2f, pan: -0.45f),
            new Part(Cymbal, "x | . | . | .", 0.25f, pan: 0.3f)),
    ];

    static Score Layer(float loudness, params Part[] parts) => new(Tempo, loudness, parts) { Loops = true, Echo = new(0.8f, 0.2f) };
}
