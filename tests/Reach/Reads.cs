using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Reach;

/// <summary>Knows which fields and properties are ever read, by code that the program reaches.</summary>
sealed class Reads
{
    /// <summary>Stands for code that is not ours.</summary>
    const string Elsewhere = "";

    /// <summary>Before the name of a member, stands for all its code but a getter's. What that reads is read if the property is.</summary>
    const string Run = "run ";

    /// <summary>What is read only to be told by a signal is read if that is heard.</summary>
    readonly HashSet<(string Reader, string Member, string? Signal)> reads = [];
    readonly HashSet<string> read = [], answers = [];

    /// <summary>
    /// It takes values that nobody asks for. Of what an interface asks for, only the interface is told. Tests look into the game through
    /// internal members.
    /// </summary>
    public bool Misses(ISymbol member) =>
        member is IFieldSymbol { IsConst: false } or IPropertySymbol && !Signals.Has(member)
            && member.DeclaredAccessibility is Accessibility.Public or Accessibility.Protected or Accessibility.Private
            && Symbols.IdOf(member) is { } id && !read.Contains(id) && !answers.Contains(id)
            && !Symbols.IsAskedFor(member) && !ActsWhenSet(member);

    /// <param name="awake">The code that can run.</param>
    public void Collect(SemanticModel model, IEnumerable<SyntaxNode> awake)
    {
        HashSet<(string, string, string?)> found = [];
        HashSet<string> asked = [];
        foreach (var node in awake)
        {
            if (node is TypeDeclarationSyntax type) JoinRoles(model.GetDeclaredSymbol(type)!);
            if (node is not SimpleNameSyntax name) continue;
            foreach (var symbol in Symbols.MeantBy(name, model))
                if (symbol is IFieldSymbol or IPropertySymbol && Asks(name) && Symbols.IdOf(symbol) is { } member)
                    found.Add((ReaderOf(name, model), member, Signals.ToldBy(name, model)));
        }
        lock (reads)
        {
            answers.UnionWith(asked);
            reads.UnionWith(found);
        }

        // Whoever reads what an interface or a base class asks for reads all that answer, and the other way round.
        void JoinRoles(INamedTypeSymbol type)
        {
            foreach (var (role, answer) in Symbols.AnswersOf(type))
            {
                if (Symbols.IdOf(answer) is not { } id) continue;
                if (role.ContainingType.TypeKind == TypeKind.Interface) asked.Add(id);
                found.Add((Symbols.IdOf(role) ?? Elsewhere, id, null));
                if (Symbols.IdOf(role) is { } ours) found.Add((id, ours, null));
            }
        }
    }

    /// <summary>Once all is collected.</summary>
    public void Follow(IReadOnlySet<string> reached, Signals signals)
    {
        var members = reads.Where(one => one.Signal is null || signals.IsHeard(one.Signal))
            .ToLookup(one => one.Reader, one => one.Member);
        var waiting = new Stack<string>([Elsewhere, .. reached.Select(id => Run + id)]);
        while (waiting.TryPop(out string? reader))
            foreach (string member in members[reader].Where(read.Add)) waiting.Push(member);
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

        return Symbols.RunnerOf(node, model) is { } runner ? Run + runner : Elsewhere;
    }

    static bool Asks(SimpleNameSyntax name)
    {
        var target = Symbols.WholeOf(name);
        var use = target.Parent;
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
