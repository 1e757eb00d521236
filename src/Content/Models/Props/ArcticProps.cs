/*
 * Draws the snow scenery from simple solids, with heights counted from the ground at y = 0. The
 * static meshes are built once for reuse. FirShape and Cluster draw into a builder handed to them
 * instead, so that ArcticObstacles can place the same shapes, scaled and turned, inside larger
 * ones.
 */
using static Content.Rig;

namespace Content;

/// <summary>What sticks out of the snow.</summary>
public static class ArcticProps
{
    public const uint Snow = 0xF6FBFF, Ice = 0x8CCDF4, DeepIce = 0x62AEE6, Hull = 0x6C7690;

    public static readonly Mesh Drift = Mesh(m => m
        .Ball(Snow, new(0, 0.1f, 0), new(1.8f, 1, 1.4f), segments: 8)
        .Ball(Snow, new(0.7f, 0.05f, -0.35f), new(1, 0.6f, 0.9f), segments: 6));

    public static readonly Mesh Spikes = Mesh(Cluster);
    /// <summary>
    /// The same cluster at half size, about 1.5 high instead of 3, turned by 70 degrees to show
    /// other sides.
    /// </summary>
    public static readonly Mesh Shards = Mesh(m => m.In(Vector3.Zero, new(0, 70, 0), 0.5f, () => Cluster(m)));

    public static readonly Mesh SnowyFir = Mesh(FirShape);

    /// <summary>
    /// Eight sides lie 45 degrees apart, so turning the middle cone by 22 sets its edges about
    /// halfway between those of its neighbours.
    /// </summary>
    public static void FirShape(MeshBuilder m) => m
        .Cone(0x3C7C84, new(0, 1, 0), new(2.3f, 1.6f, 2.3f), segments: 8, faceted: true)
        .Cone(0x9CC8D4, new(0, 1.85f, 0), new(1.8f, 1.4f, 1.8f), new(0, 22, 0), segments: 8, faceted: true)
        .Cone(Snow, new(0, 2.6f, 0), new(1.2f, 1.2f, 1.2f), segments: 8, faceted: true);

    public static readonly Mesh CrashedDrone = Mesh(m => m
        .Ball(Snow, Vector3.Zero, new(1.5f, 0.5f, 1.3f), segments: 6)
        .In(new(0, 0.45f, 0), new(-18, 0, 24), () => m
            .Box(Hull, Vector3.Zero, new(0.8f, 0.45f, 0.9f), bevel: 0.12f)
            .Block(0xE0A040, Vector3.Zero, new(1.8f, 0.12f, 0.22f))
            .Torus(Hull, new(0.95f, 0.08f, 0), new(0.8f, 0.14f, 0.8f), segments: 8, sides: 3)));

    public static void Cluster(MeshBuilder m) => m
        .Cone(Ice, new(0, 1.5f, 0), new(1.3f, 3.1f, 1.3f), new(0, 0, 6), segments: 5, faceted: true)
        .Cone(DeepIce, new(0.75f, 0.8f, -0.2f), new(0.9f, 1.9f, 0.9f), new(0, 0, -22), segments: 5, faceted: true)
        .Cone(0xBCE6FC, new(-0.65f, 0.6f, -0.4f), new(0.8f, 1.5f, 0.8f), new(-14, 0, 26), segments: 4, faceted: true);
}
