/*
 * Builds the boss's meshes, part tree and animations in code. Build nests the named parts, so that
 * a turn of the hull carries rat and crane with it, and attaches an animator that runs the graph.
 * Clips address parts by those names, and the graph picks clips by triggers and flags, so a
 * renamed part or trigger must be changed in both places. A second animation layer runs beside the
 * movements and decides whether hook and hat or the magnet can be seen.
 */
using Game;
using static Content.Rig;

namespace Content;

/// <summary>A rat in a hard hat, at the levers of a crane on tracks. Angry, it has lost hat and hook and swings a magnet.</summary>
static class RatEngineerModel
{
    public const uint Rust = 0xC2452C, Iron = 0x33304A, Cheese = 0xFFC530, Ember = 0xFF4A2A;

    /// <summary>The length of the clip "Hoist"; the load is down in its middle.</summary>
    public const float HoistSeconds = 1.1f;

    const uint Fur = 0x7E7494, Pink = 0xFF8FA8, Tooth = 0xFFF6E0, Steel = 0xB4BCD8;
    /// <summary>
    /// Tracks, wheels and treads all take their sideways place from this, so they move together
    /// when it changes.
    /// </summary>
    const float TrackX = 1.75f;

    /// <summary>
    /// Cylinders stand upright by default; a quarter turn about z lays their axis sideways, as an
    /// axle or a pulley needs.
    /// </summary>
    static readonly Vector3 Across = new(0, 0, 90);
    /// <summary>
    /// Nine tenths of the way is done by half time and the value ends at 1, so a pose driven by it
    /// is held at the end rather than undone.
    /// </summary>
    static readonly Beat Rising = Beat.Keys((0, 0), (0.5f, 0.9f), (1, 1));

    static readonly Mesh Chassis = Mesh(m => m
        .Block(Iron, new(0, 0.6f, 0), new(2.8f, 0.6f, 3.2f))
        .Mirrored(() =>
        {
            // With its centre at 0.52 and a height of 1.04, the track stands exactly on the
            // ground.
            m.Box(Iron, new(TrackX, 0.52f, 0), new(1.05f, 1.04f, 4.3f), bevel: 0.34f);
            // The track's outer face is at 1.75 + 0.525 = 2.275. Wheels centred at 2.27 and 0.12
            // thick therefore stand out by about half their thickness.
            foreach (float z in new[] { -1.4f, 0, 1.4f })
                m.Cylinder(Cheese, new(TrackX + 0.52f, 0.5f, z), new(0.7f, 0.12f, 0.7f), Across, segments: 8);
        }));

    /// <summary>The top of both belts, in strips narrow enough to carry the bands that run along it.</summary>
    static readonly Mesh Treads = Mesh(m => m.Mirrored(() =>
    {
        // The 25 strips cover 3.75 of the track's 4.3 length, leaving its rounded ends bare. They
        // lie at 1.06, a little above the track's top at 1.04, so that the two surfaces do not
        // flicker through each other.
        const float Strip = 0.15f;
        for (int i = -12; i <= 12; i++) m.Quad(Paint.Plain(0x8A88A8), new(TrackX, 1.06f, Strip * i), new(0.7f, Strip));
    }));

    static readonly Mesh Hull = Mesh(m => m
        .Box(Rust, new(0, 0.35f, 0), new(2.5f, 0.95f, 3.5f), bevel: 0.2f)
        .Torus(Iron, new(0, 0.85f, 0.55f), new(2.1f, 0.3f, 2.1f), segments: 12, sides: 4)
        .Mirrored(() => m
            .Cylinder(Steel, new(0.95f, 1.3f, -1.4f), new(0.36f, 1.2f, 0.36f), segments: 6, taper: 1.3f)
            .Ball(Paint.Glowing(0xFFC23A), new(0.9f, 0.7f, 1.7f), new(0.44f), segments: 6)));

