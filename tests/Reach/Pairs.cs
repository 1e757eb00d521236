/*
 * Gathers pairs of a key and the code that uses it, on two sides: uses that need a counterpart and
 * uses that supply one. `Collect` fills both sides, model by model. `Match` then drops pairs whose
 * code is not reached and keeps the keys that are asked for but not answered. `Miss` reads that
 * result, so it is false for each key until `Match` has run.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Reach;

/// <summary>
/// Knows what goes by a key instead of a name: the events on the bus of a battle, which need a listener, and the preferences, where what is
/// read needs a writer.
/// </summary>
sealed class Pairs
{
    readonly HashSet<(string Key, string Code)> asks = [], answers = [];
    readonly HashSet<string> unanswered = [];

    public void Collect(SemanticModel model, IEnumerable<SyntaxNode> awake)
    {
        foreach (var node in awake)
        {
            // The pair holds the type itself, not a method of it, so a listener counts as soon as
            // its type is reached. Inherited interfaces count too.
            if (node is TypeDeclarationSyntax declaration && model.GetDeclaredSymbol(declaration) is { } type)
                foreach (var ear in type.AllInterfaces.Where(role => role.Name == "IBusListener")) Add(answers, ear.TypeArguments[0], type);
            if (node is not InvocationExpressionSyntax call || model.GetSymbolInfo(call).Symbol is not IMethodSymbol method) continue;

            var caller = Symbols.DeclaredBy(Symbols.OwnerOf(call, model), model);
            if (method is { Name: "Raise", ContainingType.Name: "LevelBus" }) Add(asks, method.TypeArguments[0], caller);
            else if (call.ArgumentList.Arguments is [var first, ..] && model.GetSymbolInfo(first.Expression).Symbol is IFieldSymbol { IsConst: true } key)
            {
                // Handing a constant as first argument to a method of another class counts as an
                // answer, whatever that method does with it. Within the class, a name that begins
                // with neither Set nor Get counts on neither side.
                if (method.ContainingType.Name != "CustomPlayerPrefs" || method.Name.StartsWith("Set", StringComparison.Ordinal)) Add(answers, key, caller);
                else if (method.Name.StartsWith("Get", StringComparison.Ordinal)) Add(asks, key, caller);
            }
        }
    }

    /// <summary>Once all is collected.</summary>
    public void Match(IReadOnlySet<string> reached)
    {
        unanswered.UnionWith(asks.Where(pair => reached.Contains(pair.Code)).Select(pair => pair.Key));
        // Must follow the union: a key that reached code reads, but only unreached code writes,
        // stays in the set.
        unanswered.ExceptWith(answers.Where(pair => reached.Contains(pair.Code)).Select(pair => pair.Key));
    }

    public bool Miss(ISymbol key) => unanswered.Contains(Symbols.IdOf(key)!) && !IsOld(key);

    /// <summary>Written by an earlier version.</summary>
    static bool IsOld(ISymbol key) => key.Locations[0].SourceTree!.FilePath.EndsWith(".Legacy.cs", StringComparison.Ordinal);

    static void Add(HashSet<(string, string)> side, ISymbol key, ISymbol? code)
    {
        if (Symbols.IdOf(key) is not { } known || Symbols.IdOf(code) is not { } owner) return;
        // Models are collected in parallel into the same object, so each side serves as its own
        // lock.
        lock (side) side.Add((known, owner));
    }
}
