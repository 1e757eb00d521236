namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The bonus that adds to each day of the calendar.</summary>
public sealed class DailyBonusModel : Model
{
    public DailyBonusData Data = new();
}
