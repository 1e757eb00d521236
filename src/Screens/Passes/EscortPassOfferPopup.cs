/*
 * Offers the golden track of the escort pass and lists what it holds. Build wires the panel and
 * the note, and OnActivated fills them from the manager before it presents the offer. Taking the
 * offer marks the pass as bought in the manager.
 */
namespace Screens;

/// <summary>Offers the second track of the escort pass.</summary>
public sealed class EscortPassOfferPopup : UpgradeOfferPopup
{
    PassOfferPanel panel = null!;
    SceneObject ownedNote = null!;

    static EscortPassManager EscortPass => ServiceLocator.GetManager<EscortPassManager>();

    public static SceneObject Build()
    {
        var popup = new EscortPassOfferPopup();
        var content = PassOfferPanel.Page(
            PassOfferPanel.Build(PassLane.Golden).Wide(1.5f * PassOfferPanel.Width).As(out popup.panel), out popup.ownedNote);
        return Ui.Popup(PopupType.EscortPassOfferPopup, "pass.unlock", content, popup, Theme.Orange);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        // The panel lists the golden amounts of all entries, whether or not their stages are
        // reached.
        panel.Show(EscortPass.GetPassEntries().Select(entry => new PassReward(entry.Type, entry.PassAmount)), EscortPass.IsPassBought());
        ownedNote.Active = EscortPass.IsPassBought();
        Present(panel.Offer, OnEscortPassOfferClicked, PassOfferPanel.UnlockTerm);
    }

    void OnEscortPassOfferClicked() => Take(static () => EscortPass.SetPassBought(true));
}
