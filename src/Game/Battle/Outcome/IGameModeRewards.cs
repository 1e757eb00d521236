namespace Game;

/// <summary>What a battle pays. Each call makes a new list; the caller grants it.</summary>
public interface IGameModeRewards
{
    /// <summary>What a defeat would pay now. To ask changes nothing.</summary>
    List<Loot> GetLoseRewards();

    /// <summary>Also books the victory, so ask once.</summary>
    List<Loot> GetWinRewards();
}
