namespace Screens;

/// <summary>The two bars that the screens of the lobby share. They keep to its edges, so put them straight on the screen.</summary>
static class LobbyBars
{
    /// <summary>How far down the status bar reaches, and how far up the tabs.</summary>
    public const float TopHeight = 144, BottomHeight = 216;
}
