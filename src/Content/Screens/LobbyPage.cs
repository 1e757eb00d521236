/*
 * Builds a small lobby of two parts, a row of counters with the settings button and a large play
 * button, both calling into the one LobbyScreen.
 */
using Game;

namespace Content;

/// <summary>What lies over the garage: the player's counters, the settings and the way into battle.</summary>
static class LobbyPage
{
    public static SceneObject Build() => Ui.Screen(ScreenType.Lobby, Ui.Phone(TopBar(), Play()), new LobbyScreen());

    static SceneObject Play() => Ui.Button("ui.lobby.play", Theme.Yellow, textSize: 72).Named("Play").Sized(680, 196)
        .Anchored(Alignment.Bottom, y: 150).Calls<LobbyScreen>(lobby => lobby.OnLandsButtonPressed());

    /// <summary>
    /// Each counter is captured into the wallet as the row is built, and the wallet is attached to
    /// that finished row. A new counter needs a WalletView field to receive it.
    /// </summary>
    static SceneObject TopBar()
    {
        const float Height = 112, Gap = 36;
        var wallet = new WalletView();
        return Ui.Row(Gap,
                Ui.Counter("icons/energy").As(out wallet.Energy),
                Ui.Counter("icons/coin").As(out wallet.Coins),
                Ui.Counter("icons/gem").As(out wallet.Gems),
                Ui.IconButton("icons/settings", Theme.Slate).Sounding(default).Calls<LobbyScreen>(lobby => lobby.OnSettingsButtonPressed()))
            .Named("TopBar").Across(Alignment.Top, Height, y: -Theme.Gap).With(wallet);
    }
}
