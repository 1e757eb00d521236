/*
 * Builds the lobby's top bar as one tree: three counters and the settings button in a row, laid
 * over a ledge. The counters' amounts are bound to a single WalletView, which goes on the bar
 * together with the StatusBar that the button handlers are typed to.
 */
namespace Screens;

/// <summary>Energy with its timer, coins and gems, each with a way to more of it, and the settings.</summary>
public sealed class StatusBar : Component
{
    const float Gap = 28, WideWidth = 1120;

    internal static SceneObject Build()
    {
        var wallet = new WalletView();
        var energy = Counter("icons/energy", PopupType.EnergyPopup).Wide(260).As(out wallet.Energy)
            .Holding(EnergyTimer.Build().Pinned(Alignment.Bottom, y: -Theme.Gap / 2));
        // The badge can be found only after MarkedWhile has put the indicator on the button. The
        // static lambda cannot capture, which keeps the rule that the condition holds nothing of
        // the tree.
        energy.Find("plus")!.MarkedWhile(static () => EnergyPopup.HasGift).Find("Badge")!.Pinned(Alignment.TopRight, x: -3);
        var row = Ui.Row(Gap,
            energy,
            Counter("icons/coin", PopupType.CoinsPopup).Flexible().As(out wallet.Coins),
            Counter("icons/gem", PopupType.GemsPopup).Flexible().As(out wallet.Gems),
            Ui.IconButton("icons/settings", Theme.Slate, 92)
                .Calls<StatusBar>(_ => GUIManager.ShowPopupOnce(PopupType.SettingsPopup))).With(new EvenLetters());
        return Ui.Box("TopBar").Holding(Ui.Ledge(Alignment.TopRight), row.Stretched(Gap + Theme.Lift, Theme.Gap, 0, Theme.Lift))
            .With(wallet).With(new StatusBar())
            .ByShape(
                tall => tall.Across(Alignment.Top, LobbyBars.TopHeight),
                wide => wide.Anchored(Alignment.TopRight).Sized(WideWidth, LobbyBars.TopHeight));
    }

    static SceneObject Counter(AssetRef<Sprite> icon, PopupType source)
    {
        var counter = Ui.Counter(icon, plus: true);
        counter.Find("plus")!.Calls<StatusBar>(_ => GUIManager.ShowPopupOnce(source));
        return counter;
    }
}
