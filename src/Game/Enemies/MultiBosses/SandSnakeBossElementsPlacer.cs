using ActionKit;

namespace Game;

/// <summary>Moves the elements of the <see cref="SingleControlMultiBoss"/> beside it to places near the robot.</summary>
public sealed class SandSnakeBossElementsPlacer : Script
{
    const int RandomSelectionsAttemptCount = 5;

    /// <summary>Out of play.</summary>
    public static readonly Vector3 HidePosition = new(0, 1000, 0);

    public float DistanceFromPlayer = 0.1f;

    /// <summary>The element that goes to a random point; the one after it is hidden.</summary>
    public int CurrentRandomPointElement;

    Vector3 initialPosition;

    IReadOnlyList<ControllableMultiBossEnemyElement> Elements => Require<SingleControlMultiBoss>().SpawnedElements;
    Vector3 Player => LevelManager.Player?.Transform.Position ?? initialPosition;

    /// <summary>On a ring round the robot; where that does not fit, round the place at which the boss arrived.</summary>
    public void PlaceBossElements()
    {
        var points = OnFreeCells(Ring(Player)) ?? OnFreeCells(Ring(initialPosition)) ?? Ring(initialPosition);
        foreach (var (element, point) in Elements.Zip(points)) element.Transform.Position = SingleControlMultiBoss.InArena(point);
    }

    /// <summary>One element somewhere near the robot, and the next out of play.</summary>
    public void PlaceInRandomPointsElements()
    {
        var cell = RandomCell();
        for (int attempt = 1; attempt < RandomSelectionsAttemptCount && !IsFree(cell); attempt++) cell = RandomCell();
        Elements.ElementAtOrDefault(CurrentRandomPointElement)?.Transform.Position = SingleControlMultiBoss.InArena(CornerOf(cell));
        Elements.ElementAtOrDefault(CurrentRandomPointElement + 1)?.Transform.Position = HidePosition;

        Cell RandomCell() => Cell.At(Player + Rand.InCircle.OnGround * DistanceFromPlayer);
    }

    protected override void OnActivated() => initialPosition = Transform.Position;

    /// <summary>Also by the field's wall, where nobody else appears: the robot may stay there.</summary>
    static bool IsFree(Cell cell) => Objects.First<LocationFacade>()?.GetGround().IsInsideLocation(cell) != false;

    List<Vector3> Ring(Vector3 centre) => [.. Elements.Select((_, index) => centre + Way(index) * DistanceFromPlayer)];

    /// <summary>Across an arena that stands upright there is no room for them, so they line up along it.</summary>
    Vector3 Way(int index)
    {
        var way = CrumbleRing.Direction(index, Elements.Count);
        return Terrain.Instance?.Area is { Size: var size } && size.Z > size.X ? new(way.Z, 0, way.X) : way;
    }

    List<Vector3>? OnFreeCells(List<Vector3> points) =>
        points.ConvertAll(Cell.At) is var cells && cells.TrueForAll(IsFree) ? cells.ConvertAll(CornerOf) : null;

    Vector3 CornerOf(Cell cell) => new(cell.X, initialPosition.Y, cell.Y);
}
