namespace Game;

/// <summary>The two tracks of the season pass, by rising count.</summary>
[Shared]
public sealed class SeasonPassConfig
{
    public List<FreePassStruct> FreePassData = [];
    public List<GoldenPassStruct> GoldenPassData = [];
}

/// <param name="NumberOfFreePasses">The level that the row stands for.</param>
public readonly record struct FreePassStruct(
    int NumberOfFreePasses, int CountToUnlock, EarnedReward RewardType, int FreeRewardAmount, AssetRef<Sprite> FreeRewardImage);

public readonly record struct GoldenPassStruct(
    int CountToUnlock, EarnedReward RewardType, int GoldRewardAmount, AssetRef<Sprite> GoldenRewardImage);
