/*
 * Shapes Rocky from static meshes and joins them in Build, with ArmOf making either arm. It sets
 * up "Body", "Top" and the animator itself instead of calling Figure and Top in RobotParts, so a
 * change to those helpers does not reach it. The names must still be the shared ones: the clips in
 * RockyMoves and RobotMoves address "Body", "Hips", "Eyes" and the limbs by them.
 */
using static Content.Rig;

namespace Content;

/// <summary>The reliable friend: a square chest, two arm cannons, short legs. "Top" is free to be turned towards the aim.</summary>
public static class RockyModel
{
    /// <summary>
    /// Steel and Glass have the same values as in RobotParts but are separate constants; to
    /// recolour all robots alike, change both.
    /// </summary>
    const uint Blue = 0x2F7FE8, Sky = 0x63B0FF, Slate = 0x323C5E, Steel = 0x8793B8, Cream = 0xF2F4FA, Amber = 0xFFB23E, Glass = 0x141A33;

    /// <summary>
    /// Has to stay above the meshes, which read it while static fields are set in order.
    /// </summary>
    static readonly Paint Lamp = Paint.Glowing(0x5CEBFF);

    /// <summary>
    /// Hangs from the hip at zero. The sole ends at -0.79 - 0.06 = -0.85, and Build hangs the leg
    /// at 0.85, so the foot meets the ground exactly.
    /// </summary>
    static readonly Mesh Leg = Mesh(m => m
        .Box(Slate, new(0, -0.22f, 0), new(0.3f, 0.56f, 0.32f))
        .Box(Sky, new(0, -0.3f, 0.16f), new(0.32f, 0.26f, 0.16f), turn: new(-10, 0, 0))
        .Box(Blue, new(0, -0.58f, 0.06f), new(0.56f, 0.36f, 0.76f), bevel: 0.1f, taper: 0.8f)
        .Box(Cream, new(0, -0.66f, 0.38f), new(0.46f, 0.2f, 0.22f), bevel: 0.07f)
        .Box(Slate, new(0, -0.79f, 0.08f), new(0.6f, 0.12f, 0.86f), bevel: 0.04f));

    static readonly Mesh Hips = Mesh(m => m
        .Box(Slate, new(0, 0, 0), new(0.86f, 0.28f, 0.54f), bevel: 0.08f)
        .Box(Steel, new(0, -0.03f, 0.26f), new(0.3f, 0.26f, 0.12f), bevel: 0.04f));

    /// <summary>
    /// The chest lamp is built in layers, each narrower and further forwards: the cream rim ends at
    /// z = 0.54, the glass at 0.55 and the ball at 0.61. Otherwise the outer layer would hide the
    /// inner ones. The lamps on the back pipes sit at the tilted ends: 0.31 along a 14 degree slope
    /// from (0.72, -0.72) gives about (1.02, -0.795) in y and z.
    /// </summary>
    static readonly Mesh Chest = Mesh(m => m
        .Cylinder(Steel, new(0, 0.04f, 0), new(0.62f, 0.2f, 0.5f))
        .Box(Blue, new(0, 0.52f, 0), new(1.14f, 0.84f, 0.86f), bevel: 0.15f, taper: 1.18f)
        .Box(Slate, new(0, 0.95f, 0.02f), new(0.6f, 0.1f, 0.56f), bevel: 0.04f)
        .Cylinder(Cream, new(0, 0.52f, 0.47f), new(0.56f, 0.14f, 0.56f), Forwards, segments: 16, bevel: 0.04f)
        .Cylinder(Paint.Plain(Glass), new(0, 0.52f, 0.5f), new(0.42f, 0.1f, 0.42f), Forwards, segments: 16)
        .Ball(Lamp, new(0, 0.52f, 0.54f), new(0.3f, 0.3f, 0.14f))
        .Box(Slate, new(0, 0.56f, -0.54f), new(0.8f, 0.62f, 0.3f), bevel: 0.08f)
        .Mirrored(() => m
            .Block(Paint.Plain(Amber), new(0.41f, 0.72f, 0.475f), new(0.16f, 0.06f, 0.04f))
            .Block(Paint.Plain(Slate), new(0.4f, 0.42f, 0.45f), new(0.14f, 0.04f, 0.04f))
            .Block(Paint.Plain(Slate), new(0.39f, 0.34f, 0.445f), new(0.14f, 0.04f, 0.04f))
            .Cylinder(Steel, new(0.26f, 0.72f, -0.72f), new(0.28f, 0.62f, 0.28f), new(-14, 0, 0), segments: 10)
            .Cylinder(Lamp, new(0.26f, 1.02f, -0.795f), new(0.18f, 0.05f, 0.18f), new(-14, 0, 0), segments: 10)));

