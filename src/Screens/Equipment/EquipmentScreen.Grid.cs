namespace Screens;

// The owned items: the filters over the grid, which items it lists, in what order, and the marks of each cell.
public sealed partial class EquipmentScreen
{
    const float InventoryWidth = 1008, FilterHeight = 156, CellSize = 164;
    const int Columns = 5;

    internal readonly EquipmentGridFillableGroup EquipmentGrid = new();

    /// <summary>One for each slot, and one for all.</summary>
    internal EquipmentTypeFilterButton[] EquipmentFilterButtons = [];

    internal ScrollView GridScroll = null!;

    /// <summary>Shown in place of an empty grid.</summary>
    SceneObject emptyHint = null!;

    EquipmentType currentEquipmentType = EquipmentType.None;
    List<IndexedEquipment> listed = [];
    Dictionary<string, int> copies = [];
    CancellationTokenSource? loading;

    /// <param name="Index">Among the owned items of its slot.</param>
    sealed record IndexedEquipment(int Index, IEquipment Equipment, EquipmentIdTypePair Pair);

    /// <summary>Once a visit, after the set-up, unless the grid is empty.</summary>
    public Signal<EquipmentGridFillableGroup> OnInventoryInitialized { get; } = new();

    /// <summary>How many copies of the item the grid lists.</summary>
    public int CountOf(string id) => copies.GetValueOrDefault(id);

    public void ChangeBlockFilterTypeButtons(bool blocked)
    {
        foreach (var button in EquipmentFilterButtons) button.SetIsBlocked(blocked);
    }

