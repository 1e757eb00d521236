namespace Screens;

/// <summary>The frame of the two small shops: each is one shelf of the large one, with a counter over it.</summary>
static class SmallShop
{
    public static readonly CurrencyCards.Sizes Cards = new(Tall: new(290, 500), Wide: new(340, 540));

    const float TallWidth = 1000, WideWidth = 2240;

    public static SceneObject Build(
        PopupType type, string term, Swatch ribbon, SceneObject wallet, SceneObject shelf, GUIPopup popup, AdOfferView first) =>
        Ui.Popup(type, term, Ui.Column(wallet, shelf, Ui.Paragraph($"{term}.about").Filling()), popup, ribbon, width: TallWidth)
            .Widening(WideWidth)
            .Focusing(first.Button.Button, isOpenChoice: true);
}
