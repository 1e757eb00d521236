using static Game.ServiceLocator;

namespace Screens;

/// <summary>Sells one robot's cards for gems: a pack of as many as were asked for, and one of ten times that.</summary>
public sealed class RobotsPopup : GUIPopup
{
    public const int Tenfold = 10;

    /// <summary>The single pack's picture stays smaller than the tenfold one's, however many cards it holds.</summary>
    const int MostCardsOnSinglePack = 2;

    const string PurchaseType = "offer";

    public RobotOfferConfig OfferConfig = new();
    public Label RobotNameText = null!, FragmentsCount = null!, FragmentsCountXValue = null!;
    public PriceButton GemsButton = null!, GemsXValueButton = null!;
    public Image RobotImage = null!;
    public RobotCardHand Hand = null!, XValueHand = null!;
    public Countdown Timer = null!;

    /// <summary>The note takes the place of the packs when they would be empty.</summary>
    public SceneObject Packs = null!, NothingLackingNote = null!;

    RobotNameType robot;
    RarityType rarity;
    int cardsCount, priceCount;
    bool isFromShop;

    /// <summary>A pack was bought from the shop's card, upon which the shop closes.</summary>
    public static event Action? HidePopup;

    public static event Action? IncreaseLight;

    public void InitializeScreen(RobotNameType robotType, int cardsCount, bool isFromShop = false)
    {
        this.isFromShop = isFromShop;
        var vehicles = GetManager<VehicleManager>();
        robot = robotType;
        rarity = vehicles.GetRarity(robot);
        this.cardsCount = cardsCount = Math.Max(0, cardsCount);
        Packs.Active = cardsCount > 0;
        NothingLackingNote.Active = cardsCount == 0;

        FragmentsCount.SetConvertedValue(cardsCount, CountConverter.XPrefix);
        FragmentsCountXValue.SetConvertedValue(Tenfold * cardsCount, CountConverter.XPrefix);
        vehicles.GetRobotSpriteReference(robot).SetLoadedSprite(RobotImage, LifeToken);
        Hand.Show(robot, Math.Min(cardsCount, MostCardsOnSinglePack));
        XValueHand.Show(robot, Tenfold * cardsCount);
        RobotNameText.Text = GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
        ShowPrices();
    }

    // The analytics are told the counts that they have always been told, which are not always the cards given.
    public void GemsButtonClick() =>
        Buy(cardsCount, priceCount, reportedCount: isFromShop ? cardsCount : Tenfold * cardsCount, PopupType.GemsPopup);

    public void GemsXValueButtonClick() => Buy(Tenfold * cardsCount, Tenfold * priceCount, reportedCount: cardsCount,
        isFromShop ? PopupType.NotEnoughGemsPopup : PopupType.GemsPopup);

    public void OnBackButtonClicked()
    {
        HideWithClick();
        IncreaseLight?.Invoke();
    }

    public override void CloseButton_OnClick() => OnBackButtonClicked();

    protected override void OnActivated()
    {
        base.OnActivated();
        Timer.Writer = TimeSpanExtension.ToHHMMSS;
        Timer.Follow(() => UpdateMissionType.Day.GetEndTime() - Clock.Utc);
    }

    void ShowPrices()
    {
        int row = OfferConfig.RobotsCardOfferByRarity.FindIndex(offer => offer.RobotRarity == rarity);
        if (row < 0) Log.Error($"Rarity config for {rarity} not found.");
        else priceCount = OfferConfig.RobotsCardOfferByRarity[row].PriceKey * cardsCount;
        GemsButton.ShowPrice(Price.Gems(priceCount));
        GemsXValueButton.ShowPrice(Price.Gems(Tenfold * priceCount));
    }

    // The buttons stay live while the popup leaves; it leaves after any press, so one opening sells one pack.
    void Buy(int cards, int gems, int reportedCount, PopupType ifShort)
    {
        if (IsHidden || cards == 0) return;
        var receipt = new Receipt($"{PurchaseType}{robot}", PurchaseType, reportedCount);
        if (Till.TryPay(Price.Gems(gems), receipt, () => GUIManager.ShowPopupOnce(ifShort)))
        {
            if (isFromShop) HidePopup?.Invoke();
            ProgressManager.TrophyRobotType = robot;
            ProgressManager.RobotCardsCountInTrophy = cards;
            SingleCardsPopup.Show(Prizes.CardsOf(rarity), cards, robot);
        }
        OnBackButtonClicked();
    }
}
