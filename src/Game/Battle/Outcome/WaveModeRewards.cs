namespace Game;

/// <summary>Pays for the waves that were cleared, and for a land's first completion.</summary>
public sealed class WaveModeRewards(EnemySpawnContext spawnContext) : IGameModeRewards
{
    static LandsManager Lands => ServiceLocator.GetManager<LandsManager>();

    /// <summary>The random land pays all that its page promised, though it may be fought where fewer waves come.</summary>
    int WavesOfVictory => CurrentRun.Controller.IsRandomLocation ? int.MaxValue : spawnContext.CurrentStageIndex + 1;

    /// <summary>What each wave of the current battle pays, in their order.</summary>
    internal static IEnumerable<List<LandsRewardData>> OfWaves =>
        Lands.GetWaveRewards(CurrentRun.Record.LocationId, CurrentRun.Record.MadnessMode);

    /// <summary>What a battle that is left after so many waves has earned.</summary>
    internal static List<Loot> ForWaves(int waves) => Sum(WaveRewards(waves));

    public List<Loot> GetLoseRewards() => ForWaves(spawnContext.CurrentStageIndex);

    public List<Loot> GetWinRewards() => Sum(WaveRewards(WavesOfVictory)
        .Concat(Lands.GetCompleteRewardsOrEmpty(CurrentRun.Record.LocationId, GameExitType.Win, CurrentRun.Record.MadnessMode)));

    public void BookVictory() => Lands.BookVictory(CurrentRun.Record.LocationId, CurrentRun.Record.MadnessMode);

    static IEnumerable<LandsRewardData> WaveRewards(int waves) => OfWaves.Take(waves).SelectMany(rewards => rewards);

    static List<Loot> Sum(IEnumerable<LandsRewardData> rewards)
    {
        List<Loot> loot = [.. rewards.Select(reward => new Loot(reward.TypeReward, reward.Count))];
        loot.Merge();
        return loot;
    }
}
