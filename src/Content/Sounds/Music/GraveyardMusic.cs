using static Content.Band;

namespace Content;

/// <summary>A slow procession in A minor: organ and bass, then a beat and a tune, then the bells of the chapel.</summary>
static class GraveyardMusic
{
    const float Tempo = 92;

    const string Chords = """
        A3+C4+E4 | A3+C4+E4 | A3+C4+F4 | G3+B3+E4 | A3+D4+F4 | A3+C4+E4 | B3+D4+F4 | G3+B3+E4
        """;

    const string BassLine = """
        A2 - . A2 E2 - . . | A2 - . A2 G2 - . . | F2 - . F2 C2 - . . | E2 - . E2 B1 - . . |
        D2 - . D2 A2 - . . | A2 - . A2 E2 - . . | D2 - . D2 F2 - . . | E2 - . E2 E2 . G2 .
        """;

    const string Tune = """
        E5 - A4 . C5 . E5 . | A5 - G5 . E5 - - .  | F5 - A4 . C5 . F5 . | E5 - D5 . B4 - - . |
        D5 - F5 . A5 . F5 . | E5 - C5 . A4 - - .  | B4 . D5 . F5 - E5 D5 | E5 - - - . . . .  |
        A5 E5 C5 E5 A5 . B5 . | C6 - B5 . A5 - - . | A5 F5 C5 F5 A5 . C6 . | B5 - G5 . E5 - - . |
        F5 D5 A4 D5 F5 . A5 . | E5 C5 A4 C5 E5 - - . | F5 . E5 . D5 . B4 . | E5 - B4 - G4 - - .
        """;

    const string Tolling = """
        A5 . E6 . | A5 . . C6 | A5 . F6 . | B5 . . G5 | A5 . D6 . | C6 . . A5 | B5 . F6 . | E6 . B5 .
        """;

    public static ISound[] Layers() =>
    [
        Layer(loudness: -23,
            new Part(Organ, Chords, 0.14f, pan: -0.2f),
            new Part(Bass, $"{BassLine} | {BassLine}", 0.7f)),
        Layer(loudness: -24,
            new Part(Organ, Tune, 0.25f, pan: 0.25f),
            new Part(Kick, "x . . o x . . .", 0.8f),
            new Part(Block, ". . x . . . x o", 0.3f, pan: -0.4f)),
        Layer(loudness: -28,
            new Part(Bell, $"{Tolling} | {Tolling}", 0.4f, pan: -0.35f),
            new Part(Snare, ". x . x | . . x . . . x o", 0.6f),
            new Part(Shaker, "x o x o x o x o", 0.25f, pan: 0.45f)),
    ];

    static Score Layer(float loudness, params Part[] parts) => new(Tempo, loudness, parts) { Loops = true, Echo = new(0.9f, 0.35f) };
}
