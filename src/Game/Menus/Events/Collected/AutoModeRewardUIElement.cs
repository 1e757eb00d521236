/*
 * Fills a reward tile from one of three reward shapes, with an entry point for each. They start
 * with Reset, which writes the amount and clears the previous picture, then choose the picture:
 * ShowRobot for cards that name a robot, otherwise a sprite found by type name or the reference
 * the reward carries.
 */
namespace Game;

/// <summary>The picture and the amount of one collected reward.</summary>
public sealed class AutoModeRewardUIElement : Component
{
    public Image IconImage = null!;
    public Label AmountCount = null!;

    /// <summary>How much larger than the picture of a thing a robot's portrait is drawn.</summary>
    public float RobotScale = 1.6f;

    static SpriteManager Sprites => ServiceLocator.GetManager<SpriteManager>();

    public void Initialize(RewardType rewardType, int count, RobotNameType robotNameType, CancellationToken token)
    {
        Reset(count);
        bool isCards = rewardType is RewardType.RareRobot or RewardType.EpicRobot or RewardType.LegendaryRobot;
        if (isCards && robotNameType != RobotNameType.None) ShowRobot(robotNameType, token);
        else if (HasPicture(rewardType)) Sprites.SetRewardSprite($"{rewardType}", count, IconImage, token);
    }

    public void InitializeBiomReward(BiomeReward reward, CancellationToken token)
    {
        Reset(reward.RewardAmount);
        if (reward is { RewardType: BiomeRewardType.RobotCard, RobotName: not RobotNameType.None }) ShowRobot(reward.RobotName, token);
        else if (reward.RewardType != BiomeRewardType.None) reward.RewardIconReference.SetLoadedSpriteWithReferenceCheck(IconImage, token);
    }

    public void InitializeLootReward(Loot loot, CancellationToken token)
    {
        Reset(loot.Count);
        Sprites.SetRewardSprite($"{loot.LootType}", loot.Count, IconImage, token);
    }

    /// <summary>
    /// The range pattern compares numeric enum values, so reordering RewardType or adding a member
    /// between BlueKey and SevenDaysValue changes which types have a sprite looked up.
    /// </summary>
    static bool HasPicture(RewardType type) => type is RewardType.Coins or RewardType.Gems or RewardType.SilverChest or RewardType.MedChest
        or (>= RewardType.BlueKey and <= RewardType.SevenDaysValue);

    /// <summary>
    /// Has to run before ShowRobot, which enlarges the image. Without the return to scale one,
    /// coins shown after a robot on the same tile would be drawn at RobotScale.
    /// </summary>
    void Reset(int count)
    {
        AmountCount.SetConvertedValue(count, CountConverter.XPrefix);
        (IconImage.Sprite, IconImage.Transform.LocalScale) = (null, Vector3.One);
    }

    void ShowRobot(RobotNameType robot, CancellationToken token)
    {
        ServiceLocator.GetManager<VehicleManager>().GetRobotSpriteReference(robot).SetLoadedSpriteWithReferenceCheck(IconImage, token);
        IconImage.Transform.LocalScale = new(RobotScale);
    }
}
