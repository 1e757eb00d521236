namespace Game;

/// <summary>
/// Keeps the cargo where the timeline says: it goes by the clock alone, so nothing can hold it up or push it off its path.
/// </summary>
public sealed class CargoMover : Script, IBattleParticipant
{
    public CargoHolder CargoHolder = null!;
    public EnemySpawnContext SpawnContext = null!;

    CargoPath path = null!;
    CargoSchedule? schedule;

    public void JoinBattle(BattleStart start)
    {
        (path, schedule) = (Objects.First<CargoPath>()!, new CargoSchedule(SpawnContext));
        Place(schedule);
        CargoHolder.Cargo.SetIndicatorRadiusState(!schedule.HasSetOff);
    }

    protected override void OnFrame(float dt)
    {
        if (schedule is not null) Place(schedule);
    }

    void Place(CargoSchedule schedule)
    {
        var leg = path.GetSpline(SpawnContext.CurrentStageIndex);
        float share = schedule.IsMoving ? schedule.Progress : schedule.HasSetOff ? 1 : 0;
        CargoHolder.Cargo.Transform.Position = leg.Position(share);
        CargoHolder.Cargo.SetRotation(Quaternion.LookRotation(leg.Tangent(share)));
    }
}
