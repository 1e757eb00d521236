using static Content.Band;

namespace Content;

/// <summary>The forge: a distorted riff on E over toms, then horns, then all the drums.</summary>
static class InfernoMusic
{
    const float Tempo = 144;

    const string Riff = """
        E2 E2 . E2 F2 . E2 . | E2 E2 . E2 G2 . F2 . | E2 E2 . E2 F2 . E2 . | D2 D2 . D2 F2 - E2 . |
        A2 A2 . A2 C3 . A2 . | G2 G2 . G2 B2 . G2 . | F2 F2 . F2 A2 . F2 . | E2 E2 . E2 F2 E2 D2 .
        """;

    const string Horns = """
        E4 - - - - . B3 . | E4 - . E4 G4 - F4 - | E4 - - - - . B4 . | A4 - . A4 F4 - E4 . |
        A4 - - - C5 - A4 . | B4 - - - G4 - - .  | A4 - . A4 C5 - A4 F4 | E4 - - - - . . . |
        B4 - . B4 C5 - B4 . | E5 - - - D5 - C5 . | B4 - . B4 C5 - B4 . | D5 - - - A4 - - . |
        E5 - . E5 C5 - A4 . | D5 - . D5 B4 - G4 . | C5 - A4 - F4 - A4 . | B4 - - - E4 - - .
        """;

    const string Blows = """
        E3+B3 . . E3+B3 | . | E3+B3 . . E3+B3 | D3+A3 . . . | A3+E4 . . A3+E4 | G3+D4 . . G3+D4 | F3+C4 . . F3+C4 | E3+B3 . . .
        """;

    public static ISound[] Layers() =>
    [
        Layer(loudness: -25,
            new Part(Fuzz, $"{Riff} | {Riff}", 0.4f),
            new Part(Tom, "E2 . . E2 . . B2 . | E2 . . E2 . E3 B2 G2", 0.6f, pan: -0.25f)),
        Layer(loudness: -26,
            new Part(Brass, Horns, 0.4f, pan: 0.25f),
            new Part(Kick, "x . x . x . x o", 0.7f)),
        Layer(loudness: -29,
            new Part(Fuzz, $"{Blows} | {Blows}", 0.16f, pan: -0.4f),
            new Part(Snare, ". x . x | . x . x | . x . x | . . . . x . . . . . o o x . x x", 0.7f),
            new Part(Tom, ". | . . . . . . . . . . B3 B3 G3 . E3 .", 0.5f, pan: 0.4f),
            new Part(Cymbal, "x | . | . | .", 0.35f, pan: 0.3f)),
    ];

    static Score Layer(float loudness, params Part[] parts) => new(Tempo, loudness, parts) { Loops = true, Echo = new(0.6f, 0.15f) };
}
