namespace Game;

/// <summary>The energy and its two timers.</summary>
public sealed class EnergyData
{
    /// <summary>Advertisements for energy that may be watched before they are locked.</summary>
    public const int AdAllowance = 5;

    /// <summary>Rewards may take it past the maximum.</summary>
    public int EnergyCount;

    /// <summary>Since when energy is being restored.</summary>
    [EndsWait(EnergyDataExtensions.EnergyRestoreTimeMinutes / 60.0)] public DateTime LastUpdateTime;

    public int RemainingAdViewedCount;

    /// <summary>When the allowance may be renewed.</summary>
    [EndsWait(EnergyDataExtensions.EnergyAdViewRestoreTimeHours)] public DateTime AdViewResetTime;
}
