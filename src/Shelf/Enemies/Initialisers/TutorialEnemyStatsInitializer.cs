namespace Game;

/// <summary>The same for the enemies of a tutorial's waves.</summary>
public sealed class TutorialEnemyStatsInitializer : EnemyStatsInitializer;
