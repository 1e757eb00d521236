using ActionKit;
using Game;

namespace Content;

/// <summary>The templates of the locations: one walled field, in the look of each land.</summary>
public static class GameLocations
{
    /// <summary>By the id of the location.</summary>
    public static readonly Dictionary<string, Func<LandLook>> Looks = new()
    {
        ["forest"] = () => ForestPlace.Noon,
        ["desert"] = () => DesertPlace.Noon,
        ["graveyard"] = () => GraveyardPlace.Moonlit,
        ["arctic"] = () => ArcticPlace.Snowfall,
        ["inferno"] = () => InfernoPlace.Embers,
        ["city"] = () => CityPlace.Evening,
        ["forest-2"] = () => ForestPlace.Dusk,
        ["desert-2"] = () => DesertPlace.Storm,
        ["graveyard-2"] = () => GraveyardPlace.Haunted,
        ["inferno-2"] = () => InfernoPlace.WhiteHot,
    };

    public static void Register(Catalogue catalogue)
    {
        foreach (var (id, look) in Looks)
            catalogue.AddTemplate($"locations/{id}", () => Arcade(look()));
    }

    static SceneObject Arcade(LandLook look)
    {
        var half = new Vector2(look.Half.X, look.Half.Y);
        var (scenery, fence) = (Scenery.Build(look, half).Holding(Verge(look.Half)), BossFence.Pool());
        var location = new TilemapLocation
        {
            MinX = -look.Half.X, MaxX = look.Half.X - 1, MinZ = -look.Half.Y, MaxZ = look.Half.Y - 1,
            LocationPositions = new ExcludedLocationPositions
            {
                EnvironmentRoot = scenery.Transform,
                // Just out of the picture. A boss must be seen, and fit into the arena.
                EnemyPointSelectorProvider = Around(from: 18, to: 22),
                BossPointSelectorProvider = Around(from: 7, to: 9),
            },
        };
        return Objects.New("Location")
            .Holding(scenery, Field.Walled(half))
            .Holding(Objects.New("Start").At(Floor.Heart.X, 0, Floor.Heart.Y).With(new Checkpoint()).As(out Checkpoint start))
            .Holding(Objects.New("Fence").With(fence), BossFence.Dressing().As(out var arena), ArenaGloom.Build().As(out MeshView gloom))
            .With(new Terrain { Obstacles = GameLayers.Obstacles })
            .With(location)
            .With(new ArenaStaging { Location = location, Dressing = arena, Gloom = gloom })
            .With(new CameraConfinement { Location = location })
            .With(new LocationMusic { Track = look.Music, BossTrack = "music/boss" })
            .With(new Level { InitialSpawnPoint = start })
            .With(new ArcadeLocationFacade { Location = location, BossBorderPooler = fence });
    }

    /// <summary>A prime number of directions, so that every one of them is used.</summary>
    static AroundSpawnPointSelectorProvider Around(float from, float to) =>
        new(new() { MinDistance = from, MaxDistance = to, DirectionsCount = 37, SpawnBlockerMask = GameLayers.Walls });

    /// <summary>Nobody appears in the outermost cells, where props would hide it and a boss would stand on the fence.</summary>
    static SceneObject Verge(Cell half) => Objects.New("Verge").With(new BlockObject
    {
        BlockShape = new MultiWithExceptShapeComposite([Inset(half, 0)], [Inset(half, 2)]),
    });

    static LocatedShape Inset(Cell half, int cells) =>
        new(new(-1, -1), new RectangleBlockShape(2 * (half.X - cells), 2 * (half.Y - cells)));
}
