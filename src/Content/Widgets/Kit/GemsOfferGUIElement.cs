using Game;

namespace Content;

/// <summary>One offer of the store: its button and, for a pack of gems, its amount. Whoever listens makes the purchase.</summary>
public sealed class GemsOfferGUIElement : Script
{
    public PriceButton Button = null!;
    public Label? CountText;

    /// <summary>With the <see cref="OfferID"/>.</summary>
    public Signal<string> OnOfferPress { get; } = new();

    public StoreOffer Offer { get; private set; } = StoreOffer.Once("");
    public string OfferID => Offer.Id;

    /// <param name="term">In place of "Claim".</param>
    /// <param name="firstGrant">The first grant of a pack is doubled, and shows its amount twice.</param>
    public void Initialize(StoreOffer offer, int rewardCount = 0, bool firstGrant = false, string term = PriceButton.TakeTerm)
    {
        Offer = offer;
        Button.ShowOffer(offer, term);
        if (firstGrant) CountText?.Text = $"<color=green>{rewardCount}</color> + <color=white>{rewardCount}</color>";
        else UpdateRewardText(rewardCount);
    }

    public void UpdateRewardText(int count) => CountText?.SetConvertedValue(count);

    protected override void OnActivated() => Listen(Button.Button.Clicked, () => OnOfferPress.Raise(OfferID));
}
