namespace Game;

/// <summary>The bundles that groups of lands bring on offer. The biomes manager mirrors their saved state here.</summary>
[Shared]
public sealed class BiomesConfig
{
    public List<BiomeData> Biomes = [];

    public void UpdateBiome(int index, BiomeData biome) => Biomes[index] = biome;
}

public record struct BiomeData()
{
    const int Easiest = 1, Hardest = 5;

    public string BiomeId = "";
    [Term] public string BiomeName = "";
    public AssetRef<Sprite> BiomeImageReference, BiomeBackReference;
    public Colour BiomeNameColor = Colour.White;
    public IReadOnlyList<BiomeReward> Rewards = [];

    /// <summary>Gems.</summary>
    public int BiomePrice;

    /// <summary>Per cent off its price.</summary>
    [Dormant] public int Discount;

    /// <summary>Only shown: how many times its price the bundle is worth.</summary>
    public int Profit;

    /// <summary>1 to 5.</summary>
    [Dormant] public int Difficulty;

    public bool IsUnlocked, IsCompleted;

    public void SetDifficulty(int difficulty) => Difficulty = Math.Clamp(difficulty, Easiest, Hardest);
}
