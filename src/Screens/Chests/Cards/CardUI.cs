using static Game.ServiceLocator;

namespace Screens;

/// <summary>The face of a reward card: a robot's cards, an item, or something plain such as coins.</summary>
public sealed class CardUI : Script
{
    public SceneObject CardImageObj = null!, RobotRoot = null!, EquipmentRoot = null!, TrailObject = null!;
    public Image CardImage = null!, RobotImage = null!, EquipmentImage = null!;

    /// <summary>The plates behind a robot and behind an item.</summary>
    public Image BackOfRobotImage = null!, EquipmentRootImage = null!;

    /// <summary>Its sprite is the plate of the items below rare.</summary>
    public Image BackOfRobot = null!;

    public Sprite LegendaryBack = null!, EpickBack = null!, RareBack = null!, UncommonBack = null!, CommonBack = null!;

    /// <summary>The amount; of an item, its slot.</summary>
    public Label AmountText = null!;

    /// <summary>How many copies of an item, if more than one.</summary>
    public Label EquipmentText = null!;

    /// <summary>The name of a robot or an item.</summary>
    public Label NameText = null!;

    /// <summary>The rarity, or the name of a currency.</summary>
    public Label KindText = null!;

    /// <summary>It holds a name or an amount, not both, and counts a robot's cards like copies of an item.</summary>
    public bool IsSmall;

    public RewardType RewardType { get; private set; }

    public bool IsRobotCard() => ChestRewardManager.IsRobotRewardType(RewardType);
    public bool IsEquipedCard() => ChestRewardManager.EquipedItem(RewardType);
    public void DiactiateTrail(bool isActive) => TrailObject.Active = isActive;

    public void SetCard(RewardCard card) => SetCard(card.Picture, card.Count, card.Type, card.Equipment?.Id, card.Picture,
        card.Robot ?? card.Equipment?.Robot ?? RobotNameType.None, card.Equipment?.Slot ?? EquipmentType.None, isOffer: false);

    /// <param name="isOffer">A robot's card shows the robot's own portrait, whatever picture is given.</param>
    public void SetCard(AssetRef<Sprite> cardSprite, int rewardAmount, RewardType rewardType, string? id,
        AssetRef<Sprite> equipmentImageReference, RobotNameType equipmentRobotName, EquipmentType equipmentType, bool isOffer)
    {
        var image = Arrange(rewardAmount, rewardType, id, equipmentRobotName, equipmentType);
        var picture = IsEquipedCard() ? equipmentImageReference : cardSprite;
        if (isOffer && IsRobotCard())
            picture = GetManager<ChestRewardManager>().GetOfferRobotSprite(rewardType, equipmentRobotName).Sprite;
        if (picture.IsValid) picture.SetLoadedSprite(image, LifeToken);
    }

    /// <summary>For pictures that are loaded already.</summary>
    public void SetCard(Sprite? cardSprite, int rewardAmount, RewardType rewardType, string? id,
        Sprite? equipmentImageSprite, RobotNameType equipmentRobotName, EquipmentType equipmentType)
    {
        var image = Arrange(rewardAmount, rewardType, id, equipmentRobotName, equipmentType);
        image.Sprite = IsEquipedCard() ? equipmentImageSprite : cardSprite;
    }

    /// <summary>The translated name of a slot; both hands share one.</summary>
    static string NameOf(EquipmentType slot) => slot switch
    {
        EquipmentType.LeftHandWeapon or EquipmentType.RightHandWeapon => Texts.Translate("Gun"),
        EquipmentType.Body => Texts.Translate("body"),
        EquipmentType.Motion => Texts.Translate("running gear"),
        _ => "",
    };

    /// <returns>The image that is to show the picture.</returns>
    Image Arrange(int amount, RewardType type, string? id, RobotNameType robot, EquipmentType slot)
    {
        RewardType = type;
        RobotRoot.Active = IsRobotCard();
        EquipmentRoot.Active = IsEquipedCard();
        CardImageObj.Active = !IsRobotCard() && !IsEquipedCard();

        NameText.Text = NameOf(id, robot);
        if (IsSmall && NameText.Text is not "") AmountText.Text = "";
        else if (IsEquipedCard()) AmountText.Text = NameOf(slot);
        else AmountText.SetConvertedValue(amount, IsRobotCard() ? CountConverter.XPrefix : "");
        EquipmentText.Object.Active = amount > 1 && (IsEquipedCard() || (IsSmall && IsRobotCard()));
        EquipmentText.SetConvertedValue(amount, CountConverter.XPrefix);

        KindText.Text = type is RewardType.Coins or RewardType.Gems
            ? Texts.Translate($"chest.reward.{type}")
            : ItemOf(id)?.GetRarityTitle() ?? ChestRewardManager.RarityOf(type)?.GetTitle() ?? "";
        SetBacks();
        return IsRobotCard() ? RobotImage : IsEquipedCard() ? EquipmentImage : CardImage;
    }

    string NameOf(string? id, RobotNameType robot)
    {
        if (IsRobotCard()) return GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
        return ItemOf(id) is { } item ? Texts.Translate(item.NameKey) : "";
    }

    EquipmentItem? ItemOf(string? id) =>
        IsEquipedCard() && GetManager<EquipmentManager>().TryGetEquipmentById(id, out var item) ? item : null;

    void SetBacks()
    {
        if (ChestRewardManager.RarityOf(RewardType) is not { } rarity) return;
        BackOfRobotImage.Sprite = rarity switch
        {
            RarityType.Legendary => LegendaryBack,
            RarityType.Epic => EpickBack,
            RarityType.Rare => RareBack,
            _ => RewardType == RewardType.UncommonEquipment ? UncommonBack : CommonBack,
        };
        EquipmentRootImage.Sprite = rarity == RarityType.Common ? BackOfRobot.Sprite : BackOfRobotImage.Sprite;
    }
}
