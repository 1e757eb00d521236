using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Reach;

/// <summary>A type or member that the game has no use for, such as "Game/Core/Lists.cs:8 Lists.AtBounds".</summary>
/// <param name="IsMarked">It says so itself, by <see cref="DormantAttribute"/>.</param>
public sealed record Leftover(string Place, string Name, bool IsMarked)
{
    public override string ToString() => $"{Place} {Name}";
}

/// <summary>
/// Follows each name, from the program on. What an interface or a base class asks for is reached with its type, and so is whatever a data
/// file names. Code that waits for a member that nothing sets reaches nothing, and a popup is reached by whoever opens it.
/// </summary>
public sealed class Reachability
{
    /// <summary>Stands for the program's first lines, which no member holds.</summary>
    const string Start = "start";

    readonly ProgramSource source;
    readonly DataNames data;
    readonly Writes writes;
    readonly Reads reads = new();
    readonly Signals signals = new();
    readonly Pairs pairs = new();
    readonly Choices choices;
    readonly Roles roles;
    readonly Dictionary<string, ISymbol> declared = [];
    readonly HashSet<string> reached = [];

    /// <summary>What only dormant members and sleeping code need. They say so for its members.</summary>
    readonly HashSet<string> neededAsleep = [];

    /// <summary>What the code of each member names, and that of each type outside its members: the code that can run, and the rest.</summary>
    readonly Dictionary<string, HashSet<string>> names = [], sleepingNames = [];

    public Reachability(ProgramSource source)
    {
        this.source = source;
        data = new(source.Folder("src", "Content", "Data"));
        writes = new(data);
        choices = new(data, writes);

        // Only who knows all writes can tell which code sleeps.
        SemanticModel[] models =
            [.. source.Projects.Values.SelectMany(project => project.SyntaxTrees.Select(tree => project.GetSemanticModel(tree)))];
        Parallel.ForEach(models, writes.Collect);
        var answers = models.AsParallel()
            .SelectMany(model => new Switches(model, writes, new Dictionary<string, bool>()).FixedAnswers()).ToDictionary();
        Parallel.ForEach(models, model =>
        {
            var switches = new Switches(model, writes, answers);
            List<SyntaxNode> awake = [.. switches.AwakeNodes()];
            CollectNames(model, awake, names);
            CollectNames(model, switches.Asleep.SelectMany(node => node.DescendantNodesAndSelf()), sleepingNames);
            reads.Collect(model, awake);
            signals.Collect(model, awake);
            pairs.Collect(model, awake);
            choices.Collect(model, awake);
        });

        foreach (var project in source.Projects.Values) Declare(project.Assembly.GlobalNamespace);
        var given = declared.Where(one => one.Value.ContainingAssembly.Name == ProgramSource.Program
            || (one.Value is INamedTypeSymbol && data.Names(one.Value))).Select(one => one.Key);
        Spread(reached, [.. names[Start], .. given]);
        signals.Follow(reached);
        reads.Follow(reached, signals);
        pairs.Match(reached);
        roles = new(reached.Select(id => declared.GetValueOrDefault(id)).OfType<ISymbol>());

        Spread(neededAsleep, reached.SelectMany(id => sleepingNames.GetValueOrDefault(id) ?? []));
        foreach (var (id, symbol) in declared)
        {
            if (symbol.ContainingType?.TypeKind == TypeKind.Enum || !Symbols.IsMarked(symbol) || reached.Contains(id)) continue;
            HashSet<string> needs = [];
            Spread(needs, [id, .. (symbol as INamedTypeSymbol)?.GetMembers().Select(Symbols.IdOf).OfType<string>() ?? []]);
            neededAsleep.UnionWith(needs.Where(need => need != id));
        }
    }

    /// <summary>Those in the files whose path within src begins with one of the folders.</summary>
    public List<Leftover> Unreached(params string[] folders) => Find(folders, IsUnreached);

    /// <summary>Switches that nothing turns, and components that nothing makes.</summary>
    public List<Leftover> Untouched(params string[] folders) => Find(folders, IsUntouched);

    /// <summary>
    /// Fields and properties that are only written, signals that nobody raises or nobody hears, preferences without a writer, interfaces
    /// that nothing implements, and empty methods that nothing overrides.
    /// </summary>
    public List<Leftover> Unheard(params string[] folders) => Find(folders, IsUnheard);

    /// <summary>Optional parameters that nobody gives another value than the usual one.</summary>
    public List<Leftover> Unchosen(params string[] folders) => FindParameters(folders, choices.Miss);

    /// <summary>Whatever is marked as dormant although the game does use it, or although its class is marked.</summary>
    public List<Leftover> Awake(params string[] folders) =>
    [
        .. Find(folders, symbol => Symbols.IsMarked(symbol)
            && !(neededAsleep.Contains(Symbols.IdOf(symbol)!) && StandsInReachedType(symbol)) && !writes.LeavesEmpty(symbol)
            && !IsUnreached(symbol) && !IsUntouched(symbol) && !IsUnheard(symbol)),
        .. FindParameters(folders, (method, parameter) => Symbols.IsMarked(parameter) && !choices.Miss(method, parameter)),
    ];

    List<Leftover> Find(string[] folders, Func<ISymbol, bool> isWanted) =>
    [
        .. from symbol in declared.Values
        where isWanted(symbol)
        let place = source.PlaceOf(symbol)
        where folders.Any(folder => place.StartsWith(folder, StringComparison.Ordinal))
        orderby place
        let name = symbol.ToDisplayString(SymbolDisplayFormat.CSharpShortErrorMessageFormat).Split('(')[0]
        select new Leftover(place, name, Symbols.IsMarked(symbol)),
    ];

