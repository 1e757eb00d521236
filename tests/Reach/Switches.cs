/*
 * Walks a syntax tree and leaves out the parts whose guard is already decided by values that no
 * code changes. AwakeNodes asks Sleeps about each node, Sleeps asks Truth about the guard, and
 * Truth works on what ValueOf and FirstValueOf find out about members. Two results must stay
 * apart: null from ValueOf is a known null, while Unknown means that nothing can be told, and an
 * undecided guard keeps code awake. The writes have to be collected from the whole program first,
 * or a member that is set elsewhere would look fixed.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Reach;

/// <summary>Tells which code sleeps: it waits for a member that nothing sets to have another value than its first one.</summary>
/// <param name="answers">All <see cref="FixedAnswers"/> of the program, as far as they are known.</param>
sealed class Switches(SemanticModel model, Writes writes, IReadOnlyDictionary<string, bool> answers)
{
    /// <summary>A first value that can't be told from the declaration alone.</summary>
    static readonly object Unknown = new();

    /// <summary>The roots of the code that sleeps, as far as <see cref="AwakeNodes"/> has come.</summary>
    public List<SyntaxNode> Asleep { get; } = [];

    /// <summary>The file's properties that such a member alone decides, as one that asks whether a name is there.</summary>
    public IEnumerable<(string Property, bool Answer)> FixedAnswers() =>
        from property in model.SyntaxTree.GetRoot().DescendantNodes().OfType<PropertyDeclarationSyntax>()
        let computation = property.ExpressionBody?.Expression
        where computation is not (null or LiteralExpressionSyntax)
        let symbol = model.GetDeclaredSymbol(property)
        where symbol is { IsVirtual: false, IsOverride: false, Type.SpecialType: SpecialType.System_Boolean }
        let answer = Truth(computation)
        where answer is not null
        select (Symbols.IdOf(symbol)!, answer.Value);

    /// <summary>All that can run, from the top of the file.</summary>
    public IEnumerable<SyntaxNode> AwakeNodes()
    {
        var open = new Stack<SyntaxNode>([model.SyntaxTree.GetRoot()]);
        while (open.TryPop(out var node))
        {
            if (Sleeps(node))
            {
                // Only the root is kept, as its children are never pushed. A second walk over the
                // same object would add the same roots again.
                Asleep.Add(node);
                continue;
            }
            yield return node;
            // The stack hands out the last child first, so nodes don't come in the order of the
            // source.
            foreach (var part in node.ChildNodes()) open.Push(part);
        }
    }

    /// <summary>
    /// Looking at the parent is enough, because the walk gets to a node only when all above it is
    /// awake. The guard itself stays awake, since it is still read. Each test asks for a definite
    /// true or false, so an undecided guard puts nothing to sleep. With a field "on" that stays
    /// false, "on &amp;&amp; Check()" loses Check(), while "on || Check()" keeps it.
    /// </summary>
    bool Sleeps(SyntaxNode node) => node.Parent switch
    {
        IfStatementSyntax test when node == test.Statement => Truth(test.Condition) == false,
        IfStatementSyntax test when node == test.Else => Truth(test.Condition) == true,
        ConditionalExpressionSyntax choice when node == choice.WhenTrue => Truth(choice.Condition) == false,
        ConditionalExpressionSyntax choice when node == choice.WhenFalse => Truth(choice.Condition) == true,
        ConditionalAccessExpressionSyntax access when node == access.WhenNotNull => ValueOf(access.Expression) is null,
        BinaryExpressionSyntax pair when node == pair.Right => Truth(pair.Left) is { } first
            && (pair.IsKind(SyntaxKind.LogicalAndExpression) && !first || pair.IsKind(SyntaxKind.LogicalOrExpression) && first),
        SwitchExpressionSyntax when node is SwitchExpressionArmSyntax { Pattern: ConstantPatternSyntax { Expression: var value } } =>
            model.GetSymbolInfo(value).Symbol is { } member && Symbols.IsMarked(member),
        BlockSyntax block when node is StatementSyntax => block.Statements.TakeWhile(earlier => earlier != node).Any(Leaves),
        _ => false,
    };

    /// <summary>
    /// After "if (!on) return;" with "on" fixed at false, the rest of the block can't run. Of a
    /// body in braces only the last statement counts, and an empty one gives null, which leaves
    /// nothing.
    /// </summary>
    bool Leaves(StatementSyntax statement) => statement is IfStatementSyntax test && Truth(test.Condition) == true
        && (test.Statement is BlockSyntax block ? block.Statements.LastOrDefault() : test.Statement)
            is ReturnStatementSyntax or ThrowStatementSyntax or ContinueStatementSyntax or BreakStatementSyntax;

    /// <summary>None when it depends on more than such members.</summary>
    bool? Truth(ExpressionSyntax condition) => condition switch
    {
        ParenthesizedExpressionSyntax inner => Truth(inner.Expression),
        PrefixUnaryExpressionSyntax inverse when inverse.IsKind(SyntaxKind.LogicalNotExpression) => !Truth(inverse.Operand),
        BinaryExpressionSyntax both when both.IsKind(SyntaxKind.LogicalAndExpression) => Truth(both.Left) & Truth(both.Right),
        BinaryExpressionSyntax either when either.IsKind(SyntaxKind.LogicalOrExpression) => Truth(either.Left) | Truth(either.Right),
        BinaryExpressionSyntax compare => Compare(compare.Kind(), ValueOf(compare.Left), ValueOf(compare.Right)),
        IsPatternExpressionSyntax match => Matches(ValueOf(match.Expression), match.Pattern),
        _ => ValueOf(condition) as bool?,
    };

    /// <summary>
    /// Calls, sums and other computed expressions are Unknown, even if their parts are fixed.
    /// </summary>
    object? ValueOf(ExpressionSyntax expression) => expression switch
    {
        LiteralExpressionSyntax literal => literal.Token.Value,
        IdentifierNameSyntax or MemberAccessExpressionSyntax => FirstValueOf(model.GetSymbolInfo(expression).Symbol),
        _ => Unknown,
    };

    /// <summary>
    /// Null means undecided: for a null, a bool or Unknown on either side, for strings under any
    /// sign but == and !=, and for numbers under signs not listed below.
    /// </summary>
    static bool? Compare(SyntaxKind sign, object? left, object? right)
    {
        if (left is string && right is string)
            return sign is SyntaxKind.EqualsExpression or SyntaxKind.NotEqualsExpression
                ? Equals(left, right) == (sign == SyntaxKind.EqualsExpression) : null;
        if (left is not (int or float) || right is not (int or float)) return null;
        // Both become double because a boxed int never equals a boxed float. A default of 0
        // against 0.5f gives a negative order, so "<" is true and ">" is false.
        int order = Convert.ToDouble(left, null).CompareTo(Convert.ToDouble(right, null));
        return sign switch
        {
            SyntaxKind.GreaterThanExpression => order > 0,
            SyntaxKind.LessThanExpression => order < 0,
            SyntaxKind.EqualsExpression => order == 0,
            SyntaxKind.NotEqualsExpression => order != 0,
            _ => null,
        };
    }

    /// <summary>
    /// Unknown has to be sorted out first, or it would be compared like a real value. For a value
    /// known to be null, "is not null" goes through the inverse: the constant matches, so the
    /// answer is false. A pattern in braces never matches null, but for other values it stays
    /// undecided.
    /// </summary>
    static bool? Matches(object? value, PatternSyntax pattern) => pattern switch
    {
        _ when value == Unknown => null,
        UnaryPatternSyntax inverse => !Matches(value, inverse.Pattern),
        ConstantPatternSyntax { Expression: LiteralExpressionSyntax expected } => Equals(value, expected.Token.Value),
        RecursivePatternSyntax when value is null => false,
        _ => null,
    };

    object? FirstValueOf(ISymbol? member)
    {
        // Locals, parameters and members from outside the source have no id, so nothing is known
        // of them.
        if (member is null || Symbols.IdOf(member) is not { } id) return Unknown;
        // This comes before the question to the writes, since a property that only computes has no
        // setter and would end as Unknown there.
        if (answers.TryGetValue(id, out bool answer)) return answer;
        if (!writes.Misses(member)) return Unknown;
        // A declared value counts only if it is a literal; "= 3" gives 3, but "= Other" stays
        // Unknown.
        if (Writes.FirstValueOf(member) is { } first) return first is LiteralExpressionSyntax literal ? literal.Token.Value : Unknown;
        return member switch
        {
            IFieldSymbol field => DefaultOf(field.Type),
            IPropertySymbol { SetMethod: not null } property => DefaultOf(property.Type),
            _ => Unknown,
        };
    }

    /// <summary>
    /// The int 0 also stands for a float, as Compare converts both sides. Structures other than
    /// these have no default that could be compared here, so they are Unknown.
    /// </summary>
    static object? DefaultOf(ITypeSymbol type) => type switch
    {
        { SpecialType: SpecialType.System_Boolean } => false,
        { SpecialType: SpecialType.System_Int32 or SpecialType.System_Single } or { TypeKind: TypeKind.Enum } => 0,
        { IsReferenceType: true } or { OriginalDefinition.SpecialType: SpecialType.System_Nullable_T } => null,
        _ => Unknown,
    };
}
