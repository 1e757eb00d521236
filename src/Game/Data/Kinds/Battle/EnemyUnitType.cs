namespace Game;

/// <summary>An enemy's rank in the album and the results. A Miniboss is a big one of the common crowd, and no boss.</summary>
public enum EnemyUnitType { None = -1, Minion = 0, Shooter = 1, Champion = 2, Miniboss = 3, Boss = 4 }
