/*
 * Checks how the endless ground lays, hides and finds again its square chunks as the player moves.
 * The constructor registers a player with the level, Lay builds a map from nine chunk variants and
 * a seed, and WalkTo moves the player and lets time pass so that the grid can follow. The tests
 * then compare the places, names or instances of the visible chunks, or ask the location's
 * positions about single cells.
 */
using ActionKit;

namespace Game.Tests;

/// <summary>The grid of chunks round a player who jumps from place to place.</summary>
public class InfinityMapTests : ProfileTest
{
    const int Size = 20;

    readonly Transform player;

    public InfinityMapTests()
    {
        AddManager(new UpdateService());
        var character = Cast.Spawn(() => Cast.Player());
        Objects.New("Level").Add(new LevelManager()).Players.Add(character);
        player = character.Transform;
    }

    [Fact]
    public void The_grid_moves_once_the_player_has_left_the_middle_chunk_and_knows_the_chunks_it_has_laid()
    {
        var map = Lay(seed: 1);
        var first = Shown();
        Assert.Equal(Grid(-20, 0, 20), PlacesOf(first));

        // The middle chunk is 20 wide and centred on 0, so it ends at 10. Standing on that edge
        // moves nothing; at 10.1 the centre becomes 20 and the columns 0, 20 and 40.
        WalkTo(10);
        Assert.Equal(Grid(-20, 0, 20), PlacesOf(Shown()));
        WalkTo(10.1f);
        Assert.Equal(Grid(0, 20, 40), PlacesOf(Shown()));

        WalkTo(-5000);
        WalkTo(0);
        // After the long detour the same instances are back, so chunks are kept and shown again,
        // not built anew.
        Assert.Equal(first, Shown());
        Assert.Equal(first, map.Ground.Object.Children.Take(first.Count).Select(chunk => chunk.Require<LocationChunk>()));
    }

    [Fact]
    public void An_even_grid_has_the_player_in_its_middle()
    {
        // With an even count no chunk is centred on the player: two columns lie at -10 and 10,
        // four rows from -30 to 30.
        Lay(seed: 1, visible: new(2, 4));
        Assert.Equal([-10, 10], PlacesOf(Shown()).Select(place => place.X).Distinct());
        Assert.Equal([-30, -10, 10, 30], PlacesOf(Shown()).Select(place => place.Z).Distinct());
    }

    [Fact]
    public void The_seed_alone_says_which_chunk_lies_where()
    {
        string[] maps = [.. ((int[])[7, 8, 7]).Select(seed =>
        {
            var map = Lay(seed);
            WalkTo(300);
            string names = string.Join(' ', Shown().Select(chunk => chunk.Object.Name));
            // The old map has to go at once and the player back to the start, or the next seed
            // would be compared under other conditions.
            Objects.DestroyNow(map.Object);
            WalkTo(0);
            return names;
        })];
        Assert.Equal(maps[0], maps[2]);
        Assert.NotEqual(maps[0], maps[1]);
    }

    [Fact]
    public void Each_chunk_blocks_its_own_cells_and_goes_on_when_it_is_hidden()
    {
        var positions = Lay(seed: 1).Ground.LocationPositions;
        WalkTo(1000);
        // With the player at 1000, the chunks at -20 and 0 are hidden and those at 1000 and 1020
        // visible; both pairs must answer alike.
        foreach (int x in (int[])[-20, 0, 1000, 1020])
        {
            Assert.Equal((false, false), (positions.CanMove(new(x + 2, 3)), positions.CanSpawn(new(x + 2, 3))));
            // The second blocker stands in the spawn tilemap only, so one can walk through its
            // cell but nothing may appear there.
            Assert.Equal((true, false), (positions.CanMove(new(x - 4, 0)), positions.CanSpawn(new(x - 4, 0))));
            Assert.True(positions.CanSpawn(new(x + 3, 2)));
        }
        // This would be the wall cell of a chunk at 500, but the player jumped over that place, so
        // no chunk was laid and nothing blocks it.
        Assert.True(positions.CanSpawn(new(502, 3)));
    }

    static List<LocationChunk> Shown() => Objects.All<LocationChunk>();

    /// <summary>
    /// The set makes two grids equal whatever their order, while the sorting gives the even grid
    /// test its columns and rows in ascending sequence.
    /// </summary>
    static HashSet<(float X, float Z)> PlacesOf(IEnumerable<LocationChunk> chunks) =>
        [.. chunks.Select(chunk => chunk.Transform.Position).OrderBy(place => place.X).ThenBy(place => place.Z).Select(place => (place.X, place.Z))];

    /// <summary>
    /// The arguments are the columns; the rows stay at -20, 0 and 20, since the player walks along
    /// X only.
    /// </summary>
    static HashSet<(float, float)> Grid(params float[] lines) => [.. lines.SelectMany(_ => new float[] { -20, 0, 20 }, (x, z) => (x, z))];

    static InfinityMapLocationFacade Lay(int seed, Cell? visible = null)
    {
        var search = new AroundSpawnPointSelectorProvider(new() { DirectionsCount = 7 });
        var positions = new ExcludedLocationPositions { EnemyPointSelectorProvider = search, BossPointSelectorProvider = search };
        var ground = new InfinityLocation { LocationPositions = positions };
        var facade = Objects.New("Location").With(ground).Add(new InfinityMapLocationFacade
        {
            Ground = ground, ChunkSize = new(Size, Size), VisibleChunksSize = visible ?? new(3, 3),
            ChunkVariants = [.. Enumerable.Range(0, 9).Select(number => new Template(() => Chunk($"{number}")))],
        });
        // The seed is set before Initialize, which gets the finished facade with its sizes and
        // variants.
        facade.Object.Add(new InfinityMapHandler { MapSeed = seed }).Initialize(facade);
        return facade;
    }

    static SceneObject Chunk(string name) => Objects.New(name)
        .Holding(Blocker(2, 3).As(out var wall), Blocker(-4, 0).As(out var bush))
        .With(new LocationChunk { MoveBlockersTilemap = wall.Transform, SpawnBlockersTilemap = bush.Transform });

    static SceneObject Blocker(int x, int z) => Objects.New("Blocker").At(x, 0, z).With(new BlockObject { BlockShape = new PointBlockShape() });

    void WalkTo(float x)
    {
        player.Position = Vector3.UnitX * x;
        Play(0.2f);
    }
}
