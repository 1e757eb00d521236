/*
 * Holds Dred's clips and hands them to GraphOf, which adds the shared triggers and a recoil for
 * either side. Parts are addressed by name, so "PodL", "ArmR" and the rest must match those of the
 * figure.
 */
using static Content.RobotMoves;

namespace Content;

/// <summary>Slow: all of its weight rolls from one foot to the other.</summary>
static class DredMoves
{
    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 6.4f).Blinking()
        .Move("Hips", Beat.Swell.Times(2), y: -0.05f).Turn("Chest", Beat.Swell.Times(2), x: 3)
        .Move("ArmL", Beat.Swell.Times(2).Late(0.1f), y: 0.06f).Move("ArmR", Beat.Swell.Times(2).Late(0.1f), y: 0.06f)
        .Turn("PodL", Glance, y: 14).Turn("PodR", Glance.Late(0.03f), y: 14).Turn("Head", Glance, y: 10);

    /// <summary>
    /// The chest is turned twice: Hold keeps it bent forwards, and Sway rolls it from side to side.
    /// </summary>
    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.72f).PacedBy("Speed", usual: 4.1f)
        .Striding(swing: 34, lift: 0.22f, bounce: 0.14f)
        .Turn("Chest", Beat.Hold, x: 6).Turn("Chest", Beat.Sway, y: 7, z: 6)
        .Turn("ArmL", Beat.Sway.Late(0.1f), x: -12).Turn("ArmR", Beat.Sway.Late(0.1f), x: 12);

    /// <summary>
    /// The head shakes from 0.52, the moment Jumping raises "Land", until 0.86: about 0.88 to 1.46
    /// seconds into the clip.
    /// </summary>
    static readonly AnimationClip Salute = AnimationClip.Once("Salute", 1.7f).Jumping(0.4f)
        .Turn("ArmL", Raised, x: -34, z: -32).Turn("ArmR", Raised, x: -34, z: 32)
        .Move("ArmL", Raised, x: -0.1f, y: 0.16f).Move("ArmR", Raised, x: 0.1f, y: 0.16f)
        .Turn("Chest", Raised, x: -9).Grow("Eyes", Raised, y: 0.7f)
        .Turn("Head", Beat.Sway.Times(5).During(0.52f, 0.86f), y: 9);

    public static readonly AnimationGraph Graph = GraphOf(Idle, Walk, Salute, recoilSeconds: 0.36f, recoil: (clip, side, sign) => clip
        .Move($"Pod{side}", Beat.Kick, z: -0.28f).Turn($"Pod{side}", Beat.Kick, x: -12)
        .Turn("Chest", Beat.Kick, x: -3, y: 6 * sign));
}
