using static Game.EnemyUnitType;

namespace Screens;

/// <summary>The kills of a battle, summed into a few groups of enemies.</summary>
public sealed class EnemyGroupContainer : Component
{
    static readonly Template ViewTemplate = new(KillCountView.Build);

    /// <summary>In the order shown; a group without kills is shown too.</summary>
    readonly List<EnemyGroupSpritePair> groups =
    [
        Group("spider", Minion), Group("fire-mage", Shooter),
        Group("golem", Champion, Miniboss), Group("spider-lord", Boss),
    ];

    public static SceneObject Build() =>
        Ui.Row(gap: 16).High(220).With(new StaggeredEntry()).With(new EnemyGroupContainer());

    public void SetEnemiesKillsCount(IEnumerable<EnemyGroupKillsPair> killCounts)
    {
        List<EnemyGroupKillsPair> kills = [.. killCounts];
        foreach (var (group, view) in groups.Zip(Object.KeepChildren<KillCountView>(groups.Count, ViewTemplate)))
        {
            var fallen = kills.FindAll(pair => group.UnitTypes.Contains(pair.UnitType));
            view.SetKillCount(group.IconSprite, fallen.Sum(pair => pair.KillCount));

            // The kind that fell most stands for its group: a desert has no spider lord.
            if (fallen.Count > 0 && fallen.MaxBy(pair => pair.KillCount).Portrait is { IsValid: true } portrait)
                portrait.SetLoadedSprite(view.Icon, LifeToken);
        }
    }

    static EnemyGroupSpritePair Group(string portrait, params EnemyUnitType[] units) =>
        new(units, Assets.Load<Sprite>($"portraits/{portrait}"));
}

public readonly record struct EnemyGroupKillsPair(EnemyUnitType UnitType, int KillCount, AssetRef<Sprite> Portrait = default);

/// <summary>The kinds of enemy that are counted together, and their picture while none has fallen.</summary>
[Shared]
public sealed record EnemyGroupSpritePair(IReadOnlyList<EnemyUnitType> UnitTypes, Sprite IconSprite);
