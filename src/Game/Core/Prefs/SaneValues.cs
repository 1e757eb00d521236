using System.Collections;
using System.Reflection;
using Newtonsoft.Json;

namespace Game;

/// <summary>Bounds a stored number that the game counts up to or looks things up by.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
sealed class WithinAttribute(int least, int most) : Attribute
{
    public bool Holds(double value) => value >= least && value <= most;
}

/// <summary>A stored date for which the end of the calendar means "for ever".</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
sealed class MayBeEndlessAttribute : Attribute;

/// <summary>
/// Takes the nonsense out of a record that was read from a file, so that no other code has to expect any. A value that the game cannot
/// have written becomes what a new record has in its place, and a list loses the entries that name an unknown kind of thing.
/// </summary>
sealed class SaneValues
{
    /// <summary>Counts are cut to these, which leaves room to add to them.</summary>
    const int MostInt = 1_000_000_000;

    const long MostLong = 1_000_000_000_000_000;

    /// <summary>The farthest that a stored place lies from the world's middle: hours of walking, where the map has no end.</summary>
    const float MostDistance = 100_000;

    /// <summary>The longest stored span, and the farthest that a stored date lies ahead.</summary>
    static readonly TimeSpan Century = TimeSpan.FromDays(36_525);

    /// <summary>A date of the player's zone may lie ahead in another: no two places are farther apart.</summary>
    static readonly TimeSpan Journey = TimeSpan.FromHours(26);

    static readonly Dictionary<Type, StoredMember[]> membersByType = [];

    readonly List<string> repaired = [];
    bool holdsImpossibleValue, namesUnknownKind;

    /// <summary>The names of the members that had to be changed.</summary>
    /// <param name="fresh">What a new player has. Parts of it may end up in the record.</param>
    public static List<string> Repair(object record, object fresh) => Repair(record, fresh, out _);

    /// <param name="namedUnknownKind">A later version may have written the record, with robots or items that are new there.</param>
    public static List<string> Repair(object record, object fresh, out bool namedUnknownKind)
    {
        var walk = new SaneValues();
        walk.RepairRecord(record, fresh);
        namedUnknownKind = walk.namesUnknownKind;
        return walk.repaired;
    }

    /// <summary>
    /// A value that the game does not write, as coins below zero or a robot that there is not: the file was damaged, and what else it holds
    /// is in doubt. The record is repaired in passing.
    /// </summary>
    public static bool HoldsImpossibleValue(object record, object fresh)
    {
        var walk = new SaneValues();
        walk.RepairRecord(record, fresh);
        return walk.holdsImpossibleValue || walk.namesUnknownKind;
    }

    /// <summary>A record out of a text in <see cref="CompactJson"/>; none if the text is empty, broken or holds nonsense.</summary>
    public static T? ReadOrNone<T>(string? json) where T : class, new()
    {
        try
        {
            return CompactJson.Read<T>(json) is { } record && Repair(record, new T()).Count == 0 ? record : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public static bool IsSane(DateTime date) => date - Clock.Utc < Century;

    /// <summary>
    /// The game's own date has not come so far, so the file is damaged: one wrong digit could keep a wait from ending for years.
    /// While it has no date yet, nothing is known to lie ahead.
    /// </summary>
    public static bool IsAheadOfTime(DateTime date, TimeSpan mostAhead = default) =>
        !Clock.IsDateNew && date - Clock.Utc > mostAhead + Journey;

    /// <summary>False when the record names a kind of thing that there is not.</summary>
    bool RepairRecord(object record, object? fresh)
    {
        fresh ??= Activator.CreateInstance(record.GetType())!;
        bool isKnown = true;
        foreach (var member in MembersOf(record.GetType()))
        {
            object? value = member.Get(record);
            int before = repaired.Count;
            isKnown &= RepairValue(ref value, member.Get(fresh), member);
            if (repaired.Count > before) member.Set(record, value);
        }
        return isKnown;
    }

    bool RepairValue(ref object? value, object? fresh, StoredMember member)
    {
        switch (value)
        {
            case Enum kind when !Enum.IsDefined(kind.GetType(), kind):
                namesUnknownKind = true;
                Replace(ref value, fresh, member);
                return false;
            case null when fresh is not null:
            case IConvertible or TimeSpan or Vector3 when IsNonsense(value, fresh, member):
                holdsImpossibleValue |= value is not null;
                Replace(ref value, fresh, member);
                return true;
            case DateTime date when IsSane(date) && IsAheadOfTime(date, member.MostAhead):
                var now = date.Kind == DateTimeKind.Utc ? Clock.Utc : DateTime.SpecifyKind(Clock.Local, date.Kind);
                Replace(ref value, now + member.MostAhead, member);
                return true;
            case > MostInt:
                Replace(ref value, MostInt, member);
                return true;
            case > MostLong:
                Replace(ref value, MostLong, member);
                return true;
            case null or IConvertible or TimeSpan or Vector3:
                return true;
            case IList list:
                RepairList(list, fresh as IList, member);
                return true;
            case IDictionary table:
                RepairTable(table, member);
                return true;
            default:
                if (RepairRecord(value, fresh)) return true;

                // A record that a new player lacks can go by itself; any other takes its owner with it.
                if (fresh is null) value = null;
                return value is null;
        }
    }

    static bool IsNonsense(object value, object? fresh, StoredMember member) => value switch
    {
        int or long or float or double when member.Bounds is { } bounds => !bounds.Holds(Convert.ToDouble(value)),

        // Below zero only where a new record is, as a mark for "none yet".
        int or long => Convert.ToInt64(value) < Math.Min(0, Convert.ToInt64(fresh)),
        float or double => !(Math.Abs(Convert.ToDouble(value)) <= MostInt),
        Vector3 place => !(place.Length() <= MostDistance),
        DateTime date => !IsSane(date) && !member.Info.IsDefined(typeof(MayBeEndlessAttribute)),
        TimeSpan span => span < TimeSpan.Zero || span > Century,
        _ => false,
    };

    void RepairList(IList list, IList? fresh, StoredMember member)
    {
        for (int i = list.Count - 1; i >= 0; i--)
        {
            if (RepairEntry(list[i], member) is { } entry) list[i] = entry;
            else list.RemoveAt(i);
        }

        // What a new player's list has, such as the first land, the game takes for granted.
        while (list.Count < fresh?.Count)
        {
            list.Add(fresh[list.Count]);
            repaired.Add(member.Info.Name);
        }
    }

    void RepairTable(IDictionary table, StoredMember member)
    {
        foreach (object key in table.Keys.Cast<object>().ToList())
        {
            if (table[key] is null) continue;
            if (key.Equals(RepairEntry(key, member)) && RepairEntry(table[key], member) is { } entry) table[key] = entry;
            else table.Remove(key);
        }
    }

    /// <summary>None for an entry that has to go.</summary>
    object? RepairEntry(object? entry, StoredMember member)
    {
        if (entry is null) repaired.Add(member.Info.Name);
        object? fresh = entry is ValueType ? Activator.CreateInstance(entry.GetType()) : null;
        return RepairValue(ref entry, fresh, member) ? entry : null;
    }

    void Replace(ref object? value, object? sane, StoredMember member)
    {
        value = sane;
        repaired.Add(member.Info.Name);
    }

    static StoredMember[] MembersOf(Type type)
    {
        if (!membersByType.TryGetValue(type, out var members)) membersByType[type] = members = [.. StoredMember.AllOf(type)];
        return members;
    }
}