    void UpdateEquipmentElementsGrid()
    {
        var shown = currentEquipmentType;
        listed = [.. SortEquipment(OwnedItems().Where(item => shown == EquipmentType.None || shown == item.Equipment.Type))];
        copies = listed.CountBy(item => item.Equipment.Id).ToDictionary();
        emptyHint.Active = listed.Count == 0;
        forgeFace.SetState(Equipment.GetEquipment().AllEquipmentItems.Count > 0);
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

    /// <summary>However long the list is, the player finds what would make his robot stronger.</summary>
    void ScrollToGain()
    {
        Layout.AllNow();
        int row = listed.FindIndex(item => IsGain(item.Equipment)) / Columns, last = (listed.Count - 1) / Columns;
        GridScroll.VerticalPosition = 1 - (float)row / Math.Max(1, last);
    }

    /// <summary>Nobody taps every item that is marked as worse than what is worn: whoever leaves has seen those.</summary>
    void ReviewWorseItems() => Equipment.ReviewEquipment([.. OwnedItems()
        .Where(item => item.Equipment.GetDifference(WornIn(item.Equipment.Type)?.Item) == (int)DifferenceType.Worse)
        .Select(item => item.Pair)]);

    void StopLoading()
    {
        loading?.Cancel();
        loading?.Dispose();
        loading = null;
    }

    IEnumerable<IndexedEquipment> OwnedItems()
    {
        Dictionary<EquipmentType, int> counted = [];
        foreach (var owned in Equipment.GetEquipment().AllEquipmentItems)
        {
            // An item that the table does not know is counted too, as the inventory counts it.
            int index = counted.GetValueOrDefault(owned.EquipmentType);
            counted[owned.EquipmentType] = index + 1;
            if (Equipment.TryGetEquipmentById(owned.Id, out var item)) yield return new(index, item, owned);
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
        bool hasGain = !ActiveHandler.IsActiveView && HasGain;
        foreach (var (cell, (index, item, owned)) in EquipmentGrid.Elements.Zip(listed.Skip(EquipmentGrid.First)))
        {
            bool isWorn = IsWorn(item, index);
            cell.SetIndex(index);
            cell.BackgroundButton.Gives = hasGain && IsGain(item);
            cell.Initialize(item, token);
            var worn = WornIn(item.Type)?.Item;
            cell.UpdateDifference(item.GetDifference(worn));
            cell.UpdateFillsSlot(worn is null);
            cell.UpdateIsReviewed(owned.IsReviewed);
            cell.UpdateIsEquipped(isWorn);
            cell.UpdateEquipmentTypeIcon(item.Type, token);
            cell.UpdateInvolvedInSet(Equipment.GetEquipmentSetDataByInvolvedEquipment(item.Id), isWorn, token);
        }
        if (EquipmentGrid.Elements.FirstOrDefault(cell => cell.BackgroundButton.Gives) is { } gain)
            Require<FocusScope>().First = gain.BackgroundButton;
        ActiveHandler.UpdateMergeStateOnGridElements();
    }

    void OnFilterButtonClicked(EquipmentTypeFilterButton button)
    {
        currentEquipmentType = button.SelectedType;
        UpdateFilterButtonsActiveState();

        // The space bar goes on to what the player has just asked to see.
        Require<FocusScope>().First = EquipmentGrid.Elements is [var cell, ..] ? cell.BackgroundButton : button.Button;
    }

    void UpdateFilterButtonsActiveState()
    {
        foreach (var button in EquipmentFilterButtons) button.SetSelectionState(button.SelectedType == currentEquipmentType);
        ShowGridFromTop();
    }

    void OnAnyEquipmentElementClicked(InventoryCell cell)
    {
        var handler = ActiveHandler;
        if (handler.MergeView.IsMerging) return;

        var item = Equipment.GetEquipmentById(cell.Id);
        if (Equipment.ReviewEquipment(item.Type, cell.Index)) cell.UpdateIsReviewed(true);

        if (!handler.IsActiveView) OpenEquipmentInfo(item, cell.Index);
        else if (handler.CanMerge(cell.Id, cell.Index, CountOf(cell.Id))) handler.AddToMerge(cell.Id, cell.Index);
        else handler.Remove(cell.Id, cell.Index);
    }

    SceneObject Inventory()
    {
        EquipmentType[] filters = [EquipmentType.None, .. EquipmentConfig.Slots];
        var buttons = filters.Select(EquipmentTypeFilterButton.Build).ToList();
        EquipmentFilterButtons = [.. buttons.Select(button => button.Require<EquipmentTypeFilterButton>())];

        // Held to the left: centred, a short row would shift when its hollows arrive.
        const float Indent = (InventoryWidth - Columns * CellSize - (Columns + 1) * Theme.Gap) / 2;
        var cells = Ui.Cells(EquipmentGrid, Columns, new(CellSize), InventoryCell.Build, hasRoom: true)
            .Aligned(Alignment.TopLeft).Padded(new Padding(Indent, 0, Theme.Gap, Theme.Gap));
        var hint = Ui.Column(Ui.Icon("chests/gold", 220), Ui.Paragraph("gear.empty", Theme.LabelText).Filling())
            .Wide(InventoryWidth * 0.8f).Pinned(Alignment.Centre).Inactive().As(out emptyHint);
        var shelf = Ui.Image(Plates.Well()).Stretched(Theme.Gap, Theme.Gap, FilterHeight + 1.5f * Theme.Gap, Theme.Gap + Theme.Lift)
            .Holding(Ui.Scroll(cells).Stretched(0, 0, Theme.Border, Theme.Border).As(out GridScroll), hint);
        EquipmentGrid.Scroll = GridScroll;

        return Ui.Panel(Theme.Slate).Named("Inventory")
            .Holding(Ui.Row(Theme.Gap / 2, buttons).Across(Alignment.Top, FilterHeight, y: -Theme.Gap, margin: Theme.Gap), shelf)
            .ByShape(
                tall => Upright(tall, anchorX: 0.5f, -InventoryWidth / 2, LobbyBars.TopHeight + BenchHeight + 2 * Theme.Gap, AboveTabs),
                wide => Upright(wide, anchorX: 1, -InventoryWidth - Theme.Gap, LobbyBars.TopHeight + Theme.Gap, Theme.Gap));

        static void Upright(SceneObject panel, float anchorX, float left, float top, float bottom)
        {
            panel.UiRect.SetAnchors(new(anchorX, 0), new(anchorX, 1));
            panel.UiRect.SetOffsets(new(left, bottom), new(left + InventoryWidth, -top));
        }
    }
}
