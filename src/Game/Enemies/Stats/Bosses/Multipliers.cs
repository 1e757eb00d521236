namespace Game;

/// <summary>How much stronger than its kind a boss is.</summary>
public readonly record struct Multipliers(float HealthMultiplier, float DamageMultiplier);
