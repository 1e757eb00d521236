namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The enemies killed in all battles together.</summary>
public sealed class BestiaryEnemyKillsModel : Model
{
    public List<MasteryEnemyKillCount> EnemyKills = [];
}
