using ActionKit;

namespace Game;

/// <summary>One tier of a regular enemy.</summary>
[Shared]
public sealed class EnemyTierStats : ITierEntry
{
    public bool IgnoreInBestiary;
    public IAdditionalInitializer? Initializer;
    public EnemyStats BaseStats = new();
    public BestiaryEnemyStats BestiaryStats;
    public AssetRef<Sprite> EnemyIconReference;
    public string EnemyNameKey = "", EnemyDescriptionKey = "";

    public TierType Tier { get; set; }

    /// <summary>In madness a stronger copy, else the authored record itself: copy it before changing it.</summary>
    public EnemyStats Stats => BaseStats.TryMadnessAlteration();

    public void InvokeAdditionalInitialization(Character character) => Initializer?.Initialize(character);
}
