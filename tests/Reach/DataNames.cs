/*
 * Reads each JSON file under a folder once, in the constructor, and sorts its words into four sets
 * by running four patterns over the raw text. `Names` then picks the set that fits the kind of
 * symbol and looks up its bare name, so members of the same name in different types get the same
 * answer from a set. Nothing is added after construction, which lets lookups go without a lock.
 */
using System.Runtime.Serialization;
using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;

namespace Reach;

/// <summary>What the tables of the game name: fields by their keys, classes by a "kind", and members of enumerations.</summary>
sealed partial class DataNames
{
    /// <summary>
    /// The sets overlap: `"wing": { "kind": "Hall", "size": 3 }` puts wing, kind and size in
    /// `keys`, wing in `parts`, Hall in `kinds`, and all four in `words`.
    /// </summary>
    readonly HashSet<string> keys = [], parts = [], kinds = [], words = [];

    public DataNames(string folder)
    {
        foreach (string file in Directory.GetFiles(folder, "*.json", SearchOption.AllDirectories))
        {
            string text = File.ReadAllText(file);
            keys.UnionWith(Key.Matches(text).Select(match => match.Groups[1].Value));
            parts.UnionWith(Part.Matches(text).Select(match => match.Groups[1].Value));
            kinds.UnionWith(Kind.Matches(text).Select(match => match.Groups[1].Value));
            words.UnionWith(Word.Matches(text).Select(match => match.Groups[1].Value));
        }
    }

    [GeneratedRegex("\"(\\w+)\"\\s*:")]
    private static partial Regex Key { get; }

    /// <summary>The key of an object or a list.</summary>
    [GeneratedRegex("\"(\\w+)\"\\s*:\\s*[{\\[]")]
    private static partial Regex Part { get; }

    [GeneratedRegex("\"kind\"\\s*:\\s*\"(\\w+)\"")]
    private static partial Regex Kind { get; }

    /// <summary>
    /// Takes keys as well as values, but only whole strings of word characters: "North Gate" gives
    /// nothing.
    /// </summary>
    [GeneratedRegex("\"(\\w+)\"")]
    private static partial Regex Word { get; }

    /// <summary>An enumeration's zero is whatever no file says.</summary>
    public bool Names(ISymbol symbol) => symbol switch
    {
        INamedTypeSymbol type => kinds.Contains(type.Name) || (type.Name.EndsWith("Data", StringComparison.Ordinal) && kinds.Contains(type.Name[..^4])),
        IFieldSymbol { ContainingType.TypeKind: TypeKind.Enum } value =>
            Convert.ToInt64(value.ConstantValue) == 0 || words.Contains(value.Name) || words.Contains(WrittenAs(value)),
        IFieldSymbol { Type.TypeKind: TypeKind.Interface } or IPropertySymbol { SetMethod: not null, Type.TypeKind: TypeKind.Interface } =>
            parts.Contains(symbol.Name),
        IFieldSymbol or IPropertySymbol { SetMethod: not null } => keys.Contains(symbol.Name),
        _ => false,
    };

    /// <summary>
    /// `[EnumMember(Value = "left")]` gives left, taken from the first named argument.
    /// </summary>
    static string WrittenAs(ISymbol value) => value.GetAttributes()
        .FirstOrDefault(mark => mark.AttributeClass?.Name == nameof(EnumMemberAttribute))?.NamedArguments[0].Value.Value as string ?? "";
}
