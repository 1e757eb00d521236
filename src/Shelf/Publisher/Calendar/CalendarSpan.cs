using System.Text;

namespace OrvennaGames.PlexaCalendar;

/// <summary>A length of time in the form "1d2h30m". What cannot be read counts as nothing.</summary>
public sealed class CalendarSpan
{
    static readonly (char Letter, int Seconds)[] Units = [('d', 86_400), ('h', 3_600), ('m', 60), ('s', 1)];

    public TimeSpan value;

    internal int WholeSeconds => checked((int)value.TotalSeconds);

    /// <summary>A minus anywhere makes the whole span negative.</summary>
    public static CalendarSpan FromString(string text)
    {
        var pending = new StringBuilder();
        long seconds = 0;
        foreach (char letter in text.Where(letter => letter is not (' ' or '-')))
        {
            int unit = Array.Find(Units, unit => unit.Letter == letter).Seconds;
            if (unit > 0 && int.TryParse(pending.ToString(), out int count))
            {
                seconds += (long)count * unit;
                pending.Clear();
            }
            else pending.Append(letter);
        }
        return new CalendarSpan { value = TimeSpan.FromSeconds(text.Contains('-') ? -seconds : seconds) };
    }

    public static string GetString(TimeSpan span)
    {
        long left = (long)span.TotalSeconds;
        if (left == 0) return "0s";
        var text = new StringBuilder(left < 0 ? "-" : "");
        left = Math.Abs(left);
        foreach (var (letter, seconds) in Units)
        {
            if (left >= seconds) text.Append(left / seconds).Append(letter);
            left %= seconds;
        }
        return text.ToString();
    }

    public override string ToString() => GetString(value);
}
