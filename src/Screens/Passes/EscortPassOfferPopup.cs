namespace Screens;

/// <summary>Offers the second track of the escort pass.</summary>
public sealed class EscortPassOfferPopup : UpgradeOfferPopup
{
    public PassOfferPanel Panel = null!;
    public SceneObject OwnedNote = null!;

    static EscortPassManager Pass => ServiceLocator.GetManager<EscortPassManager>();

    public void OnEscortPassOfferClicked() => Take(static () => Pass.SetPassBought(true));

    protected override void OnActivated()
    {
        base.OnActivated();
        Panel.Show(Pass.GetPassEntries().Select(entry => new PassReward(entry.Type, entry.PassAmount)), Pass.IsPassBought());
        OwnedNote.Active = Pass.IsPassBought();
        Present(Panel.Offer, OnEscortPassOfferClicked);
    }
}
