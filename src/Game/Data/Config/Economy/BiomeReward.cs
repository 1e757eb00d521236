namespace Game;

/// <summary>One thing in a bundle. The chest and the robot count only with their kind of reward.</summary>
[Shared]
public sealed record BiomeReward(
    BiomeRewardType RewardType,
    int RewardAmount,
    AssetRef<Sprite> RewardIconReference = default,
    ChestType ChestType = ChestType.None,
    RobotNameType RobotName = RobotNameType.None);

public enum BiomeRewardType { None = 0, Chest = 1, RobotCard = 2, Coins = 3, Gems = 4 }
