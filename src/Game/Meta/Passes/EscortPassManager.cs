namespace Game;

/// <summary>Joins the escort pass's stages with what the player has taken of them. Its popup grants the rewards.</summary>
public sealed class EscortPassManager : Script, ISaveMigratable, IPostInitializable
{
    const string PassProgressFileName = "epProgress.dat";

    public EscortPassConfig PassConfig = new();

    Dictionary<int, int> stageIndexes = [];

    public static EscortPassModelController Pass => PlayerProfile.GetModelController<EscortPassModelController>();

    public Task MigrateAsync(CancellationToken token)
    {
        if (MigrationExtensions.GetFromFileAndDelete(PassProgressFileName, out List<EscortPassSaveData>? old))
            Pass.SetPassProgress(old);
        return Task.CompletedTask;
    }

    public Task PostInitializeAsync()
    {
        stageIndexes = PassConfig.PassRewards.Index().ToDictionary(entry => entry.Item.Stage, entry => entry.Index);
        return Task.CompletedTask;
    }

    /// <summary>Working copies. A saved stage that the table no longer has stays in the profile, unseen.</summary>
    public List<EscortPassEntryData> GetPassEntries()
    {
        var entries = PassConfig.PassRewards.ConvertAll(entry => new EscortPassEntryData(entry));
        foreach (var saved in Pass.GetPassProgress())
            if (stageIndexes.TryGetValue(saved.Stage, out int index))
                (_, entries[index].IsFreeCollected, entries[index].IsPassCollected) = saved;
        return entries;
    }

    public void UpdatePassProgress(EscortPassEntryData entry) => Pass.SetPassProgress(Pass.GetPassProgress().WithRecord(
        new(entry.Stage, entry.IsFreeCollected, entry.IsPassCollected), saved => saved.Stage == entry.Stage));

    public bool IsPassBought() => Pass.GetPassState();
    public void SetPassBought(bool bought) => Pass.SetPassState(bought);
}
