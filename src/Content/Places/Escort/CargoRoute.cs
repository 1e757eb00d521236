namespace Content;

/// <summary>The road of a cargo: one smooth line, cut into legs where it stops.</summary>
public sealed class CargoRoute
{
    /// <summary>Between two points of the <see cref="Way"/>.</summary>
    const float Step = 1;

    /// <param name="legs">The points through which each leg leads; it begins where the one before ends.</param>
    public CargoRoute(params Vector2[][] legs)
    {
        var line = Spline.Through([.. legs.SelectMany(leg => leg).Select(point => point.OnGround)]);
        int steps = Maths.CeilToInt(line.Length / Step);
        Way = [.. Enumerable.Range(0, steps + 1).Select(i => line.Position((float)i / steps).XZ)];
        Yards = [Way[0], .. legs.Select(leg => leg[^1])];

        int from = 0;
        foreach (var stop in Yards.Skip(1))
        {
            int to = Enumerable.Range(0, Way.Length).MinBy(i => Vector2.Distance(Way[i], stop));
            Legs.Add(Spline.Through([.. Way[from..(to + 1)].Select(point => point.OnGround)]));
            from = to;
        }
    }

    public Vector2[] Way { get; }

    /// <summary>The start, and where each leg ends.</summary>
    public Vector2[] Yards { get; }

    public List<Spline> Legs { get; } = [];
}
