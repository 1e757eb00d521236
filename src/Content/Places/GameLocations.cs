using ActionKit;
using Game;

namespace Content;

/// <summary>The templates of the locations: for each land a walled field with its own plan, and for one a map without an end.</summary>
public static class GameLocations
{
    /// <summary>
    /// From the robot to where enemies appear: as near as the picture leaves unseen, or, out of a grave, mostly within it.
    /// </summary>
    static readonly (float, float) OutOfSight = (16, 24), GraveDistance = (9, 20);

    /// <summary>A boss must be seen, and fit into the arena. Graves lie apart, so there it needs more leeway.</summary>
    static readonly (float, float) BossDistance = (7, 9), BossGraveDistance = (6, 16);

    /// <summary>The land without an end.</summary>
    public const string Endless = "desert-2";

    /// <summary>The locations with a walled field, by their id.</summary>
    public static readonly Dictionary<string, Func<LandLook>> Looks = new()
    {
        ["forest"] = () => ForestPlace.Noon,
        ["desert"] = () => DesertPlace.Noon,
        ["graveyard"] = () => GraveyardPlace.Moonlit,
        ["arctic"] = () => ArcticPlace.Snowfall,
        ["inferno"] = () => InfernoPlace.Embers,
        ["city"] = () => CityPlace.Evening,
        ["forest-2"] = () => DuskForestPlace.Dusk,
        ["graveyard-2"] = () => HauntedGraveyardPlace.Haunted,
        ["inferno-2"] = () => ForgePlace.WhiteHot,
    };

    /// <summary>The ids of all lands.</summary>
    public static IEnumerable<string> Lands => Looks.Keys.Append(Endless);

    public static void Register(Catalogue catalogue)
    {
        foreach (var (id, look) in Looks)
            catalogue.AddTemplate($"locations/{id}", () => Walled(look()));
        foreach (var (id, look) in EscortFields.Looks)
            catalogue.AddTemplate($"locations/{id}", () => Escort(look()));

        // Painted at the first visit, and kept.
        var chunks = new Lazy<List<Template>>(ChunkScenery.Paint(StormDesertPlace.Storm).ToList);
        catalogue.AddTemplate($"locations/{Endless}", () => WithoutEnd(StormDesertPlace.Storm, chunks.Value));
    }

    static SceneObject Walled(LandLook look)
    {
        var (ground, fence) = (new TilemapLocation(), look.Fence.Pool(look.Arena));
        return WithArena(OnField(ground, look, start: default), ground, look, fence)
            .With(new ArcadeLocationFacade { Ground = ground, BossBorderPooler = fence, BossAreaHalfSize = look.Arena.HalfSize });
    }

    static SceneObject Escort(LandLook look)
    {
        // The robot begins on the road, a few steps ahead of the cargo.
        const float HeadStart = 5;
        var path = new CargoPath { Splines = look.Road!.Legs };
        var ground = new EscortLocation { CargoPath = path, CargoObject = CargoBody.Template };
        return OnField(ground, look, path.Splines[0].Position(HeadStart / path.Splines[0].Length))
            .With(path)
            .With(new EscortLocationFacade { Ground = ground });
    }

    static SceneObject WithoutEnd(EndlessLook look, List<Template> chunks)
    {
        const float HalfChunk = EndlessLook.ChunkSize / 2;
        var fence = look.Fence.Pool(look.Arena);
        var ground = new InfinityLocation
        {
            LocationPositions = new ExcludedLocationPositions
            {
                EnemyPointSelectorProvider = new AroundSpawnPointSelectorProvider(Search(OutOfSight)),
                BossPointSelectorProvider = new AroundSpawnPointSelectorProvider(Search(BossDistance)),
            },
        };

        // The corners of all chunks are free.
        return WithArena(Furnished(ground, look, start: new(HalfChunk, 0, HalfChunk)), ground, look, fence)
            .Holding(Scenery.Air(look), Field.Ground())
            .With(new InfinityMapLocationFacade
            {
                Ground = ground,
                BossBorderPooler = fence,
                BossAreaHalfSize = look.Arena.HalfSize,
                ChunkSize = new(EndlessLook.ChunkSize, EndlessLook.ChunkSize),
                VisibleChunksSize = new(EndlessLook.ChunksShown, EndlessLook.ChunksShown),
                ChunkVariants = chunks,
            });
    }

