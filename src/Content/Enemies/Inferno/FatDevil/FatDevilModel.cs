/*
 * Models the fat devil as a tree of named parts and animates it. The clips address the parts by
 * those names, and the graph chooses among the clips: Idle by default, Waddle while the flag
 * "Walking" is set, Throw on the trigger "Attack". The lump and the puddle that LobbedFire shows
 * are made here as well.
 */
using static Content.Rig;

namespace Content;

/// <summary>A belly with horns, which carries a pot of boiling pitch as a waiter would.</summary>
static class FatDevilModel
{
    public const uint Skin = 0xF282B4, Iron = 0x7A74A0;

    /// <summary>Seconds from the start of its attack to the throw.</summary>
    public const float WindUp = 0.7f;

    const uint Cream = 0xFFE9D0, Tar = 0x1E1424;

    /// <summary>The share of the attack at which the throw comes.</summary>
    const float Release = 0.6f;

    static readonly Mesh Belly = Mesh(m => m
        .Ball(Skin, new(0, 0.75f, 0), new(2, 1.6f, 1.9f), segments: 8, rings: 5)
        .Ball(Paint.Plain(Cream), new(0, 0.8f, 0.5f), new(1.3f, 1.1f, 1.05f), new(60, 0, 0), segments: 6, rings: 3)
        .Cone(Skin, new(-1.12f, 0.95f, 0.1f), new(0.42f, 0.75f, 0.42f), new(0, 0, 112), segments: 4)
        .Cone(Skin, new(0, 0.55f, -1.2f), new(0.26f, 0.8f, 0.26f), new(-62, 0, 0), segments: 3));

    /// <summary>
    /// Each eye is laid out in a tilted frame of its own. Its yellow quad lies 0.015 above the dark
    /// one, since two faces in one plane would flicker.
    /// </summary>
    static readonly Mesh Head = Mesh(m => m
        .Ball(EnemyPalette.Shade(Skin, 0.15f), Vector3.Zero, new(1.15f, 0.85f, 1), new(0, 30, 0), segments: 6, rings: 4)
        .Quad(Paint.Plain(Tar), new(0, -0.02f, 0.52f), new(0.52f, 0.15f), new(84, 0, 0))
        .Mirrored(() => m
            .Cone(Cream, new(0.5f, 0.52f, -0.05f), new(0.3f, 0.65f, 0.3f), new(0, 0, -30), segments: 4)
            .In(new(0.2f, 0.23f, 0.4f), new(62, 0, 0), () => m
                .Quad(Paint.Plain(Tar), Vector3.Zero, new(0.3f, 0.22f), new(0, 16, 0))
                .Quad(Paint.Glowing(Hellfire.Yellow), new(0, 0.015f, 0.01f), new(0.17f, 0.12f), new(0, 16, 0)))));

    /// <summary>
    /// The bowl stands at 0.55 and is 0.7 high, so its rim is at 1.25. The glowing disc at 1.265
    /// lies just above that, and must move with it.
    /// </summary>
    static readonly Mesh Arm = Mesh(m => m
        .Block(Skin, new(0.28f, 0.27f, 0), new(0.4f, 0.95f, 0.4f), new(0, 0, -42), taper: 0.7f)
        .Lathe(Iron, new(0.6f, 0.55f, 0), [new(0, 0), new(0.6f, 0.22f), new(0.52f, 0.7f)], segments: 7)
        .Disc(Paint.Glowing(Hellfire.Orange), new(0.6f, 1.265f, 0), new(0.82f, 0.82f), segments: 7));

    /// <summary>
    /// Its foot is at the part's origin, so scaling "Pot" makes it leap up out of the pitch. Build
    /// sets it at 1.2, a little below the surface at 1.265, which hides the foot.
    /// </summary>
    static readonly Mesh Boil = Mesh(m => m.Tongue(Hellfire.Yellow, Vector3.Zero, 0.42f, 0.6f, segments: 4));

    static readonly Mesh Hoof = Mesh(m => m.Block(Iron, new(0, 0.17f, 0.12f), new(0.5f, 0.34f, 0.66f), taper: 0.7f));

    public static Mesh Lump { get; } = Mesh(m => m
        .Ball(Tar, Vector3.Zero, new(0.85f), segments: 6, rings: 4)
        .Tongue(Hellfire.Orange, new(0, 0.1f, 0.1f), 0.8f, 1.3f, new(-75, 0, 0)));

    /// <summary>
    /// Made for a pool of radius 1 and scaled by LobbedFire: 1.9 across becomes 3.42 in a puddle
    /// 3.6 wide.
    /// </summary>
    public static Mesh Puddle { get; } = Mesh(m => m
        .Disc(Paint.Plain(Tar), new(0, 0.04f, 0), new(1.9f, 1.9f), segments: 12)
        .Round(5, () => m.Disc(Paint.Glowing(Hellfire.Orange), new(0, 0.05f, 0.48f), new(0.34f, 0.22f), segments: 6)));

    public static Mesh PuddleFlames { get; } = Mesh(m => m
        .Tongue(Hellfire.Yellow, new(0.05f, 0, 0), 0.28f, 0.6f, segments: 4)
        .Round(5, () => m.Tongue(Hellfire.Orange, new(0, 0, 0.52f), 0.22f, 0.42f, segments: 4)));

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 1.6f)
        .Squash("Belly", Beat.Swell, 0.06f).Squash("Pot", Beat.Sway.Times(4), 0.3f);

    static readonly AnimationClip Waddle = AnimationClip.Loop("Walk", 0.75f).PacedBy("Speed", 1.6f)
        .Move("HoofL", Beat.Sway, z: 0.3f).Move("HoofR", Beat.Sway, z: -0.3f)
        .Turn("Belly", Beat.Sway, y: 7, z: 9).Squash("Belly", Beat.Sway.Times(2), 0.06f)
        .Turn("Head", Beat.Sway, z: -12).Turn("Arm", Beat.Sway, z: -9).Squash("Pot", Beat.Sway.Times(2), 0.3f);

    /// <summary>
    /// Lasts 0.7 / 0.6, about 1.17 seconds, so that the share Release falls exactly on WindUp. The
    /// pot is fullest at the share 0.52 (0.61 seconds) and shrunken at 0.63 (0.74 seconds), so the
    /// lump leaves while it collapses.
    /// </summary>
    static readonly AnimationClip Throw = AnimationClip.Once("Attack", WindUp / Release)
        .Turn("Arm", Beat.Strike, x: 75).Turn("Belly", Beat.Strike, x: 20, y: -30).Squash("Belly", Beat.Strike, -0.14f)
        .Grow("Pot", Beat.Keys((0, 0), (Release - 0.08f, 1), (Release + 0.03f, -0.4f), (1, 0)), all: 1.8f);

    static readonly AnimationGraph Graph = new AnimationGraph(Idle).While("Walking", Waddle).On("Attack", Throw);

    /// <summary>
    /// Head and arm hang on the belly, so the pot swings along when the belly turns. The hooves are
    /// held by the root and stay on the ground.
    /// </summary>
    public static SceneObject Build() => Objects.New("FatDevil")
        .Holding(
            Part("Belly", Belly).At(0, 0.2f).Holding(
                Part("Head", Head).At(0, 1.75f, 0.15f).Turned(-12, 0, 0),
                Part("Arm", Arm).At(0.8f, 1.05f).Holding(Part("Pot", Boil).At(0.6f, 1.2f))),
            Part("HoofL", Hoof).At(-0.5f, 0),
            Part("HoofR", Hoof).At(0.5f, 0))
        .With(new Animator { Graph = Graph });
}
