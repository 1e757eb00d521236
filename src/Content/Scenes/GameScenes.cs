/*
 * Names the scenes by address and, in Register, ties each address to the method that builds it. An
 * address can be opened through the catalogue only if it is registered here as well as declared.
 */
using Game;

namespace Content;

/// <summary>The scenes that the game switches between.</summary>
public static class GameScenes
{
    public const string Lobby = "scenes/lobby", Arcade = "scenes/arcade", Empty = "scenes/empty";

    /// <summary>No land leads there.</summary>
    public const string Dungeon = "scenes/dungeon", SphereBase = "scenes/sphere-base";

    public static ScenesContainer Battles { get; } = new() { SceneReferenceByMode = { [GameModeType.Arcade] = Arcade } };

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddScene(GameContent.FirstScene, BootScene.Build);
        catalogue.AddScene(Lobby, LobbyScene.Build);
        catalogue.AddScene(Arcade, ArcadeScene.Build);
        catalogue.AddScene(Dungeon, DungeonScene.Build);
        catalogue.AddScene(SphereBase, BaseScene.Build);
        catalogue.AddScene(ChestSceneRoot.Address, ChestScene.Build);
        // Builds nothing, so the address leads to a scene without objects.
        catalogue.AddScene(Empty, () => { });
    }
}
