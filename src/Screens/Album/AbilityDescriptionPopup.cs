/*
 * Shows one card, or two cards and the evolution they make, in the same window. Build lays out all
 * three descriptions once and stores their widgets in the popup's fields. The opener then calls
 * InitializeSingle or InitializeEvo, and both go through Begin, which shows or hides the
 * evolution's parts, sets the heading and fills the first description. Without one of those calls
 * the window has no card to show.
 */
namespace Screens;

/// <summary>Explains one card of a battle; or an evolution, the two cards that make it, and what they become.</summary>
public sealed class AbilityDescriptionPopup : GUIPopup, IFilledByOpener
{
    const float TileSize = 200;

    /// <summary>
    /// Null only until Build has run, which fills them through out arguments.
    /// </summary>
    internal Label FirstName = null!, EvolutionName = null!;
    Label headerText = null!, firstDescription = null!, secondName = null!, secondDescription = null!, evolutionDescription = null!;
    Image firstIcon = null!, secondIcon = null!, evolutionIcon = null!;

    /// <summary>All that a single card does without.</summary>
    SceneObject[] evolutionParts = [];

    public static SceneObject Build()
    {
        // Created before the layout, because the calls below write straight into its fields.
        var popup = new AbilityDescriptionPopup();
        var first = Described(out popup.firstIcon, out popup.FirstName, out popup.firstDescription);
        var second = Described(out popup.secondIcon, out popup.secondName, out popup.secondDescription);
        var evolution = Described(out popup.evolutionIcon, out popup.EvolutionName, out popup.evolutionDescription);
        var (plus, equals) = (Ui.Icon("icons/plus"), Ui.Icon("gear/arrow", 64).Tinted(Theme.Good).Turned(0, 0, 180));
        var when = Ui.Text("album.card.evolves").Tinted(Theme.Sky);
        popup.evolutionParts = [plus, second, equals, when, evolution];

        var content = Ui.Column(Ui.Row(Theme.Gap / 2, first.Wide(1).Flexible(), plus, second.Wide(1).Flexible()).Filling(),
            equals, when, evolution);
        var window = Ui.Popup(PopupType.AbilityDescriptionPopup, "album.card.weapon", content, popup)
            .ClosedBy<AbilityDescriptionPopup>(it => it.OnButtonClosePressed());
        // The heading depends on the card, so the title's own translation is switched off and
        // Begin sets the text.
        window.Find("Title")!.Having(out popup.headerText).InChildren<TranslatedText>()!.Enabled = false;
        return window;
    }

    public void InitializeSingle(Card card) =>
        Begin(card, card.MetaData.Type == CardType.Weapon ? "album.card.weapon" : "album.card.supply", evolves: false);

    /// <summary>
    /// The first place is for the weapon, even if the evolution or the other card was tapped.
    /// </summary>
    public void InitializeEvo(Card weapon, Card other, Card evolution)
    {
        Begin(weapon, "album.card.evolution", evolves: true);
        Describe(other, secondIcon, secondName, secondDescription);
        Describe(evolution, evolutionIcon, EvolutionName, evolutionDescription);
    }

    void OnButtonClosePressed() => Hide();

    void Begin(Card first, string headerTerm, bool evolves)
    {
        // Set both ways each time, so a window that showed an evolution before can show a single
        // card afterwards.
        foreach (var part in evolutionParts) part.Active = evolves;
        headerText.Text = Texts.Translate(headerTerm);
        Describe(first, firstIcon, FirstName, firstDescription);
    }

    void Describe(Card card, Image icon, Label name, Label description)
    {
        // The loading is tied to the popup's LifeToken, not to a token of the caller.
        card.MetaData.ImageReference.SetLoadedSpriteWithReferenceCheck(icon, LifeToken);
        // The coloured plate is the image on the icon's direct parent, the tile made in Described.
        // Putting another object between them would make Require look in the wrong place. The
        // plate's radius is 200 / 4 = 50.
        icon.Object.Parent!.Require<Image>().Sprite = Plates.Tile(CardColours.Of(card), TileSize / 4);
        name.Text = Texts.Translate(card.MetaData.Name);
        description.Text = ServiceLocator.GetManager<LocalizationItemManager>().GetAbilityDescriptionInBestiary(card.MetaData.AbilityType);
    }

    /// <summary>
    /// The icon must stay a direct child of the tile, since Describe reaches the plate through it.
    /// </summary>
    static SceneObject Described(out Image icon, out Label name, out Label description) => RobotWidgets.Section(
            Ui.Tile(Theme.Slate, TileSize, Ui.Icon(size: 148).As(out icon)),
            Ui.Label(size: Theme.ButtonText).Tinted(Theme.Gold).Filling().As(out name),
            Ui.Paragraph().Filling().As(out description))
        .Aligned(Alignment.Top).Padded(new Padding(Theme.Gap, Theme.Gap, Theme.Gap, Theme.Margin));
}
