/*
 * Builds the icy fiend's figure, with one body mesh for each palette and legs that are shared.
 * HasRuff decides between a glowing ruff and two plain spikes with an arrow on the back, and the
 * portrait asks it too. Palettes stands above the fields that read it, because static fields are
 * initialised in the order in which they are written.
 */
using static Content.Rig;

namespace Content;

/// <summary>An icicle on tiptoe. The kind that shatters wears its six shards as a glowing ruff.</summary>
public static class IcyFiendModel
{
    const uint Soot = 0x2A2148;

    /// <summary>The one that shatters, and the chip that comes in hundreds.</summary>
    public static readonly EnemyPalette[] Palettes =
        [new(0x8E2468, Trim: 0xFFD2E6, Glow: 0xFF5224), new(0x6630B8, Trim: 0xE2A8FF)];

    /// <summary>Green, for the forge's own stone is violet.</summary>
    static readonly EnemyPalette[] Forged = [Palettes[0], new(0x84C070, Trim: 0xF4FFD8)];

    /// <summary>
    /// The forged set reuses Palettes[0] as its first entry, so the first tier keeps its ruff there
    /// too.
    /// </summary>
    public static bool HasRuff(EnemyPalette palette) => palette == Palettes[0];

    static readonly TierMesh Body = new TierMesh(Palettes, (m, palette) =>
    {
        // The cone is placed by its centre: 1.42 less half of 0.64 is 1.1, where the lathed body
        // ends, and both are 0.52 wide there, so no step shows.
        m.Lathe(palette.Main, Vector3.Zero, [new(0, 0), new(0.5f, 0.5f), new(0.26f, 1.1f)], segments: 6, faceted: true)
            .Cone(palette.Trim, new(0, 1.42f, 0), new(0.52f, 0.64f, 0.52f), segments: 6, faceted: true)
            .Mirrored(() => m
                .Ball(Paint.Glowing(0xFFE680), new(0.18f, 0.76f, 0.33f), new(0.36f, 0.26f, 0.24f), new(0, 20, 26),
                    segments: 4, rings: 2));
        // Takes the count from Shatter, so the ruff has as many spikes as shards will fly.
        if (HasRuff(palette)) m.Round(Shatter.Shards, () => Spike(new(Colour.Hex(palette.Glow), Glow: 0.6f), reach: 0.68f, lean: 72));
        else
        {
            // The quarter turn moves the two spikes from front and back to the sides.
            m.Round(2, () => m.In(Vector3.Zero, new(0, 90, 0), () => Spike(palette.Trim, reach: 0.56f, lean: 42)))
                .Arrow(new(Colour.Hex(palette.Trim), Glow: 0.3f), new(0, 0.84f, -0.35f), steepness: 68, width: 0.48f, length: 0.6f);
        }

        // The more a spike leans, the lower it sits: at 72 degrees its centre is at 0.58, at 42
        // degrees at 0.88.
        void Spike(Paint paint, float reach, float lean) =>
            m.Cone(paint, new(0, 1.3f - lean / 100, reach), new(0.3f, 0.62f, 0.3f), new(lean, 0, 0), segments: 3, faceted: true);
    }).PaintedIn("inferno-2", Forged);

    /// <summary>
    /// Turned by 188 degrees, the cones stand on their points, 8 degrees off upright.
    /// </summary>
    static readonly Mesh Legs = Mesh(m => m
        .Mirrored(() => m.Cone(Soot, new(0.22f, 0.3f, 0), new(0.22f, 0.62f, 0.22f), new(0, 0, 188), segments: 3)));

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 0.5f).Turn("Body", Beat.Sway.Times(3), z: 3);

    /// <summary>
    /// Both legs are one mesh, so turning it about the upright axis brings one foot forward and
    /// takes the other back.
    /// </summary>
    static readonly AnimationClip Tiptoe = AnimationClip.Loop("Walk", 0.36f).PacedBy("Speed", 2.5f)
        .Turn("Legs", Beat.Sway, y: 50).Move("Body", Beat.Hop.Times(2), y: 0.12f).Turn("Body", Beat.Sway, y: -10, z: 11);

    /// <summary>
    /// It stretches while it tips forward, which carries the tip further towards the robot.
    /// </summary>
    static readonly AnimationClip Jab = AnimationClip.Once("Attack", 0.6f)
        .Turn("Body", Beat.Strike, x: 62).Grow("Body", Beat.Swell, y: 0.25f);

    static readonly AnimationGraph Graph = new AnimationGraph(Idle).While("Walking", Tiptoe).On("Attack", Jab);

    // It leans back, so that the high camera sees its face.
    public static SceneObject Build() => Objects.New("IcyFiend")
        .Holding(Body.Part("Body", CrowdTones.Next()).At(0, 0.25f, 0.1f).Turned(-12, 0, 0), Part("Legs", Legs))
        .With(new Animator { Graph = Graph });
}
