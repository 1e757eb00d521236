namespace Screens;

/// <summary>Offers the golden and the epic track of the island pass, each on its own.</summary>
public sealed class IslandPassOfferPopup : UpgradeOfferPopup
{
    public PassOfferPanel Golden = null!, Epic = null!;
    public SceneObject OwnedNote = null!;

    static IslandPassManager Pass => ServiceLocator.GetManager<IslandPassManager>();

    public void OnPassGoldenClicked() => Take(static () => Pass.SetGoldenPassBought(true));
    public void OnPassEpicClicked() => Take(static () => Pass.SetEpicPassBought(true));

    protected override void OnActivated()
    {
        base.OnActivated();
        var (entries, owned) = (Pass.GetPassEntries(), Pass.IsPassBought());
        Golden.Show(entries.Select(entry => entry.GoldenReward), owned.Golden);
        Epic.Show(entries.Select(entry => entry.EpicReward), owned.Epic);
        OwnedNote.Active = owned is (true, true);
        Present(Golden.Offer, OnPassGoldenClicked);
        Present(Epic.Offer, OnPassEpicClicked);
    }
}
