/*
 * Builds the meshes, clips and part tree of a boss with two shapes, a stacked cairn and a single
 * boulder, under one animator. Build hangs "Cairn" and "Boulder" side by side; hips, belly, chest
 * and head are nested, so a stone that moves takes those above it along. Clips find parts by name
 * and the graph picks clips by the names of triggers and values, so a renamed part has to be
 * renamed in the clips too. Beats run over the share of a clip from 0 to 1, not over seconds.
 */
using static Content.Rig;

namespace Content;

/// <summary>
/// A cairn of four stones with two more for fists, held together by embers; or one of those stones, awake by itself.
/// Both are made at the size of a piece: the whole is scaled up.
/// </summary>
static class BigGolemModel
{
    public const uint Stone = 0xE4DCE8, Slate = 0x6A5A94, Moss = 0x6FB84A;

    /// <summary>Seconds from the start of these clips to the blow.</summary>
    public const float StampSeconds = 1.3f, LobSeconds = 0.6f;

    const uint Dark = 0x382A4C, Burnt = 0x8A4650;

    /// <summary>
    /// Static fields are set from top to bottom, so these paints must stand above the meshes that
    /// read them.
    /// </summary>
    static readonly Paint Ember = Paint.Glowing(0xFF6A24), Eye = Paint.Glowing(0xFFD257);

    /// <summary>
    /// Nothing in it is off to one side, so the same mesh serves as left and right foot.
    /// </summary>
    static readonly Mesh Foot = Mesh(m => m.Rock(Dark, new(0, 0.17f, 0.08f), new(0.8f, 0.46f, 1), segments: 6));

    /// <summary>
    /// The glowing ball is narrower than the stone and sits near its top, so it shows as embers in
    /// the joint under the belly, which Build puts 0.7 higher. Belly and chest are made in the same
    /// way.
    /// </summary>
    static readonly Mesh Hips = Mesh(m => m
        .Rock(Slate, Vector3.Zero, new(2.05f, 0.8f, 1.7f))
        .Ball(Ember, new(0, 0.36f, 0), new(1.25f, 0.4f, 1.1f), segments: 8));

    /// <summary>
    /// The small square block is turned 45 degrees about z, so it shows as a glowing diamond on the
    /// front.
    /// </summary>
    static readonly Mesh Belly = Mesh(m => m
        .Rock(Stone, Vector3.Zero, new(1.75f, 0.72f, 1.45f), yaw: 20)
        .Block(Ember, new(0, 0.05f, 0.68f), new(0.3f, 0.3f, 0.14f), new(-10, 0, 45))
        .Ball(Ember, new(0, 0.33f, 0), new(0.95f, 0.36f, 0.85f), segments: 8)
        .Rock(Moss, new(-0.55f, 0.2f, 0.2f), new(0.6f, 0.22f, 0.6f), segments: 5));

    static readonly Mesh Chest = Mesh(m => m
        .Rock(Slate, Vector3.Zero, new(1.45f, 0.6f, 1.15f), yaw: -12)
        .Ball(Ember, new(0, 0.27f, 0), new(0.66f, 0.3f, 0.6f), segments: 6)
        .Rock(Moss, new(0.45f, 0.17f, -0.05f), new(0.55f, 0.2f, 0.6f), segments: 5));

    /// <summary>
    /// In moves, tilts and scales the frame for the face and the crown, so both are drawn around
    /// zero and need not know the size of the head.
    /// </summary>
    static readonly Mesh Head = Mesh(m => m
        .Box(Stone, Vector3.Zero, new(0.92f, 0.62f, 0.8f), bevel: 0.14f, taper: 0.86f)
        .In(new(0, 0.02f, 0.37f), new(-8, 0, 0), 0.85f, () => Face(m))
        .In(new(0, 0.28f, -0.06f), new(-8, 0, 8), 0.52f, () => m.Crown(0xFF6A24)));

