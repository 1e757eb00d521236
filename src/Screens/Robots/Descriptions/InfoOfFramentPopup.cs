namespace Screens;

public enum EquipmentOperationType { Equip = 0, Unequip = 1, Merge = 2, Forge = 3 }

/// <summary>Marks the button beside it as that of an operation on an item.</summary>
public sealed class EquipmentOperationButton : Component
{
    public EquipmentOperationType Operation;
}

/// <summary>Describes one item, and tells whoever opened it what the player wants done with that.</summary>
public sealed class InfoOfFramentPopup : GUIPopup
{
    public EquippedEquipmentElement Element = null!;
    public DescriptionOfAbilityElement Description = null!;
    /// <summary>Wears the rarity's colour: the text itself, or the plate beneath it.</summary>
    public Graphic RarityText = null!;

    string id = "";
    int index;

    /// <summary>With the item's id and index; at most once.</summary>
    public event Action<EquipmentOperationType, string, int>? OnOperationPerformed;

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
        Element.Initialize(item, LifeToken);
        RarityText.Colour = item.Rarity.GetColor();
        Description.InitializeDescriptionOfAbilityElement(item, onlyStats: false);
    }

    public void OnOperationButtonClicked(EquipmentOperationType operation)
    {
        if (IsHidden) return;
        HideWithClick();
        OnOperationPerformed?.Invoke(operation, id, index);
    }

    public void OnBackButtonClicked() => Hide();
}