    static readonly Mesh Blade = Mesh(m =>
    {
        // Seven slats of 0.6 make a blade 4.2 wide. The test for zero also works left of the
        // middle: -3 % 2 is -1 in C#, so odd slats get the same colour on both sides.
        for (int slat = -3; slat <= 3; slat++)
            m.Block(slat % 2 == 0 ? Iron : Cheese, new(0.6f * slat, 0, 0), new(0.6f, 1, 0.26f), new(-38, 0, 0));
        foreach (float x in new[] { -1.5f, -0.5f, 0.5f, 1.5f })
            m.Cone(Steel, new(x, -0.35f, 0.55f), new(0.4f, 0.6f, 0.3f), Forwards, segments: 4);
    });

    static readonly Mesh Torso = Mesh(m => m
        .Ball(Fur, new(0, 0.35f, 0), new(1.7f, 1.6f, 1.5f), segments: 8)
        .Mirrored(() => m
            .Cylinder(Fur, new(0.85f, 0.35f, 0.45f), new(0.36f, 0.9f, 0.36f), new(80, 14, 0), segments: 5)
            .Ball(Pink, new(0.98f, 0.45f, 0.92f), new(0.46f), segments: 6)));

    /// <summary>
    /// Goggles and ears are built in tilted frames of their own, so their layers stack along the
    /// local y axis. The lens tops out at 0.16 over a rim of 0.13, and the ear's pink disc lies
    /// 0.01 above the fur; lower, they would be buried.
    /// </summary>
    static readonly Mesh Head = Mesh(m => m
        .Ball(Fur, Vector3.Zero, new(1.7f, 1.4f, 1.6f), segments: 10)
        .Cone(Fur, new(0, -0.12f, 1.1f), new(1.05f, 1.3f, 0.9f), Forwards, segments: 8)
        .Ball(Pink, new(0, -0.06f, 1.72f), new(0.44f), segments: 6)
        .Mirrored(() => m
            .Block(Tooth, new(0.11f, -0.5f, 1.38f), new(0.2f, 0.5f, 0.1f), new(-20, 0, 0))
            .Block(Paint.Plain(Iron), new(0.65f, 0, 1.35f), new(0.9f, 0.05f, 0.05f), new(0, -16, 8))
            .Block(Paint.Plain(Iron), new(0.65f, -0.08f, 1.2f), new(0.9f, 0.05f, 0.05f), new(0, 12, -6))
            .In(new(0.38f, 0.36f, 0.66f), new(52, 14, 0), () => m
                .Cylinder(Iron, Vector3.Zero, new(0.68f, 0.26f, 0.68f), segments: 8)
                .Cylinder(Paint.Glowing(0xFF8A24), new(0, 0.1f, 0), new(0.46f, 0.12f, 0.46f), segments: 8))
            .In(new(1.1f, 0.65f, -0.25f), new(48, 10, 0), () => m
                .Cylinder(Fur, Vector3.Zero, new(1.3f, 0.2f, 1.3f), segments: 10)
                .Disc(Paint.Plain(Pink), new(0, 0.11f, 0), new(0.92f), segments: 10))));

    /// <summary>
    /// Public because the boss's keepsake is made from the same mesh.
    /// </summary>
    public static readonly Mesh Hat = Mesh(m => m
        .Ball(Cheese, Vector3.Zero, new(1.25f, 1, 1.2f), segments: 8)
        .Cylinder(Cheese, new(0, 0, 0.08f), new(1.4f, 0.1f, 1.45f), segments: 10)
        .Block(Rust, new(0, 0.42f, 0), new(0.24f, 0.22f, 0.8f)));

    static readonly Mesh Boom = Mesh(m =>
    {
        m.Cylinder(Iron, new(0, 0.2f, 0), new(1.1f, 0.5f, 1.1f), segments: 8)
            .Block(Rust, new(0, 1.6f, 0), new(0.6f, 2.8f, 0.6f), taper: 0.8f)
            .Box(Iron, new(0, 3, 0.7f), new(0.9f, 0.7f, 0.7f))
            .Cylinder(Steel, new(0, 3, -2.9f), new(0.75f, 0.6f, 0.75f), Across, segments: 8);
        // Six blocks, each as long as the step between them, form an unbroken striped arm from the
        // mast to just short of the pulley at -2.9.
        for (int length = 0; length < 6; length++)
            m.Block(length % 2 == 0 ? Cheese : Iron, new(0, 3.05f, 0.1f - 0.52f * length), new(0.48f, 0.44f, 0.52f));
    });

