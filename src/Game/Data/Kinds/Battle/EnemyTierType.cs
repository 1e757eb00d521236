namespace Game;

/// <summary>One variant of one enemy: the key of the bestiary and of a battle's kill list.</summary>
public readonly record struct EnemyTierType(TierType TierType, ConcreteEnemyType EnemyType);
