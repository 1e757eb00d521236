/*
 * Builds a six-legged robot with a turret from meshes made once and shared. The legs are set round
 * the root, beside the hips and not under them, so a movement of the hips leaves the feet where
 * they are. The turret, its gun and the muzzle hang from the hips. LegYaws decides both where a
 * leg stands and, by its index, what its part is called.
 */
using static Content.Rig;
using static Content.RobotParts;

namespace Content;

/// <summary>The robot called Spider: a low body on six legs, and a turret that turns alone.</summary>
static class SpiderBotModel
{
    /// <summary>Degrees from the front to each leg, clockwise: every other one steps together.</summary>
    public static readonly float[] LegYaws = [44, 92, 140, -140, -92, -44];

    const uint Green = 0x22C879, Leaf = 0x62F0A4, Pale = 0xEDFFF2, Graphite = 0x2A3047;

    static readonly Paint Lamp = Paint.Glowing(0xCCFF5A);

    /// <summary>
    /// Drawn with z pointing away from the body, so one mesh serves all six legs. The foot ends 0.8
    /// below the origin, which is the height of the socket in LegAt, and so it just touches the
    /// ground.
    /// </summary>
    static readonly Mesh Leg = Mesh(m => m
        .Ball(Steel, Vector3.Zero, new(0.32f), segments: 8)
        .Rod(Graphite, Vector3.Zero, new(0, 0.36f, 0.52f), 0.19f)
        .Cylinder(Pale, new(0, 0.36f, 0.52f), new(0.28f, 0.3f, 0.28f), Across, segments: 10)
        .Beam(Green, new(0, -0.34f, 0.82f), new(0, 0.42f, 0.6f), 0.2f, taper: 1.6f)
        .Block(Lamp, new(0, 0.14f, 0.83f), new(0.07f, 0.26f, 0.03f), new(-12, 0, 0))
        .Rod(Graphite, new(0, -0.3f, 0.81f), new(0, -0.8f, 0.9f), 0.19f, taper: 0.3f));

    static readonly Mesh Hull = Mesh(m => m
        .Cylinder(Graphite, new(0, -0.16f, 0), new(1, 0.34f, 1.1f), bevel: 0.08f, taper: 1.2f)
        .Box(Green, new(0, 0.14f, 0.08f), new(1.2f, 0.58f, 1.36f), bevel: 0.22f, taper: 0.86f)
        .Ball(Graphite, new(0, 0.22f, -0.82f), new(0.92f, 0.72f, 0.9f))
        .Torus(Lamp, new(0, 0.22f, -0.9f), new(0.95f, 0.06f, 0.75f), Forwards, segments: 16, sides: 4)
        .Box(Glass, new(0, 0.12f, 0.66f), new(0.84f, 0.34f, 0.22f), bevel: 0.1f)
        .Cylinder(Graphite, new(0, 0.48f, 0), new(0.66f, 0.14f, 0.66f))
        .Mirrored(() => m.Rod(Steel, new(0.24f, -0.1f, 0.66f), new(0.14f, -0.42f, 0.84f), 0.15f, taper: 0.2f)));

    /// <summary>
    /// They sit on the front of the hull's glass: that box is 0.22 deep about z 0.66, so its face
    /// is at 0.77, where Build puts this part.
    /// </summary>
    static readonly Mesh Eyes = Mesh(m => m.Mirrored(() => m
        .Ball(Lamp, new(0.12f, 0, 0), new(0.19f, 0.19f, 0.08f), segments: 10)
        .Ball(Lamp, new(0.29f, 0.04f, -0.005f), new(0.09f, 0.09f, 0.06f), segments: 8)));

    /// <summary>
    /// The lamps at the sides are centred at 0.42 + 0.46 / 2 - 0.13 = 0.52, on the outer ends of
    /// the drums, whose length is 0.2. The aerial stands outside Mirrored, so there is only one, on
    /// the left.
    /// </summary>
    static readonly Mesh Turret = Mesh(m => m
        .Cylinder(Steel, new(0, 0.1f, 0), new(0.34f, 0.3f, 0.34f))
        .Box(Leaf, new(0, 0.46f, -0.04f), new(0.76f, 0.54f, 0.86f), bevel: 0.17f, taper: 0.88f)
        .Box(Pale, new(0, 0.72f, -0.04f), new(0.28f, 0.1f, 0.62f), bevel: 0.04f)
        .Barrel(Graphite, new(0, 0.44f, 0.42f), 0.44f, 0.16f)
        .Mirrored(() => m
            .Cylinder(Graphite, new(0.42f, 0.44f, -0.08f), new(0.46f, 0.2f, 0.46f), Across, bevel: 0.04f)
            .Cylinder(Lamp, new(0.52f, 0.44f, -0.08f), new(0.2f, 0.03f, 0.2f), Across, segments: 10))
        .Rod(Graphite, new(-0.2f, 0.66f, -0.3f), new(-0.28f, 1.16f, -0.44f), 0.045f)
        .Ball(Lamp, new(-0.28f, 1.18f, -0.44f), new(0.12f), segments: 8));

    /// <summary>
    /// Three barrels stand 120 degrees apart, 0.1 from the z axis, so a turn of the part about z
    /// spins them in place. They end at 0.38 + 0.76 / 2 = 0.76, where the lamps sit, just behind
    /// the muzzle that Build sets at 0.8.
    /// </summary>
    static readonly Mesh Gatling = Mesh(m =>
    {
        m.Barrel(Green, new(0, 0, 0.56f), 0.42f, 0.12f);
        for (int barrel = 0; barrel < 3; barrel++)
            m.In(Vector3.Zero, new(0, 0, 120 * barrel), () => m
                .Barrel(Steel, new(0, 0.1f, 0.38f), 0.15f, 0.76f)
                .Barrel(Lamp, new(0, 0.1f, 0.76f), 0.08f, 0.02f));
    });

    public static SceneObject Build() => Figure("Spider", SpiderBotMoves.Graph,
    [
        .. LegYaws.Select(LegAt),
        Part("Hips", Hull).At(0, 0.9f).Holding(
            Part("Eyes", Eyes).At(0, 0.12f, 0.77f),
            Top(0.54f, Part("Turret", Turret).Holding(Part("Gatling", Gatling).At(0, 0.44f, 0.48f).Holding(Muzzle("R", 0.8f))))),
    ]);

    /// <summary>
    /// The socket takes the yaw and the leg is pushed 0.58 along the socket's own forward, which
    /// leaves the leg's own rotation free for animation. At a yaw of 44 it stands at about x 0.40,
    /// z 0.42. The index comes from Select, so reordering LegYaws renames the legs and changes
    /// which of them are odd and even.
    /// </summary>
    static SceneObject LegAt(float yaw, int index) =>
        Objects.New("Socket").At(0, 0.8f).Turned(0, yaw, 0).Holding(Part($"Leg{index}", Leg).At(0, 0, 0.58f));
}
