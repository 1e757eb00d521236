/*
 * Compares what a greedy player collects in usual weeks with what comes in a week after the stored
 * dates went wrong. UsualWeek finds the baseline, StartAgain moves the clock or edits the saved
 * files, and SpendWeek then has to bring everything in the baseline again. A separate theory fills
 * each model with a known date, to show that StoredDates overlooks none.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Game.Tests;

/// <summary>A player whose clock once ran a year ahead loses nothing, whatever kept a date meanwhile.</summary>
public partial class TurnedClockTests
{
    static readonly TimeSpan Year = TimeSpan.FromDays(365), Week = TimeSpan.FromDays(7);

    static readonly DateTime Mark = new(2031, 2, 3, 4, 5, 6, DateTimeKind.Utc);

    /// <summary>
    /// Gathered by reflection, so a new model is tested without a change here.
    /// </summary>
    public static TheoryData<Type> Models =>
        [.. typeof(Model).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Model)) && !type.IsAbstract)];

    [Theory]
    [MemberData(nameof(Models))]
    public void Every_date_of_a_model_is_found(Type model)
    {
        int dates = 0;
        object record = Filled(model, ref dates);
        // Filled counts the dates it sets: a model with three must yield Mark three times, and an
        // overlooked one makes the lists differ in length.
        Assert.Equal(Enumerable.Repeat(Mark, dates), StoredDates.In(record).Select(date => date.Utc));
    }

    /// <param name="isSpoiltBefore">The year was played with a version that kept no date of its own.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_a_clock_ran_a_year_ahead_all_that_a_week_brings_comes_within_a_week(bool isSpoiltBefore)
    {
        using var player = new GreedyPlayer();
        var usual = UsualWeek(player);

        player.MoveClock(Year);
        player.Visit(everywhere: false);
        var found = StoredDates.InPreferences().Select(date => date.Utc.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture)).ToList();
        // Each stored text that names the year ahead must contain a date that StoredDates found.
        // Reading text[0] needs the match before it, since an empty text has no first character.
        Assert.All(Preferences.Texts.Where(text => YearAhead().IsMatch(text) && text[0] != '{'), text => Assert.Contains(found, date => text.Contains(date)));
        player.StartAgain(later: -Year, isSpoiltBefore ? files => files.Replace("game_date", "unknown", StringComparison.Ordinal) : null);
        // The game does not follow the clock back, so its own time stays at least a year ahead of
        // the machine's.
        Assert.True(Clock.Utc - Clock.MachineUtc >= Year);

        Assert.Empty(usual.Except(SpendWeek(player)));
    }

    [Fact]
    public void A_wrong_digit_in_the_stored_dates_holds_up_nothing()
    {
        using var player = new GreedyPlayer();
        var usual = UsualWeek(player);
        player.StartAgain(change: files => StoredYear().Replace(files, "2086-"));
        // The altered dates say 2086, and the game must not take its own time from them.
        Assert.True(Clock.Utc - Clock.MachineUtc < Week);
        Assert.Empty(usual.Except(SpendWeek(player)));
    }

    /// <summary>Where something comes every week.</summary>
    static List<string> UsualWeek(GreedyPlayer player)
    {
        SpendWeek(player);
        // The week before is dropped, because it may bring things that come only once. What
        // appears in both of these two counts as usual.
        List<string> usual = [.. SpendWeek(player).Intersect(SpendWeek(player))];
        // Guards the callers: with an empty baseline their comparison would pass whatever
        // happened.
        Assert.True(usual.Count > 8);
        return usual;
    }

    static HashSet<string> SpendWeek(GreedyPlayer player)
    {
        player.Sources.Clear();
        player.StartAgain(later: Week);
        player.Visit();
        return [.. player.Sources.Keys];
    }

    /// <summary>An instance with that date everywhere, and one entry in every list.</summary>
    static object Filled(Type type, ref int dates)
    {
        // Dates and strings have to be handled before the check for IConvertible, which both of
        // them implement; a date would otherwise stay at its default and not be counted.
        if (type == typeof(DateTime))
        {
            dates++;
            return Mark;
        }
        if (type == typeof(string)) return "";
        object value = Activator.CreateInstance(type)!;
        if (value is IConvertible or TimeSpan or Vector3) return value;
        if (value is IList list)
        {
            list.Add(Filled(type.GetGenericArguments()[0], ref dates));
            return list;
        }
        if (value is IDictionary table)
        {
            var (key, entry) = (type.GetGenericArguments()[0], type.GetGenericArguments()[1]);
            table[key == typeof(string) ? "" : Activator.CreateInstance(key)!] = Filled(entry, ref dates);
            return table;
        }
        // Goes down into each member, so a type needs a constructor without parameters, and one
        // that contained itself would never come to an end.
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
            field.SetValue(value, Filled(field.FieldType, ref dates));
        foreach (var property in type.GetProperties().Where(property => property.CanWrite))
            property.SetValue(value, Filled(property.PropertyType, ref dates));
        return value;
    }

    [GeneratedRegex(@"\b2027\b")]
    private static partial Regex YearAhead();

    /// <summary>In every date but the game's own.</summary>
    [GeneratedRegex("""(?<!game_date":")\b2026-""")]
    private static partial Regex StoredYear();
}
