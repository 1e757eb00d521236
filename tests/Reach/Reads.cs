using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Reach;

/// <summary>Knows which fields and properties are ever read, and which events have a listener, by code that the program reaches.</summary>
sealed class Reads
{
    /// <summary>Stands for code that is not ours.</summary>
    const string Elsewhere = "";

    /// <summary>Before the name of a member, stands for all its code but a getter's. What that reads is read if the property is.</summary>
    const string Run = "run ";

    readonly Dictionary<string, HashSet<string>> readBy = [];
    readonly HashSet<string> read = [], answers = [];

    /// <summary>
    /// It takes values that nobody asks for, or tells what nobody hears. Of what an interface asks for, only the interface is told. Tests
    /// look into the game through internal members.
    /// </summary>
    public bool Misses(ISymbol member) =>
        member is IFieldSymbol { IsConst: false } or IPropertySymbol or IEventSymbol
            && member.DeclaredAccessibility is Accessibility.Public or Accessibility.Protected
            && Symbols.IdOf(member) is { } id && !read.Contains(id) && !answers.Contains(id)
            && !Symbols.IsAskedFor(member) && !ActsWhenSet(member);

    /// <param name="awake">The code that can run.</param>
    public void Collect(SemanticModel model, IEnumerable<SyntaxNode> awake)
    {
        HashSet<(string Reader, string Member)> found = [];
        HashSet<string> asked = [];
        foreach (var node in awake)
        {
            if (node is TypeDeclarationSyntax type) JoinRoles(model.GetDeclaredSymbol(type)!);
            if (node is not SimpleNameSyntax name) continue;
            foreach (var symbol in Symbols.MeantBy(name, model))
                if (symbol is IFieldSymbol or IPropertySymbol or IEventSymbol && Asks(name, symbol) && Symbols.IdOf(symbol) is { } member)
                    found.Add((ReaderOf(name, model), member));
        }
        lock (readBy)
        {
            answers.UnionWith(asked);
            foreach (var (reader, member) in found)
                (readBy.TryGetValue(reader, out var all) ? all : readBy[reader] = []).Add(member);
        }

        // Whoever reads what an interface or a base class asks for reads all that answer, and the other way round.
        void JoinRoles(INamedTypeSymbol type)
        {
            foreach (var role in type.AllInterfaces.SelectMany(role => role.GetMembers()).Where(role => role is not IMethodSymbol))
                if (Join(role, type.FindImplementationForInterfaceMember(role)) is { } answer) asked.Add(answer);
            foreach (var property in type.GetMembers().OfType<IPropertySymbol>().Where(property => property.IsOverride))
                Join(property.OverriddenProperty, property);
        }

        string? Join(ISymbol? role, ISymbol? answer)
        {
            if (Symbols.IdOf(answer) is not { } id) return null;
            found.Add((Symbols.IdOf(role) ?? Elsewhere, id));
            if (Symbols.IdOf(role) is { } ours) found.Add((id, ours));
            return id;
        }
    }

    /// <summary>Once all is collected.</summary>
    public void Follow(IReadOnlySet<string> reached)
    {
        Follow(Elsewhere);
        foreach (string id in reached) Follow(Run + id);
    }

    void Follow(string reader)
    {
        foreach (string member in readBy.GetValueOrDefault(reader) ?? [])
            if (read.Add(member)) Follow(member);
    }

    /// <summary>Such as a size that is passed on to the areas: it needs no reader.</summary>
    static bool ActsWhenSet(ISymbol member) => member is IPropertySymbol
        && member.DeclaringSyntaxReferences[0].GetSyntax() is PropertyDeclarationSyntax { AccessorList.Accessors: var steps }
        && steps.Any(step => step.Body is not null && !step.IsKind(SyntaxKind.GetAccessorDeclaration));

    static string ReaderOf(SyntaxNode node, SemanticModel model)
    {
        var getter = node.Ancestors().FirstOrDefault(outer => outer.IsKind(SyntaxKind.GetAccessorDeclaration)
            || outer is ArrowExpressionClauseSyntax { Parent: PropertyDeclarationSyntax });
        if (getter?.FirstAncestorOrSelf<PropertyDeclarationSyntax>() is { } property)
            return Symbols.IdOf(model.GetDeclaredSymbol(property)) ?? Elsewhere;

        // The first value of a field is made with its object.
        var owner = Symbols.DeclaredBy(Symbols.OwnerOf(node, model), model);
        return Symbols.IdOf(owner is IFieldSymbol { ContainingType.TypeKind: not TypeKind.Enum } ? owner.ContainingType : owner) is { } id
            ? Run + id : Elsewhere;
    }

    static bool Asks(SimpleNameSyntax name, ISymbol symbol)
    {
        ExpressionSyntax target = name.Parent switch
        {
            MemberAccessExpressionSyntax access when access.Name == name => access,
            MemberBindingExpressionSyntax binding => binding,
            _ => name,
        };
        var use = target.Parent;
        if (symbol is IEventSymbol) return use.IsKind(SyntaxKind.AddAssignmentExpression);
        return use switch
        {
            AssignmentExpressionSyntax set when set.Left == target =>
                !set.IsKind(SyntaxKind.SimpleAssignmentExpression) && !IsStatement(set),
            PrefixUnaryExpressionSyntax or PostfixUnaryExpressionSyntax => !IsStatement(use),
            ArgumentSyntax argument => !argument.RefKindKeyword.IsKind(SyntaxKind.OutKeyword),
            _ => true,
        };
    }

    /// <summary>Nobody takes the result of such a change.</summary>
    static bool IsStatement(SyntaxNode change) => change.Parent is ExpressionStatementSyntax
        || (change.Parent is ArrowExpressionClauseSyntax { Parent: MethodDeclarationSyntax { ReturnType: PredefinedTypeSyntax type } }
            && type.Keyword.IsKind(SyntaxKind.VoidKeyword));
}
