namespace Screens;

/// <summary>Gives a piece of equipment by its id. Nothing checks that it exists, or that it fits the chosen slot.</summary>
public sealed class FragmentsCheatAdder : Script
{
    public TextField FragmentIdField = null!;
    public OptionPicker EquipmentTypeDropdown = null!;

    EquipmentType selectedType;

    public void InitializeDropdown()
    {
        EquipmentTypeDropdown.SetOptions(Enum.GetValues<EquipmentType>());
        selectedType = EquipmentType.LeftHandWeapon;
    }

    public void Add()
    {
        string id = FragmentIdField.Text;
        if (string.IsNullOrWhiteSpace(id))
        {
            CustomDebug.LogWarning("Введите корректный ID фрагмента!");
            return;
        }
        ServiceLocator.GetManager<EquipmentManager>().AddCheatFragment(id, selectedType);
        CustomDebug.Log($"Добавлен фрагмент: {id} типа {selectedType}");
    }

    protected override void OnCreated() => InitializeDropdown();
    protected override void OnActivated() => Listen(EquipmentTypeDropdown.Chosen, index => selectedType = (EquipmentType)index);
}
