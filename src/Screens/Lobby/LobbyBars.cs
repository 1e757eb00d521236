namespace Screens;

/// <summary>The two bars that the screens of the lobby share. They keep to its edges, so put them straight on the screen.</summary>
static class LobbyBars
{
    /// <summary>How far down the status bar reaches, and how far up the tabs.</summary>
    public const float TopHeight = 144, BottomHeight = 216;

    /// <summary>Where the padlock of a tab hangs: over its icon.</summary>
    static readonly Vector2 TabSign = new(0, 30);

    /// <summary>Energy with its timer, coins, gems and the settings.</summary>
    public static SceneObject Status()
    {
        const float Gap = 48, WideWidth = 1120;
        var wallet = new WalletView();
        var row = Ui.Row(Gap,
            Counter("icons/energy", bar => bar.MoreEnergyButtonClicked()).Wide(290).As(out wallet.Energy)
                .Holding(Timer().Pinned(Alignment.Bottom, y: -Theme.Gap / 2)),
            Counter("icons/coin", bar => bar.MoreCoinsButtonClicked()).Flexible().As(out wallet.Coins),
            Counter("icons/gem", bar => bar.MoreGemsButtonClicked()).Flexible().As(out wallet.Gems),
            Ui.IconButton("icons/settings", Theme.Slate, 92).Sounding(default).Calls<StatusBar>(bar => bar.OnSettingsButtonPressed()));
        return Ui.Box("TopBar").Holding(Ui.Ledge(Alignment.TopRight), row.Stretched(Gap + Theme.Lift, Theme.Gap, 0, Theme.Lift))
            .With(wallet).With(new StatusBar())
            .ByShape(tall => tall.Across(Alignment.Top, TopHeight), wide => wide.Anchored(Alignment.TopRight).Sized(WideWidth, TopHeight));
    }

    /// <summary>The six tabs, with their marks and padlocks.</summary>
    /// <param name="home">The screen that the bar stands on.</param>
    public static SceneObject Bottom(ScreenType home)
    {
        var (bar, badges) = (new BottomBar(), new BottomBarBadges());
        List<SceneObject> tabs = [];
        badges.ShopAlarm = Tab("tab.shop", "icons/shop", bar => bar.OnShopButtonPressed());
        badges.RobotNewIndicator = Screen(ScreenType.SelectVehicle, "tab.robots", "icons/robot", bar => bar.RobotButtonClicked());
        Screen(ScreenType.Lobby, "tab.lobby", "icons/garage", bar => bar.LobbyButtonClicked());
        Tab("tab.lands", "icons/map", bar => bar.OnLandsButtonPressed());
        badges.EquipmentIndicator =
            Screen(ScreenType.EquipmentSelectScreen, "tab.gear", "icons/shield", bar => bar.OnEquipmentButtonPressed());
        tabs[^1].LockedUntil(FeatureTutorialType.Equipment, TabSign);
        badges.TrophyNewIndicator = Tab("tab.talents", "icons/chip", bar => bar.OnTalentsButtonPressed());
        tabs[^1].LockedUntil(FeatureTutorialType.Talents, TabSign);
        return Ui.TabBar(tabs).With(bar).With(badges);

        NewItemsIndicator Screen(ScreenType type, string term, AssetRef<Sprite> icon, Action<BottomBar> press) =>
            Tab(term, icon, press, type == home);

        NewItemsIndicator Tab(string term, AssetRef<Sprite> icon, Action<BottomBar> press, bool isHome = false)
        {
            var tab = Ui.Tab(term, icon, isHome).Sounding(default).With(new BottomBarButton())
                .Calls<BottomBarButton>(button => button.ActivateButton()).Calls(press)
                .Holding(Ui.Indicator().Pinned(Alignment.Top, x: 56, y: -22).As(out NewItemsIndicator indicator));
            tabs.Add(tab);
            bar.NavigateButtons.Add(tab.Require<Button>());
            if (isHome) bar.Home = tab.Require<BottomBarButton>();
            return indicator;
        }
    }

    /// <summary>The time until the next unit of energy, in a small pill.</summary>
    static SceneObject Timer()
    {
        var timer = new EnergyTimer();
        return Ui.Box("EnergyTimer").Sized(132, 44).Holding(Ui.Image(Plates.Rounded(22)).Tinted(Theme.Ink).Stretched().As(out timer.Root)
            .Holding(Ui.Label(size: Theme.SmallText).Tinted(Theme.Sky).Stretched().As(out timer.Text))).With(timer);
    }

    static SceneObject Counter(AssetRef<Sprite> icon, Action<StatusBar> press)
    {
        var counter = Ui.Counter(icon, plus: true);
        counter.Find("plus")!.Sounding(default).Calls(press);
        return counter;
    }
}
