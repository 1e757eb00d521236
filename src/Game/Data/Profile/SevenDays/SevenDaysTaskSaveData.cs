namespace Game;

/// <summary>One drawn task. It is a value: a changed one must be written back into its list.</summary>
public record struct SevenDaysTaskSaveData()
{
    public string TaskId = "";
    public int Progress;

    /// <summary>Where the counter of its type stood when it was drawn.</summary>
    public int DayProgress;

    public bool IsCompleted;
    public bool IsCollected;
    public DateTime StartTime;

    /// <summary>From 1 to 7.</summary>
    public int DayNumber;
}
