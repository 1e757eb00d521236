namespace Screens;

/// <summary>Narrows the grid of items to one slot, or with <see cref="EquipmentType.None"/> shows them all.</summary>
public sealed class EquipmentTypeFilterButton : Script
{
    public EquipmentType SelectedType;
    public Image[] EquipmentIcons = [];
    public Label[] EquipmentText = [];
    public Button Button = null!;
    public TwoStateActiveElement TwoStateFilterElement = null!;

    public event Action<EquipmentTypeFilterButton>? OnClicked;

    string Term => SelectedType switch
    {
        EquipmentType.LeftHandWeapon => "Left cannon",
        EquipmentType.RightHandWeapon => "Right cannon",
        EquipmentType.Body => "body",
        EquipmentType.Motion => "running gear",
        EquipmentType.None => "ui.all",
        _ => throw new ArgumentOutOfRangeException(nameof(SelectedType), SelectedType, null),
    };

    public void InitializeView(CancellationToken token)
    {
        string name = Texts.Translate(Term);
        foreach (var label in EquipmentText) label.Text = name;
        foreach (var icon in EquipmentIcons) ServiceLocator.GetManager<SpriteManager>().SetEquipmentTypeSprite(SelectedType, icon, token);
    }

    public void SetSelectionState(bool selected) => TwoStateFilterElement.SetActive(selected);
    public void SetIsBlocked(bool blocked) => Button.Interactable = !blocked;

    protected override void OnCreated() => Button.Clicked.Add(OnTap);

    protected override void OnDestroyed() => Button.Clicked.Remove(OnTap);

    void OnTap() => OnClicked?.Invoke(this);
}
