/*
 * Models the core, the gun pit and the barracks in code, each mesh being built once in a static
 * field and shared by the objects made from it. The three public methods join the meshes into
 * named parts. Parts that pass through FromLevel start inactive and carry a LevelPart, by which
 * BuildingGrowth finds them and lets them grow when the building reaches that level.
 */
using static Content.Livery;
using static Content.Rig;

namespace Content;

/// <summary>The buildings of a base. Parts named after a level appear with it.</summary>
static class BuildingModels
{
    const uint Hull = 0xE8ECF8, Trim = 0x2F7FE8, Dark = 0x2A3152, Steel = 0xC8D3F0, Energy = 0x58D4FF;

    static readonly Mesh Foot = Mesh(m => m
        .Cylinder(Slate, new(0, 0.16f, 0), new(3.1f, 0.32f, 3.1f), segments: 6, taper: 0.9f, faceted: true)
        .Round(3, () => m.Block(Hull, new(0, 0.5f, 1.02f), new(0.5f, 0.9f, 0.5f), new(-16, 0, 0), taper: 0.7f))
        .Torus(Paint.Glowing(Energy), new(0, 0.34f, 0), new(2.3f, 0.07f, 2.3f), segments: 18, sides: 3));

    static readonly Mesh Tower = Mesh(m => m
        .Cylinder(Hull, new(0, 0.95f, 0), new(1.35f, 1.3f, 1.35f), segments: 6, taper: 0.72f, faceted: true)
        .Cylinder(Trim, new(0, 1.5f, 0), new(1.22f, 0.26f, 1.22f), segments: 6)
        .Cylinder(Dark, new(0, 1.72f, 0), new(0.8f, 0.2f, 0.8f), segments: 6));

    /// <summary>
    /// The profile runs from tip to tip through the widest point, centred on the origin, so the
    /// crystal turns in place and Core alone decides its height.
    /// </summary>
    static readonly Mesh Heart = Mesh(m => m.Lathe(
        new Paint(Colour.Hex(Energy), Glow: 0.75f), Vector3.Zero, [new(0, -0.62f), new(0.4f, 0), new(0, 0.62f)],
        segments: 6, faceted: true));

    /// <summary>
    /// The turn of 60 degrees sets the three pylons, 120 degrees apart, midway between the three
    /// legs of Foot.
    /// </summary>
    static readonly Mesh Pylons = Mesh(m => m.Round(3, () => m.In(default, new(0, 60, 0), () => m
        .Cylinder(Steel, new(0, 0.85f, 1.12f), new(0.24f, 1.5f, 0.24f), new(12, 0, 0), segments: 5)
        .Ball(Paint.Glowing(Energy), new(0, 1.66f, 1.28f), new(0.36f), segments: 6))));

    /// <summary>
    /// The gems sit at 0.95, half the ring's width of 1.9, and so on the ring itself.
    /// </summary>
    static readonly Mesh Orbit = Mesh(m => m
        .Torus(new Paint(Colour.Hex(Gold), Glow: 0.3f), Vector3.Zero, new(1.9f, 0.1f, 1.9f), segments: 18, sides: 4)
        .Round(3, () => m.Lathe(Paint.Glowing(Energy), new(0, 0, 0.95f), [new(0, -0.26f), new(0.15f, 0), new(0, 0.26f)], segments: 4)));

    static readonly Mesh Emplacement = Mesh(m => m
        .Cylinder(Slate, new(0, 0.08f, 0), new(2.5f, 0.16f, 2.5f), segments: 8, taper: 0.94f, faceted: true)
        .Round(8, () => m.Box(Hull, new(0, 0.3f, 1.1f), new(0.72f, 0.34f, 0.26f), bevel: 0.07f)));

    /// <summary>
    /// The hull's front lies at 0.1 - 0.85 = -0.75 and the gate reaches from there to -0.89, so it
    /// stands out from the wall instead of vanishing in it.
    /// </summary>
    static readonly Mesh Hangar = Mesh(m => m
        .Block(Slate, new(0, 0.08f, 0), new(2.6f, 0.16f, 2.3f))
        .Box(Hull, new(0, 0.78f, 0.1f), new(2.1f, 1.3f, 1.7f), bevel: 0.14f, taper: 0.88f)
        .Box(Trim, new(0, 1.5f, 0.1f), new(1.5f, 0.24f, 1.2f), bevel: 0.08f)
        .Block(Dark, new(0, 0.6f, -0.82f), new(1.2f, 0.96f, 0.14f))
        .Block(Paint.Glowing(0xFFC24A), new(0, 1.16f, -0.84f), new(1.2f, 0.1f, 0.1f)));

    static readonly Mesh Chimneys = Mesh(m => m.Mirrored(() => m
        .Cylinder(Steel, new(0.6f, 1.8f, 0.5f), new(0.34f, 0.9f, 0.34f), segments: 6)
        .Cylinder(Paint.Glowing(0xFFC24A), new(0.6f, 2.26f, 0.5f), new(0.26f, 0.06f, 0.26f), segments: 6)));

    /// <summary>
    /// The inner side is at 1.32 - 0.3 = 1.02, just within the hull's half width of 1.05, which
    /// leaves no gap.
    /// </summary>
    static readonly Mesh Wings = Mesh(m => m.Mirrored(() => m
        .Box(Hull, new(1.32f, 0.5f, 0.2f), new(0.6f, 0.84f, 1.2f), bevel: 0.1f, taper: 0.85f)
        .Block(new Paint(Colour.Hex(Gold), Glow: 0.2f), new(1.32f, 0.96f, 0.2f), new(0.5f, 0.1f, 1))));

    /// <summary>
    /// The clip finds its targets by name, so "Heart" and "Orbit" must match the parts in Core.
    /// Whole turns of 360 degrees end where they began, which hides the seam of the loop.
    /// </summary>
    static readonly AnimationGraph Hovering = new(AnimationClip.Loop("Hover", 4)
        .Turn("Heart", Beat.Roll, y: 360).Move("Heart", Beat.Swell.Times(2), y: 0.16f).Turn("Orbit", Beat.Roll, y: -360));

    /// <summary>
    /// Heart and Orbit share the height 2.5, so the ring circles the crystal's middle.
    /// </summary>
    public static SceneObject Core() => Objects.New("Core").With(new Animator { Graph = Hovering }).Holding(
        Part("Foot", Foot),
        Part("Tower", Tower),
        Part("Heart", Heart).At(0, 2.5f),
        Part("Pylons", Pylons).FromLevel(1),
        Part("Orbit", Orbit).At(0, 2.5f).FromLevel(2));

    public static SceneObject GunPit() => Part("GunPit", Emplacement);

    public static SceneObject Barracks() => Part("Barracks", Hangar).Holding(
        Part("Chimneys", Chimneys).FromLevel(1), Part("Wings", Wings).FromLevel(2));

    /// <summary>
    /// The part keeps its full scale while inactive: BuildingGrowth reads that scale as the goal
    /// before it shrinks the part to zero.
    /// </summary>
    static SceneObject FromLevel(this SceneObject part, int level) => part.Inactive().With(new LevelPart { From = level });
}
