/*
 * Drives the equipment screen through its real buttons and keys: wearing items, filters, the merge
 * and forge panels, and long scrolling lists. The constructor raises the player to the level that
 * merging requires. Open then adds items and enters the screen, Fill picks cells for a panel, and
 * Operate works through an item's popup. Results are read both from the stored equipment (Owned,
 * Worn) and from the visible cells. Cells holds only what the grid has built at that moment, which
 * in a long list is a small part of the inventory.
 */
namespace Screens.Tests;

public class EquipmentScreenTests : GameTest
{
    const string Merge = "merge", Forge = "ui.equipment.reforge.title", Mortar = "siege-mortar", Hull = "bastion-hull";

    public EquipmentScreenTests() => RiseTo(FeatureTutorialType.Merge.GetRequiredLevel());

    static EquipmentManager Equipment => Manager<EquipmentManager>();
    static EquipmentScreen Page => Objects.First<EquipmentScreen>()!;
    static IReadOnlyList<InventoryCell> Cells => Page.EquipmentGrid.Elements;
    static string[] Owned => [.. Equipment.GetEquipment().AllEquipmentItems.Select(item => item.Id)];
    static string[] Worn => Equipment.GetEquipment().GetEquippedIdArray();
    /// <summary>
    /// With a merge or forge panel open, these are the items that can still be picked.
    /// </summary>
    static string[] Unshaded => [.. Cells.Where(cell => !cell.MergeShading.Active).Select(cell => cell.Id)];

    [Fact]
    public void Wearing_moves_the_marks_without_reordering_and_announces_the_set()
    {
        Open(Mortar, Mortar + "+", "ram-cannon", Hull, "iron-treads");
        string[] order = [.. Cells.Select(cell => cell.Id)];
        // The better mortar is left out so that it has a worn, weaker one to be compared with; the
        // remaining items complete the Bastion set.
        foreach (string id in Owned.Where(id => id != Mortar + "+")) Operate(CellOf(id).BackgroundButton, "item.equip");
        Assert.Contains(Objects.All<Label>(), label => label.Text == "+Bastion");
        // The set's name appears at once, but the sentence about its effect is looked for a second
        // later.
        Play(1);
        Assert.Contains(Objects.All<Label>(), label => label.Text == "Bastion: You take 15% less damage.");
        Assert.Equal(Theme.Good, CellOf(Mortar + "+").DifferenceIndicator.ArrowImage.Colour);

        Operate(CellOf(Mortar + "+").BackgroundButton, "item.equip");
        // Putting on the second mortar must take off the first, as both belong to the same slot.
        Assert.Equal([Mortar + "+", "ram-cannon", Hull, "iron-treads"], Worn);
        Assert.Equal((false, true), (CellOf(Mortar).EquippedMark.Active, CellOf(Mortar + "+").EquippedMark.Active));
        Assert.Equal(Theme.Bad, CellOf(Mortar).DifferenceIndicator.ArrowImage.Colour);

        Operate(Page.EquippedElements[0].Button!, "item.unequip");
        Assert.Contains(Objects.All<Label>(), label => label.Text == "−Bastion");
        // With the slot empty there is nothing to compare the mortar with, so its arrow is
        // transparent rather than green.
        Assert.Equal((false, 0), (Page.EquippedElements[0].HasEquipment, CellOf(Mortar).DifferenceIndicator.ArrowImage.Alpha));
        Assert.Equal(order, Cells.Select(cell => cell.Id));
    }

    [Theory]
    [InlineData("FilterNone")]
    [InlineData("FilterBody")]
    public void Whoever_leaves_has_seen_what_was_worse_and_only_the_rest_stays_new(string lastFilter)
    {
        Open(Mortar, Mortar + "+", Mortar + "++", Hull);
        Operate(CellOf(Mortar + "+").BackgroundButton, "item.equip");
        // With FilterBody the mortars are out of the grid when the player leaves, yet the worse
        // one must still count as seen.
        Press(lastFilter);
        Press("tab.lobby");
        Play(1);
        // The better mortar and the hull for an empty slot could still improve the robot, so these
        // two remain new.
        Assert.Equal([Mortar + "++", Hull],
            Equipment.GetEquipment().AllEquipmentItems.Where(item => !item.IsReviewed).Select(item => item.Id));
    }

