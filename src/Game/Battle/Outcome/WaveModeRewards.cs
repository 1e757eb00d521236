namespace Game;

/// <summary>Pays for the waves that were cleared, and for a land's first completion.</summary>
/// <param name="collectedLoot">Dormant: no mode of waves pays for what was picked up.</param>
/// <param name="isMadness">The waves pay more. A completion does in every battle that is fought in madness.</param>
public sealed class WaveModeRewards(EnemySpawnContext spawnContext, IEnumerable<Loot>? collectedLoot, bool isMadness) : IGameModeRewards
{
    static LandsManager Lands => ServiceLocator.GetManager<LandsManager>();

    public List<Loot> GetLoseRewards() => Sum(WaveRewards(spawnContext.CurrentStageIndex));

    public List<Loot> GetWinRewards() => Sum(WaveRewards(spawnContext.CurrentStageIndex + 1)
        .Concat(Lands.GetCompleteRewardsOrEmpty(CurrentRun.Record.LocationId, GameExitType.Win, CurrentRun.Record.MadnessMode)));

    IEnumerable<LandsRewardData> WaveRewards(int waves) =>
        Lands.GetWaveRewards(CurrentRun.Record.LocationId, isMadness).Take(waves).SelectMany(rewards => rewards);

    List<Loot> Sum(IEnumerable<LandsRewardData> rewards)
    {
        List<Loot> loot = [.. collectedLoot ?? [], .. rewards.Select(reward => new Loot(reward.TypeReward, reward.Count))];
        loot.Merge();
        return loot;
    }
}
