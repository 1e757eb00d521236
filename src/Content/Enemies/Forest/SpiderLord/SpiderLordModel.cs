/*
 * Makes the boss's meshes once and joins them into a tree of named parts. The names are what the
 * clips in SpiderLordMoves turn and move, and what the weapon and the footsteps look up, so a part
 * cannot be renamed here alone. Shell and Core sit at the same spot under Back, and the animation
 * decides which of them is seen. Legs and feet are numbered by their place in LegYaws, which the
 * walk uses too.
 */
using static Content.Rig;

namespace Content;

/// <summary>A crowned spider as wide as a house. Under the plates of its back glows what comes out when it is angry.</summary>
public static class SpiderLordModel
{

    public const uint Royal = 0xA548E0;

    const uint Soot = 0x33263F, Bone = 0xFFE9D0, Blood = 0xE8384B;

    /// <summary>Where each leg points, from the front to the back and right before left.</summary>
    internal static readonly float[] LegYaws = [42, -42, 76, -76, 108, -108, 140, -140];

    static readonly Mesh Chest = Mesh(m => m
        .Ball(EnemyPalette.Shade(Royal, -0.35f), Vector3.Zero, new(1.8f, 1.15f, 1.8f), segments: 10));

    static readonly Mesh Head = Mesh(m => m
        .Ball(EnemyPalette.Shade(Royal, 0.3f), new(0, 0, 0.2f), new(1.55f, 1.2f, 1.3f), segments: 12)
        .Mirrored(() => m
            .Ball(Paint.Glowing(0xFFC23A), new(0.3f, 0.2f, 0.72f), new(0.42f, 0.36f, 0.3f), new(0, 0, 20), segments: 8)
            .Ball(Paint.Glowing(0xFF5A2E), new(0.6f, 0.22f, 0.5f), new(0.22f), segments: 6)
            .Block(Soot, new(0.3f, 0.42f, 0.7f), new(0.54f, 0.12f, 0.24f), new(0, 14, 24))));

    /// <summary>
    /// Public because SpiderLord shows the same mesh again as the keepsake of the boss's end.
    /// </summary>
    public static readonly Mesh Crown = Mesh(m => m.Crown(Crowns.ForestJewel));

    static readonly Mesh Fang = Mesh(m => m
        .Ball(Blood, Vector3.Zero, new(0.46f), segments: 6)
        .Cone(Bone, new(0, -0.2f, 0.4f), new(0.32f, 0.8f, 0.32f), new(118, 0, 0), segments: 6));

    static readonly Mesh Shell = Mesh(m =>
    {
        m.Ball(Royal, Vector3.Zero, new(2.6f, 2.2f, 2.8f), segments: 14);
        // Three plates along the back, each turned about the centre of the ball. The shell is
        // longer than it is high, so tilted plates must sit further out: at 34 degrees the
        // distance is 1.06 + 34 / 500 = 1.128, and at 0 it is 1.06.
        foreach (var (tilt, size) in new[] { (34f, 0.5f), (0f, 0.74f), (-36f, 0.56f) })
            m.In(Vector3.Zero, new(tilt, 0, 0), () => m
                .Block(Bone, new(0, 1.06f + MathF.Abs(tilt) / 500, 0), new(size, 0.22f, size), new(0, 45, 0), taper: 0.7f));
        m.Mirrored(() => m
            .Cone(Bone, new(0.95f, 0.9f, 0.3f), new(0.36f, 0.6f, 0.36f), new(10, 0, -42), segments: 5)
            .Cone(Bone, new(0.9f, 0.8f, -0.6f), new(0.36f, 0.6f, 0.36f), new(-26, 0, -42), segments: 5));
    });

