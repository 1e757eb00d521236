/*
 * Builds a section with a slot picker and an id field, and hands both to the EquipmentManager on a
 * press of add. The picker's choice is kept in selectedType, while the id is read only at the
 * press.
 */
using static Screens.CheatScreenPopup;

namespace Screens;

/// <summary>Gives a piece of equipment by its id. Nothing checks that it exists, or that it fits the chosen slot.</summary>
public sealed class FragmentsCheatAdder : Script
{
    TextField fragmentIdField = null!;
    OptionPicker equipmentTypeDropdown = null!;
    EquipmentType selectedType;

    internal static SceneObject Build()
    {
        var cheat = new FragmentsCheatAdder();
        return Section("fragment",
            Ui.Picker("fragment").As(out cheat.equipmentTypeDropdown),
            Line(
                Field("fragment", "cheats.id").As(out cheat.fragmentIdField),
                Command("fragment", "add").Calls<FragmentsCheatAdder>(it => it.Add()))).With(cheat);
    }

    protected override void OnCreated() => InitializeDropdown();
    /// <summary>
    /// The index is cast straight to the enum, which holds only while the values of EquipmentType
    /// run 0, 1, 2 and on without gaps.
    /// </summary>
    protected override void OnActivated() => Listen(equipmentTypeDropdown.Chosen, index => selectedType = (EquipmentType)index);

    void InitializeDropdown()
    {
        equipmentTypeDropdown.SetOptions(Enum.GetValues<EquipmentType>());
        selectedType = EquipmentType.LeftHandWeapon;
    }

    void Add()
    {
        string id = fragmentIdField.Text;
        // A blank id is dropped silently.
        if (!string.IsNullOrWhiteSpace(id)) ServiceLocator.GetManager<EquipmentManager>().AddCheatFragment(id, selectedType);
    }
}
