namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The calendar of rewards for coming back each day.</summary>
public sealed class MonthRewardsModel : Model
{
    public MonthRewardsData RewardsData = new();
}
