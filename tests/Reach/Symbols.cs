using System.Collections.Concurrent;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Reach;

/// <summary>Names a thing alike wherever it is met.</summary>
static class Symbols
{
    static readonly ConcurrentDictionary<ISymbol, string?> ids = new(SymbolEqualityComparer.Default);

    /// <summary>None for what is no type or member of ours.</summary>
    public static string? IdOf(ISymbol? symbol)
    {
        symbol = symbol?.OriginalDefinition;
        if (symbol is IMethodSymbol { ReducedFrom: { } extension }) symbol = extension.OriginalDefinition;
        if (symbol is IMethodSymbol { AssociatedSymbol: { } property }) symbol = property;
        return symbol is null or INamespaceSymbol or ILocalSymbol or IParameterSymbol or ITypeParameterSymbol
            ? null : ids.GetOrAdd(symbol, one => one.Locations.Any(place => place.IsInSource) ? one.GetDocumentationCommentId() : null);
    }

    /// <summary>It says of itself that today's game has no use for it.</summary>
    public static bool IsMarked(ISymbol symbol) => symbol is IFieldSymbol { ContainingType.TypeKind: TypeKind.Enum } value
        ? StandsInDormantBlock(value)
        : symbol.GetAttributes().Any(mark => mark.AttributeClass?.Name == nameof(DormantAttribute));

    /// <summary>Source generators don't run here, so some names have candidates only.</summary>
    public static IReadOnlyList<ISymbol> MeantBy(SyntaxNode node, SemanticModel model)
    {
        // Asked for the name alone, the compiler also looks for all extension methods that it could have meant.
        if (node is SimpleNameSyntax name && WholeOf(name) is { Parent: InvocationExpressionSyntax call } whole && call.Expression == whole
            && model.GetSymbolInfo(call).Symbol is IMethodSymbol { MethodKind: not MethodKind.DelegateInvoke } method) return [method];
        var info = model.GetSymbolInfo(node);
        return info.Symbol is { } symbol ? [symbol] : info.CandidateSymbols;
    }

    /// <summary>With what it is a member of.</summary>
    public static ExpressionSyntax WholeOf(SimpleNameSyntax name) => name.Parent switch
    {
        MemberAccessExpressionSyntax access when access.Name == name => access,
        MemberBindingExpressionSyntax binding => binding,
        _ => name,
    };

    /// <summary>
    /// The declaration that a piece of code belongs to: a member, or a type for what stands outside its members. A line in a list of popups
    /// belongs to its key, which is named by whoever opens the popup.
    /// </summary>
    public static SyntaxNode? OwnerOf(SyntaxNode node, SemanticModel model)
    {
        SyntaxNode? variable = null;
        foreach (var outer in node.AncestorsAndSelf())
        {
            if (outer is AssignmentExpressionSyntax { Left: ImplicitElementAccessSyntax line }
                && model.GetSymbolInfo(line).Symbol?.ContainingType.Name == "PopupList") return line.ArgumentList.Arguments[0].Expression;
            if (outer is VariableDeclaratorSyntax) variable = outer;
            if (outer is BaseFieldDeclarationSyntax field) return variable ?? field.Declaration.Variables[0];
            if (outer is MemberDeclarationSyntax and not BaseNamespaceDeclarationSyntax) return outer;
        }
        return null;
    }

    /// <summary>None for the program's first lines, which no member holds.</summary>
    public static ISymbol? DeclaredBy(SyntaxNode? owner, SemanticModel model) => owner is null or GlobalStatementSyntax ? null
        : model.GetDeclaredSymbol(owner) ?? model.GetSymbolInfo(owner).Symbol;

    /// <summary>What runs a piece of code once it is reached. The first value of a field is made with its object.</summary>
    public static string? RunnerOf(SyntaxNode node, SemanticModel model) => DeclaredBy(OwnerOf(node, model), model) is var owner
        && owner is IFieldSymbol { ContainingType.TypeKind: not TypeKind.Enum } ? IdOf(owner.ContainingType) : IdOf(owner);

    /// <summary>All but methods: what the type's interfaces and its base class ask for, and the members that answer.</summary>
    public static IEnumerable<(ISymbol Role, ISymbol Answer)> AnswersOf(INamedTypeSymbol type) =>
    [
        .. from role in type.AllInterfaces.SelectMany(role => role.GetMembers())
        where role is not IMethodSymbol
        let answer = type.FindImplementationForInterfaceMember(role)
        where answer is not null
        select (role, answer),
        .. from property in type.GetMembers().OfType<IPropertySymbol>()
        where property.OverriddenProperty is not null
        select ((ISymbol)property.OverriddenProperty!, (ISymbol)property),
    ];

    /// <summary>
    /// Called by whoever knows only a base class, or by the language itself: it takes a record apart by position, and a list in brackets
    /// fills an indexer.
    /// </summary>
    public static bool IsAskedFor(ISymbol member) => member.IsOverride
        || member is IMethodSymbol { MethodKind: not MethodKind.Ordinary, AssociatedSymbol: null } or IPropertySymbol { IsIndexer: true }
        || (member is IPropertySymbol && member.DeclaringSyntaxReferences is [var place, ..] && place.GetSyntax() is ParameterSyntax);

    /// <summary>A value of an enumeration that is only asked for. That alone gives it to nobody.</summary>
    public static bool IsOnlyCompared(SyntaxNode name, ISymbol symbol) => symbol is IFieldSymbol { ContainingType.TypeKind: TypeKind.Enum }
        && (name.Parent is MemberAccessExpressionSyntax access && access.Name == name ? access : name).Parent is ConstantPatternSyntax
            or BinaryExpressionSyntax { RawKind: (int)SyntaxKind.EqualsExpression or (int)SyntaxKind.NotEqualsExpression };

    /// <summary>A comment that begins with this word stands before it and all that follow in its enumeration.</summary>
    static bool StandsInDormantBlock(IFieldSymbol value) => value.DeclaringSyntaxReferences is [var place, ..]
        && place.GetSyntax() is EnumMemberDeclarationSyntax { Parent: EnumDeclarationSyntax all } member
        && all.Members.Where(earlier => earlier.SpanStart <= member.SpanStart)
            .Any(earlier => earlier.GetLeadingTrivia().ToFullString().Contains("// Dormant", StringComparison.Ordinal));
}
