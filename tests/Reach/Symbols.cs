using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Reach;

/// <summary>Names a thing alike wherever it is met.</summary>
static class Symbols
{
    /// <summary>None for what is no type or member of ours.</summary>
    public static string? IdOf(ISymbol? symbol)
    {
        symbol = symbol?.OriginalDefinition;
        if (symbol is IMethodSymbol { ReducedFrom: { } extension }) symbol = extension.OriginalDefinition;
        if (symbol is IMethodSymbol { AssociatedSymbol: { } property }) symbol = property;
        return symbol is null or INamespaceSymbol or ILocalSymbol or IParameterSymbol or ITypeParameterSymbol
            || !symbol.Locations.Any(place => place.IsInSource) ? null : symbol.GetDocumentationCommentId();
    }

    /// <summary>The member that a piece of code belongs to, or the type outside its members. Empty for the program's first lines.</summary>
    public static string? OwnerOf(SyntaxNode node, SemanticModel model)
    {
        foreach (var outer in node.AncestorsAndSelf().OfType<MemberDeclarationSyntax>())
        {
            if (outer is GlobalStatementSyntax) return "";
            if (outer is BaseNamespaceDeclarationSyntax) continue;
            SyntaxNode declaration = outer is BaseFieldDeclarationSyntax field
                ? node.AncestorsAndSelf().OfType<VariableDeclaratorSyntax>().FirstOrDefault(one => one.Parent == field.Declaration)
                    ?? field.Declaration.Variables[0]
                : outer;
            if (model.GetDeclaredSymbol(declaration) is { } symbol) return IdOf(symbol);
        }
        return null;
    }

    /// <summary>Called by whoever knows only a base class or an interface, or by the language itself.</summary>
    public static bool IsAskedFor(ISymbol member) =>
        member.IsOverride || member is IMethodSymbol { MethodKind: not MethodKind.Ordinary }
        || member.ContainingType.AllInterfaces.SelectMany(role => role.GetMembers()).Any(asked =>
            SymbolEqualityComparer.Default.Equals(member.ContainingType.FindImplementationForInterfaceMember(asked), member));
}
