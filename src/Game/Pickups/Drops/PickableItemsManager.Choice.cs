namespace Game;

/// <summary>Which items a drop consists of.</summary>
public sealed partial class PickableItemsManager
{
    const float Certain = 100;

    /// <summary>Rolls for each entry of the table. The list holds until the next roll.</summary>
    public IReadOnlyList<PickableItemType> GetPossibleDrop(CharacterDropPickableOnDeath table)
    {
        rolled.Clear();
        foreach (var entry in table.PossibleDrop)
        {
            if (entry.DropChance >= Rand.Range(0, Certain)) rolled.Add(entry.PickableType);
            if (table.IsDropLimited && rolled.Count >= table.DropLimit) break;
        }
        if (rolled.Count == 0 && table.GuaranteedDrop && table.PossibleDrop.MinBy(entry => entry.DropChance) is { } rarest)
            rolled.Add(rarest.PickableType);
        return rolled;
    }

    public List<PickableItemType> ConvertItemDataToTypes(IEnumerable<PickableItemData> itemData)
    {
        var largestFirst = Config.PickableTypes.OrderByDescending(piece => piece.SourceCount).ToList();
        return [.. itemData.SelectMany(data => data.Type is PickableItemType.Gold or PickableItemType.Gem
            ? DivideItems(data, largestFirst)
            : Enumerable.Repeat(data.Type, Math.Max(0, data.Amount)))];
    }

    /// <summary>The fewest items that make the amount, or as much of it as the denominations can make.</summary>
    public static List<PickableItemType> DivideItems(PickableItemData data, IReadOnlyList<PickableTypeCount> sortedTypes)
    {
        // For each sum up to the amount: the fewest pieces that make it, and the last of them.
        var best = new (int Pieces, PickableTypeCount Last)?[Math.Max(0, data.Amount) + 1];
        best[0] = (0, default);
        for (int sum = 1; sum < best.Length; sum++)
        {
            foreach (var piece in sortedTypes)
            {
                if (piece.SourceType != data.Type || piece.SourceCount > sum || best[sum - piece.SourceCount] is not { } rest) continue;
                if (best[sum] is not { } known || rest.Pieces + 1 < known.Pieces) best[sum] = (rest.Pieces + 1, piece);
            }
        }

        int made = Array.FindLastIndex(best, way => way is not null);
        if (made < data.Amount) CustomDebug.Log($"Pickable data [{data.Type}, {data.Amount}] has remainder {data.Amount - made}");

        List<PickableItemType> items = [];
        for (; made > 0 && best[made] is var (_, last); made -= last.SourceCount) items.Add(last.ReferenceType);
        return items;
    }
}
