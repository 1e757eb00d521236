namespace Screens;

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
            var fallen = kills.FindAll(pair => group.UnitTypes.Contains(pair.UnitType));
            view.SetKillCount(group.IconSprite, fallen.Sum(pair => pair.KillCount), group.ScaleFactor);

            // The kind that fell most stands for its group: a desert has no spider lord.
            if (fallen.Count > 0 && fallen.MaxBy(pair => pair.KillCount).Portrait is { IsValid: true } portrait)
                portrait.SetLoadedSprite(view.Icon, LifeToken);
        }
    }
}

public readonly record struct EnemyGroupKillsPair(EnemyUnitType UnitType, int KillCount, AssetRef<Sprite> Portrait = default);

/// <summary>The kinds of enemy that are counted together, and their picture while none has fallen.</summary>
[Shared]
public sealed record EnemyGroupSpritePair(IReadOnlyList<EnemyUnitType> UnitTypes, Sprite IconSprite, float ScaleFactor = 1);
