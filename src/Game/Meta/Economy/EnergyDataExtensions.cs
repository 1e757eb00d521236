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

    /// <summary>
    /// Below the maximum, lets restoring begin only one period from now, unless it does so already, and says whether it did. Until then
    /// <see cref="EnergyData.LastUpdateTime"/> lies ahead, so that the next unit takes two periods to come.
    /// </summary>
    public static bool PostponeRestoring(this EnergyData data)
    {
        if (data.EnergyCount >= GetEnergyMaxCount() || Clock.Utc <= data.LastUpdateTime) return false;
        data.LastUpdateTime = Clock.Utc.AddMinutes(EnergyData.EnergyRestoreTimeMinutes);
        return true;
    }
}
