using System.Collections;

namespace Screens;

/// <summary>
/// The six tabs that lead from one screen of the lobby to another, with their marks and padlocks. It takes one press, and the next when
/// that has led back.
/// </summary>
public sealed class BottomBar : Script
{
    /// <summary>Real seconds after it appears before it takes a press.</summary>
    const float DelayToActive = 0.2f;

    /// <summary>Where the padlock of a tab hangs: on its upper edge, clear of its icon and its name.</summary>
    static readonly Vector2 TabSign = new(0, 80);

    /// <summary>The tab of the screen that it stands on.</summary>
    internal BottomBarButton? Home;

    readonly List<Button> navigateButtons = [];

    internal bool CanNavigate { get; private set; }

    internal static SceneObject Build(ScreenType home)
    {
        var (bar, badges) = (new BottomBar(), new BottomBarBadges());
        List<SceneObject> tabs = [];
        badges.ShopAlarm = Tab("tab.shop", "icons/shop", it => it.OnShopButtonPressed(), Ui.Indicator());
        tabs[^1].Holding(OnCorner(Ui.QuietIndicator()).As(out badges.ShopGifts));
        badges.RobotNewIndicator =
            Screen(ScreenType.SelectVehicle, "tab.robots", "icons/robot", it => it.RobotButtonClicked(), Ui.Indicator);

        // The trophy road begins in the garage.
        badges.TrophyNewIndicator =
            Screen(ScreenType.Lobby, "tab.lobby", "icons/garage", it => it.LobbyButtonClicked(), () => Ui.QuietIndicator());
        badges.LandsIndicator = Tab("tab.lands", "icons/map", it => it.OnLandsButtonPressed(), Ui.QuietIndicator());
        badges.EquipmentIndicator = Screen(
            ScreenType.EquipmentSelectScreen, "tab.gear", "icons/gear", it => it.OnEquipmentButtonPressed(), () => Ui.QuietIndicator());
        tabs[^1].LockedUntil(FeatureTutorialType.Equipment, TabSign, scale: 0.75f);
        badges.TalentsIndicator = Tab("tab.talents", "icons/chip", it => it.OnTalentsButtonPressed(), Ui.QuietIndicator());
        tabs[^1].LockedUntil(FeatureTutorialType.Talents, TabSign, scale: 0.75f);
        return Ui.TabBar(tabs).With(bar).With(badges);

        // The screen itself shows what its tab would only announce.
        NewItemsIndicator? Screen(ScreenType type, string term, AssetRef<Sprite> icon, Action<BottomBar> press, Func<SceneObject> mark) =>
            Tab(term, icon, press, type == home ? null : mark(), type == home);

        NewItemsIndicator? Tab(string term, AssetRef<Sprite> icon, Action<BottomBar> press, SceneObject? mark = null, bool isHome = false)
        {
            var tab = Ui.Tab(term, icon, isHome).With(new BottomBarButton())
                .Calls<BottomBarButton>(button => button.ActivateButton()).Calls(press);
            if (mark is not null) tab.Holding(OnCorner(mark));
            tabs.Add(tab);
            bar.navigateButtons.Add(tab.Require<Button>());
            if (isHome) bar.Home = tab.Require<BottomBarButton>();
            return mark?.Require<NewItemsIndicator>();
        }

        static SceneObject OnCorner(SceneObject mark) => mark.Pinned(Alignment.Top, x: 56, y: -22);
    }

    protected override void OnActivated()
    {
        SetButtonsInteraction(false);
        Run(WakeAfter(Wait.RealSeconds(DelayToActive)));
    }

    protected override void OnDeactivated() => StopAll();

    void LobbyButtonClicked() => Navigate(GameState.Lobby);
    void RobotButtonClicked() => Navigate(GameState.SelectVehicle);
    void OnEquipmentButtonPressed() => Navigate(GameState.Equipment);
    void OnLandsButtonPressed() => Navigate(Navigation.State, PopupType.LandsPopup);
    void OnTalentsButtonPressed() => Navigate(GameState.Lobby, PopupType.TalentsPopup);
    void OnShopButtonPressed() => Navigate(GameState.Lobby, PopupType.ShopPopup);

    void Navigate(GameState state, PopupType popup = PopupType.None)
    {
        if (!CanNavigate) return;
        bool stays = state == Navigation.State;
        if (stays && popup == PopupType.None) return;

        SetButtonsInteraction(false);
        Navigation.State = state;
        if (popup != PopupType.None) GUIManager.ShowPopupOnce(popup);
        if (stays) Run(WakeAfter(Wait.Until(() => !GUIManager.IsPopupOpen(popup))));
    }

    IEnumerator WakeAfter(Wait wait)
    {
        yield return wait;
        Home?.ActivateButton();
        SetButtonsInteraction(true);
    }

    void SetButtonsInteraction(bool canNavigate)
    {
        CanNavigate = canNavigate;
        foreach (var button in navigateButtons) button.Interactable = canNavigate;
    }
}

/// <summary>One tab of the <see cref="BottomBar"/>. The active one stands raised, and alone.</summary>
public sealed class BottomBarButton : Component
{
    public void ActivateButton() => Require<TabLook>().Choose();
}
