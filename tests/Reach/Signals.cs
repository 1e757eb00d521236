using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Reach;

/// <summary>
/// Knows which signals are raised and which are heard, by code that the program reaches. Whoever hands a signal on leaves that to those who
/// take it: the method that has it as a parameter, or the callers of a member that answers with it.
/// </summary>
sealed class Signals
{
    /// <summary>Before the name of a signal, stand for what is done with it.</summary>
    const string Hear = "hear ", Raise = "raise ";

    /// <summary>Code that raises or hears a signal itself, or does what this cannot follow.</summary>
    const string Anybody = "";

    /// <summary>Whoever does the one thing does the other too, once the code is reached. No code stands for what always holds.</summary>
    readonly HashSet<(string? Code, string Deed, string Other)> deeds = [];
    readonly HashSet<string> done = [], answers = [];

    /// <summary>It is a signal, or answers with one.</summary>
    public static bool Has(ISymbol? symbol) => IsSignal(symbol switch
    {
        IFieldSymbol field => field.Type,
        IPropertySymbol property => property.Type,
        IParameterSymbol parameter => parameter.Type,
        IMethodSymbol method => method.ReturnType,
        _ => null,
    });

    /// <summary>The signal whose listeners are all that a value is for, if there is one.</summary>
    public static string? ToldBy(SyntaxNode value, SemanticModel model)
    {
        var signal = (value.FirstAncestorOrSelf<ArgumentListSyntax>()?.Parent as InvocationExpressionSyntax)?.Expression switch
        {
            MemberAccessExpressionSyntax { Name.Identifier.Text: "Raise" } call => call.Expression,
            MemberBindingExpressionSyntax { Name.Identifier.Text: "Raise", Parent.Parent: ConditionalAccessExpressionSyntax call } =>
                call.Expression,
            _ => null,
        };
        return signal is not null && model.GetSymbolInfo(signal).Symbol is { } told && Has(told) ? IdOf(told) : null;
    }

    public bool IsHeard(string signal) => done.Contains(Hear + signal);

    /// <summary>Nobody raises it, or nobody hears it. Of what an interface asks for, only the interface is told.</summary>
    public bool Misses(ISymbol member) => member is IFieldSymbol or IPropertySymbol && Has(member) && !Symbols.IsAskedFor(member)
        && IdOf(member) is { } id && !answers.Contains(id) && !(IsHeard(id) && done.Contains(Raise + id));

    /// <param name="awake">The code that can run.</param>
    public void Collect(SemanticModel model, IEnumerable<SyntaxNode> awake)
    {
        HashSet<(string?, string, string)> found = [];
        HashSet<string> asked = [];
        foreach (var node in awake)
        {
            if (node is TypeDeclarationSyntax type) JoinRoles(model.GetDeclaredSymbol(type)!);
            if (node is not SimpleNameSyntax name) continue;
            foreach (var symbol in Symbols.MeantBy(name, model).Where(Has))
                if (IdOf(symbol) is { } signal)
                    foreach (var (deed, other) in DeedsAt(name, symbol, model))
                        found.Add((Symbols.RunnerOf(name, model), deed, other + signal));
        }
        lock (deeds)
        {
            deeds.UnionWith(found);
            answers.UnionWith(asked);
        }

        void JoinRoles(INamedTypeSymbol type)
        {
            foreach (var (role, answer) in Symbols.AnswersOf(type))
            {
                if (IdOf(role) is not { } asking || IdOf(answer) is not { } id || !Has(role)) continue;
                if (role.ContainingType.TypeKind == TypeKind.Interface) asked.Add(id);
                found.UnionWith([(null, Hear + asking, Hear + id), (null, Hear + id, Hear + asking)]);
                found.UnionWith([(null, Raise + asking, Raise + id), (null, Raise + id, Raise + asking)]);
            }
        }
    }

    /// <summary>Once all is collected.</summary>
    public void Follow(IReadOnlySet<string> reached)
    {
        var others = deeds.Where(one => one.Code is null || reached.Contains(one.Code)).ToLookup(one => one.Deed, one => one.Other);
        var waiting = new Stack<string>([Anybody]);
        while (waiting.TryPop(out string? deed))
            foreach (string other in others[deed].Where(done.Add)) waiting.Push(other);
    }

    static bool IsSignal(ITypeSymbol? type) => type is not null && (type.Name == "SignalBase" || IsSignal(type.BaseType));

    static string? IdOf(ISymbol symbol) => symbol is not IParameterSymbol parameter ? Symbols.IdOf(symbol)
        : Symbols.IdOf(parameter.ContainingSymbol) is { } method ? $"{method} {parameter.Name}" : null;

    /// <summary>Who does what with the signal that is named there.</summary>
    static (string Deed, string Other)[] DeedsAt(SimpleNameSyntax name, ISymbol symbol, SemanticModel model)
    {
        SyntaxNode use = Symbols.WholeOf(name);
        if (symbol is IMethodSymbol && use.Parent is InvocationExpressionSyntax call) use = call;
        while (IsPassedOn(use)) use = use.Parent!;
        var member = use.Parent switch
        {
            MemberAccessExpressionSyntax access => access.Name,
            ConditionalAccessExpressionSyntax access =>
                access.WhenNotNull.DescendantNodesAndSelf().OfType<MemberBindingExpressionSyntax>().First().Name,
            _ => null,
        };
        return member?.Identifier.Text switch
        {
            "Add" or "AddFixed" => [(Anybody, Hear)],
            "Raise" => [(Anybody, Raise)],
            "Remove" or "RemoveAll" => [],
            _ when TakerOf(use, model) is { } taker => [(Hear + taker, Hear), (Raise + taker, Raise)],
            _ => [(Anybody, Hear), (Anybody, Raise)],
        };
    }

    /// <summary>By brackets, a question mark before it, or a choice between several.</summary>
    static bool IsPassedOn(SyntaxNode use) => use.Parent switch
    {
        ConditionalAccessExpressionSyntax access => access.WhenNotNull == use,
        BinaryExpressionSyntax pair => pair.IsKind(SyntaxKind.CoalesceExpression),
        ParenthesizedExpressionSyntax or ConditionalExpressionSyntax or SwitchExpressionArmSyntax or SwitchExpressionSyntax => true,
        _ => false,
    };

    /// <summary>The parameter that it is given to, or the member that answers with it.</summary>
    static string? TakerOf(SyntaxNode use, SemanticModel model)
    {
        var taker = use.Parent switch
        {
            ArrowExpressionClauseSyntax or ReturnStatementSyntax => Symbols.DeclaredBy(Symbols.OwnerOf(use, model), model),
            ArgumentSyntax { Parent: ArgumentListSyntax { Parent: { } call } all } argument
                when Symbols.MeantBy(call, model) is [IMethodSymbol { IsVirtual: false, IsAbstract: false, IsOverride: false } method] =>
                Choices.ParameterOf(method, all.Arguments.IndexOf(argument), argument),
            _ => null,
        };
        return Has(taker) ? IdOf(taker!) : null;
    }
}
