namespace Game;

/// <summary>What a battle pays. To ask changes nothing; each call makes a new list, and the caller grants it.</summary>
public interface IGameModeRewards
{
    /// <summary>What a defeat would pay now.</summary>
    List<Loot> GetLoseRewards();

    /// <summary>What a victory would pay now. The first one pays more, until it is booked.</summary>
    List<Loot> GetWinRewards();

    void BookVictory();
}
