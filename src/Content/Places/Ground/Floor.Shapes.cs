namespace Content;

// What a land paints its ground with. Counts are for each screen of ground.
public sealed partial class Floor
{
    /// <summary>Between two corners of a curved edge.</summary>
    const float Smoothness = 0.55f;

    /// <summary>The share of its radius by which a patch is lopsided.</summary>
    const float Lopsided = 0.24f;

    /// <summary>The share of its radius by which its edge bulges.</summary>
    const float Lobes = 0.14f;

    /// <summary>Between two stones.</summary>
    const float Joint = 0.07f;

    /// <summary>How much darker one stone may be than the next.</summary>
    const float StoneShade = 0.05f;

    /// <summary>Square units of ground that a wide window shows, generously.</summary>
    const float ScreenArea = 1200;

    /// <summary>Paths, ponds and squares, on which nothing grows.</summary>
    readonly List<(Vector2 Centre, float Radius)> bare = [];

    readonly List<Vector2> strewn = [];

    /// <summary>Rounded islands of another tone, all over the field.</summary>
    public Floor Patches(uint colour, int count, float radius, float stretch = 1.25f)
    {
        var spots = Spots(count, gap: 2 * radius, [], _ => true);
        return Layer(m => spots.ForEach(at => Blob(m, colour, at, new Vector2(stretch, 1 / stretch) * radius * Between(0.45f, 1))));
    }

    /// <summary>Large stretches of another tone, by which one part of the field is told from the next.</summary>
    public Floor Regions(uint colour, params (float X, float Z, float HalfWidth, float HalfDepth)[] regions) => Layer(m =>
    {
        foreach (var (x, z, halfWidth, halfDepth) in regions) Blob(m, colour, new(x, z), new(halfWidth, halfDepth));
    });

    /// <summary>
    /// Another ground without joints, in squares of two units. Light falls on corners, so one large sheet would stay dark under a lamp.
    /// </summary>
    public Floor Plain(uint colour, Func<Vector2, bool> lies) => Layer(m => Tile(m, colour, lies));

    /// <summary>Bare places with an uneven edge. A smaller one runs parallel to a larger at the same place.</summary>
    public Floor Clearings(uint colour, params (float X, float Z, float Radius)[] places)
    {
        bare.AddRange(places.Select(place => (new Vector2(place.X, place.Z), place.Radius)));
        return Regions(colour, [.. places.Select(place => (place.X, place.Z, place.Radius, place.Radius))]);
    }

    /// <summary>A patch under each obstacle, that much wider than it, which seats it in the ground.</summary>
    public Floor Beds(uint colour, float margin) => Layer(m =>
    {
        foreach (var (kind, spot) in plan.Obstacles)
        {
            var radius = kind.Half * spot.Scale * (kind.IsRound ? 1 : 1.15f) + new Vector2(margin);
            // Drawn at its own place, which gives each its own bulges, and turned about that.
            m.In(spot.Point.OnGround, new(0, spot.Yaw, 0), () =>
                m.In(-spot.Point.OnGround, default, () => Blob(m, colour, spot.Point, radius)));
        }
    });

    /// <summary>Square slabs over rectangles, a share of them missing.</summary>
    public Floor Slabs(uint colour, float side, float missing, params (float X, float Z, int Columns, int Rows)[] yards) => Layer(m =>
    {
        foreach (var (x, z, columns, rows) in yards)
        {
            for (int i = 0; i < columns * rows; i++)
            {
                var at = new Vector2(x, z) + new Vector2(i % columns - (columns - 1) / 2f, i / columns - (rows - 1) / 2f) * side;
                if (chance.NextSingle() >= missing) m.Quad(Weathered(colour), at.OnGround, new(side - 2 * Joint));
            }
        }
    });

    /// <summary>The graves of the plan.</summary>
    public Floor Graves(Action<MeshBuilder, Palette> mark)
    {
        strewn.AddRange(plan.Graves.Select(grave => grave.Point));
        return Layer(m =>
        {
            foreach (var grave in plan.Graves) m.In(grave.Point.OnGround, new(0, grave.Yaw + Between(-7, 7), 0), () => mark(m, palette));
        });
    }

    /// <summary>Bare tracks, each winding through its points.</summary>
    public Floor Paths(uint colour, float width, params Vector2[][] ways)
    {
        var lines = ways.Select(Winding).ToList();
        bare.AddRange(lines.SelectMany(line => line).Select(point => (point, width / 2)));
        return Layer(m => lines.ForEach(line => Stroke(m, colour, line, i => width * (1 + 0.3f * Swell(line[i] / 2.5f)))));
    }

