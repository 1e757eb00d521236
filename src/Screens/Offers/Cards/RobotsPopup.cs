/*
 * Sells a robot's cards in two pack sizes. Build lays out the popup, and the opener then calls
 * InitializeScreen, which caps both counts by what the robot can use and fills in pictures, titles
 * and prices. Both buttons end in Buy, which charges the price for one card times the count, shows
 * the prize if the payment succeeds, and closes the popup either way. The fields set by
 * InitializeScreen are what Buy later charges and gives, so it has to run before a press and again
 * for another robot.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>
/// Sells one robot's cards for gems: a pack of as many as were asked for, and one of ten times that. Neither holds more than the robot's
/// stars can still take.
/// </summary>
public sealed class RobotsPopup : GUIPopup, IFilledByOpener
{
    const int Tenfold = 10;

    /// <summary>The single pack's picture stays smaller than the tenfold one's, however many cards it holds.</summary>
    const int MostCardsOnSinglePack = 2;

    const string PurchaseType = "offer";

    const float PackWidth = 408, PackHeight = 600, WideFrame = 1660;

    /// <summary>Few players want so many cards at once, so it stands back.</summary>
    static readonly Swatch TenfoldPack = Theme.Slate;

    /// <summary>
    /// The box around the large pack is sized by this as well, 326.4 by 480, so that the row keeps
    /// only the room that the shrunken pack takes.
    /// </summary>
    const float TenfoldScale = 0.8f;

    internal PriceButton GemsButton = null!, GemsXValueButton = null!;
    internal Label FragmentsCount = null!;

    /// <summary>The note takes the place of the packs when they would be empty.</summary>
    internal SceneObject Packs = null!;

    /// <summary>How far the cards that the robot has reach towards its next star.</summary>
    internal RobotLevelView StarCards = null!;

    SceneObject largePack = null!, nothingLackingNote = null!, otherSources = null!;
    TranslatedText singleTitle = null!, largeTitle = null!, nothingLacking = null!;
    Label robotNameText = null!, tenfoldCount = null!;
    Image robotImage = null!;
    RobotCardHand hand = null!, tenfoldHand = null!;
    Countdown timer = null!;
    RobotOfferConfig config = new();
    RobotNameType robot;
    RarityType rarity;
    /// <summary>
    /// After InitializeScreen, cardsCount lies between 0 and largeCount, and largeCount is no more
    /// than the robot can use. The price is for one card.
    /// </summary>
    int cardsCount, largeCount, cardPrice;
    bool isFromShop;

    /// <summary>A pack was bought from the shop's card, upon which the shop closes.</summary>
    public static Signal HidePopup { get; } = new();

    /// <summary>
    /// Raised whenever CloseButton_OnClick runs, which includes the end of every purchase attempt.
    /// </summary>
    public static Signal IncreaseLight { get; } = new();

    public static SceneObject Build()
    {
        // The popup object comes first, because the layout below writes its elements into the
        // fields.
        var popup = new RobotsPopup { config = Assets.Load<RobotOfferConfig>(GameTables.CardPrices) };
        var single = Ui.PriceButton().Named("Single").As(out popup.GemsButton).Calls<RobotsPopup>(it => it.GemsButtonClick());
        var tenfold = Ui.PriceButton().Named("Tenfold").As(out popup.GemsXValueButton)
            .Calls<RobotsPopup>(it => it.GemsXValueButtonClick());
        popup.Packs = Ui.Row(
            Pack("robotCards.single", RobotOfferShop.Colours, single, out popup.hand, out popup.FragmentsCount)
                .Having(out popup.singleTitle),
            Ui.Box().Sized(TenfoldScale * PackWidth, TenfoldScale * PackHeight).Holding(
                Pack("robotCards.tenfold", TenfoldPack, tenfold, out popup.tenfoldHand, out popup.tenfoldCount)
                    .Having(out popup.largeTitle).Scaled(TenfoldScale).Pinned(Alignment.Centre)).As(out popup.largePack));
        popup.nothingLackingNote = Ui.Column(
                Ui.Icon("icons/check", 160),
                Ui.Paragraph("robotCards.enough", Theme.LabelText).Filling().As(out popup.nothingLacking))
            .Wide(2 * PackWidth).Padded(Theme.Margin).Backed(Plates.Well()).Inactive();
        var robot = Ui.Column(gap: 0,
            Ui.Box().Sized(660, 440).Holding(
                Ui.Image(Lights.Rays).Tinted(Theme.Sky.WithAlpha(0.7f)).Sized(620), Ui.Icon(size: 440).As(out popup.robotImage)),
            Ui.Label(size: Theme.TitleText).Tinted(Theme.Gold).As(out popup.robotNameText),
            RobotLevelView.Build().As(out popup.StarCards));
        var content = Ui.Column(
            Ui.Wallet(Currency.Gems),
            Ui.Halves(robot, Ui.Column(popup.Packs, popup.nothingLackingNote)),
            Ui.Column(
                Ui.Paragraph("robotCards.sources").Filling(),
                Ui.Row(gap: Theme.Gap / 2, Ui.Paragraph("robotCards.newDay"), Ui.Countdown().Having(out popup.timer)))
                .Filling().As(out popup.otherSources));
        return Ui.Popup(PopupType.RobotsPopup, "reward.cards", content, popup, Theme.Purple)
            .Widening(WideFrame).Focusing(popup.GemsButton.Button, isOpenChoice: true);
    }

    public void InitializeScreen(RobotNameType robotType, int cardsCount, bool isFromShop = false)
    {
        this.isFromShop = isFromShop;
        var vehicles = GetManager<VehicleManager>();
        robot = robotType;
        rarity = vehicles.GetRarity(robot);
        var standing = new RobotStanding(robot);
        // Asked for 5 with 30 usable, the packs hold 5 and 30 instead of 5 and 50. With 3 usable
        // both counts are 3, and the large pack is hidden as it would offer nothing more. With 0
        // the note replaces both packs. Math.Clamp throws if its upper bound is below the lower,
        // so UsableCards must not be negative.
        this.cardsCount = cardsCount = Math.Clamp(cardsCount, 0, standing.UsableCards);
        largeCount = Math.Min(Tenfold * cardsCount, standing.UsableCards);
        Packs.Active = otherSources.Active = cardsCount > 0;
        largePack.Active = largeCount > cardsCount;
        nothingLackingNote.Active = cardsCount == 0;

        FragmentsCount.SetConvertedValue(cardsCount, CountConverter.XPrefix);
        tenfoldCount.SetConvertedValue(largeCount, CountConverter.XPrefix);
        vehicles.GetRobotSpriteReference(robot).SetLoadedSprite(robotImage, LifeToken);
        // Show draws at least one card even for a count of 0, which is not seen because Packs is
        // inactive then.
        hand.Show(robot, Math.Min(cardsCount, MostCardsOnSinglePack));
        tenfoldHand.Show(robot, largeCount);
        robotNameText.Text = GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
        // Needs rarity and both counts, so it comes after they are set.
        ShowPrices();

        // The title speaks of the star only if the pack holds exactly the cards that are missing.
        // The next line spots a capped large pack in the same way: 30 is less than ten times 5, so
        // it is not called tenfold.
        singleTitle.Term = cardsCount == standing.MissingCards ? "robotCards.forStar" : "robotCards.single";
        largeTitle.Term = largeCount < Tenfold * cardsCount ? "robotCards.allStars" : "robotCards.tenfold";
        nothingLacking.Term = standing.StarPrice > 0 ? "robotCards.ready" : "robotCards.enough";
        StarCards.SetUnlock(standing.StarPrice > 0);
        StarCards.SetupLevel(standing.AbilityProgressIndex);
        StarCards.ShowGain(standing.LevelsOfStar);
        StarCards.SetupProgressBarWithMaxText(standing.StarPrice, standing.Cards, showMax: true);
    }

    public override void CloseButton_OnClick()
    {
        Hide();
        IncreaseLight.Raise();
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        timer.Writer = TimeSpanExtension.ToHHMMSS;
        // Follow gets a function, not a fixed span, so the time left can be worked out afresh from
        // the present UTC time.
        timer.Follow(() => UpdateMissionType.Day.GetEndTime() - Clock.Utc);
    }

    // The analytics are told the counts that they have always been told, which are not always the cards given.
    void GemsButtonClick() =>
        Buy(cardsCount, reportedCount: isFromShop ? cardsCount : Tenfold * cardsCount, PopupType.GemsPopup);

    /// <summary>
    /// With counts of 5 and 30, this button sells 30 and reports 5. The other one sells 5, and
    /// reports 5 if the shop opened the popup but 50 otherwise. The popup for a lack of gems also
    /// depends on the opener here, while the other button has the same one for both.
    /// </summary>
    void GemsXValueButtonClick() => Buy(largeCount, reportedCount: cardsCount,
        isFromShop ? PopupType.NotEnoughGemsPopup : PopupType.GemsPopup);

    void ShowPrices()
    {
        int row = config.RobotsCardOfferByRarity.FindIndex(offer => offer.RobotRarity == rarity);
        if (row < 0) Log.Error($"Rarity config for {rarity} not found.");
        else cardPrice = config.RobotsCardOfferByRarity[row].PriceKey;
        // At 4 gems a card, packs of 5 and 30 cost 20 and 120. Buy multiplies the same fields, so
        // what is shown is what is charged; a change to the formula has to be made in both.
        GemsButton.ShowPrice(Price.Gems(cardPrice * cardsCount));
        GemsXValueButton.ShowPrice(Price.Gems(cardPrice * largeCount));
    }

    // The buttons stay live while the popup leaves; it leaves after any press, so one opening sells one pack.
    void Buy(int cards, int reportedCount, PopupType ifShort)
    {
        if (IsHidden || cards == 0) return;
        var receipt = new Receipt($"{PurchaseType}{robot}", PurchaseType, reportedCount);
        // The prize is shown only if the payment succeeds. The popup to open when gems are short
        // is handed over as a callback, since it differs by button and opener.
        if (Till.TryPay(Price.Gems(cardPrice * cards), receipt, () => GUIManager.ShowPopupOnce(ifShort)))
        {
            if (isFromShop) HidePopup.Raise();
            SingleCardsPopup.Show(new Prize.Cards(robot, cards));
        }
        // Reached after a refused payment too. It hides the popup, and the IsHidden check above
        // then turns away further presses.
        CloseButton_OnClick();
    }

    /// <summary>
    /// The caller makes and wires the button, while the hand and the count label are returned
    /// through out parameters, so that InitializeScreen can fill each pack separately.
    /// </summary>
    static SceneObject Pack(string term, Swatch swatch, SceneObject button, out RobotCardHand hand, out Label count) =>
        Ui.Panel(swatch).Sized(PackWidth, PackHeight).Holding(
            Ui.Image(Lights.Glow).Tinted(swatch.Light).Sized(PackWidth).Pinned(Alignment.Centre, y: 80),
            Ui.Text(term).Across(Alignment.Top, 60, y: -Theme.Gap, margin: Theme.Gap),
            RobotCardHand.Build(148).Pinned(Alignment.Centre, y: 84).As(out hand),
            Ui.Label(size: Theme.TitleText).Across(Alignment.Bottom, 84, y: 164).As(out count),
            button.Anchored(Alignment.Bottom, y: Theme.Gap + Theme.Lift));
}
