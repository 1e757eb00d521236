using static Content.Band;

namespace Content;

/// <summary>Falling snow: bells over wide pads, then a tune and a soft pulse, then a sleigh ride.</summary>
static class ArcticMusic
{
    const float Tempo = 116;

    const string Chords = """
        F3+C4+A4 | G3+D4+B4 | A3+E4+C5 | E3+B3+G4 | F3+C4+A4 | C3+G3+E4 | D3+A3+F4 | G3+D4+B4
        """;

    const string Flakes = """
        A5 . E6 C6 . A5 . E5 | B5 . D6 G5 . B5 . D5 | C6 . E6 A5 . C6 . E5 | B5 . E6 G5 . B5 . E5 |
        A5 . E6 C6 . A5 . F5 | G5 . E6 C6 . G5 . E5 | A5 . D6 F5 . A5 . D5 | G5 . D6 B5 . G5 . D5
        """;

    const string BassLine = """
        F2 - . F2 | G2 - . G2 | A2 - . A2 | E2 - . E2 | F2 - . F2 | C2 - . C2 | D2 - . D2 | G2 - . G2
        """;

    const string Tune = """
        C5 - - A4 | B4 - D5 - | E5 - - C5 | B4 - - . | A4 C5 F5 - | E5 - G5 - | F5 - E5 D5 | D5 - - . |
        A5 - - G5 | G5 - D5 - | E5 - A5 - | G5 - - . | F5 A5 C6 - | G5 - E5 - | F5 - D5 F5 | G5 - - .
        """;

    public static ISound[] Layers() =>
    [
        Layer(loudness: -23,
            new Part(Pad, $"{Chords} | {Chords}", 0.3f, pan: 0.3f),
            new Part(Bell, Flakes, 0.25f, pan: -0.35f),
            new Part(Bass, BassLine, 0.5f)),
        Layer(loudness: -24,
            new Part(Vibes, Tune, 0.5f, pan: 0.15f),
            new Part(Kick, "x . . . x . . o", 0.7f)),
        Layer(loudness: -28,
            new Part(Flute, Tune, 0.15f, pan: -0.25f),
            new Part(Snare, ". x . x | . . x . . o x .", 0.55f),
            new Part(Shaker, "x . o o x . o o x . o o x . o o", 0.35f, pan: 0.5f),
            new Part(Cymbal, "x | . | . | . | . | . | . | .", 0.3f, pan: -0.3f)),
    ];

    static Score Layer(float loudness, params Part[] parts) => new(Tempo, loudness, parts) { Loops = true, Echo = new(0.9f, 0.4f) };
}
