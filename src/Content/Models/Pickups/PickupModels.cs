/*
 * Builds the scene objects of the pickups from meshes that are made once and held in static
 * fields. Each public method picks a mesh and sends it through Turning, Still or Rare, which all
 * end in CrystalModel.Floating and so share its bobbing and its "Drop" hop. The names of the parts
 * steer the motion: a mesh named "Facets" turns, one named "Shape" only bobs. Still adds an empty
 * "Facets" to give the turning clip its target, and holds the ring outside the moving "Crystal" so
 * that it stays on the ground.
 */
using static Content.Rig;

namespace Content;

/// <summary>What lies on the field, each known by its outline. All but the kamikaze's bomb glow green to cyan.</summary>
public static class PickupModels
{
    public const uint Mint = 0x4CF58A, Gold = 0xFFD23E, Jewel = 0xD86BFF, Danger = 0xFF4A2A;
    const uint White = 0xF6FAFF, Teal = 0x0FA89A, Iron = 0x2C3350, Steel = 0x8793B8, Cyan = CrystalModel.Cyan;

    static readonly Mesh Cluster = Mesh(m => m
        .Lathe(Lit(0x7CFFE0), Vector3.Zero, [new(0, -0.6f), new(0.38f, -0.05f), new(0.3f, 0.3f), new(0, 0.7f)], segments: 6, faceted: true)
        .Mirrored(() => m.In(new(0.42f, -0.15f, 0), new(0, 0, -35), () => m
            .Lathe(Lit(Cyan), Vector3.Zero, [new(0, -0.3f), new(0.17f, 0), new(0, 0.4f)], segments: 5, faceted: true))));

    /// <summary>
    /// The two bars of the cross are 0.44 deep and the box 0.4, so they stand out by 0.02 at front
    /// and back. At 0.4 or less they would sink into the box.
    /// </summary>
    static readonly Mesh Kit = Mesh(m => m
        .Box(Lit(White), Vector3.Zero, new(0.95f, 0.8f, 0.4f), bevel: 0.14f)
        .Box(Steel, new(0, 0.45f, 0), new(0.42f, 0.14f, 0.14f), bevel: 0.04f)
        .Block(Paint.Glowing(0x16C95A, 0.4f), Vector3.Zero, new(0.58f, 0.2f, 0.44f))
        .Block(Paint.Glowing(0x16C95A, 0.4f), Vector3.Zero, new(0.2f, 0.58f, 0.44f)));

    /// <summary>
    /// Only the half with x from 0 to 0.5 is drawn, and Mirrored adds the other. The outline must
    /// begin and end at x = 0, or a gap opens where the halves meet.
    /// </summary>
    static readonly Mesh Horseshoe = Mesh(m => m.Mirrored(() => m
        .Extrude(Lit(Teal), Vector3.Zero,
            [new(0, -0.5f), new(0.26f, -0.43f), new(0.44f, -0.25f), new(0.5f, 0), new(0.5f, 0.22f),
                new(0.2f, 0.22f), new(0.2f, -0.04f), new(0.13f, -0.16f), new(0, -0.2f)], 0.28f)
        .Block(Lit(White), new(0.35f, 0.36f, 0), new(0.3f, 0.28f, 0.28f))
        .Ball(Paint.Glowing(Cyan), new(0.35f, 0.64f, 0), new(0.16f), segments: 6)));

    static readonly Mesh Bolt = Mesh(m => m.Extrude(Lit(0xD6FFF4), Vector3.Zero,
        [new(-0.18f, -0.66f), new(0.42f, 0.16f), new(0.08f, 0.16f), new(0.24f, 0.66f), new(-0.42f, -0.12f), new(-0.06f, -0.12f)], 0.22f));

    static readonly Mesh Arrow = Mesh(m => m.Extrude(Lit(Cyan), Vector3.Zero,
        [new(-0.22f, -0.55f), new(0.22f, -0.55f), new(0.22f, 0), new(0.55f, 0), new(0, 0.65f), new(-0.55f, 0), new(-0.22f, 0)], 0.26f));

