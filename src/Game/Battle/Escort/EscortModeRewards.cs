using ActionKit;

namespace Game;

/// <summary>
/// Pays for what was picked up, and for the mission's new goals. Without a new one a victory is worth as much as a defeat.
/// </summary>
/// <param name="cargo">Its health decides about the stars.</param>
public sealed class EscortModeRewards(Health cargo, EnemySpawnContext spawnContext, CollectedLootContainer? collectedLoot)
    : IGameModeRewards
{
    static EscortModeManager Escort => ServiceLocator.GetManager<EscortModeManager>();

    EscortMissionResult Victory => new(
        Escort.SelectedMissionIndex, GameExitType.Win, spawnContext.EndTime - spawnContext.ElapsedTime,
        cargo.IsDead ? 0 : cargo.Current / cargo.Maximum);

    /// <summary>What an escort that has arrived nowhere has earned.</summary>
    internal static List<Loot> ForLoss(IEnumerable<Loot> collected) => Sum(collected, Escort.GetLoseRewards(Escort.SelectedMissionIndex));

    public List<Loot> GetWinRewards() => Escort.GetCompleteRewardsOrEmpty(Victory) is [_, ..] earned
        ? Sum(collectedLoot?.CollectedLoots, earned)
        : GetLoseRewards();

    public void BookVictory() => Escort.BookVictory(Victory);

    public List<Loot> GetLoseRewards() => ForLoss(collectedLoot?.CollectedLoots ?? []);

    static List<Loot> Sum(IEnumerable<Loot>? collected, IEnumerable<RewardData> rewards)
    {
        List<Loot> loot = [.. collected ?? [], .. rewards.Select(reward => new Loot(reward.Type, reward.Amount))];
        loot.Merge();
        return loot;
    }
}
