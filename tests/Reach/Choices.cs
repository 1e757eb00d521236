using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Reach;

/// <summary>Knows which optional parameters ever get another value than their usual one.</summary>
sealed class Choices(DataNames data, Writes writes)
{
    readonly HashSet<(string Method, string Parameter)> made = [];

    /// <param name="awake">The code that can run.</param>
    public void Collect(SemanticModel model, IEnumerable<SyntaxNode> awake)
    {
        HashSet<(string, string)> found = [];
        foreach (var node in awake)
        {
            var arguments = node switch
            {
                InvocationExpressionSyntax call => call.ArgumentList,
                BaseObjectCreationExpressionSyntax creation => creation.ArgumentList,
                ConstructorInitializerSyntax start => start.ArgumentList,
                PrimaryConstructorBaseTypeSyntax start => start.ArgumentList,
                _ => null,
            };
            if (arguments is null) continue;
            foreach (var called in Symbols.MeantBy(node, model).OfType<IMethodSymbol>())
                if (Symbols.IdOf(called) is { } id)
                    foreach (var (place, argument) in arguments.Arguments.Index())
                        if (ParameterOf(called, place, argument) is { } parameter && !IsUsual(argument.Expression, parameter))
                            found.Add((id, parameter.Name));
        }
        lock (made) made.UnionWith(found);
    }

    /// <summary>
    /// Never of what an interface or a base class asks for: there the choice is its callers'. An attribute's is made where it stands.
    /// </summary>
    public bool Miss(IMethodSymbol method, IParameterSymbol parameter) => parameter.HasExplicitDefaultValue
        && !made.Contains((Symbols.IdOf(method)!, parameter.Name)) && !IsSetLater(parameter)
        && !method.IsOverride && !AnswersForInterface(method) && method.ContainingType.BaseType?.Name != nameof(Attribute);

    /// <summary>That of a record is also a property, which a file or a change may set.</summary>
    bool IsSetLater(IParameterSymbol parameter) => parameter.ContainingType.IsRecord
        && parameter.ContainingType.GetMembers(parameter.Name).OfType<IPropertySymbol>().Any(one => data.Names(one) || writes.Has(one));

    static bool AnswersForInterface(IMethodSymbol method) => method.ContainingType is var type
        && type.AllInterfaces.SelectMany(role => role.GetMembers(method.Name))
            .Any(asked => SymbolEqualityComparer.Default.Equals(type.FindImplementationForInterfaceMember(asked), method));

    public static IParameterSymbol? ParameterOf(IMethodSymbol called, int place, ArgumentSyntax argument) => argument.NameColon is { } name
        ? called.Parameters.FirstOrDefault(parameter => parameter.Name == name.Name.Identifier.Text)
        : called.Parameters.ElementAtOrDefault(Math.Min(place, called.Parameters.Length - 1));

    static bool IsUsual(ExpressionSyntax value, IParameterSymbol parameter) => parameter.HasExplicitDefaultValue
        && value is LiteralExpressionSyntax literal && Equals(literal.Token.Value, parameter.ExplicitDefaultValue);
}
