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
/// file names. Code that waits for a dormant member to be set reaches nothing, and a popup is reached by whoever opens it.
/// </summary>
public sealed class Reachability
{
    /// <summary>Stands for the program's first lines, which no member holds.</summary>
    const string Start = "start";

    readonly ProgramSource source;
    readonly DataNames data;
    readonly Writes writes;
    readonly Reads reads;
    readonly Dictionary<string, ISymbol> declared = [];
    readonly HashSet<string> reached = [];
    readonly Stack<string> waiting = [];

    /// <summary>What each member names, and each type outside its members.</summary>
    readonly Dictionary<string, HashSet<string>> names = [];

    public Reachability(ProgramSource source)
    {
        this.source = source;
        data = new(source.Folder("src", "Content", "Data"));
        writes = new(data);
        reads = new(data);
        foreach (var project in source.Projects.Values)
        {
            Declare(project.Assembly.GlobalNamespace);
            Parallel.ForEach(project.SyntaxTrees, tree =>
            {
                var model = project.GetSemanticModel(tree);
                CollectNames(model);
                writes.Collect(model);
                reads.Collect(model);
            });
        }

        FollowNamesOf(Start);
        foreach (var (id, symbol) in declared)
            if (symbol.ContainingAssembly.Name == ProgramSource.Program || (symbol is INamedTypeSymbol && data.Names(symbol))) Reach(id);
        while (waiting.TryPop(out string? id)) Follow(id);
    }

    /// <summary>Of the files whose path within src begins with one of the folders.</summary>
    public List<Leftover> Unreached(params string[] folders) => Find(folders, IsUnreached);

    /// <summary>Settings that keep their first value, and components that nothing makes.</summary>
    public List<Leftover> Untouched(params string[] folders) => Find(folders, IsUntouched);

    /// <summary>Fields and properties that are only written, and events without a listener.</summary>
    public List<Leftover> Unheard(params string[] folders) => Find(folders, IsUnheard);

    /// <summary>Whatever is marked as dormant although the game does use it.</summary>
    public List<Leftover> Awake(params string[] folders) =>
        Find(folders, symbol => Symbols.IsMarked(symbol) && !IsUnreached(symbol) && !IsUntouched(symbol) && !IsUnheard(symbol));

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

    /// <summary>The members of an unreached type are not told one by one.</summary>
    bool IsUnreached(ISymbol symbol) => !reached.Contains(Symbols.IdOf(symbol)!)
        && (symbol.ContainingType is not { } owner || reached.Contains(Symbols.IdOf(owner)!));

    bool IsUntouched(ISymbol symbol) => symbol.DeclaredAccessibility != Accessibility.Private
        && (symbol is INamedTypeSymbol type ? writes.Misses(type) : writes.Misses(symbol));

    bool IsUnheard(ISymbol symbol) => reached.Contains(Symbols.IdOf(symbol)!) && reads.Misses(symbol);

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

    void CollectNames(SemanticModel model)
    {
        HashSet<(SyntaxNode Owner, ISymbol Symbol)> found = [];
        foreach (var node in new Switches(model).AwakeNodes())
        {
            // Whatever calls a member, also without writing its name: constructors, indexers and operators.
            if (node is not (SimpleNameSyntax or ConstructorInitializerSyntax or BaseObjectCreationExpressionSyntax
                or ElementAccessExpressionSyntax or BinaryExpressionSyntax or CastExpressionSyntax or PrefixUnaryExpressionSyntax)) continue;

            foreach (var symbol in Symbols.MeantBy(node, model))
                if (Symbols.OwnerOf(node, model) is { } owner) found.Add((owner, symbol.OriginalDefinition));
        }
        foreach (var named in found.GroupBy(pair => pair.Owner, pair => Symbols.IdOf(pair.Symbol)))
        {
            string owner = named.Key is GlobalStatementSyntax ? Start
                : Symbols.IdOf(model.GetDeclaredSymbol(named.Key) ?? model.GetSymbolInfo(named.Key).Symbol) ?? "";
            lock (names) (names.TryGetValue(owner, out var all) ? all : names[owner] = []).UnionWith(named.OfType<string>());
        }
    }

    void Reach(string? id)
    {
        if (id is not null && reached.Add(id)) waiting.Push(id);
    }

    void Follow(string id)
    {
        FollowNamesOf(id);
        if (!declared.TryGetValue(id, out var symbol)) return;
        Reach(Symbols.IdOf(symbol.ContainingType));
        if (symbol is not INamedTypeSymbol type) return;

        // What an interface asks for may stand in a base class.
        foreach (var asked in type.AllInterfaces.SelectMany(role => role.GetMembers()))
            if (type.FindImplementationForInterfaceMember(asked) is { ContainingType.TypeKind: not TypeKind.Interface } answer) Reach(Symbols.IdOf(answer));
        foreach (var member in type.GetMembers())
        {
            // A key of a file may be a word that many types use, so it says nothing of a type. The first value of a field is made with
            // its object, whether anybody reads it or not.
            if (Symbols.IsAskedFor(member) || (member is not INamedTypeSymbol && data.Names(member))) Reach(Symbols.IdOf(member));
            else if (member is IFieldSymbol { IsConst: false } && Symbols.IdOf(member) is { } field) FollowNamesOf(field);
        }
    }

    void FollowNamesOf(string id)
    {
        foreach (string next in names.GetValueOrDefault(id) ?? []) Reach(next);
    }
}
