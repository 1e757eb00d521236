using static Game.EnemyUnitType;

namespace Screens;

/// <summary>The kills of a battle, summed into a few groups of enemies.</summary>
public sealed class EnemyGroupContainer : Component
{
    static readonly Template ViewTemplate = new(KillCountView.Build);

    /// <summary>In the order shown.</summary>
    readonly List<EnemyGroupSpritePair> groups =
    [
        Group("spider", Minion), Group("fire-mage", Shooter),
        Group("golem", Champion, Miniboss), Group("spider-lord", Boss),
    ];

    public static SceneObject Build() =>
        Ui.Row(gap: 16).High(220).With(new StaggeredEntry()).With(new EnemyGroupContainer());

    /// <param name="natives">
    /// Who lives where the battle was, without kills. One of them stands for a group of which nobody fell, and a group without any
    /// is not shown: a desert has no spider lord. None if the place is unknown.
    /// </param>
    public void SetEnemiesKillsCount(IEnumerable<EnemyGroupKillsPair> killCounts, IReadOnlyCollection<EnemyGroupKillsPair> natives)
    {
        List<EnemyGroupKillsPair> known = [.. killCounts, .. natives];
        foreach (var (group, view) in groups.Zip(Object.KeepChildren<KillCountView>(groups.Count, ViewTemplate)))
        {
            var members = known.FindAll(pair => group.UnitTypes.Contains(pair.UnitType));
            view.Object.Active = members.Count > 0 || natives.Count == 0;
            view.SetKillCount(group.IconSprite, FacesOf(members), members.Sum(pair => pair.KillCount));
        }
    }

    /// <summary>Those who fell, the most first; of a group in which nobody did, one.</summary>
    static List<AssetRef<Sprite>> FacesOf(List<EnemyGroupKillsPair> members)
    {
        var kinds = members.Where(pair => pair.Portrait.IsValid).GroupBy(pair => pair.Kind)
            .Select(kind => (kind.MaxBy(pair => pair.KillCount).Portrait, Kills: kind.Sum(pair => pair.KillCount)))
            .OrderByDescending(kind => kind.Kills).ToList();
        int fallen = kinds.Count(kind => kind.Kills > 0);
        return [.. kinds.Take(Math.Clamp(fallen, 1, KillCountView.MostFaces)).Select(kind => kind.Portrait)];
    }

    static EnemyGroupSpritePair Group(string portrait, params EnemyUnitType[] units) =>
        new(units, Assets.Load<Sprite>($"portraits/{portrait}"));
}

public readonly record struct EnemyGroupKillsPair(
    EnemyUnitType UnitType, int KillCount, ConcreteEnemyType Kind = default, AssetRef<Sprite> Portrait = default);

/// <summary>The kinds of enemy that are counted together, and their picture where nobody knows who lives there.</summary>
[Shared]
public sealed record EnemyGroupSpritePair(IReadOnlyList<EnemyUnitType> UnitTypes, Sprite IconSprite);