    List<Leftover> FindParameters(string[] folders, Func<IMethodSymbol, IParameterSymbol, bool> isWanted) =>
    [
        .. from method in declared.Values.OfType<IMethodSymbol>()
        where reached.Contains(Symbols.IdOf(method)!)
        from parameter in method.Parameters
        where isWanted(method, parameter)
        let place = source.PlaceOf(parameter)
        where folders.Any(folder => place.StartsWith(folder, StringComparison.Ordinal))
        orderby place
        select new Leftover(place, $"{method.ContainingType.Name}.{method.Name}({parameter.Name})", Symbols.IsMarked(parameter)),
    ];

    /// <summary>
    /// The members of an unreached type are not told one by one, but those of an enumeration are. A type says for itself that only dormant
    /// ones need it, a member does not.
    /// </summary>
    bool IsUnreached(ISymbol symbol) => Symbols.IdOf(symbol)! is var id && !reached.Contains(id) && StandsInReachedType(symbol)
        && (symbol is INamedTypeSymbol || symbol.ContainingType?.TypeKind == TypeKind.Enum || !neededAsleep.Contains(id));

    bool StandsInReachedType(ISymbol symbol) => symbol.ContainingType is not { } owner || reached.Contains(Symbols.IdOf(owner)!);

    bool IsUntouched(ISymbol symbol) => reached.Contains(Symbols.IdOf(symbol)!) && symbol.DeclaredAccessibility != Accessibility.Private
        && (symbol is INamedTypeSymbol type ? writes.Misses(type) : writes.Misses(symbol) && Writes.IsSwitch(symbol));

    bool IsUnheard(ISymbol symbol) => reached.Contains(Symbols.IdOf(symbol)!) && StandsInReachedType(symbol)
        && (reads.Misses(symbol) || signals.Misses(symbol) || pairs.Miss(symbol) || roles.Misses(symbol));

    void Declare(INamespaceOrTypeSymbol place)
    {
        foreach (var member in place.GetMembers())
        {
            if (member is INamespaceSymbol inner) Declare(inner);
            else if (!member.IsImplicitlyDeclared && member is not IMethodSymbol { AssociatedSymbol: not null } && Symbols.IdOf(member) is { } id)
            {
                declared[id] = member;
                if (member is INamedTypeSymbol type) Declare(type);
            }
        }
    }

    static void CollectNames(SemanticModel model, IEnumerable<SyntaxNode> code, Dictionary<string, HashSet<string>> names)
    {
        HashSet<(SyntaxNode Owner, ISymbol Symbol)> found = [];
        foreach (var node in code)
        {
            // Whatever calls a member, also without writing its name: constructors, indexers and operators.
            if (node is not (SimpleNameSyntax or ConstructorInitializerSyntax or BaseObjectCreationExpressionSyntax
                or ElementAccessExpressionSyntax or BinaryExpressionSyntax or CastExpressionSyntax or PrefixUnaryExpressionSyntax)) continue;

            foreach (var symbol in Symbols.MeantBy(node, model))
                if (Symbols.OwnerOf(node, model) is { } owner && !Symbols.IsOnlyCompared(node, symbol))
                    found.Add((owner, symbol.OriginalDefinition));
        }
        foreach (var named in found.GroupBy(pair => pair.Owner, pair => Symbols.IdOf(pair.Symbol)))
        {
            string owner = named.Key is GlobalStatementSyntax ? Start : Symbols.IdOf(Symbols.DeclaredBy(named.Key, model)) ?? "";
            lock (names) (names.TryGetValue(owner, out var all) ? all : names[owner] = []).UnionWith(named.OfType<string>());
        }
    }

    /// <summary>Adds the starts and all that they need, as far as the program does not reach it anyway.</summary>
    void Spread(HashSet<string> known, IEnumerable<string> starts)
    {
        var waiting = new Stack<string>(starts);
        while (waiting.TryPop(out string? id))
        {
            if (known != reached && reached.Contains(id) || !known.Add(id)) continue;
            foreach (string next in NeedsOf(id)) waiting.Push(next);
            if (known != reached)
                foreach (string next in sleepingNames.GetValueOrDefault(id) ?? []) waiting.Push(next);
        }
    }

    IEnumerable<string> NeedsOf(string id)
    {
        List<string?> needs = [.. NamesOf(id)];
        if (!declared.TryGetValue(id, out var symbol)) return needs.OfType<string>();
        needs.Add(Symbols.IdOf(symbol.ContainingType));
        if (symbol is not INamedTypeSymbol type) return needs.OfType<string>();

        // What an interface asks for may stand in a base class.
        foreach (var asked in type.AllInterfaces.SelectMany(role => role.GetMembers()))
            if (type.FindImplementationForInterfaceMember(asked) is { ContainingType.TypeKind: not TypeKind.Interface } answer) needs.Add(Symbols.IdOf(answer));
        foreach (var member in type.GetMembers())
        {
            // A key of a file may be a word that many types use, so it says nothing of a type. The first value of a field is made with
            // its object, whether anybody reads it or not.
            if (Symbols.IsAskedFor(member) || (member is not INamedTypeSymbol && data.Names(member))) needs.Add(Symbols.IdOf(member));
            else if (member is IFieldSymbol { IsConst: false } && Symbols.IdOf(member) is { } field) needs.AddRange(NamesOf(field));
        }
        return needs.OfType<string>();
    }

    HashSet<string> NamesOf(string id) => names.GetValueOrDefault(id) ?? [];
}