    public static SceneObject OnField(TilemapLocation ground, LandLook look, Vector3 start)
    {
        var scenery = Scenery.Build(look);
        ground.MinX = -look.Half.X;
        ground.MaxX = look.Half.X - 1;
        ground.MinZ = -look.Half.Y;
        ground.MaxZ = look.Half.Y - 1;
        ground.LocationPositions = look.Plan.Graves.Count > 0 ? FromGraves(look, scenery) : FromOutOfSight(look, scenery);
        return Furnished(ground, look, start).Holding(scenery, Field.Walled(new(look.Half.X, look.Half.Y)));
    }

    /// <summary>The root of a location, with what all of them have: the robot's start, the camera's bounds, music.</summary>
    static SceneObject Furnished(BattleGround ground, LandAir look, Vector3 start) => Objects.New("Location")
        .Holding(Objects.New("Start").With(new Checkpoint()).At(start.X, 0, start.Z).As(out Checkpoint checkpoint))
        .With(new Terrain { Obstacles = GameLayers.Obstacles })
        .With(ground)
        .With(new CameraConfinement { Ground = ground })
        .With(new LocationMusic { Track = look.Music, BossTrack = look.BossMusic })
        .With(new Level { InitialSpawnPoint = checkpoint });

    /// <summary>What closes round the robot and a boss.</summary>
    static SceneObject WithArena(SceneObject root, BattleGround ground, LandAir look, ObjectPool fence) => root
        .Holding(Objects.New("Fence").With(fence), look.Fence.Dressing(look.Arena).As(out var arena),
            ArenaGloom.Build(look).As(out MeshView gloom))
        .With(new ArenaStaging { Ground = ground, Dressing = arena, Gloom = gloom });

    static ExcludedLocationPositions FromOutOfSight(LandLook look, SceneObject scenery) => new()
    {
        // A sweep from a robot on the top verge would find no cell, and fall back on the robot's own.
        EnvironmentRoot = look.IsAttackedFromTop ? null : scenery.Holding(Verge(look.Half)).Transform,
        EnemyPointSelectorProvider = look.IsAttackedFromTop
            ? new AngleSweepHighSpawnPointSelectorProvider(Search(OutOfSight))
            : new AroundSpawnPointSelectorProvider(Search(OutOfSight)),
        BossPointSelectorProvider = new AroundSpawnPointSelectorProvider(Search(BossDistance)),
    };

    static DeterminedLocationPositions FromGraves(LandLook look, SceneObject scenery) => new()
    {
        PointsContainer = scenery.Add(new SpawnPointsContainer { SpawnPoints = [.. look.Plan.Graves.Select(grave => grave.Point)] }),
        EnemyPointSelectorProvider = new LocationPointSelectorProvider(Search(GraveDistance)),
        BossPointSelectorProvider = new LocationPointSelectorProvider(Search(BossGraveDistance)),
    };

    /// <summary>A prime number of directions, so that every one of them is used.</summary>
    static SpawnSearch Search((float Least, float Most) distance) => new()
    {
        MinDistance = distance.Least, MaxDistance = distance.Most, DirectionsCount = 37, SpawnBlockerMask = GameLayers.Walls,
        IsOutOfView = distance == OutOfSight,
    };

    /// <summary>Nobody appears in the outermost cells, where props would hide it and a boss would stand on the fence.</summary>
    static SceneObject Verge(Cell half) => Objects.New("Verge").With(new BlockObject
    {
        BlockShape = new MultiWithExceptShapeComposite([Inset(half, 0)], [Inset(half, 2)]),
    });

    static LocatedShape Inset(Cell half, int cells) =>
        new(new(-1, -1), new RectangleBlockShape(2 * (half.X - cells), 2 * (half.Y - cells)));
}
