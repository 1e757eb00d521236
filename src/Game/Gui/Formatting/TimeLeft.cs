namespace Game;

/// <summary>Writes the time that is left into a label, and makes a new text only when the second changes.</summary>
public struct TimeLeft
{
    public const string DaysTerm = "time.days";

    long? shownSeconds;

    /// <summary>Minutes and seconds; from one hour up, hours too; from one day up, "6d 12:00:00".</summary>
    public static string ToText(TimeSpan left) => left.Days > 0 ? Texts.Format(DaysTerm, left.Days, left.ToHHMMSS())
        : left.Hours > 0 ? left.ToHHMMSS()
        : left.ToMMSS();

    /// <summary>A second that has begun counts whole.</summary>
    /// <param name="writer">Another format than <see cref="ToText"/>.</param>
    public void Show(Label label, TimeSpan left, Func<TimeSpan, string>? writer = null)
    {
        long seconds = Math.Max(0, (long)Math.Ceiling(left.TotalSeconds));
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        label.Text = (writer ?? ToText)(TimeSpan.FromSeconds(seconds));
    }
}
