using static Content.Rig;

namespace Content;

/// <summary>Builds what is seen of a land: its ground, what its plan puts there, and the rows of props round it.</summary>
public static class Scenery
{
    /// <summary>From the field to the low props, which leaves room for a boss's fence.</summary>
    const float EdgeMargin = 1.7f;

    /// <summary>From the field to the first row of tall ones.</summary>
    const float FirstRow = 3.7f;

    /// <summary>Between tall props in the first row.</summary>
    const float Gap = 2.7f;

    /// <summary>By which each row is larger and sparser than the last, so that few fill the distance.</summary>
    const float Growth = 1.13f;

    /// <summary>How far beyond the field the widest window sees: to the sides, ahead, and towards the camera.</summary>
    const float SeenAside = 22, SeenAhead = 22, SeenBehind = 12;

    /// <summary>On the camera's side a prop hides this much ground for each unit of its height.</summary>
    const float Hides = 0.75f;

    const float RaggedVerge = 0.55f;

    /// <summary>The side of the ground's tiles: smaller ones draw less that is out of view, in more calls.</summary>
    const float Tile = 12;

    static readonly Material Flat = new() { Outline = false, CastsShadow = false };

    /// <summary>The light and the weather, which go wherever the robot goes.</summary>
    public static SceneObject Air(LandAir look)
    {
        var light = look.Light();
        (light.ShadowDistance, light.PaintHeight) = (2 * BattleCamera.Distance, Floor.Top);
        return Objects.New("Scenery").With(light).With(new FailingSight())
            .Holding(Objects.New("Air").With(new Game.StaysWithRobot())
                .Holding(look.Weather()).Holding(look.IsDark ? [Limelight.Build()] : []));
    }

    public static IEnumerable<SceneObject> Ground(IEnumerable<Mesh> tiles) => tiles.Select(tile => Part("Ground", tile, Flat));

    public static SceneObject Build(LandLook look)
    {
        var half = new Vector2(look.Half.X, look.Half.Y);
        // Its own chance, so that a land is the same on every visit.
        var chance = new Random(7);
        var ground = look.Ground(new Floor(look.Palette, half, look.Plan, look.Light().Shade)).Build(look.Orderly ? 0 : RaggedVerge);
        var land = Air(look).Holding(Ground(ground.Tiles(Tile))).Holding(look.Plan.Build());

        Plant(look.Edge, EdgeMargin, gap: 2.1f, scale: 1, scatter: 0.2f);
        for (float margin = FirstRow, scale = 1; margin < SeenAside; scale *= Growth, margin += Gap * scale)
            Plant(look.Backdrop, margin, Gap * scale, scale, scatter: 0.6f * scale);
        return land;

        void Plant(Mesh[] props, float margin, float gap, float scale, float scatter)
        {
            foreach (var (point, along) in Round(half + new Vector2(margin), gap))
            {
                if (point.Y > half.Y + SeenAhead || point.Y < -half.Y - SeenBehind) continue;
                var prop = props[chance.Next(props.Length)];
                var at = point + Scatter(look.Orderly ? scatter / 3 : scatter, chance);
                float yaw = look.Orderly ? along + chance.Next(-6, 7) : chance.Next(-50, 51);
                float size = scale * (look.Orderly ? 0.95f + 0.15f * chance.NextSingle() : 0.85f + 0.4f * chance.NextSingle());
                if (at.Y < -half.Y && MathF.Abs(at.X) < half.X + EdgeMargin)
                    size = MathF.Min(size, (-at.Y - half.Y) / (Hides * prop.Bounds.Max.Y + prop.Bounds.Extents.Z / 2));
                land.Holding(Part("Prop", prop).At(at.X, 0, at.Y).Turned(0, yaw, 0).Scaled(size));
            }
        }
    }

    /// <summary>Points along the rim of a rectangle, anticlockwise, each with the yaw that lays a prop's width along the rim.</summary>
    public static IEnumerable<(Vector2 Point, float Yaw)> Round(Vector2 half, float gap)
    {
        Vector2[] corners = [-half, new(half.X, -half.Y), half, new(-half.X, half.Y), -half];
        foreach (var (from, to) in corners.Zip(corners.Skip(1)))
        {
            int count = Maths.RoundToInt(Vector2.Distance(from, to) / gap);
            for (int i = 0; i < count; i++) yield return (Vector2.Lerp(from, to, (float)i / count), from.X == to.X ? 90 : 0);
        }
    }

    static Vector2 Scatter(float most, Random chance) => new Vector2(2 * chance.NextSingle() - 1, 2 * chance.NextSingle() - 1) * most;
}
