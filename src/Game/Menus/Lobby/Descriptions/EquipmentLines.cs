namespace Game;

/// <summary>One gain of an item.</summary>
public sealed class EquipmentStatsView : Component
{
    public Image Icon = null!;
    public Label? DescriptionText;
    public Label CountText = null!;

    public void UpdateView(string value, string description)
    {
        DescriptionText?.Text = description;
        CountText.Text = $"+{value}";
    }
}

/// <summary>The bonus of an item's set, faint until the whole set is worn.</summary>
public sealed class EquipmentSetInfoView : Component
{
    public Label NameText = null!;
    public UiGroup Group = null!;
    public float AlfaWhenNotActive = 0.6f;

    public void UpdateEquipmentView(string name, string description, bool active) =>
        (NameText.Text, Group.Alpha) = ($"{name}: {description}", active ? 1 : AlfaWhenNotActive);
}
