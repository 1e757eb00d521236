namespace Screens;

/// <summary>The grid of the player's items. However many they are, it has cells only for the rows in sight and a few around them.</summary>
public sealed class EquipmentGridFillableGroup : GridFillableGroup<InventoryCell>
{
    /// <summary>Beyond each edge of the window, so that neither a list in full flight nor keys that run ahead of it meet a gap.</summary>
    const int SpareRows = 3;

    internal ScrollView Scroll = null!;

    Padding margin;
    int firstRow;

    /// <summary>How many items it lists.</summary>
    public int Length { get; set; }

    /// <summary>Which item stands in the first cell.</summary>
    public int First => firstRow * GetColumnCount();

    float Pitch => GridLayout.CellSize.Y + GridLayout.Spacing.Y;
    float Scrolled => (1 - Scroll.VerticalPosition) * MathF.Max(0, Scroll.Content!.Height - Scroll.Window.Height);

    /// <summary>Brings the cells to where the window is; true if some stand for another item now.</summary>
    public bool FollowScroll()
    {
        int columns = GetColumnCount(), rows = (Length + columns - 1) / columns;
        int fitting = Maths.CeilToInt(Scroll.Window.Height / Pitch) + 1 + 2 * SpareRows;
        int row = Maths.Clamp(Maths.FloorToInt(Scrolled / Pitch) - SpareRows, 0, Math.Max(0, rows - fitting));
        int count = Math.Min(fitting * columns, Length - row * columns);
        if (row == firstRow && count == Elements.Count) return false;

        Roll((row - firstRow) * columns);
        firstRow = row;
        FillElements(count);
        int below = rows - row - (count + columns - 1) / columns;
        GridLayout.Padding = margin with { Top = margin.Top + row * Pitch, Bottom = margin.Bottom + below * Pitch };
        return true;
    }

    protected override void OnCreated() => margin = GridLayout.Padding;

    /// <summary>Cells that stay in sight keep their items: those that left at one end come in at the other.</summary>
    void Roll(int cells)
    {
        if (Math.Abs(cells) >= Elements.Count) return;
        foreach (var cell in Elements.Take(cells)) cell.Object.ChildIndex = int.MaxValue;
        foreach (var cell in Elements.TakeLast(-cells).Reverse()) cell.Object.ChildIndex = 0;
    }
}
