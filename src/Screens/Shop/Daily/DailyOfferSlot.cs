using static Game.ServiceLocator;

namespace Screens;

/// <summary>Shows one offer of the day: an item, or the cards of a robot.</summary>
public sealed class DailyOfferSlot : Script
{
    /// <summary>A slot has one of the two.</summary>
    public ExtendedEquipmentGridFillableGroupElement? Cell;

    public PrizeTile? Cards;
    public Label NameText = null!, RarityText = null!;
    public PriceButton Button = null!;
    public SceneObject SoldOverlay = null!, ReadyMark = null!;

    /// <summary>An offer whose item the game does not know is not shown.</summary>
    public void Show(DailyEquipmentOffer? offer, int index)
    {
        var equipment = GetManager<EquipmentManager>();
        Object.Active = equipment.TryGetEquipmentById(offer?.itemId, out var item);
        if (item is null || Cell is null) return;
        Cell.SetIndex(index);
        Cell.Initialize(item, LifeToken);
        Cell.UpdateDifference(0);
        Cell.UpdateIsReviewed(true);
        Cell.UpdateIsEquipped(false);
        Cell.UpdateInvolvedInSet(equipment.GetEquipmentSetDataByInvolvedEquipment(item.Id), item.Rarity, equipped: false, LifeToken);
        Cell.HideMergeState();
        Cell.UpdateEquipmentTypeIcon(item.Type, item.Rarity, LifeToken);
        ShowName(item.NameKey, item.GetRarityTitle());
    }

    public void Show(DailyRobotOffer? offer)
    {
        Object.Active = offer is not null;
        if (offer is null) return;
        Cards?.Show(new Prize.Cards(offer.robotType, offer.cardsCount));
        ShowName(
            $"robot.{offer.robotType.ToString().ToLowerInvariant()}.name",
            GetManager<VehicleManager>().GetRarity(offer.robotType).GetTitle());
    }

    /// <param name="coins">None for the offer that costs an advertisement.</param>
    public void ShowPrice(int? coins, bool isTaken)
    {
        SoldOverlay.Active = isTaken;
        ReadyMark.Active = !isTaken && coins is null;
        if (isTaken) Button.ShowTaken();
        else if (coins is null) Button.ShowAd();
        else Button.ShowPrice(Price.Coins(coins.Value));
    }

    void ShowName(string term, string rarity)
    {
        NameText.Text = Texts.Translate(term);
        RarityText.Text = rarity;
    }
}
