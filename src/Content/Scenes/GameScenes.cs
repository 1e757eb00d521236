using Game;

namespace Content;

/// <summary>The scenes that the game switches between.</summary>
public static class GameScenes
{
    public const string Lobby = "scenes/lobby", Arcade = "scenes/arcade", Training = "scenes/training", Empty = "scenes/empty";

    public static ScenesContainer Battles { get; } = new()
    {
        SceneReferenceByMode = { [GameModeType.OnBoarding] = Training, [GameModeType.Arcade] = Arcade },
    };

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddScene(GameContent.FirstScene, BootScene.Build);
        catalogue.AddScene(Lobby, LobbyScene.Build);
        catalogue.AddScene(Arcade, ArcadeScene.Build);
        catalogue.AddScene(Training, TrainingScene.Build);
        catalogue.AddScene(ChestSceneRoot.Address, ChestScene.Build);
        catalogue.AddScene(Empty, () => { });
    }
}
