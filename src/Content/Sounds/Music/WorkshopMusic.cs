using static Content.Band;

namespace Content;

/// <summary>A morning in the garage: somebody whistles over a picked guitar.</summary>
static class WorkshopMusic
{
    public static readonly GarageSong Morning = new()
    {
        Pace = new(104, Swing: 0.12f),
        Echo = new(1.2f, 0.25f),
        Verse = new("C | Em | F | G | C | Em | F | G7", """
            G4 C5 . E5 - - D5 C5 | B4 - G4 - - - . .  | A4 C5 . F5 - - E5 C5  | D5 - - - . . . .   |
            G4 C5 . E5 - - G5 E5 | G5 - E5 B4 - - . . | A4 C5 . F5 - E5 D5 C5 | B4 - D5 - G4 - . .
            """),
        Reply = new("C | Em | F | C/E | Dm | C/G | F G | C", """
            G4 C5 . E5 - - D5 C5 | B4 - G4 - - - . .  | A4 C5 . F5 - - G5 A5  | G5 - - - . . . . |
            A5 F5 . D5 - - E5 F5 | G5 - E5 C5 - - . . | A4 C5 F5 E5 D5 - B4 - | C5 - - - . . . .
            """),
        Chorus = new("Am | Em | F | C | Dm | Am | F | G", """
            C5 - E5 A5 - - G5 E5 | G5 - - E5 B4 - . .  | A4 - C5 F5 - - G5 A5  | G5 - - E5 C5 - . . |
            F5 - E5 D5 - - A4 D5 | E5 - C5 A4 - - . C5 | A4 - C5 F5 - E5 D5 C5 | D5 - - - B4 - . .
            """),
        Lull = new("F | C/E | Dm | C | F | C/E | D7 | G", """
            A5 - F5 .  | G5 - . .  | F5 - D5 .   | E5 - . . |
            C5 F5 A5 . | G5 - E5 . | F#5 - D5 C5 | B4 - . .
            """),
        Lead = new(Flute, -21.7f, 0.15f),
        SecondLead = new(Marimba, -19.2f, 0.4f),
        Accompanist = new(Guitar, -23.7f, -0.35f, Lowest: "E3"),
        Figure = "1 2 4 2 3 2 4 2",
        BassLine = "b - f .",
    };
}
