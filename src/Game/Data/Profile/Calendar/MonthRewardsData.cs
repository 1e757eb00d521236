namespace Game;

/// <summary>Where the player stands in the calendar.</summary>
public sealed class MonthRewardsData
{
    /// <summary>Since the calendar last began anew, and so the index of the next day.</summary>
    public int TotalReceivedRewards;

    public DateTime LastReceivedRewardTime;
}
