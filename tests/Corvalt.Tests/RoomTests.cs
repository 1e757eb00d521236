/*
 * Checks with Roslyn's symbols that no room, a folder directly under src/Game, names a type from a
 * higher floor. Each upward use becomes a rule of file and room, which passes only if Exceptions
 * lists it. An exception that no longer applies fails too, so the list has to follow the code.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Reach;

namespace Corvalt.Tests;

/// <summary>The rooms of src/Game are in one order.</summary>
public sealed class RoomTests
{
    /// <summary>A room may name the types of its own floor and of those before it.</summary>
    static readonly string[][] Floors =
    [
        ["Core"], ["Data"], ["App", "Gui"], ["Collection", "Meta"],
        ["Field"], ["Combat"], ["Enemies"], ["Pickups"], ["Cards"], ["Waves"], ["Battle"],
    ];

    /// <summary>Who looks upwards today, and into which room. This list should only shrink.</summary>
    static readonly string[] Exceptions =
    [
        "AnalyticsManager > Collection", "AnalyticsManager > Meta", "AnalyticsManager.Battles > Meta",
        "ApplicationManager > Meta", "ApplicationManager.Boot > Battle", "ApplicationManager.Managers > Collection",
        "ApplicationManager.Scenes > Battle", "ApplicationManager.Scenes > Collection", "ApplicationManager.Scenes > Waves",
        "ApplicationStateManager > Meta", "MissionManager.Periods > Waves", "NotificationSources > Meta",
        "SevenDaysManager.Counters > Battle", "SevenDaysManager.Counters > Enemies",
    ];

    [Fact]
    public void No_room_knows_one_above_it()
    {
        var source = new ProgramSource();
        var game = source.Projects["Game"];
        string root = source.Folder("src", "Game");
        // Must come first: an unlisted room has floor -1, which would pass below as lower than all
        // others. A file directly in src/Game counts as a room by its file name and fails here.
        var unlisted = game.SyntaxTrees.Select(RoomOf).OfType<string>().Where(room => FloorOf(room) < 0).Distinct();
        Assert.True(!unlisted.Any(), $"Expected a place in {nameof(Floors)} for {string.Join(" and ", unlisted)} of src/Game.");

        // A member counts as its containing type, and a type declared in several rooms as the
        // lowest of them. Types without a room are skipped. The rule keeps the inner part of a
        // file name, so ApplicationManager.Boot.cs needs entries apart from those of
        // ApplicationManager.cs.
        List<(string Rule, string Name)> upwards =
        [
            .. from tree in game.SyntaxTrees.AsParallel()
               where RoomOf(tree) is not null
               let model = game.GetSemanticModel(tree)
               from name in tree.GetRoot().DescendantNodes().OfType<SimpleNameSyntax>()
               let symbol = model.GetSymbolInfo(name).Symbol
               let home = symbol as INamedTypeSymbol ?? symbol?.ContainingType
               where home is not null && home.Locations.Any(place => place.IsInSource)
               let room = home.Locations.Select(place => RoomOf(place.SourceTree!)).OfType<string>().MinBy(FloorOf)
               where room is not null && FloorOf(room) > FloorOf(RoomOf(tree)!)
               select ($"{Path.GetFileNameWithoutExtension(tree.FilePath)} > {room}", (home.ContainingType ?? home).Name),
        ];
        var breaches = upwards.Where(use => !Exceptions.Contains(use.Rule)).Select(use => $"{use.Rule}: {use.Name}").Distinct().Order()
            .Concat(Exceptions.Except(upwards.Select(use => use.Rule)).Select(rule => $"{rule}: no longer true; take it off the list"));
        Assert.True(!breaches.Any(), string.Join('\n', breaches));

        string? RoomOf(SyntaxTree tree) =>
            tree.FilePath.StartsWith(root, StringComparison.Ordinal) ? Path.GetRelativePath(root, tree.FilePath).Split('/', '\\')[0] : null;
    }

    /// <summary>
    /// Rooms that share a floor get the same number and may name each other: App and Gui are both
    /// 2.
    /// </summary>
    static int FloorOf(string room) => Array.FindIndex(Floors, floor => floor.Contains(room));
}
