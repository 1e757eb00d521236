namespace Screens;

/// <summary>Offers to double every gift until the calendar's last day.</summary>
public sealed class DailyBonusForCalendarOfferPopup : UpgradeOfferPopup
{
    public GemsOfferGUIElement Offer = null!;

    protected override void OnActivated()
    {
        base.OnActivated();
        Present(Offer, () => Take(static () =>
        {
            var bonus = PlayerProfile.GetModelController<DailyBonusModelController>();
            bonus.ActivateDailyBonus();
            bonus.SetActive(true);
        }));
    }
}
