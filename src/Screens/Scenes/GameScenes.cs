/*
 * Names the scenes by address, maps battle modes to them, and registers under those same addresses
 * the code that builds each one.
 */
namespace Screens;

/// <summary>The scenes that the game switches between.</summary>
public static class GameScenes
{
    public const string Lobby = "scenes/lobby", Training = "scenes/training", Arcade = "scenes/arcade",
        InfinityMap = "scenes/infinity-map", Escort = "scenes/escort", Empty = "scenes/empty";

    public static ScenesContainer Battles { get; } = new()
    {
        SceneReferenceByMode =
        {
            [GameModeType.OnBoarding] = Training,
            [GameModeType.Arcade] = Arcade,
            [GameModeType.InfinityMap] = InfinityMap,
            [GameModeType.Escort] = Escort,
        },
    };

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddScene(GameContent.FirstScene, BootScene.Build);
        catalogue.AddScene(Lobby, LobbyScene.Build);
        catalogue.AddScene(Training, TrainingScene.Build);
        // A setup places objects in its constructor, so it is made inside the lambda, when the
        // scene is built. Made outside, it would place them during registration and be shared by
        // later visits.
        catalogue.AddScene(Arcade, () => ArcadeScene.Build(new LandSetup()));
        catalogue.AddScene(InfinityMap, () => ArcadeScene.Build(new EndlessSetup()));
        catalogue.AddScene(Escort, EscortScene.Build);
        catalogue.AddScene(Empty, () => { });
    }
}
