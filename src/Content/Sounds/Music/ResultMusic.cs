using static Content.Band;

namespace Content;

/// <summary>Getting one's breath back: chords that step down, neither glad nor sad, with room for the coins above them.</summary>
static class ResultMusic
{
    static readonly Melody steps = new("Fmaj7 | Em7 | Dm7 | Cmaj7 | Fmaj7 | Em7 | Dm7 | Gsus G",
        ". . A4 C5 | B4 - G4 . | . . F4 A4 | G4 - E4 . | . . A4 C5 | E5 - D5 B4 | C5 - A4 F4 | G4 - - .");

    static readonly Musician keys = new(Keys, -22.5f, -0.3f), pad = new(Pad, -30.5f, 0.3f), vibes = new(Vibes, -19.5f, 0.15f);
    static readonly Musician bass = new(Bass, -24, Lowest: "B1"), shaker = new(Shaker, -37.5f, 0.4f);

    public static Section[] Sections() => [Play(vibes.Plays(steps.Tune)), Play(vibes.Follows(steps, ". 5 6 7 | .", louder: -4))];

    static Section Play(Part lead) => steps.Record(new Pace(96), new Echo(1.4f, 0.3f),
    [
        lead, keys.Follows(steps, "c - - -"), pad.Follows(steps, "c - - -"),
        bass.Follows(steps, "b - . f"), shaker.Plays("x o x o x o x o"),
    ]);
}
