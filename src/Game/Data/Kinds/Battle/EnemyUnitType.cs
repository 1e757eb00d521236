namespace Game;

/// <summary>An enemy's rank.</summary>
public enum EnemyUnitType { None = -1, Minion = 0, Shooter = 1, Champion = 2, Miniboss = 3, Boss = 4 }
