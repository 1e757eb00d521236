namespace Screens;

/// <summary>An offer that switches on more of a pass or of the calendar. Pressing is taking, and closes it.</summary>
public abstract class UpgradeOfferPopup : GUIPopup
{
    /// <param name="term">On the button: what a press does.</param>
    protected void Present(GemsOfferGUIElement offer, Action onPress, string term = PriceButton.TakeTerm)
    {
        offer.Initialize(StoreOffer.Once($"{Type}"), term: term);
        Listen(offer.OnOfferPress, _ => onPress());
    }

    protected void Take(Action grant)
    {
        if (IsHidden) return;
        Till.Take(grant);
        Hide();
    }
}
