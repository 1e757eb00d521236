namespace Content.Tests;

/// <summary>Whole screens written with the builders, to be photographed. They also show how a screen is written.</summary>
static class SampleScreens
{
    /// <summary>Terms that only these screens use; each is its own English text.</summary>
    static readonly Dictionary<string, string> Russian = new()
    {
        ["Missions"] = "Задания", ["Offers"] = "Предложения", ["Events"] = "События", ["TO BATTLE"] = "В БОЙ", ["Shop"] = "Магазин",
        ["Robots"] = "Роботы", ["Lands"] = "Земли", ["Gear"] = "Снаряжение", ["Talents"] = "Таланты", ["LEVEL UP!"] = "НОВЫЙ УРОВЕНЬ!",
        ["Choose one"] = "Выберите одно", ["Reroll"] = "Перебросить", ["Rocket Pod"] = "Ракетная установка", ["Nano Frame"] = "Нанокаркас",
        ["Tesla Storm"] = "Буря Теслы", ["Your name"] = "Ваше имя", ["Claim"] = "Забрать награду", ["Daily missions"] = "Ежедневные задания",
        ["<color=green>+1</color> rocket, 20% wider blast"] = "<color=green>+1</color> ракета, взрыв шире на 20%",
        ["<color=green>+15%</color> maximum health"] = "<color=green>+15%</color> к максимальному запасу здоровья робота",
        ["Lightning jumps to <color=yellow>4</color> enemies"] = "Молния перескакивает на <color=yellow>4</color> врагов",
        ["Defeat 200 enemies"] = "Победите 200 противников", ["yes"] = "Да", ["no"] = "Нет",
    };

    public static Catalogue Catalogue()
    {
        var catalogue = new Catalogue();
        var texts = Russian.ToDictionary(pair => pair.Key, pair => new { English = pair.Key, Russian = pair.Value });
        catalogue.Add(TextTable.Address, () => new TextTable().Add(System.Text.Json.JsonSerializer.Serialize(texts), "samples"));
        GameIcons.Register(catalogue);
        GameSounds.Register(catalogue);
        return catalogue;
    }

    public static SceneObject Lobby() => Ui.Canvas("Lobby").Holding(
        Ui.Phone(
            Ui.Row(gap: 44, Ui.Tile(Theme.Yellow, 112, Ui.Label("12", 54)),
                Ui.Counter("icons/energy", 25), Ui.Counter("icons/coin", 12340), Ui.Counter("icons/gem", 480, plus: true))
                .Anchored(Alignment.Top, y: -24),
            Ui.Column(gap: 52,
                Ui.IconButton("icons/trophy", Theme.Blue, 136, "Missions").Holding(Ui.Badge("3")),
                Ui.IconButton("icons/gift", Theme.Purple, 136, "Offers"),
                Ui.IconButton("icons/rocket", Theme.Red, 136, "Events")).Anchored(Alignment.TopLeft, 32, -240),
            Ui.IconButton("icons/settings", Theme.Slate).Anchored(Alignment.TopRight, -32, -240),
            Ui.Column(gap: 0, Ui.Label("ROCKY", 80), Ui.Label("Level 8").Tinted(Theme.Sky)).Anchored(Alignment.Bottom, y: 550),
            Ui.Button("TO BATTLE", Theme.Yellow, Ui.Amount("icons/energy", "5", 52), textSize: 72).Sized(680, 196)
                .Anchored(Alignment.Bottom, y: 320)),
        Ui.TabBar(Ui.Tab("Shop", "icons/shop"), Ui.Tab("Robots", "icons/robot"), Ui.Tab("Lands", "icons/swords", chosen: true),
            Ui.Tab("Gear", "icons/shield"), Ui.Tab("Talents", "icons/star")));

    public static SceneObject Battle()
    {
        var hud = Ui.Canvas("Battle", navigable: false).Holding(
            Ui.Phone(
                Ui.Bar(Theme.Blue, 0.62f, 56).Wide(820).Anchored(Alignment.Top, -10, -48),
                Ui.Tile(Theme.Yellow, 112, Ui.Label("7", 62)).Anchored(Alignment.TopLeft, 40, -22),
                Ui.IconButton("icons/pause", Theme.Slate, 96).Anchored(Alignment.TopRight, -28, -26),
                Ui.Column(gap: 0, Ui.Label("Wave 3/5", 50), Ui.Amount("icons/clock", "01:24", 40)).Anchored(Alignment.Top, y: -120),
                Ui.Label("128", 54).Tinted(Theme.Gold).At(-110, 190),
                Ui.Label("341!", 72).Tinted(Theme.Bad).At(120, 380).Turned(0, 0, 8),
                Ui.Bar(Theme.Green, 0.8f, 32).Wide(184).At(0, -130)),
            Ui.Joystick().Anchored(Alignment.BottomLeft, 90, 80),
            Ui.Disc("icons/rocket", Theme.Red).Anchored(Alignment.BottomRight, -380, 90),
            Ui.Disc("icons/energy", Theme.Purple).Anchored(Alignment.BottomRight, -220, 140).As(out CooldownDial storm),
            Ui.Disc("icons/shield", Theme.Green).Anchored(Alignment.BottomRight, -60, 190).As(out CooldownDial shield));
        storm.Show(3, 9);
        shield.Show(6, 9);
        return hud;
    }

