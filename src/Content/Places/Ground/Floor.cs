using static Content.Rig;

namespace Content;

/// <summary>The ground of a land, painted in layers: each call covers those before it. Places are x and z from the middle.</summary>
/// <param name="shade">Of the land's light, which the ground's own soft shadows take after.</param>
/// <param name="chunk">The number of a chunk, whose floor fits to any other's without a seam; none for a whole field.</param>
public sealed partial class Floor(Palette palette, Vector2 half, FieldPlan plan, Colour shade, int? chunk = null)
{
    /// <summary>From one layer to the next; sixteen stay below the <see cref="Top"/>.</summary>
    public const float LayerHeight = 0.0014f;

    /// <summary>The height above all its layers, and below the marks of a battle.</summary>
    public const float Top = 0.024f;

    /// <summary>Between the corners at which the light is sampled.</summary>
    const float Step = 2;

    /// <summary>The width of the verge round the field.</summary>
    const float Verge = 1;

    /// <summary>How far the ground reaches: past the widest picture.</summary>
    const float Reach = 40;

    /// <summary>How large the clouds' shadows are.</summary>
    const float CloudSize = 9;

    /// <summary>How deep the clouds' shadows are.</summary>
    const float CloudShade = 0.13f;

    /// <summary>The gloom of the surroundings sets in this far inside the field and is whole this far outside it.</summary>
    const float GloomWithin = 3, GloomBeyond = 6;

    const float GloomShade = 0.6f;

    /// <summary>How much brighter the ground is at the foot of a white lamp.</summary>
    const float LampStrength = 0.9f;

    /// <summary>How far the light of a moat reaches.</summary>
    const float MoatShine = 5;

    /// <summary>
    /// The waves that make up the clouds' shadows on a chunk: how often each repeats along it, and how far it is shifted.
    /// </summary>
    static readonly (int AlongX, int AlongZ, float Shift)[] ChunkClouds =
        [(1, 2, 0.6f), (2, -1, 2.1f), (3, 1, 4), (-1, 3, 5.2f), (2, 3, 1.3f), (-3, 2, 3.4f)];

    readonly List<Action<MeshBuilder>> layers = [];
    readonly List<(Vector2 At, float Radius, Colour Colour)> lamps = [];

    /// <summary>What flows on the verge, in layers. Each is told how ragged that is.</summary>
    readonly List<Action<MeshBuilder, float>> moat = [];

    Colour moatLight = Colour.Black;

    /// <summary>Its own, so that a land is the same on every visit.</summary>
    readonly Random chance = new(7 + (chunk ?? 0));

    readonly bool isChunk = chunk is not null;

    public Palette Palette => palette;

    /// <summary>Anything flat, drawn at height 0.</summary>
    public Floor Layer(Action<MeshBuilder> paint)
    {
        layers.Add(paint);
        return this;
    }

    /// <summary>Pools of light on all layers, round each thing of the plan that has this mesh.</summary>
    public Floor LitBy(Mesh lamp, uint colour, float radius)
    {
        lamps.AddRange(plan.SpotsOf(lamp).Select(spot => (spot.Point, radius * spot.Scale, Colour.Hex(colour))));
        return this;
    }

    /// <summary>
    /// The next call paints on that layer, which must be free: chunks only fit if what crosses their rims lies equally high.
    /// </summary>
    public Floor From(int layer)
    {
        while (layers.Count < layer) layers.Add(static _ => { });
        return this;
    }

    /// <param name="ragged">How far the verge's edges stray from a straight line.</param>
    public Mesh Build(float ragged)
    {
        if (isChunk) return Build([Base, .. layers]);
        var flows = moat.Select(flow => new Action<MeshBuilder>(m => flow(m, ragged)));
        return Build([Base, .. layers, top => Surround(top, ragged), .. flows]);
    }

