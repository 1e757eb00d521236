/*
 * Subscribes three log writers to the signals of SevenDaysManager when constructed and takes them
 * off in Dispose. It keeps no state of its own and changes nothing in the event.
 */
namespace Game;

/// <summary>Writes the course of the seven-day event into the log, until it is disposed.</summary>
public sealed class SevenDaysController : IDisposable
{
    public SevenDaysController()
    {
        SevenDaysManager.OnSevenDaysTasksUpdated.Add(NoteUpdate);
        SevenDaysManager.OnDayCompleted.Add(NoteDay);
        SevenDaysManager.OnAllDaysCompleted.Add(NoteEnd);
    }

    public void Dispose()
    {
        // The signals are static and outlive this object, so without these removals the log lines
        // would go on. A subscription added to the constructor needs its pair here.
        SevenDaysManager.OnSevenDaysTasksUpdated.Remove(NoteUpdate);
        SevenDaysManager.OnDayCompleted.Remove(NoteDay);
        SevenDaysManager.OnAllDaysCompleted.Remove(NoteEnd);
    }

    static void NoteUpdate() => CustomDebug.Log("SevenDays: Tasks updated");
    static void NoteDay(int day) => CustomDebug.Log($"SevenDays: Day {day} completed!");
    static void NoteEnd() => CustomDebug.Log("SevenDays: All days completed! Congratulations!");
}
