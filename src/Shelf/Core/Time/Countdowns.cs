namespace Game;

/// <summary>Further ways to write a countdown. The first two show a negative one as nought.</summary>
public static class Countdowns
{
    extension(TimeSpan span)
    {
        public string ToDDHHMMSS() => $"{Math.Max(0, span.Days):D2}:{span.ToHHMMSS()}";
        public string ToHHMM() => span.ToHHMMSS()[..^3];

        /// <summary>Minutes and seconds, with the hours counted into the minutes: 123:04.</summary>
        public string ToTimerString() => $"{span.Hours * TimeSpan.MinutesPerHour + span.Minutes:D2}:{span.Seconds:D2}";

        /// <summary>With the days counted into the hours: 26:03:04.</summary>
        public string ToShortTimeString() => $"{(int)span.TotalHours}:{span.Minutes:D2}:{span.Seconds:D2}";
    }
}
