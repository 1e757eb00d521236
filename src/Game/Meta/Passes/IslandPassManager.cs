namespace Game;

/// <summary>Joins the island pass's levels with what the player has taken of them. Its popup grants the rewards.</summary>
public sealed class IslandPassManager : Script, ISaveMigratable, IPostInitializable
{
    const string PassProgressFileName = "ipProgress.dat";

    public IslandPassConfig PassConfig = new();

    /// <summary>By <see cref="PassType"/>.</summary>
    public List<RewardToSprite> RewardSprites = [];

    Dictionary<int, int> stageIndexes = [];

    public event Action<int>? OnRemainingRewardAmountChanged;

    public static IslandPassModelController Pass => PlayerProfile.GetModelController<IslandPassModelController>();

    public Task MigrateAsync(CancellationToken token)
    {
        if (MigrationExtensions.GetFromFileAndDelete(PassProgressFileName, out List<IslandPassSaveData>? old))
            Pass.SetPassProgress(old);
        return Task.CompletedTask;
    }

    public Task PostInitializeAsync()
    {
        stageIndexes = PassConfig.PassRewards.Index().ToDictionary(entry => entry.Item.Level, entry => entry.Index);
        return Task.CompletedTask;
    }

    /// <summary>Working copies. A saved level that the table no longer has stays in the profile, unseen.</summary>
    public List<IslandPassEntryData> GetPassEntries()
    {
        var entries = PassConfig.PassRewards.ConvertAll(entry => new IslandPassEntryData(entry));
        foreach (var saved in Pass.GetPassProgress())
        {
            if (!stageIndexes.TryGetValue(saved.Level, out int index)) continue;
            var entry = entries[index];
            (_, entry.IsFreeCollected, entry.IsGoldenCollected, entry.IsEpicCollected) = saved;
        }
        return entries;
    }

    public void UpdatePassProgress(IslandPassEntryData entry) => Pass.SetPassProgress(Pass.GetPassProgress().WithRecord(
        new(entry.Level, entry.IsFreeCollected, entry.IsGoldenCollected, entry.IsEpicCollected), saved => saved.Level == entry.Level));

    public (bool Golden, bool Epic) IsPassBought() => Pass.GetPassState();
    public void SetGoldenPassBought(bool bought) => Pass.SetGoldPassState(bought);
    public void SetEpicPassBought(bool bought) => Pass.SetEpicPassState(bought);

    public int CalculateGloryLevel() => ServiceLocator.GetManager<TrophyManger>().GetStanding().Level;

    /// <summary>Counts the rewards that are reached, on a track that the player has, and not collected, and announces the number.</summary>
    public void UpdateReceivedRewardCount()
    {
        var (golden, epic) = IsPassBought();
        int level = CalculateGloryLevel();
        var reached = GetPassEntries().FindAll(entry => entry.Level <= level);
        OnRemainingRewardAmountChanged?.Invoke(reached.Count(entry => !entry.IsFreeCollected)
            + reached.Count(entry => golden && !entry.IsGoldenCollected)
            + reached.Count(entry => epic && !entry.IsEpicCollected));
    }
}

public enum PassType { Free = 0, Golden = 1, Epic = 2 }
