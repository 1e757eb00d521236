namespace Screens;

/// <summary>Presents the item that a merge or the forge has made.</summary>
public sealed class EquipmentMergePopup : GUIPopup
{
    /// <summary>Seconds that it takes to leave.</summary>
    const float HideDelay = 0.1f;

    public EquippedEquipmentElement Element = null!;
    public DescriptionOfAbilityElement OldDescription = null!, NewDescription = null!;
    /// <summary>Wears the rarity's colour: the text itself, or the plate beneath it.</summary>
    public Graphic RarityText = null!;

    /// <param name="mergedId">None from the forge, whose result has no single forerunner.</param>
    public void Initialize(string? mergedId, string resultId)
    {
        var equipment = ServiceLocator.GetManager<EquipmentManager>();
        var result = equipment.GetEquipmentById(resultId);
        Element.Initialize(result, LifeToken);
        Element.SetHasNewItems(0);
        NewDescription.InitializeDescriptionOfAbilityElement(result, onlyStats: false);
        RarityText.Colour = result.Rarity.GetColor();
        if (string.IsNullOrEmpty(mergedId)) return;
        OldDescription.InitializeDescriptionOfAbilityElement(equipment.GetEquipmentById(mergedId), onlyStats: true);
    }

    public void OnContinuePressed() => Hide(HideDelay);
}
