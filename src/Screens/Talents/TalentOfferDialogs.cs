/*
 * Builds the dialogs of the two weekly talent offers. Each method creates the popup's script
 * first, lets the building of the content fill the script's fields, and then gives both to
 * Ui.Popup. The order matters, since the focus at the end reads the button that Take has put into
 * the script.
 */
namespace Screens;

/// <summary>The two weekly offers of the talents page.</summary>
static class TalentOfferDialogs
{
    const float ButtonWidth = 520, ButtonHeight = 144, WideBooster = 1900;

    public static SceneObject Supply()
    {
        var script = new TalentSupplyPopup();
        var count = Ui.Label($"x{TalentSupplyPopup.Spins}", Theme.HeadlineText).Tinted(Theme.Gold)
            .Pinned(Alignment.Centre, 200, -130);
        var content = Ui.Column(
            Ui.Box().High(480).Filling().Holding(TalentsDialog.Emblem(360), count),
            Ui.Paragraph("talents.supply.about").Filling(),
            Take(out script.OfferGUIElements));
        return Ui.Popup(PopupType.TalentSupply, "talents.supply.title", content, script)
            .Focusing(script.OfferGUIElements.Button.Button);
    }

    public static SceneObject Booster()
    {
        // The views exist before their tiles: the grid below builds one tile around each of them.
        var script = new TalentsBoosterPopup
        {
            TalentsElement = [.. Enumerable.Range(0, TalentsBoosterPopup.TalentsCount).Select(_ => new RouletteTalentView())],
        };
        // Three columns in a tall window; in a wide one as many columns as talents, which makes a
        // single row.
        var tiles = Ui.Grid(3, new(268, 320), Theme.Gap - 4, script.TalentsElement.Select(TalentTile.Build))
            .InColumns(tall: 3, wide: TalentsBoosterPopup.TalentsCount);
        var content = Ui.Column(
            Ui.Row(Ui.Icon("talents/booster", 128), Ui.Title("talents.booster.gain", Theme.ButtonText)),
            tiles,
            Ui.Paragraph("talents.booster.about").Filling(),
            Take(out script.OfferGUIElements));
        return Ui.Popup(PopupType.TalentCardsOffer, "talents.booster.title", content, script, Theme.Orange)
            .Widening(WideBooster).Focusing(script.OfferGUIElements.Button.Button);
    }

    /// <summary>
    /// Gives back the button for the layout and, through the out parameter, its offer element for
    /// the script.
    /// </summary>
    static SceneObject Take(out GemsOfferGUIElement offer) =>
        Ui.OfferButton(ButtonWidth, ButtonHeight).Sounding("sounds/reward").As(out offer);
}
