namespace Content;

/// <summary>A lit match on legs. They come by the hundred, so it is three parts and under 150 triangles.</summary>
static class FireFiendModel
{
    /// <summary>Seconds for which it swells before it bursts.</summary>
    public const float FuseSeconds = 0.85f;

    const uint Soot = 0x2A1B33;

    /// <summary>
    /// Head, stick and flame. The common one burns green, as sulphur and copper may: the ground of its land is red and brown, and red and
    /// orange are left to the fires and marks, which must show in a horde.
    /// </summary>
    public static readonly EnemyPalette[] Palettes =
        [new(0xB4E8A0, Trim: 0x88B878, Glow: 0xA8E048), new(0xB888F0, Trim: 0x6A4CA8, Glow: 0x9A50F0)];

    /// <summary>
    /// Green and bone: the forge's stone is violet, and all that is orange there is fire, the player's or that of a shot.
    /// </summary>
    public static readonly EnemyPalette[] Forged =
        [new(0x94CC74, Trim: 0x5C8858, Glow: 0xA4E070), new(0xFFF4D0, Trim: 0xC8B888, Glow: 0xE8D890)];

    static readonly TierMesh Stick = Painted((m, palette) => m
        .Block(palette.Trim, new(0, 0.3f, 0), new(0.34f, 0.85f, 0.34f))
        .Mirrored(() => m.Cone(palette.Trim, new(0.36f, 0.36f, 0.04f), new(0.22f, 0.55f, 0.22f), new(0, 0, -68), segments: 3)));

    static readonly TierMesh Head = Painted((m, palette) => m
        .Ball(palette.Main, new(0, 0.3f, 0), new(0.8f, 0.86f, 0.8f), new(0, 30, 0), segments: 6, rings: 4)
        .Lathe(Paint.Glowing(palette.Glow, 0.65f), new(0, 0.44f, -0.04f),
            [new(0, 0), new(0.22f, 0.3f), new(0.11f, 0.54f), new(0, 0.85f)], new(-28, 0, 0), segments: 5)
        .Cone(Soot, new(0, 0.5f, -0.24f), new(0.84f, 0.34f, 0.84f), new(-58, 0, 0), segments: 5)
        .Mirrored(() => m
            .Cone(Paint.Glowing(palette.Glow, 0.65f), new(0.28f, 0.84f, -0.14f), new(0.26f, 0.62f, 0.26f), new(-16, 0, -44), segments: 3))
        .Quad(Paint.Plain(Soot), new(0, 0.27f, 0.39f), new(0.26f, 0.11f), new(84, 0, 0))
        .Mirrored(() => m.In(new(0.14f, 0.5f, 0.305f), new(66, 0, 0), () => m
            .Quad(Paint.Plain(Soot), Vector3.Zero, new(0.22f, 0.22f), new(0, 16, 0))
            .Quad(Paint.Glowing(palette.Glow), new(-0.015f, 0.015f, 0.02f), new(0.1f, 0.1f), new(0, 16, 0)))));

    static readonly TierMesh Legs = Painted((m, palette) => m.Mirrored(() => m
        .Block(EnemyPalette.Shade(palette.Trim, -0.3f), new(0.17f, 0.13f, 0.06f), new(0.22f, 0.26f, 0.4f), taper: 0.6f)));

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 0.5f).Squash("Head", Beat.Sway, 0.06f);

    static readonly AnimationClip Run = AnimationClip.Loop("Walk", 0.36f).PacedBy("Speed", 2.9f)
        .Turn("Legs", Beat.Sway, y: 38, z: 14).Turn("Stick", Beat.Sway, y: -12, z: 9)
        .Move("Stick", Beat.Hop.Times(2), y: 0.12f).Squash("Head", Beat.Sway.Times(2), 0.07f);

    static readonly AnimationClip Swell = AnimationClip.Once("Swell", FuseSeconds)
        .Grow("Head", Beat.Keys((0, 0), (0.2f, 0.45f), (0.8f, 0.75f), (1, 1)), all: 0.85f)
        .Turn("Stick", Beat.Sway.Times(9), z: 8).Turn("Legs", Beat.Sway.Times(5), y: 30);

    static readonly AnimationGraph Graph = new AnimationGraph(Idle).While("Walking", Run).While("Lit", Swell);

    public static SceneObject Build() => Objects.New("FireFiend")
        .Holding(Stick.Part("Stick").At(0, 0.3f).Holding(Head.Part("Head", CrowdTones.Next()).At(0, 0.68f)), Legs.Part("Legs"))
        .With(new Animator { Graph = Graph });

    static TierMesh Painted(Action<MeshBuilder, EnemyPalette> shapes) => new TierMesh(Palettes, shapes).PaintedIn("inferno-2", Forged);
}
