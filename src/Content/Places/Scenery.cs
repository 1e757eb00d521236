using static Content.Rig;

namespace Content;

/// <summary>Builds what is seen of a land: a calm field, with everything that could hide an enemy kept to its edge.</summary>
public static class Scenery
{
    public const int Lots = 16;

    /// <summary>The side of one square of the ground.</summary>
    const float Tile = 2;
    /// <summary>Rows of tall props round the field, and the distance between two.</summary>
    const int Rows = 4;
    const float RowGap = 2.6f;
    /// <summary>How far from the field the ground has wholly changed its colour, and how far it reaches: past the widest picture.</summary>
    const float Fade = 4, Reach = 200;

    static readonly Material Floor = new() { Outline = false, CastsShadow = false };

    /// <param name="half">Half the width and depth of the open ground.</param>
    public static SceneObject Build(LandLook look, Vector2 half)
    {
        // Its own chance, so that a land is the same on every visit.
        var chance = new Random(7);
        var light = look.Light();
        light.ShadowDistance = 2 * BattleCamera.Distance;
        var land = Objects.New("Scenery").With(light).Holding(Part("Ground", Ground(look, half, chance), Floor));
        if (look.Weather is not null) land.Holding(Objects.New("Weather").At(0, 1).With(look.Weather()));

        Plant(look.Edge, margin: 0.8f, gap: 2.1f, scatter: 0.25f);
        for (int row = 1; row <= Rows; row++) Plant(look.Backdrop, row * RowGap + 0.4f, RowGap + 0.2f * row, scatter: 0.6f);
        return land;

        void Plant(Mesh[] props, float margin, float gap, float scatter)
        {
            foreach (var (point, along) in Round(half + new Vector2(margin), gap))
            {
                var at = point + Scatter(look.Orderly ? scatter / 3 : scatter, chance);
                float yaw = look.Orderly ? along + chance.Next(-6, 7) : chance.Next(-50, 51);
                float size = look.Orderly ? 0.95f + 0.15f * chance.NextSingle() : 0.85f + 0.45f * chance.NextSingle();
                land.Holding(Part("Prop", props[chance.Next(props.Length)]).At(at.X, 0, at.Y).Turned(0, yaw, 0).Scaled(size));
            }
        }
    }

    static Mesh Ground(LandLook look, Vector2 half, Random chance) => Mesh(m =>
    {
        var palette = look.Palette;
        int columns = Maths.CeilToInt((half.X + Fade) / Tile), rows = Maths.CeilToInt((half.Y + Fade) / Tile);
        for (int x = -columns; x < columns; x++)
        {
            for (int z = -rows; z < rows; z++)
            {
                var centre = new Vector2(x + 0.5f, z + 0.5f) * Tile;
                float beyond = Vector2.Max(Vector2.Abs(centre) - half, Vector2.Zero).Length();
                var tone = Colour.Hex((x + z) % 2 == 0 ? palette.Ground : palette.Chequer);
                m.Quad(Colour.Lerp(tone, Colour.Hex(palette.Beyond), Maths.Clamp01(MathF.Sqrt(beyond / Fade))), centre.OnGround, new(Tile));

                int lot = chance.Next(Lots);
                if (beyond > 0 || lot >= look.Marks.Length) continue;
                var at = (centre + Scatter(0.5f, chance)).OnGround with { Y = 0.01f };
                m.In(at, new(0, chance.Next(-30, 31), 0), 0.8f + 0.4f * chance.NextSingle(), () => look.Marks[lot](m, palette));
            }
        }

        // A frame, not a sheet underneath: a software renderer would paint the whole picture twice.
        var tiled = new Vector2(columns, rows) * Tile;
        foreach (int side in new[] { -1, 1 })
        {
            m.Quad(palette.Beyond, new(side * (tiled.X + Reach / 2), 0, 0), new(Reach, 2 * (tiled.Y + Reach)));
            m.Quad(palette.Beyond, new(0, 0, side * (tiled.Y + Reach / 2)), new(2 * tiled.X, Reach));
        }
    });

    static Vector2 Scatter(float most, Random chance) => new Vector2(2 * chance.NextSingle() - 1, 2 * chance.NextSingle() - 1) * most;

    /// <summary>Points along the rim of a rectangle, each with the yaw that lays a prop's width along the rim.</summary>
    static IEnumerable<(Vector2 Point, float Yaw)> Round(Vector2 half, float gap)
    {
        Vector2[] corners = [-half, new(half.X, -half.Y), half, new(-half.X, half.Y), -half];
        foreach (var (from, to) in corners.Zip(corners.Skip(1)))
        {
            int count = Maths.RoundToInt(Vector2.Distance(from, to) / gap);
            for (int i = 0; i < count; i++) yield return (Vector2.Lerp(from, to, (float)i / count), from.X == to.X ? 90 : 0);
        }
    }
}
