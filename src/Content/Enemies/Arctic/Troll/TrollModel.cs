/*
 * Models the troll, and the flag that is left of it. Build hangs the meshes under "Whole" as named
 * parts, which the clips in TrollMoves turn, move and shrink by those names. Coat, sleeves, fury
 * and boulder are parts of their own because clips hide or reveal them by size, without swapping
 * the model. So the body under the coat must be complete, shorts included.
 */
using static Content.Rig;

namespace Content;

/// <summary>A hunched heap of fur with a nose, and arms to the ground. Under the fur it is pink, and wears striped shorts.</summary>
public static class TrollModel
{
    public const uint Fur = 0x8A4A34;

    const uint Skin = 0xF09A90, Nose = 0xE0506A, Bone = 0xFFF4DC, Soot = 0x33263F;
    const uint Wood = 0x5A3A3A, Ice = 0x8FD8F8, Shorts = 0x2E9C8C;

    static readonly Mesh Trunk = Mesh(m =>
    {
        m.Ball(Skin, new(0, 1.2f, -0.1f), new(2.7f, 2.6f, 2.3f), segments: 12)
            .Ball(EnemyPalette.Shade(Skin, 0.45f), new(0, 0.7f, 0.5f), new(2, 1.7f, 1.7f), segments: 10);
        // The stripes widen upwards, from 2.2 to 2.6. They stand 0.24 apart and are 0.25 high, so
        // they overlap slightly and leave no gap.
        for (int stripe = 0; stripe < 3; stripe++)
        {
            var size = new Vector3(2.2f + 0.2f * stripe, 0.25f, 2.2f + 0.15f * stripe);
            m.Cylinder(stripe == 1 ? Bone : Shorts, new(0, 0.24f * stripe - 0.08f, 0.1f), size);
        }
        // The tilted frame has its origin at the centre of the first ball, so tilting slides a
        // cone along the skin instead of off it.
        foreach (float tilt in new[] { -14f, -40f, -66f })
            m.In(new(0, 1.2f, -0.1f), new(tilt, 0, 0), () => m.Cone(Nose, new(0, 1.4f, 0), new(0.46f, 0.6f, 0.46f), segments: 5));
    });

    /// <summary>
    /// Three rings of locks from dark at the bottom to light at the top, where a smaller droop
    /// makes them stand out further. The ball is larger than the trunk's, 3.4 against 2.7 across,
    /// and covers it until the coat is shrunk away.
    /// </summary>
    static readonly Mesh Coat = Mesh(m =>
    {
        m.Ball(Fur, new(0, 0.2f, -0.3f), new(3.4f, 3, 2.8f), segments: 10, faceted: true);
        Tufts(m, new(0, -0.75f, -0.25f), radius: 1.4f, count: 11, size: 1.3f, EnemyPalette.Shade(Fur, -0.3f));
        Tufts(m, new(0, 0.1f, -0.35f), radius: 1.5f, count: 10, size: 1.2f, Colour.Hex(Fur));
        Tufts(m, new(0, 1.05f, -0.35f), radius: 1.15f, count: 8, size: 1.1f, EnemyPalette.Shade(Fur, 0.25f), droop: 118);
    });

    /// <summary>
    /// Fury is hung on the head without an offset and so shares its origin. Its glowing eyes, 0.46
    /// across, sit over the bone ones of 0.42, so moving these eyes means moving those too.
    /// </summary>
    static readonly Mesh Head = Mesh(m => m
        .Ball(Skin, Vector3.Zero, new(1.6f, 1.4f, 1.35f), segments: 10)
        .Box(EnemyPalette.Shade(Skin, -0.12f), new(0, -0.5f, 0.36f), new(1.5f, 0.5f, 1), bevel: 0.18f)
        .Ball(Nose, new(0, -0.06f, 0.82f), new(0.58f, 0.62f, 0.8f), segments: 8)
        .Mirrored(() => m
            .Ball(Bone, new(0.36f, 0.24f, 0.52f), new(0.42f), segments: 8)
            .Ball(Paint.Plain(Soot), new(0.33f, 0.26f, 0.69f), new(0.18f), segments: 6)
            .Block(Soot, new(0.36f, 0.48f, 0.52f), new(0.6f, 0.15f, 0.22f), new(0, 12, 20))
            .Cone(Bone, new(0.62f, 0.02f, 0.8f), new(0.28f, 0.85f, 0.28f), new(14, 0, -18), segments: 6)
            .Cone(Skin, new(1.02f, 0.2f, -0.05f), new(0.6f, 0.8f, 0.24f), new(0, 0, -72), segments: 5)));

    static readonly Mesh Crown = Mesh(m => m.Crown(Ice));

    /// <summary>His eyes glow, and fire shoots out of his ears: sideways, so that nothing covers his face.</summary>
    static readonly Mesh Fury = Mesh(m => m.Mirrored(() => m
        .Ball(Paint.Glowing(0xFF3A1F), new(0.36f, 0.26f, 0.6f), new(0.46f), segments: 8)
        .Cone(Paint.Glowing(0xFF5224), new(1.75f, 0.35f, -0.3f), new(0.56f, 1.3f, 0.56f), new(0, 0, -78), segments: 5)
        .Cone(Paint.Glowing(0xFFC23A), new(1.6f, 0.38f, -0.1f), new(0.32f, 0.8f, 0.32f), new(0, 0, -78), segments: 5)));

