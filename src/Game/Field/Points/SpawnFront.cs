namespace Game;

/// <summary>The side of the picture from which a group comes.</summary>
public enum SpawnFront { Top, Right, Bottom, Left, Flanks, Around }

/// <summary>Finds places just out of sight to one side of the origin, so that a group arrives as a broad rank.</summary>
static class FrontSearch
{
    /// <summary>From the origin.</summary>
    const float Nearest = 14, Farthest = 24;

    /// <summary>From the middle of a rank to its end.</summary>
    const float HalfRank = 7;

    static readonly Vector3[] everywhere = [Vector3.Forward, Vector3.Right, -Vector3.Forward, -Vector3.Right];

    /// <param name="index">Of the enemy in its group, which may come from several sides.</param>
    /// <returns>None where the field ends before the picture does.</returns>
    public static Vector3? Find(IBattleGround ground, Vector3 origin, SpawnFront front, int index)
    {
        var way = WayTo(front, index);
        var start = origin + new Vector3(way.Z, 0, way.X) * Rand.Range(-HalfRank, HalfRank);
        for (float distance = Nearest; distance < Farthest; distance++)
        {
            var point = start + way * distance;
            if (SpawnSearch.IsInView(point)) continue;
            return ground.LocationPositions.CanSpawn(Cell.At(point)) ? ground.GetAnchoredPosition(point) : null;
        }
        return null;
    }

    static Vector3 WayTo(SpawnFront front, int index) => front switch
    {
        SpawnFront.Flanks => everywhere[1 + 2 * (index % 2)],
        SpawnFront.Around => everywhere[index % everywhere.Length],
        _ => everywhere[(int)front],
    };
}
