/*
 * Draws desert scenery as meshes that are built once from simple solids and then shared. Heights
 * count from the ground at y = 0, and a solid's position is its middle, so a change of height also
 * calls for a change of position. Ribs and Wheel are drawn in local frames that place, scale or
 * tilt them as a whole.
 */
using static Content.Rig;

namespace Content;

/// <summary>What the sun has left standing in a desert.</summary>
public static class DesertProps
{
    public const uint Green = 0x4FA870, Sandstone = 0xC8664A, PaleStone = 0xE8A070, Ivory = 0xFBF0D8, Timber = 0x6A4634;
    public const uint Slate = 0x96809A, PaleSlate = 0xB8A2B0;

    /// <summary>
    /// One bar, 1.2 wide, runs through the trunk and carries both arms. They start at about 0.68
    /// but end at 1.52 and 1.28, which keeps the plant uneven.
    /// </summary>
    public static readonly Mesh Cactus = Mesh(m => m
        .Lathe(Green, Vector3.Zero, [new(0.26f, 0), new(0.3f, 1.6f), new(0.12f, 1.9f)], segments: 6)
        .Block(Green, new(0, 0.8f, 0), new(1.2f, 0.28f, 0.28f))
        .Cylinder(Green, new(-0.56f, 1.1f, 0), new(0.36f, 0.85f, 0.36f), segments: 5, taper: 0.7f)
        .Cylinder(Green, new(0.56f, 0.98f, 0), new(0.36f, 0.6f, 0.36f), segments: 5, taper: 0.7f));

    /// <summary>
    /// The layers meet exactly: 0 to 1.1, 1.1 to 1.9 and 1.9 to 2.4. Making one taller means moving
    /// those above it.
    /// </summary>
    public static readonly Mesh Stack = Mesh(m => m
        .Cylinder(0x94505A, new(0, 0.55f, 0), new(2.6f, 1.1f, 2.3f), segments: 6, taper: 0.85f, faceted: true)
        .Cylinder(Sandstone, new(0.1f, 1.5f, 0), new(1.9f, 0.8f, 1.7f), new(0, 25, 0), segments: 6, taper: 0.9f, faceted: true)
        .Cylinder(PaleStone, new(0, 2.15f, 0), new(1.8f, 0.5f, 1.6f), segments: 5, taper: 0.85f, faceted: true));

    public static readonly Mesh Boulder = Mesh(m => m
        .Cylinder(Slate, new(0, 0.35f, 0), new(1.4f, 0.7f, 1.2f), new(6, 0, 5), segments: 5, taper: 0.7f, faceted: true)
        .Cylinder(PaleSlate, new(0.7f, 0.16f, -0.4f), new(0.7f, 0.35f, 0.6f), segments: 5, taper: 0.7f, faceted: true));

    public static readonly Mesh Ribs = Mesh(m => m.Mirrored(() =>
    {
        for (int i = -1; i <= 1; i++)
        {
            // For i = -1, 0 and 1 the scale is 0.85, 1 and 0.85, so the middle pair of ribs is the
            // largest. With the mirrored side that makes six ribs.
            m.In(new(0, 0, i * 0.45f), default, 1 - 0.15f * i * i, () => m
                .Extrude(Ivory, Vector3.Zero, [new(0.4f, 0), new(0.6f, 0), new(0.68f, 0.55f), new(0.15f, 1.1f), new(0.48f, 0.52f)], 0.14f));
        }
    }));

    /// <summary>A piece of a city's wall, one cell long, with a blue merlon.</summary>
    public static readonly Mesh Rampart = Mesh(m => m
        .Block(0x9C7484, new(0, 0.4f, 0), new(0.95f, 0.8f, 1), taper: 0.9f)
        .Block(0xE6CDB4, new(0, 1.05f, 0), new(0.7f, 0.55f, 0.62f), taper: 0.92f)
        .Cone(0x4FB8B0, new(0, 1.55f, 0), new(0.84f, 0.5f, 0.84f), segments: 4, faceted: true));

    /// <summary>
    /// Each bar spans the whole wheel, so three of them at 0, 60 and 120 degrees give six spokes.
    /// The tilt sinks the lower edge into the ground.
    /// </summary>
    public static readonly Mesh Wheel = Mesh(m => m.In(new(0, 0.2f, 0), new(-55, 0, 0), () => m
        .Torus(Timber, Vector3.Zero, new(1.5f, 0.2f, 1.5f), segments: 10, sides: 3)
        .Block(Timber, Vector3.Zero, new(1.3f, 0.1f, 0.1f))
        .Block(Timber, Vector3.Zero, new(1.3f, 0.1f, 0.1f), new(0, 60, 0))
        .Block(Timber, Vector3.Zero, new(1.3f, 0.1f, 0.1f), new(0, 120, 0))));
}
