/*
 * Decides from the reached symbols alone which interfaces and virtual members nothing takes up.
 * The constructor notes the ids of what reached types implement and reached members override, and
 * `Misses` looks for a symbol's absence there. The set does not grow later, so the constructor
 * needs the complete list.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Reach;

/// <summary>Knows which interfaces no class implements, and which empty methods and fixed answers none overrides.</summary>
sealed class Roles
{
    readonly HashSet<string> taken = [];

    public Roles(IEnumerable<ISymbol> reached)
    {
        foreach (var symbol in reached)
        {
            if (symbol is INamedTypeSymbol { TypeKind: not TypeKind.Interface } type)
                taken.UnionWith(type.AllInterfaces.Select(Symbols.IdOf).OfType<string>());
            // Only the next member up is noted: if C.Run overrides B.Run and that overrides A.Run,
            // C.Run accounts for B.Run, and A.Run needs B.Run to be reached as well.
            if (((ISymbol?)(symbol as IMethodSymbol)?.OverriddenMethod ?? (symbol as IPropertySymbol)?.OverriddenProperty) is { } hook
                && Symbols.IdOf(hook) is { } id) taken.Add(id);
        }
    }

    public bool Misses(ISymbol symbol) => !taken.Contains(Symbols.IdOf(symbol)!)
        && (symbol is INamedTypeSymbol { TypeKind: TypeKind.Interface }
            || (symbol is { IsVirtual: true, ContainingType.TypeKind: TypeKind.Class } && IsEmpty(symbol)));

    /// <summary>It does nothing, or has only one answer.</summary>
    static bool IsEmpty(ISymbol hook) => hook.DeclaringSyntaxReferences[0].GetSyntax()
        is MethodDeclarationSyntax { Body.Statements.Count: 0 }
            or PropertyDeclarationSyntax { ExpressionBody.Expression: LiteralExpressionSyntax };
}
