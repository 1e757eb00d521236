namespace Game;

/// <summary>The counts of the mega chest's running period.</summary>
public sealed class MegaChestData
{
    public int WatchedAdsCount;
    public int ReceivedRewardsCount;
    [EndsWait(hours: 6)] public DateTime EndTime;
}
