namespace Game;

/// <summary>Totals since the first start.</summary>
public sealed class PlayerProgressionData
{
    public int BattleCount;
    public int WinCount;
    public long TotalEarnedCoins;
    public long TotalSpendCoins;
    public long TotalEarnedGems;
    public long TotalSpendGems;
    public double TotalSpendRealMoney;

    /// <summary>While the game had the focus.</summary>
    public TimeSpan Playtime;

    /// <summary>The first start of the game.</summary>
    public DateTime FirstExactTime;

    /// <summary>When it last lost the focus or quit.</summary>
    public DateTime LastExitTime;
}
