using Game;

namespace Content;

/// <summary>What lies over the garage.</summary>
static class LobbyPage
{
    public static SceneObject Build() => Ui.Screen(ScreenType.Lobby, Ui.Phone(), new GUIScreen());
}