    /// <summary>
    /// The aerial comes after Mirrored and not inside it, so it stands on one side of the head. Its
    /// ball is placed by hand at the tip of the rod, which leans by 8 degrees; change the lean and
    /// the ball must move too.
    /// </summary>
    static readonly Mesh Head = Mesh(m => m
        .Box(Blue, new(0, 0.28f, 0), new(0.86f, 0.58f, 0.72f), bevel: 0.14f, taper: 0.92f)
        .Box(Glass, new(0, 0.27f, 0.33f), new(0.66f, 0.32f, 0.12f), bevel: 0.05f)
        .Box(Cream, new(0, 0.55f, 0.02f), new(0.2f, 0.12f, 0.66f), bevel: 0.04f)
        .Mirrored(() => m.Cylinder(Amber, new(0.44f, 0.27f, 0), new(0.3f, 0.12f, 0.3f), new(0, 0, 90), segments: 10))
        .Cylinder(Slate, new(0.46f, 0.6f, -0.02f), new(0.04f, 0.44f, 0.04f), new(0, 0, -8), segments: 5)
        .Ball(Lamp, new(0.495f, 0.85f, -0.02f), new(0.12f), segments: 8));

    /// <summary>
    /// Set by Build at z = 0.38, the eyes reach 0.41 and so stand out from the glass, which ends at
    /// 0.39.
    /// </summary>
    static readonly Mesh Eyes = Mesh(m => m.Mirrored(() => m.Box(Lamp, new(0.15f, 0, 0), new(0.13f, 0.19f, 0.06f), bevel: 0.028f)));

    /// <summary>
    /// Centred on x = 0 so that it fits either shoulder. The steel strut reaches down to -0.43 and
    /// into the cannon, whose top lies at -0.52 + 0.21 = -0.31.
    /// </summary>
    static readonly Mesh Arm = Mesh(m => m
        .Cylinder(Slate, new(0, 0.08f, 0), new(0.26f, 0.64f, 0.26f), new(0, 0, 90), segments: 8)
        .Box(Blue, new(0, 0.08f, 0), new(0.54f, 0.5f, 0.7f), bevel: 0.14f, taper: 0.86f)
        .Box(Cream, new(0, -0.12f, 0), new(0.6f, 0.14f, 0.76f), bevel: 0.05f)
        .Box(Steel, new(0, -0.26f, -0.04f), new(0.24f, 0.34f, 0.26f), bevel: 0.04f));

    /// <summary>
    /// Apart from the arm so that the recoil can slide and swell it alone. The glowing bore ends at
    /// 0.905, just behind the muzzle at 0.92.
    /// </summary>
    static readonly Mesh Cannon = Mesh(m => m
        .Box(Sky, new(0, 0, 0.06f), new(0.46f, 0.42f, 0.66f), bevel: 0.11f)
        .Cylinder(Slate, new(0, 0, 0.56f), new(0.3f, 0.44f, 0.3f), Forwards, segments: 10)
        .Cylinder(Amber, new(0, 0, 0.47f), new(0.35f, 0.07f, 0.35f), Forwards, segments: 10)
        .Cylinder(Steel, new(0, 0, 0.8f), new(0.4f, 0.18f, 0.4f), Forwards, bevel: 0.04f)
        .Cylinder(Lamp, new(0, 0, 0.88f), new(0.21f, 0.05f, 0.21f), Forwards, segments: 10));

    /// <summary>
    /// Legs and hips are neighbours under "Body": a jump lifts them together, a bounce of the hips
    /// lifts the upper body alone, and a turn of "Top" leaves the legs facing ahead.
    /// </summary>
    public static SceneObject Build() => Objects.New("Rocky")
        .Holding(Objects.New("Body").Holding(
            Part("LegL", Leg).At(-0.38f, 0.85f),
            Part("LegR", Leg).At(0.38f, 0.85f),
            Part("Hips", Hips).At(0, 0.88f).Holding(
                Objects.New("Top").At(0, 0.1f).Holding(
                    Part("Chest", Chest).Holding(
                        Part("Head", Head).At(0, 0.98f, 0.04f).Holding(Part("Eyes", Eyes).At(0, 0.28f, 0.38f)),
                        ArmOf("L", -0.94f),
                        ArmOf("R", 0.94f))))))
        .With(new Animator { Graph = RockyMoves.Graph });

    /// <summary>
    /// The side goes into the names and x alone places the arm, so "L" has to come with a negative
    /// x. The muzzle hangs on the cannon and moves back with it in the recoil.
    /// </summary>
    static SceneObject ArmOf(string side, float x) => Part($"Arm{side}", Arm).At(x, 0.7f).Holding(
        Part($"Cannon{side}", Cannon).At(0, -0.52f, 0.08f).Holding(Objects.New($"Muzzle{side}").At(0, 0, 0.92f)));
}
