namespace Game;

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

/// <summary>Keeps the ring over the end of the present leg.</summary>
public sealed class CargoRefillIndicatorHandler : Script, IBattleParticipant
{
    public EnemySpawnContext SpawnContext = null!;
    public CargoRefillIndicator Indicator = null!;
    /// <summary>Above the path.</summary>
    public float YOffset;

    CargoPath? path;
    CargoSchedule schedule = null!;

    public void JoinBattle(BattleStart start) => (path, schedule) = (Objects.First<CargoPath>(), new(SpawnContext));

    protected override void OnLateFrame(float dt)
    {
        if (path is null || Camera.Main is not { } camera || UiRect.Canvas is not { } canvas) return;
        Indicator.SetProgress(schedule.IsMoving ? 0 : schedule.Progress);
        Indicator.SetIsLastIndicator(schedule.IsLastStop);
        var end = path.GetSpline(SpawnContext.CurrentStageIndex).Position(1);
        Indicator.Transform.Position = new(camera.WorldToCanvas(end + Vector3.Up * YOffset, canvas), 0);
    }
}
