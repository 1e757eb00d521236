/*
 * Checks the triangles, normals, outline hull and index order that MeshBuilder produces. Solids
 * lists shapes with their known triangle counts and volumes; one theory runs through it by name,
 * and the other tests build small meshes of their own.
 */
namespace Engine.Tests;

public class MeshBuilderTests
{
    const uint Red = 0xFF0000;

    static readonly Vector3 Size = new(2, 1, 3);

    /// <summary>
    /// Volumes follow from Size as the full extent: the ball is π / 6 * 2 * 1 * 3 = π, the tapered
    /// box (6 + 1.5 + 3) / 3 = 3.5. The torus has a ring radius of 2 and a tube radius of 0.5, so
    /// 2π² * 2 * 0.25 = π². The concave outline covers 3 and is 2 deep.
    /// </summary>
    static readonly Dictionary<string, (Action<MeshBuilder> Add, int Triangles, float Volume)> Solids = new()
    {
        ["block"] = (m => m.Block(Red, default, Size), 12, 6),
        ["pyramid"] = (m => m.Block(Red, default, Size, taper: 0), 6, 2),
        ["box"] = (m => m.Box(Red, default, Size, new(10, 20, 30)), 44, 6),
        ["tapered box"] = (m => m.Box(Red, default, Size, taper: 0.5f, faceted: true), 44, 3.5f),
        ["ball"] = (m => m.Ball(Red, default, Size, segments: 32), 960, MathF.PI),
        ["cylinder"] = (m => m.Cylinder(Red, default, Size, segments: 32, bevel: 0.02f), 256, 1.5f * MathF.PI),
        ["cone"] = (m => m.Cone(Red, default, Size, segments: 32), 64, MathF.PI / 2),
        ["lathe from the top"] = (m => m.Lathe(Red, default, [new(1, 1), new(1, 0)], segments: 32), 128, MathF.PI),
        ["torus"] = (m => m.Torus(Red, default, new(5, 1, 5), segments: 32, sides: 32), 2048, MathF.PI * MathF.PI),
        ["concave"] = (m => m.Extrude(Red, default, [new(0, 0), new(0, 2), new(1, 2), new(1, 1), new(2, 1), new(2, 0)], 2), 20, 6),
    };

    /// <summary>
    /// The name alone goes to the theory, which looks up the delegate and the numbers itself.
    /// </summary>
    public static TheoryData<string> Names => [.. Solids.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_solid_and_its_mirror_image_are_closed_and_face_outwards(string name)
    {
        var (add, triangles, volume) = Solids[name];
        var m = new MeshBuilder();
        // Moved 5 aside, so that the shape and its mirror image do not overlap. Mirroring reverses
        // the winding, which the builder must make up for.
        var mesh = m.Mirrored(() => m.In(new(5, 0, 0), default, () => add(m))).Build();
        Assert.Equal(2 * triangles, mesh.TriangleCount);

        var vertices = mesh.Vertices.ToArray();
        float enclosed = 0;
        foreach (var corners in mesh.Indices.ToArray().Select(i => vertices[i]).Chunk(3))
        {
            // The cross product gives the side a triangle faces by its winding. The stored normals
            // have to point to the same side, or light and culling would disagree.
            var normal = Vector3.Cross(corners[1].Position - corners[0].Position, corners[2].Position - corners[0].Position);
            Assert.All(corners, corner => Assert.True(Vector3.Dot(corner.Normal, normal) > 0));
            // Signed volume of the tetrahedron between the origin and the triangle. Over a closed
            // surface these add up to the enclosed volume, and a shape turned inside out would
            // count as negative.
            enclosed += Vector3.Dot(corners[0].Position, normal) / 6;
        }
        // Round shapes are built of flat pieces and enclose a little less than the formula says,
        // hence the tolerance.
        Assert.Equal(2 * volume, enclosed, volume * 0.05f);

        // An edge without its opposite is a place where the outline would tear.
        var edges = mesh.HullIndices.ToArray().Chunk(3).SelectMany(t => new[] { (t[0], t[1]), (t[1], t[2]), (t[2], t[0]) }).ToHashSet();
        Assert.All(edges, edge => Assert.Contains((edge.Item2, edge.Item1), edges));
    }

    [Fact]
    public void An_outline_stands_equally_far_from_every_face_of_a_long_block()
    {
        var hull = new MeshBuilder().Block(Red, default, new(9, 1, 2)).Build().Hull.ToArray();

        Assert.Equal(8, hull.Length);
        // Outward is (±1, ±1, ±1) and not a unit vector. Moving a corner along it by d shifts the
        // three faces that meet there by d each, however long the block is.
        Assert.All(hull, corner => Assert.True(Vector3.Distance(Vector3.CopySign(Vector3.One, corner.Position), corner.Outward) < 1e-3f));
    }

    [Fact]
    public void The_bulk_of_a_mesh_comes_before_its_slender_shapes()
    {
        // The slender block is added first and far to the side, so position tells the two apart.
        var mesh = new MeshBuilder().Block(Red, new(5, 0, 0), new(0.1f, 0.1f, 2), new(45, 45, 0)).Block(Red, default, Vector3.One).Build();

        // A block has 12 triangles, or 36 indices. The first 36 must be the cube's although it
        // came second.
        Assert.Equal((36, 72), (mesh.BulkIndexCount, mesh.OutlinedIndexCount));
        Assert.All(mesh.HullIndices[..36].ToArray(), i => Assert.True(mesh.Hull.Span[i].Position.X < 1));
    }

    [Fact]
    public void Frames_nest_and_end()
    {
        var m = new MeshBuilder();
        // The inner block is at (0, 1, 1). Scaled by 2 and turned by 90 degrees that becomes (2,
        // 2, 0), and the outer frame adds 10 to X.
        m.In(new(10, 0, 0), new(0, 90, 0), 2, () => m.In(new(0, 0, 1), default, () => m.Block(Red, new(0, 1, 0), Vector3.One)));
        Assert.True(Vector3.Distance(new(12, 2, 0), m.Build().Bounds.Centre) < 1e-4f);

        // Were a frame still open, this block would not start at -0.5.
        Assert.Equal(-0.5f, m.Block(Red, default, Vector3.One).Build().Bounds.Min.X, 1e-4f);
    }

    [Fact]
    public void Glowing_shapes_only_cast_and_sheets_neither_cast_nor_get_an_outline()
    {
        var mesh = new MeshBuilder()
            .Block(Paint.Glowing(Red), new(5, 0, 0), Vector3.One).Block(Red, default, Vector3.One)
            .Quad(Red, Vector3.Down, Vector2.One).Disc(Red, Vector3.Down, Vector2.One).Build();

        // Both blocks are in the hull, which makes 72 indices, but only the first 36 get an
        // outline, and those belong to the block that does not glow.
        Assert.Equal((36, 72), (mesh.OutlinedIndexCount, mesh.HullIndices.Length));
        Assert.All(mesh.HullIndices[..36].ToArray(), i => Assert.True(mesh.Hull.Span[i].Position.X < 1));
        // Only the sheets lie at -1, since the blocks end at -0.5.
        Assert.All(mesh.Vertices.ToArray().Where(v => v.Position.Y == -1), v => Assert.Equal(1, v.Normal.Y, 1e-4f));
    }
}
