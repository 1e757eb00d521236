namespace Screens;

/// <summary>Explains one card of a battle; or an evolution, the two cards that make it, and what they become.</summary>
public sealed class AbilityDescriptionPopup : GUIPopup
{
    internal Label FirstName = null!, EvolutionName = null!;
    Label headerText = null!, firstDescription = null!, evolutionDescription = null!;
    Image firstIcon = null!, secondIcon = null!, evolutionIcon = null!;

    /// <summary>All that a single card does without.</summary>
    SceneObject[] evolutionParts = [];

    public static SceneObject Build()
    {
        var popup = new AbilityDescriptionPopup();
        var partner = Ui.Row(Ui.Icon("icons/plus"), Picture(Theme.Blue, out popup.secondIcon));
        var recipe = Ui.Row(Picture(Theme.Blue, out popup.firstIcon), partner);
        var first = Described(recipe, out popup.FirstName, out popup.firstDescription);
        var result = Picture(Theme.Purple, out popup.evolutionIcon);
        var evolution = Described(result, out popup.EvolutionName, out popup.evolutionDescription);
        popup.evolutionParts = [partner, evolution];

        var window = Ui.Popup(PopupType.AbilityDescriptionPopup, "Gun", Ui.Column(first, evolution), popup)
            .ClosedBy<AbilityDescriptionPopup>(it => it.OnButtonClosePressed());
        window.Find("Title")!.Having(out popup.headerText).InChildren<TranslatedText>()!.Enabled = false;
        return window;
    }

    public void InitializeSingle(Card card) =>
        Begin(card, card.MetaData.Type == CardType.Weapon ? "Gun" : "album.card.supply", evolves: false);

    public void InitializeEvo(Card weapon, Card other, Card evolution)
    {
        Begin(weapon, "ui.abilityDescription.popup.evolution", evolves: true);
        other.MetaData.ImageReference.SetLoadedSpriteWithReferenceCheck(secondIcon, LifeToken);
        Describe(evolution, evolutionIcon, EvolutionName, evolutionDescription);
    }

    void OnButtonClosePressed() => HideWithClick();

    void Begin(Card first, string headerTerm, bool evolves)
    {
        foreach (var part in evolutionParts) part.Active = evolves;
        headerText.Text = Texts.Translate(headerTerm);
        Describe(first, firstIcon, FirstName, firstDescription);
    }

    void Describe(Card card, Image icon, Label name, Label description)
    {
        card.MetaData.ImageReference.SetLoadedSpriteWithReferenceCheck(icon, LifeToken);
        name.Text = Texts.Translate(card.MetaData.Name);
        description.Text = ServiceLocator.GetManager<LocalizationItemManager>().GetAbilityDescriptionInBestiary(card.MetaData.AbilityType);
    }

    static SceneObject Picture(Swatch swatch, out Image icon) => Ui.Tile(swatch, 200, Ui.Icon(size: 148).As(out icon));

    static SceneObject Described(SceneObject picture, out Label name, out Label description) => RobotWidgets.Section(
        picture, Ui.Label(size: Theme.ButtonText).Tinted(Theme.Gold).Filling().As(out name), Ui.Paragraph().Filling().As(out description));
}
