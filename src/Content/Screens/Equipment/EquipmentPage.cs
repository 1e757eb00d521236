/*
 * Builds the equipment screen around one EquipmentScreen object, which the helpers fill as they
 * create the controls. Build makes the bench first, then the inventory, and then the tutorial
 * guides, which read buttons made in the earlier steps. Only after that is the page wrapped as a
 * screen, with its camera offset chosen by window shape and its focus on the first filter. Because
 * the helpers work by side effect on that shared object, their order matters, and each should run
 * once per screen.
 */
using Game;

namespace Content;

/// <summary>The equipment screen: the robot between its four slots, and beside or beneath that bench the owned items.</summary>
static class EquipmentPage
{
    /// <summary>The bench is laid out for a tall window, and enlarged in a wide one.</summary>
    public const float BenchWidth = 1032, BenchHeight = 780;
    /// <summary>
    /// Makes the bench about 1383 by 1045 in a wide window.
    /// </summary>
    const float WideBenchScale = 1.34f;

    /// <summary>
    /// Five cells of 164 take 820 of the 1008, which leaves 188 for six gaps and the indent; a
    /// Theme.Gap above 31 would turn the indent negative.
    /// </summary>
    const float InventoryWidth = 1008, FilterHeight = 156, CellSize = 164;
    const int Columns = 5;

    /// <summary>From the bottom of the window to above the raised tab.</summary>
    const float AboveTabs = LobbyBars.BottomHeight + 48;

    static readonly Vector3 TallCamera = new(0, 1.4f, -6.5f), WideCamera = new(0, 0.2f, -1.2f);

    /// <summary>
    /// The two handlers must exist before WorkshopPanels receives them.
    /// </summary>
    public static SceneObject Build()
    {
        var screen = new EquipmentScreen { MergeHandler = new(), ForgeHandler = new(), EquipSound = "sounds/gear-equip" };
        var bench = Ui.Box("Bench").Sized(BenchWidth, BenchHeight).ByShape((it, wide) => it.Scaled(wide ? WideBenchScale : 1)).Holding(
            Ui.Box("RobotPlace").Pinned(Alignment.Centre, y: -40).As(out screen.RobotPlace),
            Dressing(screen).As(out screen.DressingRoot),
            WorkshopPanels.Merge(screen.MergeHandler),
            WorkshopPanels.Forge(screen.ForgeHandler));
        // Only this room changes place: in a tall window it is a strip below the counters, in a
        // wide one all that the inventory leaves free on the left. The bench inside keeps its size
        // and is merely scaled.
        var benchRoom = Ui.Box().Holding(bench).ByShape(
            tall => tall.Across(Alignment.Top, BenchHeight, y: -LobbyBars.TopHeight - Theme.Gap),
            wide => wide.Stretched(0, InventoryWidth + 2 * Theme.Gap, 112, AboveTabs));

        var status = LobbyBars.Status();
        // The counter is found by name, and the exclamation mark checks nothing at run time, so
        // the name must match the one LobbyBars.Status gives. It can be pressed but takes no part
        // in focus movement.
        status.Find("energy")!.With(new Button { Focusable = false }).Calls<EquipmentScreen>(_ => EquipmentScreen.OnEnergyButtonPressed());

        var page = Ui.Box("Page").Stretched()
            .Holding(benchRoom, Inventory(screen), status, LobbyBars.Bottom(ScreenType.EquipmentSelectScreen));
        // Has to follow the bench, because it looks under DressingRoot and reads the merge view's
        // button.
        Guide(page, screen);
        return Ui.Screen(ScreenType.EquipmentSelectScreen, page, screen).Widescreen()
            .ByShape((it, wide) => it.Require<EquipmentScreen>().CameraOffset = wide ? WideCamera : TallCamera)
            .Focusing(screen.EquipmentFilterButtons[0].Button);
    }

