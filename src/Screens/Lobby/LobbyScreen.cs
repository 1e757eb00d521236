using static Game.ServiceLocator;

namespace Screens;

/// <summary>
/// What lies over the garage, and leads to everything else: the player and their wealth above, the way into battle below. In a wide
/// window all keeps to the sides, and the robot has the middle to itself. This part shows it and follows the profile; the others hold
/// its buttons and its offers, and <see cref="LobbyGreetings"/> what opens by itself.
/// </summary>
public sealed partial class LobbyScreen : GUIScreen
{
    /// <summary>Where the camera puts the robot, from the top left of the window.</summary>
    const float RobotX = 0.5f, RobotY = 0.51f;

    const float BattleWidth = 800, BattleHeight = 216, BattleY = LobbyBars.BottomHeight + 64;

    /// <summary>From the edges of a wide window.</summary>
    const float WideMargin = 72;

    /// <summary>On which the robot stands, from the middle of the window.</summary>
    const float TurntableY = -190;

    UiRect turntable = null!;

    static int CompletedIslandsCount => LandsManager.Model.CompletedCount;

    public static SceneObject Build()
    {
        var (lobby, next) = (new LobbyScreen(), new NextStep());
        var profile = ProfileButton.Build().Calls<LobbyScreen>(it => it.OnSquadButtonPressed());
        var page = Ui.Box("Page").Stretched().Holding(
            profile.ByShape(
                tall => tall.Anchored(Alignment.Top, y: -LobbyBars.TopHeight - Theme.Gap),
                wide => wide.Anchored(Alignment.TopLeft, Theme.Margin, -Theme.Gap)),
            next.Robot(),
            next.Battle().Sized(BattleWidth, BattleHeight).ByShape(
                tall => tall.Anchored(Alignment.Bottom, y: BattleY), wide => wide.Anchored(Alignment.BottomRight, -WideMargin, WideMargin)),
            lobby.EventButtons(),
            lobby.OfferButtons(),
            StatusBar.Build(),
            BottomBar.Build(ScreenType.Lobby)
                .Having(out Button robots, "tab.robots").Having(out Button gear, "tab.gear").Having(out Button talents, "tab.talents"),
            Ui.Box("Turntable").Pinned(Alignment.Centre, y: TurntableY).As(out lobby.turntable),
            Ui.Spotlight().As(out SingleSpotTouchBlocker first),
            Ui.Spotlight().As(out SingleSpotTouchBlocker later));
        // Last, since it tells what the buttons have found waiting.
        page.Holding(Ui.Box("NextStep").With(next)).Having(out Button play, "Play").With(new LobbyGreetings(lobby))
            .With(new LobbyScreenTutorialController(first, play, robots))
            .With(new LobbyScreenFeatureController(later, talents, gear));
        return Ui.Screen(ScreenType.Lobby, page, lobby).Widescreen().Focusing(play);
    }

    /// <summary>Shows where the pay of a battle has gone: from the robot's feet to its counters.</summary>
    /// <param name="won">Without what the page of the result has already counted.</param>
    internal static void BringHome(List<Loot> won)
    {
        if (Objects.First<LobbyScreen>() is not { } lobby || lobby.InChildren<WalletView>() is not { } wallet) return;
        var money = won.Select(Prizes.Of).OfType<Prize>().Where(prize => prize is Prize.Coins or Prize.Gems && prize.Amount > 0);
        foreach (var (line, prize) in money.Index()) wallet.Collect(prize, from: lobby.turntable, line);
    }

    protected override void OnActivated()
    {
        Subscribe();
        VehicleManager.Robots.UnlockRobot(RobotNameType.Rocky);
        UpdateChainOfferButton();
        UpdateTreasureGemsOfferButton();
        UpdateNoAdsUI();
        UpdateSevenDaysButton();
    }

    protected override void OnStarted() => GetManager<GarageManager>().SetCameraScreen(RobotX, RobotY, Vector3.Zero);

    void Subscribe()
    {
        var ads = AdErrand.Ads;
        Listen(ads.OnNoAdsStateChanged, UpdateNoAdsUI);
        Listen(SevenDaysManager.OnSevenDaysTasksUpdated, UpdateSevenDaysButton);
        Listen(SevenDaysManager.OnAllDaysCompleted, UpdateSevenDaysButton);
        ListenToChains();
    }

    void UpdateSevenDaysButton() => SevenDaysButton.Active = SevenDaysManager.Model.IsAvailable();
}
