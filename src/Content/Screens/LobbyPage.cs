using Game;

namespace Content;

/// <summary>What lies over the garage: the player's counters, and the way to the settings.</summary>
static class LobbyPage
{
    public static SceneObject Build() => Ui.Screen(ScreenType.Lobby, Ui.Phone(TopBar()), new LobbyScreen());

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
