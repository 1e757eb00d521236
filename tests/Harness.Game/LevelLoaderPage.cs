using Content;
using Game;

namespace Harness;

/// <summary>The Sandbox's way past the lobby: choose a robot, its level and a map, and play.</summary>
public static class LevelLoaderPage
{
    public const string Name = "levels";

    const string Address = "popups/level-loader";

    static readonly Dictionary<LevelMap, string> Lands = new()
    {
        [LevelMap.Forest] = "forest",
        [LevelMap.Graveyard] = "graveyard",
        [LevelMap.Desert] = "desert",
    };

    /// <summary>It opens only in a game that runs on <see cref="Catalogue"/>.</summary>
    public static Sample Sample => Sample.Popup<GUIPopup>(Name, Address, _ => { });

    /// <summary>The game with this page, and with a scene for each map that leads on to the battle of its land.</summary>
    public static Catalogue Catalogue()
    {
        var catalogue = GameContent.Catalogue();
        catalogue.AddTemplate(Address, Build);
        foreach (var (map, land) in Lands) catalogue.AddScene($"{map}", () => Enter(land).Forget());
        return catalogue;
    }

    static SceneObject Build()
    {
        var collector = new ConfigCollector
        {
            RobotSelection = new() { Robots = [.. Enum.GetValues<RobotNameType>().Where(robot => robot != RobotNameType.None)] },
            RobotLevelSelection = new(),
            LocationSelection = new() { Levels = [.. Lands.Keys] },
            LevelLoader = new() { Config = new() },
        };
        var start = Ui.Button("cheats.loader.start", Theme.Green).Named("Start").Calls<ConfigCollector>(it => it.Collect());
        var content = Ui.Column(
            Ui.Paragraph("cheats.loader.robot"),
            Ui.Picker("robot").As(out collector.RobotSelection.Dropdown).With(collector.RobotSelection),
            Ui.Paragraph("cheats.loader.level"),
            Ui.Picker("level").As(out collector.RobotLevelSelection.Dropdown).With(collector.RobotLevelSelection),
            Ui.Paragraph("cheats.tab.map"),
            Ui.Picker("map").As(out collector.LocationSelection.Dropdown).With(collector.LocationSelection),
            start);
        return Ui.Popup(PopupType.None, "cheats.loader.title", content.With(collector.LevelLoader).With(collector), new GUIPopup());
    }

    // The map's scene is still being built: the switch must begin after that, and outlive it.
    static async Task Enter(string land)
    {
        await Tasks.NextFrame(CancellationToken.None);
        await GameTest.SwitchToBattle(land);
    }
}
