/*
 * Shows what the golden and the epic track pay in total and sells each one separately. Build
 * creates the two panels; each activation reads the entries and the ownership afresh, fills the
 * panels and binds their buttons to the handlers that mark a track as bought.
 */
namespace Screens;

/// <summary>Offers the golden and the epic track of the island pass, each on its own.</summary>
public sealed class IslandPassOfferPopup : UpgradeOfferPopup
{
    PassOfferPanel golden = null!, epic = null!;
    SceneObject ownedNote = null!;

    static IslandPassManager IslandPass => ServiceLocator.GetManager<IslandPassManager>();

    public static SceneObject Build()
    {
        var popup = new IslandPassOfferPopup();
        var panels = Ui.Row(
            PassOfferPanel.Build(PassLane.Golden).As(out popup.golden),
            PassOfferPanel.Build(PassLane.Epic).As(out popup.epic));
        var content = PassOfferPanel.Page(panels, out popup.ownedNote);
        return Ui.Popup(PopupType.IslandPassOfferPopup, "pass.unlock", content, popup, Theme.Orange);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        var (entries, owned) = (IslandPass.GetPassEntries(), IslandPass.IsPassBought());
        // Show hides the panel of an owned track and returns before it adds up any rewards.
        golden.Show(entries.Select(entry => entry.GoldenReward), owned.Golden);
        epic.Show(entries.Select(entry => entry.EpicReward), owned.Epic);
        // With one track owned the other panel is still on offer, so the note waits until both are
        // gone.
        ownedNote.Active = owned is (true, true);
        Present(golden.Offer, OnPassGoldenClicked, PassOfferPanel.UnlockTerm);
        Present(epic.Offer, OnPassEpicClicked, PassOfferPanel.UnlockTerm);
    }

    void OnPassGoldenClicked() => Take(static () => IslandPass.SetGoldenPassBought(true));
    void OnPassEpicClicked() => Take(static () => IslandPass.SetEpicPassBought(true));
}
