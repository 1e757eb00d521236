/*
 * Answers the bestiary's questions about one kind of regular enemy from the tiers in Config.
 */
namespace Game;

/// <summary>A kind of regular enemy.</summary>
[Shared]
public class EnemyStatsConfigProvider : IConfigStatsProvider
{
    public EnemyConfig Config = new();

    public AssetRef<Template> TemplateReference { get; set; }
    public EnemyUnitType UnitType { get; set; } = EnemyUnitType.Minion;

    /// <summary>
    /// Filters anew at each use, so it follows changes to the list.
    /// </summary>
    IEnumerable<EnemyTierStats> InBestiary => Config.TierStatsList.Where(entry => !entry.IgnoreInBestiary);

    public FullResistance GetFullResistance() => Config.FullResistance;

    public BestiaryEnemies GetBestiaryEnemies(ConcreteEnemyType type) =>
        new(type, UnitType, [.. InBestiary.Select(entry => new BestiaryTierEnemy(entry.Tier))]);

    /// <summary>
    /// Looks in all tiers, not just InBestiary: a hidden tier still returns its own bars, and one
    /// that is not listed returns the first tier's.
    /// </summary>
    public BestiaryEnemyStats GetBestiaryStats(TierType tier) => Config.GetStats(tier).BestiaryStats;
    public AssetRef<Sprite> GetEnemySprite(TierType tier) => Config.GetStats(tier).EnemyIconReference;
    public string GetEnemyName(TierType tier) => Texts.Translate(Config.GetStats(tier).EnemyNameKey);
    public string GetEnemyDescription(TierType tier) => Texts.Translate(Config.GetStats(tier).EnemyDescriptionKey);
}
