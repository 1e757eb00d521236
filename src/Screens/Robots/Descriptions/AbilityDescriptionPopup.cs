/*
 * Fills the ability popup for one card, or for an evolution with its two source cards. Both ways
 * in pass through Begin, which shows or hides the evolution's parts, writes the title and
 * describes the first card. An evolution then adds the partner's picture and describes the result.
 * The labels and images must be assigned before either is called.
 */
namespace Screens;

/// <summary>Explains one card of a battle, or an evolution and the two cards that make it.</summary>
public sealed class AbilityDescriptionPopup : GUIPopup
{
    public Label HeaderText = null!, FirstName = null!, FirstDescription = null!, EvolutionName = null!, EvolutionDescription = null!;
    public Image FirstIcon = null!, SecondIcon = null!, EvolutionIcon = null!;

    /// <summary>All that a single card does without.</summary>
    public SceneObject[] EvolutionParts = [];

    public void InitializeSingle(Card card) =>
        Begin(card, card.MetaData.Type == CardType.Weapon ? "Gun" : "ui.popup.supply_abilities_title", evolves: false);

    public void InitializeEvo(Card weapon, Card other, Card evolution)
    {
        Begin(weapon, "ui.abilityDescription.popup.evolution", evolves: true);
        // The partner gets a picture alone, as the popup has no labels for its name or
        // description.
        other.MetaData.ImageReference.SetLoadedSpriteWithReferenceCheck(SecondIcon, LifeToken);
        Describe(evolution, EvolutionIcon, EvolutionName, EvolutionDescription);
    }

    public void OnButtonClosePressed() => HideWithClick();

    void Begin(Card first, string headerTerm, bool evolves)
    {
        // Set in both directions, so what an earlier call showed or hid does not linger.
        foreach (var part in EvolutionParts) part.Active = evolves;
        HeaderText.Text = Texts.Translate(headerTerm);
        Describe(first, FirstIcon, FirstName, FirstDescription);
    }

    void Describe(Card card, Image icon, Label name, Label description)
    {
        card.MetaData.ImageReference.SetLoadedSpriteWithReferenceCheck(icon, LifeToken);
        name.Text = Texts.Translate(card.MetaData.Name);
        description.Text = ServiceLocator.GetManager<LocalizationItemManager>().GetAbilityDescriptionInBestiary(card.MetaData.AbilityType);
    }
}
