namespace Screens;

/// <summary>A ring that fills while the cargo stands at a stop.</summary>
public sealed class CargoRefillIndicator : RefillIndicator
{
    /// <summary>The second lies behind the progress and fills with it.</summary>
    public Image Background = null!, BackgroundProgress = null!;
    public Colour NonLastBackgroundColour, LastBackgroundColour;
    /// <summary>Stands for the way that is still to go.</summary>
    public SceneObject CenterIcon = null!;

    public override void SetProgress(float progress)
    {
        base.SetProgress(progress);
        BackgroundProgress.Fill = progress;
    }

    public void SetIsLastIndicator(bool isLast)
    {
        CenterIcon.Active = !isLast;
        Background.Colour = isLast ? LastBackgroundColour : NonLastBackgroundColour;
    }
}

/// <summary>Keeps the ring over the end of the present leg, or on the edge of the picture towards it.</summary>
public sealed class CargoRefillIndicatorHandler : Script, IBattleParticipant
{
    public EnemySpawnContext SpawnContext = null!;
    public CargoRefillIndicator Indicator = null!;
    /// <summary>Above the path.</summary>
    public float YOffset;
    /// <summary>Canvas units that it keeps from the sides, and from the displays above and below.</summary>
    public Vector2 Margin;

    CargoPath? path;
    CargoSchedule schedule = null!;

    public void JoinBattle(BattleStart start) => (path, schedule) = (Objects.First<CargoPath>(), new(SpawnContext));

    protected override void OnLateFrame(float dt)
    {
        if (path is null || Camera.Main is not { } camera || UiRect.Canvas is not { } canvas) return;
        Indicator.SetProgress(schedule.IsMoving ? 0 : schedule.Progress);
        Indicator.SetIsLastIndicator(schedule.IsLastStop);
        var end = path.GetSpline(SpawnContext.CurrentStageIndex).Position(1);
        var most = canvas.Size / 2 - Margin;
        Indicator.Transform.Position = new(Vector2.Clamp(camera.WorldToCanvas(end + Vector3.Up * YOffset, canvas), -most, most), 0);
    }
}
