/*
 * Builds the small cactus figure in two tiers: Barrel shapes the first, and Hare calls Barrel and
 * adds ears for the second. TierMesh pairs these shapes with Palettes and swaps in Forged for
 * "inferno-2". The clips move the single part named Body, so that name must match in Build.
 * Palettes has to stay above Forged and Body, which read it as they are set.
 */
namespace Content;

/// <summary>A spiked barrel with a flower on its head. They come by the hundred, so it is one part.</summary>
static class CactusModel
{
    /// <summary>The green one, and the purple one of the storm.</summary>
    public static readonly EnemyPalette[] Palettes =
        [new(0x35A852, Trim: 0xFF5C9E, Glow: 0xFFE25A), new(0x6C2E92, Trim: 0xE294BE, Glow: 0xF0D0C8)];

    /// <summary>Green again: the forge's stone is violet.</summary>
    public static readonly EnemyPalette[] Forged = [Palettes[0], new(0x64C458, Trim: 0xFF8CC0, Glow: 0xFFF0B0)];

    static readonly TierMesh Body = new TierMesh(Palettes, Barrel, second: Hare).PaintedIn("inferno-2", Forged);

    static void Barrel(MeshBuilder m, EnemyPalette palette)
    {
        m.Ribbed(palette.Main, Vector3.Zero, new(1.22f, 1.2f, 1.22f), ribs: 5)
            .Blossom(palette, new(0, 0.62f, -0.1f), 0.72f, new(-8, 0, 0))
            .Scowl(new(0, 0.35f, 0.55f), tilt: 58, size: 0.72f);
        // Upper row, rising at 52 degrees from upright. The yaws leave out the front, where the
        // eyes are.
        foreach (float yaw in new[] { 78f, 144, -144, -78 }) m.Prickle(tilt: 52, yaw, from: 0.48f, length: 0.44f);
        // Lower row, tilted 98 degrees and so pointing 8 below level. Its yaws fall between those
        // above, except for the pair at 45 beside the face.
        foreach (float yaw in new[] { 45f, 108, 180, -108, -45 }) m.Prickle(tilt: 98, yaw, from: 0.48f, length: 0.44f);
    }

    /// <summary>With two pads for ears.</summary>
    static void Hare(MeshBuilder m, EnemyPalette palette)
    {
        Barrel(m, palette);
        m.Mirrored(() => m.Cone(EnemyPalette.Shade(palette.Main, 0.3f), new(0.6f, 0.82f, -0.2f), new(0.72f, 1.02f, 0.5f),
            new(0, 0, -38), segments: 3));
    }

    /// <summary>
    /// The second sway runs a quarter of the loop late on the other axis, so the lean goes round in
    /// a circle instead of to and fro.
    /// </summary>
    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 1.1f)
        .Turn("Body", Beat.Sway, z: 9).Turn("Body", Beat.Sway.Late(0.25f), x: 9);

    static readonly AnimationClip Hop = AnimationClip.Loop("Walk", 0.7f).PacedBy("Speed", 2.6f)
        .Move("Body", Beat.Hop.Times(2), y: 0.3f).Turn("Body", Beat.Sway, z: 14)
        .Squash("Body", Beat.Swell.Times(2).Late(0.25f), 0.16f);

    static readonly Beat Coiled = Beat.Keys((0, 0), (0.4f, 0.9f), (1, 1));

    static readonly AnimationClip WindUp = AnimationClip.Once("Charge", 0.95f)
        .Turn("Body", Coiled, x: -32).Move("Body", Coiled, z: -0.3f).Grow("Body", Coiled, all: 0.22f)
        .Turn("Body", Beat.Sway.Times(8), z: 7);

    /// <summary>
    /// A whole turn ends where it began, so the loop shows no jump.
    /// </summary>
    static readonly AnimationClip Roll = AnimationClip.Loop("Roll", 0.36f).BlendedIn(0.03f)
        .Turn("Body", Beat.Roll, x: 360).Move("Body", Beat.Hop, y: 0.28f);

    static readonly AnimationGraph Graph =
        new AnimationGraph(Idle).While("Walking", Hop).On("Charge", WindUp).While("Dashing", Roll);

    /// <summary>
    /// The barrel is centred on its origin and 1.2 high, so lifting it by 0.58 sinks it 0.02 into
    /// the ground and lets the roll turn about its middle.
    /// </summary>
    public static SceneObject Build() => Objects.New("Cactus")
        .Holding(Body.Part("Body", CrowdTones.Next()).At(0, 0.58f))
        .With(new Animator { Graph = Graph });
}
