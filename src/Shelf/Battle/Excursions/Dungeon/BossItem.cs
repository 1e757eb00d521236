namespace Game;

/// <summary>The boss of a room.</summary>
[Shared]
public sealed class BossItem
{
    public BossStatsConfig BossConfig = new();
    public string NameKey = "";
    public List<BossLevelItem> BossLevels = [];

    public string Name => Texts.Translate(NameKey);
}

/// <summary>A named range of the player's levels.</summary>
public sealed record BossLevelItem(string Name, int MinPlayerLevel = 1, int MaxPlayerLevel = 1);

public static class BossItemExtensions
{
    /// <summary>The same at every level of the player's.</summary>
    public static BossStats GetCurrentBossLevelStats(this BossItem item, int playerLevel) => item.BossConfig.GetStats();
}
