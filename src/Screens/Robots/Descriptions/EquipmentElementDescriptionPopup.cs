using System.Diagnostics.CodeAnalysis;

namespace Screens;

/// <summary>
/// A plain card for an item, which its opener fills in. It only closes: the game describes and handles items
/// with <see cref="InfoOfFramentPopup"/>.
/// </summary>
[SuppressMessage("Performance", "CA1822", Justification = "Buttons call their handlers on the popup.")]
public sealed class EquipmentElementDescriptionPopup : NoticePopup
{
    public const string Address = "popups/equipment-card";

    public SceneObject MainRoot = null!;
    public Label NameOfequipmentText = null!, DescriptionText = null!, EquipmentTypeText = null!;
    public Image EquipmentIcon = null!;

    /// <summary>Controls that lead nowhere; a template may leave them out.</summary>
    public SceneObject? ArrowsLeft, ArrowsRight, ResetEquipmentButton, EquipEelmentButton, MergedEquipmentButton;

    public void InitializeScreen() { }
    public void OnEquipButtonPressed() { }
    public void OnResetEquipButtonPressed() { }
    public void OnMergedEquipmentButtonPressed() { }
}
