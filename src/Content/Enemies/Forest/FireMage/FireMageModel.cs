/*
 * Models the mage as two parts, a body made per palette and a flame that hangs from it, and
 * animates them with a hover loop and one throw. The flame is a child of the body, so it follows
 * each lean and bob. WindUp and Release tie the throw to the clock: whoever fires the shot waits
 * WindUp, and the clip is stretched to match.
 */
using static Content.Rig;

namespace Content;

/// <summary>A hooded flame that floats along with its staff and carries the fire it will throw.</summary>
public static class FireMageModel
{
    /// <summary>Seconds from the start of its attack to the throw.</summary>
    public const float WindUp = 0.55f;

    const uint Soot = 0x2A1B33;

    /// <summary>The share of the attack at which the throw comes.</summary>
    const float Release = 0.6f;

    public static readonly EnemyPalette[] Palettes =
        [new(0x8A34B0, Trim: 0xFFC98A, Glow: 0xFF5224), new(0xF2E2C8, Trim: 0xC82858, Glow: 0xFF2E7A)];

    /// <summary>
    /// The builder takes the palette as an argument, so one recipe serves both entries of Palettes;
    /// eyes, soot and the inner flame keep fixed colours.
    /// </summary>
    static readonly TierMesh Body = new(Palettes, (m, palette) => m
        .Lathe(palette.Main, Vector3.Zero, [new(0, 0.05f), new(0.6f, 0), new(0.42f, 0.45f), new(0.24f, 0.95f)], segments: 7)
        .Cylinder(Paint.Plain(palette.Trim), new(0, 0.09f, 0), new(1.22f, 0.12f, 1.22f), segments: 7, taper: 0.92f)
        .Ball(EnemyPalette.Shade(palette.Main, 0.15f), new(0, 1.12f, 0), new(0.92f, 0.84f, 0.9f), segments: 8, rings: 4)
        .Cone(Paint.Glowing(palette.Glow), new(0, 1.9f, -0.2f), new(0.66f, 1.1f, 0.66f), new(-18, 0, 0), segments: 5)
        .Cone(Paint.Glowing(0xFFA23A), new(0, 1.78f, 0.04f), new(0.4f, 0.7f, 0.4f), new(-12, 0, 0), segments: 4)
        .Ball(Paint.Plain(Soot), new(0, 1.22f, 0.22f), new(0.7f, 0.62f, 0.56f), segments: 6, rings: 4)
        .Cylinder(Soot, new(0.95f, 0.95f, 0.2f), new(0.14f, 1.9f, 0.14f), new(0, 0, -16), segments: 3)
        .Ball(Paint.Glowing(palette.Glow), new(1.26f, 2.02f, 0.2f), new(0.56f), segments: 5, rings: 3)
        .Mirrored(() => m
            .Ball(Paint.Glowing(0xFFD257), new(0.14f, 1.36f, 0.43f), new(0.17f, 0.2f, 0.12f), segments: 4, rings: 2)
            .Cone(palette.Main, new(0.36f, 0.7f, 0.26f), new(0.32f, 0.56f, 0.32f), new(-95, 8, 0), segments: 4)));

    static readonly Mesh Flame = Mesh(m => m
        .Lathe(Paint.Glowing(0xFF4A1F), Vector3.Zero, [new(0, -0.2f), new(0.24f, -0.02f), new(0.13f, 0.22f), new(0, 0.5f)], segments: 5));

    /// <summary>
    /// The flame makes one whole turn a loop, so no jump shows where the loop begins again.
    /// </summary>
    static readonly AnimationClip Hover = AnimationClip.Loop("Hover", 1.3f)
        .Move("Body", Beat.Swell, y: 0.14f).Turn("Body", Beat.Sway, z: 4)
        .Squash("Flame", Beat.Sway.Times(5), 0.2f).Turn("Flame", Beat.Roll, y: 360);

    /// <summary>
    /// Swells the flame until just before the release and snuffs it just after. With all: 1.2 it is
    /// 2.2 times its size at 0.55 and 1 - 0.96 = 0.04 of it at 0.62, as if thrown, then grows back
    /// to 1 by the end.
    /// </summary>
    static readonly Beat Kindled = Beat.Keys((0, 0), (Release - 0.05f, 1), (Release + 0.02f, -0.8f), (1, 0));

    /// <summary>
    /// Lasts 0.55 / 0.6 = 0.92 s, which puts the share Release exactly at WindUp.
    /// </summary>
    static readonly AnimationClip Throw = AnimationClip.Once("Attack", WindUp / Release)
        .Turn("Body", Beat.Strike, x: 34).Grow("Body", Beat.Swell, all: 0.12f).Grow("Flame", Kindled, all: 1.2f);

    static readonly AnimationGraph Graph = new AnimationGraph(Hover).On("Attack", Throw);

    public static SceneObject Build() => Objects.New("FireMage")
        .Holding(Body.Part("Body").At(0, 0.18f).Holding(Part("Flame", Flame).At(0, 0.62f, 0.85f)))
        .With(new Animator { Graph = Graph });
}
