namespace Game;

/// <summary>The counts of the mega chest's running period.</summary>
public sealed class MegaChestData
{
    public int WatchedAdsCount;
    public int ReceivedRewardsCount;
    public DateTime EndTime;
}
