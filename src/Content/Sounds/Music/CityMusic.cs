using static Content.Band;

namespace Content;

/// <summary>Neon in A minor: a synth bass over four on the floor, then keys and a tune, then a running arpeggio.</summary>
static class CityMusic
{
    const float Tempo = 124;

    const string BassLine = """
        A1 A2 A1 A2 A1 A2 A1 A2 | A1 A2 A1 A2 A1 A2 G2 E2 | F2 F3 F2 F3 F2 F3 F2 F3 | G2 G3 G2 G3 G2 G3 D2 G2 |
        D2 D3 D2 D3 D2 D3 D2 D3 | F2 F3 F2 F3 F2 F3 C2 F2 | C2 C3 C2 C3 C2 C3 C2 C3 | E2 E3 E2 E3 G2 G3 E2 B1
        """;

    const string Chords = """
        G3+C4+E4 - . G3+C4+E4 | . G3+C4+E4 - . | A3+C4+E4 - . A3+C4+E4 | . G3+B3+D4 - . |
        A3+C4+F4 - . A3+C4+F4 | . A3+C4+E4 - . | G3+C4+E4 - . G3+C4+E4 | . G3+B3+D4 - .
        """;

    const string Tune = """
        E5 - . E5 . D5 C5 . | A4 - - . . C5 D5 . | E5 - . E5 . G5 E5 . | D5 - - . . . . .   |
        F5 - . F5 . E5 D5 . | C5 - - . . A4 C5 . | E5 - . G5 . E5 C5 . | B4 - - . . . . .   |
        A5 - . A5 . G5 E5 . | A5 - - . C6 . B5 . | A5 - . A5 . G5 F5 . | G5 - - . . D5 E5 . |
        F5 - . A5 . F5 D5 . | C5 - . F5 . A5 - . | G5 - . E5 . C5 E5 . | B4 - - . D5 - . .
        """;

    const string Arpeggio = """
        A4 E5 A5 E5 C6 A5 E5 C5 | A4 E5 A5 E5 C6 A5 E5 C5 | A4 F5 A5 F5 C6 A5 F5 C5 | B4 D5 G5 D5 B5 G5 D5 B4 |
        A4 D5 A5 F5 D6 A5 F5 D5 | A4 F5 A5 F5 C6 A5 F5 C5 | G4 E5 G5 E5 C6 G5 E5 C5 | B4 E5 G5 E5 B5 G5 E5 B4
        """;

    public static ISound[] Layers() =>
    [
        Layer(loudness: -26.5f,
            new Part(Synth, $"{BassLine} | {BassLine}", 0.5f),
            new Part(Kick, "x x x x", 0.5f),
            new Part(Shaker, ". x . x . x . x", 0.3f, pan: 0.35f)),
        Layer(loudness: -26.5f,
            new Part(Brass, Tune, 0.35f, pan: 0.2f),
            new Part(Keys, Chords, 0.22f, pan: -0.35f)),
        Layer(loudness: -31,
            new Part(Synth, $"{Arpeggio} | {Arpeggio}", 0.25f, pan: -0.45f),
            new Part(Snare, ". x . x", 0.6f),
            new Part(Shaker, "o o x o o o x o o o x o o o x o", 0.2f, pan: 0.5f),
            new Part(Cymbal, "x | . | . | . | . | . | . | .", 0.3f, pan: 0.3f)),
    ];

    static Score Layer(float loudness, params Part[] parts) => new(Tempo, loudness, parts) { Loops = true, Echo = new(0.7f, 0.25f) };
}
