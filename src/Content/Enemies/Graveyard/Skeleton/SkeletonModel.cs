/*
 * Builds the figures of the common skeleton and its champion from static meshes, clips and graphs,
 * making only the scene objects anew. Both put body, shovel and legs under a node "Frame", so the
 * shared Graph can move either by part name; the champion adds a ward, three guards and a second
 * animation layer. Static fields are filled from top to bottom: GuardNames must stay above the
 * clips that loop over it, and the beats and clips above Digger and Sexton, or those would be
 * built from nulls.
 */
using static Content.Rig;
using static Content.Undead;

namespace Content;

/// <summary>A big skull on two ribs, with a shovel longer than itself. They come by the hundred: under 150 triangles.</summary>
static class SkeletonModel
{
    /// <summary>How far from the champion its skulls rest, and how far they whirl.</summary>
    const float RestingOrbit = 1.35f, WhirlingOrbit = 3;

    /// <summary>
    /// Scales "Frame" alone. The champion's ward and guards stand outside it, so their sizes and
    /// orbits are not multiplied by 1.9.
    /// </summary>
    const float Size = 1.12f, ChampionSize = 1.9f;
    const float HeadSize = 0.8f;
    const uint Wood = 0x8A4A34, Rust = 0xD9834A;

    /// <summary>The main colour is that of its bones, the trim that of its cloak.</summary>
    public static readonly EnemyPalette[] ChampionPalettes = [new(Bone, Trim: 0x7A2A8C), new(Bone, Trim: 0xE8434B)];

    public static readonly string[] GuardNames = ["Guard0", "Guard1", "Guard2"];

    /// <summary>
    /// The head and the crack in Body share this placement, so the crack stays on the skull when
    /// either value changes. The tilt turns the face upwards.
    /// </summary>
    static readonly Vector3 Neck = new(0, 0.86f, 0), Tilt = new(-40, 0, 0);

    static readonly Vector2[] Blade = [new(-0.25f, 0), new(-0.25f, 0.36f), new(0, 0.62f), new(0.25f, 0.36f), new(0.25f, 0)];

    /// <summary>From behind it would be an egg but for its ribs, which stick out there, and the crack from brow to nape.</summary>
    static readonly Mesh Body = Mesh(m => Head(m, burning: false)
        .Block(Bone, new(0, 0.04f, -0.2f), new(0.56f, 0.11f, 0.78f))
        .Block(Bone, new(0, 0.28f, -0.2f), new(0.84f, 0.12f, 0.86f))
        .Mirrored(() => m
            .Quad(Paint.Plain(Hollow), new(0.22f, 0.345f, -0.36f), new(0.31f, 0.08f))
            .Quad(Paint.Plain(Hollow), new(0.22f, 0.345f, -0.52f), new(0.31f, 0.08f)))
        .Cone(Hollow, new(0, 0.3f, -0.16f), new(0.5f, 0.7f, 0.7f), segments: 3)
        .In(Neck, Tilt, HeadSize, () => m
            .Quad(Paint.Plain(Hollow), new(0.07f, 0.48f, 0.3f), new(0.17f, 0.36f), new(13, -32, 0))
            .Quad(Paint.Plain(Hollow), new(0, 0.54f, 0.04f), new(0.17f, 0.42f), new(10, 40, 0))
            .Quad(Paint.Plain(Hollow), new(0, 0.44f, -0.22f), new(0.17f, 0.42f), new(-30, -36, 0))));

    /// <summary>
    /// Built once for each champion palette, but only the cloak reads it. The bones use the
    /// constant Bone, so a new main colour in a palette would not show here.
    /// </summary>
    static readonly TierMesh CrownedBody = new(ChampionPalettes, (m, palette) => Head(m, burning: true)
        .Block(Bone, new(0, 0.04f, 0), new(0.5f, 0.11f, 0.38f))
        .Block(Bone, new(0.06f, 0.26f, 0.02f), new(0.84f, 0.12f, 0.44f))
        .Cone(Hollow, new(0, 0.3f, 0), new(0.4f, 0.7f, 0.36f), segments: 3)
        .Cone(palette.Trim, new(0, 0.2f, -0.22f), new(1.3f, 1.25f, 0.8f), new(16, 0, 0), segments: 6)
        .In(new(0, 1.16f, -0.14f), new(-24, 0, 0), 0.62f, () => m.Crown(Jewel)));