    /// <summary>
    /// It hangs down from its origin, so a turn of "Load" swings it from the top like a pendulum.
    /// </summary>
    static readonly Mesh Hook = Mesh(m => m
        .Cylinder(Iron, new(0, -0.5f, 0), new(0.1f, 1, 0.1f), segments: 4)
        .Ball(Rust, new(0, -1.05f, 0), new(0.6f), segments: 6)
        .Torus(Steel, new(0, -1.65f, 0), new(0.85f, 0.22f, 0.85f), Forwards, segments: 8, sides: 4));

    /// <summary>
    /// The tilt and scale are applied here and not in Horseshoe, which stays upright and at unit
    /// size for other users.
    /// </summary>
    static readonly Mesh Magnet = Mesh(m => m.In(new(0, -0.5f, -0.5f), new(55, 0, 0), 1.45f, () => Horseshoe(m)));

    /// <summary>
    /// The head turns about y and the load about z with the same beat, so both come back to where
    /// they began when the loop restarts.
    /// </summary>
    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 0.9f)
        .Move("Hull", Beat.Swell.Times(6), y: 0.04f).Turn("Head", Beat.Sway, y: 10).Turn("Load", Beat.Sway, z: 6);

    static readonly AnimationClip Drive = AnimationClip.Loop("Drive", 0.6f)
        .Move("Hull", Beat.Hop.Times(4), y: 0.07f).Turn("Hull", Beat.Sway, z: 2).Move("Head", Beat.Hop.Times(2), y: 0.12f)
        .Turn("Load", Beat.Sway, z: 18).Turn("Crane", Beat.Sway, y: 6);

    /// <summary>
    /// The way left shrinks with the square: 26 units behind at the start, 6.5 at half time, none
    /// at the end, so the crane brakes as it comes in. The boom makes one whole turn and thus ends
    /// in its resting direction.
    /// </summary>
    static readonly AnimationClip Arrive = BossBody.ComeIn("Body", way => new(0, 0, -26 * (1 - way) * (1 - way)))
        .Turn("Hull", Beat.Kick.During(0.2f, 0.42f), x: 14)
        .Turn("Crane", Rising.During(0.35f, 1), y: 360).Move("Rat", Beat.Hop.Times(3).During(0.45f, 1), y: 0.6f);

    /// <summary>
    /// The boom first tips 14 degrees the other way, is at its full -24 at half time and is back at
    /// rest at the end. The turret move drops its device at that half-way point; moving the key
    /// would part the two.
    /// </summary>
    static readonly AnimationClip Hoist = AnimationClip.Once("Hoist", HoistSeconds)
        .Turn("Crane", Beat.Keys((0, 0), (0.25f, -0.6f), (0.5f, 1), (1, 0)), x: -24).Turn("Head", BossBody.Held, y: 70);

    /// <summary>
    /// The hull leans back and the body draws back while the blade lifts. A fast sway on top makes
    /// it shake, without changing where the pose ends.
    /// </summary>
    static readonly AnimationClip Charge = AnimationClip.Once("Charge", 1)
        .Turn("Hull", Rising, x: -10).Move("Body", Rising, z: -0.5f).Turn("Hull", Beat.Sway.Times(12), z: 3)
        .Move("Blade", Rising, y: 0.35f).Turn("Head", Rising, x: 18);

    /// <summary>
    /// Held values give one fixed ramming pose; the short hop alone makes it rattle.
    /// </summary>
    static readonly AnimationClip Rush = AnimationClip.Loop("Rush", 0.15f)
        .Turn("Body", Beat.Hold, x: -7).Turn("Rat", Beat.Hold, x: -20).Turn("Load", Beat.Hold, x: 50).Move("Hull", Beat.Hop, y: 0.1f);

    static readonly AnimationClip Roar = AnimationClip.Once("Roar", BossBody.RoarSeconds)
        .Move("Rat", BossBody.Held, y: 0.6f).Turn("Head", BossBody.Held, x: -24).Turn("Head", Beat.Sway.Times(10), z: 12)
        .Turn("Hull", Beat.Sway.Times(12), z: 4);

    /// <summary>
    /// The crane's spin grows with the square of time, 350 degrees at half time and 1400 at the
    /// end, so it runs away. The rat begins to rise after 0.55 and is 16 units up when the body
    /// bursts, so it is thrown clear first.
    /// </summary>
    static readonly AnimationClip Die = BossBody.Dying("Body")
        .Turn("Crane", t => new(0, 1400 * t * t, 0)).Turn("Head", Beat.Sway.Times(7), y: 50)
        .Move("Rat", Beat.Keys((0, 0), (0.55f, 0), (0.6f, 0.1f), (BossBody.BurstsAt, 1), (1, 1)), y: 16)
        .Turn("Blade", Rising.During(0.15f, 0.3f), z: 24);

    /// <summary>
    /// Growth of -1 shrinks a part to nothing, which is how the magnet is hidden. The tiny blend
    /// time keeps it from showing at the start.
    /// </summary>
    static readonly AnimationClip Calm = AnimationClip.Loop("Calm", 1).BlendedIn(0.001f).Grow("Magnet", Beat.Hold, all: -1);

    /// <summary>
    /// While this replaces Calm, the magnet is no longer shrunk, and hook and hat are instead. The
    /// 0.4 second blend makes them change over gradually.
    /// </summary>
    static readonly AnimationClip Angry = AnimationClip.Loop("Angry", 0.5f).BlendedIn(0.4f)
        .Grow("Hook", Beat.Hold, all: -1).Grow("Hat", Beat.Hold, all: -1).Grow("Head", Beat.Hold, all: 0.15f)
        .Turn("Crane", Beat.Hold, x: 14).Grow("Magnet", Beat.Swell, all: 0.1f);

    /// <summary>
    /// "Alive" has to start at 1, or the death clip's condition would hold from the outset. The
    /// Calm and Angry layer is separate, so every movement works in both moods.
    /// </summary>
    static readonly AnimationGraph Graph = new AnimationGraph(Idle).While("Walking", Drive)
        .On("Arrive", Arrive).On("Hoist", Hoist).On("Charge", Charge).On("Roar", Roar)
        .While("Dashing", Rush).While(When.Not("Alive"), Die).StartingWith("Alive", 1)
        .Layer(Calm).While("Angry", Angry);

    /// <summary>
    /// The crane is turned by 38 degrees, which brings its load, 2.9 out along the boom, to about x
    /// -1.8 and z -3.4, close to the "Chute" where devices appear. Change the turn or the boom and
    /// the chute must follow. The chute hangs on the root, so the body's shaking does not move it.
    /// </summary>
    public static SceneObject Build() => Objects.New("RatEngineer")
        .Holding(Part("Body", Chassis).Holding(
            Part("Treads", Treads, new Material { Bands = 1.1f, CastsShadow = false }).With(new RollingTreads { ScrollSpeed = 1.1f }),
            Part("Blade", Blade).At(0, 0.6f, 2.35f),
            Part("Hull", Hull).At(0, 0.9f).Holding(
                Part("Rat", Torso).At(0, 0.85f, 0.5f)
                    .Holding(Part("Head", Head).At(0, 1.4f, 0.2f).Turned(-12, 0, 0).Holding(Part("Hat", Hat).At(0, 0.55f, -0.2f))),
                Part("Crane", Boom).At(0, 0.8f, -1.15f).Turned(0, 38, 0)
                    .Holding(Objects.New("Load").At(0, 2.9f, -2.9f).Holding(Part("Hook", Hook), Part("Magnet", Magnet))))))
        .Holding(Objects.New("Chute").At(-1.6f, 0, -3.2f))
        .With(new Animator { Graph = Graph });

    /// <summary>Two units wide and open below.</summary>
    public static void Horseshoe(MeshBuilder m) => m
        .Box(0xE02838, new(0, 0.5f, 0), new(1.7f, 0.6f, 0.6f), bevel: 0.2f)
        .Mirrored(() => m
            .Box(0xE02838, new(0.7f, -0.05f, 0), new(0.6f, 1.2f, 0.6f), bevel: 0.12f)
            .Block(new Paint(Colour.Hex(Tooth), Glow: 0.4f), new(0.7f, -0.85f, 0), new(0.62f, 0.45f, 0.62f)));
}
