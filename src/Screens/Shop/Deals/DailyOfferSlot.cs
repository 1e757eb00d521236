using static Game.ServiceLocator;

namespace Screens;

/// <summary>Shows one offer of the day: an item, or the cards of a robot. It lies in a wide window and stands in a tall one.</summary>
public sealed class DailyOfferSlot : Script
{
    const float PictureSize = 250, WideScale = 1.3f, ButtonWidth = 280, ButtonHeight = 120, UseSize = Theme.BodyText + 4;

    /// <summary>The other cards are plain: blue and purple would be taken for the rarity of their wares.</summary>
    static readonly Swatch GiftCard = new(0x3FB484, 0x1D5C5C);

    internal PriceButton Button = null!;
    internal SceneObject SoldOverlay = null!;
    SceneObject readyMark = null!;
    Label nameText = null!;

    /// <summary>What the ware does for the player: the stat that an item raises, or how far the robot is from its next star.</summary>
    Image useIcon = null!;

    Label useText = null!;

    /// <summary>A slot has one of the two.</summary>
    InventoryCell? cell;

    PrizeTile? cards;

    /// <param name="index">The items come before the cards.</param>
    public static SceneObject Build(int index, Action<DailyOffersUIElement> press)
    {
        bool isItem = index < DailyOffersData.SlotsPerKind;
        var swatch = index % DailyOffersData.SlotsPerKind == 0 ? GiftCard : Theme.Slate;
        var slot = new DailyOfferSlot();
        var picture = slot.Picture(isItem, swatch).Placed(
            tall: new(new(0, -8), new(PictureSize), Scale: 1),
            wide: new(new(-150, 0), new(PictureSize), Scale: WideScale));
        var name = Ui.Label().As(out slot.nameText).Placed(
            tall: new(new(0, 240), new(290, 96)),
            wide: new(new(180, 120), new(290, 150)));
        var use = Ui.Row(gap: UseSize / 8,
            Ui.Spacer(),
            Ui.Icon("icons/star", UseSize * 1.4f).As(out slot.useIcon),
            Ui.Label(size: UseSize).Tinted(Theme.Good).Filling().Flexible(1e-6f).As(out slot.useText),
            Ui.Spacer()).Placed(
            tall: new(new(0, 162), new(290, 48)),
            wide: new(new(180, 18), new(290, 48)));
        var button = Ui.PriceButton(ButtonWidth, ButtonHeight).Named($"Daily{index}").As(out slot.Button).Calls(press).Placed(
            tall: new(new(0, -214), new(ButtonWidth, ButtonHeight)),
            wide: new(new(180, -104), new(ButtonWidth, ButtonHeight)));
        return Ui.Panel(swatch).Named("Card").Holding(picture, name, use, button).With(slot);
    }

    /// <summary>An offer whose item the game does not know is not shown.</summary>
    public void Show(DailyEquipmentOffer? offer, int index)
    {
        var equipment = GetManager<EquipmentManager>();
        Object.Active = equipment.TryGetEquipmentById(offer?.itemId, out var item);
        if (item is null || cell is null) return;
        cell.SetIndex(index);
        cell.Initialize(item, LifeToken);
        cell.UpdateDifference(0);
        cell.UpdateIsReviewed(true);
        cell.UpdateIsEquipped(false);
        cell.UpdateInvolvedInSet(equipment.GetEquipmentSetDataByInvolvedEquipment(item.Id), equipped: false, LifeToken);
        cell.HideMergeState();
        cell.UpdateEquipmentTypeIcon(item.Type, LifeToken);
        nameText.Text = Texts.Translate(item.NameKey);
        var (icon, _, gain) = DescriptionOfAbilityElement.GainOf(item);
        useIcon.Sprite = Assets.Load<Sprite>(icon);
        useText.Text = $"+{gain}";
    }

    public void Show(DailyRobotOffer? offer)
    {
        Object.Active = offer is not null;
        if (offer is null) return;
        cards?.Show(new Prize.Cards(offer.robotType, offer.cardsCount));
        nameText.Text = Texts.Translate($"robot.{offer.robotType.ToString().ToLowerInvariant()}.name");
        var standing = new RobotStanding(offer.robotType);
        var (star, saved, price) = standing.NextSaving;
        useIcon.Object.Active = standing.IsUnlocked && price > 0;
        useText.Text = !useIcon.Object.Active ? GetManager<VehicleManager>().GetRarity(offer.robotType).GetTitle()
            : standing.HasCardsForStar ? Texts.Format("deals.star.after", star, saved, price)
            : $"{saved}/{price}";
    }

    /// <param name="coins">None for the offer that costs an advertisement.</param>
    public void ShowPrice(int? coins, bool isTaken)
    {
        SoldOverlay.Active = isTaken;
        readyMark.Active = !isTaken && coins is null;
        if (isTaken) Button.ShowTaken();
        else if (coins is null) Button.ShowAd();
        else Button.ShowPrice(Price.Coins(coins.Value));
    }

    SceneObject Picture(bool isItem, Swatch swatch)
    {
        var ware = isItem ? InventoryCell.Build().As(out cell) : Ui.PrizeTile(PictureSize).As(out cards);
        ware.Get<Button>()?.Interactable = false;
        readyMark = Ui.Image(Lights.Rays).Tinted(Colour.White.WithAlpha(0.9f)).Stretched(-Theme.Margin);
        SoldOverlay = Ui.Image(Plates.Rounded(Theme.SmallRadius)).Named("Sold").Tinted(Theme.Ink.WithAlpha(0.6f)).Stretched()
            .Holding(Ui.Icon("icons/check", PictureSize * 0.6f).With(new Arrival { FromScale = 2 })).Inactive();
        return Ui.Box("Picture").Holding(
            Ui.Image(Lights.Glow).Tinted(swatch.Light).Stretched(-Theme.Margin), readyMark, ware.Stretched(), SoldOverlay);
    }
}
