/*
 * Lays out dungeons from the real plan and checks the result by its geometry, without building a
 * scene. GetLevelDescription turns the input into a description, and LevelGenerator.Lay places its
 * rooms by a seed. Bad input must be refused with a ContentException that names the reason.
 */
using Content;

namespace Shelf.Tests;

public class LevelGeneratorTests() : EngineTest(GameContent.Catalogue())
{
    const int Seeds = 1000;

    [Fact]
    public void Over_a_thousand_seeds_no_rooms_overlap_and_every_room_can_be_reached()
    {
        var input = DungeonPlan.Input();
        for (int seed = 0; seed < Seeds; seed++)
        {
            var level = input.GetLevelDescription();
            var rooms = LevelGenerator.Lay(level, seed);
            var floor = rooms.SelectMany(room => room.Cells).ToList();
            // All cells of all rooms go into one list, so a cell used by two rooms makes the
            // distinct count smaller.
            Assert.Equal((level.Rooms.Count, floor.Count), (rooms.Count, floor.Distinct().Count()));

            List<LaidRoom> reached = [rooms[0]];
            // The list grows while it is walked: each reached room adds its neighbours that are
            // not in it yet. When the index catches up with the end, a missing room is one that
            // cannot be reached.
            for (int i = 0; i < reached.Count; i++) reached.AddRange(rooms.Except(reached).Where(room => Meet(reached[i], room)).ToList());
            Assert.Equal(rooms.Count, reached.Count);
        }
    }

    [Fact]
    public void A_seed_always_gives_the_same_level_and_another_seed_another()
    {
        var input = DungeonPlan.Input();
        Assert.Equal(Describe(5), Describe(5));
        Assert.NotEqual(Describe(5), Describe(6));

        // Doorways are sorted first, so two layouts differ only by template, place or which
        // doorways are open, not by the order of a set.
        string Describe(int seed) => string.Join('\n', LevelGenerator.Lay(input.GetLevelDescription(), seed)
            .Select(room => $"{room.Template.Name} {room.Corner} {string.Join(',', room.OpenDoorways.Order())}"));
    }

    [Fact]
    public void What_cannot_be_laid_out_is_refused_with_its_reason()
    {
        var input = new RogueLikeInputSetup();
        // The input is mended one step at a time, and each step uncovers the next refusal: no
        // graph, no templates for "Basic", no connection.
        Refuses("The LevelGraph field must not be null.");

        RogueLikeRoom first = new(), second = new() { Type = RogueLikeRoomType.Basic };
        input.LevelGraph = new() { Rooms = [first, second] };
        input.RoomTemplates.Entrances = DungeonPlan.Input().RoomTemplates.Entrances;
        Refuses("There are no room templates for the room type \"Basic\".");

        input.RoomTemplates.Basics = input.RoomTemplates.Entrances;
        Refuses("expected every room to be connected to the first");
        // The same pair in both directions counts as the same connection, so this is refused as a
        // double one.
        input.LevelGraph.Connections = [new() { From = first, To = second }, new() { From = second, To = first }];
        Refuses("are connected twice");

        void Refuses(string reason) =>
            Assert.Contains(reason, Assert.Throws<ContentException>(() => LevelGenerator.Lay(input.GetLevelDescription(), seed: 1)).Message);
    }

    /// <summary>An open doorway of one lies against an open doorway of the other.</summary>
    static bool Meet(LaidRoom a, LaidRoom b) => OpenDoorways(a).Select(doorway => doorway.Opposite()).Intersect(OpenDoorways(b)).Any();

    /// <summary>
    /// OpenDoorways of a room holds indexes into its Doorways, not the doorways themselves.
    /// </summary>
    static IEnumerable<Doorway> OpenDoorways(LaidRoom room) => room.Doorways.Where((_, index) => room.OpenDoorways.Contains(index));
}
