/*
 * Shows what the robot wears in its four slots, and carries out putting items on and taking them
 * off. A tap on a filled slot opens the item popup with a single operation, and the answer comes
 * back through OnEquipmentOperationPerformed. That changes the equipment manager first, then
 * redraws slots, cells and set from it. The manager decides what is worn; equippedSet only
 * remembers the last set seen, so that a change can be announced.
 */
namespace Screens;

// The slots around the robot: what it wears, and how an item gets there and back.
public sealed partial class EquipmentScreen
{
    /// <summary>
    /// Offsets of the slots from the middle of the bench. With slots 188 wide the outer edge lies
    /// at 392 + 94 = 486, within the bench's half width of 516.
    /// </summary>
    const float SlotX = 392, UpperSlotY = 152, LowerSlotY = -102;

    /// <summary>How much a slot swells when its item changes.</summary>
    const float SlotPunch = 0.25f, SlotPunchSeconds = 0.5f;

    /// <summary>For which the message stays that says what a set does.</summary>
    const float SetBonusSeconds = 3;

    static readonly Colour SetLost = new(1, 0, 0, 1), SetGained = new(0, 1, 0, 1);

    /// <summary>One for each slot.</summary>
    internal readonly List<EquippedEquipmentElement> EquippedElements = [];

    /// <summary>
    /// OnStarted fills this in, so that a set already worn when the screen opens is not announced
    /// as gained.
    /// </summary>
    EquipmentSetData? equippedSet;

    /// <summary>With each operation's button that an item's description shows.</summary>
    public Signal<EquipmentOperationButton> ProvideEquipButton { get; } = new();

    /// <summary>Something that the player owns would make his robot stronger. A whole set is worn for what it does, and stays.</summary>
    internal static bool HasGain => FeatureTutorialType.Equipment.IsOpen() && Equipment.GetEquipmentSetDataByEquipped() is null
        && Equipment.GetEquipment().AllEquipmentItems.Exists(
            owned => Equipment.TryGetEquipmentById(owned.Id, out var item) && IsGain(item));

    /// <summary>
    /// Null when the slot is empty; an entry whose id the manager cannot resolve is passed over.
    /// </summary>
    internal static (IEquipment Item, int Index)? WornIn(EquipmentType slot)
    {
        foreach (var entry in Equipment.GetEquipment().EquipedItems)
            if (Equipment.TryGetEquipmentById(entry.Id, out var item) && item.Type == slot) return (item, entry.Index);
        return null;
    }

    /// <summary>
    /// The index must match too: with the copy at index 0 worn, another copy of the same id at
    /// index 1 counts as not worn and is offered for equipping.
    /// </summary>
    internal static bool IsWorn(IEquipment item, int index) =>
        WornIn(item.Type) is { } worn && worn.Item.Id == item.Id && worn.Index == index;

    /// <summary>It is better than what is worn in its slot, or would fill that.</summary>
    static bool IsGain(IEquipment item) =>
        WornIn(item.Type) is not { Item: var worn } || item.GetDifference(worn) == (int)DifferenceType.Better;

    void UpdateEquippedElements()
    {
        foreach (var slot in EquippedElements)
        {
            var worn = WornIn(slot.ElementType);
            slot.Initialize(worn?.Item, LifeToken);
            // Initialize leaves the index alone, so without the -1 an emptied slot would keep its
            // old one.
            slot.SetIndex(worn?.Index ?? -1);
            slot.Button?.Interactable = slot.HasEquipment;
        }
    }

    void OnSlotClicked(EquippedEquipmentElement slot)
    {
        if (slot.Id is { } id) OpenEquipmentInfo(Equipment.GetEquipmentById(id), slot.Index);
    }

    void OpenEquipmentInfo(EquipmentItem item, int index)
    {
        var operation = IsWorn(item, index) ? EquipmentOperationType.Unequip : EquipmentOperationType.Equip;
        GUIManager.ShowPopupOnce<ItemPopup>(PopupType.ItemPopup, popup =>
        {
            popup.OnOperationPerformed.Add(OnEquipmentOperationPerformed);
            popup.Initialize(item.Id, index, [operation], button => ProvideEquipButton.Raise(button));
        });
    }

    void OnEquipmentOperationPerformed(EquipmentOperationType operationType, string id, int index)
    {
        var type = Equipment.GetEquipmentById(id).Type;
        if (operationType == EquipmentOperationType.Equip) Equipment.EquipItem(type, id, index);
        else if (operationType == EquipmentOperationType.Unequip) Equipment.UnequipItem(type, id);
        else throw new ArgumentOutOfRangeException(nameof(operationType), operationType, null);
        // The change above stands even if the screen has gone by now; only its widgets must be
        // left alone.
        if (!this.IsLive()) return;

        // The cells keep their order, so that nothing moves under the pointer.
        UpdateEquippedElements();
        DrawCells();
        UpdateCurrentEquipmentSet();

        var slot = EquippedElements.First(element => element.ElementType == type).Transform;
        // A second change within the half second would otherwise punch a slot that is still
        // swollen.
        Tweens.KillOf(slot, complete: true);
        slot.PunchScale(SlotPunch, SlotPunchSeconds);
        Audio.Play("sounds/gear-equip");
    }

    void UpdateCurrentEquipmentSet()
    {
        var (lost, gained) = (equippedSet, Equipment.GetEquipmentSetDataByEquipped());
        // Equal ids, or no set before and after, leave nothing to tell. Going from one set to
        // another shows both messages, from a set to none only the red one.
        if (lost?.Id == gained?.Id) return;
        equippedSet = gained;
        if (lost is not null) GUIManager.ShowInfoMessage($"−{Texts.Translate(lost.NameKey)}", SetLost);
        if (gained is null) return;
        GUIManager.ShowInfoMessage($"+{Texts.Translate(gained.NameKey)}", SetGained);
        this.CallAfter(InfoMessageService.WaitDuration, unscaled: true, () =>
        {
            // The set may have changed during the wait, and then its description would be out of
            // date.
            if (equippedSet == gained) GUIManager.ShowInfoMessage(EquipmentSetInfoView.Describe(gained), SetBonusSeconds, SetGained);
        });
        Garage.ShowRobotUpgrade();
    }

    SceneObject[] Slots()
    {
        return
        [
            Slot(EquipmentType.LeftHandWeapon, "Left cannon", -SlotX, UpperSlotY),
            Slot(EquipmentType.RightHandWeapon, "Right cannon", SlotX, UpperSlotY),
            Slot(EquipmentType.Body, "body", -SlotX, LowerSlotY),
            Slot(EquipmentType.Motion, "running gear", SlotX, LowerSlotY),
        ];

        SceneObject Slot(EquipmentType type, string term, float x, float y)
        {
            var slot = EquippedEquipmentElement.Slot(type).Named($"Slot{type}").Pinned(Alignment.Centre, x, y)
                .Holding(Ui.Text(term, Theme.SmallText).Sized(236, 40).Pinned(Alignment.Bottom, y: -Theme.Gap));
            // OnStarted attaches the clicks by walking this list, so the slots must be built
            // before it runs.
            EquippedElements.Add(slot.Require<EquippedEquipmentElement>());
            return slot;
        }
    }
}