    /// <summary>
    /// Attaches the two tutorial controllers, one for wearing and one for merging, each with a
    /// spotlight of its own as touch blocker. The string "merge" is also the term given to the
    /// Entry in Dressing, so change the two together.
    /// </summary>
    static void Guide(SceneObject page, EquipmentScreen screen)
    {
        var (wearing, merging) = (new EquipmentFeatureController { EquipmentScreen = screen },
            new MergeFeatureController { EquipmentScreen = screen, MergeButton = screen.MergeHandler.MergeView.MergeButton });
        screen.DressingRoot.Having(out merging.MergeViewButton, "merge");
        page.With(wearing).With(merging)
            .Holding(Ui.Spotlight().As(out wearing.TouchBlocker), Ui.Spotlight().As(out merging.TouchBlocker));
    }

    /// <summary>
    /// Lays out what surrounds the robot and fills the name, rarity and slot members of the screen.
    /// The slots stand 392 from the middle of a bench 516 wide on each side; a caption of 236
    /// reaches 118 further, to 510, and so just stays inside.
    /// </summary>
    static SceneObject Dressing(EquipmentScreen screen)
    {
        const float SlotX = 392, UpperY = 130, LowerY = -124;
        var rarity = Ui.Image().As(out screen.RobotRarityBackground).Sized(250, 60)
            .Holding(Ui.Label(size: Theme.SmallText).Stretched(Theme.Gap, Theme.Gap, 0, Theme.Lift).As(out screen.RobotRarityText));
        return Ui.Box("Dressing").Stretched().Holding(
            Ui.Column(gap: 0, Ui.Label(size: Theme.TitleText).As(out screen.RobotName), rarity).Anchored(Alignment.Top, y: Theme.Gap),
            Ui.IconButton("icons/back", Theme.Slate, 88).Anchored(Alignment.TopLeft, x: Theme.Gap).Sounding(default)
                .Calls<EquipmentScreen>(_ => EquipmentScreen.OnBackButtonClicked()),
            Ui.InfoButton(InfoType.Equipment, "icons/shield", 88).Anchored(Alignment.TopRight, x: -Theme.Gap),
            Slot(EquipmentType.LeftHandWeapon, "Left cannon", -SlotX, UpperY),
            Slot(EquipmentType.RightHandWeapon, "Right cannon", SlotX, UpperY),
            Slot(EquipmentType.Body, "body", -SlotX, LowerY),
            Slot(EquipmentType.Motion, "running gear", SlotX, LowerY),
            Ui.Row(
                    Entry("merge", Theme.Purple, "gear/merge").Calls<EquipmentScreen>(it => it.OnMergeViewButtonPressed())
                        .LockedUntil(FeatureTutorialType.Merge, new(164, 28), scale: 0.85f),
                    Entry("ui.equipment.reforge.title", Theme.Orange, "gear/forge")
                        .Calls<EquipmentScreen>(it => it.OnForgeViewButtonPressed()))
                .Anchored(Alignment.Bottom));

        // Also adds the slot to EquippedElements, so the order of the calls above is the order of
        // that list: left weapon, right weapon, body, motion.
        SceneObject Slot(EquipmentType type, string term, float x, float y)
        {
            var slot = EquipmentCells.Slot(type).Named($"Slot{type}").Pinned(Alignment.Centre, x, y)
                .Holding(Ui.Text(term, Theme.SmallText).Sized(236, 40).Pinned(Alignment.Bottom, y: -Theme.Gap));
            screen.EquippedElements.Add(slot.Require<EquippedEquipmentElement>());
            return slot;
        }

        static SceneObject Entry(string term, Swatch swatch, AssetRef<Sprite> icon) =>
            Ui.Button(term, swatch, Ui.Icon(icon, 76), Theme.LabelText).Sized(400, 112).Sounding(default);
    }

