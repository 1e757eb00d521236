using ActionKit;

namespace Game;

/// <summary>Pays for what was picked up, and for the mission's new goals or its loss.</summary>
/// <param name="cargo">Its health decides about the stars.</param>
public sealed class EscortModeRewards(Health cargo, EnemySpawnContext spawnContext, CollectedLootContainer? collectedLoot)
    : IGameModeRewards
{
    static EscortModeManager Missions => ServiceLocator.GetManager<EscortModeManager>();

    public List<Loot> GetWinRewards() => Sum(Missions.GetCompleteRewardsOrEmpty(new(
        Missions.SelectedMissionIndex, GameExitType.Win, spawnContext.EndTime - spawnContext.ElapsedTime,
        cargo.IsDead ? 0 : cargo.Current / cargo.Maximum)));

    public List<Loot> GetLoseRewards()
    {
        EscortModeManager.NewGoals.Clear();
        return Sum(Missions.GetLoseRewards(Missions.SelectedMissionIndex));
    }

    List<Loot> Sum(IEnumerable<RewardData> rewards)
    {
        List<Loot> loot = [.. collectedLoot?.CollectedLoots ?? [], .. rewards.Select(reward => new Loot(reward.Type, reward.Amount))];
        loot.Merge();
        return loot;
    }
}
