namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The talents, and the free spins of their roulette.</summary>
public sealed class TalentsModel : Model
{
    public int FreeSpinsCount;
    public List<TalentSaveData> TalentsData = [];
}
