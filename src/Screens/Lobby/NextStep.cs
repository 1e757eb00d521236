using static Game.ServiceLocator;

namespace Screens;

/// <summary>Names the robot and the land that is next, and what the player gains by either.</summary>
public sealed class NextStep : Badges
{
    /// <summary>How large the land is, in a tall window and a wide one.</summary>
    const float LandSize = 270, WideLandSize = 430;

    /// <summary>The robot's name, from the middle of a wide window.</summary>
    const float WideNameX = -800, WideNameY = 0;

    Label robotName = null!, robotLevel = null!, landNameText = null!;

    UpgradeCall upgrade = null!;
    RobotPromise promise = null!;
    Image landImage = null!;

    /// <summary>Shows from the moment that a land opens until the player has seen it on the map.</summary>
    SceneObject newLandMark = null!;

    public override void Refresh()
    {
        var robot = GetManager<VehicleManager>().GetSelectedRobot();
        robotName.Text = GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
        robotLevel.Text = Texts.Format("Level", new RobotStanding(robot).Level);
        upgrade.Show(robot);
        promise.Show();

        var lands = GetManager<LandsManager>();
        var land = lands.All.FindLast(lands.IsLandOpen) ?? lands.All[0];
        landNameText.Text = land.Name;
        land.LandVisual.LandImageReference.SetLoadedSprite(landImage, LifeToken);
        newLandMark.Active = LandsManager.IsNewLandOpen;
    }

    internal SceneObject Robot() => Ui.Box("Robot").Sized(640, 200).Holding(
            Ui.Label(size: 84).As(out robotName).Placed(
                tall: new(new(-150, 0), new(380, 104), Alignment.Right),
                wide: new(new(0, 40), new(420, 104), Alignment.Centre, Scale: 1.6f)),
            Ui.Label().Tinted(Theme.Sky).As(out robotLevel).Placed(
                tall: new(new(215, -10), new(300, 56), Alignment.Left),
                wide: new(new(0, -80), new(420, 56), Alignment.Centre, Scale: 1.4f)),
            UpgradeCall.Build().As(out upgrade).ByShape((it, wide) =>
                it.Pinned(Alignment.Centre, y: wide ? -226 : -128).Scaled(wide ? 1 : 0.86f)))
        .ByShape(
            tall => tall.Pinned(Alignment.Top, y: -LobbyBars.TopHeight - 250),
            wide => wide.Pinned(Alignment.Centre, WideNameX, WideNameY));

    /// <summary>The button that leads to the land, which lights up all around it.</summary>
    internal SceneObject Battle()
    {
        var land = Ui.Icon().As(out landImage).ByShape(
            tall => tall.Sized(LandSize).Pinned(Alignment.Left, x: LandSize * 0.42f, y: 20),
            wide => wide.Sized(WideLandSize).Pinned(Alignment.Top, y: WideLandSize * 0.47f));
        landImage.TakesTouches = true;
        var words = Ui.Box().ByShape((it, wide) => it.Stretched(wide ? Theme.Gap : LandSize - Theme.Gap, Theme.Gap, 0, 0)).Holding(
            Ui.Text("ui.lobby.play", 84).Stretched(0, 0, 18, 86),
            Ui.Label().Stretched(0, 0, 118, 30).As(out landNameText));
        var newLand = LandUIElement.NewMark().Anchored(Alignment.TopRight, y: 50).As(out newLandMark);
        return Ui.Box("Battle").Holding(
            Ui.Image(Lights.Glow).Tinted(Theme.Gold.WithAlpha(0.8f))
                .ByShape((glow, wide) => glow.Stretched(-170, -170, wide ? -WideLandSize - 170 : -130, -130)),
            RobotPromise.Build().As(out promise).ByShape(
                (it, wide) => it.Pinned(Alignment.Top, y: wide ? WideLandSize + 76 : 128).Scaled(wide ? 1 : 0.9f)),
            Ui.Button(Theme.Yellow, Theme.Radius + Theme.Lift, land, words, newLand).Named("Play").Stretched()
                .Calls<LobbyScreen>(lobby => lobby.OnLandsButtonPressed())
                .With(new Beckon { FirstBeat = 0.05f, SecondBeat = 0.03f }));
    }
}
