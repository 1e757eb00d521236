namespace Game;

/// <summary>Whether the event runs, and how far it has come.</summary>
public sealed class SevenDaysStatusData
{
    public bool IsActive;
    public bool IsAllDaysCompleted;
    public DateTime StartTime;

    /// <summary>The points earned with tasks.</summary>
    public int ProgressValue;

    /// <summary>From 1 to 7; 0 is none.</summary>
    [Within(0, SevenDaysConfig.DayCount)] public int LastUnlockedDay;
}
