/*
 * Lists samples of short notices: confirmations, warnings on closing, the report of lost saves,
 * missing coins, gems, network or video, and two explanations. Those with variable text get it
 * through Initialize, with fixed numbers and terms so that the wording stays repeatable. Two are
 * shown over a battle instead of the usual background.
 */
using Game;

namespace Harness;

public sealed class NoticeSamples : SampleArea
{
    /// <summary>
    /// The three names are translated one by one, joined with commas, and the result is put into
    /// the sentence "lost.what". It is read when the popup is initialized, so it follows the
    /// language in use then.
    /// </summary>
    static string LostThings =>
        Texts.Format("lost.what", string.Join(", ", new[] { "lost.money", "lost.lands", "lost.gear" }.Select(Texts.Translate)));

    /// <summary>
    /// The closing warnings format different terms: "closing.diskFull" takes only the number 12,
    /// "closing.refused" also the folder. isHarmless is passed where nothing more is at stake, and
    /// left at its default for the others.
    /// </summary>
    public override Sample[] Samples =>
    [
        Sample.Popup<ConfirmPopup>("confirm", PopupType.ConfirmPopup,
            popup => popup.Initialize(Till.ConfirmTerm, CoinShelf.BargainOf(0), null, null, isHarmless: true)),
        Sample.Popup<ConfirmPopup>("confirm-loss", PopupType.ConfirmPopup,
            popup => popup.Initialize("deals.noAds.sure", Texts.Translate("deals.noAds.lost"), null, null)),
        Sample.Popup<ClosingPopup>("closing", PopupType.ClosingPopup,
            popup => popup.Initialize("closing.unsaved", Texts.Format("closing.diskFull", 12), null, null)),
        Sample.Popup<ClosingPopup>("closing-battle", PopupType.ClosingPopup,
            popup => popup.Initialize("closing.unsaved", Texts.Format("closing.refused", 12, Files.Folder), null, null)).InBattle(),
        Sample.Popup<ClosingPopup>("closing-saved", PopupType.ClosingPopup,
            popup => popup.Initialize("closing.saved", null, null, null, isHarmless: true)),
        Sample.Popup<LostSavesPopup>("lost-saves", PopupType.LostSavesPopup, popup => popup.Initialize(
            "lost.text", $"{LostThings}\n{Texts.Format("lost.kept", PathHelper.ModelsFolder)}", null, null, isHarmless: true)),
        Sample.Popup("notice-no-gems", PopupType.NotEnoughGemsPopup),
        Sample.Popup("notice-no-coins", PopupType.NotEnoughCoinsPopup),
        Sample.Popup("notice-no-network", PopupType.ErrorNetworkPopup),
        Sample.Popup("notice-no-video", PopupType.NoAdvertisingPopup).InBattle(),
        Sample.Popup("about-battles", PopupType.ArcadeInfoPopup),
        Sample.Popup("about-shield", PopupType.ForceShieldInfoPopup),
    ];
}