    /// <summary>
    /// Forwards lays the cylinder's axis along z, so its height of 0.14 becomes the coin's
    /// thickness. The bar is 0.16 deep and so shows on both faces as the coin turns.
    /// </summary>
    static readonly Mesh Disc = Mesh(m => m
        .Cylinder(Lit(Gold), Vector3.Zero, new(0.7f, 0.14f, 0.7f), Forwards)
        .Block(Paint.Plain(0xE08A1E), Vector3.Zero, new(0.12f, 0.36f, 0.16f)));

    static readonly Mesh Brilliant = Mesh(m => m
        .Lathe(Lit(Jewel), Vector3.Zero, [new(0, -0.38f), new(0.4f, 0.1f), new(0.24f, 0.3f)], segments: 6, faceted: true));

    static readonly Mesh FriendlyShell = Shell(Iron, Cyan);
    internal static readonly Mesh HostileShell = Shell(0x1E1A2C, 0xFF7A2E);

    static readonly Mesh Ring = Mesh(m => m.Torus(Paint.Glowing(Mint), Vector3.Zero, new(1.5f, 0.07f, 1.5f), segments: 16, sides: 3));
    /// <summary>
    /// Wider than Ring, 1.7 against 1.5, and in the colour of danger, so the hostile bomb differs
    /// on the ground too.
    /// </summary>
    static readonly Mesh WarningRing =
        Mesh(m => m.Torus(Paint.Glowing(Danger), Vector3.Zero, new(1.7f, 0.09f, 1.7f), segments: 14, sides: 3));

    public static SceneObject BigCrystal() => Turning("BigGem", Cluster);
    /// <summary>
    /// The size scales the whole object, ring included: at 2 the ring grows from 1.5 to 3 wide.
    /// </summary>
    public static SceneObject Medkit(float size) => Rare("Medkit", Kit).Scaled(size);
    public static SceneObject Magnet() => Rare("Magnet", Horseshoe);
    public static SceneObject Bomb() => Rare("Bomb", FriendlyShell);
    public static SceneObject Kamikaze() => Still("Kamikaze", HostileShell, WarningRing);
    public static SceneObject Lightning() => Rare("Lightning", Bolt);
    public static SceneObject LevelUp() => Rare("LevelUp", Arrow);
    public static SceneObject Coin(float size) => Turning("Coin", Disc).Scaled(size);
    public static SceneObject Diamond() => Turning("Diamond", Brilliant);

    static Paint Lit(uint rgb) => new(Colour.Hex(rgb), Glow: 0.3f);

    /// <summary>
    /// One shape serves both bombs, so a change here alters friend and foe alike; only the colours
    /// of body and light differ. The pale highlight has its centre about 0.44 from the middle, just
    /// inside the ball's radius of 0.46, so only its outer part shows.
    /// </summary>
    static Mesh Shell(uint body, uint light) => Mesh(m => m
        .Ball(body, Vector3.Zero, new(0.92f), segments: 12)
        .Torus(Paint.Glowing(light), Vector3.Zero, new(0.98f, 0.1f, 0.98f), new(0, 0, -25), segments: 12, sides: 4)
        .Ball(Paint.Plain(White), new(-0.2f, 0.22f, -0.33f), new(0.14f), segments: 6)
        .Cylinder(Steel, new(0.2f, 0.45f, 0), new(0.3f, 0.2f, 0.3f), new(0, 0, -25), segments: 8)
        .Cylinder(White, new(0.3f, 0.62f, 0), new(0.08f, 0.24f, 0.08f), new(0, 0, -35), segments: 5)
        .Ball(Paint.Glowing(light), new(0.4f, 0.76f, 0), new(0.26f), segments: 6));

    /// <summary>
    /// The part must be called "Facets", as that is the name the looping clip turns.
    /// </summary>
    static SceneObject Turning(string name, Mesh mesh) => CrystalModel.Floating(name, Part("Facets", mesh).At(0, 0.1f));

    /// <summary>Flat things keep their face to the camera.</summary>
    /// <param name="ring">Marks it on the ground.</param>
    static SceneObject Still(string name, Mesh mesh, Mesh ring) =>
        CrystalModel.Floating(name, Part("Shape", mesh).At(0, 0.25f), Objects.New("Facets")).Holding(Part("Ring", ring).At(0, 0.06f));

    /// <summary>Worth a detour.</summary>
    static SceneObject Rare(string name, Mesh mesh) => Still(name, mesh, Ring);
}
