using static Game.ServiceLocator;

namespace Screens;

/// <summary>The shop's card that advertises cards of the garage's robot. It takes nothing: the <see cref="RobotsPopup"/> does.</summary>
public sealed class RobotOfferShop : Script
{
    const int AlfaFallbackPrice = 80;

    public RobotOfferConfig RobotOfferConfig = new();
    public PriceButton Button = null!;
    public RobotCardHand Hand = null!;
    public Label CardsCountText = null!, RobotNameText = null!;

    RobotNameType currentRobotType;
    int cardsCount, priceCount;

#pragma warning disable CS0067 // The card has no occasion to raise it.
    /// <summary>The shop dims its light at this.</summary>
    public static event Action? DecreaseLight;
#pragma warning restore CS0067

    public void InitializeScreen(RobotNameType robotName)
    {
        currentRobotType = robotName;
        RobotNameText.Text = GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robotName);
        int row = RobotOfferConfig.RobotCardOffers.FindIndex(offer => offer.RobotType == robotName);
        Hand.Object.Active = CardsCountText.Object.Active = row >= 0;
        if (row >= 0)
        {
            (_, cardsCount, priceCount) = RobotOfferConfig.RobotCardOffers[row];
            Hand.Show(robotName, cardsCount);
            CardsCountText.Text = $"+{cardsCount}";
        }
        else if (robotName == RobotNameType.Alfa)
        {
            priceCount = AlfaFallbackPrice;
            Log.Warning($"Using fallback price for robot Alfa: {priceCount} gems");
        }
        else Log.Error($"Price config not found for robot: {robotName}");
        Button.ShowPrice(Price.Gems(priceCount));
    }

    public void OnButtonClick()
    {
        if (!Till.CanPay(Price.Gems(priceCount)))
        {
            GUIManager.ShowPopupOnce(PopupType.NotEnoughGemsPopup);
            return;
        }
        GUIManager.ShowPopupOnce<RobotsPopup>(
            PopupType.RobotPopup, popup => popup.InitializeScreen(currentRobotType, cardsCount, isFromShop: true));
    }

    protected override void OnActivated() => InitializeScreen(FragmentsRobots.GetMostPlayedRobot());
}
