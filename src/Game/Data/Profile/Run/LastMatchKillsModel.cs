namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The enemies killed in the latest battle, for its result screen.</summary>
public sealed class LastMatchKillsModel : Model
{
    public List<EnemyKillCount> LastMatchKills = [];
}
