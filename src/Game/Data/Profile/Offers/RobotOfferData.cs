namespace Game;

/// <summary>How far the player has come along the chain of one robot's offer.</summary>
public sealed class RobotOfferData
{
    public RobotNameType RobotType;
    public int ReceivedRewardsCount;

    /// <summary>Unused; part of the file. All offers end together.</summary>
    [EndsWait(hours: 24 * 30)] public DateTime EndTime;

    public bool IsRewardCollected(int rewardIndex) => rewardIndex < ReceivedRewardsCount;

    /// <summary>The caller marks the model dirty.</summary>
    public void CollectReward() => ReceivedRewardsCount++;
}
