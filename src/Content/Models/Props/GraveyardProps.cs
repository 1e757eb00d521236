/*
 * Draws graveyard scenery from simple solids standing on the ground at y = 0. Most of it is built
 * once and shared, while Lantern makes a new mesh on each call for the colour of light it is
 * given. DeadTreeShape only draws into a builder, and DeadTree is the mesh made from it alone.
 */
using static Content.Rig;

namespace Content;

/// <summary>What stands in a graveyard.</summary>
public static class GraveyardProps
{
    public const uint Stone = 0xA4AEC4, DarkStone = 0x7C869E, Iron = 0x343A54, DeadWood = 0x54465A;

    /// <summary>
    /// Post and bar lean by the same 4 degrees. The bar sits 0.3 above the post's middle, where
    /// that lean has moved the post by about 0.02, hence its x of -0.02.
    /// </summary>
    public static readonly Mesh Cross = Mesh(m => m
        .Block(DarkStone, new(0, 0.15f, 0), new(0.9f, 0.3f, 0.7f))
        .Block(Stone, new(0, 1, 0), new(0.3f, 1.6f, 0.26f), new(0, 0, 4))
        .Block(Stone, new(-0.02f, 1.3f, 0), new(1.05f, 0.3f, 0.25f), new(0, 0, 4)));

    public static readonly Mesh Headstone = Mesh(m => m
        .Extrude(Stone, new(0, 0, 0.4f),
            [new(-0.5f, 0), new(0.5f, 0), new(0.5f, 0.9f), new(0.26f, 1.2f), new(-0.26f, 1.2f), new(-0.5f, 0.9f)], 0.28f, new(6, 0, 0))
        .Block(DarkStone, new(0, 0.08f, -0.25f), new(0.9f, 0.16f, 1.1f), taper: 0.85f));

    public static readonly Mesh Fence = Mesh(m =>
    {
        m.Block(Iron, new(0, 0.65f, 0), new(2, 0.09f, 0.09f)).Block(DarkStone, new(0, 0.12f, 0), new(2, 0.24f, 0.4f));
        // The spikes stand at x = -0.75, -0.25, 0.25 and 0.75. That leaves 0.25 at each end of the
        // 2 wide rail, so fences set end to end keep the step of 0.5.
        for (int i = 0; i < 4; i++) m.Cone(Iron, new(-0.75f + i * 0.5f, 0.75f, 0), new(0.22f, 1.1f, 0.22f), segments: 4);
    });

    public static readonly Mesh DeadTree = Mesh(DeadTreeShape);

    public static void DeadTreeShape(MeshBuilder m) => m
        .Cone(DeadWood, new(0, 1.6f, 0), new(0.8f, 3.2f, 0.8f), new(0, 0, 5), segments: 5)
        .Cone(DeadWood, new(0.55f, 1.8f, 0.1f), new(0.36f, 1.7f, 0.36f), new(10, 0, -48), segments: 4)
        .Cone(DeadWood, new(-0.6f, 2.1f, -0.2f), new(0.3f, 1.4f, 0.3f), new(-20, 0, 50), segments: 4)
        .Cone(DeadWood, new(0.7f, 2.3f, 0.1f), new(0.18f, 0.9f, 0.18f), segments: 4);

    public static readonly Mesh Cypress = Mesh(m => m
        .Lathe(0x35606A, default, [new(0.3f, 0), new(0.8f, 0.8f), new(0.62f, 2), new(0, 3.6f)], segments: 6, faceted: true));

    /// <summary>
    /// Foot, light and roof are stacked without gaps, at 0 to 0.9, 0.9 to 1.5 and 1.5 to 1.8.
    /// </summary>
    public static Mesh Lantern(uint light) => Mesh(m => m
        .Block(DarkStone, new(0, 0.45f, 0), new(0.7f, 0.9f, 0.7f), taper: 0.75f)
        .Block(Paint.Glowing(light), new(0, 1.2f, 0), new(0.42f, 0.6f, 0.42f))
        .Cone(Iron, new(0, 1.65f, 0), new(0.66f, 0.3f, 0.66f), new(0, 45, 0), segments: 4, faceted: true));
}
