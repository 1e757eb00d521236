namespace Screens;

/// <summary>A ring over the cargo's next stop, which fills while the cargo stands there.</summary>
public sealed class CargoRefillIndicator : RefillIndicator
{
    const float Size = 104, Rim = 12;

    /// <summary>The second lies behind the progress and fills with it.</summary>
    Image background = null!, backgroundProgress = null!;

    /// <summary>Stands for the way that is still to go.</summary>
    SceneObject wayToGo = null!;

    public static SceneObject Build()
    {
        var ring = new CargoRefillIndicator();
        var clock = Ui.Image(Plates.Rounded(Size / 2)).Named("StopRing").Sized(Size).As(out ring.background)
            .ByShape((it, wide) => it.Scaled(wide ? 1.5f : 1))
            .Holding(
                Ui.Image(Plates.Rounded(Size / 2)).Tinted(Theme.Gold.WithAlpha(0.35f)).Stretched().As(out ring.backgroundProgress),
                Ui.Image(Plates.Rounded(Size / 2 - Rim / 2)).Tinted(Theme.Gold).Stretched(Rim / 2).As(out ring.Filling),
                Ui.Image(Plates.Face(Theme.Night, Size / 2 - Rim, glossy: false)).Stretched(Rim),
                Ui.Icon("icons/flag", 58),
                Ui.Image(Plates.Face(Theme.Night, Size / 2 - Rim, glossy: false)).Stretched(Rim).As(out ring.wayToGo)
                    .Holding(Ui.Icon("icons/stop", 60)))
            .With(ring);
        ring.Filling.FillMethod = ring.backgroundProgress.FillMethod = FillMethod.Round;
        return clock;
    }

    public override void SetProgress(float progress)
    {
        base.SetProgress(progress);
        backgroundProgress.Fill = progress;
    }

    public void SetIsLastIndicator(bool isLast)
    {
        wayToGo.Active = !isLast;
        background.Colour = isLast ? Theme.Orange.Bottom.WithAlpha(0.75f) : Theme.Ink.WithAlpha(0.6f);
    }
}

/// <summary>Keeps the ring over the end of the present leg, or on the edge of the picture towards it.</summary>
public sealed class CargoRefillIndicatorHandler : Script, IBattleParticipant
{
    /// <summary>Above the path.</summary>
    const float YOffset = 5.4f;

    /// <summary>Canvas units that it keeps from the sides, and from the displays above and below.</summary>
    static readonly Vector2 Margin = new(100, 325);

    EnemySpawnContext spawns = null!;
    CargoRefillIndicator ring = null!;
    CargoPath? path;
    CargoSchedule schedule = null!;

    public static void Add(BattleSetup setup) => setup.Hud.Elements.Add(
        Ui.Canvas("OverCargo", BattleHud.DisplayOrder - 1, navigable: false).Holding(
            CargoRefillIndicator.Build().As(out CargoRefillIndicator ring)
                .With(new CargoRefillIndicatorHandler { spawns = setup.Spawns, ring = ring })));

    public void JoinBattle(BattleStart start) => (path, schedule) = (Objects.First<CargoPath>(), new(spawns));

    protected override void OnLateFrame(float dt)
    {
        if (path is null || Camera.Main is not { } camera || UiRect.Canvas is not { } canvas) return;
        ring.SetProgress(schedule.IsMoving ? 0 : schedule.Progress);
        ring.SetIsLastIndicator(schedule.IsLastStop);
        var end = path.GetSpline(spawns.CurrentStageIndex).Position(1);
        var most = canvas.Size / 2 - Margin;
        ring.Transform.Position = new(Vector2.Clamp(camera.WorldToCanvas(end + Vector3.Up * YOffset, canvas), -most, most), 0);
    }
}
