using ActionKit;

namespace Game;

/// <summary>The numbers of one boss, with the battle's multipliers in them.</summary>
public interface IBossTierStatsSource
{
    TierType GetTier();
    IBossTierStats GetBossTierStats();
    IBossStats GetBossStats();
    float GetHealth();
    List<AbilityData> GetAbilities();
    void InvokeAdditionalInitialization(Character character);
}
