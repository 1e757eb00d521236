namespace Game;

/// <summary>Writes the course of the seven-day event into the log, until it is disposed.</summary>
public sealed class SevenDaysController : IDisposable
{
    public SevenDaysController()
    {
        SevenDaysManager.OnSevenDaysTasksUpdated += NoteUpdate;
        SevenDaysManager.OnDayCompleted += NoteDay;
        SevenDaysManager.OnAllDaysCompleted += NoteEnd;
    }

    public void Dispose()
    {
        SevenDaysManager.OnSevenDaysTasksUpdated -= NoteUpdate;
        SevenDaysManager.OnDayCompleted -= NoteDay;
        SevenDaysManager.OnAllDaysCompleted -= NoteEnd;
    }

    static void NoteUpdate() => CustomDebug.Log("SevenDays: Tasks updated");
    static void NoteDay(int day) => CustomDebug.Log($"SevenDays: Day {day} completed!");
    static void NoteEnd() => CustomDebug.Log("SevenDays: All days completed! Congratulations!");
}
