namespace Game;

/// <summary>Carries a damage of its own that grows with its owner.</summary>
public interface IBaseStatsScalable
{
    void SetBaseDamageSource(IBaseStatsSource source);
}

public static class BaseStatsExtensions
{
    extension(BaseStatsData stats)
    {
        /// <summary>What an ability's damage is multiplied by: the owner's base damage and the player's talent.</summary>
        public float AbilityDamageFactor => stats.Damage * TalentsExtensions.GetAbilityDamageMultiplier();
    }
}
