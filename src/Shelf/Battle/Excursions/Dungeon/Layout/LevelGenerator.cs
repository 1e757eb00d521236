namespace Game;

/// <summary>
/// Lays the rooms of a description out on a grid, doorway to doorway, and builds them. A seed always gives the same level.
/// </summary>
public sealed class LevelGenerator : Component
{
    /// <summary>An attempt that has tried this many places for its rooms has painted itself into a corner.</summary>
    const int MostTries = 300;

    const int MostAttempts = 200;

    public RogueLikeInputSetup Input = new();
    public int Seed;

    /// <summary>The level's root object, with the rooms as its children.</summary>
    public SceneObject Generate()
    {
        var layout = Lay(Input.GetLevelDescription(), Seed);
        return Objects.Build(() =>
        {
            var root = Objects.New("Rooms");
            foreach (var room in layout) Build(room, root);
            return root;
        });
    }

    /// <summary>In the order in which they were laid: each after one of its neighbours.</summary>
    public static IReadOnlyList<LaidRoom> Lay(LevelDescription level, int seed)
    {
        var chance = new Random(seed);
        for (int attempt = 0; attempt < MostAttempts; attempt++)
        {
            var draft = new LevelDraft(level, chance, MostTries);
            if (draft.IsComplete) return draft.Rooms;
        }
        throw new ContentException($"{nameof(LevelGenerator)}: the rooms do not fit together with seed {seed}.");
    }

    static void Build(LaidRoom room, SceneObject root)
    {
        var corner = new Vector3(room.Corner.X, 0, room.Corner.Y) * RoomPlan.CellSize;
        var outline = Objects.Create<RoomOutline>(room.Template, root, corner);
        for (int i = 0; i < outline.Doorways.Count; i++) outline.SetDoorway(i, room.OpenDoorways.Contains(i));
    }
}

/// <summary>A room with its place: the cell of its plan's south-west corner.</summary>
public sealed record LaidRoom(LevelRoom Room, Template Template, Cell Corner)
{
    public RoomPlan Plan { get; } = Template.Peek<RoomOutline>()?.Plan
        ?? throw new ContentException($"{Template.Name}: expected a {nameof(RoomOutline)} with a plan.");

    /// <summary>The indices of the doorways that lead to a neighbour.</summary>
    public HashSet<int> OpenDoorways { get; } = [];

    public IEnumerable<Cell> Cells => Plan.Cells.Select(cell => cell + Corner);
    public IEnumerable<Doorway> Doorways => Plan.Doorways.Select(doorway => doorway.In(Corner));
}
