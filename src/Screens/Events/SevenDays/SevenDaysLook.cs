namespace Screens;

/// <summary>What the pages of the seven days share: violet plates, the names of the days, and the portrait of their last prize.</summary>
static class SevenDaysLook
{
    /// <summary>The sign of the event's points.</summary>
    public const string Points = "icons/rookie-points";

    public static readonly Swatch Royal = new(0xB872F8, 0x5B34C0), Rows = new(0x7D68BE, 0x56449A), Plate = new(0x463480, 0x30235E);

    /// <summary>Her portrait with ink fine enough for a poster.</summary>
    public static Sprite Alfa { get; } = RobotPortraits.All["alfa"](new IconArt().Finer(0.45f)).ToSprite();

    /// <summary>The word "Day" and its number.</summary>
    public static SceneObject[] DayName(int day, float wordSize, float numberSize) =>
        [Ui.Text("sevenDays.day", wordSize).High(wordSize * 1.2f), Ui.Label($"{day}", numberSize).High(numberSize * 1.15f)];
}
