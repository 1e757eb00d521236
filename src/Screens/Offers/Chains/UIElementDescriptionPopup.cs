namespace Screens;

/// <summary>Explains the reward of one step of a chain.</summary>
public sealed class UIElementDescriptionPopup : GUIPopup
{
    public const string CoinsTerm = "chain.about.coins", GemsTerm = "chain.about.gems";
    public const string CardsTerm = "chain.about.cards", EquipmentTerm = "chain.about.equipment";

    public Image ReawrdImage = null!;
    public Label RewarCountText = null!, NameOfRewardText = null!, DescriptionOfRewardText = null!;
    public EquipmentUIElementForOffer Cell = null!, SmallCell = null!;

    /// <param name="rewardCount">Coins are counted in coin units.</param>
    public void InitializeScreen(Sprite? rewardSprite, string nameOfUIElement, int rewardCount, RewardType rewardType, RobotNameType robot)
    {
        NameOfRewardText.Text = EquipmentUIElementForOffer.NameOf(rewardType, robot, nameOfUIElement);
        ReawrdImage.Sprite = rewardSprite;
        RewarCountText.SetConvertedValue(RobotChains.AmountOf(rewardType, rewardCount), CountConverter.XPrefix);
        SmallCell.TryShow(rewardType, robot);
        ReawrdImage.Object.Active = RewarCountText.Object.Active = !Cell.TryShow(rewardType, robot);
        DescriptionOfRewardText.Text = TermOf(rewardType) is { } term ? Texts.Translate(term) : "";
    }

    public override void CloseButton_OnClick() => OnBackButtonPressed();

    public void OnBackButtonPressed() => Hide();

    static string? TermOf(RewardType type) => type switch
    {
        RewardType.Coins => CoinsTerm,
        RewardType.Gems => GemsTerm,
        _ when EquipmentUIElementForOffer.IsCards(type) => CardsTerm,
        _ when EquipmentUIElementForOffer.IsEquipment(type) => EquipmentTerm,
        _ => null,
    };
}
