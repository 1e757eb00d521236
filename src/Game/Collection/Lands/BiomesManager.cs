namespace Game;

/// <summary>Unlocks the bundles that groups of lands bring on offer, and remembers which were taken. It grants nothing itself.</summary>
public sealed class BiomesManager : Script
{
    /// <summary>So many completed lands bring one more biome.</summary>
    public const int LandsPerBiome = 5;

    public BiomesConfig Config = new();

    // The first two with the biome as it was before.
    [Dormant] public static Signal<BiomeData> OnBiomeUnlocked { get; } = new();
    [Dormant] public static Signal<BiomeData> OnBiomeCompleted { get; } = new();
    [Dormant] public static Signal<BiomeData> OnBiomeRewardCollected { get; } = new();

    /// <summary>All of them, with their saved state.</summary>
    public IReadOnlyList<BiomeData> GetAvailableBiomes()
    {
        LoadBiomesState();
        return Config.Biomes;
    }

    /// <exception cref="InvalidOperationException">No biome has the id.</exception>
    public BiomeData GetBiomeById(string id) => GetAvailableBiomes().First(biome => biome.BiomeId == id);

    public int GetAvailableBiomesCount(int completedLandsCount) => Math.Max(0, completedLandsCount / LandsPerBiome);

    /// <summary>Those that are earned and not taken yet.</summary>
    public List<BiomeData> GetAvailableBiomesForProgress(int completedLandsCount) =>
        Earned(completedLandsCount).FindAll(biome => !biome.IsCompleted);

    public void AutoUnlockBiomesBasedOnProgress(int completedLandsCount)
    {
        foreach (var biome in Earned(completedLandsCount)) UnlockBiome(biome.BiomeId);
    }

    /// <summary>Whether it was locked until now.</summary>
    public bool UnlockBiome(string id)
    {
        var biome = GetBiomeById(id);
        if (biome.IsUnlocked) return false;
        SetBiomeUnlocked(id, true);
        OnBiomeUnlocked.Raise(biome);
        return true;
    }

    public void CompleteBiome(string id)
    {
        var biome = GetBiomeById(id);
        if (biome.IsCompleted) return;
        SetBiomeCompleted(id, true);
        CollectBiomeReward(id);
        OnBiomeCompleted.Raise(biome);
    }

    /// <summary>Only tells of it: the shop gives what the bundle holds.</summary>
    public void CollectBiomeReward(string id)
    {
        var biome = GetBiomeById(id);
        OnBiomeRewardCollected.Raise(biome);
    }

    public void SetBiomeUnlocked(string id, bool value) => Store(GetBiomeById(id) with { IsUnlocked = value });
    public void SetBiomeCompleted(string id, bool value) => Store(GetBiomeById(id) with { IsCompleted = value });

    /// <summary>A biome of which nothing is saved stays as it was authored.</summary>
    public void LoadBiomesState()
    {
        for (int i = 0; i < Config.Biomes.Count; i++)
        {
            var biome = Config.Biomes[i];
            bool unlocked = CustomPlayerPrefs.GetBool(UnlockedKey(biome)), completed = CustomPlayerPrefs.GetBool(CompletedKey(biome));
            if (unlocked || completed) Mirror(i, biome with { IsUnlocked = unlocked, IsCompleted = completed });
        }
    }

    public void SaveBiomesState()
    {
        foreach (var biome in Config.Biomes)
        {
            CustomPlayerPrefs.SetBool(UnlockedKey(biome), biome.IsUnlocked);
            CustomPlayerPrefs.SetBool(CompletedKey(biome), biome.IsCompleted);
        }
        CustomPlayerPrefs.Save();
    }

    // Saving writes every biome, so a save before the first read would wipe what the player has.
    protected override void OnCreated() => LoadBiomesState();

    static string UnlockedKey(BiomeData biome) => $"Biome_{biome.BiomeId}_Unlocked";
    static string CompletedKey(BiomeData biome) => $"Biome_{biome.BiomeId}_Completed";

    List<BiomeData> Earned(int completedLandsCount) => [.. GetAvailableBiomes().Take(GetAvailableBiomesCount(completedLandsCount))];

    void Store(BiomeData changed)
    {
        Mirror(Config.Biomes.FindIndex(biome => biome.BiomeId == changed.BiomeId), changed);
        SaveBiomesState();
    }

    void Mirror(int index, BiomeData biome)
    {
        biome.SetDifficulty(biome.Difficulty);
        Config.UpdateBiome(index, biome);
    }
}
