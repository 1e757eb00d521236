using static Game.DailyOffersData;
using static Game.DailyOffersManager;
using static Game.ServiceLocator;

namespace Screens;

/// <summary>
/// The shop's six offers of the day: three items, then three packs of robot cards. The first of each kind costs an
/// advertisement, the others coins. <see cref="SingleCardsPopup"/> gives what was taken.
/// </summary>
public sealed class DailyOffersUIElement : Script
{
    static readonly Vector2 WideCard = new(690, 500), TallCard = new(328, 620);

    static readonly AdErrand Advertisement = new("DailyOffers", "DailyEquipmentOffer", AdOrder.RewardedFirst) { NeedsOwner = true };

    /// <summary>The items, then the cards.</summary>
    internal DailyOfferSlot[] Slots = [];

    internal Countdown Timer = null!;

    /// <summary>Shown until the player can equip the items.</summary>
    SceneObject gearNote = null!;

    Label gearNoteText = null!;

    DailyOffersData shown = new();
    DateTime shownOn;

    /// <summary>While it asks for the offers, which may renew them and tell it so.</summary>
    bool isAsking;

    /// <summary>An offer was bought for so many coins, which are taken already.</summary>
    [Dormant] public static Signal<int> SpendCoins { get; } = new();

    static DailyOffersManager DailyOffers => GetManager<DailyOffersManager>();

    public static SceneObject Build()
    {
        var offers = new DailyOffersUIElement();
        var cards = Enumerable.Range(0, 2 * SlotsPerKind)
            .Select(index => DailyOfferSlot.Build(index, press: it => it.ProcessOfferReward(index))).ToList();
        offers.Slots = [.. cards.Select(card => card.Require<DailyOfferSlot>())];
        var grid = Ui.Grid(SlotsPerKind, default, Theme.Gap, cards)
            .ByShape((it, wide) => it.Require<Grid>().CellSize = wide ? WideCard : TallCard);
        return Ui.Column(
            ShopSection.Heading("deals.daily", Ui.Countdown().As(out offers.Timer)),
            Ui.Row(gap: Theme.Lift, Ui.Icon("icons/lock", 52), Ui.Paragraph(size: 40).As(out offers.gearNoteText)).As(out offers.gearNote),
            grid).Named("DailyOffers").With(offers);
    }

    /// <param name="offerIndex">Of the <see cref="Slots"/>.</param>
    internal void ProcessOfferReward(int offerIndex)
    {
        if (!Slots.InRange(offerIndex))
        {
            Log.Warning($"Unknown offer index: {offerIndex}");
            return;
        }

        // Offers that this very press has renewed are not those that the player saw.
        var offers = shown;
        if (DailyOffers.GetCurrentOffers() != offers || InParents<GUIPopup>() is { IsHidden: true }) return;
        if (!Slots[offerIndex].Object.Active || IsTaken(offerIndex)) return;

        if (PriceOf(offerIndex) is not { } coins) Advertisement.Run(this, () => Take(offers, offerIndex));
        else if (Till.TryPay(Price.Coins(coins)))
        {
            SpendCoins.Raise(coins);
            Take(offers, offerIndex);
        }
    }

    protected override void OnActivated()
    {
        Listen(OnOffersRegenerated, InitializeOffers);
        Listen(VehicleManager.Robots.OnCardsChanged, (_, _) => InitializeOffers());
        Timer.Writer = ResetsIn.Write;
        Timer.Follow(DailyOffers.GetRemainingRefreshTime);
        InitializeOffers();
    }

    protected override void OnFrame(float dt)
    {
        if (Clock.Local.Date != shownOn) InitializeOffers();
    }

    internal void InitializeOffers()
    {
        if (isAsking) return;
        isAsking = true;
        shown = DailyOffers.GetCurrentOffers();
        shownOn = Clock.Local.Date;
        isAsking = false;

        gearNoteText.Text = PrizeUse.OfGear;
        gearNote.Active = !FeatureTutorialType.Equipment.IsOpen();
        foreach (var (index, slot) in Slots.Index())
        {
            if (IsEquipment(index)) slot.Show(shown.equipmentOffers.ElementAtOrDefault(index), index);
            else slot.Show(CardsOf(index));
            if (slot.Object.Active) slot.ShowPrice(PriceOf(index), IsTaken(index));
        }
    }

    static bool IsEquipment(int offerIndex) => offerIndex < SlotsPerKind;
    static bool IsTaken(int offerIndex) => DailyOffers.IsOfferPurchased(offerIndex % SlotsPerKind, IsEquipment(offerIndex));

    /// <summary>None if the robot needs no more, unless they are taken already.</summary>
    DailyRobotOffer? CardsOf(int offerIndex) => shown.robotOffers.ElementAtOrDefault(offerIndex - SlotsPerKind) is { } offer
        && (IsTaken(offerIndex) || DailyOffers.AreCardsOfUse(offerIndex - SlotsPerKind)) ? offer : null;

    int? PriceOf(int offerIndex) => offerIndex % SlotsPerKind == 0 ? null
        : IsEquipment(offerIndex) ? shown.equipmentOffers[offerIndex].priceInCoins
        : shown.robotOffers[offerIndex - SlotsPerKind].priceInCoins;

    // An advertisement that ran over midnight pays yesterday's offer, and leaves today's open.
    void Take(DailyOffersData offers, int offerIndex)
    {
        int slot = offerIndex % SlotsPerKind;
        bool areTodays = DailyOffers.GetCurrentOffers() == offers;
        if (areTodays && IsTaken(offerIndex)) return;
        SingleCardsPopup.Show(IsEquipment(offerIndex)
            ? new Prize.Equipment(offers.equipmentOffers[slot].itemId)
            : new Prize.Cards(offers.robotOffers[slot].robotType, offers.robotOffers[slot].cardsCount));
        if (areTodays) DailyOffers.MarkOfferAsPurchased(slot, IsEquipment(offerIndex));
        InitializeOffers();
    }
}
