using static Content.Rig;

namespace Content;

/// <summary>A ball with legs. They come by the hundred, so it is three parts and under 150 triangles.</summary>
public static class SpiderModel
{
    const uint Bone = 0xFFE9D0, Soot = 0x40304E;

    /// <summary>The common one, the runner and the old one.</summary>
    public static readonly EnemyPalette[] Palettes = [new(0xE8434B), new(0xFF8C38, Trim: 0x48243A), new(0x8A2C5C, Trim: 0xFFC23A)];

    /// <summary>A black widow, which nobody takes for a small spider lord, and a pale one.</summary>
    public static readonly EnemyPalette[] ChampionPalettes =
        [new(0x4A3048, Trim: 0xFF5A2E, Glow: 0xFFC23A), new(0xF0E4D4, Trim: 0xE8434B, Glow: 0xFF4A2E)];

    /// <summary>Dark on the bright sand; after the storm bright among the dark cacti.</summary>
    internal static readonly TierMesh
        Sandy = new([new(0xB45C5C, Trim: 0xFFD884), new(0xC4502C, Trim: 0x48243A), new(0xA83C70, Trim: 0xFFC23A)],
            Tailed, Spiked, Pincered),
        Stormy = new(
            [new(0xF08434, Trim: 0x5A2038), new(0xE86A34, Trim: 0x48243A), new(0xE0553C, Trim: 0xFFC23A)], Tailed, Spiked, Pincered);

    /// <summary>
    /// With a toadstool for a back, as they grow where the sun is low: lit from within, and more colourful than the imps.
    /// </summary>
    static readonly TierMesh Dusky = new(
        [new(0xE04048, Inner: 0.2f), new(0xFF9434, Trim: 0x5A2038, Inner: 0.65f), new(0xE85A98, Trim: 0xFFC23A, Inner: 0.5f)],
        (m, palette) => Head(m, palette, roundness: 8)
            .Lathe(palette.Lit(palette.Main), new(0, 0.1f, -0.2f),
                [new(0.3f, -0.3f), new(0.66f, 0.02f), new(0.4f, 0.36f)], segments: 7)
            .Quad(Paint.Plain(palette.Trim), new(0.06f, 0.47f, -0.28f), new(0.42f, 0.38f), new(0, 20, 0))
            .Mirrored(() => m.Quad(Paint.Plain(palette.Trim), new(0.53f, 0.28f, -0.14f), new(0.3f, 0.4f), new(0, 0, -52))),
        Spiked, Pincered);

    /// <summary>Black as a penguin's back on the snow, where all other kinds are colourful.</summary>
    static readonly TierMesh Polar = new(
        [Palettes[0], new(0x4C4A62, Trim: 0xFFFFFF, Glow: 0xFFC23A), Palettes[2]],
        (m, palette) => Body(m, palette, roundness: 8), Spiked, Pincered);

    static readonly TierMesh Common = new(Palettes, (m, palette) => Body(m, palette, roundness: 8), Spiked, Pincered)
    {
        Abroad = new() { ["desert"] = Sandy, ["arctic"] = Polar, [GameLocations.Endless] = Stormy, ["forest-2"] = Dusky },
    };

    static readonly TierMesh Crowned = new(ChampionPalettes, (m, palette) => Body(m, palette, roundness: 12)
        .Ball(palette.Trim, new(0, 0.1f, -0.38f), new(0.92f, 0.73f, 0.12f), segments: 12, rings: 4)
        .Ball(palette.Trim, new(0, 0.1f, -0.55f), new(0.72f, 0.57f, 0.12f), segments: 12, rings: 4)
        .Mirrored(() => m.Cone(Bone, new(0.13f, -0.08f, 0.68f), new(0.12f, 0.26f, 0.12f), new(110, -18, 0), segments: 3))
        .In(new(0, 0.4f, -0.1f), new(8, 0, 0), 0.52f, () => m.Crown(Crowns.ForestJewel)));

