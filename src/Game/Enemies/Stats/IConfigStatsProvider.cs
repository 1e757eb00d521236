namespace Game;

/// <summary>What is authored for one kind of enemy.</summary>
public interface IConfigStatsProvider
{
    AssetRef<Template> TemplateReference { get; }
    EnemyUnitType UnitType { get; }

    FullResistance GetFullResistance();
    BestiaryEnemies GetBestiaryEnemies(ConcreteEnemyType type);
    BestiaryEnemyStats GetBestiaryStats(TierType tier);
    AssetRef<Sprite> GetEnemySprite(TierType tier);
    string GetEnemyName(TierType tier);
    string GetEnemyDescription(TierType tier);
}

/// <summary>The tiers of one kind that the bestiary lists.</summary>
public readonly record struct BestiaryEnemies(ConcreteEnemyType EnemyType, EnemyUnitType UnitType, List<BestiaryTierEnemy> TierEnemies);

public readonly record struct BestiaryTierEnemy(TierType TierType);

/// <summary>How far the bestiary's bars are filled, from 0 to 1.</summary>
public readonly record struct BestiaryEnemyStats(float HealthPercentage, float MovementSpeedPercentage, float DamagePerSecondPercentage);
