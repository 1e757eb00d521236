namespace Game;

public static class EnergyAds
{
    /// <summary>What an advertisement for energy pays, and one view less of its allowance.</summary>
    public static void RestoreEnergyFromAd(this EnergyModelController energy)
    {
        Prizes.Give(new Prize.Energy(ServiceLocator.GetManager<BalanceManager>().EnergyRewardForAds));
        energy.GetEnergyData().PostponeRestoring();
        AdAllowance.OfEnergy(energy).TryUse();
    }
}
