namespace Game;

/// <summary>The numbers with which a boss fights.</summary>
public interface IBossStats
{
    float GetHealth();
    List<AbilityData> GetAbilities();
}

/// <summary>The numbers of one tier of a boss.</summary>
public sealed class BossStats : IBossStats
{
    public float Health = 100;

    /// <summary>For a tier that has the abilities of the one before, but hits harder with all of them.</summary>
    public float DamageMultiplier = 1;

    /// <summary>How far the bestiary's bars are filled, from 0 to 1.</summary>
    public float HealthPercentage = 1, MovementSpeedPercentage = 0.8f, DamagePerSecondPercentage = 0.6f;

    public List<AbilityData> Abilities = [];

    public float GetHealth() => Health;
    public List<AbilityData> GetAbilities() => Abilities;

    /// <summary>It shares the abilities.</summary>
    public BossStats Clone() => (BossStats)MemberwiseClone();
}
