namespace Screens;

public enum EquipmentOperationType { Equip = 0, Unequip = 1, Merge = 2, Forge = 3 }

/// <summary>Marks the button beside it as that of an operation on an item.</summary>
public sealed class EquipmentOperationButton : Component
{
    public EquipmentOperationType Operation;
}

/// <summary>Describes one item, and tells whoever opened it what the player wants done with that.</summary>
public sealed class ItemPopup : GUIPopup, IFilledByOpener
{
    internal readonly DescriptionOfAbilityElement Description = new();
    EquippedEquipmentElement element = null!;
    string id = "";
    int index;

    /// <summary>With the item's id and index; at most once.</summary>
    public Signal<EquipmentOperationType, string, int> OnOperationPerformed { get; } = new();

    public static SceneObject Build()
    {
        var popup = new ItemPopup();
        var description = popup.Description;
        var content = Ui.Column(
            EquippedEquipmentElement.Showpiece().As(out popup.element),
            description.Name(),
            description.Rarity(),
            description.Gains(),
            description.SetLine(),
            Ui.Row(
                Operation(EquipmentOperationType.Equip, "item.equip", Theme.Green).As(out Button equip),
                Operation(EquipmentOperationType.Unequip, "item.unequip", Theme.Steel).As(out Button unequip),
                Operation(EquipmentOperationType.Merge, "merge", Theme.Yellow),
                Operation(EquipmentOperationType.Forge, "ui.equipment.reforge.title", Theme.Purple))
                .Padded(new Padding(0, 0, Theme.Gap, 0)).Filling());

        // Whoever goes on with Enter after putting an item on must not take it off again.
        unequip.IsOnlyByChoice = true;
        return Ui.Popup(PopupType.ItemPopup, "gear.item", content.With(description), popup).Focusing(equip);
    }

    /// <param name="onButtonShown">Gets the button of each available operation.</param>
    public void Initialize(string equipmentId, int equipmentIndex, IReadOnlyCollection<EquipmentOperationType> available,
        Action<EquipmentOperationButton>? onButtonShown = null)
    {
        (id, index) = (equipmentId, equipmentIndex);
        foreach (var button in Object.AllInChildren<EquipmentOperationButton>(inactiveToo: true))
        {
            button.Object.Active = available.Contains(button.Operation);
            if (button.Object.Active) onButtonShown?.Invoke(button);
        }
        var item = ServiceLocator.GetManager<EquipmentManager>().GetEquipmentById(id);
        element.Initialize(item, LifeToken);
        var worn = available.Contains(EquipmentOperationType.Equip) ? EquipmentScreen.WornIn(item.Type)?.Item : null;
        Description.InitializeDescriptionOfAbilityElement(item, onlyStats: false, worn);
    }

    internal void OnOperationButtonClicked(EquipmentOperationType operation)
    {
        if (IsHidden) return;
        Hide();
        OnOperationPerformed.Raise(operation, id, index);
    }

    static SceneObject Operation(EquipmentOperationType operation, string term, Swatch swatch) =>
        Ui.Button(term, swatch, textSize: Theme.LabelText).Flexible().With(new EquipmentOperationButton { Operation = operation })
            .Calls<ItemPopup>(it => it.OnOperationButtonClicked(operation));
}
