using Game;
using static Content.Rig;

namespace Content;

/// <summary>An eye afloat over an empty robe. Wherever the robe turns, the eye stares at the player.</summary>
static class EyeMageModel
{
    public const uint Robe = 0xB82848;

    /// <summary>Seconds for which it wells up before the tear falls.</summary>
    public const float WindUp = 0.65f;

    /// <summary>The share of the attack at which the tear falls.</summary>
    const float Release = 0.65f;

    static readonly Mesh Body = Mesh(m => m
        .Lathe(Robe, Vector3.Zero, [new(0.66f, 0), new(0.4f, 0.5f), new(0.28f, 0.95f)], segments: 7)
        .Cylinder(Paint.Plain(Crowns.Gold), new(0, 0.08f, 0), new(1.34f, 0.12f, 1.34f), segments: 7, taper: 0.92f)
        .Cone(0x4A2444, new(0, 0.9f, 0), new(1, 0.4f, 1), new(180, 0, 0), segments: 6)
        .Mirrored(() => m
            .Cone(Robe, new(0.58f, 0.82f, 0.1f), new(0.46f, 0.74f, 0.46f), new(0, 0, 112), segments: 4)
            .Cone(Undead.Bone, new(0.98f, 1.12f, 0.1f), new(0.2f, 0.4f, 0.2f), new(0, 0, -24), segments: 3)));

    // The camera looks along z, so the iris is on the far side from it: at -z.
    static readonly Mesh Eye = Mesh(m =>
    {
        m.Ball(0xFFF6EC, Vector3.Zero, new(1.15f), Forwards, segments: 10, rings: 5);
        foreach (float lean in new[] { -38f, 0, 38 })
            m.In(Vector3.Zero, new(0, 0, lean), () => m.Cone(Undead.Hollow, new(0, 0.7f, 0), new(0.18f, 0.4f, 0.18f), segments: 3));
    });

    static readonly Mesh Iris = Mesh(m => m.In(Vector3.Zero, -Forwards, () => m
        .Disc(Paint.Glowing(0xE8384B, 0.4f), Vector3.Zero, new(0.66f), segments: 12)
        .Disc(Paint.Plain(Undead.Hollow), new(0, 0.01f, 0), new(0.32f, 0.42f), segments: 8)
        .Disc(Paint.Glowing(0xFFFFFF, 0.5f), new(-0.13f, 0.02f, 0.13f), new(0.15f), segments: 5)));

    static readonly AnimationClip Hover = AnimationClip.Loop("Hover", 2.4f)
        .Move("Body", Beat.Swell.Times(2), y: 0.1f).Turn("Body", Beat.Sway, z: 5).Move("Head", Beat.Swell.Times(2).Late(0.1f), y: 0.16f)
        .Move("Iris", Beat.Keys((0, 0), (0.1f, 1), (0.4f, 1), (0.5f, -1), (0.85f, -1), (1, 0)), x: 0.14f);

    static readonly Beat Welling = Beat.Keys((0, 0), (Release - 0.05f, 1), (Release + 0.06f, -0.5f), (1, 0));

    static readonly AnimationClip Weep = AnimationClip.Once("Attack", WindUp / Release)
        .Grow("Head", Welling, all: 0.4f).Grow("Iris", Welling, all: 0.4f).Squash("Body", Welling, 0.12f)
        .Move("Head", Beat.Sway.Times(8).During(0, Release), x: 0.05f);

    static readonly AnimationGraph Graph = new AnimationGraph(Hover).On("Rise", Undead.Rise("Body", 2.2f)).On("Attack", Weep);

    public static SceneObject Build() => Objects.New("EyeMage")
        .Holding(Part("Body", Body).At(0, 0.1f).Holding(Objects.New("Head").At(0, 1.85f)
            .Holding(Part("Eye", Eye).With(new LookAtCamera()).Holding(Part("Iris", Iris).At(0, 0, -0.58f)))))
        .With(new Animator { Graph = Graph });
}
