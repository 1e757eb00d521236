using ActionKit;

namespace Game;

/// <summary>
/// Brings the cargo into the battle, lays out what it carries for each leg, and brings it back with the player's revival.
/// </summary>
public sealed class CargoHolder : Script, IBusListener<LevelEvent>
{
    /// <summary>The share of its health with which the cargo comes back.</summary>
    const float ReviveHealthPercentage = 0.25f;

    public EnemySpawnContext SpawnContext = null!;
    public CargoPlayerAwaitingObserver CargoPlayerAwaiting = null!;

    /// <summary>From the cargo to its pickups.</summary>
    public Vector3 PickablesSpawnOffset;

    int suppliedStage = -1;

    /// <summary>From the cargo's death until it is back.</summary>
    TimelineHold? mourning;

    public Signal OnCargoDead { get; } = new();
    [Dormant] public Signal OnCargoRevived { get; } = new();

    public CargoObject Cargo { get; private set; } = null!;

    /// <summary>A broken one is saved as it comes back; a <see cref="FallenRecorder"/> breaks it again if it hasn't yet.</summary>
    public float HealthToSave => Cargo.Health.IsDead ? RevivedHealth : Cargo.Health.Current;

    float RevivedHealth => Cargo.Health.Maximum * ReviveHealthPercentage;

    static EscortModeManager Escort => ServiceLocator.GetManager<EscortModeManager>();

    public void Initialize(EscortLocation location)
    {
        Cargo = Objects.Create<CargoObject>(location.CargoObject);
        var health = Cargo.Health;
        health.Maximum = Escort.GetInitialCargoHealth(Escort.SelectedMissionIndex);
        health.Died.Add(HandleDeath);
        ComeToLife(health.Maximum);
    }

    /// <summary>For a saved mission, once its timeline goes on.</summary>
    /// <param name="share">Of its health, that the cargo still had.</param>
    public void Resume(float share)
    {
        var health = Cargo.Health;
        health.Initial = health.Current = MathF.Min(share, 1) * health.Maximum;
        health.Spare(SavedBattle.Grace);

        // The pickups of a leg that was already due are in the save.
        bool wasDue = SpawnContext.RemainingSpawnElements.Any(element =>
            element is CargoElement { IsStop: false } && element.StartTime <= SpawnContext.ElapsedTime);
        if (wasDue) suppliedStage = SpawnContext.CurrentStageIndex + 1;
    }

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind != LevelEventKind.RespawnStarted || !Cargo.Health.IsDead) return;
        ComeToLife(RevivedHealth);
        OnCargoRevived.Raise();
        mourning?.Dispose();
    }

    protected override void OnActivated()
    {
        this.ListenToBus();
        Listen(CargoPlayerAwaiting.OnPlayerAwaitingStarted, SupplyNextLeg);
        Listen(SpawnContext.OnStageChanged, HideIndicator);
        Listen(SpawnContext.OnSpawnEnded, MakeSafe);
    }

    void ComeToLife(float withHealth)
    {
        Cargo.Health.Initial = withHealth;
        Cargo.Health.Revive();
        if (ServiceLocator.TryGetManager(out HealthBarManager? bars)) bars.AssignProgressBar(Cargo.Character);
        Cargo.HealthBar?.Initialise();
        ServiceLocator.GetManager<EntityStorage>().AddEntity(Cargo.Object);
    }

    void HandleDeath(Health health)
    {
        ServiceLocator.GetManager<EntityStorage>().RemoveEntity(Cargo.Object);
        mourning = new(SpawnContext);
        OnCargoDead.Raise();
    }

    void SupplyNextLeg()
    {
        Cargo.SetIndicatorRadiusState(true);
        int stage = SpawnContext.CurrentStageIndex + 1;
        if (stage == suppliedStage) return;
        suppliedStage = stage;
        var supplies = Escort.GetMission(Escort.SelectedMissionIndex).GetPickables(stage);
        PickableSpawnEvent.Trigger(supplies.Items, Cargo.Transform.Position + PickablesSpawnOffset);
    }

    void HideIndicator() => Cargo.SetIndicatorRadiusState(false);

    /// <summary>The mission is won: stragglers must not spoil that.</summary>
    void MakeSafe() => Cargo.Health.Immune = true;
}
