/*
 * Checks where enemies and bosses may appear: the cells that block shapes cover, and the points
 * that the different selectors choose round an origin. The Field helpers build a bounded location
 * around a provider, and the tests ask its selector for points one after another. Selectors
 * remember earlier answers, so the sequence of calls is part of what is tested. When nothing fits,
 * the expected answer is a fallback point, not an exception.
 */
namespace Game.Tests;

public class SpawnPointTests : EngineTest
{
    /// <summary>
    /// Eight directions lie 45 degrees apart, and a point is sought between 8 and 10 units away.
    /// Tests that need other distances or the camera build their own search.
    /// </summary>
    static readonly SpawnSearch Search = new() { MinDistance = 8, MaxDistance = 10, DirectionsCount = 8, SpawnBlockerMask = Cast.Walls };

    [Fact]
    public void Shapes_cover_their_cells()
    {
        // A circle takes the cells whose squared distance is at most the squared radius: radius 2
        // gives 13, radius 0 just the centre, and a negative one nothing.
        Assert.Equal([0, 1, 5, 13], new[] { -1, 0, 1, 2 }.Select(radius => new CircleBlockShape(radius).BlockPositions.Count()));
        Assert.Empty(new RectangleBlockShape(0, 3).BlockPositions);
        var even = new RectangleBlockShape(4, 3).BlockPositions.ToList();
        // An even side cannot be centred and leans to the positive: a width of 4 runs from -1 to
        // 2, a height of 3 from -1 to 1.
        Assert.Equal((12, new Cell(-1, -1), new Cell(2, 1)), (even.Count, even[0], even[^1]));
    }

    [Fact]
    public void Points_around_go_far_apart_and_pass_over_obstacles()
    {
        var selector = Field(new AroundSpawnPointSelectorProvider(Search)).EnemyPointSelector;
        Cast.Wall(0, -9, 4, 4);
        Step();
        // Points lie in the middle of cells, so the anchor is taken off before the angle is
        // measured. Neighbours in the sequence are at least 90 degrees apart, and 180, where the
        // wall stands, is missing.
        var points = Enumerable.Range(0, 4).Select(_ => selector.GetSpawnPoint(Vector3.Up) - Cell.Anchor);
        Assert.Equal([90, -45, 45, -90], points.Select(point => MathF.Round(point.Yaw)));
    }

    [Fact]
    public void The_sweep_turns_aside_from_blocked_cells()
    {
        // The shape is one cell wide and 19 long, so it blocks the column at X 0 from -9 to 9.
        var selector = Field(new AngleSweepHighSpawnPointSelectorProvider(Search), new RectangleBlockShape(1, 19)).EnemyPointSelector;
        Assert.Equal(new Vector3(5.5f, 0, 8.5f), selector.GetSpawnPoint(new(5, 0, 0)));
        // Straight ahead is blocked from the origin, so the sweep turns by 90/7, about 12.9
        // degrees. The side is left open by taking the absolute value.
        Assert.Equal(90f / 7, MathF.Abs((selector.GetSpawnPoint(Vector3.Zero) - Cell.Anchor).Yaw), 0.01f);
    }

    [Fact]
    public void In_a_narrow_place_a_point_comes_nearer_before_it_falls_on_the_origin()
    {
        var field = Field(new AroundSpawnPointSelectorProvider(Search));
        field.SetBossBorder(new(-4, -4, 4, 4));
        // The border of 4 leaves no room for the distance of 8, so the point moves in to the last
        // cell, whose middle is 4.5.
        Assert.Equal(new Vector3(4.5f, 0, 0.5f), field.EnemyPointSelector.GetSpawnPoint(Vector3.Zero));
        field.SetBossBorder(new(-1, -1, 1, 1));
        // With a border of 1 even the nearer points fail. The answer lies on the ground although
        // the origin was given one unit above it.
        Assert.Equal(Vector3.Zero, field.EnemyPointSelector.GetSpawnPoint(Vector3.Up));
    }

