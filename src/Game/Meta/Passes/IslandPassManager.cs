/*
 * Lays the player's saved progress over the table of island pass rewards. PostInitializeAsync
 * indexes the table by level, GetPassEntries uses that index to mark fresh entries as collected,
 * and UpdatePassProgress writes one changed entry back to the profile. The level reached comes
 * from the trophies, and WaitingRewards combines it with the bought tracks and the entries.
 */
namespace Game;

/// <summary>Joins the island pass's levels with what the player has taken of them. Its popup grants the rewards.</summary>
public sealed class IslandPassManager : Script, ISaveMigratable, IPostInitializable
{
    const string PassProgressFileName = "ipProgress.dat";

    public IslandPassConfig PassConfig = new();

    /// <summary>
    /// From a level to its position in PassRewards. Until PostInitializeAsync fills it no saved
    /// record finds its entry, so everything looks uncollected; reordering the table afterwards
    /// would mark the wrong entries.
    /// </summary>
    Dictionary<int, int> stageIndexes = [];

    [Dormant] public Signal<int> OnRemainingRewardAmountChanged { get; } = new();

    public static IslandPassModelController Pass => PlayerProfile.GetModelController<IslandPassModelController>();

    /// <summary>How many are reached, on a track that the player has, and not collected.</summary>
    public int WaitingRewards
    {
        get
        {
            var (golden, epic) = IsPassBought();
            int level = CalculateGloryLevel();
            // With golden bought and epic not, a reached entry with nothing taken counts 2, and 1
            // once its free reward is collected.
            return GetPassEntries().Where(entry => entry.Level <= level).Sum(entry => (entry.IsFreeCollected ? 0 : 1)
                + (golden && !entry.IsGoldenCollected ? 1 : 0) + (epic && !entry.IsEpicCollected ? 1 : 0));
        }
    }

    public Task MigrateAsync(CancellationToken token)
    {
        // An old progress file replaces the whole progress in the profile; it is not merged.
        if (MigrationExtensions.GetFromFileAndDelete(PassProgressFileName, out List<IslandPassSaveData>? old))
            Pass.SetPassProgress(old);
        return Task.CompletedTask;
    }

    public Task PostInitializeAsync()
    {
        // ToDictionary throws on a repeated key, so each level may stand in the table only once.
        stageIndexes = PassConfig.PassRewards.Index().ToDictionary(entry => entry.Item.Level, entry => entry.Index);
        return Task.CompletedTask;
    }

    /// <summary>Working copies. A saved level that the table no longer has stays in the profile, unseen.</summary>
    public List<IslandPassEntryData> GetPassEntries()
    {
        // ConvertAll keeps order and length, so the indexes made from the table fit this list too.
        var entries = PassConfig.PassRewards.ConvertAll(entry => new IslandPassEntryData(entry));
        foreach (var saved in Pass.GetPassProgress())
        {
            if (!stageIndexes.TryGetValue(saved.Level, out int index)) continue;
            var entry = entries[index];
            (_, entry.IsFreeCollected, entry.IsGoldenCollected, entry.IsEpicCollected) = saved;
        }
        return entries;
    }

    /// <summary>
    /// Replaces the level's whole record, so the entry must carry all three flags as they now
    /// stand; a stale copy would undo a later collection.
    /// </summary>
    public void UpdatePassProgress(IslandPassEntryData entry) => Pass.SetPassProgress(Pass.GetPassProgress().WithRecord(
        new(entry.Level, entry.IsFreeCollected, entry.IsGoldenCollected, entry.IsEpicCollected), saved => saved.Level == entry.Level));

    public (bool Golden, bool Epic) IsPassBought() => Pass.GetPassState();
    public void SetGoldenPassBought(bool bought) => Pass.SetGoldPassState(bought);
    public void SetEpicPassBought(bool bought) => Pass.SetEpicPassState(bought);

    public int CalculateGloryLevel() => ServiceLocator.GetManager<TrophyManager>().GetStanding().Level;

    [Dormant]
    public void UpdateReceivedRewardCount() => OnRemainingRewardAmountChanged.Raise(WaitingRewards);
}

public enum PassType { Free = 0, Golden = 1, Epic = 2 }