    [Fact]
    public void After_a_click_on_a_filter_the_space_bar_opens_the_first_item_that_it_shows()
    {
        Open(Mortar, Hull);
        Press("FilterBody");
        Play(0.5f);
        // The filter was clicked last, yet the key must go to the first cell it shows and not
        // press the filter again.
        Hands.Tap(Key.Space);
        Play(0.5f);
        Assert.Equal("Bastion Hull", Objects.First<ItemPopup>()?.Description.NameText?.Text);
    }

    [Theory]
    [InlineData(4, 60)]
    [InlineData(299, 0)]
    public void Enter_opens_what_makes_the_robot_stronger_wherever_it_stands_in_a_long_list(int before, int after)
    {
        // The index refers to a copy that the next line adds. As the best mortar is worn, no other
        // mortar is a gain and the hull, whose slot is empty, is the only improvement. In the
        // second case it comes after 299 rarer items, far beyond the cells first built.
        Equipment.EquipItem(EquipmentType.LeftHandWeapon, Mortar + "+++", 0);
        Open([.. Copies(Mortar + "+++", before), Hull, .. Copies(Mortar, after)]);
        Hands.Tap(Key.Enter);
        Play(0.5f);
        Assert.Equal("Bastion Hull", Objects.First<ItemPopup>()?.Description.NameText?.Text);
    }

    [Fact]
    public void The_grid_lists_by_rarity_and_for_a_merge_by_what_can_be_merged()
    {
        // This id belongs to no known item. The grid must leave it out, but it still takes a place
        // in the inventory.
        Equipment.AddCheatFragment("long-forgotten", EquipmentType.Body);
        Open([.. Copies(Mortar, 5), .. Copies("stinger+++", 3), .. Copies(Hull + "++", 2), .. Copies("jet-boots+", 3)]);
        Assert.Equal(["stinger+++", Hull + "++", "jet-boots+", Mortar], Cells.Select(cell => cell.Id).Distinct());

        Press("FilterBody");
        // Index counts within one type. The unknown body item has index 0, so the two hulls are 1
        // and 2, although mortars and stingers were added before them.
        Assert.Equal([1, 2], Cells.Select(cell => cell.Index));
        Press("FilterNone");
        Press(Merge);
        // Groups that can be merged come first. Two hulls are too few; there are three stingers,
        // but they stay shaded as well, so the number of copies alone does not decide.
        Assert.Equal(["jet-boots+", Mortar, Hull + "++", "stinger+++"], Cells.Select(cell => cell.Id).Distinct());
        Assert.Equal(["jet-boots+", Mortar], Unshaded.Distinct());

        Press(CellOf(Mortar).BackgroundButton);
        // One of five mortars is now in the ring, so four are left to pick. Pressing its slot puts
        // it back, which gives 5 mortars and 3 boots, or 8.
        Assert.Equal(Copies(Mortar, 4), Unshaded);
        Press("RingSlot0");
        Assert.Equal(8, Unshaded.Length);
    }

