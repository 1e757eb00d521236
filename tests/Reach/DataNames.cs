using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Reach;

/// <summary>What the JSON files of the game name: fields by their keys, and classes by a "kind".</summary>
sealed partial class DataNames
{
    readonly HashSet<string> keys = [], kinds = [];

    public DataNames(string folder)
    {
        foreach (string file in Directory.GetFiles(folder, "*.json", SearchOption.AllDirectories))
        {
            string text = File.ReadAllText(file);
            keys.UnionWith(Key.Matches(text).Select(match => match.Groups[1].Value));
            kinds.UnionWith(Kind.Matches(text).Select(match => match.Groups[1].Value));
        }
    }

    [GeneratedRegex("\"(\\w+)\"\\s*:")]
    private static partial Regex Key { get; }

    [GeneratedRegex("\"kind\"\\s*:\\s*\"(\\w+)\"")]
    private static partial Regex Kind { get; }

    /// <summary>A member of an enumeration counts when its number is written down: then files hold that, or its name.</summary>
    public bool Names(ISymbol symbol) => symbol switch
    {
        INamedTypeSymbol type => kinds.Contains(type.Name) || (type.Name.EndsWith("Data", StringComparison.Ordinal) && kinds.Contains(type.Name[..^4])),
        IFieldSymbol { ContainingType.TypeKind: TypeKind.Enum } =>
            symbol.DeclaringSyntaxReferences[0].GetSyntax() is EnumMemberDeclarationSyntax { EqualsValue: not null },
        IFieldSymbol or IPropertySymbol { SetMethod: not null } => keys.Contains(symbol.Name),
        _ => false,
    };
}
