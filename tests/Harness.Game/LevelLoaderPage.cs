using Content;
using Game;

namespace Harness;

/// <summary>The Sandbox's way past the lobby: choose a robot, its level and a map, and play.</summary>
public static class LevelLoaderPage
{
    public const string Name = "levels";

    const string Address = "popups/level-loader";

    static readonly Dictionary<LevelMap, Func<Task>> Ways = new()
    {
        [LevelMap.Forest] = () => GameTest.SwitchToBattle("forest"),
        [LevelMap.Graveyard] = () => GameTest.SwitchToBattle("graveyard"),
        [LevelMap.Desert] = () => GameTest.SwitchToBattle("desert"),
        [LevelMap.RogueLike] = GoToDungeon,
    };

    /// <summary>It opens only in a game that runs on <see cref="Catalogue"/>.</summary>
    public static Sample Sample => Sample.Popup<GUIPopup>(Name, Address, _ => { });

    /// <summary>The game with this page, and with a scene for each map that leads on to its battle.</summary>
    public static Catalogue Catalogue()
    {
        var catalogue = GameContent.Catalogue().WithShelf();
        catalogue.AddTemplate(Address, Build);
        foreach (var (map, enter) in Ways) catalogue.AddScene($"{map}", () => GoOn(enter).Forget());
        return catalogue;
    }

    static SceneObject Build()
    {
        var collector = new ConfigCollector
        {
            RobotSelection = new(),
            RobotLevelSelection = new(),
            LocationSelection = new() { Levels = [.. Ways.Keys] },
            LevelLoader = new() { Config = new() },
        };
        var start = Ui.Button("cheats.loader.start", Theme.Green).Named("Start").Calls<ConfigCollector>(it => it.Collect());
        var content = Ui.Column(
            Ui.Paragraph("cheats.loader.robot"),
            collector.RobotSelection.Picker("robot"),
            Ui.Paragraph("cheats.loader.level"),
            Ui.Picker("level").As(out collector.RobotLevelSelection.Dropdown).With(collector.RobotLevelSelection),
            Ui.Paragraph("cheats.tab.map"),
            Ui.Picker("map").As(out collector.LocationSelection.Dropdown).With(collector.LocationSelection),
            start);
        return Ui.Popup(PopupType.None, "cheats.loader.title", content.With(collector.LevelLoader).With(collector), new GUIPopup());
    }

    // The map's scene is still being built: the switch must begin after that, and outlive it.
    static async Task GoOn(Func<Task> enter)
    {
        await Tasks.NextFrame(CancellationToken.None);

        // The robot's body and gun follow the level that all robots share.
        VehicleManager.Robots.KeepLevel(CurrentRun.Record.RobotLevel);
        await enter();
    }

    /// <summary>The dungeon has its own note of the robot.</summary>
    static Task<bool> GoToDungeon()
    {
        CustomPlayerPrefs.SetInt(GamePrefs.PLAYER_TYPE_MAP, CurrentRun.Record.RobotTypeIndex);
        CustomPlayerPrefs.SetInt(GamePrefs.PLAYER_LEVEL_MAP, CurrentRun.Record.RobotLevel);
        return ServiceLocator.GetManager<ApplicationManager>().SwitchToScene(ExcursionScenes.Dungeon);
    }
}
