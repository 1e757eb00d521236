using System.Globalization;

namespace OrvennaGames.PlexaCalendar;

/// <summary>A moment: fixed, as "01/03/2024 10:00", or counted from a named date, as "@launch+2d".</summary>
public sealed class CalendarTime
{
    public const string DateTimeFormat = "dd/MM/yyyy HH:mm";

    public string formula = "";

    /// <summary>An unreadable date and an unknown name count as the earliest date there is.</summary>
    public DateTime value => formula.StartsWith('@') ? CalculateDate(formula) : ParseDate(formula);

    public static CalendarTime FromString(string formula) => new() { formula = formula };

    public static DateTime CalculateDate(string formula)
    {
        string[] parts = formula.Split('+');
        var named = Calendar.GetNamedDate(parts[0].StartsWith('@') ? parts[0][1..] : parts[0]);
        if (parts.Length == 1) return named;
        var offset = CalendarSpan.FromString(parts[1]).value;
        return named.Ticks + offset.Ticks < 0 ? DateTime.MinValue : named + offset;
    }

    public static DateTime ParseDate(string formula) =>
        DateTime.TryParseExact(formula, DateTimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            ? date
            : DateTime.MinValue;

    public override string ToString() => formula;
}
