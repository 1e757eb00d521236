using static Content.Band;

namespace Content;

/// <summary>Getting one's breath back: chords that step down, neither glad nor sad, with room for the coins above them.</summary>
static class ResultMusic
{
    const string Chords = "A3+C4+E4 | G3+B3+D4 | F3+A3+C4 | G3+B3+E4 | A3+C4+E4 | G3+B3+E4 | A3+C4+F4 | G3+C4+D4 G3+B3+D4";

    const string BassLine = "F2 - . C2 | E2 - . B1 | D2 - . A2 | C2 - . G2 | F2 - . C2 | E2 - . B1 | D2 - . F2 | G2 - . G2";

    const string Tune = ". . A4 C5 | B4 - G4 . | . . F4 A4 | G4 - E4 . | . . A4 C5 | E5 - D5 B4 | C5 - A4 F4 | G4 - - .";

    public static ISound[] Layers() =>
    [
        new Score(tempo: 96, loudness: -22,
            new Part(Keys, Chords, 0.22f, pan: -0.3f),
            new Part(Pad, Chords, 0.12f, pan: 0.3f),
            new Part(Vibes, Tune, 0.45f, pan: 0.15f),
            new Part(Bass, BassLine, 0.45f),
            new Part(Shaker, "x o x o x o x o", 0.2f, pan: 0.4f))
        {
            Loops = true, Echo = new(1.5f, 0.3f),
        },
    ];
}
