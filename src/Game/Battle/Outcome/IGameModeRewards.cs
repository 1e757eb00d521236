namespace Game;

/// <summary>What a battle pays. Each call makes a new list; the caller grants it.</summary>
public interface IGameModeRewards
{
    List<Loot> GetLoseRewards();

    /// <summary>Also books the land as completed, so ask once.</summary>
    List<Loot> GetWinRewards();
}
