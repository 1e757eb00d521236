using static Game.RewardType;

namespace Screens;

/// <summary>The cell of a robot's cards, or of an item that is not drawn yet, in the colours of the rarity.</summary>
public sealed class EquipmentUIElementForOffer : Component
{
    public SceneObject RobotRoot = null!, EquipmentRoot = null!;
    public Image BackgroundImage = null!, BodyImage = null!, ArmorImage = null!;
    public Image BackOfRobots = null!, ImageOfRobots = null!;
    public IReadOnlyDictionary<RarityType, Sprite> Backgrounds = null!;
    public IReadOnlyDictionary<RarityType, Colour> Tints = null!;

    public static bool IsCards(RewardType type) => ChestRewardManager.IsRobotRewardType(type);
    public static bool IsEquipment(RewardType type) => type is RareEquipment or EpicEquipment or LegendaryEquipment;

    /// <summary>All other rewards are plain pictures.</summary>
    public static bool HasCell(RewardType type) => IsCards(type) || IsEquipment(type);

    /// <summary>Cards go by their robot's name.</summary>
    public static string NameOf(RewardType type, RobotNameType robot, string? term) =>
        IsCards(type) ? RobotChains.NameOf(robot) : string.IsNullOrEmpty(term) ? "" : Texts.Translate(term);

    /// <summary>Shows the reward, or hides itself when that is a plain picture.</summary>
    public bool TryShow(RewardType type, RobotNameType robot)
    {
        if (IsCards(type)) InitializeRobotCardsCell(type, robot);
        else if (IsEquipment(type)) InitializeEquipmentCell(type);
        return Object.Active = HasCell(type);
    }

    public void InitializeEquipmentCell(RewardType rewardType)
    {
        SetRarityColor(rewardType);
        RobotRoot.Active = false;
        EquipmentRoot.Active = true;
    }

    public void InitializeRobotCardsCell(RewardType rewardType, RobotNameType robotNameType)
    {
        SetTypeOfOffer(rewardType);
        SetImageTypeOfOffer(robotNameType);
    }

    public void SetRarityColor(RewardType rewardType)
    {
        if (!IsEquipment(rewardType) && rewardType != CummonEquipment) return;
        BackgroundImage.Sprite = Backgrounds[RarityOf(rewardType)];
        BodyImage.Colour = ArmorImage.Colour = Tints[RarityOf(rewardType)];
    }

    public void SetTypeOfOffer(RewardType rewardType)
    {
        if (IsCards(rewardType)) BackOfRobots.Sprite = Backgrounds[RarityOf(rewardType)];
        else Log.Error("qssqq");
        RobotRoot.Active = true;
        EquipmentRoot.Active = false;
    }

    public void SetImageTypeOfOffer(RobotNameType robot)
    {
        if (robot == RobotNameType.None) return;
        ServiceLocator.GetManager<VehicleManager>().GetRobotSpriteReference(robot).SetLoadedSprite(ImageOfRobots, Object.LifeToken);
    }

    static RarityType RarityOf(RewardType type) => ChestRewardManager.RarityOf(type) ?? RarityType.Common;
}
