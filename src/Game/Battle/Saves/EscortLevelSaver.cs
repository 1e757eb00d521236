using Newtonsoft.Json;

namespace Game;

/// <summary>Saves an escort.</summary>
public sealed class EscortLevelSaver : LevelSaver
{
    public CargoHolder CargoHolder = null!;

    protected override bool HasFallen => base.HasFallen || CargoHolder.Cargo.Health.IsDead;

    protected override BattleSaveData NewRecord() => new EscortLevelSaveData();
}

/// <summary>How an escort stood.</summary>
public sealed class EscortLevelSaveData : BattleSaveData
{
    /// <summary>The leg.</summary>
    [JsonProperty(Order = 4), Within(-1, short.MaxValue)] public int CurrentSplineIndex;

    [JsonProperty(Order = 5)] public float CurrentCargoHealth;

    /// <summary>0 in saves of earlier versions, in which a cargo had less health.</summary>
    [JsonProperty(Order = 5)] public float MaximumCargoHealth;

    /// <summary>The coins and gems picked up so far.</summary>
    [JsonProperty(Order = 9)] public List<LootSaveData> LootSaveData = [];

    public override int StageIndex { get => CurrentSplineIndex; set => CurrentSplineIndex = value; }
}
