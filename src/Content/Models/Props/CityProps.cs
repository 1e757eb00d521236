/*
 * Draws street scenery, some as meshes built once and some by methods that take colours. Car, Sign
 * and Building make a new mesh on each call, so keep the result rather than asking again. CarShape
 * and SignShape hold the drawing itself and work on any builder, which lets CityObstacles reuse
 * them.
 */
using static Content.Rig;

namespace Content;

/// <summary>What is left in the streets of an abandoned city.</summary>
public static class CityProps
{
    public const uint Concrete = 0xC2C6D6, Steel = 0x3C425C, Glass = 0x2C3452, Stripe = 0xE0B040, LitWindow = 0xF0D49A;

    public static readonly Mesh Roadblock = Mesh(m =>
    {
        m.Block(Concrete, new(0, 0.35f, 0), new(1.8f, 0.7f, 0.6f), taper: 0.85f);
        // The stripes lie at x = -0.52, 0 and 0.52, at a height 0.01 above the block's top of 0.7
        // so that the two surfaces don't flicker. The taper leaves that top 0.6 × 0.85 = 0.51
        // deep, just enough for stripes of 0.5.
        for (int i = -1; i <= 1; i++) m.Quad(Stripe, new(i * 0.52f, 0.71f, 0), new(0.26f, 0.5f));
    });

    public static readonly Mesh BrokenLamp = Mesh(m => m
        .Block(Concrete, new(0, 0.15f, 0), new(0.6f, 0.3f, 0.6f))
        .Block(Steel, new(0, 1.1f, 0), new(0.16f, 2, 0.16f))
        .Block(Steel, new(0.35f, 1.95f, 0), new(0.85f, 0.14f, 0.14f), new(0, 0, -25))
        .Block(Concrete, new(0.8f, 1.62f, 0), new(0.5f, 0.18f, 0.34f), new(0, 0, -55)));

    public static Mesh Car(uint paint) => Mesh(m => CarShape(m, paint));

    /// <summary>
    /// Each cylinder is 1.1 long across a body 1 wide, so it shows as a wheel on both sides;
    /// Mirrored adds the second axle.
    /// </summary>
    public static void CarShape(MeshBuilder m, uint paint) => m
        .Box(paint, new(0, 0.42f, 0), new(2, 0.48f, 1), bevel: 0.12f)
        .Block(Glass, new(-0.15f, 0.82f, 0), new(1.15f, 0.36f, 0.9f), taper: 0.78f)
        .Block(paint, new(-0.15f, 1.02f, 0), new(0.88f, 0.06f, 0.7f))
        .Mirrored(() => m.Cylinder(Steel, new(0.6f, 0.22f, 0), new(0.48f, 1.1f, 0.48f), Forwards, segments: 6));

    public static Mesh Sign(uint neon) => Mesh(m => SignShape(m, neon));

    public static void SignShape(MeshBuilder m, uint neon) => m
        .Block(Steel, new(0, 0.8f, 0), new(0.2f, 1.6f, 0.2f))
        .In(new(0, 1.9f, 0), new(-40, 0, 0), () => m
            .Block(Steel, Vector3.Zero, new(1.8f, 0.16f, 1.1f))
            .Quad(Paint.Glowing(neon), new(-0.2f, 0.1f, 0), new(0.9f, 0.22f))
            .Disc(Paint.Glowing(neon), new(0.42f, 0.1f, 0), new(0.7f), new(0, 90, 0), segments: 3));

    public static Mesh Building(uint wall, uint neon) => Mesh(m =>
    {
        m.Block(wall, new(0, 1.2f, 0), new(2.2f, 2.4f, 2.2f))
            .Quad(Steel, new(0, 2.41f, 0), new(1.85f))
            .Block(Concrete, new(0.4f, 2.55f, 0.3f), new(0.6f, 0.3f, 0.5f));
        for (int side = 0; side < 4; side++) m.In(Vector3.Zero, new(0, side * 90, 0), () => Front(m, neon));
    });

    /// <summary>
    /// Turning by -90 about x stands the flat quads up against the wall, so their z becomes height:
    /// 1.4 puts a window 1.4 above the ground. The offset of -1.11 keeps them 0.01 outside the wall
    /// at -1.1.
    /// </summary>
    static void Front(MeshBuilder m, uint neon) => m.In(new(0, 0, -1.11f), new(-90, 0, 0), () => m
        .Quad(Paint.Glowing(neon), new(0, 0, 2.1f), new(1.8f, 0.12f))
        .Quad(Paint.Glowing(LitWindow, 0.6f), new(-0.5f, 0, 1.4f), new(0.5f, 0.6f))
        .Quad(Glass, new(0.5f, 0, 1.4f), new(0.5f, 0.6f)));
}