    public static readonly Mesh Crown = Mesh(m => m.Crown(Jewel));

    static readonly Mesh Shovel = Mesh(m => Tool(m, Rust)), GoldenShovel = Mesh(m => Tool(m, Crowns.Gold));

    /// <summary>
    /// Its origin is the hip: the cone reaches 0.22 + 0.28 = 0.5 below it, which is the height at
    /// which Frame hangs it, so the foot just meets the ground.
    /// </summary>
    static readonly Mesh Leg = Mesh(m => m.Cone(Bone, new(0, -0.22f, 0.03f), new(0.28f, 0.56f, 0.36f), segments: 3));

    static readonly Mesh Guard = Mesh(m => m
        .In(Vector3.Zero, new(-40, 0, 0), 0.85f, () => m.Skull(burning: true, segments: 6)));

    static readonly Mesh Ward = Mesh(m => m.Ball(Paint.Glowing(Jewel, 0.6f), Vector3.Zero, new(3.3f), segments: 9, rings: 4));

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 0.9f).Turn("Body", Beat.Sway, z: 4);

    /// <summary>
    /// The legs swing against each other once a loop while the body hops twice, which gives one hop
    /// for each step.
    /// </summary>
    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.5f).PacedBy("Speed", 2.6f)
        .Turn("LegL", Beat.Sway, x: 48).Turn("LegR", Beat.Sway, x: -48)
        .Move("Body", Beat.Hop.Times(2), y: 0.09f).Turn("Body", Beat.Sway, y: 9, z: 9).Turn("Shovel", Beat.Sway.Times(2), x: 8);

    /// <summary>
    /// Swung starts at 1, where Drawn ends, so the blow carries on from the drawn-back pose instead
    /// of jumping.
    /// </summary>
    static readonly Beat Drawn = Beat.Keys((0, 0), (0.4f, 0.9f), (1, 1)), Swung = Beat.Keys((0, 1), (0.65f, 1), (1, 0));

    /// <summary>From all the way back (1) to all the way round (-1), and home.</summary>
    static readonly Beat Round = Beat.Keys((0, 1), (0.16f, -1.1f), (0.65f, -0.9f), (1, 0));

    /// <summary>
    /// Round falls from 1 to -1.1 in 0.16 of 0.7 seconds, so the body whips through about 200
    /// degrees in 0.11 seconds. A longer blend than 0.02 would swallow much of that.
    /// </summary>
    static readonly AnimationClip Sweep = AnimationClip.Once("Attack", 0.7f).BlendedIn(0.02f)
        .Turn("Body", Round, y: 95).Turn("Shovel", Swung, x: 62).Move("Body", Beat.Kick, z: 0.25f);

    /// <summary>
    /// The last turn is added to the held one and makes the body loll in an ellipse. Sine and
    /// cosine come full circle at t = 1, so the loop has no seam.
    /// </summary>
    static readonly AnimationClip Slump = AnimationClip.Loop("Slump", 0.8f).BlendedIn(0.25f)
        .Move("Frame", Beat.Hold, y: -0.55f).Turn("Body", Beat.Hold, x: -14).Turn("Shovel", Beat.Hold, x: 40, z: -50)
        .Turn("Body", t => new(9 * MathF.Cos(t * MathF.Tau), 0, 12 * MathF.Sin(t * MathF.Tau)));

    /// <summary>
    /// Growing by -1 leaves the ward no size. This is the champion's usual state in its second
    /// layer, so the ward shows only while "Whirling" replaces it.
    /// </summary>
    static readonly AnimationClip Resting = AnimationClip.Loop("Resting", 1).BlendedIn(0.2f).Grow("Ward", Beat.Hold, all: -1);

    /// <summary>
    /// Pushes each guard 3 - 1.35 = 1.65 outwards along its own spoke and 0.4 up. The offset does
    /// not depend on time, so the blend over SpinUp is what makes the guards glide out.
    /// </summary>
    static readonly AnimationClip Whirling = GuardNames.Index().Aggregate(
        AnimationClip.Loop("Whirling", 0.6f).BlendedIn(ChampionSkeleton.SpinUp).Grow("Ward", Beat.Swell, all: 0.05f),
        (clip, guard) => clip.Move(guard.Item, _ => Spoke(guard.Index) * (WhirlingOrbit - RestingOrbit) + Vector3.Up * 0.4f));

    /// <summary>It sinks onto its knees while its guards leave.</summary>
    static readonly AnimationClip Fall = GuardNames.Aggregate(
        AnimationClip.Once("Fall", 0.55f).Move("Frame", Drawn, y: -0.5f).Turn("Body", Drawn, x: 30).Turn("Shovel", Drawn, x: 80),
        (clip, guard) => clip.Move(guard, Beat.Roll, y: 3).Turn(guard, Beat.Roll, y: 540));

    static readonly AnimationGraph Digger = Graph(CommonSkeleton.WindUp, depth: 2);

    /// <summary>
    /// The champion is about 1.7 times as large as the common skeleton, so it is buried 3.4 deep
    /// instead of 2. "Alive" has to start at 1, or Fall would play from the first moment.
    /// </summary>
    static readonly AnimationGraph Sexton = Graph(ChampionSkeleton.WindUp, depth: 3.4f).While("Spent", Slump)
        .While(When.Not("Alive"), Fall).StartingWith("Alive", 1)
        .Layer(Resting).While("Whirling", Whirling);

    public static SceneObject Build() => Objects.New("Skeleton")
        .Holding(Frame(Part("Body", Body, CrowdTones.Next()), Shovel).Scaled(Size))
        .With(new Animator { Graph = Digger });

    public static SceneObject Champion() => Objects.New("ChampionSkeleton")
        .Holding(
            Frame(CrownedBody.Part("Body"), GoldenShovel).Scaled(ChampionSize),
            Part("Ward", Ward, new() { Tint = Colour.White.WithAlpha(0.4f) }).At(0, 1.5f),
            Objects.New("Guards").Holding(GuardNames.Select(GuardAt)))
        .With(new Animator { Graph = Sexton });

    static SceneObject GuardAt(string name, int index)
    {
        // Spoke gives yaws of 60, 180 and 300 degrees for guards 0, 1 and 2. Turning a guard by
        // the yaw of its own place makes it look outwards.
        var place = Spoke(index) * RestingOrbit;
        return Part(name, Guard).At(place.X, 0.4f, place.Z).Turned(0, place.Yaw, 0);
    }

    /// <summary>Where that guard stands, at a distance of 1.</summary>
    public static Vector3 Spoke(int guard) => Vector3.FromYaw(60 + guard * 360f / GuardNames.Length);

    /// <summary>
    /// The charge lasts 0.1 seconds longer than the wind-up, for example 0.65 against 0.55, so it
    /// is still running when "Attack" takes over and the figure never drops back to Idle between
    /// them.
    /// </summary>
    static AnimationGraph Graph(float windUp, float depth) => new AnimationGraph(Idle).While("Walking", Walk)
        .On("Rise", Rise("Frame", depth))
        .On("Charge", AnimationClip.Once("Charge", windUp + 0.1f).Turn("Body", Drawn, y: 95).Turn("Shovel", Drawn, x: 62))
        .On("Attack", Sweep);

    /// <summary>
    /// The shovel hangs from the body and swings with it. The legs are the body's siblings, so they
    /// stay planted while it twists through a sweep.
    /// </summary>
    static SceneObject Frame(SceneObject body, Mesh shovel) => Objects.New("Frame").Holding(
        body.At(0, 0.5f).Holding(Part("Shovel", shovel).At(0.5f, 0.2f, 0.2f).Turned(20, 0, -24)),
        Part("LegL", Leg).At(-0.17f, 0.5f), Part("LegR", Leg).At(0.17f, 0.5f));

    static MeshBuilder Head(MeshBuilder m, bool burning) => m.In(Neck, Tilt, HeadSize, () => m.Skull(burning));

    static void Tool(MeshBuilder m, uint metal) => m
        .Block(Wood, new(0, 0.25f, 0), new(0.1f, 1.3f, 0.1f))
        .Extrude(metal, new(0, 0.85f, 0), Blade, depth: 0.08f, new(0, -35, 0));
}
