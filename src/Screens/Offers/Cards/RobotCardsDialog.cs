/*
 * Lays out the popup that sells one robot's cards: the robot on one side, two packs on the other,
 * and a countdown below. Build creates the script first, lets each element be written into one of
 * its fields, and passes it to the popup last. It sets no robot, count or price, so those are left
 * to the script.
 */
namespace Screens;

/// <summary>One robot, and the two packs of its cards that gems buy.</summary>
static class RobotCardsDialog
{
    /// <summary>
    /// Two packs take 816 and the robot's box 560, together 1376 of the frame's 1560. Widening a
    /// pack also widens the note that replaces both.
    /// </summary>
    const float PackWidth = 408, PackHeight = 600, WideFrame = 1560;

    /// <summary>Like the other pack's, it is the colour of no rarity, so that any cards stand out.</summary>
    static readonly Swatch TenfoldPack = new(0xE0685A, 0x862C4C);

    public static SceneObject Build()
    {
        var script = new RobotsPopup { OfferConfig = Assets.Load<RobotOfferConfig>(GameTables.CardPrices) };
        // The price buttons are made before the packs, since Pack places a finished button at its
        // foot.
        var single = Ui.PriceButton().Named("Single").As(out script.GemsButton).Calls<RobotsPopup>(popup => popup.GemsButtonClick());
        var tenfold = Ui.PriceButton().Named("Tenfold").As(out script.GemsXValueButton)
            .Calls<RobotsPopup>(popup => popup.GemsXValueButtonClick());
        script.Packs = Ui.Row(
            Pack("robotCards.single", RobotCardOffers.ForGems, single, out script.Hand, out script.FragmentsCount),
            Pack("robotCards.tenfold", TenfoldPack, tenfold, out script.XValueHand, out script.FragmentsCountXValue));
        // It shares a column with the packs and is as wide as both, so it can stand in for them.
        // It starts inactive, and the script has to switch between the two.
        script.NothingLackingNote = Ui.Column(Ui.Icon("icons/check", 160), Ui.Paragraph("robotCards.enough", Theme.LabelText).Filling())
            .Wide(2 * PackWidth).Padded(Theme.Margin).Backed(Plates.Well()).Inactive();
        var robot = Ui.Column(gap: 0,
            Ui.Box().Sized(560, 440).Holding(
                Ui.Image(Lights.Rays).Tinted(Theme.Sky.WithAlpha(0.7f)).Sized(620), Ui.Icon(size: 440).As(out script.RobotImage)),
            Ui.Label(size: Theme.TitleText).Tinted(Theme.Gold).As(out script.RobotNameText));
        var content = Ui.Column(
            Ui.Wallet(Currency.Gems),
            Ui.Halves(robot, Ui.Column(script.Packs, script.NothingLackingNote)),
            Ui.Row(gap: Theme.Gap / 2, Ui.Paragraph("robotCards.newDay"), Ui.Countdown().Having(out script.Timer)));
        return Ui.Popup(PopupType.RobotPopup, "reward.cards", content, script, Theme.Purple)
            .Widening(WideFrame).Focusing(script.GemsButton.Button, isOpenChoice: true);
    }

    /// <summary>
    /// The hand is built with its default of five cards, so the picture stops at five whatever
    /// number the label gives.
    /// </summary>
    static SceneObject Pack(string term, Swatch swatch, SceneObject button, out RobotCardHand hand, out Label count) =>
        Ui.Panel(swatch).Sized(PackWidth, PackHeight).Holding(
            Ui.Image(Lights.Glow).Tinted(swatch.Light).Sized(PackWidth).Pinned(Alignment.Centre, y: 80),
            Ui.Text(term).Across(Alignment.Top, 60, y: -Theme.Gap, margin: Theme.Gap),
            RobotCardOffers.Hand(148).Pinned(Alignment.Centre, y: 84).As(out hand),
            Ui.Label(size: Theme.TitleText).Across(Alignment.Bottom, 84, y: 164).As(out count),
            button.Anchored(Alignment.Bottom, y: Theme.Gap + Theme.Lift));
}
