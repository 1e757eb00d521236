namespace Game;

/// <summary>Whether the player owns the bonus, and since when.</summary>
public sealed class DailyBonusData
{
    public bool HasDailyBonusCalendar;
    public DateTime PurchaseDate;
    public bool IsActive;
}
