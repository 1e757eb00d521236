/*
 * Answers the bestiary's questions about one kind of boss from its authored tiers, which Config
 * looks up and Texts translates.
 */
namespace Game;

/// <summary>A kind of boss.</summary>
[Shared]
public class BossStatsConfigProvider : IConfigStatsProvider
{
    public BossConfig Config = new();

    public AssetRef<Template> TemplateReference { get; set; }
    public EnemyUnitType UnitType { get; set; } = EnemyUnitType.Boss;

    public FullResistance GetFullResistance() => Config.FullResistance;

    /// <summary>
    /// Lists every authored tier in list order; no tier can be hidden here, unlike with regular
    /// enemies.
    /// </summary>
    public BestiaryEnemies GetBestiaryEnemies(ConcreteEnemyType type) =>
        new(type, UnitType, Config.TierStatsList.ConvertAll(entry => new BestiaryTierEnemy(entry.Tier)));

    /// <summary>
    /// A tier that is not listed gets the first tier's bars, and an empty tier list throws.
    /// </summary>
    public BestiaryEnemyStats GetBestiaryStats(TierType tier) => Config.GetBossTierStats(tier).StatsConfig.GetBestiaryStats();
    public AssetRef<Sprite> GetEnemySprite(TierType tier) => Config.GetBossTierStats(tier).EnemySpriteReference;
    public string GetEnemyName(TierType tier) => Texts.Translate(Config.GetBossTierStats(tier).BossNameKey);
    public string GetEnemyDescription(TierType tier) => Texts.Translate(Config.GetBossTierStats(tier).BossDescriptionKey);
}