    /// <summary>
    /// Builds the filter row and the item grid, and stores the filter buttons, grid, scroll and
    /// empty hint in the screen.
    /// </summary>
    static SceneObject Inventory(EquipmentScreen screen)
    {
        // None comes first, so that EquipmentFilterButtons[0], which Build focuses, is the filter
        // without a slot type.
        EquipmentType[] filters = [EquipmentType.None, .. EquipmentConfig.Slots];
        // The list is needed because the buttons are used twice, for the screen and for the row. A
        // lazy query would run Filter again and show buttons other than those the screen holds.
        var buttons = filters.Select(Filter).ToList();
        screen.EquipmentFilterButtons = [.. buttons.Select(button => button.Require<EquipmentTypeFilterButton>())];

        // Held to the left: centred, a short row would shift when its hollows arrive.
        const float Indent = (InventoryWidth - Columns * CellSize - (Columns + 1) * Theme.Gap) / 2;
        var cells = Ui.Cells(screen.EquipmentGrid = new(), Columns, new(CellSize), EquipmentCells.Cell)
            .Aligned(Alignment.TopLeft).Padded(new Padding(Indent, 0, Theme.Gap, Theme.Gap));
        // Starts inactive; the screen gets it as EmptyHint.
        var hint = Ui.Column(Ui.Icon("chests/gold", 220), Ui.Paragraph("gear.empty", Theme.LabelText).Filling())
            .Wide(InventoryWidth * 0.8f).Pinned(Alignment.Centre).Inactive().As(out screen.EmptyHint);
        // The filter row ends at FilterHeight plus one gap, so starting at one and a half leaves
        // half a gap between row and shelf.
        var shelf = Ui.Image(Plates.Well()).Stretched(Theme.Gap, Theme.Gap, FilterHeight + 1.5f * Theme.Gap, Theme.Gap + Theme.Lift)
            .Holding(Ui.Scroll(cells).Stretched(0, 0, Theme.Border, Theme.Border).As(out screen.GridScroll), hint);
        // The grid is created before the scroll that contains it, so this link can be made only
        // now.
        screen.EquipmentGrid.Scroll = screen.GridScroll;

        // Tall: centred from -504 to 504, one gap below the bench room, whose own gap makes up the
        // second one in the sum. Wide: against the right edge with a gap beside it, which is the
        // strip that the bench room leaves free.
        return Ui.Panel(Theme.Slate).Named("Inventory")
            .Holding(Ui.Row(Theme.Gap / 2, buttons).Across(Alignment.Top, FilterHeight, y: -Theme.Gap, margin: Theme.Gap), shelf)
            .ByShape(
                tall => Upright(tall, anchorX: 0.5f, -InventoryWidth / 2, LobbyBars.TopHeight + BenchHeight + 2 * Theme.Gap, AboveTabs),
                wide => Upright(wide, anchorX: 1, -InventoryWidth - Theme.Gap, LobbyBars.TopHeight + Theme.Gap, Theme.Gap));

        // Both anchors share one x, so the width is fixed while the height follows the window. The
        // top is negated because offsets count upwards, and the panel must end below the upper
        // edge.
        static void Upright(SceneObject panel, float anchorX, float left, float top, float bottom)
        {
            panel.UiRect.SetAnchors(new(anchorX, 0), new(anchorX, 1));
            panel.UiRect.SetOffsets(new(left, bottom), new(left + InventoryWidth, -top));
        }
    }

    /// <summary>
    /// Makes one filter button. Its icon and caption are created empty and handed to
    /// EquipmentTypeFilterButton along with the type; the blue plate starts inactive and is the
    /// part that the two-state element switches.
    /// </summary>
    static SceneObject Filter(EquipmentType type)
    {
        // Room for two lines: the longest names would else be much smaller than their neighbours.
        const float CaptionSize = 29;
        var chosen = Ui.Image(Plates.Face(Theme.Blue, Theme.SmallRadius)).Stretched().Inactive();
        var button = Ui.Button(Theme.Night, Theme.SmallRadius, chosen,
            Ui.Icon(size: 72).Pinned(Alignment.Top, y: -42).As(out Image icon),
            Ui.Label(size: CaptionSize).Across(Alignment.Bottom, 2.5f * CaptionSize, y: Theme.Border, margin: 10).As(out Label caption));
        var filter = new EquipmentTypeFilterButton
        {
            SelectedType = type,
            EquipmentIcons = [icon],
            EquipmentText = [caption],
            Button = button.Require<Button>(),
            TwoStateFilterElement = button.Add(new TwoStateActiveElement { Active = chosen }),
        };
        return button.Named($"Filter{type}").Filling().Flexible().With(filter);
    }
}
