/*
 * Holds Rocky's clips and joins them through GraphOf. The arms move in the clips, while the
 * cannons hanging from them are left to the recoil, so a shot adds to the pose of the arm.
 */
using static Content.RobotMoves;

namespace Content;

/// <summary>Heavy steps, steady recoil.</summary>
static class RockyMoves
{
    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 5.2f).Blinking()
        .Move("Hips", Beat.Swell.Times(2), y: -0.045f)
        .Turn("Chest", Beat.Swell.Times(2).Late(0.04f), x: 2.5f)
        .Turn("ArmL", Beat.Swell.Times(2).Late(0.08f), x: 5, z: -3)
        .Turn("ArmR", Beat.Swell.Times(2).Late(0.1f), x: 5, z: 3)
        .Turn("Head", Glance, y: 16, z: 3);

    /// <summary>
    /// The arms get opposite signs and swing against each other, 0.08 of the clip behind the legs.
    /// </summary>
    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.52f).PacedBy("Speed", usual: 5)
        .Striding(swing: 38, lift: 0.18f, bounce: 0.1f)
        .Turn("Chest", Beat.Hold, x: 6).Turn("Chest", Beat.Sway, y: 5, z: 3)
        .Turn("ArmL", Beat.Sway.Late(0.08f), x: -7).Turn("ArmR", Beat.Sway.Late(0.08f), x: 7);

    static readonly AnimationClip Salute = AnimationClip.Once("Salute", 1.3f).Jumping(0.55f)
        .Turn("ArmL", Raised, x: -70, y: -24).Turn("ArmR", Raised, x: -70, y: 24)
        .Turn("Head", Raised, x: -12)
        .Grow("Eyes", Raised, x: 0.3f, y: -0.45f);

    /// <summary>
    /// The cannon slides back while it swells by 0.16 and shortens by 0.1. The chest turns by -4
    /// degrees for "L" and 4 for "R".
    /// </summary>
    public static readonly AnimationGraph Graph = GraphOf(Idle, Walk, Salute, (clip, side, sign) => clip
        .Move($"Cannon{side}", Beat.Kick, z: -0.26f)
        .Grow($"Cannon{side}", Beat.Kick, x: 0.16f, y: 0.16f, z: -0.1f)
        .Turn($"Arm{side}", Beat.Kick, x: -6)
        .Turn("Chest", Beat.Kick, y: 4 * sign));
}
