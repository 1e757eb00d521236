using Game;

namespace Content;

/// <summary>Builds the chunks of a land without an end.</summary>
static class ChunkScenery
{
    /// <summary>The side of the ground's tiles: three along a chunk, and a little more for what crosses its rim.</summary>
    const float Tile = EndlessLook.ChunkSize / 3f + 1;

    /// <summary>A template for each chunk. Its ground is ready, so that it stands in an instant when the robot gets there.</summary>
    public static IEnumerable<Template> Paint(EndlessLook look) => look.Chunks.Select((chunk, number) =>
    {
        var plan = chunk.Plan;
        var floor = chunk.Ground(new Floor(look.Palette, new(EndlessLook.ChunkSize / 2f), plan, look.Light().Shade, number));
        List<Mesh> tiles = floor.Build(ragged: 0).Tiles(Tile);
        var (blocksMoving, blocksSpawning) = (plan.CellsWithin(0.5f), plan.CellsWithin(IPointSelector.DetectRadius));

        return new Template(() => Objects.New(chunk.Name)
            .Holding(Scenery.Ground(tiles))
            .Holding(plan.Build())
            .Holding(Blockers(blocksMoving).As(out var moveBlockers), Blockers(blocksSpawning).As(out var spawnBlockers))
            .With(new LocationChunk { MoveBlockersTilemap = moveBlockers.Transform, SpawnBlockersTilemap = spawnBlockers.Transform }));
    });

    static SceneObject Blockers(IBlockShape shape) => Objects.New("Blockers").With(new BlockObject { BlockShape = shape });
}
