/*
 * Builds the popup for a card or an evolution, and hands its labels and pictures to an
 * AbilityDescriptionPopup through out arguments. Both layouts are made at once, with the partner's
 * picture inside the first card's row. The script later shows or hides the evolution's pieces and
 * fills in the rest.
 */
namespace Screens;

/// <summary>A card and what it does; for an evolution also its partner, and what the two become.</summary>
static class AbilityDialog
{
    public static SceneObject Build()
    {
        var script = new AbilityDescriptionPopup();
        var partner = Ui.Row(Ui.Icon("icons/plus"), Picture(Theme.Blue, out script.SecondIcon));
        var result = Picture(Theme.Purple, out script.EvolutionIcon);
        var evolution = Described(result, out script.EvolutionName, out script.EvolutionDescription);
        var recipe = Ui.Row(Picture(Theme.Blue, out script.FirstIcon), partner);
        var first = Described(recipe, out script.FirstName, out script.FirstDescription);
        // The partner stands outside the evolution's section, so both must be listed here for a
        // single card to lose them.
        script.EvolutionParts = [partner, evolution];

        var popup = Ui.Popup(PopupType.AbilityDescriptionPopup, "Gun", Ui.Column(first, evolution), script)
            .ClosedBy<AbilityDescriptionPopup>(popup => popup.OnButtonClosePressed());
        popup.Find("Title")!.Having(out script.HeaderText).InChildren<TranslatedText>()!.Enabled = false;
        return popup;
    }

    static SceneObject Picture(Swatch swatch, out Image icon) => Ui.Tile(swatch, 200, Ui.Icon(size: 148).As(out icon));

    static SceneObject Described(SceneObject picture, out Label name, out Label description) => RobotWidgets.Section(
        picture, Ui.Label(size: Theme.ButtonText).Tinted(Theme.Gold).Filling().As(out name), Ui.Paragraph().Filling().As(out description));
}