    /// <summary>A road that leads from yard to yard.</summary>
    public Floor Road(uint colour, CargoRoute route)
    {
        const float Width = 4.4f, Yard = 3.9f;
        bare.AddRange(route.Yards.Select(yard => (yard, Yard)));
        return Paths(colour, Width, route.Way)
            .Layer(m => Array.ForEach(route.Yards, yard => m.Disc(colour, yard.OnGround, new(2 * Yard), segments: 28)));
    }

    /// <summary>What a cargo's tracks have left on its road, and a ring wherever it stands.</summary>
    public Floor Ruts(uint colour, CargoRoute route) => Layer(m =>
    {
        const float Ring = 3, RingWidth = 0.35f, Gauge = 1.9f, Width = 0.5f;
        foreach (float side in new[] { -Gauge / 2, Gauge / 2 }) Stroke(m, colour, Beside(route.Way, side), _ => Width);
        foreach (var yard in route.Yards)
            Stroke(m, colour, [.. Enumerable.Range(0, 33).Select(i => yard + Vector3.FromYaw(360f * i / 32).XZ * Ring)], _ => RingWidth);
    });

    /// <summary>Long crests that the wind has drawn, each bright above its shadow.</summary>
    public Floor Dunes(uint shadow, uint crest, int count)
    {
        Vector2[] wave = [new(-3.3f, -0.9f), new(-1.6f, 0.2f), new(0, 0.3f), new(1.6f, -0.1f), new(3.3f, 0.7f)];
        var lines = Spots(count, gap: 5.8f, [], at => wave.All(point => IsOpen(at + point * 1.2f)))
            .ConvertAll(at => Winding([.. wave.Select(point => at + point + new Vector2(0, Between(-0.3f, 0.3f)))]));
        return Layer(m => m.In(new(0, 0, -0.35f), default, () => lines.ForEach(line => Crescent(m, shadow, line, width: 1.2f))))
            .Layer(m => lines.ForEach(line => Crescent(m, crest, line, width: 0.55f)));

        static void Crescent(MeshBuilder m, uint colour, Vector2[] line, float width) =>
            Stroke(m, colour, line, i => width * MathF.Sin(MathF.PI * i / (line.Length - 1)));
    }

    /// <summary>Uneven six-sided stones, a share of them missing; unless told where, on what is bare so far.</summary>
    public Floor Stones(uint colour, float radius, float missing = 0, Func<Vector2, bool>? lies = null)
    {
        var pitch = new Vector2(MathF.Sqrt(3), 1.5f) * radius;
        int columns = Maths.CeilToInt(half.X / pitch.X), rows = Maths.CeilToInt(half.Y / pitch.Y);
        var centres = (
            from z in Enumerable.Range(-rows, 2 * rows + 1)
            from x in Enumerable.Range(-columns - 1, 2 * columns + 2)
            let centre = new Vector2(x + (z & 1) / 2f, z) * pitch
            where lies?.Invoke(centre) ?? !IsOpen(centre)
            select centre).Where(_ => chance.NextSingle() >= missing).ToList();
        return Layer(m => centres.ForEach(centre => m.Sheet(Weathered(colour), Enumerable.Range(0, 6).Select(i => Corner(centre, i)))));

        // Shifted by where it lies, so that neighbours still fit.
        Vector2 Corner(Vector2 centre, int index)
        {
            var outwards = Vector3.FromYaw(60 * index).XZ;
            var at = centre + outwards * radius;
            return at + new Vector2(Swell(at / radius / 1.6f), Swell(-at / radius / 1.6f)) * radius * 0.45f - outwards * Joint;
        }
    }

    /// <summary>Circles of hewn stones round the middle, one between each two radii.</summary>
    public Floor Circles(uint colour, float missing, params float[] radii) => Layer(m =>
    {
        foreach (var (inner, outer) in radii.Zip(radii.Skip(1)))
        {
            int count = Maths.RoundToInt(outer * 4.5f);
            float gap = Joint / outer * Maths.ToDegrees;
            for (int i = 0; i < count; i++)
            {
                Vector2 from = Vector3.FromYaw(360f * i / count + gap).XZ, to = Vector3.FromYaw(360f * (i + 1) / count - gap).XZ;
                float near = inner + Joint, far = outer - Joint;
                if (chance.NextSingle() < missing) continue;
                m.Sheet(Weathered(colour), [from * near, from * far, to * far, to * near]);
            }
        }
    });