    [Fact]
    public void An_enemy_appears_as_near_as_the_picture_leaves_unseen_to_each_side()
    {
        Objects.New("Camera").Turned(58, 0, 0).At(0, 10, -6).With(new Camera());
        var search = new SpawnSearch { MinDistance = 3, MaxDistance = 19, DirectionsCount = 37, IsOutOfView = true };
        var selector = Field(new AroundSpawnPointSelectorProvider(search)).EnemyPointSelector;
        Step();
        var points = Enumerable.Range(0, 37).Select(_ => selector.GetSpawnPoint(Vector3.Zero)).ToList();
        Assert.DoesNotContain(points, SpawnSearch.IsInView);
        // The edge of the picture is nearer on some sides than on others, so distances must
        // differ; points on one wide circle would also be unseen but fail here.
        Assert.True(points.Max(point => point.Length()) > 1.5f * points.Min(point => point.Length()));
        Assert.Equal(3.5f, selector.GetSpawnPoint(Vector3.Zero, 3, 19).Length(), 1f);
    }

    [Fact]
    public void Authored_points_serve_in_range_and_the_last_one_serves_again_when_there_is_no_other()
    {
        var provider = new LocationPointSelectorProvider(Search);
        var positions = new DeterminedLocationPositions
        {
            PointsContainer = new() { SpawnPoints = [new(9, 0), new(2.5f, 0)] },
            EnemyPointSelectorProvider = provider, BossPointSelectorProvider = provider,
        };
        var selector = Field(positions).EnemyPointSelector;
        Assert.Equal(Vector3.Zero, positions.BossPointSelector.GetSpawnPoint(new(-50, 0, 0)));
        // Only the point at 9 is within 8 to 10, so it is given twice instead of failing the
        // second time.
        Assert.Equal([9, 9], new[] { selector.GetSpawnPoint(Vector3.Zero).X, selector.GetSpawnPoint(Vector3.Zero).X });
        Assert.True(positions.CanSpawn(new(9, 0)));
        // The authored point at 2.5 does not open cell 2, whereas the one at 9 opens cell 9.
        Assert.False(positions.CanSpawn(new(2, 0)));
    }

    [Fact]
    public void Random_points_never_repeat_while_they_are_remembered_unless_there_is_no_other()
    {
        Assert.Equal(Vector3.Zero, new SpawnPointRandomSelector([], minDistanceToPlayer: 0, maxQueueSize: 1).GetNext());

        var only = new SpawnPointRandomSelector([Objects.New("Point").At(3, 0).Transform], minDistanceToPlayer: 0, maxQueueSize: 1);
        Assert.Equal([3, 3], new[] { only.GetNext().X, only.GetNext().X });

        var many = new SpawnPointRandomSelector([.. Enumerable.Range(0, 30).Select(x => Objects.New("Point").At(x, 0).Transform)], 0, 10);
        // The last ten points are remembered, so the eleventh draw must still differ from the ten
        // before it; with thirty points there is enough choice.
        Assert.Distinct(Enumerable.Range(0, 11).Select(_ => many.GetNext()).ToList());
    }

    static TilemapLocation Field(IExcludedPointSelectorProvider provider, IBlockShape? shape = null) => Field(new ExcludedLocationPositions
    {
        EnvironmentRoot = Objects.New("Environment").With(new BlockObject { BlockShape = shape }).Transform,
        EnemyPointSelectorProvider = provider, BossPointSelectorProvider = provider,
    });

    /// <summary>
    /// The bounds of 20 to each side leave room for the longest search used here, which reaches 19.
    /// </summary>
    static TilemapLocation Field(ILocationPositions positions) =>
        Objects.New("Field").Add(new TilemapLocation { MinX = -20, MaxX = 20, MinZ = -20, MaxZ = 20, LocationPositions = positions });
}
