namespace Game;

/// <summary>What the bestiary pays, and what its list is made of.</summary>
[Shared]
public sealed class BestiaryManagerConfig
{
    /// <summary>Coins for looking at a newly met enemy.</summary>
    public int FirstOpenEnemyKillGoldCount = 100;

    public AssetRef<Template> HeaderPrefab, GridGroupPrefab;
    public LayerSet EnemyLayer;

    /// <summary>One per kind of unit.</summary>
    public List<UnitMasteryLevelUpgradeCount> UnitMasteryLevelUpgradeCountList = [];
}

/// <param name="UpgradeEnemyKillList">One per level of mastery.</param>
[Shared]
public sealed record UnitMasteryLevelUpgradeCount(
    EnemyUnitType UnitType, string UnitNameKey, IReadOnlyList<MasteryEnemyKill> UpgradeEnemyKillList);

/// <param name="Reward">Coins.</param>
[Shared]
public sealed record MasteryEnemyKill(int KillCount, int Reward);