    /// <summary>Lava that flows on the verge under plates of its own crust, and lights the ground beside it.</summary>
    public Floor LavaMoat(Paint lava, Paint heat, uint crust, uint light)
    {
        moatLight = Colour.Hex(light);
        moat.Add((m, ragged) => Band(m, lava, Rim(0.1f, ragged), Rim(1.1f, ragged)));
        moat.Add((m, ragged) => Band(m, heat, Rim(0.5f, ragged), Rim(0.7f, ragged)));
        moat.Add((m, ragged) =>
        {
            var middle = Rim(Verge / 2, ragged);
            for (int i = 1; i < middle.Length; i++)
            {
                float one = PropShapes.Uneven(i), other = PropShapes.Uneven(7 * i);
                float along = (middle[i] - middle[i - 1]).OnGround.Yaw;
                var at = middle[i].OnGround + Vector3.FromYaw(along + 90) * (one - 0.5f);
                var size = new Vector2(0.6f + 0.4f * other, 0.8f + 0.8f * one);
                m.Disc(crust, at, size, new(0, along + 50 * other - 25, 0), segments: 5 + i % 3);
            }
        });
        return this;
    }

    /// <summary>Small things, so many of each, on the open ground or else on the bare places.</summary>
    public Floor Strew(bool onBare, params (Action<MeshBuilder, Palette> Mark, int Count)[] kinds) =>
        Strew(at => IsOpen(at) != onBare, kinds);

    /// <summary>Strews marks wherever it suits. Where only a small part does, they stand the closer there.</summary>
    public Floor Strew(Func<Vector2, bool> suits, params (Action<MeshBuilder, Palette> Mark, int Count)[] kinds)
    {
        var marks = kinds.SelectMany(kind =>
            Spots(kind.Count, gap: 1.3f, strewn, at => suits(at) && plan.RoomAt(at) > 0)
               .Select(at => (kind.Mark, At: at))).ToList();
        return Layer(m => marks.ForEach(one =>
            m.In(one.At.OnGround, new(0, Between(-25, 25), 0), Between(0.9f, 1.4f), () => one.Mark(m, palette))));
    }

    /// <summary>Off the paths and other bare places painted so far.</summary>
    public bool IsOpen(Vector2 at) => bare.TrueForAll(place => Vector2.Distance(at, place.Centre) > place.Radius);

    Colour Weathered(uint colour) => Colour.Lerp(Colour.Hex(colour), Colour.Black, Between(0, StoneShade));

    /// <summary>Fewer than asked for where they do not fit.</summary>
    List<Vector2> Spots(int count, float gap, List<Vector2> taken, Func<Vector2, bool> suits)
    {
        const int TriesForEach = 20;
        int before = taken.Count;
        // At the rim of a chunk the neighbour's keep the other half of the gap.
        var reach = isChunk ? half - new Vector2(gap / 2) : half;
        count = Maths.RoundToInt(count * 4 * half.X * half.Y / ScreenArea);
        for (int tries = count * TriesForEach; tries > 0 && taken.Count < before + count; tries--)
        {
            var at = new Vector2(Between(-1, 1), Between(-1, 1)) * reach;
            if (suits(at) && taken.TrueForAll(other => Vector2.Distance(at, other) > gap)) taken.Add(at);
        }
        return taken[before..];
    }

    static void Blob(MeshBuilder m, uint colour, Vector2 centre, Vector2 radius)
    {
        int corners = 20 + Maths.RoundToInt(MathF.PI * radius.Length() / Smoothness);
        float lobes = MathF.Max(2.2f, radius.Length() / 4);
        var rim = Enumerable.Range(0, corners + 1).Select(i => Vector3.FromYaw(360f * i / corners).XZ)
            .Select(way => centre + way * radius * (1 + Lopsided * Swell(centre + way * 0.8f) + Lobes * Swell(centre + way * lobes)));
        m.Sheet(colour, rim.Prepend(centre));
    }

    /// <summary>A band along a line, as wide as told at each of its points.</summary>
    internal static void Stroke(MeshBuilder m, Paint colour, Vector2[] line, Func<int, float> widthAt) =>
        Band(m, colour, Beside(line, i => -widthAt(i) / 2), Beside(line, i => widthAt(i) / 2));

    static Vector2[] Beside(Vector2[] line, float distance) => Beside(line, _ => distance);

    /// <summary>The line as it runs that far to the right of itself.</summary>
    static Vector2[] Beside(Vector2[] line, Func<int, float> distanceAt) => [.. line.Select((point, i) =>
    {
        var along = line[Math.Min(i + 1, line.Length - 1)] - line[Math.Max(i - 1, 0)];
        return point + Vector3.FromYaw(along.OnGround.Yaw + 90).XZ * distanceAt(i);
    })];

    /// <summary>Cuts the corners of a line until it is a curve.</summary>
    static Vector2[] Winding(Vector2[] line)
    {
        while (Vector2.Distance(line[line.Length / 2], line[line.Length / 2 - 1]) > 2 * Smoothness)
        {
            var cut = line.Zip(line.Skip(1), (a, b) => new[] { Vector2.Lerp(a, b, 0.25f), Vector2.Lerp(a, b, 0.75f) });
            line = [line[0], .. cut.SelectMany(pair => pair), line[^1]];
        }
        return line;
    }
}
