namespace Screens;

/// <summary>Offers the faster pace of battles, once and for good. It opens over a battle, which goes on when it closes.</summary>
public sealed class GamePlaySpeedupPopup : UpgradeOfferPopup
{
    public GemsOfferGUIElement Offer = null!;

    public override void CloseButton_OnClick()
    {
        base.CloseButton_OnClick();
        LevelBus.Raise(new LevelEvent(LevelEventKind.UnPause));
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        Present(Offer, () => Take(static () => PlayerProfile.GetModelController<ShopModelController>().HasGameSpeedup = true));
    }
}