    /// <summary>
    /// The ball is a little smaller than the shell's, but the spikes are centred 1.42 from the
    /// middle and would pierce it. The "Plated" clip therefore shrinks the whole core to 0.3, which
    /// brings them to about 0.43.
    /// </summary>
    static readonly Mesh Core = Mesh(m =>
    {
        m.Ball(new Paint(Colour.Hex(0xE82418), Glow: 0.35f), Vector3.Zero, new(2.4f, 2.1f, 2.6f), segments: 14)
            .Cone(new Paint(Colour.Hex(0xFFC23A), Glow: 0.8f), new(0, 1.5f, 0), new(0.7f, 1.3f, 0.7f), segments: 5);
        // Eight spikes, 45 degrees apart. Those at 0, 90, 180 and 270 lean 44 degrees and those
        // between them 66, which makes two staggered rings.
        for (int yaw = 0; yaw < 360; yaw += 45)
            m.In(Vector3.Zero, new(yaw % 90 == 0 ? 44 : 66, yaw, 0), () => m
                .Cone(Bone, new(0, 1.42f, 0), new(0.44f, 0.8f, 0.44f), segments: 5));
    });

    /// <summary>
    /// Modelled pointing straight forwards from the hip, with the knee at 1.12 and the tip of the
    /// shin near 1.87. Hip turns it to its yaw.
    /// </summary>
    static readonly Mesh Leg = Mesh(m => m
        .Cylinder(EnemyPalette.Shade(Royal, -0.2f), new(0, 0.42f, 0.55f), new(0.36f, 1.4f, 0.36f), new(53, 0, 0), segments: 6)
        .Ball(Bone, new(0, 0.86f, 1.12f), new(0.5f), segments: 6)
        .Cone(EnemyPalette.Shade(Royal, 0.15f), new(0, -0.12f, 1.5f), new(0.52f, 2.05f, 0.52f), new(159, 0, 0), segments: 6));

    /// <summary>On which it lets itself down.</summary>
    static readonly Mesh Thread = Mesh(m => m.Cylinder(Paint.Plain(Bone), new(0, 15, 0), new(0.16f, 30, 0.16f), segments: 4));

    /// <summary>
    /// The legs hang on Body, so they follow when it rears or sinks. Mouth hangs on the root
    /// instead, so the shots start at the same height whatever the pose.
    /// </summary>
    public static SceneObject Build() => Objects.New("SpiderLord")
        .Holding(Part("Body", Chest).At(0, 1.1f, 0.1f)
            .Holding(
                Part("Head", Head).At(0, 0.35f, 1.05f).Turned(-14, 0, 0).Scaled(1.25f).Holding(
                    Part("Crown", Crown).At(0, 0.52f, 0).Turned(-10, 0, 0),
                    Part("FangL", Fang).At(-0.34f, -0.3f, 0.72f).Turned(0, 12, 0),
                    Part("FangR", Fang).At(0.34f, -0.3f, 0.72f).Turned(0, -12, 0)),
                Part("Thread", Thread).At(0, 1.2f, -1),
                Objects.New("Back").At(0, 0.2f, -0.5f)
                    .Holding(Part("Shell", Shell).At(0, 0.5f, -0.9f), Part("Core", Core).At(0, 0.5f, -0.9f)))
            .Holding(LegYaws.Select((yaw, leg) => Hip(Leg, yaw, leg))))
        .Holding(Objects.New("Mouth").At(0, 0.9f, 1.6f))
        .With(new Animator { Graph = SpiderLordMoves.Graph });

    /// <summary>The tips of its legs, as the walk counts them.</summary>
    public static IEnumerable<SceneObject> Feet(SceneObject model) => LegYaws.Select((_, leg) => model.Find($"Foot{leg}")!);

    static SceneObject Hip(Mesh shape, float yaw, int leg)
    {
        // Sets the hip 0.65 from the middle of the body in the direction of the leg. Leg 0 at 42
        // degrees comes to about 0.43 across and 0.48 forwards.
        var at = Vector3.FromYaw(yaw) * 0.65f;
        // The foot is placed at the tip of the shin. With Body at 1.1 it rests 0.1 above the
        // ground.
        return Part($"Leg{leg}", shape).At(at.X, 0, at.Z).Turned(0, yaw, 0).Holding(Objects.New($"Foot{leg}").At(0, -1, 1.86f));
    }
}