    /// <summary>The layers alone, on ground of another outline.</summary>
    public Mesh BuildOn(Action<MeshBuilder> ground) => Build([ground, .. layers]);

    Mesh Build(Action<MeshBuilder>[] all) => Mesh(m =>
    {
        // The top layer first: what it covers is then never lit.
        m.Washed(LightAt, () =>
        {
            for (int i = all.Length - 1; i >= 0; i--) m.In(Vector3.Up * (i * LayerHeight), default, () => all[i](m));
        });
    });

    Colour LightAt(Vector3 point)
    {
        var beyond = Vector2.Abs(point.XZ) - half;
        float edge = isChunk ? 0 : Maths.InverseLerp(-GloomWithin, GloomBeyond, MathF.Max(beyond.X, beyond.Y));
        float cloud = Maths.InverseLerp(-0.1f, 0.6f, isChunk ? ChunkCloudAt(point.XZ) : Swell(point.XZ / CloudSize));
        var light = Colour.Lerp(Colour.White, shade, GloomShade * edge + CloudShade * cloud);
        foreach (var (at, radius, colour) in lamps) Light(colour, 1 - Vector2.Distance(at, point.XZ) / radius);
        if (moat.Count > 0) Light(moatLight, 1 - MathF.Abs(MathF.Max(beyond.X, beyond.Y) - Verge / 2) / MoatShine);
        return light;

        void Light(Colour colour, float near)
        {
            float share = LampStrength * MathF.Max(0, near) * MathF.Max(0, near);
            light = new(light.R + share * colour.R, light.G + share * colour.G, light.B + share * colour.B);
        }
    }

    float ChunkCloudAt(Vector2 at) => ChunkClouds.Average(wave =>
        MathF.Sin(MathF.PI * (wave.AlongX * at.X / half.X + wave.AlongZ * at.Y / half.Y) + wave.Shift));

    void Base(MeshBuilder m) => Tile(m, palette.Ground, _ => true);

    void Tile(MeshBuilder m, uint colour, Func<Vector2, bool> lies)
    {
        float verge = isChunk ? 0 : Verge;
        int columns = Maths.CeilToInt((half.X + verge) / Step), rows = Maths.CeilToInt((half.Y + verge) / Step);
        for (int x = -columns; x < columns; x++)
        {
            for (int z = -rows; z < rows; z++)
            {
                var at = new Vector2(x + 0.5f, z + 0.5f) * Step;
                if (lies(at)) m.Quad(colour, at.OnGround, new(Step));
            }
        }
    }

    // A frame, not a sheet underneath: a software renderer would paint the whole picture twice.
    void Surround(MeshBuilder m, float ragged)
    {
        Vector2[] inner = Rim(0, ragged), outer = Rim(Verge, ragged), far = Rim(GloomBeyond, ragged);
        Band(m, palette.Verge, inner, outer);
        Band(m, palette.Beyond, outer, far);
        Band(m, palette.Beyond, far, Rim(Reach, ragged));
    }

    /// <summary>A line round the field, that far outside it.</summary>
    Vector2[] Rim(float by, float ragged) =>
    [
        .. Scenery.Round(half, gap: 1.2f).Select(spot => spot.Point).Append(-half)
            .Select(point => point + point / half * (by + ragged * Swell(point / 1.7f + new Vector2(by)))),
    ];

    /// <summary>Fills the ground between two lines; walking along them, the first is on the left.</summary>
    static void Band(MeshBuilder m, Paint paint, Vector2[] left, Vector2[] right)
    {
        for (int i = 1; i < left.Length; i++) m.Sheet(paint, [left[i - 1], left[i], right[i], right[i - 1]]);
    }

    /// <summary>From -1 to 1, changing softly over about one unit.</summary>
    static float Swell(Vector2 at) => 2 * Noise.Perlin(at.X + 100.3f, at.Y + 100.7f) - 1;

    float Between(float least, float most) => float.Lerp(least, most, chance.NextSingle());
}
