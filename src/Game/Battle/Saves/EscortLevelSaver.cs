using Newtonsoft.Json;

namespace Game;

/// <summary>Saves an escort, though not while its cargo is broken: nobody could go on from there.</summary>
public sealed class EscortLevelSaver : LevelSaver
{
    public CargoHolder CargoHolder = null!;
    public CollectedLootContainer CollectedLoot = null!;

    protected override bool CanSave => base.CanSave && !CargoHolder.Cargo.Health.IsDead;

    /// <summary>The clock may have passed a point that the timeline takes in the next frame only: its pickups have yet to come.</summary>
    protected override float ElapsedTime =>
        SpawnContext.RemainingSpawnElements.OfType<CargoElement>().FirstOrDefault() is { IsStop: false, HasCalled: false } next
            ? MathF.Min(SpawnContext.ElapsedTime, MathF.BitDecrement(next.StartTime))
            : SpawnContext.ElapsedTime;

    protected override BattleSaveData NewRecord() => new EscortLevelSaveData
    {
        CurrentCargoHealth = CargoHolder.Cargo.Health.Current,
        LootSaveData = CollectedLoot.GetLootSaveData(),
    };
}

/// <summary>How an escort stood.</summary>
public sealed class EscortLevelSaveData : BattleSaveData
{
    /// <summary>The leg.</summary>
    [JsonProperty(Order = 4), Within(-1, short.MaxValue)] public int CurrentSplineIndex;
    [JsonProperty(Order = 5)] public float CurrentCargoHealth;

    /// <summary>The coins and gems picked up so far.</summary>
    [JsonProperty(Order = 9)] public List<LootSaveData> LootSaveData = [];

    public override int StageIndex { get => CurrentSplineIndex; set => CurrentSplineIndex = value; }

    protected override IEnumerable<string?> Faults() =>
        base.Faults().Prepend(CurrentCargoHealth > 0 ? null : "expected a whole cargo.");
}