    /// <summary>
    /// The origin is the shoulder and the arm hangs down from it, so a turn swings it from there.
    /// The fist lies at -2.2, which is where Build puts the club.
    /// </summary>
    static readonly Mesh Arm = Mesh(m => m
        .Ball(Skin, Vector3.Zero, new(1.05f), segments: 8)
        .Cylinder(Skin, new(0, -1, 0), new(0.95f, 1.9f, 0.95f), segments: 7, taper: 0.7f)
        .Box(EnemyPalette.Shade(Skin, -0.12f), new(0, -2.2f, 0.1f), new(1.15f, 1, 1.15f), bevel: 0.26f));

    static readonly Mesh Sleeve = Mesh(m =>
    {
        m.Ball(EnemyPalette.Shade(Fur, 0.12f), Vector3.Zero, new(1.5f), segments: 7, rings: 4, faceted: true);
        Tufts(m, new(0, -0.85f, 0), radius: 0.5f, count: 6, size: 1.2f, Colour.Hex(Fur));
    });

    /// <summary>
    /// The outline is given as radius and height, from -0.7 to 2.55. The origin lies in the grip,
    /// so the club turns about the hand that holds it.
    /// </summary>
    static readonly Mesh Club = Mesh(m =>
    {
        m.Lathe(Wood, Vector3.Zero, [new(0.2f, -0.7f), new(0.24f, 0.8f), new(0.6f, 2.1f), new(0.35f, 2.55f)], segments: 7, faceted: true);
        m.Round(5, () => m.Cone(Ice, new(0, 2, 0.72f), new(0.4f, 0.6f, 0.4f), new(80, 0, 0), segments: 4, faceted: true));
    });

    static readonly Mesh Washing = Mesh(m =>
    {
        for (int stripe = 0; stripe < 4; stripe++)
            m.Block(stripe % 2 == 1 ? Bone : Shorts, new(0, -0.32f * stripe, 0), new(2.2f, 0.32f, 0.3f));
        m.Mirrored(() => m
            .Block(Shorts, new(0.62f, -1.28f, 0), new(0.94f, 0.34f, 0.3f))
            .Block(Bone, new(0.62f, -1.56f, 0), new(0.98f, 0.24f, 0.32f)));
    });

    /// <summary>
    /// The sole is at -0.62 - 0.275, about -0.9, and Build hangs the foot at 0.9, so it just meets
    /// the ground. Change one with the other.
    /// </summary>
    static readonly Mesh Foot = Mesh(m => m
        .Box(EnemyPalette.Shade(Skin, -0.12f), new(0, -0.62f, 0.3f), new(0.9f, 0.55f, 1.4f), bevel: 0.2f)
        .Cylinder(Skin, new(0, -0.2f, 0), new(0.7f), segments: 6));

    /// <summary>What is left of it: the club, and the shorts that nobody was to mention.</summary>
    public static SceneObject Flag() => Objects.New("Flag").Holding(
        Part("Club", Club).At(0, 0.6f).Scaled(1.2f), Part("Washing", Washing).At(1.3f, 2.3f, -0.2f).Turned(42, 0, -8));

    /// <summary>
    /// "Whole" lets clips topple or shift the entire figure while the root's own transform stays as
    /// it is. The feet hang beside "Body" and not on it, so they keep their place when the body
    /// sways. "Boulder" is also looked up by the throw.
    /// </summary>
    public static SceneObject Build() => Objects.New("Troll")
        .Holding(Objects.New("Whole").Holding(
            Part("Body", Trunk).At(0, 0.9f).Holding(
                Part("Coat", Coat).At(0, 1.2f),
                Part("Head", Head).At(0, 2.15f, 1.15f).Turned(-22, 0, 0).Scaled(1.15f)
                    .Holding(Part("Crown", Crown).At(0, 0.62f, -0.1f).Scaled(0.85f), Part("Fury", Fury)),
                Shoulder("L", -1).Holding(Part("Boulder", TrollBoulder.Shape).At(0, -3.1f, 0.1f)),
                Shoulder("R", 1).Holding(Part("Club", Club).At(0, -2.2f, 0.1f).Turned(72, 0, 0))),
            Part("FootL", Foot).At(-0.7f, 0.9f),
            Part("FootR", Foot).At(0.7f, 0.9f)))
        .With(new Animator { Graph = TrollMoves.Graph });

    /// <summary>
    /// The sign mirrors place and lean: -1 gives x = -1.65 and -14 degrees. The side completes the
    /// names, such as "ArmL" and "SleeveL", that the clips use.
    /// </summary>
    static SceneObject Shoulder(string side, float sign) =>
        Part($"Arm{side}", Arm).At(1.65f * sign, 1.75f, 0.15f).Turned(-8, 0, 14 * sign)
            .Holding(Part($"Sleeve{side}", Sleeve));

    /// <summary>A ring of hanging locks.</summary>
    static void Tufts(MeshBuilder m, Vector3 at, float radius, int count, float size, Colour colour, float droop = 160) =>
        m.In(at, Vector3.Zero, () => m.Round(count, () => m
            .Cone(colour, new(0, 0, radius), new(0.7f * size, size, 0.45f * size), new(droop, 0, 0), segments: 4,
                faceted: true)));
}
