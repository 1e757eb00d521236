namespace Game;

/// <summary>The energy that battles cost.</summary>
public sealed class EnergyModel : Model
{
    public EnergyData Data = new() { EnergyCount = EnergyModelController.MaxEnergyCount, RemainingAdViewedCount = EnergyData.AdAllowance };
}

/// <summary>The energy and its two timers.</summary>
public sealed class EnergyData
{
    /// <summary>Advertisements for energy that may be watched before they are locked.</summary>
    public const int AdAllowance = 5;

    /// <summary>One unit comes back in that time.</summary>
    public const int EnergyRestoreTimeMinutes = 5;

    /// <summary>How long advertisements are locked once their allowance is used up.</summary>
    public const int EnergyAdViewRestoreTimeHours = 12;

    /// <summary>Rewards may take it past the maximum.</summary>
    public int EnergyCount;

    /// <summary>Since when energy is being restored; after an advertisement for energy, when that goes on.</summary>
    [EndsWait(EnergyRestoreTimeMinutes / 60.0)] public DateTime LastUpdateTime;

    public int RemainingAdViewedCount;

    /// <summary>When the allowance may be renewed.</summary>
    [EndsWait(EnergyAdViewRestoreTimeHours)] public DateTime AdViewResetTime;
}

/// <summary>Adds and spends energy. It knows no cap; spending more than there is changes nothing.</summary>
public sealed class EnergyModelController : ModelController<EnergyModel>
{
    /// <summary>The maximum without talents, and what a new player starts with.</summary>
    public const int MaxEnergyCount = 25;

    [Dormant] public Signal<ChangeableValue<int>> OnEnergyUpdated { get; } = new();

    public int EnergyCount => Model.Data.EnergyCount;
    public DateTime LastUpdateTime { get => Model.Data.LastUpdateTime; set => Set(ref Model.Data.LastUpdateTime, value); }

    public EnergyData GetEnergyData() => Model.Data;

    public void AddEnergy(int amount)
    {
        if (Overdraws(EnergyCount, amount)) return;
        Model.Data.EnergyCount += amount;
        MarkAsDirty();
        OnEnergyUpdated.Raise(new(EnergyCount, amount));
    }

    public void SpendEnergy(int amount) => AddEnergy(-amount);
}
