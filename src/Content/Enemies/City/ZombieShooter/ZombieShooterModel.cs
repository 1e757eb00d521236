/*
 * Builds the figure of the nail gunner from static meshes, and the clips that move its parts by
 * name. Hat and gun hang from the body and follow it, while the legs and the muzzle hang from the
 * root. Idle and walk change with "Walking", and the pump and the recoil play on a layer over them
 * at "Charge" and "Attack", which ZombieShooter names.
 */
using static Content.Rig;
using static Content.ZombieHeads;

namespace Content;

/// <summary>A road worker with a traffic cone on his head and a nail gun as long as himself.</summary>
static class ZombieShooterModel
{
    public const uint Cone = 0xFF8226;

    const uint Vest = 0xF7D038, Casing = 0xC8344E;

    static readonly Mesh Body = Mesh(m => m
        .Block(Vest, new(0, 0.36f, 0), new(0.86f, 0.76f, 0.6f), taper: 1.1f)
        .Block(Paint.Plain(Ivory), new(0, 0.34f, 0), new(0.94f, 0.14f, 0.66f))
        .In(new(0, 1.14f, 0.02f), new(-30, 0, 0), 0.8f, () => m.ZombieHead(Flushed)));

    static readonly Mesh Hat = Mesh(m => m
        .Block(Cone, Vector3.Zero, new(1.02f, 0.1f, 0.94f))
        .Cylinder(Cone, new(0, 0.6f, 0), new(0.76f, 1.15f, 0.76f), segments: 7, taper: 0.16f)
        .Cylinder(Paint.Plain(Ivory), new(0, 0.6f, 0), new(0.58f, 0.3f, 0.58f), segments: 7, taper: 0.7f));

    /// <summary>
    /// The two flushed blocks are his arms, so they go wherever the gun does.
    /// </summary>
    static readonly Mesh Gun = Mesh(m => m
        .Block(Casing, new(0, 0, 0.4f), new(0.42f, 0.4f, 0.8f))
        .Cylinder(Soot, new(0, 0.02f, 1), new(0.26f, 0.6f, 0.26f), Forwards, segments: 5)
        .Cylinder(Hooks.Iron, new(0, 0.26f, 0.45f), new(0.5f, 0.16f, 0.5f), segments: 6)
        .Mirrored(() => m.Block(Flushed, new(0.38f, 0.02f, 0.02f), new(0.22f, 0.22f, 0.7f), new(0, -24, 0))));

    /// <summary>
    /// Hangs below its origin, so that a turn swings it from the hip; set at 0.5, its sole meets
    /// the ground.
    /// </summary>
    static readonly Mesh Leg = Mesh(m => m.Block(Soot, new(0, -0.25f, 0.05f), new(0.32f, 0.5f, 0.46f), taper: 0.7f));

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 1.2f)
        .Turn("LegL", Beat.Hold, z: -24).Turn("LegR", Beat.Hold, z: 24).Squash("Body", Beat.Swell, 0.04f);

    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.6f).PacedBy("Speed", 2.2f)
        .Turn("LegL", Beat.Sway, x: 38).Turn("LegR", Beat.Sway, x: -38).Turn("Body", Beat.Sway, z: 7)
        .Turn("Hat", Beat.Sway.Late(0.2f), z: 10).Turn("Gun", Beat.Hold, y: -70);

    /// <summary>
    /// Lasts 0.7 seconds, like the Warning in ZombieShooter that it fills; change them together.
    /// </summary>
    static readonly AnimationClip Pump = AnimationClip.Once("Charge", 0.7f)
        .Turn("Gun", Beat.Swell, x: -45).Grow("Gun", Beat.Swell, all: 0.25f).Squash("Body", Beat.Swell.Times(2), 0.12f);

    static readonly AnimationClip Recoil = AnimationClip.Once("Attack", 0.26f)
        .Move("Gun", Beat.Kick, z: -0.22f).Turn("Body", Beat.Kick, x: -8).Move("Hat", Beat.Hop, y: 0.22f);

    static readonly AnimationGraph Graph =
        new AnimationGraph(Idle).While("Walking", Walk).Layer().On("Charge", Pump).On("Attack", Recoil);

    /// <summary>
    /// The muzzle is no child of the gun, so neither the walk's turn nor the recoil moves it. It
    /// sits just inside the barrel, whose end lies at 0.36 + 1.25 * 1.3 = 1.99.
    /// </summary>
    public static SceneObject Build() => Objects.New("ZombieShooter")
        .Holding(
            Part("Body", Body).At(0, 0.46f).Holding(
                Part("Hat", Hat).At(0, 1.48f, -0.2f).Turned(-34, 0, 8).Scaled(1.25f),
                Part("Gun", Gun).At(0, 0.44f, 0.36f).Scaled(1.25f)),
            Part("LegL", Leg).At(-0.24f, 0.5f),
            Part("LegR", Leg).At(0.24f, 0.5f),
            Objects.New("Muzzle").At(0, 0.9f, 1.9f))
        .With(new Animator { Graph = Graph });
}
