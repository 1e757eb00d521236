namespace Game;

/// <summary>The parts of one line about a chest's contents. It shows what its template gave it.</summary>
public sealed class UIElementDescriptionOfChest : Component
{
    public Sprite? CoinIcon, GemIcon, CardIcon, EquipmentIcon;
    public Label? CountText, NameText;

    /// <summary>There is nothing to fill in: amounts are the business of <see cref="ChestDescriptionRewardUnit"/>.</summary>
    [System.Diagnostics.CodeAnalysis.SuppressMessage("Performance", "CA1822", Justification = "An operation of the element.")]
    public void InitializeDescriptionElement() { }
}
