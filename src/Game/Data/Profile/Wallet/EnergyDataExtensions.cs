namespace Game;

/// <summary>The rules of energy: its maximum and its timers.</summary>
public static class EnergyDataExtensions
{
    /// <summary>One unit comes back in that time.</summary>
    public const int EnergyRestoreTimeMinutes = 5;

    /// <summary>How long advertisements are locked once their allowance is used up.</summary>
    public const int EnergyAdViewRestoreTimeHours = 12;

    public static int GetEnergyMaxCount() =>
        EnergyModelController.MaxEnergyCount
        + (ServiceLocator.TryGetManager(out TalentsManager? talents) ? (int)talents.GetTalentValue(TalentType.MaxEnergyBonus) : 0);

    public static bool IsEnergyFull(this EnergyModelController energy) => energy.EnergyCount >= GetEnergyMaxCount();

    /// <summary>Negative above the maximum.</summary>
    public static int GetRemainingToAddEnergy(this EnergyModelController energy) => GetEnergyMaxCount() - energy.EnergyCount;

    /// <summary>Below the maximum, moves a restore time that has passed to one period from now, and says whether it did.</summary>
    public static bool UpdateRestoreTimer(this EnergyData data)
    {
        if (data.EnergyCount >= GetEnergyMaxCount() || Clock.Utc <= data.LastUpdateTime) return false;
        data.LastUpdateTime = Clock.Utc.AddMinutes(EnergyRestoreTimeMinutes);
        return true;
    }
}