    /// <summary>
    /// The origin is the shoulder and the fist hangs 0.92 below it, so turning the part swings the
    /// fist through an arc.
    /// </summary>
    static readonly Mesh Arm = Mesh(m => m
        .Rock(Dark, Vector3.Zero, new(0.5f), segments: 5)
        .Ball(Ember, new(0, -0.38f, 0.04f), new(0.26f), segments: 5)
        .Rock(Stone, new(0, -0.92f, 0.12f), new(0.85f, 0.95f, 0.9f), segments: 6));

    /// <summary>
    /// The four that it falls into: the head with its crown, the mossy belly, the slab of its hips, and the horned chest.
    /// </summary>
    public static Mesh[] Boulders { get; } =
    [
        Awake(Stone, new(1.75f, 1.9f, 1.75f), Slate, m => m
            .In(new(0, 0.82f, -0.1f), new(-10, 0, 8), 1.35f, () => m.Crown(0xFF6A24))),
        Awake(Moss, new(2, 1.65f, 1.9f), Stone, m => m
            .Rock(Moss, new(0, 0.62f, -0.3f), new(1.5f, 0.6f, 1.3f), segments: 6)
            .Mirrored(() => m.Cone(EnemyPalette.Shade(Moss, 0.3f), new(0.3f, 1.1f, -0.35f), new(0.34f, 0.8f, 0.2f),
                new(-10, 0, -34), segments: 4))),
        Awake(Slate, new(2.15f, 1.5f, 1.8f), Dark, m => m
            .Rock(Stone, new(0.1f, 0.72f, -0.3f), new(1.45f, 0.34f, 1.1f), yaw: 25, segments: 6)
            .Rock(Stone, new(-0.05f, 0.98f, -0.35f), new(0.8f, 0.3f, 0.7f), yaw: 60, segments: 5)),
        Awake(Burnt, new(1.7f), Dark, m => m
            .Ball(Ember, new(0, 0.6f, -0.35f), new(1.05f, 0.6f, 0.9f), segments: 6)
            .Mirrored(() => m.Cone(Ember, new(0.5f, 0.85f, -0.4f), new(0.42f, 1.05f, 0.42f), new(-26, 0, -30), segments: 4))),
    ];

    /// <summary>What is left of it: three stones, and something green on top.</summary>
    public static Mesh Cairn { get; } = Mesh(m => m
        .Rock(Slate, new(0, 0.3f, 0), new(1.9f, 0.7f, 1.7f), segments: 6)
        .Rock(Stone, new(0.1f, 0.85f, 0), new(1.3f, 0.6f, 1.2f), yaw: 30, segments: 6)
        .Rock(Stone, new(0, 1.3f, 0), new(0.8f, 0.5f, 0.8f), yaw: 70, segments: 6)
        .Mirrored(() => m.Cone(Moss, new(0.16f, 1.75f, 0), new(0.24f, 0.6f, 0.14f), new(0, 0, -30), segments: 4)));

    /// <summary>What it throws.</summary>
    public static Mesh Missile { get; } = Mesh(m => m
        .Rock(Slate, new(0, 0.4f, 0), new(1.5f, 1.3f, 1.4f), segments: 6)
        .Torus(Ember, new(0, 0.4f, 0), new(1.7f, 0.34f, 1.6f), new(20, 0, 25), segments: 6, sides: 3));

    /// <summary>
    /// Nine tenths of the way comes in the first half and the rest creeps. It ends at 1, so Lift
    /// and Charge finish in their raised pose and leave it to the next clip to let go.
    /// </summary>
    static readonly Beat Rising = Beat.Keys((0, 0), (0.5f, 0.9f), (1, 1));
    static readonly Beat Wobble = Beat.Sway.Times(3).Fading();
    /// <summary>
    /// Stays at 0 until 0.47, just after the head lands at 0.45 in Die, then throws the arms up by
    /// 0.53 and keeps them there.
    /// </summary>
    static readonly Beat Risen = Beat.Keys((0, 0), (0.47f, 0), (0.53f, 1), (1, 1));
    /// <summary>
    /// Squaring lets the fall start slowly and gather speed: half way from 0.66 to the burst it is
    /// 0.25, so the hips have leaned 4 of their 16 degrees. The leans add up through the nesting,
    /// 16 + 20 + 24 + 30, so the head ends at 90.
    /// </summary>
    static readonly Beat Toppling = new(t => MathF.Pow(Maths.InverseLerp(0.66f, BossBody.BurstsAt, t), 2));