    // Three legs that step together: front and back of one side, the middle of the other. Turned about, they are the other three.
    static readonly Mesh Legs = Mesh(m =>
    {
        foreach (float yaw in new[] { 48f, 132f, -90f })
        {
            m.In(Vector3.Zero, new(0, yaw, 0), () => m
                .Cone(Soot, new(0, 0.47f, 0.38f), new(0.17f, 0.56f, 0.17f), new(-116, 0, 0), segments: 3)
                .Cone(Soot, new(0, 0.3f, 0.72f), new(0.2f, 0.66f, 0.2f), new(158, 0, 0), segments: 3));
        }
    });

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 1.4f).Squash("Body", Beat.Swell, 0.06f);

    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.34f).PacedBy("Speed", 2.5f)
        .Turn("LegsA", Beat.Sway, y: 15).Move("LegsA", Beat.Hop.During(0, 0.5f).Late(0.25f), y: 0.1f)
        .Turn("LegsB", Beat.Sway, y: 15).Move("LegsB", Beat.Hop.During(0, 0.5f).Late(0.75f), y: 0.1f)
        .Move("Body", Beat.Hop.Times(2), y: 0.05f).Turn("Body", Beat.Sway, y: -5, z: 4);

    static readonly AnimationClip Bite = AnimationClip.Once("Attack", 0.6f)
        .Move("Body", Beat.Strike, z: 0.36f).Turn("Body", Beat.Strike, x: 30).Grow("Body", Beat.Swell, all: 0.16f);

    static readonly Beat Braced = Beat.Keys((0, 0), (0.4f, 0.9f), (1, 1));

    static readonly AnimationClip Charge = AnimationClip.Once("Charge", 0.9f)
        .Move("Body", Braced, y: 0.12f, z: -0.25f).Turn("Body", Braced, x: -28).Grow("Body", Braced, all: 0.15f)
        .Turn("LegsA", Beat.Sway.Times(7), y: 9).Turn("LegsB", Beat.Sway.Times(7), y: 9);

    static readonly AnimationClip Rush = AnimationClip.Loop("Rush", 0.12f).BlendedIn(0.05f)
        .Turn("LegsA", Beat.Sway, y: 20).Turn("LegsB", Beat.Sway, y: 20).Turn("Body", Beat.Hold, x: 14).Grow("Body", Beat.Hold, z: 0.22f);

    /// <summary>On its back, with its legs drawn in.</summary>
    static readonly AnimationClip Curl = AnimationClip.Once("Curl", 0.4f)
        .Turn("Body", Braced, z: 180).Turn("LegsA", Braced, z: 180).Turn("LegsB", Braced, z: -180)
        .Move("Body", Beat.Hop, y: 0.8f).Move("LegsA", Braced, y: 1.25f).Move("LegsB", Braced, y: 1.25f)
        .Grow("LegsA", Braced, x: -0.35f, y: 0.3f, z: -0.35f).Grow("LegsB", Braced, x: -0.35f, y: 0.3f, z: -0.35f);

    static readonly AnimationGraph Biter = new AnimationGraph(Idle).While("Walking", Walk).On("Attack", Bite);
    static readonly AnimationGraph Rusher = new AnimationGraph(Idle).While("Walking", Walk).On("Charge", Charge).While("Dashing", Rush)
        .While(When.Not("Alive"), Curl).StartingWith("Alive", 1);

    public static SceneObject Build() => Build(Common.Part("Body", CrowdTones.Next()), Biter);

    public static SceneObject Champion() => Build(Crowned.Part("Body"), Rusher);

    static MeshBuilder Body(MeshBuilder m, EnemyPalette palette, int roundness) => Head(m, palette, roundness)
        .Ball(palette.Lit(palette.Main), new(0, 0.1f, -0.2f), new(0.92f, 0.72f, 0.98f), segments: roundness, rings: roundness / 2)
        .Mirrored(() => m.Quad(Paint.Plain(palette.Trim), new(0.085f, 0.465f, -0.2f), new(0.11f, 0.36f), new(0, -38, 0)));

    /// <summary>With the tail of a scorpion.</summary>
    static void Tailed(MeshBuilder m, EnemyPalette palette) => Body(m, palette, roundness: 7)
        .Cone(palette.Main, new(0, 0.42f, -0.82f), new(0.36f, 0.7f, 0.36f), new(-42, 0, 0), segments: 3)
        .Cone(palette.Main, new(0, 0.88f, -0.9f), new(0.34f, 0.8f, 0.34f), new(28, 0, 0), segments: 3)
        .Cone(palette.Trim, new(0, 1.08f, -0.52f), new(0.36f, 0.56f, 0.36f), new(118, 0, 0), segments: 3);

    /// <summary>The runner. The spikes on its back show from all sides.</summary>
    static void Spiked(MeshBuilder m, EnemyPalette palette) => Body(m, palette, roundness: 7)
        .Cone(palette.Lit(Bone), new(0, 0.9f, -0.3f), new(0.42f, 1.15f, 0.42f), new(-12, 0, 0), segments: 3)
        .Mirrored(() => m.Cone(palette.Lit(Bone), new(0.5f, 0.7f, -0.2f), new(0.38f, 0.95f, 0.38f), new(0, 0, -46), segments: 3));

    /// <summary>Half of a stag beetle's pincers: across, and forwards.</summary>
    static readonly Vector2[] Pincer = [new(0.16f, 0.42f), new(0.44f, 0.82f), new(0.22f, 1.26f), new(0.78f, 0.74f)];

    /// <summary>The old one, whose pincers are as long as its body.</summary>
    static void Pincered(MeshBuilder m, EnemyPalette palette) => Body(m, palette, roundness: 7)
        .Mirrored(() => m.Extrude(palette.Lit(Bone), new(0, 0.1f, 0), Pincer, depth: 0.16f, Forwards));

    static MeshBuilder Head(MeshBuilder m, EnemyPalette palette, int roundness) => m
        .Ball(palette.Lit(EnemyPalette.Shade(palette.Main, -0.55f)), new(0, 0.04f, 0.38f), new(0.68f, 0.54f, 0.6f),
            segments: roundness - 3, rings: 3)
        .Mirrored(() => m.Quad(Paint.Glowing(palette.Glow), new(0.14f, 0.24f, 0.56f), new(0.16f, 0.16f), new(40, 20, 0)));

    static SceneObject Build(SceneObject body, AnimationGraph graph) => Objects.New("Spider")
        .Holding(body.At(0, 0.44f), Part("LegsA", Legs), Part("LegsB", Legs).Turned(0, 180, 0))
        .With(new Animator { Graph = graph });
}
