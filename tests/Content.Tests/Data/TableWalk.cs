using System.Collections;
using System.Reflection;

namespace Content.Tests;

/// <summary>Visits every value of every table in the catalogue, whatever its type.</summary>
static class TableWalk
{
    const BindingFlags Visible = BindingFlags.Public | BindingFlags.Instance;

    /// <param name="Member">The field or property that holds it, directly or in a list.</param>
    public sealed record Found(object Value, MemberInfo? Member, string Where);

    public static IEnumerable<Found> Values()
    {
        var tables = ContentFiles.Tables().Where(address => Assets.Has<object>(address)).ToDictionary(address => address, a => Assets.Load<object>(a));
        // A table that another one refers to is walked under its own file's name only.
        var seen = new HashSet<object>(tables.Values, ReferenceEqualityComparer.Instance);
        return tables.SelectMany(table => Within(new(table.Value, null, $"Data/{table.Key}.json, "), seen));
    }

    /// <summary>Every value inside one record.</summary>
    public static IEnumerable<object> Within(object record) => Within(record, "").Select(found => found.Value);

    /// <summary>The same with the way to each. It does not go on into the objects and components that a record points to.</summary>
    public static IEnumerable<Found> Within(object record, string where) =>
        Within(new Found(record, null, where), new HashSet<object>(ReferenceEqualityComparer.Instance));

    static IEnumerable<Found> Within(Found owner, HashSet<object> seen) => Children(owner)
        .Where(child => child.Value is not (Component or SceneObject) && (child.Value is string || seen.Add(child.Value)))
        .SelectMany(child => Within(child, seen).Prepend(child));

    static IEnumerable<Found> Children(Found owner)
    {
        var (value, member, where) = owner;
        var children = value switch
        {
            IConvertible or Asset => [],
            IDictionary entries => entries.Keys.Cast<object>().Select(key => (entries[key], member, $"{where}[{key}]")),
            IEnumerable rows => rows.Cast<object?>().Select((row, i) => (row, member, $"{where}[{i}]")),
            _ => Members(value).Select(m => (m.Value, (MemberInfo?)m.Member, $"{where}{(where.EndsWith(' ') ? "" : ".")}{m.Member.Name}")),
        };
        return children.Where(child => child.Item1 is not null).Select(child => new Found(child.Item1!, child.Item2, child.Item3));
    }

    static IEnumerable<(MemberInfo Member, object? Value)> Members(object record) => record.GetType().GetFields(Visible)
        .Select(field => ((MemberInfo)field, field.GetValue(record)))
        .Concat(record.GetType().GetProperties(Visible)
            .Where(property => property.SetMethod is { IsPublic: true } && property.GetIndexParameters() is [])
            .Select(property => ((MemberInfo)property, property.GetValue(record))));
}
