namespace Game;

/// <summary>Adds up lists of rewards. No item is ever changed, for it may stand in another list too.</summary>
public static class LootExtensions
{
    /// <summary>The sum of each type, in the order of first appearance.</summary>
    public static Dictionary<EarnedReward, int> GetDictionary(this IEnumerable<Loot> list) =>
        list.AggregateBy(loot => loot.LootType, 0, (sum, loot) => sum + loot.Count).ToDictionary();

    /// <summary>Leaves one item of each type in the list.</summary>
    public static void Merge(this List<Loot> list)
    {
        var sums = list.GetDictionary();
        list.Clear();
        foreach (var (type, count) in sums) list.Add(new Loot(type, count));
    }

    public static void AddLoot(this List<Loot> list, Loot loot)
    {
        int at = list.FindIndex(item => item.LootType == loot.LootType);
        if (at < 0) list.Add(loot);
        else list[at] = new Loot(loot.LootType, list[at].Count + loot.Count);
    }
}
