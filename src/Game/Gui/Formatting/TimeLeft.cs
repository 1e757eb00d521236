namespace Game;

/// <summary>Writes the time that is left into a label, and makes a new text only when the second changes.</summary>
public struct TimeLeft
{
    long? shownSeconds;

    /// <summary>Minutes and seconds; from one hour up, hours too. A second that has begun counts whole.</summary>
    public void Show(Label label, TimeSpan left)
    {
        long seconds = Math.Max(0, (long)Math.Ceiling(left.TotalSeconds));
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        var time = TimeSpan.FromSeconds(seconds);
        label.Text = time.ToString(time.TotalHours >= 1 ? @"hh\:mm\:ss" : @"mm\:ss");
    }
}