    [Fact]
    public void A_merge_takes_the_chosen_copies_once_whatever_is_pressed_meanwhile()
    {
        Equipment.EquipItem(EquipmentType.LeftHandWeapon, Mortar, 1);
        Open(Copies(Mortar, 6));
        Fill(Merge);
        Press("gear.merge.do");

        var view = Page.MergeHandler.MergeView;
        // All these inputs arrive while the merge is running: a second merge, a tap on a filled
        // slot, a tap on a cell, a change of panel and Escape. None may alter the chosen copies or
        // close the view.
        view.OnMergeButtonClicked();
        view.MergeElements[1].Button.Clicked.Raise();
        Cells[0].RaiseOnClickedEvent();
        Page.OnForgeViewButtonPressed();
        Hands.Tap(Key.Escape);
        Play(0.2f);
        Assert.Equal((MergeState.Filled, true, false), (view.MergeData.State, view.Object.Active, Page.ForgeHandler.IsActiveView));

        PlayUntil(() => Objects.First<EquipmentMergePopup>() is { IsHidden: false });
        Assert.Equal(Mortar + "+", Objects.First<EquipmentMergePopup>()!.Element.Id);
        Press("Continue");
        Play(0.5f);
        Assert.Equal([.. Copies(Mortar, 3), Mortar + "+"], Owned);
        // The worn mortar was among those used, so the slot passes to the new item. Three of six
        // copies remain at 0 to 2, which puts the result at index 3.
        Assert.Equal((Mortar + "+", 3), (Page.EquippedElements[0].Id, Page.EquippedElements[0].Index));
        Assert.Equal(Copies(Mortar, 3), Unshaded);
        Assert.All(Page.EquipmentFilterButtons, filter => Assert.True(filter.Button.Interactable));
    }

    [Fact]
    public void The_forge_takes_one_rarity_of_any_slots_and_asks_before_it_leaves_a_worn_slot_empty()
    {
        string[] rare = [Mortar + "+", Hull + "+", "jet-boots+"];
        Equipment.EquipItem(EquipmentType.Body, Hull + "+", 0);
        Open([.. rare, "stinger"]);
        Fill(Forge, cells: 1);
        // The first rare item sets the rarity for the others; the slot type does not matter, and
        // the common stinger is shaded.
        Assert.Equal(rare[1..], Unshaded);
        // The common stinger is pressed too and must not take one of the three places.
        foreach (var cell in Cells.Skip(1).Reverse()) Press(cell.BackgroundButton);
        var worn = Page.ForgeHandler.MergeView.MergeElements.Single(slot => slot.WornMark.Active);
        Assert.Equal(Hull + "+", worn.EquipmentElement.Id);
        Assert.True(Page.ForgeHandler.MergeView.Warning.Active);
        Assert.Contains(Page.ForgeHandler.AllInChildren<Label>(), label => label.Text == "Rare gear");
        foreach (string answer in new[] { "no", "yes" })
        {
            Press("gear.forge.do");
            Play(0.5f);
            Assert.Contains("Bastion Hull", Objects.First<ConfirmPopup>()!.Description.Text);
            // Checked before each answer, so the second round also proves that "no" took nothing.
            Assert.Equal([.. rare, "stinger"], Owned);
            Press(answer);
            Play(0.3f);
        }

        PlayUntil(() => Objects.First<EquipmentMergePopup>() is { IsHidden: false });
        // The three rare items are gone and one new item follows the stinger. It is of the same
        // rarity but none of those given up, and the worn hull leaves its slot empty.
        Assert.Equal(["stinger", Objects.First<EquipmentMergePopup>()!.Element.Id!], Owned);
        Assert.DoesNotContain(Owned[1], rare);
        Assert.Equal(RarityType.Rare, Equipment.GetEquipmentById(Owned[1]).Rarity);
        Assert.DoesNotContain(Page.EquippedElements, slot => slot.HasEquipment);
    }

    [Theory]
    [InlineData(Merge, "gear.merge.do")]
    [InlineData(Forge, "gear.forge.do")]
    public void Leaving_or_a_kill_at_any_moment_leaves_the_three_items_or_the_new_one(string panel, string button)
    {
        foreach (bool killed in new[] { false, true })
            foreach (int frames in new[] { 0, 3, 30, 56, 90 })
            {
                // All rounds share one game, so what the previous round left has to go first.
                Equipment.GetEquipment().AllEquipmentItems.Clear();
                Open(Copies(Mortar, 3));
                Fill(panel);
                PlayerProfile.SaveSoon();
                // The three copies need time to be saved before the button is pressed; otherwise a
                // kill could fall back to an older state.
                Step(30);
                Press(button);
                Step(frames);
                if (killed) KillAndStartAgain();
                else Application.CurrentGameState = GameState.Lobby;
                Play(1.5f, 0.1f);
                Objects.First<EquipmentMergePopup>()?.OnContinuePressed();
                Play(0.3f, 0.1f);

                // A kill in the first 30 frames may lose the merge, but then all three copies must
                // be back. After 3 frames either state is accepted; after 30, or if the player
                // merely leaves, only the new item is.
                bool mayBeUnsaved = killed && frames < 30;
                Assert.True(Owned is [not Mortar] || (mayBeUnsaved && Owned is [Mortar, Mortar, Mortar]), $"{frames}: {string.Join(' ', Owned)}");
            }
    }

