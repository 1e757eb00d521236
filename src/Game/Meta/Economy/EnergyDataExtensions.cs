namespace Game;

/// <summary>The rules of energy: its maximum, which talents raise, and how it comes back.</summary>
public static class EnergyDataExtensions
{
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
        data.LastUpdateTime = Clock.Utc.AddMinutes(EnergyData.EnergyRestoreTimeMinutes);
        return true;
    }
}
