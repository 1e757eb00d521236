using System.Collections;
using System.Globalization;

namespace Game;

/// <summary>A stored date that is written ahead of its time, as the end of a wait of so many hours at most.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
sealed class EndsWaitAttribute(double hours) : Attribute
{
    public TimeSpan Longest { get; } = TimeSpan.FromHours(hours);
}

/// <summary>A date out of the player's files, and how far ahead of its time it may have been written.</summary>
public readonly record struct StoredDate(DateTime Utc, TimeSpan MostAhead = default)
{
    /// <summary>The clock must have run ahead when it was written.</summary>
    public bool IsAhead => Utc - Clock.Utc > MostAhead;
}

/// <summary>Finds all dates that the player's files hold, without knowing what they are for.</summary>
static class StoredDates
{
    public static IEnumerable<StoredDate> In(object? value) => value switch
    {
        null or IConvertible or TimeSpan or Vector3 => [],
        IDictionary table => table.Values.Cast<object?>().SelectMany(In),
        IEnumerable list => list.Cast<object?>().SelectMany(In),
        _ => StoredMember.AllOf(value.GetType()).SelectMany(member => In(member, member.Get(value))),
    };

    public static IEnumerable<StoredDate> InPreferences() =>
        Preferences.Texts.Select(Read).OfType<DateTime>().Where(SaneValues.IsSane).Select(date => new StoredDate(ToUtc(date)));

    static IEnumerable<StoredDate> In(StoredMember member, object? value)
    {
        if (value is not DateTime date) return In(value);
        return SaneValues.IsSane(date) ? [new(ToUtc(date), member.MostAhead)] : [];
    }

    /// <summary>Takes the form of <see cref="CustomPlayerPrefs"/>, and that of the player's region, which old versions wrote.</summary>
    static DateTime? Read(string text)
    {
        if (!text.Contains(':')) return null;
        string lastWord = text[(text.LastIndexOf(' ') + 1)..];
        if (Enum.TryParse(lastWord, out DateTimeKind kind)) text = text[..^lastWord.Length];

        // The region first: most write the day before the month, which otherwise counts as the month wherever it can be one.
        return DateTime.TryParse(text, App.SystemCulture, out var date) || DateTime.TryParse(text, CultureInfo.InvariantCulture, out date)
            ? DateTime.SpecifyKind(date, kind)
            : null;
    }

    static DateTime ToUtc(DateTime date) => date.Kind == DateTimeKind.Utc || date < DateTime.UnixEpoch
        ? date
        : date - Clock.Zone.GetUtcOffset(DateTime.SpecifyKind(date, DateTimeKind.Unspecified));
}