    [Fact]
    public void A_long_list_has_cells_only_around_what_is_in_sight_and_every_item_can_be_reached()
    {
        const int Items = 303;
        Open(Copies(Mortar, Items));
        HashSet<int> seen = [];
        // The position falls to 0 at the bottom of the list.
        while (Page.GridScroll.VerticalPosition > 0)
        {
            Scroll("Inventory/Scroll", notches: -2);
            Assert.InRange(Cells.Count, 1, 70);
            var first = Cells[0].Index;
            // The cells must form an unbroken run of indices, so none is missing or doubled as the
            // window moves.
            Assert.Equal(Enumerable.Range(first, Cells.Count), Cells.Select(cell => cell.Index));
            seen.UnionWith(Cells.Where(cell => cell.BackgroundButton.IsReachable).Select(cell => cell.Index));
        }
        // Recording starts after the first scroll, when the top rows may already be out of sight;
        // hence only indices 10 to 302 are demanded.
        Assert.Equal(Enumerable.Range(10, Items - 10), seen.Order().SkipWhile(index => index < 10));

        Operate(Cells[^1].BackgroundButton, "item.equip");
        Assert.Equal((Items - 1, true), (Page.EquippedElements[0].Index, Cells[^1].EquippedMark.Active));
        Press("FilterBody");
        Assert.Empty(Cells);
        Press("FilterNone");
        // The rebuilt grid puts the worn item first, so index 302 comes before 0 and 1. Wearing it
        // alone had left it at the end.
        Assert.Equal([Items - 1, 0, 1], Cells.Take(3).Select(cell => cell.Index));
    }

    [Fact]
    public void The_arrow_keys_walk_down_a_long_list_row_by_row()
    {
        const int Columns = 5, Rows = 30;
        Open(Copies(Mortar, 200));
        while (InFocus() is null) Hands.Tap(Key.Down);
        int start = InFocus()!.Index;
        for (int row = 1; row <= Rows; row++)
        {
            Hands.Tap(Key.Down);
            Step(3);
            // Each press moves one row, or five items. Row 30 is 150 items below the start, so new
            // cells must be built as the focus travels.
            Assert.Equal(start + row * Columns, InFocus()?.Index);
        }

        static InventoryCell? InFocus() =>
            Cells.FirstOrDefault(cell => cell.BackgroundButton == Focus.Current);
    }

    static string[] Copies(string id, int count) => [.. Enumerable.Repeat(id, count)];

    static InventoryCell CellOf(string id) => Cells.First(cell => cell.Id == id);

    static void Open(params string[] items)
    {
        // Items are added before the screen is entered, so its grid is built with them.
        foreach (string id in items) Equipment.AddItemTo(id);
        Application.CurrentGameState = GameState.Equipment;
        Play(1, 0.1f);
    }

    void Fill(string panel, int cells = MergeView.RequiredAmount)
    {
        Press(panel);
        // An opened panel lists the items it can use first, so the first cells are valid picks.
        foreach (var cell in Cells.Take(cells)) Press(cell.BackgroundButton);
    }

    void Operate(Button item, string operation)
    {
        Press(item);
        // The operation's button is in the popup, which has to be fully shown before it can be
        // pressed.
        PlayUntil(() => Objects.First<ItemPopup>() is { IsHidden: false });
        Press(operation);
        Play(0.3f);
    }
}
