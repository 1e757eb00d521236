namespace Game;

/// <summary>In an escort mission, all enemies are as strong as its table says.</summary>
public sealed class EscortModeEnemyStatsMultiplierSource(int missionIndex) : IEnemyStatsMultiplierSource
{
    public EnemyMultipliers GetMultipliers() => ServiceLocator.GetManager<EscortModeManager>().GetMission(missionIndex).EnemyMultipliers;
}
