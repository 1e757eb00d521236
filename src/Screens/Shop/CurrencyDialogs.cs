/*
 * Builds the coins popup and the gems popup. Each method makes the script first, passes its fields
 * as out arguments while CurrencyShelves builds the shelf, and then lets Dialog stack wallet,
 * shelf and paragraph in the popup's frame. Focus is set last, because it needs the button in
 * script.Ad, which the shelf's builder fills.
 */
namespace Screens;

/// <summary>The two small shops: each is one shelf of the large one, in a frame.</summary>
static class CurrencyDialogs
{
    const float TallWidth = 1000, WideWidth = 2240;

    static readonly CurrencyShelves.CardSizes Sizes = new(Tall: new(290, 500), Wide: new(340, 540));

    public static SceneObject Coins()
    {
        var script = new CoinsPopups();
        var shelf = CurrencyShelves.Coins<CoinsPopups>(CoinsPopups.CoinsForAds, Sizes,
            (popup, pack) => popup.OnCoinsButtonClicked(pack), popup => popup.OnWatchAdCoinsButtonClicked(), out script.Ad);
        // Both come from the one shelf object, on which CurrencyShelves.Coins puts the group and
        // the shelf's script.
        shelf.As(out script.Packs).As(out script.CoinsGroup);
        return Dialog(PopupType.CoinsPopup, "shop.coins", Theme.Yellow, Ui.Wallet(Currency.Coins, Currency.Gems), shelf, script)
            .Focusing(script.Ad.Button.Button, isOpenChoice: true);
    }

    public static SceneObject Gems()
    {
        var script = new GemsPopup();
        var shelf = CurrencyShelves.Gems<GemsPopup>(GemsPopup.GemsForAds, Sizes,
            popup => popup.OnWatchAdGemsButtonClicked(), out script.Ad);
        return Dialog(PopupType.GemsPopup, "shop.gems", Theme.Green, Ui.Wallet(Currency.Gems), shelf.As(out script.Packs), script)
            .Focusing(script.Ad.Button.Button, isOpenChoice: true);
    }

    /// <summary>
    /// The term also yields the paragraph's key: shop.coins leads to shop.coins.about.
    /// </summary>
    static SceneObject Dialog(PopupType type, string term, Swatch ribbon, SceneObject wallet, SceneObject shelf, GUIPopup script) =>
        Ui.Popup(type, term, Ui.Column(wallet, shelf, Ui.Paragraph($"{term}.about").Filling()), script, ribbon, width: TallWidth)
            .Widening(WideWidth);
}
