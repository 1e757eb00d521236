namespace Game;

// The grid: which items it lists, in what order, and the marks of each cell.
public sealed partial class EquipmentScreen
{
    public EquipmentGridFillableGroup EquipmentGrid = null!;
    public ScrollView GridScroll = null!;

    /// <summary>Shown in place of an empty grid.</summary>
    public SceneObject EmptyHint = null!;

    List<IndexedEquipment> listed = [];
    Dictionary<string, int> copies = [];
    CancellationTokenSource? loading;

    /// <param name="Index">Among the owned items of its slot.</param>
    sealed record IndexedEquipment(int Index, IEquipment Equipment, EquipmentIdTypePair Pair);

    /// <summary>How many copies of the item the grid lists.</summary>
    public int CountOf(string id) => copies.GetValueOrDefault(id);

    public void UpdateEquipmentElementsGrid()
    {
        listed = [.. SortEquipment(FilteredItems())];
        copies = listed.CountBy(item => item.Equipment.Id).ToDictionary();
        EmptyHint.Active = listed.Count == 0;
        EquipmentGrid.Length = listed.Count;
        EquipmentGrid.FollowScroll();
        DrawCells();
    }

    void ShowGridFromTop()
    {
        GridScroll.VerticalPosition = 1;
        UpdateEquipmentElementsGrid();
        EquipmentGrid.Get<StaggeredEntry>()?.Play();
    }

    void StopLoading()
    {
        loading?.Cancel();
        loading?.Dispose();
        loading = null;
    }

    IEnumerable<IndexedEquipment> FilteredItems()
    {
        Dictionary<EquipmentType, int> counted = [];
        foreach (var owned in Equipment.GetEquipment().AllEquipmentItems)
        {
            // An item that the table does not know is counted too, as the inventory counts it.
            int index = counted.GetValueOrDefault(owned.EquipmentType);
            counted[owned.EquipmentType] = index + 1;
            if (!Equipment.TryGetEquipmentById(owned.Id, out var item)) continue;
            if (currentEquipmentType == EquipmentType.None || currentEquipmentType == item.Type) yield return new(index, item, owned);
        }
    }

    /// <summary>The rarest first. For a merge, copies stand together, and first those that can be merged at once.</summary>
    IEnumerable<IndexedEquipment> SortEquipment(IEnumerable<IndexedEquipment> items)
    {
        if (!MergeHandler.IsActiveView)
            return items.OrderByDescending(item => PriorityOf(item.Equipment.Rarity)).ThenByDescending(item => item.Pair.IsReviewed);

        return items.GroupBy(item => item.Equipment)
            .OrderByDescending(group =>
                MergeView.UpgradeEquipmentRarity(group.Key.Id) is null ? 0 : Math.Min(group.Count(), MergeHandler.ElementsCount))
            .ThenByDescending(group => group.Key.Rarity == RarityType.Legendary ? -1 : PriorityOf(group.Key.Rarity))
            .ThenByDescending(group => group.Count())
            .SelectMany(group => group);
    }

    static int PriorityOf(RarityType rarity) => rarity switch
    {
        RarityType.Legendary => 4,
        RarityType.Epic => 3,
        RarityType.Rare => 2,
        RarityType.Uncommon => 1,
        _ => 0,
    };

    void DrawCells()
    {
        // The picture of a cell's earlier item must not arrive on top of its new one.
        StopLoading();
        loading = new();
        var token = loading.Token;
        foreach (var (cell, (index, item, owned)) in EquipmentGrid.Elements.Zip(listed.Skip(EquipmentGrid.First)))
        {
            bool isWorn = IsWorn(item, index);
            cell.SetIndex(index);
            cell.Initialize(item, token);
            cell.UpdateDifference(item.GetDifference(WornIn(item.Type)?.Item));
            cell.UpdateIsReviewed(owned.IsReviewed);
            cell.UpdateIsEquipped(isWorn);
            cell.UpdateEquipmentTypeIcon(item.Type, item.Rarity, token);
            cell.UpdateInvolvedInSet(Equipment.GetEquipmentSetDataByInvolvedEquipment(item.Id), item.Rarity, isWorn, token);
        }
        ActiveHandler.UpdateMergeStateOnGridElements();
    }
}