    public static SceneObject Cards() => Battle().Holding(Ui.Overlay(Ui.Column(gap: 32,
        Ui.Image(Lights.Rays).Tinted(Theme.Gold.WithAlpha(0.35f)).Sized(1000).Pinned(Alignment.Top, y: -70),
        Ui.Column(gap: 0, Ui.Title("LEVEL UP!", Theme.HeadlineText), Ui.Text("Choose one")),
        Card("Rocket Pod", "<color=green>+1</color> rocket, 20% wider blast", "icons/rocket", Theme.Red, 2),
        Card("Nano Frame", "<color=green>+15%</color> maximum health", "icons/heart", Theme.Green, 1),
        Card("Tesla Storm", "Lightning jumps to <color=yellow>4</color> enemies", "icons/energy", Theme.Purple, 3),
        Ui.Button("Reroll", Theme.Blue, Ui.Amount("icons/gem", "20")).Wide(440))));

    public static SceneObject Missions() => Lobby().Holding(Ui.Popup("Daily missions", Ui.Column(
        Ui.Box().High(900).Filling().Backed(Plates.Well()).Holding(Ui.List(gap: 16, Enumerable.Range(0, 12).Select(Mission)).Stretched(8)),
        Ui.Row(Ui.Button("no", Theme.Red), Ui.Button("yes", Theme.Green)))));

    public static SceneObject Gallery() => Ui.Canvas("Gallery").Holding(Ui.Column(gap: 28,
        Ui.Grid(8, new(120), 8, Icons(120)),
        Ui.Grid(20, new(48), 4, Icons(48)),
        Ui.Row(Ui.Button("Claim", Theme.Green).Wide(320), Ui.Button("Claim", Theme.Yellow).Wide(320).Disabled(),
            Ui.Button("Reroll", Theme.Purple, Ui.Icon("icons/video")).Wide(320)),
        Ui.Row(Ui.IconButton("icons/back", Theme.Slate), Ui.IconButton("icons/close", Theme.Red),
            Ui.IconButton("icons/reroll", Theme.Blue).Holding(Ui.Badge("128")), Ui.Disc("icons/magnet", Theme.Cyan),
            Ui.Tile(Theme.Orange, 148, "icons/chest").Holding(Ui.Badge(swatch: Theme.Green)), Ui.Stars(3, 5)),
        Ui.Row(Ui.Bar(Theme.Red, 0.03f).Wide(220), Ui.Bar(Theme.Yellow).Wide(220), Ui.Slider(Theme.Green, 0.6f)),
        Ui.Row(gap: 48, Ui.TextField("Your name"), Ui.Counter("icons/key", 1234567)),
        Ui.Column(gap: 8, Ui.Title("Daily missions"), Ui.Label("Съешь ещё булок — 100% > 5+\n日本語 한국어 Ğş Łż", Theme.BodyText),
            Ui.Paragraph("Lightning jumps to <color=yellow>4</color> enemies")).Padded(Theme.Margin).Backed(Plates.Panel(Theme.Slate))));

    static IEnumerable<SceneObject> Icons(float size) =>
        Assets.Catalogue.Entries.Where(entry => entry.Address.Split('/')[0] == "icons").Select(entry => Ui.Icon(entry.Address, size));

    static SceneObject Card(string name, string line, string icon, Swatch swatch, int level) => Ui.Card(Theme.Slate,
        Ui.Row(gap: 32, Ui.Tile(swatch, 184, icon),
            Ui.Column(gap: 4, Ui.Text(name, 54), Ui.Paragraph(line, 34).Aligned(Alignment.Left).Flexible().Filling(), Ui.Stars(level, 5))
                .Aligned(Alignment.Left).Flexible().Filling()).Stretched(32, 32, 28, 36)).Named(name).Sized(920, 260);

    static SceneObject Mission(int number) => Ui.Row(
        Ui.Tile(Theme.Purple, 128, number % 2 == 0 ? "icons/skull" : "icons/target"),
        Ui.Column(gap: 10, Ui.Text("Defeat 200 enemies", 34), Ui.Bar(Theme.Yellow, 1 - number / 12f, 36).Wide(360)).Flexible(),
        Ui.Button("Claim", number == 0 ? Theme.Green : Theme.Slate, textSize: 38).Sized(210, 108))
        .Padded(new Padding(24, 24, 22, 34)).Backed(Plates.Panel(Theme.Night, Theme.SmallRadius));
}
