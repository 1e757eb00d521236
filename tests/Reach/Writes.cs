using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Reach;

/// <summary>Knows which fields and properties get a value after their first one, and which components are ever made.</summary>
sealed class Writes(DataNames data)
{
    readonly HashSet<string> sets = [], makes = [];

    /// <summary>It could be set, but stays as it was declared. An object that is there from the start is filled in place.</summary>
    public bool Misses(ISymbol member)
    {
        var type = member switch
        {
            IFieldSymbol { IsReadOnly: false, IsConst: false } field => field.Type,
            IPropertySymbol { SetMethod: not null, IsAbstract: false, IsOverride: false } one => one.Type,
            _ => null,
        };
        if (type is null || sets.Contains(Symbols.IdOf(member)!)) return false;
        var declaration = member.DeclaringSyntaxReferences[0].GetSyntax();
        if (declaration is not VariableDeclaratorSyntax && !IsAuto(declaration)) return false;
        bool isFilled = FirstValueOf(member) is { } first && type is { IsReferenceType: true, SpecialType: not SpecialType.System_String }
            && !first.IsKind(SyntaxKind.SuppressNullableWarningExpression);
        return !isFilled && (IsComponent(member.ContainingType) || !data.Names(member));
    }

    /// <summary>As it is written down; none for the usual zero, false or null.</summary>
    public static ExpressionSyntax? FirstValueOf(ISymbol member) => member.DeclaringSyntaxReferences[0].GetSyntax() switch
    {
        PropertyDeclarationSyntax property => property.Initializer?.Value,
        VariableDeclaratorSyntax field => field.Initializer?.Value,
        _ => null,
    };

    /// <summary>Nothing sets it, and it begins as zero or nothing.</summary>
    public bool LeavesEmpty(ISymbol member) =>
        Misses(member) && FirstValueOf(member) is null or LiteralExpressionSyntax { Token.Value: "" };

    /// <summary>It gets a value after its first one.</summary>
    public bool Has(ISymbol member) => sets.Contains(Symbols.IdOf(member)!);

    /// <summary>
    /// A switch that nobody turns hides code that never runs. Numbers and parts hide nothing: an offset of 0, a factor of 1 and an effect
    /// that is not there speak for themselves.
    /// </summary>
    public static bool IsSwitch(ISymbol member) => FirstValueOf(member) is null or LiteralExpressionSyntax { Token.Value: bool }
        && ((member as IFieldSymbol)?.Type ?? (member as IPropertySymbol)?.Type) is { } type
        && (type.SpecialType == SpecialType.System_Boolean
            || (type.TypeKind == TypeKind.Enum && type.GetMembers().OfType<IFieldSymbol>().Count(one => one.IsConst) > 1));

    /// <summary>Only of components: many records are made by whatever reads a file.</summary>
    public bool Misses(INamedTypeSymbol type) => IsComponent(type) && !type.IsAbstract && !makes.Contains(Symbols.IdOf(type)!);

    public void Collect(SemanticModel model)
    {
        HashSet<string> set = [], made = [];
        foreach (var node in model.SyntaxTree.GetRoot().DescendantNodes())
        {
            switch (node)
            {
                case AssignmentExpressionSyntax assignment: Set(assignment.Left); break;
                case ArgumentSyntax { RefKindKeyword.RawKind: not 0 } argument: Set(argument.Expression); break;
                case RefExpressionSyntax reference: Set(reference.Expression); break;
                case PrefixUnaryExpressionSyntax step when IsStep(step.OperatorToken): Set(step.Operand); break;
                case PostfixUnaryExpressionSyntax step when IsStep(step.OperatorToken): Set(step.Operand); break;
                case EqualsValueClauseSyntax first when TakesParameter(first): Set(first.Parent!); break;
                case BaseObjectCreationExpressionSyntax: Make(model.GetTypeInfo(node).Type); break;
                case GenericNameSyntax generic: MakeArguments(generic); break;
            }
        }
        lock (sets) sets.UnionWith(set);
        lock (makes) makes.UnionWith(made);

        void Set(SyntaxNode target)
        {
            if (target is TupleExpressionSyntax tuple)
                foreach (var part in tuple.Arguments) Set(part.Expression);
            var declared = target is VariableDeclaratorSyntax or PropertyDeclarationSyntax ? model.GetDeclaredSymbol(target) : null;
            set.UnionWith((declared is null ? Symbols.MeantBy(target, model) : [declared]).Select(Symbols.IdOf).OfType<string>());

            // Whoever sets a part of a structure sets the structure.
            if ((target as MemberAccessExpressionSyntax)?.Expression is { } whole && model.GetTypeInfo(whole).Type is { IsValueType: true })
                Set(whole);
        }

        bool TakesParameter(EqualsValueClauseSyntax first) =>
            first.Parent is PropertyDeclarationSyntax or { Parent.Parent: FieldDeclarationSyntax }
            && first.DescendantNodes().OfType<IdentifierNameSyntax>().Any(name => model.GetSymbolInfo(name).Symbol is IParameterSymbol);

        // Whoever makes an object of a type parameter demands a constructor.
        void MakeArguments(GenericNameSyntax generic)
        {
            foreach (var method in Symbols.MeantBy(generic, model).OfType<IMethodSymbol>())
                foreach (var (parameter, argument) in method.TypeParameters.Zip(method.TypeArguments))
                    if (parameter.HasConstructorConstraint) Make(argument);
        }

        void Make(ITypeSymbol? type)
        {
            for (; Symbols.IdOf(type) is { } id; type = type!.BaseType) made.Add(id);
        }
    }

    static bool IsStep(SyntaxToken sign) => sign.Kind() is SyntaxKind.PlusPlusToken or SyntaxKind.MinusMinusToken;

    static bool IsAuto(SyntaxNode declaration) => declaration is PropertyDeclarationSyntax { AccessorList.Accessors: var steps }
        && steps.All(step => step is { Body: null, ExpressionBody: null });

    static bool IsComponent(INamedTypeSymbol? type) => type is not null && (type.Name == "Component" || IsComponent(type.BaseType));
}
