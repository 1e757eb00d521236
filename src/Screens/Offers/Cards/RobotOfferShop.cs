/*
 * Advertises cards of one robot in the shop and leads to the popup that sells them. On activation
 * it picks the garage's robot, and whenever cards change it fills itself again for the same robot.
 * InitializeScreen hides the card if the robot can use none; otherwise it settles cardsCount and
 * priceCount from the config. OnButtonClick relies on these two, first to see whether the player
 * can pay and then to tell the popup how many cards to offer.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>
/// The shop's card that advertises cards of the garage's robot, while its stars still take any. It takes nothing: the
/// <see cref="RobotsPopup"/> does.
/// </summary>
public sealed class RobotOfferShop : Script
{
    const int AlfaFallbackPrice = 80;
    const string AboutTerm = "robotCards.card.about";

    public static readonly Swatch Colours = new(0x2FA08C, 0x1D5468);

    internal PriceButton Button = null!;
    internal Label CardsCountText = null!;
    Label robotNameText = null!, aboutText = null!;
    RobotCardHand hand = null!;
    RobotOfferConfig config = new();
    RobotNameType currentRobotType;
    int cardsCount, priceCount;

    public static SceneObject Build()
    {
        var card = new RobotOfferShop { config = Assets.Load<RobotOfferConfig>(GameTables.CardPrices) };
        var contents = Ui.Row(Ui.Icon("icons/card", 132), Ui.Label(size: Theme.HeadlineText).As(out card.CardsCountText));
        var buy = OfferCard.PriceButton().Named("RobotCards").As(out card.Button).Calls<RobotOfferShop>(it => it.OnButtonClick());
        return OfferCard.Build(Colours, RobotCardHand.Build(196, most: 4).As(out card.hand),
            Ui.Label().As(out card.robotNameText), AboutTerm, contents, buy)
            .Having(out card.aboutText, OfferCard.About).With(card);
    }

    protected override void OnActivated()
    {
        var robots = VehicleManager.Robots;
        Listen(robots.OnCardsChanged, (_, _) => InitializeScreen(currentRobotType));
        InitializeScreen(RobotPackOffer.GetMostPlayedRobot());
    }

    void InitializeScreen(RobotNameType robotName)
    {
        // Stored before anything else, as ShowStanding, the refresh on changed cards and the
        // button all read it.
        currentRobotType = robotName;
        int usable = new RobotStanding(robotName).UsableCards;
        Object.Active = usable > 0;
        if (usable == 0) return;

        robotNameText.Text = GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robotName);
        ShowStanding();
        int row = config.RobotCardOffers.FindIndex(offer => offer.RobotType == robotName);
        hand.Object.Active = CardsCountText.Object.Active = row >= 0;
        if (row >= 0)
        {
            (_, cardsCount, priceCount) = config.RobotCardOffers[row];
            // Both right-hand values are worked out before either is assigned, so the price is
            // still divided by the full count. With 20 cards for 100 gems and 7 usable, it becomes
            // 7 cards for 35. Assigned one after the other, the count would already be 7 and the
            // price would stay 100. The division rounds down.
            if (usable < cardsCount) (cardsCount, priceCount) = (usable, priceCount * usable / cardsCount);
            hand.Show(robotName, cardsCount);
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

    void ShowStanding()
    {
        var standing = new RobotStanding(currentRobotType);
        var (star, cards, price) = standing.NextSaving;
        string about = standing.HasCardsForStar ? Texts.Format("robotCards.card.after", star) : Texts.Translate(AboutTerm);
        aboutText.Text = $"{about}: {cards}/{price}";
    }

    void OnButtonClick()
    {
        // This only checks the larger of the shop's steps, and nothing is paid here. The price is
        // not passed on either: the popup works out its own from the robot's rarity.
        if (!Till.CanPay(Price.Gems(priceCount)))
        {
            GUIManager.ShowPopupOnce(PopupType.NotEnoughGemsPopup);
            return;
        }
        GUIManager.ShowPopupOnce<RobotsPopup>(
            PopupType.RobotsPopup, popup => popup.InitializeScreen(currentRobotType, cardsCount, isFromShop: true));
    }
}
