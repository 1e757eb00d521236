/*
 * Draws one summed reward as either a picture on a plate or an equipment cell, with the amount at
 * the foot. InitializeElement sets every part each time, so a cell can be filled again with
 * another reward.
 */
namespace Screens;

/// <summary>One kind of reward in the summary of a chain.</summary>
public sealed class UIElementOfferButton : Component
{
    /// <summary>
    /// The row in SpecialOfferButtonElement.Build has the same height, so change the two together.
    /// </summary>
    const float Size = 184;

    Image picture = null!;
    SceneObject plate = null!;
    EquipmentUIElementForOffer cell = null!;
    Label amountText = null!;

    public static SceneObject Build()
    {
        var gift = new UIElementOfferButton();
        return Ui.Box("Gift").Sized(Size).With(gift).Holding(
            Ui.Image(Plates.Tile(Theme.Night)).Stretched().As(out gift.plate).Holding(Ui.Icon(size: Size * 0.8f).As(out gift.picture)),
            EquipmentUIElementForOffer.Build(Size).As(out gift.cell),
            Ui.Label(size: Theme.ButtonText).Across(Alignment.Bottom, 60, y: Theme.Lift).As(out gift.amountText));
    }

    /// <param name="amount">Coins are counted in coin units.</param>
    public void InitializeElement(OfferedReward rewardType, int amount, RobotNameType robotType)
    {
        amountText.SetConvertedValue(RobotChains.AmountOf(rewardType, amount), CountConverter.XPrefix);
        amountText.Object.Active = !EquipmentUIElementForOffer.IsEquipment(rewardType);
        picture.Sprite = GetSpriteForReward(rewardType);
        // Only coins and gems have a picture here; for other kinds the sprite is null and the
        // image is switched off.
        picture.Object.Active = picture.Sprite is not null;
        // The picture sits on the plate and vanishes with it, while the amount lies outside and
        // remains.
        plate.Active = !cell.TryShow(rewardType, robotType);
    }

    static Sprite? GetSpriteForReward(OfferedReward rewardType) => rewardType switch
    {
        OfferedReward.Coins => Assets.Load<Sprite>("heaps/coins-3"),
        OfferedReward.Gems => Assets.Load<Sprite>("heaps/gems-3"),
        _ => null,
    };
}