    /// <summary>
    /// Moves parts of both shapes, so it serves whichever is shown. Teeter's turns add up through
    /// the nesting: at 2.5 degrees the hips tilt 2.5, the belly 2.5 - 4 = -1.5, the chest 2.5 and
    /// the head -2.5, so the stack zigzags instead of leaning over as a whole.
    /// </summary>
    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 2)
        .Teeter(Beat.Sway, 2.5f).Move("Chest", Beat.Swell, y: 0.06f).Squash("Boulder", Beat.Swell.Times(2), 0.07f);

    /// <summary>
    /// Each foot's hop takes half the loop, and the two are late by 0.75 and 0.25, so the feet are
    /// lifted in turn.
    /// </summary>
    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.9f).PacedBy("Speed", 2.2f)
        .Move("FootL", Beat.Sway, z: 0.3f).Move("FootL", Beat.Hop.During(0, 0.5f).Late(0.75f), y: 0.2f)
        .Move("FootR", Beat.Sway, z: -0.3f).Move("FootR", Beat.Hop.During(0, 0.5f).Late(0.25f), y: 0.2f)
        .Teeter(Beat.Sway, 5).Turn("ArmL", Beat.Sway, x: 22).Turn("ArmR", Beat.Sway, x: -22)
        .Move("Boulder", Beat.Hop.Times(2), y: 0.35f).Turn("Boulder", Beat.Sway, z: 12);

    // The stones fall onto one another, the lowest first.
    static readonly AnimationClip Arrive = BossBody.DropIn("Cairn")
        .Move("Belly", Dropping(0.38f), y: 3).Move("Chest", Dropping(0.46f), y: 3).Move("Head", Dropping(0.54f), y: 3)
        .Event(0.38f, "Clack").Event(0.46f, "Clack").Event(0.54f, "Clack")
        .Teeter(Wobble.During(0.54f, 1), 8)
        .Turn("ArmL", BossBody.Held.During(0.55f, 1), z: -125).Turn("ArmR", BossBody.Held.During(0.55f, 1), z: 125);

    /// <summary>
    /// Lasts 1.4 s although the blow comes at 1.3, so the raised pose has not run out when the blow
    /// is due.
    /// </summary>
    static readonly AnimationClip Lift = AnimationClip.Once("Lift", StampSeconds + 0.1f)
        .Move("FootR", Rising, x: 0.35f, y: 0.95f, z: 0.45f).Turn("Cairn", Rising, z: 16).Teeter(Beat.Sway.Times(7), 2)
        .Turn("ArmL", Rising, z: -110).Turn("ArmR", Rising, z: 140).Move("Chest", Rising, y: 0.2f).Move("Head", Rising, y: 0.2f);

    /// <summary>
    /// Nothing here moves the right foot: leaving Lift brings it down, and the short blend makes
    /// that a blow and not a step.
    /// </summary>
    static readonly AnimationClip Stamp = AnimationClip.Once("Stamp", 0.9f).BlendedIn(0.05f)
        .Squash("Cairn", Beat.Kick, 0.22f).Teeter(Wobble, 9).Move("Head", Beat.Hop.During(0.1f, 0.55f), y: 0.55f);

    /// <summary>
    /// Winds up to 1 at 0.55, whips past rest to -0.4 at 0.72 and settles at 0. For the arm's 165
    /// degrees that is a swing through to -66.
    /// </summary>
    static readonly Beat Swing = Beat.Keys((0, 0), (0.55f, 1), (0.72f, -0.4f), (1, 0));

    /// <summary>
    /// The division puts the share 0.68 of the clip at LobSeconds: it lasts 0.6 / 0.68 = 0.88 s,
    /// and the throw falls in the swing forward between 0.55 and 0.72. New keys in Swing have to
    /// keep 0.68 there.
    /// </summary>
    static readonly AnimationClip Lob = AnimationClip.Once("Lob", LobSeconds / 0.68f)
        .Turn("ArmR", Swing, x: 165).Turn("Chest", Swing, x: -10, y: 32).Turn("Belly", Swing, y: 14);

    static readonly AnimationClip Charge = AnimationClip.Once("Charge", 1.1f)
        .Move("Boulder", Rising, z: -0.45f).Turn("Boulder", Rising, x: -35).Grow("Boulder", Rising, all: 0.15f)
        .Turn("Boulder", Beat.Sway.Times(10), z: 6);

    /// <summary>
    /// One whole turn a loop, so the end meets the beginning without a jump.
    /// </summary>
    static readonly AnimationClip Roll = AnimationClip.Loop("Roll", 0.3f).BlendedIn(0.03f).Turn("Boulder", Beat.Roll, x: 360);

    /// <summary>
    /// The last boulder leaps, the fallen stones hop back from where they lie, and its old head lands on top: a king once more,
    /// until he leans too far.
    /// </summary>
    static readonly AnimationClip Die = BossBody.Dying("Stones", trembling: 1.5f).BlendedIn(0.001f)
        .Grow("Boulder", Beat.Keys((0, 0), (0.16f, 0), (0.2f, -1), (1, -1)), all: 1)
        .Move("Boulder", Beat.Keys((0, 0), (0.05f, -0.02f), (0.2f, 1), (1, 1)), y: 9).Turn("Boulder", Beat.Roll.During(0.04f, 0.2f), x: 720)
        .Returning("Hips", lands: 0.17f, yaw: -70).Grow("FootL", Missing(0.17f), all: -1).Grow("FootR", Missing(0.17f), all: -1)
        .Returning("Belly", lands: 0.26f, yaw: 75).Returning("Chest", lands: 0.35f, yaw: 180)
        .Grow("Head", Missing(0.35f), all: -1).Move("Head", Dropping(0.45f), y: 9)
        .Event(0.17f, "Clack").Event(0.26f, "Clack").Event(0.35f, "Clack").Event(0.45f, "Clack")
        .Squash("Cairn", Beat.Kick.During(0.45f, 0.56f), 0.2f)
        .Turn("ArmL", Risen, z: -125).Turn("ArmR", Risen, z: 125)
        .Teeter(Beat.Sway.Times(3).During(0.5f, 0.68f), 7)
        .Turn("Hips", Toppling, z: 16).Turn("Belly", Toppling, z: 20).Turn("Chest", Toppling, z: 24).Turn("Head", Toppling, z: 30);

    /// <summary>
    /// "Alive" has to start at 1, or Die would play from the start. The field must stay below the
    /// clips, which are set in the order of the text.
    /// </summary>
    static readonly AnimationGraph Graph = new AnimationGraph(Idle).While("Walking", Walk)
        .On("Arrive", Arrive).On("Lift", Lift).On("Stamp", Stamp).On("Lob", Lob).On("Charge", Charge)
        .While("Dashing", Roll).While(When.Not("Alive"), Die).StartingWith("Alive", 1);

    /// <summary>Only one of "Cairn" and "Boulder" is to be shown.</summary>
    public static SceneObject Build() => Objects.New("BigGolem")
        .Holding(Objects.New("Stones").Holding(
            Objects.New("Cairn").Holding(
                Part("FootL", Foot).At(-0.55f, 0),
                Part("FootR", Foot).At(0.55f, 0),
                Part("Hips", Hips).At(0, 0.66f).Holding(
                    Part("Belly", Belly).At(0.05f, 0.7f).Holding(
                        Part("Chest", Chest).At(-0.08f, 0.62f).Holding(
                            Part("Head", Head).At(0.04f, 0.62f, 0.14f).Turned(-12, 0, 0),
                            Part("ArmL", Arm).At(-1.05f, 0.08f).Turned(0, 0, -24),
                            Part("ArmR", Arm).At(1.05f, 0.08f).Turned(0, 0, 24))))),
            Part("Boulder", Boulders[0]).At(0, 0.98f).Scaled(1.15f)))
        .With(new Animator { Graph = Graph });

    /// <summary>
    /// Scales an offset: 1 is still up, 0 is in place. Dropping(0.38f) falls from 1 to 0 between
    /// 0.28 and 0.38, so the belly comes down from three above and lands as Arrive sends its first
    /// "Clack".
    /// </summary>
    static Beat Dropping(float lands) => Beat.Keys((0, 1), (1, 0)).During(lands - 0.1f, lands);

    /// <summary>
    /// Goes with Grow and all: -1, where 1 takes away the whole size. Missing(0.17f) lets a stone
    /// grow between 0.06 and 0.09. In Die the head is full size by 0.27, while Dropping still holds
    /// it nine up until 0.35.
    /// </summary>
    static Beat Missing(float until) => Beat.Keys((0, 1), (1, 0)).During(until - 0.11f, until - 0.08f);

    /// <summary>
    /// The eyes and brows lie further forward than the dark plate, at z 0.04 and 0.06 against 0, so
    /// they are not buried in it.
    /// </summary>
    static void Face(MeshBuilder m) => m
        .Block(Dark, Vector3.Zero, new(0.82f, 0.3f, 0.1f))
        .Mirrored(() => m
            .Block(Eye, new(0.2f, -0.01f, 0.04f), new(0.24f, 0.15f, 0.08f), new(0, 0, 14))
            .Block(Slate, new(0.23f, 0.17f, 0.06f), new(0.5f, 0.14f, 0.2f), new(0, 0, 14)));

    /// <summary>A stone with a face and two cheeks.</summary>
    static Mesh Awake(uint colour, Vector3 size, uint cheeks, Action<MeshBuilder> wears) => Mesh(m =>
    {
        // Face and cheeks sit at shares of the size, so they reach the surface of differing
        // stones: for (2, 1.65, 1.9) the face is at z 0.42 * 1.9 = 0.8 and the cheeks at x 0.86.
        m.Ball(colour, Vector3.Zero, size, segments: 8, rings: 5, faceted: true)
            .In(new(0, 0.36f, 0.42f * size.Z), new(-28, 0, 0), 1.25f, () => Face(m))
            .Mirrored(() => m.Rock(cheeks, new(0.43f * size.X, 0, 0), new(0.5f, 0.95f, 0.95f), segments: 6));
        // Comes after the frames of In and Mirrored, so what it adds is placed from the middle of
        // the stone, unscaled.
        wears(m);
    });

    /// <summary>
    /// Four rings and flat facets make the ball read as rock; fewer segments make it rougher.
    /// </summary>
    static MeshBuilder Rock(this MeshBuilder m, uint colour, Vector3 at, Vector3 size, float yaw = 0, int segments = 8) =>
        m.Ball(colour, at, size, new(0, yaw, 0), segments: segments, rings: 4, faceted: true);

    /// <summary>Each stone leans against the one below.</summary>
    static AnimationClip Teeter(this AnimationClip clip, Beat beat, float degrees) => clip
        .Turn("Hips", beat, z: degrees).Turn("Belly", beat, z: -1.6f * degrees)
        .Turn("Chest", beat, z: 1.6f * degrees).Turn("Head", beat, z: -2 * degrees);

    /// <summary>It comes out of the ground on that side and hops into its place.</summary>
    static AnimationClip Returning(this AnimationClip clip, string stone, float lands, float yaw)
    {
        // Flight has to agree with the 0.11 in Missing, which makes the stone start to grow just
        // as it sets off.
        const float Away = 3.4f, Leap = 2.2f, Flight = 0.11f;
        var (way, flying) = (Vector3.FromYaw(yaw) * Away, Beat.Roll.During(lands - Flight, lands));
        // At the start the stone is 3.4 out, half way 1.7 out and in the air, and at the end the
        // offset is zero and the turn complete, so it rests in its place. The offset counts from
        // the parent, so Die lands hips, belly and chest in that order.
        return clip.Grow(stone, Missing(lands), all: -1).Turn(stone, t => new(0, 0, 360 * flying.At(t)))
            .Move(stone, t => way * (1 - flying.At(t)) + Vector3.Up * (Leap * Beat.Hop.At(flying.At(t))));
    }
}
