/*
 * Builds two screens from the widget kit with a small catalogue of its own, holding just these
 * texts, the icons and the sounds. Missions and Gallery return whole canvases, made with the
 * private helpers Mission and Icons. The catalogue has to be in use before a gallery is built,
 * because the icons are looked up in it by address.
 */
namespace Content.Tests;

/// <summary>The widgets side by side, and a popup with a list, to be photographed without the game.</summary>
static class SampleScreens
{
    /// <summary>Terms that only these screens use; each is its own English text.</summary>
    static readonly Dictionary<string, string> Russian = new()
    {
        ["Shop"] = "Магазин", ["Gear"] = "Снаряжение", ["Reroll"] = "Перебросить", ["Your name"] = "Ваше имя",
        ["Claim"] = "Забрать награду", ["Daily missions"] = "Ежедневные задания", ["Defeat 200 enemies"] = "Победите 200 противников",
        ["Lightning jumps to <color=yellow>4</color> enemies"] = "Молния перескакивает на <color=yellow>4</color> врагов",
        ["yes"] = "Да", ["no"] = "Нет",
    };

    /// <summary>
    /// Writes the dictionary as JSON, with an English and a Russian text under each term, because
    /// the text table is filled from such a file. The key serves as the English text, so "Shop"
    /// becomes {"English": "Shop", "Russian": "Магазин"}.
    /// </summary>
    public static Catalogue Catalogue()
    {
        var catalogue = new Catalogue();
        var texts = Russian.ToDictionary(pair => pair.Key, pair => new { English = pair.Key, Russian = pair.Value });
        catalogue.Add(TextTable.Address, () => new TextTable().Add(System.Text.Json.JsonSerializer.Serialize(texts), "samples"));
        GameIcons.Register(catalogue);
        GameSounds.Register(catalogue);
        return catalogue;
    }

    /// <summary>
    /// Twelve rows at least 128 high with gaps of 16 need over 1700, so the box of 900 can't show
    /// them all and the list has to scroll.
    /// </summary>
    public static SceneObject Missions() => Ui.Canvas("Missions").Holding(Ui.Popup("Daily missions", Ui.Column(
        Ui.Box().High(900).Filling().Backed(Plates.Well()).Holding(Ui.List(gap: 16, Enumerable.Range(0, 12).Select(Mission)).Stretched(8)),
        Ui.Row(Ui.Button("no", Theme.Red), Ui.Button("yes", Theme.Green)))));

    /// <summary>
    /// The label mixes Cyrillic, Japanese, Korean and accented Latin letters with a bare &gt; sign,
    /// while the paragraph below it holds real colour markup.
    /// </summary>
    public static SceneObject Gallery() => Ui.Canvas("Gallery").Holding(Ui.Column(gap: 28,
        Ui.Grid(8, new(120), 8, Icons(120)),
        Ui.Grid(20, new(48), 4, Icons(48)),
        Ui.Row(Ui.Button("Claim", Theme.Green).Wide(320), Ui.Button("Claim", Theme.Yellow).Wide(320).Disabled(),
            Ui.Button("Reroll", Theme.Purple, Ui.Icon("icons/video")).Wide(320)),
        Ui.Row(Ui.IconButton("icons/back", Theme.Slate), Ui.IconButton("icons/close", Theme.Red),
            Ui.IconButton("icons/up", Theme.Blue).Holding(Ui.Badge("128")),
            Ui.Tile(Theme.Orange, 148, "icons/chest").Holding(Ui.Badge("!", Theme.Green)), Ui.Stars(3, 5)),
        Ui.Row(Ui.Bar(Theme.Red, 0.03f).Wide(220), Ui.Bar(Theme.Yellow).Wide(220), Ui.Slider(Theme.Green, 0.6f)),
        Ui.Row(gap: 48, Ui.TextField("Your name"), Ui.Counter("icons/key", 1234567)),
        Ui.Column(gap: 8, Ui.Title("Daily missions"), Ui.Label("Съешь ещё булок — 100% > 5+\n日本語 한국어 Ğş Łż", Theme.BodyText),
            Ui.Paragraph("Lightning jumps to <color=yellow>4</color> enemies")).Padded(Theme.Margin).Backed(Plates.Panel(Theme.Slate))));

    /// <summary>
    /// Returns the same object, so that it fits into a chain of calls while a layout is built. The
    /// object itself must carry the control.
    /// </summary>
    public static SceneObject Disabled(this SceneObject button)
    {
        button.Require<Control>().Interactable = false;
        return button;
    }

    /// <summary>
    /// Takes the icons from the catalogue by the first part of the address, so a newly registered
    /// one appears in the gallery by itself.
    /// </summary>
    static IEnumerable<SceneObject> Icons(float size) =>
        Assets.Catalogue.Entries.Where(entry => entry.Address.Split('/')[0] == "icons").Select(entry => Ui.Icon(entry.Address, size));

    /// <summary>
    /// The bar shrinks from row to row: full at 0, 0.75 at 3 and about 0.08 at 11. The full row
    /// alone has a green button.
    /// </summary>
    static SceneObject Mission(int number) => Ui.Row(
        Ui.Tile(Theme.Purple, 128, number % 2 == 0 ? "icons/skull" : "icons/target"),
        Ui.Column(gap: 10, Ui.Text("Defeat 200 enemies", 34), Ui.Bar(Theme.Yellow, 1 - number / 12f, 36).Wide(360)).Flexible(),
        Ui.Button("Claim", number == 0 ? Theme.Green : Theme.Slate, textSize: 38).Sized(210, 108))
        .Padded(new Padding(24, 24, 22, 34)).Backed(Plates.Panel(Theme.Night, Theme.SmallRadius));
}
