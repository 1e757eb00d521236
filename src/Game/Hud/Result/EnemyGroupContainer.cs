namespace Game;

/// <summary>The kills of a battle, summed into a few groups of enemies.</summary>
public sealed class EnemyGroupContainer : Component
{
    /// <summary>In the order shown; a group without kills is shown too.</summary>
    public List<EnemyGroupSpritePair> Groups = [];

    /// <summary>Carries a <see cref="KillCountView"/>.</summary>
    public Template ViewTemplate = null!;

    public SceneObject KillCountRoot = null!;

    public void SetEnemiesKillsCount(IEnumerable<EnemyGroupKillsPair> killCounts)
    {
        List<EnemyGroupKillsPair> kills = [.. killCounts];
        foreach (var (group, view) in Groups.Zip(KillCountRoot.KeepChildren<KillCountView>(Groups.Count, ViewTemplate)))
        {
            int count = kills.Where(pair => group.UnitTypes.Contains(pair.UnitType)).Sum(pair => pair.KillCount);
            view.SetKillCount(group.IconSprite, count, group.ScaleFactor);
        }
    }
}

public readonly record struct EnemyGroupKillsPair(EnemyUnitType UnitType, int KillCount);

/// <summary>The kinds of enemy that are counted together, and their picture.</summary>
[Shared]
public sealed record EnemyGroupSpritePair(IReadOnlyList<EnemyUnitType> UnitTypes, Sprite IconSprite, float ScaleFactor = 1);
